import { drawn } from "../curves/drawn";

/** A game of chess, given up for lost. */
export default drawn(`
	|# : # : # :|
	|: # : # s #|
	|# e # : # :|
	|: # * # g #|
	|# : # e # :|
	|: # s # : #|
	|e : : : : p|
`);
