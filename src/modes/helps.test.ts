/*
 * Follows the help for the gate through a player's progress, and checks which way it shows after
 * each step. Two imports serve only their effects: the list registers the dungeons, and helps sets
 * helps.gate.
 */
import { expect, it } from "vitest";
import { GAME_LEVEL_TYPE, WAYS } from "../core";
import { MgrAds } from "../platform";
import { helps } from "../player";
import { startTestPlayer } from "../player/testing";
import { MgrLevel } from "./levels/MgrLevel";
import "./dungeons/list";
import "./helps";

const { BossRush } = GAME_LEVEL_TYPE;

it("the hand leads to a difficulty of the gate that is sure, and on to the next one as soon as the player has outgrown it", async () => {
	const game = await startTestPlayer({
		tables: {
			level: { 1: { multiAttack: 10 }, 2: { multiAttack: 50 }, 3: { multiAttack: 90 } },
			goldRush: { 1: { multiAttack: 5 }, 2: { multiAttack: 25 }, 3: { multiAttack: 30 } },
		},
		save: { "user-normal-unlock-level": 2 },
	});
	game.app.addComponent(MgrAds);
	const levels = game.app.addComponent(MgrLevel);
	await levels.loadData();
	const way = () => helps.gate!.way();
	expect(way()).toEqual(WAYS.gate);

	levels.completeBossLevel(BossRush);
	expect(way()).toEqual(WAYS.easierGate); // the second one is new, and too much for him
	levels.setCurDifficulty(BossRush, 1);
	expect(way()).toEqual(WAYS.gate);

	// Level 2 is now beaten, and its 50 is just twice the 25 of the second difficulty, which is
	// enough.
	levels.unlockNormalLevel(3);
	expect(way()).toEqual(WAYS.harderGate);
	levels.setCurDifficulty(BossRush, 2);
	expect(way()).toEqual(WAYS.gate);
	levels.completeBossLevel(BossRush);
	// The third would take 2 × 30 = 60, more than the 50 of the level beaten last.
	expect(way()).toEqual(WAYS.easierGate);
});
