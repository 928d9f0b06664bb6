import { drawn } from "../curves/drawn";

/** A ladder that leads past everybody's window. */
export default drawn(`
	|e # . . # :|
	|: . . . . e|
	|* # . . # g|
	|: . . . . :|
	|s # : : # e|
	|: : : e : :|
	|? : e : : p|
`);
