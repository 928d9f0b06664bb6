import { drawn } from "../curves/drawn";

/** A pantry, well hidden. Not well enough. */
export default drawn(`
	|: # # # # :|
	|: # ? e # :|
	|: # e p # :|
	|: # # : # :|
	|: : : : : :|
	|b : : : : b|
	|: : : d : :|
`);
