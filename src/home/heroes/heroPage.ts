import { ButtonAudio, RED_DOT, RedDotComponent } from "../../core";
import { Button, Label, Sprite, Widget } from "../../engine";
import { at, type ComponentSource, frame, type NodeSource, node, prefabRef, use } from "../../engine/prefab";
import { ToyItem, UIHeroInfo, UIHeroLevelProps, UIHeroPropInfo, UIHeroSkillInfo } from "../../heroes";
import { attributeList, heroInfo, levelProps, skillInfo } from "../../heroes/kit/heroParts";
import { toyFields, toyParts } from "../../heroes/kit/toyParts";
import {
	badge,
	button,
	CELL,
	cellFields,
	cellParts,
	heading,
	INK,
	icon,
	type Place,
	picture,
	stretched,
} from "../../ui/kit";
import { UIHeroEquipInfo } from "./UIHeroEquipInfo";
import { UIHeroPageView } from "./UIHeroPageView";

/** As high as its picture. On the page it takes what is left above the buttons. */
const STAGE = { width: 710, height: 560 };
/** From the upper edge of the page to that of the stage. */
const STAGE_TOP = 54;
/** Where the hero's feet stand, from the foot of the picture. */
const FLOOR = 114;
const SIDE = 274;
const HERO_AREA = { width: 400, height: 420 };
/** On the lowest screens. Taller ones show him larger. */
const HERO_SIZE = 1.85;
/** Below the stage: two buttons, and under them what one of these chooses between. */
const FOOT = 416;
const BUTTONS = 96;
const MODE = { width: 330, height: 62 };

const slotSize = { width: CELL, height: CELL };
/** Where its badge sits. */
const CORNER = { x: CELL / 2 - 8, y: CELL / 2 - 8 };

/** A place for something that the hero wears; `lock` covers it until its system opens. */
function slot(
	name: string,
	place: Place,
	lang: string | undefined,
	children: NodeSource[],
	item: NodeSource["components"],
) {
	return node(
		name,
		{ ...place, ...slotSize, scale: 1.12 },
		[use(Button), use(ButtonAudio), ...item!],
		[
			...children,
			stretched("caption", "tag", { y: -CELL / 2 - 18, width: 128, height: 30, color: INK }, [
				heading("text", { lang, size: 20, box: [116, 26] }),
			]),
			node("lock", slotSize, [], [stretched("veil", "cell-locked", slotSize)]),
		],
	);
}

function gearSlot(name: string, place: Place, caption: string, emptyIcon: string, redDot: RED_DOT): NodeSource {
	const fields = {
		qualitySprite: cellFields.qualitySprite,
		iconSprite: cellFields.iconSprite,
		nameLabel: at("./caption/text", Label),
		levelLabel: at("./count", Label),
		emptyNode: at("./empty"),
		emptyName: caption,
	};
	const empty = icon("empty", emptyIcon, { y: 2, size: 60, opacity: 90 });
	const dot = badge("badge", redDot, CORNER);
	return slot(name, place, undefined, [...cellParts(), empty, dot], [use(UIHeroEquipInfo, fields)]);
}

const noToy = node("empty", { y: 2, width: 60, height: 60, opacity: 90 }, [
	use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/Icon/Toy/toy_wick", "Game") }),
]);

/** An arrow at his name while he can be raised. */
function risingSign(name: string, place: Place): NodeSource {
	return node(
		name,
		{ ...place },
		[use(RedDotComponent, { redId: RED_DOT.HeroEnhance, redNodes: [at("./arrow")] })],
		[picture("arrow", "arrow-up", { active: false })],
	);
}

/** Two words and a thumb under the one that is chosen. */
function modeSwitch(name: string, place: Place): NodeSource {
	const half = MODE.width / 2;
	const text = (id: string, side: number) =>
		heading(id, { lang: `hero_mode_${id}`, x: (side * half) / 2, y: 1, size: 25, box: [half - 24, 38] });
	return stretched(
		name,
		"segment",
		{ ...place, ...MODE, components: [use(Button, { transition: "none", isOnce: true }), use(ButtonAudio)] },
		[
			stretched("thumb", "segment-on", { x: -half / 2, width: half, height: MODE.height }),
			text("skill", -1),
			text("attributes", 1),
		],
	);
}

/** The first tab of the heroes' page. */
export function heroPage(
	name: string,
	size: { width: number; height: number },
	components: ComponentSource[],
): NodeSource {
	const content = { width: size.width - 36, height: FOOT - BUTTONS };
	const top = FOOT / 2;
	return node(
		name,
		{ ...size, active: false },
		[
			...components,
			use(UIHeroPageView, {
				weaponInfo: at("./stage/worn/weapon", UIHeroEquipInfo),
				armorInfo: at("./stage/worn/armor", UIHeroEquipInfo),
				ringSlot: prefabRef("UI/UIPrefabs/Ring/UIRingSlot", "Game"),
				toyInfo: at("./stage/worn/toy", ToyItem),
				heroInfo: at("./stage/floor/hero", UIHeroInfo),
				heroScale: HERO_SIZE / size.height,
				propInfo: at("./foot/attributes", UIHeroPropInfo),
				skillInfo: at("./foot/skill", UIHeroSkillInfo),
				levelProps: at("./foot/gifts", UIHeroLevelProps),
				btnChangeMode: at("./foot/mode", Button),
				modeMark: at("./foot/mode/thumb"),
				btnChangeHero: at("./foot/change", Button),
				btnRaise: at("./stage/raise", Button),
				btnWeapon: at("./stage/worn/weapon", Button),
				btnAramor: at("./stage/worn/armor", Button),
				btnRing: at("./stage/worn/ring", Button),
				btnToy: at("./stage/worn/toy", Button),
			}),
		],
		[
			node(
				"stage",
				STAGE,
				[
					use(Widget, { top: STAGE_TOP, bottom: FOOT }),
					use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: frame("UI/Images/Heroes/stage", "Game") }),
				],
				[
					node("sky", {}, [
						use(Sprite, { sizeMode: "raw", spriteFrame: frame("UI/Images/Heroes/sky", "Game") }),
						use(Widget, { top: 5 }),
					]),
					node("floor", {}, [use(Widget, { bottom: FLOOR })], [heroInfo("hero", { zoom: HERO_SIZE })]),
					// He and his name: a tap on them is the way to raise him.
					node(
						"raise",
						HERO_AREA,
						[use(Button, { transition: "none" }), use(ButtonAudio), use(Widget, { bottom: 20 })],
						[risingSign("sign", { x: HERO_AREA.width / 2 - 4, y: 50 - HERO_AREA.height / 2 })],
					),
					node(
						"worn",
						STAGE,
						[use(Widget, { top: 0 })],
						[
							gearSlot("weapon", { x: -SIDE, y: 150 }, "hero_slot_weapon", "sword", RED_DOT.WeaponRedCount),
							gearSlot("armor", { x: -SIDE, y: -24 }, "hero_slot_armor", "shield", RED_DOT.ArmorRedCount),
							slot("ring", { x: SIDE, y: 150 }, "hero_slot_ring", [badge("raisable", RED_DOT.WornRing, CORNER)], []),
							slot(
								"toy",
								{ x: SIDE, y: -24 },
								"hero_slot_toy",
								[...toyParts(), noToy, badge("raisable", RED_DOT.WornToy, CORNER)],
								[use(ToyItem, { ...toyFields, emptyNode: at("./empty") })],
							),
						],
					),
				],
			),
			node(
				"foot",
				{ width: size.width, height: FOOT },
				[use(Widget, { bottom: 0 })],
				[
					withLock(button("change", { x: -178, y: top - 50, width: 330, size: "medium", lang: "hero_change" })),
					badge("badge", RED_DOT.HeroEnhance, { x: -178 + 330 / 2 - 14, y: top - 24 }),
					modeSwitch("mode", { x: 178, y: top - 48 }),
					skillInfo("skill", { y: top - BUTTONS - 74, width: content.width }),
					levelProps("gifts", { y: top - BUTTONS - 230, scale: 1.08, title: "hero_gifts" }),
					attributeList("attributes", { ...content, y: -BUTTONS / 2, active: false }),
				],
			),
		],
	);
}

/** The same button in grey lies over it until its system opens. */
function withLock(source: NodeSource): NodeSource {
	const { width = 0, height = 0 } = source.props!;
	const [label] = source.children!;
	const veil = stretched("veil", "button-grey", { width, height });
	const lock = node(
		"lock",
		{ width, height },
		[],
		[veil, label, picture("icon", "lock", { x: width / 2 - 36, y: -10, scale: 0.7 })],
	);
	return { ...source, children: [...source.children!, lock] };
}
