/*
 * Checks how collections follow the gear they are made of, and what the red dots count for both.
 * The start brings up the cards first and then adds MgrCollection, which loads before it is
 * initialised. From there the tests only grant, raise or wear gear, and read the result from
 * CollectionData, the events and redDotCounts.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { COLLECTION_TYPE, GEAR_TYPE, GlobalEvent, PROP_TYPE, redDotCounts, UNLOCKSYS_ID } from "../core";
import { CollectionData, MgrUser, UnlockData } from "../player";
import { hear } from "../player/testing";
import { MgrCollection, MgrGear } from "./index";
import { startTestCards } from "./testing";

const [BOTH, RARE] = [1, 2];
/**
 * Both collections need weapon 11101, so one card can matter to two of them.
 */
const set = { prop: PROP_TYPE.ATK, type: COLLECTION_TYPE.Gear };

async function start(save: Record<string, unknown> = {}): Promise<void> {
	const game = await startTestCards({
		save,
		tables: {
			collection: {
				[BOTH]: { ...set, id: BOTH, ids: [11101, 11102], addBaseValue: 5 },
				[RARE]: { ...set, id: RARE, ids: [11201, 11101], addBaseValue: 10 },
			},
		},
	});
	const manager = game.app.addComponent(MgrCollection);
	await manager.loadData();
	manager.initLoadData();
}

describe("a collection", () => {
	beforeEach(() => start({ user_gear_owned: { 11101: [GEAR_TYPE.WEAPON, 3, 0, 20] } }));
	const levels = (id: number) => {
		const { lv, unlockLv } = CollectionData.Instance.getData(id)!;
		return [lv, unlockLv];
	};

	// 11102 is missing at first, which keeps the reachable level at 0. Seven copies take it from 1
	// to 3, level with 11101, and the collection then goes from 0 to 3 in a single call. A second
	// call has nothing left to do.
	it("rises as high as its lowest card, in one step", () => {
		const heard = hear(GlobalEvent.CollectionUnlock, GlobalEvent.CollectionLvup);
		expect([levels(BOTH), MgrCollection.Instance.lvup(BOTH)]).toEqual([[0, 0], false]);
		MgrGear.Instance.addGear(11102, 7);
		MgrGear.Instance.lvup(11102);
		expect(levels(BOTH)).toEqual([0, 3]);
		expect([redDotCounts.calcCollectionGear!(), redDotCounts.calcCollectionEnable!(RARE)]).toEqual([1, 0]);
		const before = Number(MgrUser.Instance.getHeroAtk());
		expect([MgrCollection.Instance.lvup(BOTH), MgrCollection.Instance.lvup(BOTH)]).toEqual([true, false]);
		expect(Number(MgrUser.Instance.getHeroAtk())).toBeGreaterThan(before);
		// The first event comes with the new card, the second with its rise to level 3.
		expect(heard).toEqual([
			["collection-unlock", [BOTH]],
			["collection-unlock", [BOTH]],
			["collection-lvup", BOTH],
		]);
	});

	// The batch completes both collections and gives one event with both ids. Armour 12101 is in
	// neither, and the event still comes, with an empty list, so listeners must cope with that.
	it("hears of cards that come in a batch, and of cards that belong nowhere", () => {
		const heard = hear(GlobalEvent.CollectionUnlock);
		MgrGear.Instance.addGears([11102, 11201]);
		MgrGear.Instance.addGear(12101);
		expect(heard).toEqual([
			["collection-unlock", [BOTH, RARE]],
			["collection-unlock", []],
		]);
	});
});

it("counts a better weapon that waits", async () => {
	await start();
	MgrGear.Instance.addGear(11101, 3);
	const counts = () => [redDotCounts.calcWeaponLvupCount!(), redDotCounts.calcWeaponRedCount!()];
	expect(counts()).toEqual([0, 0]); // the idle chest brings some before any can be worn
	UnlockData.Instance.unlock(UNLOCKSYS_ID.Equip);
	// One weapon that can grow, and one more because nothing is worn yet: 1 + 1 = 2.
	expect(counts()).toEqual([1, 2]);
	MgrGear.Instance.equipWeaponId = 11101;
	MgrGear.Instance.lvup(11101);
	expect([redDotCounts.calcWeaponRedCount!(), redDotCounts.calcArmorRedCount!()]).toEqual([0, 0]);
});
