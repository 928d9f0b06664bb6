/*
 * Drives alerts through a whole test game: each is opened, given buttons, pressed or taken away,
 * and its callbacks leave their names in `answers`. The hook loads the dialog beforehand, while
 * the last two tests start another game of their own to see what `Alert.open` does without that.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { GlobalEvent } from "../../core";
import { captureLog, startTestGame, type TestGame } from "../../core/testing";
import { assets, director, globalEvents, type Node } from "../../engine";
import { bundlesOf } from "../testing";
import { Alert } from "./Alert";
import alertPrefab from "./AlertView.prefab";

const BUTTONS = "Canvas/AlertView/panel/buttons";
const CROSS = "Canvas/AlertView/panel/close";

let game: TestGame;
let answers: string[];
const answer = (name: string) => () => void answers.push(name);
/**
 * Lists the visible buttons in this fixed order, whatever the order in which they were declared.
 */
const shown = (): string[] =>
	[`${BUTTONS}/ok`, `${BUTTONS}/ad`, `${BUTTONS}/cancel`, CROSS]
		.map((path) => director.find(path) as Node)
		.filter((node) => node.active)
		.map((node) => node.name);

beforeEach(async () => {
	game = await startTestGame({ bundles: bundlesOf([alertPrefab]) });
	answers = [];
	// `load` calls back after a failure too, so this wait ends either way.
	await new Promise<void>(Alert.load);
});

describe("an alert", () => {
	it.each([
		[["close"], []],
		[
			["ok", "cancel"],
			["confirm", "cancel"],
		],
		[
			["ad", "close"],
			["confirmAd", "close"],
		],
	] as const)("shows the buttons %j when asked for %j", async (expected, asked) => {
		const alert = Alert.open("Really?");
		for (const declare of asked) alert[declare]();
		// The buttons are switched on and off just before drawing, so a frame has to pass first.
		await game.run(0.1);
		expect(shown()).toEqual(expected);
	});

	it("calls back once, after it has gone, for the first button that was pressed", async () => {
		const alert = Alert.open("Really?");
		alert.confirm(() => answers.push(director.find("Canvas/AlertView")?.activeInHierarchy ? "ok too early" : "ok"));
		alert.cancel(answer("cancel"));
		await game.run(0.3);
		const [ok, cancel] = ["ok", "cancel"].map((name) => director.find(`${BUTTONS}/${name}`)!);
		ok!.emit("click");
		cancel!.emit("click");
		ok!.emit("click");
		// The press is taken, but its callback waits for "removed", which comes after the closing
		// animation.
		expect(answers).toEqual([]);
		await game.run(0.3);
		expect(answers).toEqual(["ok"]);
	});

	it.each([GlobalEvent.LaunchSceneBefore, GlobalEvent.Restart])('goes without an answer on "%s"', async (event) => {
		Alert.open("Really?").confirm(answer("ok"));
		await game.run(0.3);
		globalEvents.emit(event);
		// Checked without running the game on: these events take the dialog away at once, with no
		// closing animation.
		expect(director.find("Canvas/AlertView")).toBeNull();
		await game.run(0.3);
		expect(answers).toEqual([]);
	});

	it("remembers nothing of its last use", async () => {
		Alert.open("First").confirm(answer("first"));
		await game.run(0.3);
		game.tap(`${BUTTONS}/ok`);
		await game.run(0.3);
		Alert.open("Second");
		await game.run(0.3);
		// The dialog's node is reused, so without `reset` the OK button of the first question
		// would show again.
		expect(shown()).toEqual(["close"]);
		game.tap(CROSS);
		await game.run(0.3);
		expect(answers).toEqual(["first"]);
	});
});

it("loads its dialog when it is asked before the game has", async () => {
	game = await startTestGame({ bundles: bundlesOf([alertPrefab]) });
	const alert = Alert.open("The storage is full", "Oh no");
	alert.confirm(answer("ok"));
	await game.run(0.3);
	game.tap(`${BUTTONS}/ok`);
	await game.run(0.3);
	expect(answers).toEqual(["ok"]);
});

it("gives up, with a word in the log, when there is no dialog to load", async () => {
	game = await startTestGame({ bundles: { Game: {} } });
	const log = captureLog();
	Alert.open("Lost").confirm(answer("ok"));
	await game.run(0.3);
	expect(log.join()).toContain("load AlertView error");
	// The bundle itself did load, so what failed is the prefab in it.
	expect(assets.getBundle("Game")).not.toBeNull();
});
