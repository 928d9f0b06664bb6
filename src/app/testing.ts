import { encipher, LanguageData, nameOfLayer, PROP_TYPE, UIPrefabs, ViewLayer } from "../core";
import { startTestGame, type TestGame } from "../core/testing";
import { AudioClip, director, JsonAsset, SkeletonData } from "../engine";
import { node, prefab, type TreeSource } from "../engine/prefab";
import { playerTables } from "../player/testing";
import * as tables from "../tables";
import type { SomeTables } from "../tables/testing";
import { bundlesOf, type TestBundles } from "../ui/testing";
import { launchAgain } from "./wholeGame";

const files = import.meta.glob("../**/*.{prefab,scene}.ts", { eager: true, import: "default" });
const trees = Object.values(files as Record<string, TreeSource | TreeSource[]>).flat();

/** What the managers can't start without, by table. */
const firstRows = {
	mine: { 7: { meter: 7, enter: "first", total: 0 } },
	mineResearch: { 1: { id: 1, propType: PROP_TYPE.ATK, value: [1], expend: [1], pre: [] } },
} satisfies SomeTables;
const firstLayout = Array.from({ length: 7 }, () => Array.from({ length: 6 }, () => [0, 2, -1]));

const firstHero = { ...playerTables.hero[41101], viewUrl: "Hero/Prefabs/41101", uiAnim: "41101", bulletId: 0 };

/** The start ends where the main screen begins: of that, only the layers for views are here. */
const emptyScreen = node(
	"Game",
	{},
	[],
	[ViewLayer.Banners, ViewLayer.Coins, ViewLayer.Views].map((layer) => node(nameOfLayer(layer))),
);

/** What the start needs of the bundles: the real prefabs and scenes, with blank pictures, texts, tables and sounds, and the first hero. */
export function blankContents(): TestBundles {
	const contents = bundlesOf(trees);
	const emptyTable = encipher("{}");
	Object.assign(contents.resources!, { "language/json/en": emptyTable, "language/json/zh": emptyTable });
	Object.assign(contents.Game!, {
		"Audios/bgm": new AudioClip("bgm.mp3", 60),
		"Spines/Effects/effects": new SkeletonData({}),
		"Spines/Effects/level_up": new SkeletonData({}),
	});
	for (const reader of Object.values(tables)) {
		const instance = "Instance" in reader && reader.Instance;
		if (instance && "jsonFileName" in instance) contents.Game![`Cfgs/${instance.jsonFileName}`] = emptyTable;
	}
	contents.Game![UIPrefabs.Game.url] = prefab("Game", UIPrefabs.Game.url, emptyScreen);
	const rows = { ...firstRows, hero: { 41101: firstHero } };
	for (const [name, table] of Object.entries(rows)) contents.Game![`Cfgs/${name}`] = encipher(JSON.stringify(table));
	contents.Game!["Cfgs/Mine/first"] = new JsonAsset(firstLayout);
	return contents;
}

/** Runs the launch scene over a fresh engine, as the page's boot does. */
export async function launchTestGame(contents = blankContents()): Promise<TestGame> {
	const game = await startTestGame({ bundles: contents, toleratesErrors: true });
	director.removePersistRootNode(game.app);
	LanguageData.current = "";
	launchAgain();
	return game;
}
