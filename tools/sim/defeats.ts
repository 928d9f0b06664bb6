import { GlobalEvent } from "../../src/core";
import { globalEvents } from "../../src/engine";
import { BattleNormal } from "../../src/modes";

/** Counts the fights of the road that are lost from now on, and those among them that a boss has won. */
export function countDefeats(): { readonly all: number; readonly byBosses: number } {
	const defeats = { all: 0, byBosses: 0 };
	globalEvents.on(GlobalEvent.RestartLevel, () => {
		defeats.all++;
		if (BattleNormal.Instance.boosFailTimes > 0) defeats.byBosses++;
	});
	return defeats;
}
