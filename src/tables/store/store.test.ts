/*
 * Checks how the shop, quests, seven-day challenge, battle pass and wheel read their tables. Each
 * test loads small tables through `useTables` before it asks the shared instances, and the cases
 * centre on the edges: empty texts, unknown types, repeated quests, the last season and weights of
 * 0.
 */
import { describe, expect, it } from "vitest";
import { QUEST_TYPE } from "../../core";
import { services } from "../../engine";
import { ExtralRewardCfg, PassCfg, QuestCfg, RouletteCfg, SevenChallengeCfg, ShopCfg } from "../index";
import { useTables } from "../testing";

describe("the shop", () => {
	it.each<[unknown, unknown[]]>([
		[
			"7|701,1|30",
			[
				{ type: 7, value: "701" },
				{ type: 1, value: "30" },
			],
		],
		["", []],
		[undefined, []],
		[2, [{ type: 2, value: undefined }]],
	])("reads the conditions %j", (trigger, read) => {
		// The cast lets the bare number 2 stand where the row type wants text; it is read as a
		// condition without a value.
		useTables({ shop: { 5: { id: 5, type: 1, trigger: trigger as string } } });
		expect(ShopCfg.Instance.get(5)!.trigger).toEqual(read);
	});

	it.each([
		["1|2|500", [{ type: 1, id: 2, count: 500 }]],
		[
			"1|2|500,2|11101|1,",
			[
				{ type: 1, id: 2, count: 500 },
				{ type: 2, id: 11101, count: 1 },
			],
		],
		["", []],
	])("reads the goods %j", (goods, read) => {
		useTables({ shop: { 5: { id: 5, type: 1, goods } } });
		expect(ShopCfg.Instance.get(5)!.goods).toEqual(read);
	});

	it("finds goods by page and by condition", () => {
		useTables({ shop: { 1: { id: 1, type: 1, trigger: "7|701,1|30" }, 2: { id: 2, type: 1, trigger: "1|5" } } });
		// Condition 7 belongs to item 1 alone, 1 to both items, and 3 to none, which gives an
		// empty list.
		expect([7, 1, 3].map((type) => ShopCfg.Instance.getTiggerCfgs(type))).toEqual([[1], [1, 2], []]);
		expect(ShopCfg.Instance.getTypes(1)!.map(({ id }) => id)).toEqual([1, 2]);
		expect(ShopCfg.Instance.getTypes(2)).toBeUndefined();
	});
});

it("finds quests by type", () => {
	useTables({
		quest: {
			20001: { id: 20001, type: QUEST_TYPE.Chain },
			20002: { id: 20002, type: QUEST_TYPE.Chain, trigger: "11|1" },
			30001: { id: 30001, type: QUEST_TYPE.Pass },
		},
	});
	const { Instance: quests } = QuestCfg;
	expect(Object.keys(quests.getQuests(QUEST_TYPE.Chain)!)).toEqual(["20001", "20002"]);
	expect(quests.getMaxQuestId()).toBe(20002);
	// No daily quest is loaded, so the 0 inside `Math.max` is what remains.
	expect(quests.getMaxQuestId(QUEST_TYPE.Daily)).toBe(0);
	expect(quests.get(20002)!.trigger).toEqual([{ type: 11, value: "1" }]);
});

it("finds the last challenge of a quest, and those of a day", () => {
	useTables({
		sevenChallenge: {
			1: { id: 1, day: 1, quest: 50 },
			2: { id: 2, day: 1, quest: 51 },
			3: { id: 3, day: 2, quest: 50 },
		},
	});
	// Quest 50 stands in rows 1 and 3, and the later one is expected.
	expect(SevenChallengeCfg.Instance.getByQuestId(50)!.id).toBe(3);
	expect(SevenChallengeCfg.Instance.getByQuestId(9)).toBeNull();
	expect(Object.keys(SevenChallengeCfg.Instance.getDayQuests(1)!)).toEqual(["1", "2"]);
});

it("unpacks the milestone boxes", () => {
	useTables({ extraReward: { 1: { number: 5, reward: ["2|100", "11|3"] }, 2: { number: 12, reward: [] } } });
	// Each "item|amount" is split over two lists, where the same index belongs together.
	expect(ExtralRewardCfg.Instance.get(1)).toEqual({ number: 5, ids: [2, 11], nums: [100, 3] });
	expect(ExtralRewardCfg.Instance.getMaxQuestNum()).toBe(12);
});

it("begins the seasons anew after the last", () => {
	useTables({ pass: { 1: { extraRewardId: 2000 }, 2: { extraRewardId: 2000 } } });
	expect(PassCfg.Instance.getFirstId()).toBe(1);
	// No id is greater than 2, so the search falls back to the first season.
	expect([1, 2].map((id) => PassCfg.Instance.getNext(id))).toEqual([2, 1]);
});

it.each([
	[[0, 0, 5], 0, 30],
	[[0, 0, 0], 0.5, 30],
	[[1, 1, 2], 0.49, 20],
])("draws a place of the wheel by the weights %j", (widgets, chance, id) => {
	// A fixed chance makes the draw predictable. With weights 1, 1, 2 the total is 4, and 0.49 × 4
	// = 1.96 lies past the first place and just within the second, id 20. Places of weight 0 are
	// passed over even at chance 0, and if all weigh 0 the last place is drawn.
	services.random = () => chance;
	useTables({ roulette: widgets.map((widget, index) => ({ id: 10 * (index + 1), widget, asset: 2, count: index })) });
	expect(RouletteCfg.Instance.randomReward()).toBe(id);
	// Ids are 10, 20, 30 for the places 0, 1, 2, so id 30 must be the place at index 2.
	expect(RouletteCfg.Instance.get(id)).toBe(RouletteCfg.Instance.getWithIdx(id / 10 - 1));
});
