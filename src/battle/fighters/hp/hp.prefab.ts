import { GamePrefabs } from "../../../core";
import { Label, ProgressBar, Sprite } from "../../../engine";
import { at, frame, type NodeSource, node, prefab, use } from "../../../engine/prefab";
import { heading, kitFrame } from "../../../ui/kit";
import { HpDamage } from "./HpDamage";
import { HpDisplay } from "./HpDisplay";

const HEIGHT = 15;
const BORDER = 3;

/** A bar that empties from the right, with the trail of the last blow behind the filling. */
function barNode(name: string, width: number): NodeSource {
	const length = width - 2 * BORDER;
	const filling = (part: string, color: string): NodeSource =>
		node(part, { x: -length / 2, anchorX: 0, width: length, height: HEIGHT - 2 * BORDER }, [
			use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame(`bar-small-${color}`) }),
		]);
	return node(
		name,
		{ width, height: HEIGHT },
		[
			use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("bar-small") }),
			use(ProgressBar, { barSprite: at("fill", Sprite), totalLength: length }),
			use(HpDisplay, {
				hpBarBg: at("trail", Sprite),
				heroFill: kitFrame("bar-small-green"),
				enemyFill: kitFrame("bar-small-red"),
			}),
		],
		[filling("trail", "yellow"), filling("fill", "red")],
	);
}

/** The number hangs on a node of its own, so that it can rise and the burst with it. */
const damageNode = node(
	"hpDamage",
	{},
	[use(HpDamage, { hp: at("rising/number", Label), rising: at("rising"), burst: at("rising/burst") })],
	[
		node(
			"rising",
			{},
			[],
			[
				node("burst", {}, [use(Sprite, { spriteFrame: frame("UI/Images/Battle/burst") })]),
				heading("number", { size: 36 }),
			],
		),
	],
);

export default [
	prefab("Game", GamePrefabs.HpBar.url, barNode("hpBar", 66)),
	prefab("Game", GamePrefabs.HpBarBoss.url, barNode("hpBarBoss", 180)),
	prefab("Game", GamePrefabs.HpDamage.url, damageNode),
];
