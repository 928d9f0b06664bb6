/*
 * Tests the toy manager through its public calls, with small tables whose numbers are easy to work
 * out. start() builds a new game around a save and puts its manager into the shared bag variable;
 * it runs before each test, and tests call it again for chips, for an older save or to play a
 * restart. Results are read from the bag, the player's bonuses, the storage and the events heard.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, GlobalEvent, LocalStorage, PROP_TYPE, redDotCounts, UNLOCKSYS_ID } from "../../core";
import { globalEvents, services } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { HeroData, MgrUser, UnlockData, UserData } from "../../player";
import { hear, playerTables, startTestPlayer } from "../../player/testing";
import "../counts";
import { MgrToy } from "./MgrToy";

const { ATK, HP, CoinAdd, SkillHurtAdd, HeroExpAdd } = PROP_TYPE;
const [FIRST_HERO, SECOND_HERO] = [41101, 41102];
/** The first hero's toys from quality 2 on, and the second one's. */
const [BALL, KITE] = [5101, 5201];

/**
 * Six rows, one per quality, with the id firstId + quality − 2. So BALL + 3 is 5104 with quality
 * 5, skillUp 50 and 6 as its last level. Quality 7 has qualityUp 0, as nothing comes after it.
 */
function toys(firstId: number, heroId: number) {
	return [2, 3, 4, 5, 6, 7].map((quality, index) => ({
		id: firstId + index,
		quality,
		heroId,
		skillUp: 10 * quality,
		maxStrengLevel: quality + 1,
		qualityUp: quality < 7 ? 2 : 0,
	}));
}

const hero = playerTables.hero[41101];
/**
 * Leaving level n costs 10 × n chips. The table has just three attributes, so a toy with three
 * different ones has them all.
 */
const tables = {
	hero: { [FIRST_HERO]: hero, [SECOND_HERO]: { ...hero, id: SECOND_HERO } },
	toy: Object.fromEntries([...toys(BALL, FIRST_HERO), ...toys(KITE, SECOND_HERO)].map((row) => [row.id, row])),
	toyStrengLevel: Object.fromEntries(
		[1, 2, 3, 4, 5, 6, 7, 8].map((level) => [level, { atkUp: level, hpUp: 2 * level, costNum: 10 * level }]),
	),
	toyProp: {
		[ATK]: { propUp: 3, propLevelUp: 0.6 },
		[CoinAdd]: { propUp: 4, propLevelUp: 0.8 },
		[HeroExpAdd]: { propUp: 5, propLevelUp: 1 },
	},
};

let bag: MgrToy;

async function start(save = {}, chips = 0) {
	const roster = {
		battleId: FIRST_HERO,
		heroDatas: { [FIRST_HERO]: [1, 0], [SECOND_HERO]: [1, 0] },
		battleMembers: [],
	};
	const wallet = { [ASSET_TYPE.ToyChip]: String(chips) };
	const game = await startTestPlayer({
		tables,
		save: { "user-hero-data": roster, "user-currency": wallet, ...save },
	});
	HeroData.Instance.load();
	bag = game.app.addComponent(MgrToy);
	await bag.loadData();
	services.random = () => 0; // attributes come in the order of the table
}

const bonuses = (...props: PROP_TYPE[]) => props.map((prop) => MgrUser.Instance.calcPropAddation(prop));
const ids = () => bag.getAllToyData().map(({ toyId }) => toyId);
const savedBag = () => ({
	toyDataKey: LocalStorage.getItem("toyDataKey"),
	toyEquipKey: LocalStorage.getItem("toyEquipKey"),
});

beforeEach(() => start());

describe("a new toy", () => {
	it("gets the next free number, and three different attributes by chance", () => {
		const heard = hear("fresh-toy-list-view");
		const report = vi.spyOn(AnalyticsManager.getInstance(), "reportGetToy");
		bag.addToys([BALL, KITE + 3]);
		services.random = () => 0.99;
		bag.addToys([KITE]);
		const props = bag.getAllToyData().map(({ propData }) => propData.map(({ propId, value }) => [propId, value]));
		expect(props[0]).toEqual([
			[ATK, 3],
			[CoinAdd, 4],
			[HeroExpAdd, 5],
		]);
		expect(new Set(props[2].map(([propId]) => propId)).size).toBe(3);
		expect(heard).toEqual([
			["fresh-toy-list-view", [1, 2]],
			["fresh-toy-list-view", [3]],
		]);
		// The first hero leads, so his skill comes first with 20; at quality 2 one attribute is
		// out. The other toy is not the leader's and has no skill part, but at quality 5 two
		// attributes are out.
		expect(report.mock.calls[0][0]).toMatchObject({
			Toy_Id: BALL,
			Toy_Prop: "24101|20,1|3,10|4,18|5",
			Toy_UnlockProp: "24101|20,1|3",
			Toy_Quality: 2,
		});
		expect(report.mock.calls[1][0]).toMatchObject({ Toy_Prop: "1|3,10|4,18|5", Toy_UnlockProp: "1|3,10|4" });
		// A new number is one above the highest in the bag, so 3 is free again after its removal.
		bag.removeToyData(3);
		bag.addToys([BALL]);
		expect(ids()).toEqual([1, 2, 3]);
	});

	it("keeps its place in an older save, with another attribute for one that the game has no more", async () => {
		// Stored as number, row, attributes, level, quality. CoinAdd is the one attribute of the
		// table that the toy lacks, so the replacement for 999 does not depend on chance.
		await start({ toyDataKey: [[7, BALL, [ATK, 999, HeroExpAdd], 1, 2]] });
		expect(bag.getToyData(7)!.propData.map(({ propId }) => propId)).toEqual([ATK, CoinAdd, HeroExpAdd]);
	});

	it("needs room", () => {
		// 91 toys leave room for 9 and not for 10, which puts the limit at 100.
		bag.addToys(Array(91).fill(BALL));
		expect([bag.isCanSummonNewToys(10), bag.isCanSummonNewToys(9)]).toEqual([false, true]);
	});
});

describe("the toy in hand", () => {
	it("strengthens the player, and the skill of its own hero only while he leads", () => {
		// Quality 5 at level 1: attack is 1 from the level and 3 from the attribute, 4 together.
		// HeroExpAdd is the third attribute and not yet out, hence 0.
		bag.addToys([BALL + 3, KITE]);
		bag.equipToy(1);
		// an attribute that the level raises too is one bonus, not two
		expect(bonuses(ATK, HP, CoinAdd, HeroExpAdd, SkillHurtAdd)).toEqual(["4", "2", "4", "0", "50"]);
		bag.equipToy(2);
		expect(bonuses(ATK, HP, CoinAdd, SkillHurtAdd)).toEqual(["4", "2", "0", "0"]);
		HeroData.Instance.battleId = SECOND_HERO;
		globalEvents.emit(GlobalEvent.ChangeBattleHero);
		expect(bonuses(SkillHurtAdd)).toEqual(["20"]);
		bag.unEquipToy();
		// With an empty hand a change of hero must bring no bonus back.
		globalEvents.emit(GlobalEvent.ChangeBattleHero);
		expect(bonuses(ATK, HP, SkillHurtAdd)).toEqual(["0", "0", "0"]);
	});

	it("is there again after a restart, as strong as before", async () => {
		await start({}, 1000);
		bag.addToys([BALL + 5]);
		bag.equipToy(1);
		bag.strengthenToy(1);
		const before = [bonuses(ATK, HP, CoinAdd, HeroExpAdd), bag.getAllToyData()];
		// Level 2 gives attack 2 + 3.6 and HP 4; attributes grow by propLevelUp, as in 4 + 0.8.
		expect(before[0]).toEqual(["5.6", "4", "4.8", "6"]);
		// The argument is worked out before start() begins, so the new game gets what the old one
		// stored.
		await start(savedBag());
		expect([bonuses(ATK, HP, CoinAdd, HeroExpAdd), bag.getAllToyData()]).toEqual(before);
	});

	it("leaves an empty hand when it is used up", () => {
		bag.addToys([BALL, BALL]);
		bag.equipToy(1);
		const heard = hear("user-equip-toy-change", "select-toy");
		bag.removeToyData(1);
		expect([bag.getEquipToyId(), bag.getSelectId(), LocalStorage.getItem("toyEquipKey")]).toEqual([-1, -1, -1]);
		expect([heard, bonuses(ATK)]).toEqual([[["select-toy"], ["user-equip-toy-change"]], ["0"]]);
	});
});

describe("strengthening", () => {
	const levels = () => bag.getAllToyData().map(({ toyLevel }) => toyLevel);
	const chips = () => UserData.Instance.getItem(ASSET_TYPE.ToyChip);

	it("takes chips, level by level or as far as they go", async () => {
		await start({}, 65);
		bag.addToys([BALL + 5]);
		const report = vi.spyOn(AnalyticsManager.getInstance(), "reportToyStrong");
		bag.strengthenToy(1);
		// 65 − 10 = 55. From there 20 + 30 = 50 reaches level 4 with 5 left, and the 40 for level
		// 5 is out of reach, so the two last calls change nothing.
		expect([levels(), chips(), bag.getCostCount(1)]).toEqual([[2], "55", 20]);
		bag.maxStrengthenToy(1);
		expect([levels(), chips()]).toEqual([[4], "5"]);
		expect(report.mock.calls[1][0]).toMatchObject({ Toy_Level: 4, ToyChip_Num: 50, ToyChip_Count: 5 });
		bag.strengthenToy(1);
		bag.maxStrengthenToy(1);
		expect([levels(), chips()]).toEqual([[4], "5"]);
	});

	it("has a badge while the hand is empty, and then while the chips reach", async () => {
		// 10 + 20 of the 35 chips lead to level 3; the 5 left do not cover the next 30, and the
		// badge goes out.
		await start({}, 35);
		UnlockData.Instance.unlock(UNLOCKSYS_ID.Toy);
		bag.addToys([BALL + 4]);
		const [toy] = ids();
		const isLit = () => Number(redDotCounts.calcWornToy!()) > 0;
		expect([isLit(), bag.getToyCount()]).toEqual([true, 1]);
		bag.equipToy(toy);
		expect(isLit()).toBe(true);
		bag.maxStrengthenToy(toy);
		expect(isLit()).toBe(false);
	});

	it("ends at the toy's last level; a merge lifts it and keeps the rest", async () => {
		await start({}, 1000);
		bag.addToys([BALL]);
		bag.maxStrengthenToy(1);
		bag.strengthenToy(1);
		// Quality 2 ends at level 3, for 10 + 20 chips. The merge to quality 3 moves the end to 4.
		expect([levels(), chips(), bag.canStrengthen(1)]).toEqual([[3], "970", false]);
		const props = structuredClone(bag.getToyData(1)!.propData);
		bag.mergeToy(1);
		expect(bag.getToyData(1)).toMatchObject({ id: BALL + 1, quality: 3, toyLevel: 3, propData: props });
		expect(bag.canStrengthen(1)).toBe(true);
	});
});

it.each([
	[2, 0],
	[4, 0],
	[5, 1],
	[6, 1],
	[7, 2],
])("at quality %i the attributes up to position %i are out", (quality, position) => {
	bag.addToys([BALL + quality - 2]);
	expect(bag.getUnlockPropIndex(1)).toBe(position);
});

it("sorts the bag by hero, by level and by quality; equals keep their order", async () => {
	await start({}, 1000);
	bag.addToys([KITE + 1, BALL, KITE, BALL, BALL + 2]);
	bag.strengthenToy(3);
	const heard = hear("fresh-toy-list-view");
	// Each sort works on the bag as the last one left it. Toys 2 and 4 are alike and keep their
	// order throughout; by level, toy 3 leads with level 2 and quality decides among the rest.
	const sorted = [0, 1, 2].map((order) => {
		bag.setToyOrderIndex(order);
		return bag.getOrderToyData().map(({ toyId }) => toyId);
	});
	expect(sorted).toEqual([
		[2, 4, 5, 1, 3],
		[3, 5, 1, 2, 4],
		[5, 1, 3, 2, 4],
	]);
	expect([heard.length, LocalStorage.getItem("toyOrderKey")]).toEqual([3, 2]);
});

it("reads the text of older saves", async () => {
	const toy = { toyId: 7, id: BALL, propData: [{ propId: ATK, value: 9 }], toyLevel: 2, quality: 2 };
	// The stored value 9 is taken as it is, not worked out again from the table: 2 from level 2
	// plus 9 makes 11.
	await start({ toyDataKey: JSON.stringify([toy]), toyEquipKey: 7 });
	expect([bag.getToyData(7), bonuses(ATK)]).toEqual([toy, ["11"]]);
});
