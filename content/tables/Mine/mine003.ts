import { drawn } from "../curves/drawn";

/** It smiles. */
export default drawn(`
	|# : : : : #|
	|: * : : * :|
	|: : # # : :|
	|: : : : : :|
	|e : : : : e|
	|: # e b # :|
	|# : # # : #|
`);
