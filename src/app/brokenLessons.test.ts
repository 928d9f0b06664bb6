import { expect, it } from "vitest";
import { ASSET_TYPE } from "../core";
import { touch } from "../engine";
import { attendLessons, findHand, startAgain } from "./guidedPlayer";

it("every lesson leads to its end though the game ends behind each step, and pays once", async () => {
	const taught = await attendLessons(async (game) => {
		touch.tap(findHand()!);
		await startAgain(game);
	});
	expect(taught).toEqual({ open: [], unseen: [], presents: [ASSET_TYPE.ToyCoin, ASSET_TYPE.ToyChip] });
}, 120_000);
