import { expect, it } from "vitest";
import { director, services } from "../engine";
import "./game";
import "./index";
import { launchTestGame } from "./testing";

it("starts", async () => {
	const game = await launchTestGame();
	services.log = console;
	await game.run(2);
	console.log(game.missing());
	expect(director.sceneName).toBe("Game");
	console.log(game.counters());
});
