import { drawn } from "../curves/drawn";

/** A cart that took the wrong turn. */
export default drawn(`
	|: : c : : :|
	|:[W = =]: #|
	|:[= = B]: p|
	|# : : : : :|
	|. . . . : :|
	|: b : : # e|
	|: : e : : :|
`);
