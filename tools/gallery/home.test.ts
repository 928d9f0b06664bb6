/*
 * Checks that the main screen keeps itself up to date, by letting findOld compare its four parts
 * with those of a game begun anew.
 */
import { expect, it, vi } from "vitest";
import { startAgain, startRich } from "../../src/app/guidedPlayer";
import { BattleWorld } from "../../src/battle";
import { MgrUi } from "../../src/core";
import { director } from "../../src/engine";
import { findOld } from "./stale";

it("the main screen shows after a day and a night what it shows when the game begins anew", async () => {
	vi.spyOn(BattleWorld.prototype, "createEnemys").mockReturnValue(); // nobody pays meanwhile
	const game = await startRich();
	// A function, because findOld looks the nodes up afresh for each comparison.
	const parts = () => ["hud", "leader", "lower", "menu"].map((part) => director.find(`Canvas/game/${part}`)!);
	const restart = async () => {
		await startAgain(game);
		MgrUi.Instance.closeAll();
	};
	expect(await findOld(game, parts, restart)).toEqual([]);
}, 60_000);
