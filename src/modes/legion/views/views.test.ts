/*
 * Plays the parade's views as a player would, by tapping nodes found by path in a running test
 * game. Each test starts in the squad view of LegionRush and checks which views are open, what
 * lies in the bag and which mode runs. The `game.run` calls between taps give views and animations
 * time to finish, so dropping one can make a later lookup fail.
 */
import { afterEach, beforeEach, expect, it, type MockInstance, vi } from "vitest";
import { ASSET_TYPE, GAME_LEVEL_TYPE, LegionUpType, UIPrefabs } from "../../../core";
import type { Label, Node } from "../../../engine";
import { type AdVideoOption, SdkBridge, VideoStatus } from "../../../platform";
import { HeroData, UserData } from "../../../player";
import { HeroCfg, type LegionOffer } from "../../../tables";
import { Toast, type UIHeroListItem } from "../../../ui";
import { MgrLevel } from "../..";
import type { TestCampaign } from "../../testing";
import { MgrLegionRush } from "../MgrLegionRush";
import { bag, SQUAD, startLegion, view } from "../testing";
import type { UILegionPropItem } from "./UILegionPropItem";

const { LegionAddHeroView, LegionSelectPropView, LegionPropDetailView, LegionEndView } = UIPrefabs;
const { LegionRush, Normal } = GAME_LEVEL_TYPE;

let game: TestCampaign;
let tip: MockInstance<typeof Toast.tip>;

beforeEach(async () => {
	game = await startLegion();
	// Silenced and recorded, so that tests can compare the exact list of tips.
	tip = vi.spyOn(Toast, "tip").mockReturnValue(undefined);
	await MgrLevel.Instance.enterBossLevel(LegionRush);
	await game.run(1.5);
});

// Gives `Toast.tip` and `showVideo` back, so that no count carries over into the next test.
afterEach(() => vi.restoreAllMocks());

/**
 * Answers in the order of its arguments, so one comparison covers several views.
 */
const isOpen = (...entries: { readonly url: string }[]) => entries.map((entry) => view(entry) !== null);
const text = (node: Node, path: string) => node.getChildByPath(path)!.getComponent<Label>("Label")!.string;
/**
 * Expects the view to be open and the path to exist; otherwise it throws before any expectation.
 */
const tap = async (entry: { readonly url: string }, path: string) => {
	game.tap(view(entry)!.getChildByPath(path)!);
	await game.run(0.5);
};
const cardOf = (heroId: number) => {
	const cards = view(LegionAddHeroView)!.getChildByPath("panel/heroes/view/content")!.children;
	return cards.find((card) => card.getComponent<UIHeroListItem>("UIHeroListItem")!.heroId === heroId)!;
};
const gifts = () => view(LegionSelectPropView)!.getChildByPath("panel/gifts")!.children;
/**
 * Read afresh at each call, because a refresh replaces the cards.
 */
const offers = () => gifts().map((gift) => gift.getComponent<UILegionPropItem>("UILegionPropItem")!.offer);
/** Makes the first gift one of this kind, and chooses it. */
const choose = async (offer: Partial<LegionOffer>) => {
	// Changes the card's offer in place, which spares the test from depending on the random draw.
	// The view reads this very offer when it enters.
	Object.assign(offers()[0]!, offer);
	game.tap(gifts()[0]!);
	await game.run(0.1);
};

it("lets the squad fill up and thin out", async () => {
	const places = () => text(view(LegionAddHeroView)!, "panel/sizes/count");
	const missing = Object.values(HeroCfg.Instance.cfg).find(({ id }) => !HeroData.Instance.getData(id))!.id;
	// Neither the captain nor a hero the player lacks can be added, so the count stays at 1, the
	// captain alone.
	for (const id of [HeroData.Instance.battleId, missing]) game.tap(cardOf(id));
	expect([HeroData.Instance.battleMembers, places()]).toEqual([[], "1/9"]);
	for (const id of SQUAD) game.tap(cardOf(id));
	expect([HeroData.Instance.battleMembers, places()]).toEqual([SQUAD, "3/9"]);
	// A second tap on a member takes him out again.
	game.tap(cardOf(SQUAD[0]!));
	expect([HeroData.Instance.battleMembers, places()]).toEqual([[SQUAD[1]], "2/9"]);
	const others = Object.values(HeroCfg.Instance.cfg).filter(({ id }) => id !== 41101 && id !== SQUAD[0]);
	// Eight members and the captain fill all 9 places, so the next tap is refused. The list of
	// tips also proves that the earlier taps raised none.
	HeroData.Instance.battleMembers = others.slice(0, 8).map(({ id }) => id);
	game.tap(cardOf(SQUAD[0]!));
	expect([tip.mock.calls, HeroData.Instance.battleMembers.length]).toEqual([[["tip_equip_max"]], 8]);
});

it("leads from the squad through the first gifts into the fight, and home again", async () => {
	await tap(LegionAddHeroView, "panel/enter");
	// No gift is chosen yet, so this brings only the tip and the view stays.
	await tap(LegionSelectPropView, "panel/enter");
	expect(tip.mock.calls).toEqual([["select_join_tip"]]);

	// Reports success at once, which lets the reward be paid without a real video.
	const video = vi.spyOn(SdkBridge, "showVideo").mockImplementation(async (option: AdVideoOption) => {
		option.onSucceed?.();
		return VideoStatus.Success;
	});
	await tap(LegionSelectPropView, "panel/refresh");
	// One video is the limit here: the button is gone after it.
	expect([video.mock.calls.length, view(LegionSelectPropView)!.getChildByPath("panel/refresh")!.active]).toEqual([
		1,
		false,
	]);

	await choose({ upType: LegionUpType.Plimber, propId: 1, upNumValue: 15 });
	await tap(LegionSelectPropView, "panel/enter");
	// Choosing is not yet taking: the bag is still empty while the details are shown.
	expect([isOpen(LegionPropDetailView), bag.length]).toEqual([[true], 0]);
	await tap(LegionPropDetailView, "panel/enter");
	await game.run(1);
	expect(isOpen(LegionAddHeroView, LegionSelectPropView, LegionPropDetailView)).toEqual([false, false, false]);
	// Only now is the ring made and the HeroLegion item spent, and the enemies are there.
	expect([bag.length, UserData.Instance.getItem(ASSET_TYPE.HeroLegion), game.world.enemys.length > 0]).toEqual([
		1,
		"0",
		true,
	]);

	// Goes through a copy, since killing may change the list.
	for (const enemy of [...game.world.enemys]) enemy.kill();
	await game.run(1.5);
	expect(isOpen(LegionSelectPropView)).toEqual([true]);
	// Two of the three entries share `propId` 1; the end view is expected to show 3 lines all the
	// same, so they are not merged.
	Object.assign(bag[0]!, { propData: [1, 2, 1].map((propId) => ({ propId, value: 5 })) });
	await tap(LegionSelectPropView, "panel/exit");
	await game.run(1);
	// Leaving ends the pause, returns to the normal mode and forgets the chosen wave.
	expect([game.world.currGameModeType, game.world.PauseStatus]).toEqual([Normal, false]);
	expect([isOpen(LegionEndView, LegionSelectPropView), MgrLegionRush.Instance.getCurWaveData()]).toEqual([
		[true, false],
		null,
	]);
	const result = view(LegionEndView)!;
	expect(result.getChildByPath("panel/rings/board/lines/view/content")!.children).toHaveLength(3);
	expect(result.getChildByPath("panel/advice")!.active).toBe(false); // there is no easier one
});

it("shows a ring's gift when it has been earned, and then the next ones", async () => {
	await tap(LegionAddHeroView, "panel/enter");
	await choose({ upType: LegionUpType.Ring, propId: 2, upNumValue: 4 });
	await tap(LegionSelectPropView, "panel/enter");
	await game.run(1);
	// Unlike the gift in the test before, a ring's gift is held back until the wave is won.
	expect(bag).toEqual([]);
	for (const enemy of [...game.world.enemys]) enemy.kill();
	await game.run(1.5);
	// The earned gift is shown first; the next choice waits until that view is closed.
	expect([bag[0]!.propData, isOpen(LegionPropDetailView, LegionSelectPropView)]).toEqual([
		[{ propId: 2, value: 4 }],
		[true, false],
	]);
	await tap(LegionPropDetailView, "panel/close");
	const isSeen = () => view(LegionSelectPropView)!.getChildByName("panel")!.opacity > 0;
	await tap(LegionSelectPropView, "panel/ring/info");
	// The choice is hidden behind the preview, not closed: its panel has opacity 0 but the gifts
	// survive, and it reappears afterwards.
	expect([isSeen(), isOpen(LegionPropDetailView)]).toEqual([false, [true]]);
	await tap(LegionPropDetailView, "panel/close");
	expect(isSeen()).toBe(true);
	// Closing a preview must not start the wave, so the game is still paused.
	expect([isOpen(LegionPropDetailView, LegionSelectPropView), game.world.PauseStatus]).toEqual([[false, true], true]);
	expect(offers()).toHaveLength(3);
});

it("sends nobody off whose next ring would have no place", async () => {
	// Three rings fill the bag, so entering brings an alert instead of the gifts.
	for (let ring = 0; ring < 3; ring++) bag.push({ id: ring, originId: 2201, quality: 2, ringLevel: 1, propData: [] });
	await tap(LegionAddHeroView, "panel/enter");
	expect(isOpen(LegionSelectPropView)).toEqual([false]);
	game.tap(game.canvas.children.find(({ name }) => name === "AlertView")!.getChildByPath("panel/buttons/cancel")!);
	await game.run(0.5);
	await tap(LegionAddHeroView, "panel/close");
	await game.run(1);
	// Nothing was fought, so the item is still there, whereas the first test ends up with "0".
	expect([game.world.currGameModeType, UserData.Instance.getItem(ASSET_TYPE.HeroLegion)]).toEqual([Normal, "1"]);
});
