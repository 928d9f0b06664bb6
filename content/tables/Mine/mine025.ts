import { drawn } from "../curves/drawn";

/** An hourglass, stopped. */
export default drawn(`
	|e : : : : e|
	|# * : : s #|
	|# # e : # #|
	|# # . . # #|
	|# # : e # #|
	|# g : : ? #|
	|e : : : : e|
`);
