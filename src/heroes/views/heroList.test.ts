/*
 * Plays the hero list as a player would: by taps, holds and passing time, on small tables whose
 * numbers the tests know. A test starts with open(), which sets up a new game with its own save
 * and wallet and leaves it in the shared game and view; the helpers below read those two, so they
 * work only after it. Expectations are checked against the visible nodes as well as against
 * HeroData, UserData and MgrHero.
 */
import { afterEach, describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, MgrUi, PROP_TYPE, UIPrefabs } from "../../core";
import type { TestGame } from "../../core/testing";
import { Label, type Node, touch } from "../../engine";
import { MgrAds, SdkBridge, VideoStatus } from "../../platform";
import { HeroData, UserData } from "../../player";
import { playerTables, startTestPlayer } from "../../player/testing";
import type { SomeTables } from "../../tables/testing";
import { Toast } from "../../ui";
import cardPrefab from "../../ui/heroes/UIHeroListItem.prefab";
import { bundlesOf } from "../../ui/testing";
import { MgrHero } from "../MgrHero";
import "./index";
import breakPrefab from "./UIBreakView.prefab";
import listPrefab from "./UIHeroListView.prefab";
import tipPrefabs from "./UIHeroPropTips.prefab";
import newsPrefabs from "./UIHeroUnlock.prefab";
import widgetPrefabs from "./widgets.prefab";

const { SlimeExp, SlimeBreakExp, Diamond } = ASSET_TYPE;
/**
 * The order counts: choose() and the frame test take a hero's place in this row for the place of
 * his card in the list.
 */
const [LEADER, OTHER, FOR_SALE, OF_SEVEN_DAYS] = [41101, 41102, 41103, 41104];

/**
 * Starts from the real row and overrides what the tests rely on: the skill comes at level 1, a
 * bonus of 5 ATK at level 4. With 100 exp for a level in the tables below, every threshold can be
 * reckoned by hand.
 */
const hero = {
	...playerTables.hero[41101],
	name: "hero_name",
	icon: "",
	uiAnim: "hero",
	grade: 3,
	unlockCost: 0,
	skillUnlockLv: 1,
	props: [PROP_TYPE.ATK],
	unlockPropLvs: [4],
	propValues: [5],
};
const tables: SomeTables = {
	hero: {
		[LEADER]: { ...hero, unlockType: 0 },
		[OTHER]: { ...hero, id: OTHER, unlockType: 5 },
		[FOR_SALE]: { ...hero, id: FOR_SALE, unlockType: 2, unlockCost: 500 },
		[OF_SEVEN_DAYS]: { ...hero, id: OF_SEVEN_DAYS, unlockType: 1 },
	},
	heroLevelExp: Object.fromEntries(Array.from({ length: 200 }, (_, index) => [index + 1, 100])),
	skill: { [hero.skillId]: { id: hero.skillId, icon: "", name: "skill_name", desc: "", baseValue: 1 } },
	prop: { ...playerTables.prop, [PROP_TYPE.ATK]: { base: 10, levelMax: 0, icon: "", desc: "%{value}" } },
};

let game: TestGame;
let view: Node;

/**
 * The leader's numbers are his level, exp and breaks, so [140, 0, 2] is level 140 after two
 * breaks. MgrHero has to finish loading before the list is opened, and the view then gets 0.3
 * seconds to settle.
 */
async function open(leader: readonly number[] = [1, 0, 0], wallet: Readonly<Record<number, number>> = {}) {
	game = await startTestPlayer({
		bundles: bundlesOf([cardPrefab, breakPrefab, listPrefab, ...tipPrefabs, ...newsPrefabs, ...widgetPrefabs]),
		tables,
		save: {
			"user-hero-data": { battleId: LEADER, heroDatas: { [LEADER]: leader, [OTHER]: [1, 0, 0] }, battleMembers: [] },
			"user-currency": wallet,
		},
	});
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrAds);
	await game.app.addComponent(MgrHero).loadData();
	view = (await MgrUi.Instance.openViewAsync(UIPrefabs.HeroListView))!;
	await game.run(0.3);
}
// Toast and SdkBridge are shared by all tests, so their spies must go, or calls would be counted
// across tests.
afterEach(() => vi.restoreAllMocks());

const part = (path: string) => view.getChildByPath(`panel/${path}`)!;
const text = (path: string) => part(path).getComponent(Label)!.string;
/**
 * Names come in the order of this row, wherever the buttons lie, so expected lists must keep to it
 * too.
 */
const offered = () => ["enhance", "equip", "break", "get", "buy", "video"].filter((name) => part(name).active);
const level = (id = LEADER) => HeroData.Instance.getData(id)?.level;
const choose = async (id: number) => {
	const cards = part("heroes/view/content").children;
	game.tap(cards[[LEADER, OTHER, FOR_SALE, OF_SEVEN_DAYS].indexOf(id)]!);
	await game.run(0.1);
};
const isOpen = (entry: { url: string }) => MgrUi.Instance.getView(entry.url) !== null;

// The same hero is chosen twice in a row, to prove that a second tap doesn't take the frame off
// again.
it("frames the card of the hero who is shown, and no other", async () => {
	await open();
	const framed = () => part("heroes/view/content").children.map((card) => card.getChildByName("mark")!.active);
	for (const id of [OTHER, OTHER, FOR_SALE]) {
		await choose(id);
		expect(framed()).toEqual([LEADER, OTHER, FOR_SALE, OF_SEVEN_DAYS].map((card) => card === id));
	}
});

describe("the raise button", () => {
	// Level 5 is past the bonus at level 4, so no news ends the hold. A hold of 0.6 seconds pays
	// at 0 and 0.5, which makes 2; one of 0.95 pays at 0, 0.5, 0.6, 0.7, 0.8 and 0.9, which makes
	// 6.
	it("spends a shard at once, the next after half a second and ten a second from there on", async () => {
		await open([5, 0, 0], { [SlimeExp]: 100 });
		const spent: number[] = [];
		for (const seconds of [0.05, 0.6, 0.95]) {
			const before = Number(UserData.Instance.getItem(SlimeExp));
			await game.hold(part("enhance"), seconds);
			spent.push(before - Number(UserData.Instance.getItem(SlimeExp)));
			await game.run(0.1);
		}
		expect(spent).toEqual([1, 2, 6]);
	});

	// Touches by hand instead of using game.hold(), since the wallet has to change while the
	// finger is down. The one shard goes at the touch, the step at half a second finds none and
	// warns, and the shard added later is spent without a new touch.
	it("says so when the shards run out, and goes on as soon as there are some", async () => {
		const warn = vi.spyOn(Toast, "warn");
		await open([5, 0, 0], { [SlimeExp]: 1 });
		const { x, y } = part("enhance").convertToWorldSpaceAR();
		touch.begin(1, x, y);
		expect(warn).not.toHaveBeenCalled();
		await game.run(0.6);
		expect(warn).toHaveBeenCalledWith("Not enough Experience Shard");
		UserData.Instance.addItem(SlimeExp, 1);
		await game.run(0.2);
		touch.end(1);
		expect(UserData.Instance.getItem(SlimeExp)).toBe("0");
	});

	// The hold would last for many more shards, so ending at exactly level 4 shows that the news
	// has stopped it.
	it("lets go when a level brings something, which is told", async () => {
		await open([3, 0, 0], { [SlimeExp]: 100 });
		await game.hold(part("enhance"), 3);
		await game.run(0.3);
		expect([level(), isOpen(UIPrefabs.HeroUnlockProp), text("level/text")]).toEqual([4, true, "LV 4"]);
	});

	// With 60 of 100 exp a single shard fills level 99. The hold goes on for the rest of the
	// second, yet 99 shards are left: nothing is spent at the cap.
	it("makes way for the break at the hero's cap", async () => {
		await open([99, 60, 0], { [SlimeExp]: 100 });
		expect(offered()).toEqual(["enhance", "equip"]);
		await game.hold(part("enhance"), 1);
		expect([level(), offered(), text("level/exp/text")]).toEqual([100, ["equip", "break"], "MaxLevel"]);
		expect(UserData.Instance.getItem(SlimeExp)).toBe("99");
	});
});

describe("a break", () => {
	const press = async (entry: { url: string }, button: string) => {
		game.tap(MgrUi.Instance.getView(entry.url)!.getChildByPath(`panel/${button}`)!);
		await game.run(0.5);
	};

	// A hero without breaks is capped at 100, and this one raises the cap to 120. The wallet is
	// empty, so the break can't have been paid for, and for the same reason the video is offered
	// afterwards.
	it("is free once, and shows in the list", async () => {
		await open([100, 100, 0]);
		const marked = () => part("heroes/view/content").children.map((card) => card.getChildByName("rise")!.active);
		expect(marked()).toEqual([true, false, false, false]);
		game.tap(part("break"));
		await game.run(0.3);
		const offer = MgrUi.Instance.getView(UIPrefabs.UIBreakView.url)!;
		const words = [
			"stars/count",
			"facts/cap/before",
			"facts/cap/after",
			"facts/price/spores/amount",
			"facts/price/diamonds/amount",
		].map((path) => offer.getChildByPath(`panel/${path}`)!.getComponent(Label)!.string);
		expect(words).toEqual(["1", "LV.100", "LV.120", "btn_free", "btn_free"]);
		await press(UIPrefabs.UIBreakView, "break");
		expect([isOpen(UIPrefabs.UIBreakView), MgrHero.Instance.getBreakLevel(LEADER)]).toEqual([false, 1]);
		await press(UIPrefabs.HeroBreakUnlockProp, "ok");
		expect(marked()).not.toContain(true);
		expect([offered(), text("level/exp/text"), part("stage/breaks").active]).toEqual([
			["enhance", "equip", "video"],
			"0/100",
			true,
		]);
	});

	// The third break costs 30 spores and 30,000 diamonds. Being one short of either must take
	// nothing of the other, leave the view open and warn once.
	it.each([
		["takes its price", 30, 30_000, 3, ["0", "0"]],
		["waits for spores", 29, 30_000, 2, ["29", "30000"]],
		["waits for diamonds", 30, 29_999, 2, ["30", "29999"]],
	])("%s", async (_, spores, diamonds, breaks, left) => {
		await open([140, 0, 2], { [SlimeBreakExp]: spores, [Diamond]: diamonds });
		const tip = vi.spyOn(Toast, "warn");
		game.tap(part("break"));
		await game.run(0.3);
		await press(UIPrefabs.UIBreakView, "break");
		expect(MgrHero.Instance.getBreakLevel(LEADER)).toBe(breaks);
		expect([SlimeBreakExp, Diamond].map((id) => String(UserData.Instance.getItem(id)))).toEqual(left);
		expect([isOpen(UIPrefabs.UIBreakView), tip.mock.calls.length]).toEqual(breaks === 3 ? [false, 0] : [true, 1]);
	});
});

describe("a hero who isn't there yet", () => {
	it("is bought for diamonds", async () => {
		// 499 is one diamond below the price of 500, so the first tap is refused and the second
		// leaves 0. The single shard keeps the video out of the buttons that are offered after the
		// purchase.
		await open(undefined, { [Diamond]: 499, [SlimeExp]: 1 });
		const tip = vi.spyOn(Toast, "warn");
		await choose(FOR_SALE);
		expect(offered()).toEqual(["buy"]);
		game.tap(part("buy"));
		expect([level(FOR_SALE), tip.mock.calls]).toEqual([undefined, [["Not enough Gem!"]]]);
		UserData.Instance.addDiams(1);
		game.tap(part("buy"));
		await game.run(0.1);
		expect([level(FOR_SALE), UserData.Instance.diams, offered()]).toEqual([1, "0", ["enhance", "equip"]]);
	});

	it("comes on his own way otherwise", async () => {
		await open();
		const tip = vi.spyOn(Toast, "tip");
		await choose(OF_SEVEN_DAYS);
		game.tap(part("get"));
		expect([offered(), tip.mock.calls]).toEqual([["get"], [["Hero_Tips_SevenUnlock"]]]);
		// Unlocks him behind the list's back; the open list has to notice this by itself and swap
		// its buttons.
		HeroData.Instance.unlock(OF_SEVEN_DAYS); // in a view that the list leads to
		await game.run(0.1);
		expect(offered()).toEqual(["enhance", "equip", "video"]);
	});
});

// The video is offered only while there are no shards, so the one just earned is taken away again
// before the next round. The label is read before the tap and thus shows what is left at that
// moment: 2, 1, then 0.
it("without shards, two videos a day give one each", async () => {
	await open();
	vi.spyOn(SdkBridge, "showVideo").mockImplementation(async (option) => {
		option.onSucceed?.();
		return VideoStatus.Success;
	});
	const texts: string[] = [];
	for (let i = 0; i < 3; i++) {
		texts.push(text("video/label"));
		game.tap(part("video"));
		await game.run(0.1);
		UserData.Instance.subItem(SlimeExp, 1);
		await game.run(0.1);
	}
	expect([texts, part("video/tag").active, UserData.Instance.getItem(SlimeExp)]).toEqual([
		["2/2", "1/2", "0/2"],
		false,
		"0",
	]);
});

// No time passes between the tap and the check, so both the new leader and the closing of the list
// must take effect at once.
it("whoever is equipped leads, and the fight is in view again", async () => {
	await open();
	await choose(OTHER);
	game.tap(part("equip"));
	expect([HeroData.Instance.battleId, isOpen(UIPrefabs.HeroListView)]).toEqual([OTHER, false]);
});
