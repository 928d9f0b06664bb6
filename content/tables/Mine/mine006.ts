import { drawn } from "../curves/drawn";

/** An old well. Something shines halfway down. */
export default drawn(`
	|: # . . # :|
	|: e . . b :|
	|# : . . : #|
	|: : . . : *|
	|e # . . # :|
	|: : f : : :|
	|: s : : e :|
`);
