import { drawn } from "../curves/drawn";

/** Somebody was here before, and made stairs. */
export default drawn(`
	|. : : # : :|
	|: . : : c :|
	|: : . : : e|
	|b : : . : :|
	|: # : : . :|
	|: e : f : .|
	|: : : : : :|
`);
