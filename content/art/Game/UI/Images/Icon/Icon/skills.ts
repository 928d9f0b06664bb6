/*
 * Composes the pictures of the skills, one for each exported key. A picture comes from one named
 * icon, with or without a second beside it, from a ready drawing fetched through thing, from a
 * sword in given colours, or from flat icons laid out by hand inside emblem. All of it is built
 * once, when the module loads.
 */
import { emblem, flatIcon, iconOf, sword, thing } from "../../../../../../drawing/emblem";

/**
 * The two outer copies have size 34 and tilt by 20 to either side, so they span x 0 to 64. The
 * upright one of size 38 comes last and spans 13 to 51, overlapping both. One hue goes to all
 * three.
 */
const three = (name: string, hue = 0) =>
	emblem(
		flatIcon(name, { hue, x: 0, y: 20, size: 34, angle: -20 }),
		flatIcon(name, { hue, x: 30, y: 22, size: 34, angle: 20 }),
		flatIcon(name, { hue, x: 13, y: -2, size: 38 }),
	);

/**
 * Willowisp is the plain fire icon with its hue set to 180. Firefield doesn't go through three,
 * whose sizes are fixed: its fires measure 38, 38 and 46.
 */
export default {
	skill_sparkburst: three("sparkles"),
	skill_hotcoals: iconOf("rock", { with: "fire" }),
	skill_downpour: iconOf("cloud-with-rain"),
	skill_snapdragon: iconOf("hibiscus", { with: "tooth" }),
	skill_stampede: three("candle"),
	skill_brambles: iconOf("cactus", { with: "high-voltage" }),
	skill_chop: iconOf("axe", { with: "collision" }),
	skill_swordflight: emblem(
		flatIcon("wing", { x: -2, y: 14, size: 44 }),
		flatIcon("dagger", { x: 16, y: 0, size: 48 }),
	),
	skill_peal: iconOf("bell", { with: "speaker-high-volume" }),
	skill_starfall: iconOf("glowing-star", { with: "comet" }),
	skill_beacon: iconOf("flashlight", { with: "sparkles" }),
	skill_willowisp: three("fire", 180),
	skill_venom: iconOf("alembic", { hue: 60, with: "skull" }),
	skill_royalfire: iconOf("fire", { with: "crown" }),
	skill_moondust: iconOf("crescent-moon", { with: "sparkles" }),
	skill_daybreak: iconOf("sun", { with: "mountain" }),

	skill_candledrop: thing("fallingCandle"),
	skill_pebbles: thing("pebbles"),
	skill_stomp: thing("stub", "burst"),
	skill_frenzy: thing("firefly"),
	skill_arrows: thing("matchArrow"),
	skill_thunder: thing("thundercloud"),
	skill_hammer: thing("sledgehammer"),
	skill_gunner: thing("corkGun"),
	skill_piggyback: thing("lampSnail"),
	skill_rocks: thing("rockslide"),
	skill_bomb: thing("waxBomb"),
	skill_bomber: thing("paperPlane"),
	skill_firefield: emblem(
		flatIcon("fire", { x: -4, y: 20, size: 38 }),
		flatIcon("fire", { x: 30, y: 20, size: 38 }),
		flatIcon("fire", { x: 10, y: 0, size: 46 }),
	),
	skill_eye: thing("watchfulEye"),
	skill_quake: thing("crackedGround"),
	skill_cuts: thing("cuts"),
	skill_blizzard: thing("snowflake"),
	skill_spirit: iconOf("diya-lamp", { with: "ghost" }),
	skill_sunlance: sword("#FFF3B0", "#FFC62E", "#FF8A3C", "thin"),
	skill_comets: three("comet"),
	skill_phoenix: iconOf("phoenix-bird"),
};
