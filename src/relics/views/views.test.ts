/*
 * Plays the relic, treasure and ring windows in a test campaign: it taps nodes by their paths,
 * lets game time pass, and then compares labels and nodes with the managers' data. `game` and
 * `view` are shared by the helpers. `find`, `text` and `tap` look inside whichever window `view`
 * holds, so a test has to reassign it when a tap has opened another one.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, AssetMgr, type MgrBase, MgrUi, PROP_TYPE, redDotCounts, UIPrefabs } from "../../core";
import { captureLog } from "../../core/testing";
import { type ComponentClass, instantiate, type Label, type Node, type ScrollView } from "../../engine";
import { startTestCampaign, type TestCampaign } from "../../modes/testing";
import { RelicData, TreasureData, UserData } from "../../player";
import { Toast } from "../../ui";
import { MgrRelic, MgrRing, MgrTeasure } from "..";
import { CollectiblesBadge } from "./collectibles";

const { Fork, RobCoin1, RingChip } = ASSET_TYPE;

let game: TestCampaign;
let view: Node;
const tip = vi.spyOn(Toast, "tip").mockReturnValue(undefined);
const warn = vi.spyOn(Toast, "warn").mockReturnValue(undefined);

beforeEach(async () => {
	game = await startTestCampaign();
	captureLog(); // not every attribute is one of the fight
	// The tests go straight to these managers through `Instance`, so their loading is awaited
	// here, before any window opens.
	for (const kind of [MgrRelic, MgrTeasure, MgrRing] as ComponentClass<MgrBase>[]) {
		const manager = game.app.addComponent(kind);
		await manager.loadData();
		manager.initLoadData();
	}
	// Clearing forgets the calls of the previous test but keeps the toasts replaced.
	tip.mockClear();
	warn.mockClear();
});

async function open(entry: { readonly url: string; readonly viewComp?: string }, data?: unknown): Promise<void> {
	view = (await MgrUi.Instance.openViewAsync(entry, { data }))!;
	await game.run(0.5);
}

const find = (path: string) => view.getChildByPath(path)!;
const text = (path: string) => find(path).getComponent<Label>("Label")!.string;
/**
 * Lets half a second pass after the tap. Where two taps must fall into the same moment, the tests
 * call `game.tap` directly.
 */
const tap = async (path: string) => {
	game.tap(find(path));
	await game.run(0.5);
};
/** Closes the topmost question with yes. */
const agree = async () => {
	// The question hangs on the canvas, outside `view`, so `view` still means the window beneath
	// it afterwards.
	const alert = game.canvas.children.find(({ name }) => name === "AlertView")!;
	game.tap(alert.getChildByPath("panel/buttons/ok")!);
	await game.run(0.5);
};

it("finds a relic, wears it and raises it", async () => {
	const page = instantiate(await AssetMgr.Instance.loadPrefabAsync("Game", "UI/UIPrefabs/Relic/UIRelicPageView"));
	game.canvas.addChild(page);
	await game.run(0.1);
	const level = () => page.getChildByPath("house/type1/level")!.getComponent<Label>("Label")!.string;
	const searchForks = page.getChildByPath("foot/find")!;
	// With no forks and no relics, both taps may do nothing but explain themselves, in this order.
	game.tap(searchForks);
	game.tap(page.getChildByPath("house/type1")!);
	expect([tip.mock.calls, RelicData.Instance.getRelicCount()]).toEqual([
		[["Not enough Fork"], ["You do not own this type of relic."]],
		0,
	]);

	UserData.Instance.addItem(Fork, 1000);
	game.tap(searchForks);
	game.tap(searchForks); // a relic is on its way
	expect(RelicData.Instance.getRelicCount()).toBe(1);
	await game.run(0.5);
	const result = MgrUi.Instance.getView(UIPrefabs.RelicFindResult.url)!;
	const skip = () => game.tap(result.getChildByName("background")!);
	// The first tap doesn't close the result: it is still listed four seconds later, and the
	// second tap closes it. The level stays empty because the relic is found but not yet worn.
	skip();
	await game.run(4);
	expect(MgrUi.Instance.viewList).toContain(result);
	skip();
	await game.run(0.5);
	expect([MgrUi.Instance.viewList, level()]).toEqual([[], ""]);
	const badges = page.getComponentsInChildren(CollectiblesBadge);
	const waiting = () => badges.map(({ ids }) => redDotCounts.calcRelicsToSeeTo!(ids));
	// The forks are set aside so that the 1 can't come from a raise that could be paid. It goes
	// once the relic is worn, and is there again with the forks back.
	const forks = UserData.Instance.getItem(Fork);
	UserData.Instance.setItem(Fork, 0);
	expect(waiting()).toEqual([1, 0, 0, 0, 0, 0, 0]); // it could be worn

	game.tap(page.getChildByPath("house/type1")!);
	await game.run(0.5);
	view = MgrUi.Instance.getView(UIPrefabs.RelicDetailView.url)!;
	await tap("panel/buttons/equip");
	expect([level(), text("panel/buttons/equip/label")]).toEqual(["LV1", "item_equiped"]);
	expect(waiting()).not.toContain(1);
	UserData.Instance.setItem(Fork, forks);
	await tap("panel/buttons/enhance");
	expect([level(), text("panel/item/level/text")]).toEqual(["LV2", "LV 2"]);
	expect(waiting()).toEqual([1, 0, 0, 0, 0, 0, 0]);
});

it("buys a treasure if there is enough, and puts it on and off", async () => {
	await open(UIPrefabs.UITeasureView);
	await tap("panel/cabinet/type1");
	view = MgrUi.Instance.getView(UIPrefabs.UITeasureDetailView.url)!;
	await tap("panel/buttons/enhance");
	expect([warn.mock.calls, TreasureData.Instance.getTreasureCount()]).toEqual([[["item_short"]], 0]);
	expect([text("panel/item/level/text"), find("panel/buttons/equip").active]).toEqual(["item_unowned", false]);
	UserData.Instance.addItem(RobCoin1, 100_000);
	await game.run(0.1);
	// If the second tap of a pair counted, the level would be 2 or the treasure would be off
	// again. "LV 1" and "btn_remove" show that it didn't.
	for (const button of ["enhance", "equip"]) await game.doubleTap(find(`panel/buttons/${button}`)); // each means one thing
	expect([text("panel/item/level/text"), text("panel/buttons/equip/label")]).toEqual(["LV 1", "btn_remove"]);
	expect(find("panel/choices/item0/worn").active).toBe(true);
	await tap("panel/buttons/equip");
	expect([TreasureData.Instance.getAllEquipTreasure(), find("panel/choices/item0/worn").active]).toEqual([[], false]);
});

it("opens a small box without rings, and the whole one again for the first ring", async () => {
	// World positions, because the box changes its height and local ones would hide a shift of the
	// whole panel.
	const places = () => ["details/ring", "rings", "many"].map((path) => find(`panel/${path}`).convertToWorldSpaceAR().y);
	MgrRing.Instance.createRing({ quality: 2, ringLevel: 3 });
	await open(UIPrefabs.UIRingDetailView);
	const [full, wanted] = [find("panel").height, places()];
	MgrUi.Instance.closeView(UIPrefabs.UIRingDetailView.url);
	// Pretends that there are no rings while the real one stays, so that restoring the method
	// brings back the first ring.
	const all = vi.spyOn(MgrRing.Instance, "getAllRingData").mockReturnValue([]);
	await open(UIPrefabs.UIRingDetailView);
	expect([find("panel").height < full, find("panel/many").active]).toEqual([true, false]);
	all.mockRestore();
	// Switching the node off and on has the same window look at its rings again; height and places
	// must return exactly to those measured first.
	view.active = false;
	view.active = true;
	await game.run(0.5);
	expect([find("panel").height, places(), find("panel/many").active]).toEqual([full, wanted, true]);
	// This time the last ring goes while the window is open, and the box has to shrink without
	// being opened again.
	MgrRing.Instance.breakDownRing(MgrRing.Instance.getAllRingData()[0]!.id, false);
	await game.run(0.1);
	expect([find("panel").height < full, find("panel/many").active]).toEqual([true, false]);
});

it("shows the chosen ring, and salvages what is spare", async () => {
	const rings = MgrRing.Instance;
	// The first will be worn, the second is the best, and the third is what should be salvaged.
	const [worn, other, third] = [2, 7, 2].map((quality) => rings.createRing({ quality, ringLevel: 3 }).id);
	rings.addRingProp(other!, { propId: PROP_TYPE.SkillCd, value: 10 });
	rings.equipRing(worn!);
	UserData.Instance.addItem(RingChip, 1000);
	await open(UIPrefabs.UIRingDetailView);
	const shown = () =>
		find("panel/details/actions")
			.children.filter(({ active }) => active)
			.map(({ name }) => name);
	const list = "panel/rings/list/view/content";
	// The worn ring is shown first, hence "takeOff" in place of "equip".
	expect([text("panel/details/count"), shown()]).toEqual(["3/30", ["salvage", "strengthen", "takeOff"]]);
	await tap(`${list}/showRing1`);
	const lines = find("panel/details/ring/board/lines/view/content").children.filter(({ active }) => active);
	// The added property comes last. Inactive children are left out, and a value of 10 for SkillCd
	// reads as a reduction.
	expect(lines.at(-1)!.getChildByName("add")!.getComponent<Label>("Label")!.string).toBe("-10%");
	expect([text("panel/details/ring/grade"), shown()]).toEqual(["S", ["salvage", "strengthen", "equip"]]);
	await tap("panel/details/actions/strengthen");
	expect([rings.getRingData(other!)!.strengthenLv, text(`${list}/showRing1/strength`)]).toEqual([1, "+1"]);

	await tap("panel/many");
	const bag = view;
	view = MgrUi.Instance.getView(UIPrefabs.UIRingBreakView.url)!;
	const warn = vi.spyOn(Toast, "warn");
	await tap("panel/salvage");
	expect(warn).not.toHaveBeenCalled();
	const cells = () => find(list).children.map((cell) => cell.getChildByName("selected")!.active);
	// Three rings but two cells: the worn one isn't offered.
	expect([cells(), text("panel/chosen")]).toEqual([[false, false], "Ring_Break_02:0"]);
	await tap("panel/all");
	// After choosing everything, a tap on the first cell takes that ring out again, which leaves
	// `third`.
	await tap(`${list}/selectRing0`);
	expect([cells(), rings.chooseList]).toEqual([[false, true], [third]]);
	await tap("panel/salvage");
	await agree();
	expect([rings.getAllRingData().map(({ id }) => id), text("panel/chosen")]).toEqual([
		[worn, other],
		"Ring_Break_02:0",
	]);
	// The bag stayed open underneath, and its list has to lose the salvaged ring as well.
	expect(bag.getChildByPath(list)!.children.map(({ name }) => name)).toEqual(["showRing0", "showRing1"]);

	MgrUi.Instance.closeView(MgrUi.Instance.viewList.at(-1)!); // the shavings
	await tap(`${list}/selectRing0`);
	await tap("panel/salvage");
	await agree();
	// The worn ring still exists, but nothing spare is left.
	expect(find("panel/rings/none").active).toBe(true);
});

it("gives spare rings as much room as they need, also when there are more the next time", async () => {
	const roomFor = async (count: number) => {
		// Rings add up from one call to the next: 3, then 17 more, then 10 more. The counts
		// therefore have to be asked for in rising order.
		while (MgrRing.Instance.getAllRingData().length < count) MgrRing.Instance.createRing({ quality: 2, ringLevel: 3 });
		await open(UIPrefabs.UIRingBreakView);
		const { height } = find("panel");
		const hidden = find("panel/rings/list").getComponent<ScrollView>("ScrollView")!.getMaxScrollOffset().y;
		MgrUi.Instance.closeView(UIPrefabs.UIRingBreakView.url);
		return { height, hidden };
	};
	const [few, some, many] = [await roomFor(3), await roomFor(20), await roomFor(30)];
	expect([few.height < some.height, some.height < many.height]).toEqual([true, true]);
	// No scroll offset means that every ring fits. Up to 20 the box grows enough; with 30 it is
	// taller still, yet part of the list has to be scrolled to.
	expect([few.hidden, some.hidden, many.hidden > 0]).toEqual([0, 0, true]);
});
