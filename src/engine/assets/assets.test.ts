/*
 * Runs the asset library against a bundle folder held in memory. `manifest` and `files` describe
 * that folder, and a fresh library with its own source is set up before each test. The source
 * notes the requested addresses and how many texts are being read at once, so tests can check
 * sharing and limits as well as results. `openGame` and `load` turn the callback interface into
 * promises. `files` is not reset between tests, so an entry that one test adds stays for those
 * after it.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { services } from "../services";
import { type Asset, type AssetKind, AudioClip, JsonAsset, SpriteFrame, TextAsset } from "./asset";
import { AssetLibrary } from "./assets";
import type { Bundle } from "./bundle";
import type { BundleManifest } from "./manifest";
import { Prefab } from "./node-data";
import { SkeletonData } from "./skeleton-data";

/**
 * At the manifest's resolution of 2 this gives a width of 80 / 2 = 40 and a raw width of 50. The
 * offsets are (0 + 40 - 50) / 2 = -5 across and (50 - 10 - 20) / 2 = 10 upwards.
 */
const shape = { page: 0, x: 0, y: 0, w: 80, h: 40, rawW: 100, rawH: 100, offX: 0, offY: 10 };
/**
 * Two entries are broken on purpose: `Tables/lost` names a file that `files` lacks, and the tree
 * of `UI/worn` refers to a frame that has no record here.
 */
const manifest: BundleManifest = {
	name: "Game",
	pages: ["page.1.png"],
	resolution: 2,
	assets: {
		"UI/icon": { frame: shape },
		"UI/other": { frame: { ...shape, slice: [1, 2, 3, 4] } },
		"UI/view": { prefab: ["pack.1.json", "view"] },
		"UI/worn": { prefab: ["pack.1.json", "worn"] },
		"Tables/hero": { text: "hero.1.cer" },
		"Tables/mine": { json: ["pack.1.json", "mine"], text: ["pack.1.json", "text"] },
		"Tables/lost": { text: "lost.txt" },
		"Bones/imp": { skeleton: { file: ["pack.1.json", "imp"], atlases: ["pack.1.json", "atlases"], pages: [0] } },
		"Sounds/hit": { audio: { file: "hit.mp3", duration: 1.5 } },
	},
	scenes: { Game: ["pack.1.json", "view"] },
};
/**
 * The reference names no bundle, so it is looked up in the bundle that the tree itself comes from.
 */
const showing = (path: string) => ({
	root: { name: "view", components: [["Sprite", { spriteFrame: { $asset: path, kind: "frame" } }]] },
});
/**
 * The two frame rates differ so that a test can tell which one counts: 45 frames at the armature's
 * 30 last 1.5 seconds, while 24 would give 1.875.
 */
const imp = {
	frameRate: 24,
	armature: [{ name: "imp", frameRate: 30, animation: [{ name: "dead", duration: 45 }, { name: "idle" }] }],
};
/**
 * The `7f` in the name of the config must match the version that `beforeEach` sets, or the bundle
 * is not found.
 */
const files: Record<string, string> = {
	"assets/Game/config.7f.json": JSON.stringify(manifest),
	"assets/Game/pack.1.json": JSON.stringify({
		view: showing("UI/icon"),
		worn: showing("UI/gone"),
		mine: [1],
		text: "t",
		imp,
		atlases: [{}],
	}),
	"assets/Game/hero.1.cer": "heroes",
};

let library: AssetLibrary;
let requests: string[] = [];
let running = 0;
let mostAtOnce = 0;

beforeEach(() => {
	library = new AssetLibrary();
	library.versions = { Game: "7f" };
	[requests, running, mostAtOnce] = [[], 0, 0];
	library.source = {
		async readText(url) {
			requests.push(url);
			mostAtOnce = Math.max(mostAtOnce, ++running);
			// The short wait lets reads overlap; without it `mostAtOnce` could not show how many
			// the downloader lets run together.
			await new Promise((resolve) => setTimeout(resolve, 1));
			// Counted down before the check for a missing file, so that a failed read does not
			// stay in the count.
			running--;
			if (!Object.hasOwn(files, url)) throw new Error(`404 ${url}`);
			return files[url]!;
		},
		async readPicture(url) {
			requests.push(url);
			return { width: 200, height: 100, image: null };
		},
	};
});

function openGame(): Promise<Bundle> {
	return new Promise((resolve, reject) => {
		library.loadBundle("Game", (error, bundle) => (bundle ? resolve(bundle) : reject(error)));
	});
}

function load<T extends Asset>(bundle: Bundle, path: string, kind: AssetKind<T>): Promise<T> {
	return new Promise((resolve, reject) => {
		bundle.load(path, kind, null, (error, asset) => (asset ? resolve(asset) : reject(error)));
	});
}

describe("loading", () => {
	test("reads every kind, from files of their own and from packs, each file once", async () => {
		const game = await openGame();
		// The calls start together, so those that need the same pack or page meet while it is
		// still being read. The suffix `/spriteFrame` is no path in the manifest; the bundle
		// strips it to find `UI/other`.
		const [icon, other, hero, mine, rig, hit] = await Promise.all([
			load(game, "UI/icon", SpriteFrame),
			load(game, "UI/other/spriteFrame", SpriteFrame),
			load(game, "Tables/hero", TextAsset),
			load(game, "Tables/mine", JsonAsset),
			load(game, "Bones/imp", SkeletonData),
			load(game, "Sounds/hit", AudioClip),
		]);
		expect(icon).toMatchObject({ name: "icon", width: 40, height: 20, rawWidth: 50, offsetX: -5, offsetY: 10 });
		expect([other.slice, other.texture === icon.texture]).toEqual([[1, 2, 3, 4], true]);
		expect([hero.text, mine.json]).toEqual(["heroes", [1]]);
		expect([rig.clipLength("dead"), rig.hasClip("run"), rig.clipLength("run")]).toEqual([1.5, false, 0]);
		expect(hit).toMatchObject({ url: "assets/Game/hit.mp3", duration: 1.5 });
		// Sorted, because the order of parallel requests doesn't matter here. The page is
		// requested for the skeleton, not for the frames, and the sound is missing from the list
		// because making a clip reads no file.
		expect(requests.toSorted()).toEqual([
			"assets/Game/config.7f.json",
			"assets/Game/hero.1.cer",
			"assets/Game/pack.1.json",
			"assets/Game/page.1.png",
		]);
	});

	test("never answers before the call returns, also for what is loaded already", async () => {
		const game = await openGame();
		// The first round has to read the file, the second finds the asset already loaded.
		for (let round = 0; round < 2; round++) {
			let answered = false;
			const loading = new Promise<void>((resolve) => {
				game.load("Tables/hero", TextAsset, null, () => {
					answered = true;
					resolve();
				});
			});
			expect(answered).toBe(false);
			await loading;
		}
	});

	test("a folder answers all assets of one kind with progress", async () => {
		const game = await openGame();
		const progress: number[][] = [];
		const names = await new Promise((resolve) => {
			game.loadDir(
				"UI",
				SpriteFrame,
				(done, total) => progress.push([done, total]),
				(_error, frames) => resolve(frames!.map((frame) => frame.name)),
			);
		});
		// Only two of the four paths under `UI` hold frames. The names keep the order of the
		// manifest, whichever load ends first.
		expect(names).toEqual(["icon", "other"]);
		expect(progress).toEqual([
			[1, 2],
			[2, 2],
		]);
	});

	test("the pixels of frames come with a prefab that shows them, or when somebody wants to see them", async () => {
		const game = await openGame();
		const { texture } = await load(game, "UI/icon", SpriteFrame);
		// A frame only creates its page's texture; the picture isn't requested before somebody
		// fetches the pixels.
		expect([texture!.isReady, requests.filter((url) => url.endsWith(".png"))]).toEqual([false, []]);
		await load(game, "UI/view", Prefab);
		expect([texture!.isReady, texture!.width]).toEqual([true, 200]);
		await texture!.fetchPixels();
		expect(requests.filter((url) => url.endsWith(".png"))).toHaveLength(1);
	});

	test("a failure is told, and forgotten by the next try", async () => {
		const game = await openGame();
		await expect(load(game, "Tables/lost", TextAsset)).rejects.toThrow("404");
		files["assets/Game/lost.txt"] = "found";
		expect((await load(game, "Tables/lost", TextAsset)).text).toBe("found");
		// Names that every object inherits must not pass for assets; the records are kept in a map
		// for that reason.
		await expect(load(game, "constructor", TextAsset)).rejects.toThrow("has no");
		// The path exists, but holds no sound, which fails like an unknown path.
		await expect(load(game, "UI/icon", AudioClip)).rejects.toThrow("has no");
	});

	test.each([
		["a number at once", { maxConcurrency: 3 }, 3],
		["two at once while limited", { limited: true }, 2],
		["a number per frame", { maxRequestsPerFrame: 4 }, 4],
	])("the downloader keeps to %s", async (_, limits, expected) => {
		Object.assign(library.downloader, limits);
		const urls = Array.from({ length: 8 }, (_, i) => `file${i}.cer`);
		// None of these files exist, so the reads all fail with 404. `allSettled` waits for them
		// nonetheless, and the limits have to hold for failures too.
		await Promise.allSettled(urls.map((url) => library.downloader.readText(url)));
		// The comparison is exact: a downloader that stays below its limit fails as well as one
		// that exceeds it.
		expect([mostAtOnce, requests.length]).toEqual([expected, 8]);
	});

	test("files at hand wait for no clock, however many are wanted at once", async () => {
		// Nobody advances the fake clock, so a single wait for a timer would leave the test
		// hanging.
		vi.useFakeTimers();
		library.source = { ...library.source, isAtHand: true, readText: async (url) => url };
		const urls = Array.from({ length: 100 }, (_, i) => `file${i}.cer`);
		expect(await Promise.all(urls.map((url) => library.downloader.readText(url)))).toEqual(urls);
		vi.useRealTimers();
	});
});

describe("letting go", () => {
	test("an asset is freed with its last reference, and the count never falls below zero", async () => {
		const game = await openGame();
		const hero = await load(game, "Tables/hero", TextAsset);
		hero.addRef().addRef().decRef();
		expect([hero.refCount, hero.isValid, game.get("Tables/hero", TextAsset)]).toEqual([1, true, hero]);
		// The first call takes the count from 1 to 0, the second finds it at 0 and leaves it
		// there. Both pass `false`, so the asset lives on without references.
		hero.decRef(false).decRef(false);
		expect([hero.refCount, hero.isValid]).toEqual([0, true]);
		// Giving back at a count of zero still frees the asset.
		hero.decRef();
		expect([hero.isValid, game.get("Tables/hero", TextAsset)]).toEqual([false, null]);
		// Freeing took it off the bundle's shelf, so this load makes a new object.
		expect(await load(game, "Tables/hero", TextAsset)).not.toBe(hero);
	});

	test("a prefab with a missing picture loads without it and says so", async () => {
		const error = vi.spyOn(services.log, "error").mockReturnValue();
		expect((await load(await openGame(), "UI/worn", Prefab)).isValid).toBe(true);
		// Both trees in the pack have a root named "view", so the message says that and not
		// `worn`.
		expect(error.mock.lastCall).toEqual(['"view" refers to a missing frame: Game/UI/gone']);
		error.mockRestore();
	});

	test("a prefab brings its pictures and keeps them until it goes", async () => {
		const game = await openGame();
		expect(game.get("UI/icon", SpriteFrame)).toBeNull();
		const prefab = await load(game, "UI/view", Prefab);
		// `get` also marks the icon as wanted for itself, which would keep it alive after the
		// prefab.
		const icon = game.get("UI/icon", SpriteFrame)!;
		// Takes that mark away again. The icon survives the release only because the prefab still
		// holds it.
		game.release("UI/icon");
		expect(icon.isValid).toBe(true);
		// Freeing runs down the chain: the prefab lets go of the icon, and the icon of its
		// texture, which no other frame holds here.
		prefab.free();
		expect([icon.isValid, icon.texture!.isValid]).toEqual([false, false]);
	});

	test("what somebody asked for by itself stays when the prefab around it goes", async () => {
		const game = await openGame();
		const prefab = await load(game, "UI/view", Prefab);
		// Asking through `get` is the whole difference from the test before: nothing releases the
		// icon afterwards, so the mark stays.
		const icon = game.get("UI/icon", SpriteFrame);
		prefab.free();
		expect([icon?.isValid, game.get("UI/icon", SpriteFrame)]).toEqual([true, icon]);
	});

	test("a prefab that was on its way while its bundle was emptied has all its pictures", async () => {
		const game = await openGame();
		const { readPicture } = library.source;
		library.source.readPicture = (url) => {
			// The original is put back first. Otherwise the second attempt would empty the bundle
			// again, and the load would never end.
			library.source.readPicture = readPicture;
			// At this moment the icon is loaded and its pixels are on their way. Emptying the
			// bundle frees it, so the prefab must be read anew instead of keeping a dead picture.
			game.releaseAll();
			return readPicture(url);
		};
		await load(game, "UI/view", Prefab);
		expect(game.get("UI/icon", SpriteFrame)?.texture).toMatchObject({ isValid: true, isReady: true });
	});

	test("a removed bundle frees everything and can be loaded again", async () => {
		const game = await openGame();
		const prefab = await load(game, "UI/view", Prefab);
		const icon = game.get("UI/icon", SpriteFrame)!;
		expect(library.findSceneBundle("Game")).toBe(game);
		// Unlike `release`, this also frees the icon that the prefab still holds.
		library.removeBundle(game);
		expect([prefab.isValid, icon.isValid, library.getBundle("Game")]).toEqual([false, false, null]);
		expect(await openGame()).not.toBe(game);
	});
});
