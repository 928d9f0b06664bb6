import { drawn } from "../curves/drawn";

/** Tea for four. The chairs are still warm. */
export default drawn(`
	|: e : : e :|
	|: :[B =]: :|
	|p :[= W]: s|
	|: e : : e :|
	|# : : : : #|
	|: g : : s :|
	|: : f : # :|
`);
