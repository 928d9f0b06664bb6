/*
 * Builds the bullet table by laying three layers over each other for each bullet the world lists:
 * the path of its picture, the usual flight, and what `flights` holds under its key. Later layers
 * win, so an entry names only what departs from the usual, and a change to `usual` reaches every
 * bullet that doesn't set that field itself. The world's list decides which rows exist; an entry
 * in `flights` whose key isn't listed there is never read. Ids come from the world, while keys
 * serve only to find the flight and don't reach the table.
 */
import { BULLET_TRACK } from "../../src/core";
import type { BulletRow, Tables } from "../../src/tables";
import { bullets } from "../world";

/**
 * These must stand above `usual` and `flights`, which read them while the module loads. Line comes
 * in through `usual` alone, so an entry without a `track` keeps it, while Jump, Drop and Fly are
 * set by the entries that need them.
 */
const { Line, Jump, Drop, Fly } = BULLET_TRACK;

/** Thrown straight at its target; what differs stands in the list below. */
const usual = { speed: 900, track: Line, range: 0, bomb: "normal_attack", multi: 1 } as const;

/**
 * How each bullet flies and strikes. `range` is the reach of its burst in pixels; arrows and beams are fast, whatever is
 * heavy flies in an arc.
 */
const flights: Readonly<Record<string, Partial<BulletRow>>> = {
	// ordinary attacks
	slash: { speed: 1200, bomb: "lianqie", fireSound: "slash", hurtSound: "hit_blade" },
	drop: { bomb: "splash", fireSound: "throw", hurtSound: "splash" },
	drumstick: { fireSound: "drum", hurtSound: "hit_blunt" },
	thorn: { speed: 1000, bomb: "leaf", fireSound: "bow", hurtSound: "hit_blade" },
	hatchet: { speed: 760, track: Jump, bomb: "lianqie", multi: 1.2, fireSound: "throw", hurtSound: "hit_blade" },
	feather: { speed: 1200, bomb: "lianqie", fireSound: "slash", hurtSound: "hit_blade" },
	chime: { speed: 800, bomb: "glow", multi: 1.1, fireSound: "chime", hurtSound: "hit_magic" },
	flask: { speed: 700, track: Jump, range: 60, bomb: "venom", fireSound: "throw", hurtSound: "splash" },
	star: { bomb: "star", fireSound: "spell_star", hurtSound: "hit_magic" },
	coal: { track: Jump, bomb: "fire", fireSound: "throw", hurtSound: "hit_fire" },
	glow: { speed: 800, bomb: "glow", fireSound: "spell_light", hurtSound: "hit_magic" },
	wisp: { speed: 700, bomb: "ice", fireSound: "spell_ice", hurtSound: "hit_magic" },
	fireball: { speed: 850, bomb: "fire", fireSound: "spell_fire", hurtSound: "hit_fire" },
	moondisk: { speed: 1000, bomb: "star", fireSound: "throw", hurtSound: "hit_blade" },
	ray: { speed: 1400, bomb: "glow", fireSound: "spell_light", hurtSound: "hit_magic" },
	acorn: { speed: 800, track: Jump, fireSound: "throw", hurtSound: "hit_blunt" },
	pebble: { speed: 950, bomb: "stone", fireSound: "throw", hurtSound: "hit_blunt" },
	match: { bomb: "fire", fireSound: "throw", hurtSound: "hit_fire" },
	bubble: { speed: 650, bomb: "splash", fireSound: "blow", hurtSound: "pop" },
	boomerang: { speed: 1000, fireSound: "throw", hurtSound: "hit_blunt" },
	cannonball: { speed: 800, track: Jump, range: 70, bomb: "stone", fireSound: "pop", hurtSound: "boom" },
	bun: { speed: 750, track: Jump, fireSound: "throw", hurtSound: "hit_soft" },
	quill: { speed: 1100, fireSound: "throw", hurtSound: "hit_blade" },
	arrow: { speed: 1300, fireSound: "bow", hurtSound: "hit_blade" },
	leaf: { bomb: "leaf", fireSound: "spell_leaf", hurtSound: "hit_blade" },
	fork: { speed: 1200, fireSound: "bow", hurtSound: "hit_blade" },
	bee: { speed: 500, track: Fly, fireSound: "blow", hurtSound: "hit_soft" },
	waxball: { speed: 700, track: Jump, range: 50, bomb: "stone", multi: 1.2, fireSound: "throw", hurtSound: "hit_soft" },
	gust: { speed: 1300, bomb: "ice", fireSound: "wind", hurtSound: "hit_soft" },
	dust: { speed: 450, bomb: "night", fireSound: "blow", hurtSound: "hit_soft" },
	spore: { speed: 400, track: Jump, bomb: "venom", fireSound: "blow", hurtSound: "pop" },
	candle: { speed: 500, track: Jump, bomb: "fire", fireSound: "throw", hurtSound: "hit_fire" },
	ember: { speed: 480, track: Jump, bomb: "fire", fireSound: "spell_fire", hurtSound: "hit_fire" },
	smoke: { speed: 420, bomb: "night", fireSound: "blow", hurtSound: "hit_soft" },
	darkstar: { speed: 550, bomb: "night", fireSound: "spell_star", hurtSound: "hit_magic" },
	// skills: bigger, and most of them burst
	sparkburst: { speed: 1000, range: 60, bomb: "fire", multi: 1.2, fireSound: "spell_fire", hurtSound: "hit_fire" },
	hotcoals: { speed: 800, track: Jump, range: 90, bomb: "fire", multi: 1.4, fireSound: "throw", hurtSound: "boom" },
	downpour: { track: Drop, range: 100, bomb: "splash", multi: 1.5, fireSound: "splash", hurtSound: "splash" },
	beacon: { speed: 1500, range: 110, bomb: "glow", multi: 1.3, fireSound: "spell_light", hurtSound: "hit_magic" },
	willowisp: {
		speed: 450,
		track: Fly,
		range: 90,
		bomb: "ice",
		multi: 1.2,
		fireSound: "spell_ice",
		hurtSound: "hit_ice",
	},
	royalfire: { range: 130, bomb: "explosion1", multi: 1.4, fireSound: "spell_fire", hurtSound: "boom" },
	moondust: { speed: 1100, range: 120, bomb: "star", multi: 1.3, fireSound: "spell_star", hurtSound: "hit_magic" },
	daybreak: { speed: 1200, range: 160, bomb: "glow", multi: 1.6, fireSound: "spell_light", hurtSound: "boom" },
	candledrop: { speed: 750, track: Jump, range: 60, bomb: "fire", fireSound: "throw", hurtSound: "hit_fire" },
	pebbles: { track: Drop, range: 40, bomb: "stone", fireSound: "throw", hurtSound: "hit_blunt" },
	arrows: { speed: 1300, range: 50, bomb: "fire", fireSound: "bow", hurtSound: "hit_fire" },
	spirit: { speed: 800, range: 70, bomb: "night", fireSound: "genie", hurtSound: "hit_magic" },
	sunlance: { speed: 1600, range: 120, bomb: "glow", multi: 1.3, fireSound: "spell_light", hurtSound: "hit_blade" },
	comets: { speed: 550, track: Fly, range: 140, bomb: "star", multi: 1.2, fireSound: "spell_star", hurtSound: "boom" },
	phoenix: { speed: 1000, range: 170, bomb: "explosion1", multi: 1.5, fireSound: "spell_fire", hurtSound: "boom" },
};

/**
 * The order of the spreads matters: with `usual` last, it would undo each special flight. Take
 * `downpour`: it names no speed and keeps 900, while its Drop, 100 and 1.5 replace Line, 0 and 1
 * as track, range and multi. The two sounds have no usual value, so only an entry can supply them.
 * A bullet without an entry raises no error here: spreading undefined adds nothing, and its row is
 * the usual one without sounds. Should two bullets share an id, the later one would replace the
 * earlier.
 */
export default Object.fromEntries(
	bullets.map(({ id, key, picture }) => [
		id,
		{ viewUrl: `Bullets/Prefabs/${picture}`, ...usual, ...flights[key] } satisfies BulletRow,
	]),
) satisfies Tables["bullet"];
