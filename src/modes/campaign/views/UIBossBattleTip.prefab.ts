/*
 * Lays out the banner on which hero and boss meet: the ground, two figures, their names and the
 * letters between them. The figures are bare skeletons here; UIBossBattleTip loads their looks on
 * each opening and moves all parts.
 */
import { UIPrefabs } from "../../../core";
import { Label, Skeleton, Sprite } from "../../../engine";
import { at, frame, type NodeSource, node, prefab, use } from "../../../engine/prefab";
import { gamePicture, heading } from "../../../ui/kit";
import { UIBossBattleTip } from "./UIBossBattleTip";

const PICTURES = "UI/Images/Battle";
/** Over the field, where the fight goes on. */
const HEIGHT = 250;
/** Figures are larger here than in the fight. */
const ZOOM = 1.35;
const FEET = -108;

function figure(name: string, x: number): NodeSource {
	return node(name, { x }, [use(Skeleton)]);
}

/**
 * The x of each figure is its place face to face, from which the component reckons the way in and
 * out: the hero starts at −170 + 600 = 430 and leaves to −620. Scaled by 1.35, −170 becomes about
 * −230, just above the name at −222.
 */
export default prefab(
	"Game",
	UIPrefabs.BossBattleTip.url,
	node(
		"UIBossBattleTip",
		{ y: HEIGHT },
		[
			use(UIBossBattleTip, {
				leftSp: at("figures/hero", Skeleton),
				rightSp: at("figures/boss", Skeleton),
				vsNode: at("versus"),
				arena: at("arena"),
				names: at("names"),
				heroName: at("names/hero", Label),
				bossName: at("names/boss", Label),
			}),
		],
		[
			gamePicture("arena", `${PICTURES}/arena`),
			node("figures", { y: FEET, scale: ZOOM }, [], [figure("boss", 150), figure("hero", -170)]),
			node(
				"names",
				{ y: -143 },
				[],
				[heading("hero", { x: -222, size: 38, box: [260, 50] }), heading("boss", { x: 205, size: 38, box: [300, 50] })],
			),
			node(
				"versus",
				{ x: -12, y: 52 },
				[use(Sprite, { sizeMode: "raw", spriteFrame: frame(`${PICTURES}/versus`) })],
				[heading("letters", { text: "VS", size: 104, y: 2 })],
			),
		],
	),
);
