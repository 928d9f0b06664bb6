import { ButtonAudio } from "../../core";
import { Button, Label, Sprite, Widget } from "../../engine";
import { at, type ComponentSource, frame, type NodeSource, node, prefabRef, use } from "../../engine/prefab";
import { ToyItem, UIHeroInfo, UIHeroLevelProps, UIHeroPropInfo, UIHeroSkillInfo } from "../../heroes";
import { attributeList, heroInfo, levelProps, skillInfo } from "../../heroes/kit/heroParts";
import { toyFields, toyParts } from "../../heroes/kit/toyParts";
import {
	button,
	CELL,
	cellFields,
	cellParts,
	filling,
	heading,
	INK,
	icon,
	type Place,
	picture,
	stretched,
} from "../../ui/kit";
import { UIHeroEquipInfo } from "./UIHeroEquipInfo";
import { UIHeroPageView } from "./UIHeroPageView";

const STAGE = { width: 710, height: 560 };
/** From the upper edge of the page to that of the stage. */
const STAGE_TOP = 54;
/** Where the hero's feet stand, from the top of the picture. */
const FLOOR = 446;
const SIDE = 274;
/** Below the stage: buttons, and what they choose between. */
const BUTTONS = STAGE_TOP + STAGE.height + 8;
const CONTENT = BUTTONS + 88;
const MODE = { width: 330, height: 62 };

const slotSize = { width: CELL, height: CELL };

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

function gearSlot(name: string, place: Place, caption: string, emptyIcon: string): NodeSource {
	const fields = {
		qualitySprite: cellFields.qualitySprite,
		iconSprite: cellFields.iconSprite,
		nameLabel: at("./caption/text", Label),
		levelLabel: at("./count", Label),
		emptyNode: at("./empty"),
		emptyName: caption,
	};
	const empty = icon("empty", emptyIcon, { y: 2, size: 60, opacity: 90 });
	return slot(name, place, undefined, [...cellParts(), empty], [use(UIHeroEquipInfo, fields)]);
}

/** Two words and a thumb under the one that is chosen. */
function modeSwitch(name: string, place: Place): NodeSource {
	const half = MODE.width / 2;
	const text = (id: string, side: number) =>
		heading(id, { lang: `hero_mode_${id}`, x: (side * half) / 2, y: 1, size: 25, box: [half - 24, 38] });
	return stretched(
		name,
		"segment",
		{ ...place, ...MODE, components: [use(Button, { transition: "none" }), use(ButtonAudio)] },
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
	component: ComponentSource,
): NodeSource {
	const content = { width: size.width - 36, height: size.height - CONTENT };
	return node(
		name,
		{ ...size, active: false },
		[
			component,
			use(UIHeroPageView, {
				weaponInfo: at("./upper/stage/weapon", UIHeroEquipInfo),
				armorInfo: at("./upper/stage/armor", UIHeroEquipInfo),
				ringSlot: prefabRef("UI/UIPrefabs/Ring/UIRingSlot", "Game"),
				toyInfo: at("./upper/stage/toy", ToyItem),
				heroInfo: at("./upper/stage/hero", UIHeroInfo),
				propInfo: at("./attributes", UIHeroPropInfo),
				skillInfo: at("./upper/skill", UIHeroSkillInfo),
				levelProps: at("./upper/gifts", UIHeroLevelProps),
				btnChangeMode: at("./upper/mode", Button),
				modeMark: at("./upper/mode/thumb"),
				btnChangeHero: at("./upper/change", Button),
				btnWeapon: at("./upper/stage/weapon", Button),
				btnAramor: at("./upper/stage/armor", Button),
				btnRing: at("./upper/stage/ring", Button),
				btnToy: at("./upper/stage/toy", Button),
			}),
		],
		[
			attributeList("attributes", { ...content, active: false, components: [filling(CONTENT)] }),
			node(
				"upper",
				{ width: size.width, height: CONTENT },
				[use(Widget, { top: 0 })],
				[
					node(
						"stage",
						{ ...STAGE, y: CONTENT / 2 - STAGE_TOP - STAGE.height / 2 },
						[use(Sprite, { sizeMode: "raw", spriteFrame: frame("UI/Images/Heroes/stage", "Game") })],
						[
							heroInfo("hero", { y: STAGE.height / 2 - FLOOR, zoom: 1.85 }),
							gearSlot("weapon", { x: -SIDE, y: 150 }, "hero_slot_weapon", "sword"),
							gearSlot("armor", { x: -SIDE, y: -24 }, "hero_slot_armor", "shield"),
							slot("ring", { x: SIDE, y: 150 }, "hero_slot_ring", [], []),
							slot("toy", { x: SIDE, y: -24 }, "hero_slot_toy", toyParts(), [use(ToyItem, toyFields)]),
						],
					),
					withLock(
						button("change", {
							x: -178,
							y: CONTENT / 2 - BUTTONS - 40,
							width: 330,
							size: "medium",
							lang: "hero_change",
						}),
					),
					modeSwitch("mode", { x: 178, y: CONTENT / 2 - BUTTONS - 38 }),
					skillInfo("skill", { y: -CONTENT / 2 - 72, width: content.width }),
					levelProps("gifts", { y: -CONTENT / 2 - 224, scale: 1.08, title: "hero_gifts" }),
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
