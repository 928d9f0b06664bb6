import { drawn } from "../curves/drawn";

/** Raisin bread. */
export default drawn(`
	|: e : : : #|
	|: : # : b :|
	|c : : : : e|
	|: : * : # :|
	|# : : e : :|
	|: p : : : b|
	|: : # : : :|
`);
