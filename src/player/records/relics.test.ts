/*
 * Checks how relics and treasures grow, what they add to the player's attributes, and how they are
 * worn and saved. Each test begins with `start`, which fills tables and storage before it loads
 * both records. The tests then act on the shared instances and read the outcome from them, from
 * `MgrUser`, from heard events or from `LocalStorage`.
 */
import { expect, it } from "vitest";
import { LocalStorage, PROP_TYPE } from "../../core";
import { MgrUser } from "../attributes/MgrUser";
import { hear, startTestPlayer } from "../testing";
import { RelicData } from "./RelicData";
import { TreasureData } from "./TreasureData";

const { ATK, HP, CoinAdd } = PROP_TYPE;

async function start(save: Record<string, unknown> = {}): Promise<void> {
	const growth = { maxLevel: 5, effectValue: 10, effectUp: 2.5 };
	// Amounts may carry a letter: "1A" counts as 1000 in the sums below.
	const bonus = { ownedHp: "2", ownedHpUP: "1", ownedAtk: "1A", ownedAtkUP: 0 };
	await startTestPlayer({
		save,
		tables: {
			relic: {
				1001: { ...growth, id: 1001, type: 1, owned: "2", ownedUP: "1", props: [ATK, CoinAdd] },
				3001: { ...growth, id: 3001, type: 3, owned: "1A", ownedUP: "0", props: [ATK] },
			},
			treasure: { 1: { ...growth, ...bonus, id: 1, type: 1 }, 2: { ...growth, ...bonus, id: 2, type: 1 } },
		},
	});
	for (const record of [RelicData.Instance, TreasureData.Instance]) {
		record.load();
		record.init();
		record.activeProps();
	}
}

const bonuses = (...props: PROP_TYPE[]) => props.map((prop) => MgrUser.Instance.calcPropAddation(prop));

it("makes relics stronger with each level, and far stronger with the last", async () => {
	await start();
	const levels = [1, 2, 3, 4, 5].map((level) => RelicData.Instance.createData(1001, level));
	// Level 4 gives 2 + 3 × 1 = 5. The same step would make 6 of level 5, but the last level gives
	// 70 times that. The effect has no such leap: 10 + 4 × 2.5 = 20.
	expect(levels.map(({ propValue }) => propValue)).toEqual(["2", "3", "4", "5", "420"]);
	expect(levels.map(({ effectValue }) => effectValue)).toEqual(["10", "12.5", "15", "17.5", "20"]);
	expect(TreasureData.Instance.createData(1, 5)).toEqual({
		id: 1,
		level: 5,
		type: 1,
		propValueHp: "60",
		propValueAtk: "10000",
		effectValue: "20",
	});
});

it("adds what all owned relics give to the player's attributes", async () => {
	await start();
	// Listens only after `start`, so that quest events from starting up stay out of the list.
	const heard = hear("quest-commit");
	const relics = RelicData.Instance;
	relics.activeRelic(1001);
	relics.activeRelic(3001);
	relics.lvup(1001);
	relics.calcAllProps();
	// At level 2 relic 1001 gives 3 to both attributes; 3001 adds 1000 to ATK alone.
	expect(bonuses(ATK, CoinAdd)).toEqual(["1003", "3"]);
	expect(heard).toEqual([
		["quest-commit", 35, 1],
		["quest-commit", 35, 2],
		["quest-commit", 36],
	]);
});

it("keeps relics and what is worn, and leaves alone what only a newer version knows", async () => {
	await start({ "user-relic-data": { relicDatas: { 1001: 2, 9999: 4 }, epuipedRelics: { 2: 9999 } } });
	const relics = RelicData.Instance;
	// 9999 has no row in the table, so it isn't counted and its slot reads as -1.
	expect([relics.getRelicCount(), bonuses(ATK), relics.getEquip(1)]).toEqual([1, ["3"], -1]);
	expect(relics.getCurEquipString()).toBe("-1,-1,-1,-1,-1,-1,-1");
	relics.equip(1001);
	expect([relics.getCurEquipString(), relics.getAllEquipRelics()]).toEqual(["1001,-1,-1,-1,-1,-1,-1", [1001]]);
	// The write that follows `equip` must carry the entries of 9999 along, though nothing here can
	// use them.
	const saved = { relicDatas: { 1001: 2, 9999: 4 }, epuipedRelics: { 1: 1001, 2: 9999 } };
	expect(LocalStorage.getItem("user-relic-data")).toEqual(saved);
	await start({ "user-relic-data": saved });
	expect([relics.getEquip(1), bonuses(ATK, CoinAdd)]).toEqual([1001, ["3", "3"]]);
});

it("lets treasures be taken off again", async () => {
	await start();
	const treasures = TreasureData.Instance;
	for (const id of [1, 2]) treasures.activeTreasure(id);
	treasures.equip(1);
	// Both treasures have type 1 and so share a slot: the second pushes out the first.
	treasures.equip(2);
	expect(treasures.getAllEquipTreasure()).toEqual([2]);
	treasures.removeEquip(2);
	treasures.calcAllProps();
	treasures.save();
	// What is owned counts without being worn: 2 × 1000 and 2 × 2. The emptied slot is saved as 0
	// but read as -1.
	expect([treasures.getEquip(1), treasures.getAllEquipTreasure(), bonuses(ATK, HP)]).toEqual([-1, [], ["2000", "4"]]);
	expect(LocalStorage.getItem("user-treasure-data")).toEqual({
		treasureDatas: { 1: 1, 2: 1 },
		equipedTreasures: { 1: 0 },
	});
});
