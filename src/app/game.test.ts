/*
 * Starts the whole game, restarts its fight five times and checks that the counters settle and
 * that nothing unusual was logged.
 */
import { expect, it, vi } from "vitest";
import { BATTLE_STATUS, BattleWorld } from "../battle";
import { GlobalEvent } from "../core";
import { captureLog } from "../core/testing";
import { director, globalEvents, services } from "../engine";
import { seededRandom } from "../engine/testing";
import { startWholeGame } from "./wholeGame";

it("the game with all its content starts, fights and starts again, and leaves nothing behind", async () => {
	const startFailure = vi.fn();
	vi.stubGlobal("showStartFailure", startFailure);
	vi.stubGlobal("fb", { startTime: 1 });
	let log: string[] = [];
	const game = await startWholeGame({}, () => {
		log = captureLog();
	});
	expect(director.sceneName).toBe("Game");
	expect(BattleWorld.Instance.battleStatus).toBe(BATTLE_STATUS.Battle);
	// The first round is left out as a warm-up. The second is the measure, and one of the last
	// three has to match it exactly.
	const counters = [];
	for (let round = 0; round < 5; round++) {
		services.random = seededRandom(1); // the same fight in each round
		globalEvents.emit(GlobalEvent.Restart);
		await game.run(8);
		counters.push(game.counters());
	}
	// A blow or a coin more may be in the air, but what is left behind never goes away.
	expect(counters.slice(2)).toContainEqual(counters[1]);
	const usual = [/^channelType is/, /^签到未解锁/, /^enter use time/].map((line) => expect.stringMatching(line));
	// The measured time differs from run to run, so it is cut off before the set merges equal
	// lines.
	const lines = new Set(log.map((line) => line.replace(/(?<=enter use time).*/, "")));
	// Missing assets and start failures join the list, so a single one breaks the equality.
	expect([...lines, ...game.missing(), ...startFailure.mock.calls]).toEqual(usual);
	vi.unstubAllGlobals();
});
