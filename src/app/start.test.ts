/*
 * Launches the whole game over test contents and a stubbed host, and checks where that ends: in
 * the game scene, or in the launch scene with a failure shown. Each test gets a new host; start()
 * then launches, captures the log and runs two seconds. Tests that must step in before the first
 * frames call launchTestGame themselves, and startNextTime launches once more within the same
 * test. A watch on the constants, laid before the imports, gathers early reads for one of the
 * tests.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { GlobalEvent, LocalStorage, MgrBase, Tools } from "../core";
import { captureLog, type TestGame } from "../core/testing";
import {
	appEvents,
	componentClass,
	componentName,
	director,
	globalEvents,
	loop,
	services,
	storage,
	touch,
} from "../engine";
import { AnalyticsManager, ChannelManager, ChannelType } from "../platform";
import { QmSdk } from "../platform/channels";
import { ConstCfg } from "../tables";
import { LaunchEvent } from "./LaunchEvent";
import { MANAGERS } from "./Mgrs";
import { Transition } from "./Transition";
import { blankContents, launchTestGame } from "./testing";
import { HallUpdate } from "./update/HallUpdate";
import { launchAgain } from "./wholeGame";

/** Notes who reads a constant before the table "const" has had its say: he would keep the built-in number for ever. */
const watch = await vi.hoisted(async () => {
	// Hoisted code runs ahead of the static imports, so the getters are in place before the
	// modules imported above can read a constant. A static import of GameConst would come too late
	// for that.
	const { GameConst } = await import("../core/const/GameConst");
	const watch = { isOver: false, early: new Set<string>() };
	for (const [name, value] of Object.entries(GameConst)) {
		const get = () => {
			if (!watch.isOver) watch.early.add(name);
			return value;
		};
		// The first assignment turns the accessor into a plain property, so later reads of that
		// constant get the new value and are no longer noted.
		const set = (now: unknown) => Object.defineProperty(GameConst, name, { value: now, writable: true });
		Object.defineProperty(GameConst, name, { configurable: true, enumerable: true, get, set });
	}
	return watch;
});
const { loaded } = ConstCfg.prototype;
ConstCfg.prototype.loaded = function (this: ConstCfg) {
	// Set before the original runs, so that what `loaded` itself reads doesn't count as early.
	watch.isOver = true;
	loaded.call(this);
};

const DAY = 24 * 3600;

let game: TestGame;
let log: string[];

/**
 * A function, so that the rejected promise only comes into being when the host is asked, and
 * whoever asked has to deal with it.
 */
const refuse = () => Promise.reject(new Error("refused"));
const startFailure = vi.fn();

/** A host that keeps the player's data and offers nothing else. */
function makeHost() {
	// Lives as long as this host: starts within one test share it, and the next test begins with
	// an empty one. Reading hands out a copy, and writing merges key by key.
	const cloud: Record<string, unknown> = {};
	return {
		getSupportedAPIs: () => [],
		canCreateShortcutAsync: async () => false,
		player: {
			getDataAsync: async () => ({ ...cloud }),
			setDataAsync: async (record: object) => void Object.assign(cloud, record),
			canSubscribeBotAsync: async () => false,
		},
	};
}

beforeEach(() => {
	startFailure.mockClear();
	vi.stubGlobal("VxSdk", makeHost());
	vi.stubGlobal("showStartFailure", startFailure);
});
afterEach(() => vi.unstubAllGlobals());

async function start(contents = blankContents()): Promise<void> {
	game = await launchTestGame(contents);
	// Captured before the first frames run, so the log holds what the start itself writes.
	log = captureLog();
	await game.run(2);
}

async function startNextTime(): Promise<void> {
	launchAgain();
	await game.run(2);
}

describe("a start", () => {
	it("ends in the game scene, with every manager there, and without a complaint in the log", async () => {
		await start();
		expect(director.sceneName).toBe("Game");
		expect(director.find("Canvas/game/priority2")).not.toBeNull();
		for (const name of MANAGERS) expect(director.find("App")!.getComponent(name), name).not.toBeNull();
		expect(Transition.Instance.loading).toBe(false);
		expect(startFailure).not.toHaveBeenCalled();
		// The line about the channel is the only one allowed; a missing asset or one more line in
		// the log makes this fail.
		expect([...game.missing(), ...log]).toEqual([`channelType is ${ChannelType.FACEBOOK}`]);
	});

	it("covers the game until it has been drawn: a tap that comes before is meant for nothing there", async () => {
		const covers: unknown[] = [];
		const look = () => covers.push(director.find("App/loading")?.activeInHierarchy);
		game = await launchTestGame();
		globalEvents.once(LaunchEvent.Launched, look);
		await game.run(2);
		look();
		// At the Launched event the cover is still active. Two seconds in, its node is gone, so
		// `find` gives null and the `?.` makes that undefined.
		expect(covers).toEqual([true, undefined]);
	});

	it("reads no constant before its table is there", () => {
		// Launches nothing itself: it judges what was noted during the imports and in the first
		// start of the tests before it. Run alone, it covers the imports only.
		expect([...watch.early]).toEqual([]);
	});

	it("knows every manager that a room has", () => {
		const modules = import.meta.glob(["../**/Mgr*.ts", "!../**/*.test.ts"], { eager: true });
		const classes = Object.values(modules).flatMap((module) => Object.values(module as object) as unknown[]);
		const managers = classes.filter((kind) => typeof kind === "function" && kind.prototype instanceof MgrBase);
		const names = managers.map((kind) => componentName(kind as typeof MgrBase)).filter(componentClass); // not the abstract ones
		const unknown = names.filter((name) => !(MANAGERS as readonly string[]).includes(name));
		// Each name becomes a sentence, so that a failure tells what to do.
		expect(unknown.map((name) => `${name} never starts: enter it in MANAGERS`)).toEqual([]);
	});

	it("counts starts and days", async () => {
		const counted = () => ["firstBegin", "openNum", "playDays"].map((key) => LocalStorage.getItem(key));
		await start();
		expect(counted()).toEqual([false, 1, 1]);
		await startNextTime();
		expect(counted()).toEqual([false, 2, 1]);
		// DAY is in seconds and the game clock in milliseconds. One day on, the date differs from
		// that of the last login, so playDays goes from 1 to 2, whereas the second start on the
		// same day left it at 1.
		Tools.serverTime += DAY * 1000;
		await startNextTime();
		expect(counted()).toEqual([false, 3, 2]);
	});

	it.each([
		["true", 30],
		["false", 60],
		[null, 60],
	])('runs with "low-battery" %j at %i frames per second', async (choice, frameRate) => {
		game = await launchTestGame();
		// Has to be stored before the first frames run, which is why this test doesn't use
		// start(). With null nothing is stored, and the default of 60 shows.
		if (choice) storage.setItem("low-battery", choice);
		await game.run(2);
		expect(loop.frameRate).toBe(frameRate);
		expect(touch.multiTouch).toBe(false);
	});

	it("tells where the screen is touched, seen from its middle, and once for two quick taps", async () => {
		await start();
		const heard = vi.fn();
		globalEvents.on(GlobalEvent.TouchScreen, heard);
		// No frame runs between these touches. The second at the same place goes unheard, but the
		// third, at another place, is heard although it comes just as soon.
		for (let tap = 0; tap < 2; tap++) {
			touch.begin(1, 0, 0);
			touch.end(1);
		}
		touch.begin(1, 40, -60);
		expect(heard.mock.calls.map(([point]) => point)).toEqual([
			{ x: 0, y: 0 },
			{ x: 40, y: -60 },
		]);
	});
});

describe("the game clock", () => {
	beforeEach(() => start());

	it("catches up with the device's when the game is shown again, never back, and managers hear of it afterwards", () => {
		const before = Tools.GetNowTime();
		const clock = services.now;
		const passed: string[] = [];
		// Notes the game clock in whole seconds since `before`; rounding swallows the few
		// milliseconds that the test itself takes.
		const note = (name: string) => () => passed.push(`${name} ${Math.round((Tools.GetNowTime() - before) / 1000)}`);
		for (const name of ["game-pause", "game-resume"]) appEvents.on(name, note(name));
		for (const seconds of [600, -DAY]) {
			game.hide();
			// Both offsets count from the original clock, so they don't add up. The first round
			// moves the game from 0 to 600 seconds. In the second the device is a day behind, and
			// the game stays at 600.
			services.now = () => clock() + seconds * 1000;
			game.show();
		}
		expect(passed).toEqual(["game-pause 0", "game-resume 600", "game-pause 600", "game-resume 600"]);
	});

	it("counts frames", () => {
		const before = Tools.GetNowTime();
		loop.step(0.016);
		expect(Tools.GetNowTime() - before).toBeCloseTo(16);
	});
});

it.each([
	["who plays", { player: { ...makeHost().player, getASIDAsync: refuse } }],
	["a shortcut", { canCreateShortcutAsync: refuse }],
	["a subscription", { player: { ...makeHost().player, canSubscribeBotAsync: refuse } }],
	["the save", { player: { ...makeHost().player, getDataAsync: refuse, setDataAsync: refuse } }],
	["anything at all", { canCreateShortcutAsync: () => new Promise(() => {}) }],
])("a host that refuses %s does not keep the game from running and resuming", async (_, refusal) => {
	// The spread replaces `player` as a whole, which is why the cases above repeat the other
	// methods of a player.
	vi.stubGlobal("VxSdk", { ...makeHost(), ...refusal });
	await start();
	expect(director.sceneName).toBe("Game");
	expect(loop.frameRate).toBe(60);
	const resumed = vi.fn();
	appEvents.on("game-resume", resumed);
	game.hide();
	game.show();
	expect(resumed).toHaveBeenCalledOnce();
});

it("as a mini-game keeps the screen on, learns once who plays, and remembers whom it may write to", async () => {
	// Answers at once, within the call, with the code that the server is then asked about.
	const login = vi.fn(({ success }) => success({ code: "code-1" }));
	const setKeepScreenOn = vi.fn();
	vi.stubGlobal("wx", { login, setKeepScreenOn });
	vi.spyOn(ChannelManager, "getChannelType").mockReturnValue(ChannelType.WECHAT);
	vi.spyOn(ChannelManager, "isMiniGame").mockReturnValue(true);
	const askServer = vi.spyOn(QmSdk.instance, "getPlayerOpenId").mockResolvedValue("open-1");
	await start();
	expect(director.sceneName).toBe("Game");
	expect(setKeepScreenOn).toHaveBeenCalledWith({ keepScreenOn: true });
	expect(askServer).toHaveBeenCalledExactlyOnceWith("code-1");
	expect(storage.getItem("userOpenId")).toBe("open-1");
	expect(LocalStorage.getItem("subscribeData")).toBe("{}");
	await startNextTime();
	// The second start finds the id that the first one stored, so it doesn't log in again.
	expect(login).toHaveBeenCalledOnce();
	// The hook after each test only takes back stubbed globals; the spies on the channel would
	// otherwise reach into the tests that follow.
	vi.restoreAllMocks();
});

describe("a start that fails", () => {
	it.each([
		["bundle", "Game", /bundle "Game"/],
		["scene", "Game/Game", /scene "Game"/],
		["skeleton", "Game/Spines/Effects/effects", /effects/],
		["prefab", "Game/UI/UIPrefabs/ItemContent", /ItemContent/],
		["table", "Game/Cfgs/level", /MgrCfg .*"level"/],
	])("for want of a %s says so and lets the player try again", async (_, path, reason) => {
		const contents = blankContents();
		// "Game/Cfgs/level" becomes the bundle "Game" and the path "Cfgs/level" in it. Plain
		// "Game" leaves no rest, and the whole bundle is taken away.
		const [bundle, ...rest] = path.split("/");
		if (rest.length) delete contents[bundle!]![rest.join("/")];
		else delete contents[bundle!];
		await start(contents);
		expect(startFailure).toHaveBeenCalledOnce();
		expect(startFailure.mock.lastCall![0]).toMatch(reason);
		expect(log.join("\n")).toMatch(reason);
		expect(director.sceneName).toBe("Splash");
		expect(Transition.Instance.loading).toBe(false);
		expect(director.find("App/loading")).toBeNull();
	});

	it.each(["load", "initLoadData"] as const)("in a manager's `%s` names it and goes no further", async (step) => {
		// Works only as long as MgrShare has its turn after MgrMine: that it is never reached
		// shows that the start stopped.
		const [broken, later] = ["MgrMine", "MgrShare"].map((name) => componentClass(name)!.prototype as MgrBase);
		const refused = vi.spyOn(broken!, step).mockImplementation(() => {
			throw new Error("no grid");
		});
		const reached = vi.spyOn(later!, step).mockReturnValue();
		await start();
		// Restored before the expectations, so that a failing one doesn't leave MgrMine broken for
		// later tests.
		refused.mockRestore();
		expect(startFailure.mock.lastCall![0]).toMatch(/MgrMine.*no grid/);
		expect(reached).not.toHaveBeenCalled();
		reached.mockRestore();
		expect(director.sceneName).toBe("Splash");
	});

	it("in one of its own steps says so too", async () => {
		const report = vi.spyOn(AnalyticsManager.getInstance(), "reportLoadingStart").mockImplementation(() => {
			throw new Error("no reports today");
		});
		await start();
		report.mockRestore();
		expect(startFailure).toHaveBeenCalledExactlyOnceWith("no reports today");
	});

	it.each(["loading", "Waiting", "ToastView", "GlobalNotify", "language/json/en"])(
		'goes on without "%s"',
		async (path) => {
			const contents = blankContents();
			delete contents.resources![path];
			await start(contents);
			expect(director.sceneName).toBe("Game");
			expect(startFailure).not.toHaveBeenCalled();
			// The start goes on, but the log still has to name what was missing.
			expect(log.join("\n")).toContain(path);
		},
	);
});

describe("a restart", () => {
	it("runs the whole start again, any number of times, and leaves nothing behind", async () => {
		// Without a start time reportLoadingTime returns early, and the lines "enter use time"
		// counted below would not be written.
		vi.stubGlobal("fb", { startTime: 1 });
		await start();
		const counters = [];
		const roots = new Set<unknown>();
		for (let round = 0; round < 3; round++) {
			globalEvents.emit(GlobalEvent.Restart);
			await game.run(3);
			expect(director.sceneName).toBe("Game");
			roots.add(director.find("App"));
			counters.push(game.counters());
		}
		expect(roots.size).toBe(3);
		// Compares the third restart with the first, not with the launch: anything that piled up
		// per round would show as a difference.
		expect(counters[2]).toEqual(counters[0]);
		// One launch and three restarts make 4, and each of them wrote its loading time once.
		expect(LocalStorage.getItem("openNum")).toBe(4);
		expect(log.filter((line) => line.startsWith("enter use time"))).toHaveLength(4);
		expect(startFailure).not.toHaveBeenCalled();
	});

	it("lets nobody of the scene that it leaves go on", async () => {
		await start();
		const layer = director.find("Canvas/game")!;
		globalEvents.emit(GlobalEvent.Restart);
		await game.run(0.02);
		// The layer was fetched before the restart. It may be destroyed or merely inactive by now;
		// either way it no longer runs.
		expect(layer.isValid && layer.activeInHierarchy).toBe(false);
		await game.run(2);
	});

	it("leads out of the scene of an update", async () => {
		await start();
		// Keeps the update scene from beginning a real update; the test reports its end by hand
		// instead.
		vi.spyOn(HallUpdate.Instance, "start").mockImplementation(() => {});
		Transition.loadMainScene("Update");
		await game.run(1);
		expect(director.sceneName).toBe("Update");
		HallUpdate.Instance.onUpdateFinished();
		await game.run(3);
		expect(director.sceneName).toBe("Game");
	});

	it("asked for during a scene switch waits for its end", async () => {
		game = await launchTestGame();
		// Steps in small bits to catch the moment when the first scene switch is under way.
		while (!Transition.Instance.loading) await game.run(0.02);
		globalEvents.emit(GlobalEvent.Restart);
		await game.run(4);
		expect(director.sceneName).toBe("Game");
		// The first start was counted before the restart that had waited counted its own, hence 2.
		expect(LocalStorage.getItem("openNum")).toBe(2);
	});
});
