import { drawn } from "../curves/drawn";

/** The doormat: whoever comes in first finds a diamond. */
export default drawn(`
	|: * : : e :|
	|: : : : : :|
	|. . : # : .|
	|: c :[W =]:|
	|: : :[= W]p|
	|: # : : : :|
	|e : : : # :|
`);
