/*
 * Builds three festive popups about a hero: a new gift, a break and a hero who has joined. All
 * share the portrait and the ok button, and so the fields in heroFields. The first two come from
 * newsPopup, which adds a row with an icon and a text; the third has no such row and is put
 * together directly.
 */
import { UIPrefabs } from "../../core";
import { Button, Label, Layout, Skeleton, Sprite } from "../../engine";
import { at, type ComponentSource, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { UIIcon } from "../../ui";
import { button, heading, picture, popup, row, sentence, stretched } from "../../ui/kit";
import { breakStar, figure } from "../kit/heroParts";
import { UIHeroBreakUnlockProp } from "./UIBreakView";
import { UIHeroUnlock, UIHeroUnlockProp } from "./UIHeroUnlock";

const WIDTH = 600;

/** The hero in front of turning light, with his name and level below. */
function portrait(y: number): NodeSource[] {
	// Everything is placed from the hero's feet at y, so the whole group moves with one number:
	// with 10 the rays are at 100 and the caption at -42. The light comes first in order to lie
	// behind him.
	return [
		picture("rays", "rays", { y: y + 90, scale: 1.15, color: "#FFC94A", opacity: 170 }),
		picture("glow", "glow", { y: y + 80, scale: 1.5 }),
		picture("shadow", "shadow", { y, scale: 1.4 }),
		figure("figure", { y, scale: 1.4 }),
		node(
			"caption",
			{ y: y - 52, width: WIDTH, height: 50 },
			[use(Layout, { spacingX: 16, align: "center" })],
			[
				sentence("name", { size: 40 }),
				stretched("level", "tag", { width: 104, height: 42, color: "#8A5BE8" }, [
					heading("text", { size: 27, box: [92, 36] }),
				]),
			],
		),
	];
}

/**
 * The paths fit each popup here that holds portrait and a button called "ok".
 */
const heroFields = {
	spAnim: at("panel/figure", Skeleton),
	nameLabel: at("panel/caption/name", Label),
	lvLabel: at("panel/caption/level/text", Label),
	btnOk: at("panel/ok", Button),
};

/**
 * Only for popups with the "news" row; without it the last two paths would lead nowhere.
 */
const news = {
	...heroFields,
	iconSprite: at("panel/news/tile/icon", UIIcon),
	descLabel: at("panel/news/desc", Label),
};

/**
 * The row is 530 wide and so begins at -265. The tile covers -239 to -151, and the text begins at
 * -134 and may take 378, up to 244. What is passed as more comes after the row and before the
 * button.
 */
function newsPopup(name: string, title: string, component: ComponentSource, more: NodeSource[] = []): NodeSource {
	return popup(
		name,
		{ width: WIDTH, height: 700, title, ribbon: "gold", festive: true },
		[component],
		[
			...portrait(10),
			row("news", { y: -148, width: WIDTH - 70, height: 120 }, [
				stretched("tile", "cell-gold", { x: 105 - WIDTH / 2, y: 3, width: 88, height: 88 }, [
					node("icon", { width: 66, height: 66 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
				]),
				sentence("desc", { x: 166 - WIDTH / 2, y: 3, size: 30, align: "left", box: [WIDTH - 222, 60] }),
			]),
			...more,
			button("ok", { y: -270, width: 280, lang: "common_prompt_ok", isOnce: true }), // below it may be more news
		],
	);
}

/**
 * The break popup adds its star through the last argument, and breakLevel points at the count in
 * it. The joined popup is 100 lower than the others, so its portrait stands at -60 instead of 10.
 */
export default [
	prefab("Game", UIPrefabs.HeroUnlockProp.url, newsPopup("UIHeroUnlockProp", "hero_news", use(UIHeroUnlockProp, news))),
	prefab(
		"Game",
		UIPrefabs.HeroBreakUnlockProp.url,
		newsPopup(
			"UIHeroBreakUnlockProp",
			"hero_broken",
			use(UIHeroBreakUnlockProp, { ...news, breakLevel: at("panel/breaks/count", Label) }),
			[breakStar("breaks", { x: 190, y: 230, scale: 1.6 })],
		),
	),
	prefab(
		"Game",
		UIPrefabs.UIHeroUnlock.url,
		popup(
			"UIHeroUnlock",
			{ width: WIDTH, height: 600, title: "hero_joined", ribbon: "gold", festive: true },
			[use(UIHeroUnlock, { ...heroFields, skinNode: at("panel/rays") })],
			[...portrait(-60), button("ok", { y: -220, width: 280, lang: "common_prompt_ok" })],
		),
	),
];
