/*
 * Tests drawing, buying and changing goods against a small table in a fresh test game. Each test
 * starts with a stall already put up by Init, so nine goods are there from the first line.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, LocalStorage } from "../../core";
import { UserData } from "../../player";
import { startTestPlayer } from "../../player/testing";
import { UIAssetReceiveView } from "../../ui";
import { MgrRankShop } from "./MgrRankShop";

const FAIR = 1;
const good = (id: number, rankShopPos: number[]) => ({
	id,
	rankShopPos,
	rankShopId: ASSET_TYPE.SlimeExp,
	rankShopNum: 5,
	rankShopCost: 40,
	rankShopWeight: 1,
});
/**
 * Place 0 is left out, so that the prize can come only from rows 1 and 2.
 */
const everywhere = [1, 2, 3, 4, 5, 6, 7, 8];
/** Two big prizes, and ten things for eight places. */
const rankShop = Object.fromEntries(
	[good(1, [0]), good(2, [0]), ...Array.from({ length: 10 }, (_, i) => good(i + 3, everywhere))].map((row) => [
		...([row.id, row] as const),
	]),
);

let shop: MgrRankShop;

beforeEach(async () => {
	const game = await startTestPlayer({ tables: { rankShop } });
	// Replaces the window of received goods, which lets a test count purchases by its calls.
	vi.spyOn(UIAssetReceiveView, "open").mockResolvedValue(null);
	shop = game.app.addComponent(MgrRankShop);
	shop.Init(FAIR);
});

/**
 * Reads the stall anew at each call, so it shows the goods after the latest reset.
 */
const goods = () => shop.getItemsByRankId(FAIR).map(({ id }) => id);

it("draws nine different goods, and keeps the big prize until the fair is over", () => {
	const [prize] = goods();
	expect([goods().length, new Set(goods()).size]).toEqual([9, 9]);
	for (let day = 0; day < 20; day++) shop.dayReset(FAIR);
	expect(goods()[0]).toBe(prize);
	const prizes = new Set<number | undefined>();
	for (let fair = 0; fair < 30; fair++) {
		// Emptying the stall is what frees place 0; freshItems alone would keep the prize. With
		// two prizes of equal weight, 30 draws all but surely bring both.
		shop.endRankShop(FAIR);
		shop.freshItems(FAIR);
		prizes.add(goods()[0]);
	}
	expect(prizes).toEqual(new Set([1, 2]));
});

it("sells each good once, for ribbons", () => {
	UserData.Instance.setItem(ASSET_TYPE.RankCoin, 100);
	// Of 100 ribbons the first purchase leaves 60, the second try at place 0 is refused as sold,
	// place 3 leaves 20, and place 5 is too dear at 40. Two purchases of 5 make 10.
	for (const place of [0, 0, 3, 5]) shop.buyItem(FAIR, place);
	expect([UserData.Instance.getItem(ASSET_TYPE.RankCoin), UserData.Instance.getItem(ASSET_TYPE.SlimeExp)]).toEqual([
		"20",
		"10",
	]);
	expect(UIAssetReceiveView.open).toHaveBeenCalledTimes(2);
	expect([0, 3, 5].map((place) => shop.isLimitBuy(FAIR, place))).toEqual([true, true, false]);
	shop.dayReset(FAIR);
	// The new day keeps the prize along with its buyTimes of 1, while place 3 gets a new good that
	// may be bought.
	expect([0, 3].map((place) => shop.isLimitBuy(FAIR, place))).toEqual([true, false]);
	const { rankShopData } = LocalStorage.getItem("rankShopDataKey");
	expect(rankShopData[0]).toMatchObject({ rankId: FAIR, rankFreshTimes: 0 });
});

it("changes its goods twice a day for nothing, then for more and more diamonds", () => {
	UserData.Instance.setItem(ASSET_TYPE.Diamond, 350);
	const prices = Array.from({ length: 5 }, () => {
		const price = shop.getFreshNeedDiamond(FAIR);
		shop.freshShop(FAIR);
		return price;
	});
	// Only 100 and 200 are paid, which leaves 50 of 350. The fifth change would cost 300 and is
	// refused, so the count stays at 4.
	expect(prices).toEqual(["0", "0", "100", "200", "300"]);
	expect([UserData.Instance.diams, shop.getFreshTimes(FAIR)]).toEqual(["50", 4]);
	shop.dayReset(FAIR);
	expect(shop.getFreshNeedDiamond(FAIR)).toBe("0");
});
