/*
 * Prepares a player with some progress, closes all views and opens the page of dungeons under the
 * node of the pages.
 */
import { GAME_LEVEL_TYPE, GlobalEvent, MgrUi, UIPrefabs } from "../../../core";
import { director, globalEvents } from "../../../engine";
import { UserData } from "../../../player";
import { enrichSamplePlayer } from "../../../player/samplePlayer";
import { MgrLevel } from "../../levels/MgrLevel";

/** Every dungeon is open, and some have been played for days. */
export function open(): void {
	enrichSamplePlayer();
	MgrLevel.Instance.setMaxDifficulty(GAME_LEVEL_TYPE.BossRush, 7);
	// Between 1 and the highest, 7, so that both arrows show on this card.
	MgrLevel.Instance.setCurDifficulty(GAME_LEVEL_TYPE.BossRush, 6);
	UserData.Instance.saveDwarvenKingDamageRecord("12.4A");
	globalEvents.emit(GlobalEvent.CloseAllView);
	void MgrUi.Instance.openViewAsync(UIPrefabs.PageBoss, { root: director.find("Canvas/game/pages")! });
}
