/*
 * Tests the update from the manager's events up to the bar on the screen and the restart.
 * TestManager stands in for what an installed app brings along: it writes down what it is asked to
 * do and speaks only when a test calls tell(). The variable `manager` holds the one that manage()
 * registered last.
 */
import { beforeEach, expect, test } from "vitest";
import { AppConst, GlobalEvent } from "../../core";
import { captureLog, startTestGame } from "../../core/testing";
import { globalEvents, Label, Node, Sprite } from "../../engine";
import { HALL_DOWNLOAD, HallUpdate } from "./HallUpdate";
import { HallUpdateUI, sizes } from "./HallUpdateUI";
import { HotUpdate, type UpdateReport } from "./HotUpdate";
import {
	AssetManagerCode as Code,
	AssetManagerState as State,
	type UpdateEvent,
	type UpdateManager,
} from "./updateManager";

class TestManager implements UpdateManager {
	/**
	 * Doesn't follow the events; a test that needs another state sets it by hand.
	 */
	state = State.UNCHECKED;
	hasLocalManifest = false;
	onEvent: UpdateManager["onEvent"] = null;
	calls: string[] = [];
	hasFile = () => false;
	loadManifestFile = (file: string) => this.load(file);
	parseManifest = (manifest: string) => this.load(manifest);
	checkUpdate = () => void this.calls.push("check");
	update = () => void this.calls.push("update");
	downloadFailedAssets = () => void this.calls.push("download again");

	tell(code: Code, more: Partial<UpdateEvent> = {}): void {
		const none = { downloadedBytes: 0, totalBytes: 0, downloadedFiles: 0, totalFiles: 0, percent: 0, percentByFile: 0 };
		// Goes nowhere once HotUpdate has taken its listener away, which is how the tests see that
		// a check has ended.
		this.onEvent?.({ code, ...none, ...more });
	}

	private load(what: string): void {
		// Either way of getting a manifest counts. Without one, HotUpdate refuses to check.
		this.hasLocalManifest = true;
		this.calls.push(what);
	}
}

let manager: TestManager;
let restarts = 0;

function manage(update: HotUpdate, name: string): void {
	manager = new TestManager();
	update.assetsManagers.set(name, { name, manager, code: null });
}

beforeEach(async () => {
	await startTestGame({ toleratesErrors: true });
	restarts = 0;
	globalEvents.on(GlobalEvent.Restart, () => restarts++);
	// HallUpdate is a singleton, so the old one is dropped, or its managers and its `updating`
	// flag would reach into the next test.
	HallUpdate.Instance.destroy();
});

test("a check answers once, and only when it has ended", () => {
	const update = new HotUpdate("files");
	const answers: unknown[] = [];
	const check = () => update.start("hall", (...answer) => answers.push(answer));
	check();
	// No manager is registered for "hall" yet, so the answer is there as soon as start() returns.
	expect(answers.pop()).toEqual([Code.ERROR_DOWNLOAD_MANIFEST, State.FAIL_TO_UPDATE]);
	manage(update, "hall");
	check();
	check();
	// The first check is still open and silent; the only answer is the second one's, that a check
	// is under way.
	expect(answers.splice(0)).toEqual([[Code.CHECKING, State.PREDOWNLOAD_VERSION]]);
	manager.tell(Code.UPDATE_PROGRESSION);
	manager.tell(Code.NEW_VERSION_FOUND);
	manager.tell(Code.NEW_VERSION_FOUND);
	// Three events make one answer: progress doesn't end the check, and the second find comes
	// after the listener is gone.
	expect([answers, update.updating]).toEqual([[[Code.NEW_VERSION_FOUND, State.UNCHECKED]], false]);
});

test("a module that was never installed begins with an empty manifest", () => {
	const update = new HotUpdate("files");
	Object.assign(update, { commonHotUpdateUrl: "https://updates.example/app", manifestRoot: "assets" });
	manage(update, "event");
	update.startWithAssetName("event", () => {});
	expect(JSON.parse(manager.calls[0])).toEqual({
		version: "0.0.0",
		packageUrl: "https://updates.example/app/",
		remoteManifestUrl: "https://updates.example/app/assets/project.manifest",
		remoteVersionUrl: "https://updates.example/app/assets/version.manifest",
		assets: {},
		searchPaths: [],
	});
});

function openView(): HallUpdateUI {
	const node = new Node();
	const view = node.addComponent(HallUpdateUI);
	const label = () => new Node().addComponent(Label);
	Object.assign(view, { versionLabel: label(), remoteVersionLabel: label(), progressLabel: label() });
	view.progressSprite = new Node().addComponent(Sprite);
	return view;
}

test("a found version is downloaded, shown and kept, and the game starts again", async () => {
	const game = await startTestGame();
	globalEvents.on(GlobalEvent.Restart, () => restarts++);
	manage(HallUpdate.Instance.hotUpdate, "hall");
	HallUpdate.Instance.remoteVersion = "1.2.0";
	const view = openView();
	// Entering the canvas enables the view, which starts the check. The manager, the version and
	// the labels must therefore be set before.
	game.canvas.addChild(view.node);
	manager.tell(Code.NEW_VERSION_FOUND);
	// The manager has no file of its own, so the path under assets/ is loaded. The find then leads
	// straight on to the update.
	expect(manager.calls).toEqual(["assets/project.manifest", "check", "update"]);
	manager.tell(Code.UPDATE_PROGRESSION, { percent: 0.5, downloadedBytes: 512, totalBytes: 1536 });
	await game.run(0.5);
	// The bar needs five frames to settle on 0.5, and 512 of 1536 bytes is shown in KB because the
	// total passes 1024.
	expect([view.progressSprite.fillRange, view.progressLabel.string]).toEqual([0.5, "正在更新资源.0.5/1.5 KB"]);
	manager.tell(Code.UPDATE_PROGRESSION, { percent: 1, downloadedBytes: 1536, totalBytes: 1536 });
	await game.run(0.5);
	// Its percent is 0, which lowers the target but not the bar.
	manager.tell(Code.UPDATE_PROGRESSION); // it doesn't go back
	await game.run(0.5);
	expect(view.progressSprite.fillRange).toBe(1);
	manager.tell(Code.UPDATE_FINISHED);
	await game.run(0.5);
	// Exactly one restart, since `running` turns false in the frame that asks for it. The version
	// was kept when the finish was reported.
	expect([restarts, AppConst.getVersion(), view.running]).toEqual([1, "1.2.0", false]);
});

test("after a failed update the next check downloads what is missing", () => {
	captureLog();
	const { hotUpdate } = HallUpdate.Instance;
	manage(hotUpdate, "hall");
	HallUpdate.Instance.start();
	manager.tell(Code.NEW_VERSION_FOUND);
	const reports: UpdateReport[] = [];
	globalEvents.on(HALL_DOWNLOAD, (report) => reports.push(report));
	// The state makes the next check choose the download of what failed, while the code below
	// frees `updating` so that this check isn't turned away as busy.
	manager.state = State.FAIL_TO_UPDATE;
	manager.tell(Code.UPDATE_FAILED);
	HallUpdate.Instance.start();
	// No report got through: HallUpdate answers a failure with an alert and returns before it
	// emits.
	expect([manager.calls.at(-1), reports]).toEqual(["download again", []]);
});

// A total of exactly 1024 stays in bytes. One MB of 3 GB is about 0.001 GB, which rounds to 0.
test.each([
	[512, 1024, "512/1024 bytes"],
	[512, 1536, "0.5/1.5 KB"],
	[1024 ** 2, 3 * 1024 ** 3, "0/3 GB"],
])("%d of %d bytes reads %s", (downloaded, total, text) => expect(sizes(downloaded, total)).toBe(text));

// No build id is stored, so the app counts as build 0. Base 5 is then out of reach and the answer
// is false even for 9.0.0; with base 0 only a version above 1.0.1 gives true.
test.each([
	[{ base: 5, hall: "9.0.0" }, false],
	[{ base: 0, hall: "1.0.2" }, true],
	[{ base: 0, hall: "1.0.1" }, false],
])("the server's versions %o mean an update that can be had: %s", ({ base, hall }, isOutdated) => {
	const answers: boolean[] = [];
	HallUpdate.Instance.checkVersion(base, hall, "1.0.1", (answer) => answers.push(answer));
	expect(answers).toEqual([isOutdated]);
});
