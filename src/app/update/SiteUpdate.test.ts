/*
 * Plays visits to a site that may hold a newer build. The page's newBuild and reload are replaced,
 * so each test decides what the site has, counts the looks at it and sees which build was loaded.
 * The game's clock is moved on by hand with game.run().
 */
import { beforeEach, expect, test } from "vitest";
import { LocalStorage, MgrUi, Stage } from "../../core";
import { captureLog, startTestGame, type TestGame } from "../../core/testing";
import { director, EngineEvent, globalEvents, page, storage } from "../../engine";
import { Alert } from "../../ui/alert";
import alertPrefab from "../../ui/alert/AlertView.prefab";
import { bundlesOf } from "../../ui/testing";
import { SiteUpdate } from "./SiteUpdate";

const QUESTION = "Canvas/AlertView";
const OK = `${QUESTION}/panel/buttons/ok`;
const CROSS = `${QUESTION}/panel/close`;

let game: TestGame;
let update: SiteUpdate;
/** What the site has in place of the running build. */
let build: string | null;
let looks: number;
/** The builds that the page was loaded again for. */
let loaded: (string | undefined)[];

beforeEach(async () => {
	game = await startTestGame({ bundles: bundlesOf([alertPrefab]) });
	await new Promise<void>(Alert.load);
	[build, looks, loaded] = ["next", 0, []];
	page.newBuild = async () => {
		looks++;
		return build;
	};
	page.reload = (named) => void loaded.push(named);
	game.app.addComponent(MgrUi);
	game.scene.name = "Game";
	update = new SiteUpdate();
	update.begin();
	// Gets past the 30 seconds in which a new build loads without a question. The tests below
	// start with a player who is well into the game.
	await game.run(30);
});

const isAsked = () => !!director.find(QUESTION);
const loseFile = () => globalEvents.emit(EngineEvent.FileMissing, "gone.json");
const comeBack = () => {
	game.hide();
	game.show();
};
const answer = async (button: string) => {
	await game.run(1);
	game.tap(button);
	await game.run(1);
};

test.each([
	["before the game shows", "Splash"],
	["in the first seconds of a fight", "Game"],
])("%s, a new build simply loads", async (_, scene) => {
	game.scene.name = scene;
	// Sets the beginning of the visit to now, so the look that follows the missing file still
	// falls within the first 30 seconds.
	update.begin();
	loseFile();
	// The look comes 5 seconds after the first missing file, so 6 are enough.
	await game.run(6);
	expect([isAsked(), loaded]).toEqual([false, ["next"]]);
});

test.each([
	["a file is missing", loseFile],
	["the player comes back to the page", comeBack],
])("when %s, the player is asked in a quiet moment", async (_, happen) => {
	const lesson = {};
	Stage.Instance.enter(lesson);
	happen();
	await game.run(6);
	// The one look found the build. The second, which makes sure the site is still in reach, waits
	// for the quiet moment.
	expect([isAsked(), looks]).toEqual([false, 1]);
	Stage.Instance.leave(lesson);
	await answer(OK);
	expect(loaded).toEqual(["next"]);
});

test("who would rather go on is left alone until the game can't", async () => {
	comeBack();
	await answer(CROSS);
	// The build was already offered, so neither coming back nor a missing file brings the question
	// up again.
	comeBack();
	loseFile();
	await game.run(6);
	expect([isAsked(), loaded]).toEqual([false, []]);

	// rescue() asks regardless of an earlier offer. It isn't awaited, because its promise stays
	// open when the player agrees and the page goes.
	void update.rescue();
	await answer(OK);
	expect(loaded).toEqual(["next"]);
});

test("only missing files of an old build are a reason to load the page again", async () => {
	// With no file reported missing, rescue() gives up without even a look at the site.
	expect([await update.rescue(), looks]).toEqual([false, 0]); // the line is to blame
	build = null;
	loseFile();
	expect(await update.rescue()).toBe(false);
	await game.run(6);
	expect(isAsked()).toBe(false);
});

test("nobody is asked to leave a save behind that the device doesn't keep", async () => {
	captureLog();
	storage.setItem = () => {
		throw new Error("full");
	};
	LocalStorage.setItem("coins", 7);
	comeBack();
	await game.run(2);
	expect(isAsked()).toBe(false);
});
