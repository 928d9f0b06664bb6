/*
 * Plays the island as a player does: it starts a game from a prepared save, taps nodes by their
 * paths and compares texts, visible nodes and saved values. `start` has to run first, because the
 * helpers use the open views and the shared `game`. `tap` lets half a second pass for views to
 * come and go; tests about quicker fingers use `game.tap` with a shorter run.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, AssetMgr, GlobalEvent, LocalStorage, MgrUi, Tools, UIPrefabs } from "../../core";
import type { TestGame } from "../../core/testing";
import { globalEvents, type Label, type Node, services, touch } from "../../engine";
import { type AdVideoOption, MgrAds, SdkBridge, VideoStatus } from "../../platform";
import { UserData } from "../../player";
import { shortOf, Toast } from "../../ui";
import cardCell from "../../ui/rewards/UISummonResultItem.prefab";
import { bundlesOf } from "../../ui/testing";
import { MgrRob } from "../MgrRob";
import { fisher, forester, islandTables, openIsland, type SavedBuilding, saved, startTestIsland } from "../testing";
import assignPrefab from "./UIRobAddHeroView.prefab";
import detailPrefab from "./UIRobBuildDetailView.prefab";
import cardPrefab from "./UIRobHeroListItem.prefab";
import rewardPrefab from "./UIRobLevelUpRewardItem.prefab";
import levelPrefab from "./UIRobLevelUpView.prefab";
import takingsPrefab from "./UIRobObtainCionView.prefab";
import speedPrefab from "./UIRobSpeedUpView.prefab";
import mapPrefab from "./UIRobView.prefab";

const { RobCoin1: penny, RobBuild1: grove, RobBuild2: pond, RobBuild3: quarry } = ASSET_TYPE;
/**
 * Serves as the game's clock at the start and goes into the saves of buildings with a hero, so
 * that both agree.
 */
const NOW = new Date(2024, 4, 1, 9).getTime();
/**
 * `start` makes its bundles from this list, so a view or cell that a test opens needs its prefab
 * here.
 */
const prefabs = [
	mapPrefab,
	detailPrefab,
	assignPrefab,
	cardPrefab,
	takingsPrefab,
	levelPrefab,
	rewardPrefab,
	speedPrefab,
	cardCell,
];

/** The island's picture has eight places. */
const furtherPlaces = [4004, 4005, 4006, 4007, 4008].flatMap((id) => [
	[id, { ...islandTables.building[grove], id, unlockLevel: 99 }],
]);
/**
 * Adds a third level for the grove, which the tests on raising reach, and a level 0 for each
 * further place. Their `unlockLevel` of 99 keeps those places out of the way.
 */
const tables = {
	building: { ...islandTables.building, ...Object.fromEntries(furtherPlaces) },
	buildingLevel: {
		...islandTables.buildingLevel,
		103: { buildingId: grove, buildingLevel: 3, outNum: "1", maxStock: "1", levelCost: "1" },
		...Object.fromEntries(
			furtherPlaces.map(([id]) => [
				id,
				{ buildingId: id, buildingLevel: 0, outNum: "1", maxStock: "1", levelCost: "1" },
			]),
		),
	},
};

/**
 * Replaced by each `start`; the helpers read the one that was set last.
 */
let game: TestGame;

/**
 * A saved building begins with its level and its hero, -1 for none; the fourth and fifth entries
 * are the coins and the experience in stock. Without arguments the island is untouched and the
 * purse holds 0.
 */
async function start(buildings: Record<number, SavedBuilding> = {}, pennies = 0): Promise<void> {
	game = await startTestIsland({
		now: NOW,
		tables,
		bundles: bundlesOf(prefabs),
		save: { ...saved(buildings), "user-currency": { [penny]: `${pennies}` } },
	});
	// Both managers must be there before `open`, which goes through `MgrUi.Instance`.
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrAds);
	await open();
}
// Spies on `Toast`, the videos and the loader would otherwise reach into the next test.
afterEach(() => vi.restoreAllMocks());

async function open(): Promise<void> {
	await MgrUi.Instance.openViewAsync(UIPrefabs.UIRobView);
	await game.run(0.5);
}

/**
 * Gives null for a view that isn't open, which the tests use to show that nothing appeared.
 */
const viewOf = (name: "UIRobView" | "UIRobBuildDetailView" | "UIRobAddHeroView" | "UIRobLevelUpView") =>
	MgrUi.Instance.getOpenView(UIPrefabs[name].url);
/**
 * Takes the first part as the view and the rest as the way inside it: `UIRobView/hud/quest` looks
 * for the entry whose url ends in `/UIRobView`, then for its child `hud/quest`. With the view
 * closed it throws, so a test stops at the step that went wrong.
 */
const at = (path: string): Node => {
	const [view, ...rest] = path.split("/");
	const entry = Object.values(UIPrefabs).find((entry) => "url" in entry && entry.url.endsWith(`/${view}`)) as {
		url: string;
	};
	return MgrUi.Instance.getOpenView(entry.url)!.getChildByPath(rest.join("/"))!;
};
const textAt = (path: string) => at(path).getComponent<Label>("Label")!.string;
const site = (id: number, part: string) => `UIRobView/sea/map/site${id}/item/${part}`;
const tap = async (path: string) => {
	game.tap(at(path));
	await game.run(0.5);
};
const DETAILS = "UIRobBuildDetailView/panel";

describe("the first evening", () => {
	beforeEach(() => start());

	it("goes from an empty place to the first coins", async () => {
		await tap(site(grove, "house"));
		expect(at(site(grove, "selected")).active).toBe(true);
		await tap(`${DETAILS}/hero/place`);
		// The place stays shut until the building was raised for the first time; after `raise` the
		// same tap opens the list.
		expect(viewOf("UIRobAddHeroView")).toBeNull();
		await tap(`${DETAILS}/raise`);
		await tap(`${DETAILS}/hero/place`);
		await tap("UIRobAddHeroView/panel/send");
		await tap("UIRobAddHeroView/panel/close");
		await tap(`${DETAILS}/close`);
		expect([at(site(grove, "house/body/breath/lights")).active, at(site(grove, "add/circle")).active]).toEqual([
			true,
			true,
		]);
		await tap(site(grove, "add"));
		// The hero has only just begun, so the tap on the bubble takes nothing yet.
		expect(UserData.Instance.getItem(penny)).toBe("0");
		// Small steps let timers run in between. The 15 that the bubble then shows is just what
		// the next tap moves into the purse.
		await game.run(10, 0.1);
		expect(textAt(site(grove, "add/circle/coinNum"))).toBe("15");
		await tap(site(grove, "add"));
		expect([textAt("UIRobObtainCionView/panel/experience/amount"), UserData.Instance.getItem(penny)]).toEqual([
			"2",
			"15",
		]);
	});

	it("locks what the island's level doesn't open yet", async () => {
		const tip = vi.spyOn(Toast, "tip");
		await tap(site(quarry, "lock"));
		// Tap and event both aim at the locked quarry; together they may give one tip and no
		// details.
		globalEvents.emit(GlobalEvent.MoveToTargetBuild, quarry);
		await game.run(0.5);
		expect([tip.mock.calls.length, viewOf("UIRobBuildDetailView")]).toEqual([1, null]);
	});

	it("lets a finger that begins on a building move the map", async () => {
		const map = at("UIRobView/sea/map");
		await game.drag(at(site(grove, "house")), { x: 60, y: 0 });
		await game.run(0.5);
		// The map follows the finger by the full 60, and the drag doesn't count as a tap on the
		// house.
		expect([map.x, viewOf("UIRobBuildDetailView")]).toEqual([60, null]);
	});
});

describe("levels", () => {
	const collect = async () => {
		// The stocks of 40 and 5 make the 45 in the purse. The 350 experience of the grove is
		// enough for two levels, so two popups follow.
		await start({ [grove]: [1, forester, NOW, "40", "350", "150"], [pond]: [1, -1, -1, "5", "0", "200"] });
		await tap("UIRobView/hud/collect");
	};

	it("follow the takings one by one, and pay", async () => {
		await collect();
		expect(UserData.Instance.getItem(penny)).toBe("45");
		await tap("UIRobObtainCionView/panel/close");
		expect([textAt("UIRobLevelUpView/panel/header/level"), UserData.Instance.diams]).toEqual(["2", "30"]);
		await tap("UIRobLevelUpView/panel/close");
		expect(textAt("UIRobLevelUpView/panel/header/level")).toBe("3");
		await tap("UIRobLevelUpView/panel/close");
		// Reaching level 3 also takes the lock off the quarry.
		expect([viewOf("UIRobLevelUpView"), at(site(quarry, "lock")).active]).toEqual([null, false]);
	});

	it("wait for a player who left before they were shown", async () => {
		await collect();
		// Leaves while the takings are still open, before a tap on their button could announce the
		// levels. The next opening must find them by itself.
		MgrUi.Instance.closeAll();
		await openIsland(game);
		await open();
		expect(textAt("UIRobLevelUpView/panel/header/level")).toBe("2");
	});
});

it("quick taps take the rewards of its quests, and don't lead away to the next one", async () => {
	await start({ [grove]: [1, -1, -1, "5", "100", "150"] });
	await tap("UIRobView/hud/collect");
	await tap("UIRobObtainCionView/panel/close");
	await tap("UIRobLevelUpView/panel/close");
	await tap("UIRobView/hud/quest");
	await game.doubleTap(at("UIRobView/hud/quest"));
	await game.run(0.5);
	// The taps took what was complete and came to rest at quest 3; that no details are open shows
	// that none of them led away.
	expect([MgrRob.Instance.getCurQuestId(), viewOf("UIRobBuildDetailView")]).toEqual([3, null]);
});

it("raises a building while the button is held, until the coins are gone", async () => {
	await start({ [grove]: [1, -1, -1, "0", "0", "100"] }, 1100);
	const tip = vi.spyOn(Toast, "tip");
	const isCalling = () => at(site(grove, "dot")).active;
	expect(isCalling()).toBe(true);
	await tap(site(grove, "house"));
	const { x, y } = at(`${DETAILS}/raise`).convertToWorldSpaceAR();
	const level = () => MgrRob.Instance.getBuildInfo(grove)!.level;
	touch.begin(1, x, y);
	// The press itself raises once and holding repeats only after a pause: the level is still 2
	// after 0.45 seconds and 3 after 0.55.
	expect(level()).toBe(2);
	await game.run(0.45);
	expect(level()).toBe(2);
	await game.run(0.1);
	expect([level(), at(`${DETAILS}/raise`).active, tip.mock.calls.length]).toEqual([3, false, 0]);
	touch.end(1);
	expect(isCalling()).toBe(false);
	// The level stands first in a saved building, so this reads the raise from storage and not
	// from memory.
	expect(LocalStorage.getItem("robDataKey")[0][grove][0]).toBe(3);
});

it("says what is missing while the button is held, and goes on when it is there", async () => {
	// 100 pennies pay for level 2 but not for level 3, so holding on brings one tip. With 1000
	// more the same press goes on, without lifting the finger.
	await start({ [grove]: [1, -1, -1, "0", "0", "100"] }, 100);
	const tip = vi.spyOn(Toast, "tip");
	await tap(site(grove, "house"));
	const { x, y } = at(`${DETAILS}/raise`).convertToWorldSpaceAR();
	touch.begin(1, x, y);
	await game.run(0.55);
	expect([MgrRob.Instance.getBuildInfo(grove)!.level, tip.mock.calls]).toEqual([2, [[shortOf(penny)]]]);
	UserData.Instance.addItem(penny, 1000);
	await game.run(0.2);
	touch.end(1);
	expect(MgrRob.Instance.getBuildInfo(grove)!.level).toBe(3);
});

it("shows at once where a hero has moved to", async () => {
	await start({ [grove]: [1, forester, NOW, "0", "0", "150"], [pond]: [1, fisher, NOW, "0", "0", "290"] });
	await tap(site(pond, "house"));
	await tap(`${DETAILS}/hero/place`);
	// The forester's card names the grove, where he still works, before he is sent to the pond.
	expect(textAt("UIRobAddHeroView/panel/list/heroes/view/content/UIRobHeroListItem/inUse/text")).toBe("grove");
	await tap("UIRobAddHeroView/panel/list/heroes/view/content/UIRobHeroListItem");
	await tap("UIRobAddHeroView/panel/send");
	// A hero works in one place at a time: the grove falls back to -1 and goes dark, and the
	// fisher gives way at the pond.
	expect([grove, pond].map((id) => MgrRob.Instance.getBuildInfo(id)!.heroId)).toEqual([-1, forester]);
	expect([grove, pond].map((id) => at(site(id, "house/body/breath/lights")).active)).toEqual([false, true]);
});

it("opens the next building for a finger that is quicker than the view which closes", async () => {
	await start();
	await tap(site(grove, "house"));
	game.tap(at(`${DETAILS}/close`));
	// Too short for the details to finish closing, so the pond is tapped while they are still on
	// their way out.
	await game.run(0.05);
	await tap(site(pond, "house"));
	expect([textAt(`${DETAILS}/hero/level`), at(site(pond, "selected")).active]).toEqual(["LV4", true]);
});

it.each([
	["the building that was tapped last", site(pond, "house"), ["LV4"]],
	["nothing to who has left", "UIRobView/hud/close", []],
])("shows %s while the details were loading", async (_, next, shown) => {
	await start();
	// Bound before the spy takes its place; looked up later, it would be the spy calling itself.
	const load = AssetMgr.Instance.loadPrefabAsync.bind(AssetMgr.Instance);
	vi.spyOn(AssetMgr.Instance, "loadPrefabAsync").mockImplementation(async (...prefab) => {
		// Holds each load back for a second of game time, so the second tap, half a second later,
		// meets the first view still loading.
		await new Promise<void>((resolve) => services.after(1, resolve));
		return load(...prefab);
	});
	await tap(site(grove, "house"));
	await tap(next);
	await game.run(1.5);
	// Counts the details among all open views, so a second copy left behind would show up as well.
	const details = MgrUi.Instance.viewList.filter(({ name }) => name === "UIRobBuildDetailView");
	const levels = details.map((view) => view.getChildByPath("panel/hero/level")!.getComponent<Label>("Label")!.string);
	expect(levels).toEqual(shown);
});

it("shows at once what a building earns on a higher level of the island", async () => {
	await start({ [grove]: [1, -1, -1, "0", "0", "100"], [pond]: [1, -1, -1, "5", "350", "200"] });
	await tap(site(grove, "house"));
	const before = textAt(`${DETAILS}/storage/amount`);
	// The 350 experience of the pond lifts the island's level while the grove's details stay open,
	// and their amount has to grow without opening them anew.
	await tap(site(pond, "add"));
	expect(Number(textAt(`${DETAILS}/storage/amount`))).toBeGreaterThan(Number(before));
});

it("sells hours of double speed for videos, up to three", async () => {
	await start();
	// Ends each video at once with success, so a tap on `more` pays an hour without waiting.
	vi.spyOn(SdkBridge, "showVideo").mockImplementation(async (option: AdVideoOption) => {
		option.onSucceed?.();
		return VideoStatus.Success;
	});
	await tap("UIRobView/hud/faster");
	/** Nearly the full hours: a second or two pass in between. */
	const hoursAt = (path: string) => {
		// The seconds are dropped: 2:59:58 gives 2 + 59 / 60, which rounds to 3.
		const [hours, minutes] = textAt(path).split(":").map(Number);
		return Math.round(hours + minutes / 60);
	};
	for (const hours of [1, 2, 3]) {
		await tap("UIRobSpeedUpView/panel/more");
		expect(hoursAt("UIRobSpeedUpView/panel/picture/time")).toBe(hours);
	}
	// After the third hour nothing more fits in, and the button gives way.
	expect(at("UIRobSpeedUpView/panel/more").active).toBe(false);
	expect(hoursAt("UIRobView/hud/faster/time")).toBe(3);
	// Moves the clock four hours on in one step, past the three that were bought; the button has
	// to come back soon after, with no tap.
	Tools.runningTime += 4 * 3_600_000; // out of sight
	await game.run(1.5);
	expect(at("UIRobSpeedUpView/panel/more").active).toBe(true);
});
