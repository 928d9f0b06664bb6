/*
 * What the start asks of features that are not built yet: managers, and prefabs that the game wants ready before it runs.
 * Each does the least that the start relies on. Whoever builds a feature takes its entry out of here.
 */
import { MgrBase, type PrefabEntry, UIPrefabs } from "../core";
import { Component, component } from "../engine";

class StandInManager extends MgrBase {
	override load(): void {}
	override initLoadData(): void {}
}

for (const name of ["MgrRoulette", "MgrSevenChallenge", "MgrExtralData", "MgrShare"]) {
	component(name)(class extends StandInManager {});
}

/** Empty nodes; `standIns.prefab.ts` makes them. */
export const STAND_IN_PREFABS: readonly PrefabEntry[] = [UIPrefabs.InviteBtn];

for (const { viewComp } of STAND_IN_PREFABS) if (viewComp) component(viewComp)(class extends Component {});
