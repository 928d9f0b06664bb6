import { expect, it } from "vitest";
import { touch } from "../engine";
import { ALL_TAUGHT, attendLessons, findHand, startAgain } from "./guidedPlayer";

it("every lesson leads to its end though the game ends behind each step, and pays once", async () => {
	const taught = await attendLessons(async (game) => {
		touch.tap(findHand()!);
		await startAgain(game);
	});
	expect(taught).toEqual(ALL_TAUGHT);
}, 120_000);
