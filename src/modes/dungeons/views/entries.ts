/*
 * Gives single dungeons a component of their own, with the mode already set. All but the king's
 * behave just like UIBossLevelItem.
 */
import { GAME_LEVEL_TYPE, Language } from "../../../core";
import { component, type Label } from "../../../engine";
import { UserData } from "../../../player";
import { UIBossLevelItem } from "./UIBossLevelItem";

@component("UIBossRushLevelItem")
export class UIBossRushLevelItem extends UIBossLevelItem {
	override levelType = GAME_LEVEL_TYPE.BossRush;
}

@component("UIGoldRushLevelItem")
export class UIGoldRushLevelItem extends UIBossLevelItem {
	override levelType = GAME_LEVEL_TYPE.GoldRush;
}

@component("UICaveRushtem")
export class UICaveRushtem extends UIBossLevelItem {
	override levelType = GAME_LEVEL_TYPE.CaveRush;
}

/** The king has no difficulties: here the best fight so far shows in their place. */
@component("UIDwarvenKingRushLevelItem")
export class UIDwarvenKingRushLevelItem extends UIBossLevelItem {
	override levelType = GAME_LEVEL_TYPE.DwarvenKing;
	damageRecord!: Label;

	/**
	 * Replaces the refresh of the base class, whose onEnable registers it through this, so
	 * difficultyLabel is never written here.
	 */
	override refresh(): void {
		this.btnAdd.node.active = false;
		this.btnSub.node.active = false;
		const record = UserData.Instance.getDwarvenKingDamageRecord();
		// The function puts the record in as it is; in a plain string, patterns that begin with $
		// would be expanded.
		this.damageRecord.string = Language.Instance.getLangByID("HighestRecord").replace("{s}", () => String(record));
	}
}
