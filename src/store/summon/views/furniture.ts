import { RED_DOT, RedDotComponent, SUMMON_TYPE } from "../../../core";
import { Button, Label, Layout, ScrollView } from "../../../engine";
import { at, type NodeSource, use } from "../../../engine/prefab";
import {
	button,
	filling,
	gamePicture,
	heading,
	iconButton,
	lockCover,
	type Place,
	picture,
	row,
	scrollArea,
	stretched,
} from "../../../ui/kit";
import { CountingBar } from "../../views/CountingBar";
import { countingBar, priceTag } from "../../views/furniture";
import { PriceTag } from "../../views/PriceTag";
import type { PoolType } from "../pools";
import { SummonButton } from "./SummonButton";
import { UISummonItem } from "./UISummonItem";
import { UISummonView } from "./UISummonView";

const PANEL = { width: 706, height: 272 };
const BUTTON = { y: -76, width: 218 };
const BUTTON_STEP = 227;

/** The pools from the top of the page down, each with its picture. */
const pools: readonly (readonly [type: PoolType, picture: string])[] = [
	[SUMMON_TYPE.Gear, "gear"],
	[SUMMON_TYPE.Skill, "skills"],
	[SUMMON_TYPE.Partner, "friends"],
	[SUMMON_TYPE.Toy, "toys"],
];

/** Everything that can be drawn, one pool below the other. */
export function summonPage(name: string, size: { width: number; height: number }): NodeSource {
	return scrollArea(
		name,
		{
			...size,
			components: [filling(), use(UISummonView, { scrollView: at("./", ScrollView) })],
			content: [
				use(Layout, {
					type: "vertical",
					resize: "container",
					align: "center",
					spacingY: 12,
					paddingTop: 14,
					paddingBottom: 20,
				}),
			],
		},
		pools.map(([type, picture]) => summonPanel(type, picture)),
	);
}

export interface SummonButtonOptions extends Place {
	width: number;
	/** The dearer summon of its pool. */
	isLarge?: boolean;
	hasDot?: boolean;
}

/** "Draw 11" above what it costs. */
export function summonButton(
	name: string,
	{ isLarge = false, hasDot = false, ...options }: SummonButtonOptions,
): NodeSource {
	const offer = use(SummonButton, {
		isLarge,
		countLabel: at("./count", Label),
		priceTag: at("./price", PriceTag),
		...(hasDot && { dot: at("./dot") }),
	});
	return {
		...button(name, { ...options, components: [offer] }),
		children: [
			heading("count", { y: 23, size: 28, box: [options.width - 32, 36] }),
			priceTag("price", { y: -13, size: 32 }),
			...(hasDot ? [summonDot({ x: options.width / 2 - 8, y: 44 })] : []),
		],
	};
}

function summonDot(place: Place): NodeSource {
	return picture("dot", "badge", { ...place, active: false });
}

function summonPanel(type: PoolType, pictureName: string): NodeSource {
	return row(
		pictureName,
		{
			...PANEL,
			components: [
				use(UISummonItem, {
					summonType: type,
					levelLabel: at("./level/text", Label),
					progressBar: at("./progress", CountingBar),
					btnSummon11: at("./small", SummonButton),
					btnSummon35: at("./large", SummonButton),
					btnSummonAd: at("./video", Button),
					adTitle: at("./video/count", Label),
					adCountLabel: at("./video/left", Label),
					cdNode: at("./video/wait"),
					adCd: at("./video/wait/time", Label),
					btnHelp: at("./help", Button),
				}),
				use(RedDotComponent, { redId: RED_DOT.SummonAdItem, redNodes: [at("./dot")], refreshInterval: 1 }),
			],
		},
		[
			gamePicture("picture", `UI/Images/Shop/${pictureName}`, { x: -252, y: 58, scale: 0.86 }),
			iconButton("help", "help", { x: 304, y: 96, scale: 0.86 }),
			stretched("level", "tag", { x: -103, y: 38, width: 94, height: 38, color: "#8A5BE8" }, [
				heading("text", { size: 25, box: [80, 30] }),
			]),
			countingBar("progress", { x: 142, y: 38, width: 384, color: "purple", trough: "light" }),
			videoSummon("video", { ...BUTTON, x: -BUTTON_STEP }),
			summonButton("small", { ...BUTTON, hasDot: true }),
			summonButton("large", { ...BUTTON, x: BUTTON_STEP, isLarge: true, hasDot: true }),
			summonDot({ x: BUTTON.width / 2 - BUTTON_STEP - 8, y: BUTTON.y + 44 }),
			lockCover(PANEL),
			// above the cover, so that it says what opens
			heading("name", { lang: `summon_${pictureName}`, x: -150, y: 100, size: 38, align: "left", box: [250, 48] }),
		],
	);
}

function videoSummon(name: string, options: Place & { width: number }): NodeSource {
	const { width } = options;
	return {
		...button(name, { ...options, color: "yellow" }),
		children: [
			picture("icon", "video", { x: -36, y: -14, scale: 0.66 }),
			heading("left", { x: 24, y: -13, size: 28 }),
			stretched("wait", "button-grey", { width, height: 96, active: false }, [
				picture("clock", "clock", { x: -48, y: -13, scale: 0.6 }),
				heading("time", { x: 20, y: -13, size: 30 }),
			]),
			heading("count", { y: 23, size: 28, box: [width - 32, 36] }),
		],
	};
}
