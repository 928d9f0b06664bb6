/*
 * Checks the lessons in the running game from three sides: that they all come to their end, that a
 * player's own progress spares him lessons, and that a slow reader's first fight doesn't get ahead
 * of him. The first two rely on the helpers for guided players; the last does its own tapping,
 * second by second, to control how slowly it happens.
 */
import { expect, it } from "vitest";
import { GAME_LEVEL_TYPE, LocalStorage, MgrUi, SpecialGuideEnum, UIPrefabs } from "../core";
import type { TestGame } from "../core/testing";
import { director, touch } from "../engine";
import { GuideMgr } from "../guide";
import { BattleNormal, MgrLevel } from "../modes";
import { ALL_TAUGHT, attendLessons, followHand, goals, startAgain, startRich } from "./guidedPlayer";
import { findHand, startWholeGame } from "./wholeGame";

// Each row is the middle of the test's name and a disturbance that is handed to attendLessons. The
// first does nothing, so both rows must give the same result.
it.each<[string, (game: TestGame) => Promise<void>]>([
	["in peace", async () => {}],
	[
		"while popups come in between",
		async (game) => {
			const popup = await MgrUi.Instance.openViewAsync(UIPrefabs.UISetView);
			await game.run(0.5);
			// While the popup is open the hand has to be gone; it may not point at something
			// underneath.
			expect(findHand()).toBeNull();
			MgrUi.Instance.closeView(popup!);
		},
	],
])(
	"every lesson leads to its end %s, and pays once",
	async (_, disturb) => expect(await attendLessons(disturb)).toEqual(ALL_TAUGHT),
	120_000,
);

it("nobody is taught what he has done by himself", async () => {
	const game = await startRich();
	await followHand(game);
	// He has left his parade for the ring.
	MgrLevel.Instance.addBossLevelCompleteCount(GAME_LEVEL_TYPE.LegionRush, 1);
	// Wipes both stored lists before the restart, so what he knows has to be judged by his
	// progress.
	for (const key of ["specialGuideData", "wantedGuides"]) LocalStorage.setItem(key, "[]");
	await startAgain(game);
	const shown = await followHand(game);
	// Nobody knows whether he has seen these.
	const { TouchCombineButton, TouchAlchemyShop } = SpecialGuideEnum;
	// Filtering goals() keeps its order, whatever the order in which the steps were shown.
	expect(goals().filter((step) => shown.has(step))).toEqual([TouchCombineButton, TouchAlchemyShop]);
}, 60_000);

it("nobody's fight reaches its boss behind the mask, however long he reads", async () => {
	const game = await startWholeGame();
	const overlay = director.find("App/GuideUI")!;
	const met = [];
	for (let seconds = 1; !GuideMgr.instance.isEnd() && seconds < 600; seconds++) {
		await game.run(1);
		const story = director.find("App/GuideTextUI")!;
		// A story is tapped away each second, but the hand is obeyed only at seconds 60, 120 and
		// so on, which leaves the fight plenty of time to run ahead.
		const hand = findHand();
		if (story.active) touch.tap(story);
		else if (hand && seconds % 60 === 0) touch.tap(hand);
		if (BattleNormal.Instance.bossWave) met.push(overlay.active && overlay.getChildByName("mask")!.active);
	}
	// The set must hold exactly false: an empty one would mean that no boss wave was ever met, and
	// a true that one came behind the mask.
	expect([GuideMgr.instance.isEnd(), new Set(met)]).toEqual([true, new Set([false])]);
}, 60_000);
