/*
 * Plays one visit to the alchemy kitchen: fetches finished heroes, may start another, then spends
 * coins in its shop. Owned heroes are left out from the start, and the shop comes last because its
 * budget depends on whether a hero remains to be made.
 */
import { MAKE_STATUS, MgrAlchemy, MgrAlchemyShop } from "../../../src/alchemy";
import { ASSET_TYPE, GameConst, GlobalEvent, UNLOCKSYS_ID } from "../../../src/core";
import { globalEvents } from "../../../src/engine";
import { HeroData } from "../../../src/player";
import { AlchemyShopCfg } from "../../../src/tables";
import { amountOf, isOpen, VISIT } from "./habit";

/** Makes one hero after the other, a step a night, and spends on the shop what is left over. */
export function makeHeroes(): number {
	if (!isOpen(UNLOCKSYS_ID.Alchemy)) return 0;
	const kitchen = MgrAlchemy.Instance;
	const gift = kitchen.getDayFreeCoin();
	if (gift > 0) globalEvents.emit(GlobalEvent.AchemyRefreshRedDot); // as the button does
	const heroes = kitchen.getHeroListData().filter(({ id }) => !HeroData.Instance.getData(id));
	for (const { id } of heroes) {
		if (kitchen.getHeroData(id).status === MAKE_STATUS.Done) kitchen.confirmMakeHero(id);
		if (kitchen.isUnlocked(id)) kitchen.getHero(id);
	}
	// The furthest advanced wins, and the lower grade settles a tie: progress 3 beats 2 whatever
	// the grades.
	const next = heroes
		.filter(({ id }) => !kitchen.isUnlocked(id))
		.toSorted((a, b) => kitchen.getHeroProgress(b.id) - kitchen.getHeroProgress(a.id) || a.grade - b.grade)[0];
	const begins = next !== undefined && !kitchen.isMaking() && kitchen.isCanMakeHero();
	if (begins) kitchen.makeHero(next.id);
	const bought = buyIngredients(next ? 2 * GameConst.ALCHEMY_HERO_NUM : 0);
	return gift > 0 || begins || bought > 0 ? VISIT : 0;
}

function buyIngredients(kept: number): number {
	const shop = MgrAlchemyShop.Instance;
	const priceOf = (id: number) => AlchemyShopCfg.Instance.get(id)!.rankShopCost;
	const wanted = shop.getItemsData().filter(({ id, pos }) => {
		// The balance is read anew for each item, so earlier purchases count. With 100 kept and
		// 130 owned, a price of 30 passes and 31 doesn't.
		if (shop.isLimitBuy(pos) || amountOf(ASSET_TYPE.AlchemyCoin) - priceOf(id) < kept) return false;
		shop.buyItem(pos);
		return true;
	});
	return wanted.length;
}
