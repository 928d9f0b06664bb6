/*
 * Runs one set of tests over gear, partners and skills, then a few that check where the kinds
 * differ. A test starts a game from a prepared save, calls the manager of the kind, and compares
 * the cards in memory, the stored save and the events in their order. Listening begins only after
 * the start, so what the start itself sends is not in the lists. The kinds share their steps and
 * numbers, and differ in ids, names and the card type, which gear takes as an argument and the
 * other two leave out.
 */
import { describe, expect, it } from "vitest";
import { GEAR_TYPE, GlobalEvent, LocalStorage, PROP_TYPE } from "../core";
import { captureLog } from "../core/testing";
import { globalEvents } from "../engine";
import { MgrUser } from "../player";
import { hear } from "../player/testing";
import type { Grant } from "./card";
import { MgrGear } from "./MgrGear";
import { MgrPartner } from "./MgrPartner";
import { MgrSkill } from "./MgrSkill";
import { startTestCards } from "./testing";

const { WEAPON, ARMOR } = GEAR_TYPE;

/** The same on all kinds: two cards that merge into one another, and a rarer one. */
const kinds = [
	{
		name: "gear",
		ids: [11101, 11102, 11201],
		// Looked up at the call and not here, because this table is built when the module loads,
		// before a test has started a game.
		manager: () => MgrGear.Instance,
		add: (id: number, count: number) => MgrGear.Instance.addGear(id, count),
		addAll: (grants: Grant[]) => MgrGear.Instance.addGears(grants),
		type: [WEAPON],
		saveKey: "user_gear_owned",
		saveForm: [WEAPON],
		quest: 20,
		levelUp: GlobalEvent.GearLevelUp,
		levelUpAll: GlobalEvent.GearLevelUpAll,
		merge: GlobalEvent.GearTrans,
		mergeAll: GlobalEvent.GearTransAll,
		owned: GlobalEvent.GearOwnedChange,
	},
	{
		name: "partners",
		ids: [31101, 31102, 31201],
		manager: () => MgrPartner.Instance,
		add: (id: number, count: number) => MgrPartner.Instance.addPartner(id, count),
		addAll: (grants: Grant[]) => MgrPartner.Instance.addPartners(grants),
		type: [],
		saveKey: "user_partner_owned",
		saveForm: [],
		quest: 21,
		levelUp: GlobalEvent.PartnerLevelUp,
		levelUpAll: GlobalEvent.PartnerLevelUpAll,
		merge: GlobalEvent.PartnerTrans,
		mergeAll: GlobalEvent.PartnerTransAll,
		owned: GlobalEvent.PartnerOwnedChange,
	},
	{
		name: "skills",
		ids: [21101, 21102, 21201],
		manager: () => MgrSkill.Instance,
		add: (id: number, count: number) => MgrSkill.Instance.addSkill(id, count),
		addAll: (grants: Grant[]) => MgrSkill.Instance.addSkills(grants),
		type: [],
		saveKey: "user_skill_owned",
		saveForm: [],
		quest: 19,
		levelUp: GlobalEvent.SkillLevelUp,
		levelUpAll: GlobalEvent.SkillLevelUpAll,
		merge: GlobalEvent.SkillTrans,
		mergeAll: GlobalEvent.SkillTransAll,
		owned: GlobalEvent.SkillOwnedChange,
	},
];

describe.each(kinds)("$name", ({ ids: [first, second, rare], manager, add, addAll, type, ...kind }) => {
	const start = (cards: Record<number, readonly number[]> = {}) => {
		// A card is stored as level, count and total. Gear puts its type in front, so [3, 0, 20]
		// becomes [WEAPON, 3, 0, 20] there and stays as it is for the others.
		const stored = Object.entries(cards).map(([id, card]) => [id, [...kind.saveForm, ...card]]);
		return startTestCards({ save: { [kind.saveKey]: Object.fromEntries(stored) } });
	};
	const saved = () => LocalStorage.getItem<Record<string, number[]>>(kind.saveKey);
	// Throws for a card that the player doesn't own, so ask only for cards that must be there by
	// then.
	const state = (id: number) => {
		const { level, count, total } = manager().getData(id)!;
		return [level, count, total];
	};
	// The list keeps filling after it is returned. Tests rely on that when they slice it, empty it
	// or read its end later.
	const hearAll = () =>
		hear(kind.levelUp, kind.levelUpAll, kind.merge, kind.mergeAll, kind.owned, "quest-commit", "quest-batch-commit");
	/** Batches of gear name their type, or none. */
	const all = (event: string, list: unknown[], of: unknown = null) => (type.length ? [event, of, list] : [event, list]);

	it("are new once, however many copies come", async () => {
		await start();
		const heard = hearAll();
		add(first, 2);
		add(first, 3);
		expect(state(first)).toEqual([1, 5, 5]);
		// A rise from level 0 to 1 is how a new card is announced. The second grant finds the card
		// at level 1, so it adds only the event for owned cards.
		expect(heard).toEqual([[kind.levelUp, { id: first, prev: 0, curr: 1 }], [kind.owned], [kind.owned]]);
		expect(saved()).toEqual({ [first]: [...kind.saveForm, 1, 5, 5] });
	});

	it("are counted in a batch, and listed once if they are new", async () => {
		await start({ [second]: [3, 0, 20] });
		const heard = hearAll();
		// The plain id brings one copy, and the entry with a count of 0 is expected to bring one
		// as well, which makes two. The second card goes from 0 and 20 to 4 and 24, but isn't
		// listed, as it was owned before.
		addAll([first, { id: first, count: 0 }, { id: second, count: 4 }]);
		expect([state(first), state(second), manager().getOwnedCount()]).toEqual([[1, 2, 2], [3, 4, 24], 2]);
		expect(heard).toEqual([all(kind.levelUpAll, [{ id: first, prev: 0, curr: 1 }]), [kind.owned]]);
		// A batch without new cards sends no list of level-ups at all, not an empty one.
		addAll([first]);
		expect(heard.slice(2)).toEqual([[kind.owned]]);
		expect(saved()![first]).toEqual([...kind.saveForm, 1, 3, 3]);
	});

	it.each([
		["climb as far as their copies pay", [3, 25, 25], true, [5, 3, 25]],
		["stay at the last level", [5, 100, 100], false, [5, 100, 100]],
		["wait for enough copies", [3, 9, 30], false, [3, 9, 30]],
	])("%s", async (_, before, isEnabled, after) => {
		// Level 5 is the last. From 3 to 5 a card takes 22 copies, so 25 leave 3; nine are too few
		// even for level 4. The total stays as it was, because it counts copies that came and not
		// those that are left.
		await start({ [first]: before });
		expect([manager().lvupEnable(first), manager().lvupAllEnable(...type)]).toEqual([isEnabled, isEnabled]);
		const heard = hearAll();
		const change = { id: first, prev: before[0], curr: after[0] };
		expect(manager().lvupAll(...type)).toEqual(isEnabled ? [change] : []);
		expect(state(first)).toEqual(after);
		// Quests hear of the batch before the screens do, and the 1 stands although the card
		// climbed two levels. A batch that raises nothing is silent.
		expect(heard).toEqual(
			isEnabled ? [["quest-batch-commit", kind.quest, 1], all(kind.levelUpAll, [change], ...type)] : [],
		);
	});

	it("count one step for quests when one of them rises", async () => {
		await start({ [first]: [1, 8, 8] });
		const heard = hearAll();
		// One call climbs as far as the copies reach: from 1 to 3 for 7 of the 8. The second card
		// isn't owned, so its call gives false and sends nothing.
		const change = { id: first, prev: 1, curr: 3 };
		expect([manager().lvup(first), manager().lvup(second)]).toEqual([change, false]);
		expect(heard).toEqual([
			["quest-commit", kind.quest],
			[kind.levelUp, change],
		]);
		expect(saved()).toEqual({ [first]: [...kind.saveForm, 3, 1, 8] });
	});

	it("merge five spare copies into one of the next card", async () => {
		// 13 copies make two of the next card and leave 3, which is too few for another merge. The
		// level and the total of the merged card don't change.
		await start({ [first]: [5, 13, 60] });
		expect([manager().transNextEnable(first), manager().transNextEnable(second)]).toEqual([true, false]);
		const heard = hearAll();
		const merge = { id: second, prev: first, count: 2 };
		expect(manager().transNext(first)).toEqual(merge);
		expect([state(first), state(second)]).toEqual([
			[5, 3, 60],
			[1, 2, 2],
		]);
		// The card that the merge brings is announced as new first; the merge itself comes last.
		expect(heard).toEqual([[kind.levelUp, { id: second, prev: 0, curr: 1 }], [kind.owned], [kind.merge, merge]]);
		expect(manager().transNextEnable(first)).toBe(false);
	});

	it("merge on in one go, where the next card is at its last level too", async () => {
		// The order of the merges matters here. The first card's 12 copies give two to the second,
		// whose 4 alone would be too few; with 6 it can pay for one rare card and keeps 1. Its
		// total grows from 60 to 62 by the copies that came.
		await start({ [first]: [5, 12, 60], [second]: [5, 4, 60] });
		const heard = hearAll();
		const merges = [
			{ id: second, prev: first, count: 2 },
			{ id: rare, prev: second, count: 1 },
		];
		expect(manager().transNextAll(...type)).toEqual(merges);
		expect([state(first), state(second), state(rare)]).toEqual([
			[5, 2, 60],
			[5, 1, 62],
			[1, 1, 1],
		]);
		expect(heard.at(-1)).toEqual(all(kind.mergeAll, merges, ...type));
		// Only the rare card is listed as new, since the second was already owned.
		expect(heard).toContainEqual(all(kind.levelUpAll, [{ id: rare, prev: 0, curr: 1 }]));
		expect(saved()![rare]).toEqual([...kind.saveForm, 1, 1, 1]);
		// Empties the same list that is still listening, so the next line proves that a second
		// call finds nothing to merge and sends nothing.
		heard.length = 0;
		expect([manager().transNextAll(...type), heard]).toEqual([[], []]);
	});

	it("don't merge beyond the last card", async () => {
		await start({ [rare]: [5, 20, 80] });
		expect([manager().transNextEnable(rare), manager().transNextAll(...type)]).toEqual([false, []]);
		// Called without asking first, to show that the merge itself also leaves a card alone that
		// has no successor, even with 20 copies.
		manager().transNext(rare);
		expect([state(rare), manager().getOwnedCount()]).toEqual([[5, 20, 80], 1]);
	});

	it("are read in an older form too, and written in the new one beside those of a newer version", async () => {
		const card = { id: first, level: 2, count: 3, total: 9 };
		// The id 99999 is in no table. It must not count as owned, yet has to survive the next
		// write, or a player who goes back to a newer version would lose that card.
		await startTestCards({ save: { [kind.saveKey]: { [first]: card, 99999: [1, 1, 1, 1] } } });
		expect([state(first), manager().getOwnedCount()]).toEqual([[2, 3, 9], 1]);
		add(second, 1);
		const known = { [first]: [...kind.saveForm, 2, 3, 9], [second]: [...kind.saveForm, 1, 1, 1] };
		expect(saved()).toEqual({ ...known, 99999: [1, 1, 1, 1] });
	});

	it("open their quality to the shops", async () => {
		await start({ [first]: [1, 0, 1] });
		// The second card isn't owned either, but shares its quality with the first; the rare one
		// has another quality.
		expect([second, rare].map((id) => manager().isUnLockQuality(id))).toEqual([true, false]);
	});

	it("that don't exist are refused", async () => {
		await start();
		// An unknown id is logged and skipped without an exception, and no card comes into being.
		const log = captureLog();
		add(99999, 1);
		expect([manager().getOwnedCount(), log]).toEqual([0, ["There is no card 99999"]]);
	});
});

// The last column is the attack bonus that a listener sees while the new card is announced. Skills
// refresh their bonuses before the level-ups, so it already reads 1; partners do so afterwards,
// and it still reads 0. Changing afterGrants changes what listeners may rely on.
it.each([
	["gear", GlobalEvent.GearLevelUpAll, () => MgrGear.Instance.addGears([11101]), "0"],
	["partners", GlobalEvent.PartnerLevelUpAll, () => MgrPartner.Instance.addPartners([31101]), "0"],
	["skills", GlobalEvent.SkillLevelUpAll, () => MgrSkill.Instance.addSkills([21101]), "1"],
])("new %s of a batch are announced in the order of their kind", async (_, event, grant, bonus) => {
	await startTestCards();
	// Starts as neither of the expected values, so an event that never comes fails the test.
	let heard = "";
	globalEvents.on(event, () => {
		heard = MgrUser.Instance.calcPropAddation(PROP_TYPE.ATK);
	});
	grant();
	expect(heard).toBe(bonus);
});

it("keeps weapons and armours apart", async () => {
	const full = { 11101: [WEAPON, 1, 9, 9], 12101: [ARMOR, 1, 9, 9] };
	await startTestCards({ save: { user_gear_owned: full } });
	const gear = MgrGear.Instance;
	// Both cards have copies enough for a level. Only the armour may rise, and the weapon must
	// still be able to afterwards.
	expect(gear.lvupAll(ARMOR).map(({ id }) => id)).toEqual([12101]);
	expect([gear.lvupAllEnable(ARMOR), gear.lvupAllEnable(WEAPON)]).toEqual([false, true]);
	// The list holds the whole catalogue of the type, with no data for cards that aren't owned.
	expect(gear.getAllGears(WEAPON).map(({ cfg, data }) => [cfg.id, data?.level])).toEqual([
		[11101, 1],
		[11102, undefined],
		[11201, undefined],
	]);
	expect(gear.isUnLockQuality(11201)).toBe(false);
});

it("lists skill cards without the heroes' own skills", async () => {
	await startTestCards();
	// The hero's skill 1001 has a row in the same table, but the list takes only rows of the type
	// Summon.
	expect(MgrSkill.Instance.getAllSkills().map(({ cfg }) => cfg.id)).toEqual([21101, 21102, 21201]);
});
