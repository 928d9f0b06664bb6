/*
 * Starts the loading of the readers listed in `PLAN` and settles when they are done. `PLAN` is a
 * list of chains: `load` starts them side by side, `loadInTurn` walks one chain reader by reader,
 * and `apart` makes chains of one for tables that wait for no other. The rows stay in the readers,
 * which are reached through their own `Instance`; this manager keeps none. A new table needs its
 * reader in `PLAN`, or nothing here loads it. A reader whose `loaded` uses another table belongs
 * behind that one in the same chain, since separate chains finish in no fixed order.
 */
import { MgrBase } from "../core";
import { component } from "../engine";
import { AssetCfg } from "./basics/AssetCfg";
import { BlessLevelCfg } from "./basics/BlessLevelCfg";
import { BlessTypeCfg } from "./basics/BlessTypeCfg";
import { ConstCfg } from "./basics/ConstCfg";
import { PropCfg } from "./basics/PropCfg";
import { PropLevelCfg } from "./basics/PropLevelCfg";
import { ShareCfg } from "./basics/ShareCfg";
import { SysUnlockCfg } from "./basics/SysUnlockCfg";
import { BossRushCfg } from "./battle/BossRushCfg";
import { BulletCfg } from "./battle/BulletCfg";
import { CaveRushCfg } from "./battle/CaveRushCfg";
import { DwarvenKingCfg } from "./battle/DwarvenKingCfg";
import { EnemyCfg } from "./battle/EnemyCfg";
import { GoldRushCfg } from "./battle/GoldRushCfg";
import { HelperCfg } from "./battle/HelperCfg";
import { LevelCfg } from "./battle/LevelCfg";
import { GearCfg } from "./cards/GearCfg";
import { GearLevelCfg } from "./cards/GearLevelCfg";
import { PartnerCfg } from "./cards/PartnerCfg";
import { PartnerLevelCfg } from "./cards/PartnerLevelCfg";
import { PartnerTagCfg } from "./cards/PartnerTagCfg";
import { SkillCfg } from "./cards/SkillCfg";
import { SkillLevelCfg } from "./cards/SkillLevelCfg";
import { GuideCfg } from "./guide/GuideCfg";
import { GuideTextCfg } from "./guide/GuideTextCfg";
import { BreakMasteryCfg } from "./heroes/BreakMasteryCfg";
import { HeroCfg } from "./heroes/HeroCfg";
import { HeroExpCfg } from "./heroes/HeroExpCfg";
import { MasteryCfg } from "./heroes/MasteryCfg";
import { ToyCfg } from "./heroes/ToyCfg";
import { ToyLevelCfg } from "./heroes/ToyLevelCfg";
import { ToyPropCfg } from "./heroes/ToyPropCfg";
import { ToySummonCfg } from "./heroes/ToySummonCfg";
import { TraitCfg } from "./heroes/TraitCfg";
import { TraitComboCfg } from "./heroes/TraitComboCfg";
import { TraitCostCfg } from "./heroes/TraitCostCfg";
import { TraitKindCfg } from "./heroes/TraitKindCfg";
import { TraitLevelCfg } from "./heroes/TraitLevelCfg";
import type { ICfgParse } from "./ICfgParse";
import { AlchemyHeroCfg } from "./mine/AlchemyHeroCfg";
import { AlchemyShopCfg } from "./mine/AlchemyShopCfg";
import { BuildingCfg } from "./mine/BuildingCfg";
import { BuildingLevelCfg } from "./mine/BuildingLevelCfg";
import { MineCfg } from "./mine/MineCfg";
import { MineResearchCfg } from "./mine/MineResearchCfg";
import { MineRewardCfg } from "./mine/MineRewardCfg";
import { MineRewardGearCfg } from "./mine/MineRewardGearCfg";
import { PlunderHeroCfg } from "./mine/PlunderHeroCfg";
import { PlunderLevel } from "./mine/PlunderLevel";
import { PlunderQuest } from "./mine/PlunderQuest";
import { LegionHeroCfg } from "./ranking/LegionHeroCfg";
import { LegionRandCfg } from "./ranking/LegionRandCfg";
import { LegionRushCfg } from "./ranking/LegionRushCfg";
import { LegionWaveCfg } from "./ranking/LegionWaveCfg";
import { RankAiNameCfg } from "./ranking/RankAiNameCfg";
import { RankBossCfg } from "./ranking/RankBossCfg";
import { RankCfg } from "./ranking/RankCfg";
import { RankLeagueCfg } from "./ranking/RankLeagueCfg";
import { RankShopCfg } from "./ranking/RankShopCfg";
import { CollectionCfg } from "./relics/CollectionCfg";
import { RelicCfg } from "./relics/RelicCfg";
import { RelicCostCfg } from "./relics/RelicCostCfg";
import { RelicLevelCfg } from "./relics/RelicLevelCfg";
import { RingCfg } from "./relics/RingCfg";
import { RingLevelCfg } from "./relics/RingLevelCfg";
import { RingQualityLevelCfg } from "./relics/RingQualityLevelCfg";
import { TeasureCfg } from "./relics/TeasureCfg";
import { TeasureCostCfg } from "./relics/TeasureCostCfg";
import { TeasureLevelCfg } from "./relics/TeasureLevelCfg";
import { ExtralRewardCfg } from "./store/ExtralRewardCfg";
import { MailCfg } from "./store/MailCfg";
import { PassCfg } from "./store/PassCfg";
import { PassRewardsCfg } from "./store/PassRewardsCfg";
import { QuestCfg } from "./store/QuestCfg";
import { RouletteCfg } from "./store/RouletteCfg";
import { SevenChallengeCfg } from "./store/SevenChallengeCfg";
import { SevenLoginCfg } from "./store/SevenLoginCfg";
import { ShopCfg } from "./store/ShopCfg";
import { SummonExtraCfg } from "./store/SummonExtraCfg";
import { SummonWidgetCfg } from "./store/SummonWidgetCfg";

/**
 * The class of a reader, not an instance. Its static `Instance` is read only when the reader's
 * turn comes, so building `PLAN` asks for no instance yet.
 */
type Reader = { readonly Instance: ICfgParse };

/** What loads in turn, because the later tables build on the earlier ones. All these chains load side by side. */
const PLAN: readonly (readonly Reader[])[] = [
	...apart(
		ConstCfg,
		AssetCfg,
		LevelCfg,
		BossRushCfg,
		GoldRushCfg,
		EnemyCfg,
		BulletCfg,
		HeroCfg,
		HeroExpCfg,
		PropCfg,
		PropLevelCfg,
		MasteryCfg,
		GearCfg,
		GearLevelCfg,
		SummonWidgetCfg,
		ToySummonCfg,
		SummonExtraCfg,
		PartnerCfg,
		PartnerLevelCfg,
		PartnerTagCfg,
		SkillCfg,
		SkillLevelCfg,
		HelperCfg,
		MineCfg,
		MineRewardCfg,
		MineRewardGearCfg,
		MineResearchCfg,
		QuestCfg,
		RouletteCfg,
		PassCfg,
		PassRewardsCfg,
		CollectionCfg,
		ShopCfg,
		BlessTypeCfg,
		BlessLevelCfg,
		SevenLoginCfg,
		SysUnlockCfg,
		TraitCfg,
		TraitLevelCfg,
		TraitCostCfg,
		TraitKindCfg,
		TraitComboCfg,
		GuideCfg,
		DwarvenKingCfg,
		SevenChallengeCfg,
		ExtralRewardCfg,
		GuideTextCfg,
		MailCfg,
		LegionRandCfg,
		RingCfg,
		LegionWaveCfg,
		LegionRushCfg,
		LegionHeroCfg,
	),
	[RelicCfg, RelicCostCfg],
	...apart(
		TeasureCfg,
		TeasureCostCfg,
		RelicLevelCfg,
		TeasureLevelCfg,
		CaveRushCfg,
		RingLevelCfg,
		RingQualityLevelCfg,
		BuildingCfg,
		BuildingLevelCfg,
		PlunderLevel,
		PlunderQuest,
		PlunderHeroCfg,
		ShareCfg,
	),
	[RankCfg, RankAiNameCfg, RankLeagueCfg, RankBossCfg],
	...apart(RankShopCfg),
	[ToyCfg, ToyLevelCfg, ToyPropCfg],
	[AlchemyHeroCfg, AlchemyShopCfg],
	...apart(BreakMasteryCfg),
];

/** Loads every table. It comes before all other managers, which read tables from their own `load` on. */
@component("MgrCfg")
export class MgrCfg extends MgrBase {
	/**
	 * `declare` gives only the type and creates no property. A plain static field without a value
	 * could put undefined on this class and hide an inherited `Instance`.
	 */
	declare static Instance: MgrCfg;

	/** Settles when every table is in place; fails with the name of one that is not. */
	override async load(): Promise<void> {
		// Rejects with the first failure, whose message `ICfgParse.load` has already given the
		// table's name. The other chains aren't cancelled: they go on loading and may still fill
		// their readers after this has failed.
		await Promise.all(PLAN.map(loadInTurn));
	}

	/**
	 * Nothing to do at this step: each reader decodes and indexes its rows in `loaded`, which
	 * `take` runs within the reader's own `load`.
	 */
	override initLoadData(): void {}
}

/**
 * Wraps each reader in a chain of its own: `apart(A, B)` gives `[[A], [B]]`, which `PLAN` spreads
 * into two chains that load side by side. Written as `[A, B]`, they would be one chain, and B
 * would wait for A.
 */
function apart(...readers: Reader[]): Reader[][] {
	return readers.map((reader) => [reader]);
}

/**
 * Runs one chain. In `[ToyCfg, ToyLevelCfg, ToyPropCfg]` the last table isn't even requested
 * before the `loaded` of the first two has run.
 */
async function loadInTurn(readers: readonly Reader[]): Promise<void> {
	// The `await` inside the loop keeps the order; starting all loads and awaiting them together
	// would lose it. A failing reader ends the loop, so the readers behind it in the chain are not
	// loaded.
	for (const reader of readers) await reader.Instance.load();
}
