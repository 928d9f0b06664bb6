import { drawn } from "../curves/drawn";

/** A vault. The dwarves would rather you didn't. */
export default drawn(`
	|# # # # # #|
	|#[S = = G]#|
	|#[= = = =]#|
	|# # # # # #|
	|: e d f e :|
	|e : : : : g|
	|: s : : e :|
`);
