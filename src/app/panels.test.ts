/*
 * Opens detail panels with arranged data and compares all their words, in order, with one expected
 * line. Each entry of `panels` holds the prefab, a function that prepares tables and player data
 * and returns what the view is opened with, and the words. All rows share one game, and the
 * changes to its tables stay, so a new row must not count on untouched values there.
 */
import { beforeAll, expect, it, vi } from "vitest";
import { ASSET_TYPE, GAME_LEVEL_TYPE, LanguageData, MgrUi, type PrefabEntry, UIPrefabs } from "../core";
import { type TestGame, wordsOf } from "../core/testing";
import { MgrRankShop } from "../events";
import { MgrGuide } from "../guide";
import { HeroData, RelicData, TreasureData, UserData } from "../player";
import { MgrRob } from "../plunder";
import {
	BuildingLevelCfg,
	HeroCfg,
	RankShopCfg,
	RelicCfg,
	RelicLevelCfg,
	TeasureCfg,
	TeasureLevelCfg,
} from "../tables";
import { startWholeGame } from "./wholeGame";

const { Diamond, Fork, RobCoin1, SlimeBreakExp, Tailt, RankCoin } = ASSET_TYPE;
const FAIR = 1;
const NOBODY = -1;

let game: TestGame;
beforeAll(async () => {
	// The clock starts at a fixed moment, so results don't depend on the day of the run.
	game = await startWholeGame({ now: new Date(2026, 2, 2, 9).getTime() });
	MgrGuide.Instance.skip();
	LanguageData.data = { desc_ATK: "atk %{value}%", desc_HP: "hp %{value}%" }; // all other texts show their ids
}, 60_000);

/** What players decide by. Rows get plain numbers, so that each can only stand in its own place. */
const panels: Readonly<Record<string, readonly [entry: PrefabEntry, arrange: () => unknown, words: string]>> = {
	"a relic": [
		UIPrefabs.RelicDetailView,
		() => {
			const [id] = RelicCfg.Instance.getTypeIds(1);
			const row = { name: "kettle", desc: "boils", props: [], owned: "7", ownedUP: "2" };
			Object.assign(RelicCfg.Instance.get(id!)!, row);
			// The cost spells out its arguments: type 1 at level 2 gives 102, which proves that
			// the panel asked for the right row.
			vi.spyOn(RelicLevelCfg.Instance, "getCost").mockImplementation((type, level) => `${type}0${level}`);
			RelicData.Instance.activeRelic(id!);
			// Activated first and then raised once, to level 2, so the bonus shown is 7 + 2 = 9 %.
			RelicData.Instance.lvup(id!);
			UserData.Instance.setItem(Fork, 55);
			return 1;
		},
		"55 | LV 2 | kettle | boils | relic_owned | +9% | relic_goal | title_enhance | 102 | btn_equip | relic_type_1",
	],
	"a treasure": [
		UIPrefabs.UITeasureDetailView,
		() => {
			const [id] = TeasureCfg.Instance.getTypeIds(1)!;
			const row = { name: "painting", desc: "hangs", ownedAtk: "7", ownedHp: "8", ownedAtkUp: "1", ownedHpUp: "1" };
			Object.assign(TeasureCfg.Instance.get(id!)!, row);
			// The cost is written as an asset and a number with a bar between; the panel shows the
			// 321, next to the 44 that the player holds.
			vi.spyOn(TeasureLevelCfg.Instance, "getData").mockReturnValue({ cost: [`${RobCoin1}|321`] } as never);
			// Stays at level 1, so the bonuses are the plain 7 and 8 without any growth.
			TreasureData.Instance.activeTreasure(id!);
			UserData.Instance.setItem(RobCoin1, 44);
			return 1;
		},
		"44 | 0 | 0 | LV 1 | painting | hangs | relic_owned | atk  | +7% | hp  | +8% | treasure_goal | intensify_material | 321 | title_enhance | btn_equip | treasure_type_1",
	],
	"a building on the isle": [
		UIPrefabs.UIRobBuildDetailView,
		() => {
			const [building] = MgrRob.Instance.getRobDataInfo().buildInfo;
			// The building keeps its own id; only its level and its hero are set, and nobody works
			// there.
			const { id } = Object.assign(building!, { level: 4, heroId: NOBODY });
			const row = { name: "inn", desc: "sleeps", goodLevel: 2 };
			Object.assign(MgrRob.Instance.getBuildingCfg(id), row);
			vi.spyOn(BuildingLevelCfg.Instance, "getCfg").mockReturnValue({
				levelCost: "456",
				outNum: "70",
				maxStock: "300",
			} as never);
			return { buildingId: id };
		},
		"sleeps | per_time_produce | 70 | rob_storage | 300 | rob_good_hero | LV2 | forest | rob_raise | 456 | LV4 inn",
	],
	"a hero's next break": [
		UIPrefabs.UIBreakView,
		() => {
			const heroId = HeroData.Instance.battleId;
			Object.assign(HeroCfg.Instance.get(heroId)!, { name: "wick", atkBreak: 9 });
			// One break done at level 120: the panel leads from 1 to 2 and from a cap of 120 to
			// one of 140.
			Object.assign(HeroData.Instance.getData(heroId)!, { level: 120, breakNums: 1 });
			return { heroId };
		},
		"F | wick | LV 120 | 1 | 2 | hero_break_cap | LV.120 | LV.140 | hero_break_gain | ATK+9% | hero_break_price | 25 | 20000 | hero_break | hero_break_title",
	],
	"a dungeon's reward": [
		UIPrefabs.BossLevelReward,
		() => ({ asset: Diamond, count: 560, type: GAME_LEVEL_TYPE.BossRush }),
		"560 | dungeon_receive | dungeon_reward",
	],
	"the king's presents": [
		UIPrefabs.DwarvenKingReward,
		() => {
			UserData.Instance.saveDwarvenKingDamageRecord("12A");
			return [
				{ id: SlimeBreakExp, num: 3 },
				{ id: Tailt, num: 40 },
			];
		},
		"king_record | 12A | 3 | 40 | dungeon_receive | king_title",
	],
	"the fair's goods": [
		UIPrefabs.UIRankShopView,
		() => {
			MgrRankShop.Instance.Init(FAIR);
			for (const [place, { id }] of MgrRankShop.Instance.getItemsByRankId(FAIR).entries()) {
				// Number and price both come from the place in the list: the first good is x1 for
				// 100, the ninth x9 for 108. Two goods that changed places would show.
				const good = { rankShopId: Diamond, rankShopNum: place + 1, rankShopCost: 100 + place };
				Object.assign(RankShopCfg.Instance.get(id)!, good);
			}
			UserData.Instance.setItem(RankCoin, 33);
			return { rankId: FAIR };
		},
		"33 | 0 | x1 | item_diamond | 100 | selltime：… | x2 | 101 | x3 | 102 | x4 | 103 | x5 | 104 | x6 | 105 | x7 | 106 | x8 | 107 | x9 | 108 | selltime：… | rank_fresh | btn_free | rank_shop",
	],
};

it.each(Object.entries(panels))(
	"%s: every word and number is the right one",
	async (_name, [entry, arrange, words]) => {
		// The data is arranged before the view opens, because arguments are evaluated first.
		const view = (await MgrUi.Instance.openViewAsync(entry, { data: arrange() }))!;
		await game.run(1);
		// Countdowns such as 1:02:03 become "…", since they change with the time that has passed.
		const shown = wordsOf(view)
			.join(" | ")
			.replace(/\d+:\d\d:\d\d/g, "…");
		// Closed before the comparison, so that a failing row doesn't leave its panel open for the
		// next.
		MgrUi.Instance.closeView(view);
		expect(shown).toEqual(words);
	},
);
