import "../../src/app/game";
import { statSync } from "node:fs";
import { Launder } from "../../src/app/Launder";
import { Mgrs } from "../../src/app/Mgrs";
import { useBuiltContent } from "../../src/core/builtContent";
import { startTestGame } from "../../src/core/testing";
import { assets, services } from "../../src/engine";

export interface Weight {
	pictures: number;
	bytes: number;
}

/** Loads what a new player's game loads before its first fight, and weighs the pictures. */
export async function weighFirstFight(): Promise<Weight> {
	const game = await startTestGame({ toleratesErrors: true });
	services.log = { ...services.log, debug() {}, log() {}, warn() {} };
	await useBuiltContent();
	const pictures = new Set<string>();
	const { source } = assets;
	assets.source = {
		readText: (url) => source.readText(url),
		readPicture(url) {
			pictures.add(url);
			return source.readPicture(url);
		},
	};
	game.app.addComponent(Mgrs).loadMgrs();
	for (const load of Launder.Instance.getLoadFuncs()) await load();
	await new Promise<void>((resolve, reject) => {
		assets.getBundle("Game")!.loadScene("Game", null, (error) => (error ? reject(error) : resolve()));
	});
	const bytes = [...pictures].reduce((sum, file) => sum + statSync(file).size, 0);
	return { pictures: pictures.size, bytes };
}
