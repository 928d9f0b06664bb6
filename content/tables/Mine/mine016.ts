import { drawn } from "../curves/drawn";

/** A whole street, gone under with its lamps on. */
export default drawn(`
	|: : e : g :|
	[S = W W = B]
	[= = = = = =]
	|# # : : # #|
	|: s : : * :|
	|: : e e : :|
	|e : p : : s|
`);
