/*
 * Plays through the start of a game and records which files it reads, split at the moment when the
 * main screen can be drawn. The asset source is wrapped so that reads of texts and pictures land
 * in one set, which the steps then fill in the order they run. That order is the result: moving a
 * step moves its files in the lists.
 */
import { Launder } from "../../../src/app/game";
import { preloadedPrefabs } from "../../../src/app/Launder";
import { Mgrs } from "../../../src/app/Mgrs";
import { Factory } from "../../../src/battle";
import {
	AssetMgr,
	AssetPool,
	BUNDLE_NAMES,
	type PrefabEntry,
	SPINE_DATA_PATH,
	SPINE_DATAS,
	UIPrefabs,
} from "../../../src/core";
import { useBuiltContent } from "../../../src/core/builtContent";
import { startTestGame } from "../../../src/core/testing";
import { assets, Prefab, services, TextAsset } from "../../../src/engine";
import { LevelCfg } from "../../../src/tables";

const LANGUAGE = "language/json/en";

/** Files of the bundles, each once, in the order in which a new player's game needs them. */
export interface StartFiles {
	/** Until it fights. */
	fight: string[];
	/** Soon after: what the main screen opens, and the next land. */
	later: string[];
}

/** Starts a new player's game without a screen and notes what it reads. */
export default async function followStart(_versions: Record<string, string>): Promise<StartFiles> {
	const game = await startTestGame({ toleratesErrors: true });
	services.log = { ...services.log, debug() {}, log() {}, warn() {} };
	await useBuiltContent();
	// Must come after the built content is in use and before the first scene: only what is read
	// through the wrapped source from here on is noted.
	const files = noteFiles();
	await loadScene("Splash");
	await new Promise((done) => assets.getBundle("resources")!.loadDir("", Prefab, null, done));
	await new Promise((done) => assets.getBundle("resources")!.load(LANGUAGE, TextAsset, null, done));
	// Put in by hand at this point, so that it stands before whatever the managers and load
	// functions read.
	files.add(`Game/config.${assets.versions.Game}.json`);
	game.app.addComponent(Mgrs).loadMgrs();
	// One after another, so that the order of the files doesn't depend on which load is quicker.
	for (const load of Launder.Instance.getLoadFuncs()) await load();
	await loadScene("Game");
	// the main screen shows itself as soon as it can be drawn
	await AssetPool.Instance.getPrefab(UIPrefabs.Game.url)?.fetchPixels();
	// A copy, because the set goes on growing below.
	const fight = [...files];

	const effects = AssetMgr.Instance.getSkeleton(BUNDLE_NAMES.Game, SPINE_DATA_PATH, SPINE_DATAS[0]);
	for (const { page } of effects?.sheets ?? []) await page.fetchPixels();
	const { PageHero, PagePartner, PageBoss, PageMine, PageShop } = UIPrefabs;
	for (const view of [PageHero, ...preloadedPrefabs(), PagePartner, PageBoss, PageMine, PageShop]) await loadView(view);
	await loadNextLand();
	// A set keeps the order of insertion and ignores repeats, so whatever follows the first
	// fight.length entries is new since then.
	return { fight, later: [...files].slice(fight.length) };
}

function noteFiles(): Set<string> {
	const files = new Set<string>();
	// Taken before assets.source is replaced: the wrappers below must call the former source, or
	// they would call themselves without end.
	const { source } = assets;
	const note = (url: string) => void files.add(url.slice(assets.root.length));
	assets.source = {
		...source,
		readText(url) {
			note(url);
			return source.readText(url);
		},
		readPicture(url) {
			note(url);
			return source.readPicture(url);
		},
	};
	return files;
}

function loadScene(name: string): Promise<void> {
	return new Promise((resolve, reject) => {
		assets.findSceneBundle(name)!.loadScene(name, null, (error) => (error ? reject(error) : resolve()));
	});
}

async function loadNextLand(): Promise<void> {
	const levels = Object.values(LevelCfg.Instance.cfg);
	// The next land begins at the first level whose scene differs from that of the first level.
	const next = levels.find(({ scene }) => scene !== levels[0].scene)!;
	await Factory.Instance.loadScene(next.scene);
	await Factory.Instance.loadEnemys(next.Waves.flat().map(({ id }) => id));
}

async function loadView({ url }: PrefabEntry): Promise<void> {
	await (await AssetMgr.Instance.loadPrefabAsync(BUNDLE_NAMES.Game, url)).fetchPixels();
}
