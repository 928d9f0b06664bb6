/*
 * Plays the kitchen through its real prefabs: tests tap nodes by path, let frames run and read
 * labels, coins and heroes. start builds the game with a given number of coins and opens the view;
 * closing and calling open again checks what a returning player sees. Time passes in two ways:
 * game.run moves frames, while adding to Tools.serverTime moves the clock by hours. Videos succeed
 * at once, so no test depends on an ad.
 */
import { afterEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, MgrUi, type PrefabEntry, Tools, UIPrefabs } from "../../core";
import type { TestGame } from "../../core/testing";
import type { Label, Node } from "../../engine";
import { UIHeroInfo } from "../../heroes";
import { type AdVideoOption, MgrAds, SdkBridge, VideoStatus } from "../../platform";
import { HeroData, UserData } from "../../player";
import { Toast } from "../../ui";
import { bundlesOf } from "../../ui/testing";
import { MgrAlchemyShop } from "../MgrAlchemyShop";
import { dancer, gardener, kitchenTables, openKitchen, startTestKitchen } from "../testing";
import heroPrefab from "./alchemyHero.prefab";
import popups from "./popups.prefab";
import goodPrefab from "./UIAlchemyShopItem.prefab";
import viewPrefab from "./UIAlchemyView.prefab";

const { AlchemyCoin: drops } = ASSET_TYPE;
const HOUR = 3600 * 1000;
const { UIAlchemyView, UIAlchemyRewardTip, UIAlchemyHeroListView } = UIPrefabs;

/** So many more heroes that the round has to turn more than once. */
const others = Object.fromEntries(
	[41503, 41504, 41505, 41506, 41507, 41508].map((id) => [id, { ...kitchenTables.hero[dancer], id }]),
);

let game: TestGame;

async function start(coins: number, heroDatas: Record<number, object> = {}): Promise<void> {
	game = await startTestKitchen({
		bundles: bundlesOf([viewPrefab, heroPrefab, goodPrefab, ...popups]),
		tables: { ...kitchenTables, hero: { ...kitchenTables.hero, ...others } },
		save: { "user-currency": { [drops]: `${coins}` }, alchemyDataKey: JSON.stringify({ heroDatas }) },
	});
	game.app.addComponent(MgrAds);
	// Reports success both ways, by the callback and by the returned status, so that a caller may
	// rely on either.
	vi.spyOn(SdkBridge, "showVideo").mockImplementation(async (option: AdVideoOption) => {
		option.onSucceed?.();
		return VideoStatus.Success;
	});
	openKitchen(game);
	await open();
}
// Puts back showVideo and the other spied methods, which are shared between tests.
afterEach(() => vi.restoreAllMocks());

async function open(): Promise<void> {
	await MgrUi.Instance.openViewAsync(UIAlchemyView);
	await game.run(1, 0.1);
}

const at = (path: string, view: PrefabEntry = UIAlchemyView): Node =>
	MgrUi.Instance.getOpenView(view.url)!.getChildByPath(path)!;
const textAt = (path: string) => at(path).getComponent<Label>("Label")!.string;
/**
 * The second of frames after the tap gives views time to open and the round time to turn.
 */
const tap = async (path: string, view?: PrefabEntry) => {
	game.tap(at(path, view));
	await game.run(1, 0.1);
};
const coins = () => Number(UserData.Instance.getItem(drops));
/**
 * No card says that it is in front, so the one with the largest scale counts. During a turn this
 * may still be the former one, although another is already selected.
 */
const inFront = () => {
	const round = at("body/kitchen/heroes").children;
	return round.reduce((front, card) => (card.scale > front.scale ? card : front)).getComponent(UIHeroInfo)!.heroId;
};

it("makes a hero overnight, sooner with videos, who joins when he is whole", async () => {
	// One make is already behind him. At grade 1 a make gives 50%, so the one below brings him to
	// 100%.
	await start(40, { [gardener]: { makeNums: 1 } });
	await tap("body/kitchen/recipes");
	const cards = at("panel/heroes/list/view/content", UIAlchemyHeroListView).children;
	game.tap(cards[1]);
	game.tap(at("panel/select", UIAlchemyHeroListView));
	await game.run(0.3, 0.1);
	// After 0.3 seconds the round is still turning; the brew button must nevertheless go by the
	// hero chosen, not by the largest card.
	expect(inFront()).not.toBe(gardener); // he is on his way
	await tap("body/kitchen/brew");
	expect(inFront()).toBe(gardener);
	expect([coins(), at("body/kitchen/brew").active, at("body/kitchen/left").active]).toEqual([10, false, false]);
	for (let i = 0; i < 3; i++) await tap("body/kitchen/making/faster");
	expect(textAt("body/kitchen/making/time")).toMatch(/^13:59/);

	MgrUi.Instance.closeAll();
	await open();
	expect(inFront()).toBe(gardener);
	Tools.serverTime += 14 * HOUR;
	await game.run(1.1, 0.1);
	// Being finished isn't enough: he joins only once the lid has been tapped.
	expect(HeroData.Instance.getData(gardener)).toBeUndefined();
	await tap("body/kitchen/look");
	expect([textAt("body/kitchen/progress/percent"), HeroData.Instance.getData(gardener)?.level]).toEqual(["100%", 1]);
});

it("doesn't take a second tap on the lid for another brew", async () => {
	await start(90);
	await tap("body/kitchen/brew");
	Tools.serverTime += 17 * HOUR;
	await game.run(1.1, 0.1);
	// The brew button appears where the lid was, so the second tap could land on it. A second brew
	// would leave 30 coins instead of 60; only the later, deliberate tap may pay again.
	await game.doubleTap(at("body/kitchen/look"));
	await game.run(0.1);
	expect([coins(), at("body/kitchen/brew").active]).toEqual([60, true]);
	await game.run(1, 0.1);
	await tap("body/kitchen/brew");
	expect(coins()).toBe(30);
});

it("doesn't brew anybody whom the player has from elsewhere", async () => {
	await start(90);
	expect([textAt("body/kitchen/progress/percent"), at("body/kitchen/brew").active]).toEqual(["0%", true]);
	// Unlocks him without any brewing. His progress then reads 100%, which takes the brew button
	// away.
	HeroData.Instance.unlock(inFront());
	await game.run(0.1);
	expect([textAt("body/kitchen/progress/percent"), at("body/kitchen/brew").active]).toEqual(["100%", false]);
});

it("never leaves the player without a button while one hero is being made and another waits for him", async () => {
	await start(90);
	const first = inFront();
	await tap("body/kitchen/brew");
	Tools.serverTime += 17 * HOUR;
	await game.run(1.1, 0.1);
	await tap("body/kitchen/right");
	const second = inFront();
	await tap("body/kitchen/brew");
	MgrUi.Instance.closeAll();
	await open();
	// Now the first hero is finished and the second is being made. On reopening the finished one
	// has to stand in front, as he comes first when the round is built.
	expect([first === second, inFront()]).toEqual([false, first]);
	await tap("body/kitchen/look");
	// Once the lid is open, the round turns to the one being made. activeInHierarchy is needed
	// because the video button is hidden through its parent, while its own active flag stays set.
	expect([inFront(), at("body/kitchen/making/faster").activeInHierarchy]).toEqual([second, true]);
});

it("asks before free drops run over", async () => {
	await start(260);
	await tap("body/today");
	await tap("panel/cancel", UIAlchemyRewardTip);
	expect(coins()).toBe(260);
	await tap("body/today");
	await tap("panel/ok", UIAlchemyRewardTip);
	// The drops of the day don't all fit: from 260 the coins stop at 300, and the button is gone
	// until the clock has moved on by a day.
	expect([coins(), at("body/today").active]).toEqual([300, false]);
	Tools.serverTime += 24 * HOUR;
	await game.run(1.1, 0.1);
	expect(at("body/today").active).toBe(true);
});

it("sells what is on the shelf once, and fills it anew for two videos", async () => {
	await start(50);
	const tip = vi.spyOn(Toast, "tip");
	const fresh = vi.spyOn(MgrAlchemyShop.Instance, "freshShop");
	const [first, second] = at("body/shelf/goods/view/content").children;
	// At 40 each, 50 coins pay for one good. The second tap on the first good finds it sold and
	// does nothing; the tap on the other fails for want of coins and gives the single tip.
	for (const good of [first, first, second]) {
		game.tap(good.getChildByName("buy")!);
		await game.run(0.5);
	}
	expect([coins(), first.getChildByName("sold")!.active, tip.mock.calls.length]).toEqual([10, true, 1]);
	// Two videos are allowed: the first two taps refill the shelf, and the third brings only the
	// tip that none are left.
	for (let i = 0; i < 3; i++) await tap("body/shelf/top/fresh");
	expect([fresh.mock.calls.length, first.getChildByName("sold")!.active]).toEqual([2, false]);
	expect(tip).toHaveBeenLastCalledWith("alchemy_fresh_none");
});
