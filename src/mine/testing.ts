import { MgrGear } from "../cards";
import { type MgrBase, MgrUi, PROP_TYPE } from "../core";
import type { TestGame } from "../core/testing";
import { type ComponentClass, JsonAsset } from "../engine";
import { MgrHero } from "../heroes";
import { MgrAds } from "../platform";
import { startTestPlayer, type TestPlayerOptions } from "../player/testing";
import { MINE_REWARD_TYPE, type MineLayout } from "../tables";
import type { SomeTables } from "../tables/testing";
import { MgrMine, MgrMineResearch } from "./index";

/**
 * A row of six cells: "#" rock, ":" soil, "." nothing, "c" a cube in soil, "W=" and "==" the upper and the lower half of a
 * thing that is two cells wide and holds a cube.
 */
export function rows(...drawing: string[]): MineLayout {
	const cells = {
		".": [0, 0, -1],
		"#": [0, 1, -1],
		":": [0, 2, -1],
		c: [7, 2, -1],
		W: [11, 3, 0],
		"=": [0, 3, -1],
	} as const;
	return drawing.map((row) => Array.from(row, (sign) => cells[sign as keyof typeof cells]));
}

const plain = rows("::::::", "::::::", "::::::", "::::::", "::::::", "::::::", "::::::");
const study = { icon: "", name: "", expend: [5, 10], researchTime: 1, minFastComplete: 10, minuteFastComplete: 3 };

/** One band of two layouts, every find a gem or a cube, and three researches of which the last waits for the others. */
const mineTables = {
	mine: { 14: { meter: 14, enter: "first", total: 1, cfg1: "second" } },
	mineReward: {
		7: { rewards: [{ type: MINE_REWARD_TYPE.Asset, id: 2, count: 5, weight: 1 }] },
		11: { rewards: [{ type: MINE_REWARD_TYPE.Asset, id: 100, count: 10, weight: 1 }] },
	},
	mineResearch: {
		1: { ...study, id: 1, propType: PROP_TYPE.CubeAdd, value: [10, 25], pre: [] },
		2: { ...study, id: 2, propType: PROP_TYPE.ResearchSpeedAdd, value: [25], pre: [1] },
		3: { ...study, id: 3, propType: PROP_TYPE.PickaxMax, value: [20], pre: [1, 2] },
	},
} satisfies SomeTables;

interface MineOptions extends TestPlayerOptions {
	layouts?: Readonly<Record<string, MineLayout>>;
}

/** A player in the mine, whose layouts are all soil unless they are drawn. */
export async function startTestMine({ layouts, ...options }: MineOptions = {}): Promise<TestGame & { mine: MgrMine }> {
	const drawn = Object.entries({ first: plain, second: plain, ...layouts });
	const files = Object.fromEntries(drawn.map(([name, layout]) => [`Cfgs/Mine/${name}`, new JsonAsset(layout)]));
	const game = await startTestPlayer({
		...options,
		bundles: { ...options.bundles, Game: { ...files, ...options.bundles?.Game } },
		tables: { ...mineTables, ...options.tables },
	});
	const { app } = game;
	app.addComponent(MgrUi);
	const kinds: ComponentClass<MgrBase>[] = [MgrAds, MgrGear, MgrHero, MgrMineResearch, MgrMine];
	const managers = kinds.map((kind) => app.addComponent(kind));
	for (const manager of managers) await manager.loadData();
	for (const manager of managers) manager.initLoadData();
	await game.run(0.1);
	return { ...game, mine: MgrMine.Instance };
}
