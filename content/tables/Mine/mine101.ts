import { drawn } from "../curves/drawn";

/** At the bottom of everything, somebody carved a heart. */
export default drawn(`
	|: # : : # :|
	|# e # # e #|
	|# s g * s #|
	|: # e e # :|
	|e : # # : e|
	[G = W W = S]
	[= B = = B =]
`);
