import { GAME_LEVEL_TYPE, GlobalEvent, MgrUi, UIPrefabs } from "../../../core";
import { director, globalEvents } from "../../../engine";
import { MgrLevel } from "../../levels/MgrLevel";

export function open(): void {
	MgrLevel.Instance.setMaxDifficulty(GAME_LEVEL_TYPE.BossRush, 7);
	MgrLevel.Instance.setCurDifficulty(GAME_LEVEL_TYPE.BossRush, 6);
	globalEvents.emit(GlobalEvent.CloseAllView);
	void MgrUi.Instance.openViewAsync(UIPrefabs.PageBoss, { root: director.find("Canvas/game/pages")! });
}
