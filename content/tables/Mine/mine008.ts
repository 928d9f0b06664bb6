import { drawn } from "../curves/drawn";

/** A snail's winter house. He is out. */
export default drawn(`
	|: : e : : :|
	|:[W = = W]:|
	|:[= B = =]:|
	|: # : : # :|
	|: : : * : :|
	|p : : : : s|
	|# : e e : #|
`);
