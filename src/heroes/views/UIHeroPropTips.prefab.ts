/*
 * Builds the two bubbles that explain an icon, one for a level's gift and one for breaks. Both get
 * their arrow and ground from tip and differ only in the component and the texts on the ground.
 * The components move "pop" and the arrow when they are shown, so the places given here hold for a
 * bubble below its strip.
 */
import { UIPrefabs } from "../../core";
import { Label } from "../../engine";
import { at, type ComponentSource, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { heading, picture, stretched } from "../../ui/kit";
import { breakStar } from "../kit/heroParts";
import { UIHeroBreakLevelProp, UIHeroLevelPropPop } from "./UIHeroPropTips";

const WIDTH = 660;
/**
 * Together with TIP this makes 140, the same as ROOM in UIHeroPropTips, which decides whether the
 * bubble fits below. The two have to change together.
 */
const HEIGHT = 124;
/**
 * 28 inside the ground's left edge, at -302; -LEFT is the same distance from the right edge.
 */
const LEFT = 28 - WIDTH / 2;
/** How far the arrow reaches up to the icon. */
const TIP = 16;
const GROUND = "#4A2C5C";

/** The bubble's upper right corner is on "pop", its arrow moves along its top. */
function tip(name: string, component: ComponentSource, children: NodeSource[]): NodeSource {
	// A square turned by 45 degrees, of which the ground, coming later, covers the lower part. To
	// put the bubble above, explain flips the sign of y of each child of "pop": -24 and -78 become
	// 24 and 78. So both must be direct children.
	const arrow = stretched("arrow", "white", { y: -TIP - 8, width: 30, height: 30, color: GROUND });
	return node(
		name,
		{},
		[component],
		[
			node(
				"pop",
				{},
				[],
				[
					{ ...arrow, props: { ...arrow.props, angle: 45 } },
					stretched(
						"ground",
						"toast",
						{ x: -WIDTH / 2, y: -TIP - HEIGHT / 2, width: WIDTH, height: HEIGHT, color: "#FFFFFF" },
						children,
					),
				],
			),
		],
	);
}

/**
 * Both components inherit these two fields; the keys have to be spelled as they are there.
 */
const fields = { popRoot: at("pop"), arraw: at("pop/arrow") };

export default [
	prefab(
		"Game",
		UIPrefabs.HeroLevelPropPop.url,
		tip(
			"UIHeroLevelPropPop",
			use(UIHeroLevelPropPop, {
				...fields,
				propLabel: at("pop/ground/prop", Label),
				heroDesc: at("pop/ground/note"),
				lockedNode: at("pop/ground/locked"),
				unlockLevelLabel: at("pop/ground/locked/level", Label),
			}),
			[
				heading("prop", { x: LEFT, y: 20, size: 30, align: "left", box: [430, 44] }),
				heading("note", { x: LEFT, y: -22, size: 22, align: "left", lang: "hero_gift_note", box: [430, 32] }),
				node(
					"locked",
					{ x: WIDTH / 2 - 78 },
					[],
					[picture("lock", "lock", { y: 16, scale: 0.7 }), heading("level", { y: -28, size: 26, box: [130, 34] })],
				),
			],
		),
	),
	prefab(
		"Game",
		UIPrefabs.HeroBreakLevelProp.url,
		tip(
			"UIHeroBreakLevelProp",
			use(UIHeroBreakLevelProp, {
				...fields,
				breakLevelLabel: at("pop/ground/breaks/count", Label),
				propLabel: at("pop/ground/own", Label),
				totalEffectLabel: at("pop/ground/total", Label),
			}),
			[
				breakStar("breaks", { x: LEFT + 30, scale: 1.2 }),
				heading("ownText", { x: LEFT + 84, y: 22, size: 26, align: "left", lang: "hero_break_own", box: [330, 36] }),
				heading("own", { x: -LEFT, y: 22, size: 30, align: "right", box: [130, 40] }),
				heading("totalText", {
					x: LEFT + 84,
					y: -22,
					size: 26,
					align: "left",
					lang: "hero_break_total",
					box: [330, 36],
				}),
				heading("total", { x: -LEFT, y: -22, size: 30, align: "right", box: [130, 40] }),
			],
		),
	),
];
