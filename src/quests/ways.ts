import { MenuToggleType, QUEST_ACTIVE_ID, ToggleShopType, UNLOCKSYS_ID } from "../core";
import { MgrUser } from "../player";

/** A page that serves a quest, and the systems that must be open for it. */
interface Way {
	readonly systems: readonly UNLOCKSYS_ID[];
	/** One of these as well. */
	readonly anyOf?: readonly UNLOCKSYS_ID[];
	readonly page: readonly [MenuToggleType, tab?: number];
}

const { Shop, Equip, Skill, Partner, Mine, BossRush, GoldRush } = UNLOCKSYS_ID;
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
};

/** The page of the menu, and its tab, on which an activity takes place; undefined for what needs none. */
export function pageFor(activity: number): Way["page"] | undefined {
	return ways[activity]?.page;
}

/** Whether all that an activity takes is open. */
export function canBeDone(activity: number): boolean {
	const way = ways[activity];
	const isOpen = (system: UNLOCKSYS_ID) => MgrUser.Instance.isUnlock(system);
	return !way || (way.systems.every(isOpen) && (way.anyOf?.some(isOpen) ?? true));
}
