/*
 * What the start asks of features that are not built yet: managers, and prefabs that the game wants ready before it runs.
 * Each does the least that the start relies on. Whoever builds a feature takes its entry out of here.
 */
import { MgrGear, MgrPartner, MgrSkill } from "../cards";
import { GlobalEvent, MgrBase, type PrefabEntry, type SUMMON_TYPE, UIPrefabs, Utils } from "../core";
import { Component, component, globalEvents } from "../engine";
import { GearCfg, PartnerCfg, SkillCfg } from "../tables";

class StandInManager extends MgrBase {
	override load(): void {}
	override initLoadData(): void {}
}

for (const name of [
	...["MgrGuide", "MgrQuest", "MgrShop", "MgrMineResearch", "MgrMine"],
	...["MgrMastery", "MgrBreakMastery", "MgrRoulette", "MgrPass", "MgrCollection", "MgrTrait"],
	...["MgrBattleChest", "MgrSevenChallenge", "MgrExtralData", "MgrLegionRush"],
	...["MgrRob", "MgrRankAct", "MgrToy", "MgrAlchemy", "MgrAlchemyShop", "MgrRankShop", "MgrShare"],
]) {
	component(name)(class extends StandInManager {});
}

/** Players can't summon yet. The first cards of each kind, which the quest chain will pay for, come as their kind opens. */
@component("MgrSummon")
export class MgrSummon extends StandInManager {
	declare static Instance: MgrSummon;

	override initLoadData(): void {
		const { UnlockEquip, UnlockSkill, UnlockPartner } = GlobalEvent;
		globalEvents.on(UnlockEquip, () => MgrGear.Instance.addGears(draw(GearCfg.Instance.getQualityGears(1))), this);
		globalEvents.on(UnlockSkill, () => MgrSkill.Instance.addSkills(draw(SkillCfg.Instance.getQualitySkills(1))), this);
		globalEvents.on(
			UnlockPartner,
			() => MgrPartner.Instance.addPartners(draw(PartnerCfg.Instance.getQualityPartners(1))),
			this,
		);
	}

	getLvData(_type: SUMMON_TYPE): { total: number } | undefined {
		return undefined;
	}
}

function draw(cards: readonly { readonly id: number }[]): number[] {
	return Array.from({ length: 11 }, () => cards[Utils.randomInt(cards.length)].id);
}

/** Empty nodes; `standIns.prefab.ts` makes them. */
export const STAND_IN_PREFABS: readonly PrefabEntry[] = [
	UIPrefabs.LegionAddationInfo,
	UIPrefabs.HeroUnlockProp,
	UIPrefabs.UIHeroUnlock,
	...UIPrefabs.ShopItems,
	UIPrefabs.EnhanceResult,
	UIPrefabs.TransResult,
	UIPrefabs.BossLevelMask,
	UIPrefabs.QuestDailyView,
	UIPrefabs.HeroListView,
	UIPrefabs.LegionAddHeroView,
	UIPrefabs.LegionSelectPropView,
	UIPrefabs.InviteBtn,
	// not loaded at game entry, but whenever a scene is left
	{ ...UIPrefabs.GuideUI, viewComp: "GuideUI" },
];

for (const { viewComp } of STAND_IN_PREFABS) if (viewComp) component(viewComp)(class extends Component {});
