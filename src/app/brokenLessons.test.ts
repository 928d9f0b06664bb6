import { expect, it } from "vitest";
import { touch } from "../engine";
import { ALL_TAUGHT, attendLessons, startAgain } from "./guidedPlayer";
import { findHand } from "./wholeGame";

/** It starts the game a hundred times: half a minute's work, and some minutes of a machine that has a lot to do besides. */
const PATIENCE = 600_000;

it(
	"every lesson leads to its end though the game ends behind each step, and pays once",
	async () => {
		const taught = await attendLessons(async (game) => {
			touch.tap(findHand()!);
			await startAgain(game);
		});
		expect(taught).toEqual(ALL_TAUGHT);
	},
	PATIENCE,
);
