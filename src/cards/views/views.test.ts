/*
 * Plays through the card pages and popups in a test game and compares what they show with what the
 * card managers hold. `start` builds the game from save data and tables, then `open` puts up a
 * view and keeps it in `view`, from which `find`, `text` and `itemOf` read. The order matters: a
 * fresh `start` needs a new `open`, since the helpers look at whichever view was stored last.
 * Locks, popups and list updates take time, which the tests let pass with `game.run`.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import {
	AssetMgr,
	AssetPool,
	COLOR_GREEN,
	GEAR_TYPE,
	GlobalEvent,
	MgrUi,
	type PrefabEntry,
	SpecialGuideEnum,
	UIPrefabs,
	UNLOCKSYS_ID,
	UnlockSysType,
} from "../../core";
import type { TestGame } from "../../core/testing";
import { AudioClip, type Component, globalEvents, instantiate, type Label, type Node } from "../../engine";
import { neighbours, UnlockData } from "../../player";
import { hear } from "../../player/testing";
import type { SomeTables } from "../../tables/testing";
import { PAGE_EVENTS, Toast } from "../../ui";
import { bundlesOf } from "../../ui/testing";
import { MgrGear, MgrPartner, MgrSkill } from "../index";
import { cardTables, startTestCards } from "../testing";
import itemPrefabs from "./cardItems.prefab";
import detailPrefabs from "./details.prefab";
import resultPrefabs from "./results.prefab";
import gearPrefabs from "./UIGearView.prefab";
import pagePrefab from "./UIPartnerView.prefab";
import skillPrefab from "./UISkillView.prefab";

/**
 * These ids serve both as keys of the saved unlock data and as arguments of `waitUnlock`. For
 * partners they stand for slots 0, 1 and 2 in turn, and for skills likewise.
 */
const { Partner, PartnerCol2, PartnerCol3, Skill, SkillCol2, SkillCol3 } = UNLOCKSYS_ID;
/**
 * Merging BADGER yields SPARROW, while BEAR has nothing further to merge into; the popup tests
 * rest on that.
 */
const [BADGER, SPARROW, BEAR] = [31101, 31102, 31201];

const tip = vi.fn();
let game: TestGame;
let view: Node;

/**
 * Arguments are spread over the defaults by top-level key, so a test that passes its own
 * `partnerTag` table, for example, replaces the default one whole. By default two partner slots
 * and one skill slot are open, and the third partner slot waits for a task.
 */
async function start(save: Record<string, unknown> = {}, tables: SomeTables = {}): Promise<void> {
	const prefabs = [pagePrefab, skillPrefab, ...itemPrefabs, ...detailPrefabs, ...resultPrefabs, ...gearPrefabs];
	const bundles = bundlesOf(prefabs);
	// The prefabs bring no sounds with them, so this clip is put into the bundle by hand, before
	// the game starts with it.
	bundles.Game!["Audios/levelup_gear"] = new AudioClip("levelup.mp3", 1);
	game = await startTestCards({
		bundles,
		save: { "user-unlock-data": { [Partner]: 1, [PartnerCol2]: 1, [Skill]: 1 }, ...save },
		neighbours: { toast: { tip } },
		tables: {
			partnerTag: { 1: { name: "furry" }, 2: { name: "swift" } },
			skill: { ...cardTables.skill, 21101: { ...cardTables.skill[21101], desc: "%{value} %{value}", cd: 8 } },
			levelUnlock: { 1: { type: PartnerCol3, unlockType: UnlockSysType.Task, unlockValue: 20007 } },
			...tables,
		},
	});
	// `open` and `isShowing` go through `MgrUi.Instance`, so the component has to be in place
	// before a test uses them.
	game.app.addComponent(MgrUi);
	// the game has these before it runs
	for (const { url } of [UIPrefabs.EnhanceResult, UIPrefabs.TransResult]) {
		AssetPool.Instance.addPrefab(await AssetMgr.Instance.loadPrefabAsync("Game", url), url);
	}
}

async function open(entry: PrefabEntry, data?: unknown): Promise<Node> {
	// Replaces the view that the path helpers read from. A result popup that opens by itself does
	// not pass here, so the helpers stay on the view beneath it.
	view = (await MgrUi.Instance.openViewAsync(entry, { data }))!;
	await game.run(0.5);
	return view;
}

/** Views show what has changed in the next frame. */
async function tap(node: Node): Promise<void> {
	// Tests that check a result in the same frame call `game.tap` directly instead.
	game.tap(node);
	await game.run(0.1);
}

/**
 * The `!` only quiets the type checker: a wrong path gives null and fails at the first property
 * read from it.
 */
const find = (path: string) => view.getChildByPath(path)!;
const text = (path: string) => find(path).getComponent<Label>("Label")!.string;
const isShowing = (entry: PrefabEntry) => MgrUi.Instance.getView(entry.url) !== null;
/** The widget of a card in a list. */
const itemOf = (list: string, id: number) =>
	find(list).children.find((item) =>
		item.components.some((part) => (part as Component & { itemId?: number }).itemId === id),
	)!;

describe("the page of partners", () => {
	const LIST = "body/sheet/list/view/content";
	const slot = (index: number) => find(`body/sheet/slots/slot${index}`);
	const equipButton = (id: number) => itemOf(LIST, id).getChildByName("equip")!;
	const tapEquip = (id: number) => game.tap(equipButton(id));

	// Each test starts with nine copies of BADGER and one SPARROW, both unequipped, and with no
	// tips counted.
	beforeEach(async () => {
		tip.mockClear();
		await start();
		MgrPartner.Instance.addPartners([{ id: BADGER, count: 9 }, SPARROW]);
	});

	it("puts partners into slots, and asks whose place a third one shall take", async () => {
		await open(UIPrefabs.PagePartner);
		tapEquip(BADGER);
		tapEquip(SPARROW);
		// -1 marks an empty slot. The third one is still locked, so the two partners now fill all
		// the room there is.
		expect(MgrPartner.Instance.equippedIds.slice(0, 3)).toEqual([BADGER, SPARROW, -1]);
		MgrPartner.Instance.addPartner(BEAR);
		await game.run(0.1);
		await game.doubleTap(equipButton(BEAR)); // two quick taps ask once
		const panel = find("body/sheet/candidate");
		expect([panel.active, slot(1).getChildByName("check")!.active]).toEqual([true, true]);
		// Slot 3 is locked: tapping it while a place is being chosen neither ends the choice nor
		// shows a tip.
		game.tap(slot(3));
		expect([panel.active, tip.mock.calls.length]).toEqual([true, 0]);
		// The first tap swaps SPARROW for BEAR and closes the panel; the second must not undo
		// that.
		await game.doubleTap(slot(1));
		expect([panel.active, MgrPartner.Instance.getEquipedId(1)]).toEqual([false, BEAR]);
		expect(itemOf(LIST, SPARROW).getChildByName("equipped")!.active).toBe(false);
		// On an equipped card the same button takes it off. The second tap must neither put BADGER
		// back nor fall through to the card and open its details.
		await game.doubleTap(equipButton(BADGER));
		expect([MgrPartner.Instance.getEquipedId(0), isShowing(UIPrefabs.PartnerDetail)]).toEqual([-1, false]);
	});

	it("shows who hasn't learnt about slots the card behind its plus", async () => {
		// Spreading into a new object replaces one answer and keeps the guide's other functions.
		neighbours.guide = { ...neighbours.guide, isCompleteSpecialGuide: () => false };
		await open(UIPrefabs.PagePartner);
		tapEquip(BADGER);
		await game.run(0.5);
		expect([isShowing(UIPrefabs.PartnerDetail), MgrPartner.Instance.getEquipedId(0)]).toEqual([true, -1]);
	});

	it("says what a locked slot waits for, and opens one that has been reached", async () => {
		await open(UIPrefabs.PagePartner);
		game.tap(slot(2).getChildByName("lock")!);
		expect(tip.mock.calls).toHaveLength(1);
		MgrUi.Instance.closeAll();
		// Marks the slot as reached while the page is closed. On opening, it is drawn locked first
		// and opens within the next 1.5 seconds, and only then is the unlock state expected to be
		// true.
		UnlockData.Instance.waitUnlock(PartnerCol3);
		await open(UIPrefabs.PagePartner);
		expect(slot(2).getChildByName("lock")!.active).toBe(true);
		await game.run(1.5);
		expect([slot(2).getChildByName("lock")!.active, UnlockData.Instance.getUnlockState(PartnerCol3)]).toEqual([
			false,
			true,
		]);
	});

	it("opens a slot that the fight reaches meanwhile", async () => {
		await open(UIPrefabs.PagePartner);
		// Here the page is already open, so it has to notice the change without being entered
		// again. Slot 3 stays locked, which shows that just the reached slot opens.
		UnlockData.Instance.waitUnlock(PartnerCol3);
		await game.run(1.5);
		expect([slot(2), slot(3)].map((one) => one.getChildByName("lock")!.active)).toEqual([false, true]);
	});

	it("scrolls to the card that the guide is about to point at, and later opens at its top", async () => {
		// Both ends count: 31160 - 31101 + 1 = 60 rows, enough that the owned last card lies far
		// down the list unless it is sorted or scrolled to.
		const [first, last] = [31101, 31160];
		const rows = Array.from({ length: last - first + 1 }, (_, index) => ({
			...cardTables.partner[31101],
			id: first + index,
		}));
		// Starts a second game over the one from `beforeEach`, because the tables are given at the
		// start.
		await start({}, { partner: Object.fromEntries(rows.map((row) => [row.id, row])) });
		MgrPartner.Instance.addPartner(last);
		const pointAt = vi.fn();
		neighbours.guide = { ...neighbours.guide, isCompleteSpecialGuide: () => false, pointAt };
		await open(UIPrefabs.PagePartner);
		// The guide receives the card's own node, so the widget of the last id must exist by the
		// time it is called.
		expect(pointAt).toHaveBeenCalledWith(SpecialGuideEnum.TouchPartnerItem, itemOf(LIST, last));
		MgrUi.Instance.closeAll();
		neighbours.guide.isCompleteSpecialGuide = () => true;
		// With the guide done and the owned card equipped, the widget of the very first id must be
		// in the list when the page opens again.
		MgrPartner.Instance.equip(0, last);
		await open(UIPrefabs.PagePartner);
		expect(itemOf(LIST, first)).toBeDefined();
	});

	it("improves all partners at once, and tells what has become of them", async () => {
		await open(UIPrefabs.PagePartner);
		// Looked up anew on each call, so the check holds even if the list swaps its widgets when
		// it refreshes.
		const level = () => itemOf(LIST, BADGER).getChildByPath("level/text")!.getComponent<Label>("Label")!.string;
		expect(level()).toBe("LV1");
		await tap(find("body/sheet/footer/enhance"));
		expect(level()).toBe("LV3");
		await game.run(0.5);
		// Levels rose but nothing was merged, so just one of the two result popups appears.
		expect([isShowing(UIPrefabs.EnhanceResult), isShowing(UIPrefabs.TransResult)]).toEqual([true, false]);
		// Listening starts after the first improvement, so `heard` holds only what the second tap
		// causes. Nothing is left to improve by then, and the event must not be sent.
		const heard = hear(GlobalEvent.PartnerLevelUpAll);
		game.tap(MgrUi.Instance.getView(UIPrefabs.EnhanceResult.url)!);
		await game.run(0.5);
		expect(isShowing(UIPrefabs.EnhanceResult)).toBe(false);
		game.tap(find("body/sheet/footer/enhance"));
		expect(heard).toEqual([]);
	});
});

describe("the tab of skills", () => {
	const slot = (index: number) => find(`slots/slot${index}`);
	const isLocked = (index: number) => slot(index).getChildByName("lock")!.active;

	// Puts the tab straight onto the canvas rather than opening it through `MgrUi`, which is why
	// `view` is set and the enter event sent by hand. The slot must be waiting and the listener
	// attached before that event, or the opening would be missed. Returns the live list of heard
	// events, which goes on filling.
	async function showWithNewSlot(): Promise<unknown[][]> {
		// The first number of a saved card is its level, shown below as "LV3"; the second is its
		// count of copies.
		await start({ user_skill_owned: { 21101: [3, 0, 9] }, user_skill_equiped: [21101] });
		UnlockData.Instance.waitUnlock(SkillCol3);
		const heard = hear(GlobalEvent.UnlockSkillCol3);
		view = instantiate(await AssetMgr.Instance.loadPrefabAsync("Game", skillPrefab.path));
		game.canvas.addChild(view);
		view.emit(PAGE_EVENTS.PageEnter);
		return heard;
	}

	it("opens a slot that has been reached, and tells the battle", async () => {
		const heard = await showWithNewSlot();
		expect([isLocked(1), isLocked(2), text("slots/slot0/level/text")]).toEqual([true, true, "LV3"]);
		await game.run(1.5);
		// Slot 2 opens although slot 1 before it is still locked: each slot follows its own
		// unlock. The event carries the id of the slot that opened.
		expect([isLocked(1), isLocked(2), heard]).toEqual([true, false, [["unlock-skillcol3", SkillCol3]]]);
		await tap(slot(0).getChildByName("remove")!);
		expect([MgrSkill.Instance.getEquipedId(0), slot(0).getChildByName("empty")!.active]).toEqual([-1, true]);
	});

	it("opens a slot that the fight reaches meanwhile", async () => {
		await showWithNewSlot();
		await game.run(1.5);
		// Puts the tab into choosing a slot for skill 21102, so the next slot is opened in the
		// middle of a choice.
		globalEvents.emit(GlobalEvent.SkillOpenUIEquipSelectSlot, 21102);
		UnlockData.Instance.waitUnlock(SkillCol2);
		await game.run(1.5);
		expect([isLocked(1), isLocked(2), isLocked(3)]).toEqual([false, false, true]);
		expect(slot(0).getChildByName("remove")!.active).toBe(false); // a tap there puts the skill in
	});

	it("tells the battle of it even when the player leaves before the lock has fallen", async () => {
		const heard = await showWithNewSlot();
		// At 0.3 seconds the opening is still under way. Removing the view must send the event at
		// once, and exactly one time, or the battle would not learn of the slot.
		await game.run(0.3);
		view.removeFromParent();
		expect(heard).toHaveLength(1);
	});
});

describe("the popup of a card", () => {
	it("merges a complete card, shows what came of it and stays open", async () => {
		// Level 5 with 7 copies. A merge takes 5 of them, so the text goes from "7/5" to "2/5" and
		// one SPARROW is gained.
		await start({ user_partner_owned: { [BADGER]: [5, 7, 40] } });
		await open(UIPrefabs.PartnerDetail, { id: BADGER, showBtn: true });
		expect([
			text("panel/card/progress/text"),
			text("panel/enhance/label"),
			text("panel/tags/UIPartnerTag/name"),
		]).toEqual(["7/5", "btn_merge", "furry"]);
		await tap(find("panel/enhance"));
		expect([text("panel/card/progress/text"), MgrPartner.Instance.getData(SPARROW)?.count]).toEqual(["2/5", 1]);
		await game.run(1);
		expect(isShowing(UIPrefabs.TransResult)).toBe(true);
		// Two copies are fewer than the five needed, so the hint on the button is gone while the
		// popup stays beneath the result.
		expect([isShowing(UIPrefabs.PartnerDetail), find("panel/enhance/rise").active]).toEqual([true, false]);
	});

	// The last column lists the expected warnings: BADGER with no copies gets one, and BEAR none,
	// since more copies would not help it.
	it.each([
		["that could merge", BADGER, ["cards_short"]],
		["that is finished", BEAR, []],
	])("says that a card %s needs more copies, if it does", async (_, id, says) => {
		// The stub keeps the real toast from running; it is restored at the end so that later
		// tests get the original method.
		const warn = vi.spyOn(Toast, "warn").mockReturnValue(undefined);
		await start({ user_partner_owned: { [id]: [5, 0, 20] } });
		await open(UIPrefabs.PartnerDetail, { id, showBtn: true });
		await tap(find("panel/enhance"));
		expect(warn.mock.calls.flat()).toEqual(says);
		warn.mockRestore();
	});

	it("fills each place of a skill's description once, and closes when the skill is equipped", async () => {
		await start({ user_skill_owned: { 21101: [1, 0, 1] } });
		await open(UIPrefabs.SkillDetail, { id: 21101, showBtn: true });
		// The test description holds `%{value}` twice. The value 100 fills the first place, and
		// the second stays as written because one value fills one place.
		expect(find("panel/about/text").getComponent<Label>("RichText")!.string).toBe("100 %{value}");
		game.tap(find("panel/equip"));
		await game.run(0.5);
		expect([MgrSkill.Instance.getEquipedId(0), isShowing(UIPrefabs.SkillDetail)]).toEqual([21101, false]);
	});

	it("has no buttons where cards are only offered", async () => {
		await start();
		await open(UIPrefabs.SkillDetail, { id: 21101, showBtn: false });
		expect([find("panel/equip").active, find("panel/enhance").active]).toEqual([false, false]);
	});
});

describe("the popup of weapons", () => {
	const GEARS = "panel/gears/list/view/content";
	// Gives false while the comparison is hidden, otherwise its text and colour, so one `toEqual`
	// covers both cases.
	const difference = () => {
		const label = find("panel/info/difference/value");
		return find("panel/info/difference").active && [label.getComponent<Label>("Label")!.string, label.color];
	};

	it("compares the chosen weapon with the worn one, and puts it on", async () => {
		await start();
		// Adding weapons doesn't equip them, so the popup opens with nothing worn and has to
		// choose one itself.
		MgrGear.Instance.addGears([11101, 11102, 11201]);
		await open(UIPrefabs.Weapon);
		expect(difference()).toEqual(["10%", COLOR_GREEN]); // the first of all, since none is worn
		await tap(find("panel/info/equip"));
		// Once the chosen weapon is the worn one there is nothing to compare, and the difference
		// disappears.
		expect([MgrGear.Instance.equipWeaponId, difference()]).toEqual([11101, false]);
		game.tap(itemOf(GEARS, 11102));
		// An equal weapon gets "0%" in a colour of its own, not the green of a gain.
		expect(difference()).toEqual(["0%", "#df1aff"]);
		game.tap(itemOf(GEARS, 11201));
		expect([difference(), find("panel/info/equip/best").active]).toEqual([["190%", COLOR_GREEN], true]);
		expect(itemOf(GEARS, 11201).getChildByName("best")!.active).toBe(true);
		await tap(find("panel/info/equip"));
		expect(itemOf(GEARS, 11101).getChildByName("equipped")!.active).toBe(false);
		// The worn weapon is read by gear type here and by `equipWeaponId` above; the tap on the
		// button has to show up in both ways of asking.
		expect([MgrGear.Instance.getCurrEquipId(GEAR_TYPE.WEAPON), find("panel/info/equip/best").active]).toEqual([
			11201,
			false,
		]);
		MgrUi.Instance.closeAll();
		// Set while the popup is closed, so it must read the worn weapon when it opens. 11102 is
		// neither the first nor the best of the three, which tells this apart from the other ways
		// to choose.
		MgrGear.Instance.equipWeaponId = 11102;
		await open(UIPrefabs.Weapon);
		expect([difference(), find("panel/info/equip/best").active]).toEqual([false, false]); // it opens at the worn one
	});
});
