import { drawn } from "../curves/drawn";

/** A tunnel by somebody who couldn't decide. */
export default drawn(`
	|. . . . . :|
	|# # # # . e|
	|: . . . . :|
	|s . # # # #|
	|: . . . . .|
	|# e # b # g|
	|: : : * : :|
`);
