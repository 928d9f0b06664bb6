import { GAME_LEVEL_TYPE, Language } from "../../../core";
import { component } from "../../../engine";
import { UIBossLevelItem } from "../../dungeons/views/UIBossLevelItem";
import { MgrLevel } from "../../levels/MgrLevel";

/** The entrance to the parade. */
@component("UILegionRushLevelItem")
export class UILegionRushLevelItem extends UIBossLevelItem {
	override levelType = GAME_LEVEL_TYPE.LegionRush;

	/** A ring of this level is the reward. */
	override refreshReward(): void {
		this.rewardLabel.string = `${Language.Instance.getLangByID("Level")}${MgrLevel.Instance.getCurDifficulty(this.levelType)}`;
	}
}
