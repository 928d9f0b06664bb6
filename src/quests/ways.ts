import { MenuToggleType, QUEST_ACTIVE_ID, ToggleShopType, UNLOCKSYS_ID } from "../core";
import { UnlockCtrl } from "../player";

/** How a quest is done. */
interface Way {
	/** What must be open for it. */
	readonly systems: readonly UNLOCKSYS_ID[];
	/** One of these as well. */
	readonly anyOf?: readonly UNLOCKSYS_ID[];
	/** The page of the menu, and its tab, that the quest itself leads to. */
	readonly page?: readonly [MenuToggleType, tab?: number];
}

const { Shop, Equip, Skill, Partner, Mine, BossRush, GoldRush, Hero, Trait, Relices, HeroRush } = UNLOCKSYS_ID;
const summon: Way["page"] = [MenuToggleType.Shop, ToggleShopType.Summon];
const ways: Readonly<Partial<Record<number, Way>>> = {
	[QUEST_ACTIVE_ID.Summon]: { systems: [Shop], anyOf: [Equip, Partner, Skill], page: summon },
	[QUEST_ACTIVE_ID.SummonGear]: { systems: [Shop, Equip], page: summon },
	[QUEST_ACTIVE_ID.SummonSkill]: { systems: [Shop, Skill], page: summon },
	[QUEST_ACTIVE_ID.SummonPartner]: { systems: [Shop, Partner], page: summon },
	[QUEST_ACTIVE_ID.MineDig]: { systems: [Mine], page: [MenuToggleType.Mine] },
	[QUEST_ACTIVE_ID.MineResearch]: { systems: [Mine], page: [MenuToggleType.Mine] },
	[QUEST_ACTIVE_ID.ClearBoss]: { systems: [BossRush], page: [MenuToggleType.Battle] },
	[QUEST_ACTIVE_ID.ClearGold]: { systems: [BossRush, GoldRush], page: [MenuToggleType.Battle] },
	[QUEST_ACTIVE_ID.EnhanceGear]: { systems: [Equip] },
	[QUEST_ACTIVE_ID.EnhanceSkill]: { systems: [Skill] },
	[QUEST_ACTIVE_ID.EnhancePartner]: { systems: [Partner] },
	[QUEST_ACTIVE_ID.HeroLvup]: { systems: [Hero] },
	[QUEST_ACTIVE_ID.ClearDwarvenKing]: { systems: [BossRush, Trait] },
	[QUEST_ACTIVE_ID.ClearCaveRush]: { systems: [BossRush, Relices] },
	[QUEST_ACTIVE_ID.GetRelic]: { systems: [Relices] },
	[QUEST_ACTIVE_ID.ClearLegionRush]: { systems: [BossRush, HeroRush] },
};

/** Where the quest itself leads to; undefined if nowhere. */
export function pageFor(activity: number): Way["page"] | undefined {
	return ways[activity]?.page;
}

/** Whether all that an activity takes is open. */
export function canBeDone(activity: number): boolean {
	const way = ways[activity];
	const isOpen = (system: UNLOCKSYS_ID) => UnlockCtrl.Instance.isUnlock(system);
	return !way || (way.systems.every(isOpen) && (way.anyOf?.some(isOpen) ?? true));
}
