/*
 * Builds a looping clip for each runner of a charging crowd from one table of roles. The table
 * feeds both halves of the effect: costume makes the pictures of a role and running makes its
 * clip, so a role added there gets both.
 */
import type { Part } from "../rigs/kit/figure";
import { flat, large, line, oval, small } from "../rigs/kit/shapes";
import { weapons } from "../rigs/parts/weapons";
import { act, costume, type Role } from "./kit/actor";
import type { Effect, EffectClip } from "./kit/effect";
import { moved } from "./kit/pieces";
import { STUB_RUN, stubRole } from "./kit/stubs";

/** Worn on the head, around the wick. */
const hat = (drawing: string): readonly ["front", Part] => [
	"front",
	{ name: "hat", on: "body", pivot: [127, 100], drawing, loose: 0.15 },
];

/**
 * Names $steel, $iron and $white, for which the leader's role below gives no colours of its own.
 */
const pot = hat(
	large("$steel", "M82 104C80 62 176 62 174 104Z") +
		small("$iron", "M70 108C72 96 184 96 186 108C180 118 76 118 70 108Z") +
		small("$iron", "M180 100L214 90L216 100L182 110Z") +
		flat("$white", "M96 92C98 78 110 74 118 74C108 80 104 88 104 98Z", 0.8),
);
/**
 * Goes through hat as well, so the part is called "hat" and turns around 127,100, though it is
 * drawn lower, at the neck.
 */
const scarf = hat(
	small("$trim", "M74 152C92 166 164 166 182 150L184 166C166 182 90 182 74 168Z") +
		small("$trim", "M80 160C56 152 40 166 30 156C32 176 56 186 82 176Z"),
);
const paperHat = hat(
	small("$paper", "M76 108L128 58L182 106L190 92L196 112C170 122 90 122 62 112L68 94Z") +
		line("$paper:dark", 4, "M128 62L132 112", 0.3),
);

/**
 * The key becomes the name of the clip. "trim" and "paper" are the colours that the scarf and the
 * paper hat ask for.
 */
const runners: Readonly<Record<string, Role>> = {
	run: stubRole("leader", { weapon: weapons.mallet, lean: 30, extras: [pot] }, 0.62),
	zarn1_run: stubRole("first", {
		weapon: weapons.ladle,
		extras: [scarf],
		colors: { trim: "#5AC8FF #2F86E0", boot: "#4A7DF0", spoon: "#F4FBFF #A9C9F2" },
	}),
	zarn2_run: stubRole("second", {
		weapon: weapons.match,
		extras: [paperHat],
		colors: { paper: "#FFFFFF #D5E2FF", boot: "#4FB56A" },
	}),
	zarn3_run: stubRole("third", { weapon: weapons.bentSpoon, colors: { spoon: "#F4FBFF #A9C9F2", boot: "#F0A030" } }),
};

/**
 * Two puffs of dust share one loop, half a length apart: the first fades out just as the second
 * starts, and the second ends with the clip. The middle key comes 0.1 after the start, so half of
 * STUB_RUN's length has to be more than that.
 */
function running(role: Role): EffectClip {
	const { length } = STUB_RUN;
	return {
		length,
		loops: true,
		pieces: [
			...[0, length / 2].map((at) =>
				moved("puff", [
					{ at, x: -18, y: -4, size: 0.3 },
					{ at: at + 0.1, x: -44, y: -12, size: 0.9, ease: "out" },
					{ at: at + length / 2, x: -76, y: -20, size: 0.5, opacity: 0 },
				]),
			),
			...act(role, STUB_RUN, { look: "shout" }),
		],
	};
}

/** Everybody who heard "charge". The leader has the pot. */
export default {
	pictures: {
		...Object.assign({}, ...Object.values(runners).map((role) => costume(role, "shout"))),
		puff:
			flat("#F6E6CC", "M-20 8C-30 -2 -18 -16 -8 -12C-4 -24 20 -20 18 -8C28 -4 22 10 12 8C6 16 -12 16 -20 8Z", 0.9) +
			flat("#FFFFFF", oval(-4, -6, 8, 5), 0.8),
	},
	clips: Object.fromEntries(Object.entries(runners).map(([clip, role]) => [clip, running(role)])),
} satisfies Effect;
