import { drawn } from "../curves/drawn";

/** An arrow. One should follow arrows. */
export default drawn(`
	|: : # # : :|
	|: e # # e :|
	|# # # # # #|
	|: # # # # :|
	|: : # # : :|
	|: s : ? : :|
	|: : e : : p|
`);
