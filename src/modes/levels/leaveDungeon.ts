import { BattleWorld } from "../../battle";
import { Language } from "../../core";
import { Alert } from "../../ui";
import { DUNGEONS } from "./dungeons";

/** Lets those go who have nothing to lose, and asks the others first. */
export function leaveDungeon(go: () => void): void {
	const { currGameModeType: mode } = BattleWorld.Instance;
	const question = DUNGEONS.get(mode)?.askLeaving?.();
	if (!question) {
		go();
		return;
	}
	const alert = Alert.open(Language.Instance.getLangByID(question));
	alert.confirm(() => {
		if (BattleWorld.Instance.currGameModeType === mode) go(); // the fight may have ended meanwhile
	});
	alert.cancel();
}
