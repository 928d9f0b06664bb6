import { BattleWorld } from "../../../battle";
import { GAME_LEVEL_TYPE, Language, MgrUi, UIPrefabs } from "../../../core";
import { component } from "../../../engine";
import { UIBossLevelItem } from "../../dungeons/views/UIBossLevelItem";
import { MgrLevel } from "../../levels/MgrLevel";

/** The entrance to the parade: the player chooses the squad before anything happens. */
@component("UILegionRushLevelItem")
export class UILegionRushLevelItem extends UIBossLevelItem {
	override levelType = GAME_LEVEL_TYPE.LegionRush;

	/** A ring of this level is the reward. */
	override refreshReward(): void {
		this.rewardLabel.string = `${Language.Instance.getLangByID("Level")}${MgrLevel.Instance.getCurDifficulty(this.levelType)}`;
	}

	override onClicKEnter(): void {
		void this.enter();
	}

	private async enter(): Promise<void> {
		if (!(await MgrLevel.Instance.enterBossLevel(this.levelType))) return;
		BattleWorld.Instance.pause();
		void MgrUi.Instance.openViewAsync(UIPrefabs.LegionAddHeroView);
	}
}
