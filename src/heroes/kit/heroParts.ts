/*
 * Builds the node trees that the hero screens share: figures, name plates, skill rows, bonus
 * strips and attribute lists. Each function returns a plain description of nodes, and the larger
 * ones also attach the view component that fills them in. These components get their labels and
 * nodes through `at` paths such as "./plate/name", so the names of the children are part of the
 * contract: a renamed or moved child needs its path changed too. Small parts like `breakStar` and
 * `gradeLetter` are reused inside the larger ones.
 */
import { ButtonAudio } from "../../core";
import { Button, Label, Layout, Skeleton, Sprite } from "../../engine";
import { at, frame, type NodeSource, node, prefabRef, use } from "../../engine/prefab";
import { UIGradeLabel, UIIcon } from "../../ui";
import { heading, INK, MUTED, type Place, picture, scrollArea, sentence, stretched } from "../../ui/kit";
import { UIHeroInfo } from "../views/UIHeroInfo";
import { UIHeroLevelProps } from "../views/UIHeroLevelProps";
import { UIHeroPropInfo } from "../views/UIHeroPropInfo";
import { UIHeroSkillInfo } from "../views/UIHeroSkillInfo";

/**
 * This path and the next are looked up in "Game" through `prefabRef`; they must change together
 * with the prefabs they name.
 */
export const PROP_ICON = "UI/UIPrefabs/HeroView/UIHeroLevelPropIcon";
export const PROP_LINE = "UI/UIPrefabs/HeroView/UIHeroPropListItem";

/** The size of the icons in the strip of a hero's bonuses. */
export const PROP_ICON_SIZE = 64;
/**
 * Wide enough for nine icons in a row: 9 × 64 plus 8 gaps of 8 make 640.
 */
const STRIP = 640;

/** A hero at rest, standing on his place. */
export function figure(name: string, place: Place = {}): NodeSource {
	// The skeleton gets no data here; `heroInfo` hands the component on as `spAnim`.
	return node(name, { ...place }, [use(Skeleton)]);
}

/** The letter of a grade. */
export function gradeLetter(name: string, size: number, place: Place): NodeSource {
	// Label and UIGradeLabel sit on the same node, and `heroInfo` refers to the second of them.
	return node(name, { ...place }, [use(Label, { fontSize: size, outline: INK }), use(UIGradeLabel)]);
}

/** Stars with the number of a hero's breaks. */
export function breakStar(name: string, place: Place): NodeSource {
	return node(name, { ...place }, [], [picture("star", "star"), heading("count", { size: 26, y: -1 })]);
}

/** A hero's name, grade and level below him; his feet stand on 0,0. */
export function heroInfo(name: string, { zoom, ...place }: Place & { zoom: number }): NodeSource {
	// `zoom` is kept apart from the place because it scales only the shadow and the figure, while
	// the plate keeps its size. `gradeSprite` takes a UIGradeLabel in spite of its name.
	return node(
		name,
		{ ...place },
		[
			use(UIHeroInfo, {
				nameLabel: at("./plate/name", Label),
				lvLabel: at("./plate/level/text", Label),
				spAnim: at("./figure", Skeleton),
				gradeSprite: at("./plate/grade", UIGradeLabel),
				breakNode: at("./plate/breaks"),
				breakLabel: at("./plate/breaks/count", Label),
			}),
		],
		[
			picture("shadow", "shadow", { scale: zoom }),
			figure("figure", { scale: zoom }),
			stretched("plate", "banner", { y: -68, width: 400, height: 70 }, [
				gradeLetter("grade", 44, { x: -160, y: 2 }),
				heading("name", { x: -22, y: 2, size: 36, box: [210, 50] }),
				stretched("level", "tag", { x: 140, y: 2, width: 100, height: 36, color: INK }, [
					heading("text", { size: 24, box: [88, 30] }),
				]),
				breakStar("breaks", { x: 198, y: 22 }),
			]),
		],
	);
}

/** What a hero's skill does, and from when on. */
export function skillInfo(name: string, { width, ...place }: Place & { width: number }): NodeSource {
	// Positions count from the middle of the row, so the left edge is at −width / 2. The tile
	// covers 20 to 112 from that edge, and the text starts at 128. In a row 600 wide that is x =
	// −172.
	const textX = 128 - width / 2;
	// The description hangs from its upper left corner at y 16, just where the name's box ends,
	// and grows downwards in lines of 27; the row ends at −64. Veil, lock and level lie under one
	// node, "locked", which the component receives as `skillLocked`.
	return stretched(
		name,
		"row",
		{
			...place,
			width,
			height: 128,
			components: [
				use(UIHeroSkillInfo, {
					iconSprite: at("./tile/icon", UIIcon),
					nameLabel: at("./name", Label),
					descLabel: at("./desc", Label),
					skillLocked: at("./tile/locked"),
					skillUnlockLvLabel: at("./tile/locked/level", Label),
				}),
			],
		},
		[
			stretched("tile", "cell-dark", { x: 66 - width / 2, y: 3, width: 92, height: 92 }, [
				node("icon", { width: 70, height: 70 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
				node(
					"locked",
					{ width: 92, height: 92 },
					[],
					[
						stretched("veil", "white", { width: 76, height: 76, color: INK, opacity: 150 }),
						picture("lock", "lock", { y: 12, scale: 0.7 }),
						heading("level", { y: -28, size: 22 }),
					],
				),
			]),
			sentence("name", { x: textX, y: 36, size: 30, align: "left", box: [width - 160, 40] }),
			node("desc", { x: textX, y: 16, anchorX: 0, anchorY: 1, color: MUTED }, [
				use(Label, { face: "text", fontSize: 23, align: "left", wrapWidth: width - 156, lineHeight: 27 }),
			]),
		],
	);
}

/** The strip of what a hero's levels give. */
export function levelProps(name: string, { title, ...place }: Place & { title?: string }): NodeSource {
	// The title is a language key and stands above the strip. Leaving it out doesn't disturb the
	// wiring, because "./icons" is found by name and not by position.
	return node(
		name,
		{ ...place, width: STRIP, height: PROP_ICON_SIZE },
		[
			use(UIHeroLevelProps, {
				prefab: prefabRef(PROP_ICON, "Game"),
				levelPorpContent: at("./icons", Layout),
			}),
		],
		[
			...(title ? [sentence("title", { y: 54, size: 24, color: MUTED, lang: title })] : []),
			node("icons", { width: STRIP, height: PROP_ICON_SIZE }, [use(Layout, { spacingX: 8, align: "center" })]),
		],
	);
}

/** The list of all attributes, in two columns. */
export function attributeList(name: string, options: Parameters<typeof scrollArea>[1]): NodeSource {
	// The caller's components are taken out first and put back before the list's own; left in
	// `area`, they would be overwritten by the new array.
	const { components = [], ...area } = options;
	// `content` comes after the spread, so the grid replaces whatever content the caller passes.
	// The path "./view/content" relies on the tree that `scrollArea` builds.
	return scrollArea(name, {
		...area,
		components: [
			...components,
			use(UIHeroPropInfo, { prefab: prefabRef(PROP_LINE, "Game"), content: at("./view/content", Layout) }),
		],
		content: [use(Layout, { type: "grid", resize: "container", spacingX: 12, spacingY: 8, align: "center" })],
	});
}

/** The icon of one bonus in the strip. */
export function propIconParts(): NodeSource[] {
	const size = { width: PROP_ICON_SIZE, height: PROP_ICON_SIZE };
	// Only the children are returned; the root and its component are up to the caller. The level
	// tag is centred at 3 − 32 = −29 and is 24 high, so it hangs 9 below the icon's edge.
	return [
		node("bg", size, [
			use(Sprite, {
				type: "sliced",
				sizeMode: "custom",
				spriteFrame: frame("UI/Images/Icon/Icon/item_empty", "Game"),
			}),
		]),
		node("icon", { y: 5, width: 44, height: 44 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
		stretched("level", "tag", { y: 3 - PROP_ICON_SIZE / 2, width: PROP_ICON_SIZE - 2, height: 24, color: INK }, [
			heading("text", { size: 18, box: [PROP_ICON_SIZE - 12, 22] }),
		]),
		breakStar("breaks", { x: 22, y: -22, scale: 0.6 }),
	];
}

/**
 * This one array is made at load and shared by everybody who imports it: spread it into a new list
 * instead of adding to it.
 */
export const pressed = [use(Button), use(ButtonAudio)];
