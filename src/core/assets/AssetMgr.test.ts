/*
 * Checks how assets are fetched, shared, read back and released, with the records of `CacheMgr` as
 * witness. A test asks for a path, lets a frame pass with `settle` or awaits the promise, and then
 * looks at the record, the asset's validity or the number of fetches. Bundles and log are set up
 * anew before each test, while the manager itself is one shared instance. Remote files come from a
 * stubbed `loadRemote` that answers in a microtask, so requests made together overlap.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import {
	type Asset,
	assets,
	type Bundle,
	JsonAsset,
	SkeletonData,
	SpriteFrame,
	TextAsset,
	Texture,
} from "../../engine";
import { captureLog, startTestGame, type TestGame } from "../testing";
import { AssetMgr } from "./AssetMgr";
import { type CacheInfo, CacheStatus } from "./AssetRes";
import { BundleMgr } from "./BundleMgr";
import { CacheMgr } from "./CacheMgr";

let game: TestGame;
let bundle: Bundle;
let log: string[];

beforeEach(async () => {
	// A function, so each path gets a frame of its own and freeing one leaves the other valid.
	const frame = () => SpriteFrame.ofTexture(new Texture("", 8, 8));
	game = await startTestGame({
		bundles: {
			Game: {
				"Texts/a": "text a",
				"Icons/coin": frame(),
				"Icons/gem": frame(),
				"Rigs/hero": new SkeletonData({}),
			},
		},
	});
	bundle = assets.getBundle("Game")!;
	// Taken after the start, so that whole-log comparisons see just what the test itself causes.
	log = captureLog();
});

const mgr = AssetMgr.Instance;
/**
 * One frame is enough for the test bundle to answer the fetches under way.
 */
const settle = () => game.run(1 / 60);
const recordOf = (path: string) => CacheMgr.Instance.get("Game", path);

describe("a request", () => {
	it("fetches a path once for all who ask, and answers them in order", async () => {
		const fetch = vi.spyOn(bundle, "load");
		const answers: [string, CacheInfo][] = [];
		for (const who of ["first", "second"]) {
			mgr.load("Game", "Texts/a", TextAsset, null, (cache) => answers.push([who, cache]));
		}
		// Still empty: a fetched path is answered in a later frame, whereas the third request
		// below finds the record loaded and is answered inside the call.
		expect(answers).toEqual([]);
		await settle();
		mgr.load("Game", "Texts/a", TextAsset, null, (cache) => answers.push(["later", cache]));
		expect(answers.map(([who]) => who)).toEqual(["first", "second", "later"]);
		expect(new Set(answers.map(([, cache]) => cache)).size).toBe(1);
		expect(answers[0][1].assetOf(TextAsset)?.text).toBe("text a");
		expect(fetch).toHaveBeenCalledTimes(1);
	});

	it("leaves no record of a failure, so that the next one tries again", async () => {
		// The failed record is forgotten before its handlers run, so a new request would find none
		// and fetch again.
		await expect(mgr.loadPrefabAsync("Game", "Views/missing")).rejects.toThrow("加载prefab : Views/missing 失败");
		expect(recordOf("Views/missing")).toBeNull();
		// `loadAsync` resolves even on failure, with a record that has no assets; the helpers for
		// one kind turn that into an error.
		const other = await mgr.loadAsync("Other", "Texts/a", TextAsset);
		expect(other.assets).toBeNull();
		expect(log).toContain("加载资源失败: Texts/a reason: Other 未加载,请先加载");
	});

	it("answers everybody, whoever throws", async () => {
		const answers: string[] = [];
		// The handlers run before the record is marked as loaded. If this error escaped, the
		// second caller would get no answer and the record would stay unfinished.
		mgr.load("Game", "Texts/a", TextAsset, null, () => {
			throw new Error("a broken view");
		});
		mgr.load("Game", "Texts/a", TextAsset, null, () => answers.push("second"));
		await settle();
		expect(answers).toEqual(["second"]);
		expect(recordOf("Texts/a")?.isLoaded).toBe(true);
	});

	it("refuses a path that is loaded as something else", async () => {
		await mgr.loadAsync("Game", "Texts/a", TextAsset);
		// The loaded record is found by path alone, without a second fetch, but `assetOf` gives
		// nothing for a kind it doesn't hold, and that becomes the refusal.
		await expect(mgr.loadSpriteFrame("Game", "Texts/a")).rejects.toThrow("加载spriteframe : Texts/a 失败");
	});
});

describe("reading back", () => {
	it("gives loaded frames and rigs in the same frame, and never loads", async () => {
		expect(mgr.getSpriteFrame("Game", "Icons/coin")).toBeNull();
		// A missing frame is logged but a missing rig is not, so this comparison comes before
		// `getSkeleton` is tried.
		expect(log).toEqual(["Can't find spriteFrame. bundle: Game url:Icons/coin"]);
		const frame = await mgr.loadSpriteFrame("Game", "Icons/coin");
		expect(mgr.getSpriteFrame("Game", "Icons/coin")).toBe(frame);
		expect(mgr.getSkeleton("Game", "Rigs", "hero")).toBeNull();
		expect(await mgr.loadSkeleton("Game", "Rigs", "")).toBeNull();
		expect(await mgr.loadSkeleton("Game", "Rigs", "hero")).toBe(mgr.getSkeleton("Game", "Rigs", "hero"));
	});

	it("finds the elements of a directory after one fetch", async () => {
		const fetch = vi.spyOn(bundle, "loadDir");
		const names = ["coin", "gem", "missing"];
		const found: (Asset | null)[] = [];
		// Awaited one by one: the first call stores each element under a key such as
		// `Icons/_dir_coin`, where "gem" is then found. "missing" has no such key and asks for the
		// directory again, but its record is already loaded, so the count stays at one.
		for (const name of names) found.push(await mgr.getDirAssetAsync("Game", "Icons", name, SpriteFrame));
		expect(found.map((asset) => asset?.name)).toEqual(["coin", "gem", undefined]);
		expect(fetch).toHaveBeenCalledTimes(1);
	});
});

describe("a release", () => {
	it("frees an asset with its last reference, even when nobody ever counted one", async () => {
		const unowned = await mgr.loadSpriteFrame("Game", "Icons/coin");
		// Two references need two releases: the first leaves one and the frame stays valid, the
		// second frees it. The coin has none and goes with its first release.
		const shared = (await mgr.loadSpriteFrame("Game", "Icons/gem")).addRef().addRef();
		for (const path of ["Icons/coin", "Icons/gem"]) mgr.releaseBundleRes("Game", path);
		expect([unowned.isValid, shared.isValid]).toEqual([false, true]);
		mgr.releaseBundleRes("Game", "Icons/gem");
		expect(shared.isValid).toBe(false);
		expect(recordOf("Icons/gem")).toBeNull();
	});

	it("during a fetch waits for its end, and is taken back by the next request", async () => {
		// Both calls happen in one frame, so the release meets a record that isn't loaded and can
		// only mark it.
		const pending = (path: string) => {
			mgr.load("Game", path, SpriteFrame, null, () => {});
			mgr.releaseBundleRes("Game", path);
		};
		pending("Icons/coin");
		pending("Icons/gem");
		expect(recordOf("Icons/coin")?.status).toBe(CacheStatus.WAITTING_FOR_RELEASE);
		// Sets the status back to loading, so the end of the fetch finds no release waiting for
		// the gem, while the coin is freed right after its handlers have run.
		mgr.load("Game", "Icons/gem", SpriteFrame, null, () => {});
		await settle();
		expect(recordOf("Icons/coin")).toBeNull();
		expect(recordOf("Icons/gem")?.status).toBe(CacheStatus.Loaded);
	});

	it("spares pinned assets until their bundle goes", async () => {
		const frame = await mgr.loadSpriteFrame("Game", "Icons/coin");
		mgr.addPersistAsset("Icons/coin", "Game");
		// A pinned record gives back no reference, so repeated releases leave its count untouched.
		for (let i = 0; i < 3; i++) mgr.releaseBundleRes("Game", "Icons/coin");
		expect(frame.isValid).toBe(true);
		mgr.releaseBundleAllRes("Game");
		expect(frame.isValid).toBe(false);
		expect(recordOf("Icons/coin")).toBeNull();
	});

	it("forgets what was freed behind the cache's back", async () => {
		(await mgr.loadSpriteFrame("Game", "Icons/coin")).free();
		expect(recordOf("Icons/coin")).toBeNull();
	});
});

it("keeps the engine's bundles when it forgets the others", async () => {
	// Holds just the members this test needs; the cast to `never` lets it pass as a full bundle
	// source.
	const empty = { paths: [], kindsAt: () => [], hasScene: () => false } as never;
	for (const name of ["resources", "Extra"]) assets.addBundle(name, empty);
	// The list names what to keep: "Extra" goes, while "resources" stays without being named.
	BundleMgr.Instance.removeLoadedBundle(["Game"]);
	expect(assets.bundles.map(({ name }) => name)).toEqual(["Game", "resources"]);
	vi.spyOn(assets.source, "readText").mockRejectedValueOnce(new Error("offline"));
	expect(await BundleMgr.Instance.loadBundleAsync("Nowhere")).toBeNull();
});

it("downloads a file from outside once, and again after a failure", async () => {
	const texture = new Texture("", 4, 4);
	// One answer per download: the first fails, the second brings the texture. Four requests made
	// in two pairs must therefore come to two downloads.
	const answers = [null, texture];
	const download = vi.spyOn(assets, "loadRemote").mockImplementation((_url, _kind, done) => {
		const asset = answers.shift() as never;
		// Answering later, not within the call, lets the second request of a pair join the first.
		queueMicrotask(() => done(asset ? null : new Error("offline"), asset));
	});
	const both = () => Promise.all([mgr.loadRemoteImage("a.png"), mgr.loadRemoteImage("a.png")]);
	expect(await both()).toEqual([null, null]);
	const [frame, same] = await both();
	expect(frame?.texture).toBe(texture);
	expect(same).toBe(frame);
	expect(download).toHaveBeenCalledTimes(2);
	expect(await mgr.loadRemoteImage("")).toBeNull();
	download.mockRestore();
});

it("puts a rig together from its files, and says which one is missing", async () => {
	// The atlas is missing at first and is added between the attempts; the stub reads this object
	// at each download, so it sees the change.
	const files: Record<string, Asset> = {
		"imps/imp.png": new Texture("", 4, 4),
		"imps/imp.json": new JsonAsset({ armature: [{ name: "imp", animation: [{ name: "walk", duration: 24 }] }] }),
	};
	const download = vi.spyOn(assets, "loadRemote").mockImplementation((url, _kind, done) => {
		queueMicrotask(() => done(files[url] ? null : new Error("offline"), (files[url] ?? null) as never));
	});
	const load = () => mgr.loadRemoteSkeleton("imps", "imp");
	await expect(load()).rejects.toThrow("加载动画data: imps/imp.atlas 失败");
	files["imps/imp.atlas"] = new TextAsset("{}");
	const [imp, same] = await Promise.all([load(), load()]);
	// A duration of 24 in the file comes out as a clip length of 1. Both callers share one rig.
	expect([imp?.name, imp?.clipLength("walk"), same === imp]).toEqual(["imps/imp", 1, true]);
	// Three files, four downloads: the atlas is fetched again after its failure, and the picture
	// and the data just once each.
	expect(download).toHaveBeenCalledTimes(4);
	download.mockRestore();
});
