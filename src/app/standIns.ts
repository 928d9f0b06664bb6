/*
 * What the start asks of features that are not built yet: managers, and prefabs that the game wants ready before it runs.
 * Each does the least that the start relies on. Whoever builds a feature takes its entry out of here.
 */
import { GlobalEvent, MgrBase, type PrefabEntry, SUMMON_TYPE, UIPrefabs } from "../core";
import { Component, component, globalEvents } from "../engine";
import { MgrSummon } from "../store";

class StandInManager extends MgrBase {
	override load(): void {}
	override initLoadData(): void {}
}

for (const name of ["MgrRoulette", "MgrSevenChallenge", "MgrExtralData", "MgrRankAct", "MgrRankShop", "MgrShare"]) {
	component(name)(class extends StandInManager {});
}

/** Nobody can enter the shop yet, but the quest chain asks for the first summon of each kind: it comes as the kind opens. */
@component("MgrGuide")
export class MgrGuide extends StandInManager {
	override initLoadData(): void {
		const { UnlockEquip, UnlockSkill, UnlockPartner } = GlobalEvent;
		const { Gear, Skill, Partner } = SUMMON_TYPE;
		const firstCards = (type: SUMMON_TYPE) => () => MgrSummon.Instance.doSummon(type, [1], 11);
		globalEvents.on(UnlockEquip, firstCards(Gear), this);
		globalEvents.on(UnlockSkill, firstCards(Skill), this);
		globalEvents.on(UnlockPartner, firstCards(Partner), this);
	}
}

/** Empty nodes; `standIns.prefab.ts` makes them. */
export const STAND_IN_PREFABS: readonly PrefabEntry[] = [
	UIPrefabs.HeroUnlockProp,
	UIPrefabs.UIHeroUnlock,
	...UIPrefabs.ShopItems,
	UIPrefabs.HeroListView,
	UIPrefabs.InviteBtn,
	// not loaded at game entry, but whenever a scene is left
	{ ...UIPrefabs.GuideUI, viewComp: "GuideUI" },
];

for (const { viewComp } of STAND_IN_PREFABS) if (viewComp) component(viewComp)(class extends Component {});
