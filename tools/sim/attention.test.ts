import { expect, it } from "vitest";
import { RED_DOT } from "../../src/core";
import { RedDotCfg } from "../../src/core/badges/RedDotCfg";
import { helps } from "../../src/player";
import { Playthrough } from "./Playthrough";
import { players, signs } from "./players";

/** What who goes only where the screen points should reach: after minutes of his first sitting, and after days. */
const goals = { minutes: { 10: 10, 30: 22, 60: 38 }, days: { 1: 50, 6: 90 } };
/** Bosses that he may lose in a row while neither quest, badge nor advice helps him. */
const MOST_LOST = 3;

/**
 * He plays for an hour, then a few minutes three times a day, and after the week now and again: for a month there must be
 * something to do behind each badge. Who stays for a quarter of an hour each time is at 110 after the week at least.
 */
it("carries along who goes only where the screen points, and never leaves him alone for long", async () => {
	const life = await Playthrough.begin(1, "inattentive");
	const reached = await life.levelsAfter(Object.keys(goals.minutes).map(Number));
	const levels: Record<number, number> = {};
	for (const day of [0, 1, 2, 3, 4, 5, 6, 12, 18, 24, 30]) {
		for (const hour of [6, 12, 18]) {
			life.returnAt(60 * (24 * day + hour));
			await life.play(day < 7 ? 6 : 2);
		}
		levels[day] = life.level;
	}
	reached.push(...Object.keys(goals.days).map((day) => levels[Number(day)]));
	const wanted = [...Object.values(goals.minutes), ...Object.values(goals.days)];
	expect(reached.filter((one, index) => one < wanted[index])).toEqual([]);
	const { deadEnds, mostLostAlone } = life.player.signposts!;
	expect([...deadEnds].map((badge) => RED_DOT[badge])).toEqual([]);
	expect(mostLostAlone).toBeLessThanOrEqual(MOST_LOST);
}, 300_000);

const { QUEST_CHAIN, Mail, RouletteCount, RouletteAd, ShopAdCnt, SummonAdCnt, SummonAdItem, QUEST_ALL_AD_DAILY } =
	RED_DOT;
const { QUEST_DAILY, CollectionItem, MineResearchItemCnt, WeaponLvupCount, ArmorLvupCount } = RED_DOT;
const { SummonTab, ShopMenu, WholeShop, MasteryCommonToggle, MasteryBreakToggle, RingRedCount } = RED_DOT;
const { RelicsToSeeTo, RaisableTreasures } = RED_DOT;
/** Badges that he needn't follow: he reads the quest bar and his post anyway, others are for videos, or within a page. */
const others = [
	QUEST_CHAIN,
	Mail,
	RouletteCount,
	RouletteAd,
	ShopAdCnt,
	SummonAdCnt,
	SummonAdItem,
	QUEST_ALL_AD_DAILY,
	QUEST_DAILY,
	CollectionItem,
	MineResearchItemCnt,
	WeaponLvupCount,
	ArmorLvupCount,
	SummonTab,
	ShopMenu,
	WholeShop,
	MasteryCommonToggle,
	MasteryBreakToggle,
	RingRedCount,
	RelicsToSeeTo,
	RaisableTreasures,
];

/** Helps that he takes by himself: rewards of the quest bar, training, and the full chest. */
const reflexes = ["quest", "training", "idleChest"];

it("takes every help", () => {
	const { taken } = players.inattentive().signposts!;
	const left = Object.keys(helps).filter((help) => !taken.includes(help) && !reflexes.includes(help));
	expect(left.map((help) => `${help}: enter it in players.ts, at what one does for it`)).toEqual([]);
});

/** Badges of systems that come when players know their way, or that have a lesson for all that is behind them. */
const later = [
	RED_DOT.RelicToggle,
	RED_DOT.WornToy,
	RED_DOT.WornRing,
	RED_DOT.TraitToggle,
	RED_DOT.Alchemy,
	RED_DOT.FullBuildings,
	RED_DOT.IslandWork,
	RED_DOT.Treasures,
	RED_DOT.PassHallMenu,
	RED_DOT.Rank,
];

it("has a hand for every badge of the first hour", () => {
	const left = signs().flatMap(({ badge, helps = [] }) =>
		badge && !helps.length && !later.includes(badge) ? badge : [],
	);
	expect(left.map((badge) => `${RED_DOT[badge]}: give it a help, so that the hand leads there`)).toEqual([]);
});

it("follows every badge", () => {
	const { followed } = players.inattentive().signposts!;
	const hasWay = (badge: RED_DOT): boolean => {
		const { parent } = RedDotCfg[badge as keyof typeof RedDotCfg];
		return followed.includes(badge) || (parent !== undefined && hasWay(parent));
	};
	const counted = Object.keys(RedDotCfg)
		.map(Number)
		.filter((badge) => RedDotCfg[badge as keyof typeof RedDotCfg].method);
	const left = counted.filter((badge) => !hasWay(badge) && !others.includes(badge));
	expect(left.map((badge) => `${RED_DOT[badge]}: enter in players.ts what one does behind it`)).toEqual([]);
});
