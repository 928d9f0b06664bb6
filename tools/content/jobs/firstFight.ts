import { Launder } from "../../../src/app/game";
import { Mgrs } from "../../../src/app/Mgrs";
import { AssetPool, UIPrefabs } from "../../../src/core";
import { useBuiltContent } from "../../../src/core/builtContent";
import { startTestGame } from "../../../src/core/testing";
import { assets, Prefab, services, TextAsset } from "../../../src/engine";

const LANGUAGE = "language/json/en";

/** Starts a new player's game and notes which files of the bundles it reads until it fights, in their order. */
export default async function followStart(_versions: Record<string, string>): Promise<string[]> {
	const game = await startTestGame({ toleratesErrors: true });
	services.log = { ...services.log, debug() {}, log() {}, warn() {} };
	await useBuiltContent();
	const files = new Set<string>();
	const note = (url: string) => void files.add(url.slice(assets.root.length));
	const { source } = assets;
	assets.source = {
		readText(url) {
			note(url);
			return source.readText(url);
		},
		readPicture(url) {
			note(url);
			return source.readPicture(url);
		},
	};
	await loadScene("Splash");
	await new Promise((done) => assets.getBundle("resources")!.loadDir("", Prefab, null, done));
	await new Promise((done) => assets.getBundle("resources")!.load(LANGUAGE, TextAsset, null, done));
	note(`${assets.root}Game/config.${assets.versions.Game}.json`);
	game.app.addComponent(Mgrs).loadMgrs();
	for (const load of Launder.Instance.getLoadFuncs()) await load();
	await loadScene("Game");
	// the main screen shows itself as soon as it can be drawn
	await AssetPool.Instance.getPrefab(UIPrefabs.Game.url)?.fetchPixels();
	return [...files];
}

function loadScene(name: string): Promise<void> {
	return new Promise((resolve, reject) => {
		assets.findSceneBundle(name)!.loadScene(name, null, (error) => (error ? reject(error) : resolve()));
	});
}
