/*
 * Supplies the common tree's table, save key, currency, event, bonus formula and shortage message
 * to the shared manager, which does the buying, unlocking and resetting.
 */
import { ASSET_TYPE, GlobalEvent, Language, NumberPlus } from "../../core";
import { component } from "../../engine";
import { MasteryCfg, type MasteryRow } from "../../tables";
import { Toast } from "../../ui";
import { type MasteryKind, MasteryTreeMgr } from "./MasteryTreeMgr";

/** What heroes learn on their way up: each of their levels brings a point. */
@component("MgrMastery")
export class MgrMastery extends MasteryTreeMgr<MasteryRow> {
	declare static Instance: MgrMastery;

	protected override readonly kind: MasteryKind<MasteryRow> = {
		rows: MasteryCfg.Instance,
		saveKey: "user-mastery-datas",
		currency: ASSET_TYPE.Sp,
		levelChanged: GlobalEvent.MasteryLvChange,
		// Grows in proportion to the level: 0.1 a level gives 0.3 at level 3.
		bonusOf: ({ propAdd }, k, level) => NumberPlus.mul(propAdd[k], level),
		tellShort: () => Toast.warn(Language.Instance.getLangByID("Not enough Sp")),
	};
}
