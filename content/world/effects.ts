/** Clips of the effect rig that the tables name: what shows where something is hit. Each takes about 0.3 s. */
export const effects: Readonly<Record<string, string>> = {
	normal_attack: "white star of five short strokes, the usual spark of a hit",
	lianqie: "three silver cuts across each other, one after another",
	fire: "orange flames that lick up and vanish",
	ice: "pale blue crystals that shoot out and melt",
	leaf: "four green leaves flung apart",
	bolt: "small yellow lightning with a white flash",
	star: "ring of little yellow stars",
	venom: "green bubbles that pop",
	splash: "crown of water drops",
	stone: "grey chips and a puff of dust",
	glow: "soft golden disk of light that widens",
	night: "violet smoke with two sparks in it",
	explosion1: "round orange blast with a smoke ring, as wide as two fighters",
};
