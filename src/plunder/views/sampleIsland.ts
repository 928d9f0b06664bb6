/*
 * Fills the island through the game's own managers, then opens a view on it. The changes go into
 * the player's data and add up: each opening grants the coins and asks for the building levels
 * again.
 */
import { ASSET_TYPE, MgrUi, PLUNDER_COINS, type PrefabEntry, UIPrefabs } from "../../core";
import { HeroData, UserData } from "../../player";
import { HeroCfg } from "../../tables";
import { MgrRob } from "../MgrRob";

const { RobBuild1, RobBuild2, RobBuild3, RobBuild4 } = ASSET_TYPE;

/** An island on which some buildings stand and some heroes are at work. */
function settleIsland(): void {
	const rob = MgrRob.Instance;
	for (const coin of PLUNDER_COINS) UserData.Instance.addItem(coin, 12_345);
	// Experience is added at level 1 only, so an island that has risen gets no more.
	if (rob.getRobDataInfo().robLevel === 1) rob.addRobExp(1500);
	const heroes = Object.values(HeroCfg.Instance.getAll()).slice(0, 3);
	for (const { id } of heroes) if (!HeroData.Instance.getData(id)) HeroData.Instance.unlock(id);
	for (const id of [RobBuild1, RobBuild1, RobBuild1, RobBuild2, RobBuild3]) rob.LvUpBuild(id);
	const stocks = { [RobBuild1]: "340", [RobBuild2]: "99999", [RobBuild4]: "0" };
	// The index pairs stocks with heroes, so the hero table needs at least three rows; with fewer,
	// `heroes[index].id` throws.
	for (const [index, [id, stockCoin]] of Object.entries(stocks).entries()) {
		rob.changeBuildHero(Number(id), heroes[index].id);
		Object.assign(rob.getBuildInfo(Number(id))!, { stockCoin, stockExp: "34" });
	}
}

/** Opens a view as players see it: above the island. */
export function openOnIsland(entry: PrefabEntry, data?: unknown): void {
	settleIsland();
	const island = MgrUi.Instance.openViewAsync(UIPrefabs.UIRobView);
	// The other view waits for the island, which keeps it on top.
	if (entry !== UIPrefabs.UIRobView) void island.then(() => MgrUi.Instance.openViewAsync(entry, { data }));
}
