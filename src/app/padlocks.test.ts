/*
 * Makes sure that nothing sends the player to a place that is still locked. The first test makes a
 * new player rich and expects neither badges nor advice; the second opens the main pages one after
 * another and compares the padlocks on the screen with what isWayOpen says about the same places.
 */
import { expect, it } from "vitest";
import { MgrGear, MgrPartner, MgrSkill } from "../cards";
import { ASSET_TYPE, GuidePlace, MgrRed, MgrUi, RED_DOT, SpecialGuideEnum, UIPrefabs } from "../core";
import type { Node } from "../engine";
import { guidePlaces } from "../guide/places";
import { currentHelps, isWayOpen, UserData } from "../player";
import { startWholeGame } from "./wholeGame";

it("neither badges nor advice call anybody to a padlock, whatever he has won", async () => {
	await startWholeGame();
	MgrGear.Instance.addGear(11101, 30);
	MgrSkill.Instance.addSkill(21101, 30);
	MgrPartner.Instance.addPartner(31101, 30);
	const { Diamond, SlimeExp, Sp, Tailt, Fork, ToyCoin, ToyChip, MineCube, BossRushKey, CaveRushKey } = ASSET_TYPE;
	const treasure = [Diamond, SlimeExp, Sp, Tailt, Fork, ToyCoin, ToyChip, MineCube, BossRushKey, CaveRushKey];
	// Plenty of everything, so that a lack of means can't be the reason for a silent badge.
	for (const item of treasure) UserData.Instance.addItem(item, 5000);
	const { HeroMenu, PartnerMenu, DungeonKeys, HeroMine, WholeShop } = RED_DOT;
	const menu = [HeroMenu, PartnerMenu, DungeonKeys, HeroMine, WholeShop];
	// Calculated on the spot for each badge, and compared together with the list of advice, so a
	// failure shows both.
	expect([menu.map((badge) => MgrRed.Instance.getNode(badge)!.calculate()), currentHelps()]).toEqual([
		[0, 0, 0, 0, 0],
		[],
	]);
});

/** A lock on the place itself, or on what it lies on. */
const wearsPadlock = (node: Node | null): boolean =>
	node !== null && (node.getChildByName("lock")?.active || wearsPadlock(node.parent));

it("the guide knows which of its places wear a padlock", async () => {
	const game = await startWholeGame();
	// Two enums in one list of names and ids. Entries that lead from a number back to a name drop
	// out, because Number of a name is NaN, and so do ids of zero or less.
	const places = Object.entries({ ...SpecialGuideEnum, ...GuidePlace }).filter(([, id]) => Number(id) > 0);
	const locked = new Map<string, boolean>();
	const { PageHero, PagePartner, PageBoss, PageMine, PageShop } = UIPrefabs;
	for (const page of [PageHero, PagePartner, PageBoss, PageMine, PageShop]) {
		await MgrUi.Instance.openViewAsync(page);
		await game.run(1);
		for (const [name, id] of places) {
			const place = guidePlaces.find(Number(id));
			// Only places visible on the page just opened count. The lock may also hang on one of
			// the parents, up to the root. A place met again on a later page overwrites its entry.
			if (place?.activeInHierarchy && wearsPadlock(place)) locked.set(name, isWayOpen([Number(id)]));
		}
		MgrUi.Instance.closeAll();
	}
	// The first list names the places that wear a lock but are called open. More than thirty
	// locked ones must have been seen, so that an empty list means something.
	expect([[...locked].filter(([, isOpen]) => isOpen), locked.size > 30]).toEqual([[], true]);
});
