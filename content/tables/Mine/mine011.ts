import { drawn } from "../curves/drawn";

/** Two of everything. */
export default drawn(`
	|e e : : b b|
	|: : : : : :|
	|: # s s # :|
	|. . . . . .|
	|: # g g # :|
	|: : : : : :|
	|p e : : e *|
`);
