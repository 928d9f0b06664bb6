import { ASSET_TYPE, GAME_LEVEL_TYPE, UNLOCKSYS_ID } from "../../../src/core";
import { MgrRankShop } from "../../../src/events";
import { MgrLevel, MgrRankAct } from "../../../src/modes";
import { isFreeToGo } from "./dungeons";
import { amountOf, isOpen, VISIT } from "./habit";

/** The Summer Fair. */
const FAIR = 1;

/** Takes the presents of last week, and meets the strong man as long as there are tickets. */
export async function fightAtFair(): Promise<number> {
	const fair = MgrRankAct.Instance;
	if (!isOpen(UNLOCKSYS_ID.Rank) || !isFreeToGo()) return 0;
	fair.sortPlayers(FAIR); // as the window does when he opens it
	fair.settle(FAIR);
	if (amountOf(ASSET_TYPE.RankTicket) === 0) return 0;
	fair.setCurBattleRankId(FAIR);
	return (await MgrLevel.Instance.enterBossLevel(GAME_LEVEL_TYPE.RankActivity)) ? VISIT : 0;
}

/** Saves for the big prize, and buys of the rest what ribbons reach for beyond it. */
export function spendRibbons(): number {
	if (!isOpen(UNLOCKSYS_ID.Rank)) return 0;
	const shop = MgrRankShop.Instance;
	const wanted = shop
		.getItemsByRankId(FAIR)
		.filter(({ pos }) => !shop.isLimitBuy(FAIR, pos) && shop.canBuyItem(FAIR, pos));
	for (const { pos } of wanted) shop.buyItem(FAIR, pos);
	return wanted.length > 0 ? VISIT : 0;
}
