import { ASSET_TYPE, GlobalEvent, Language, NumberPlus, SpecialGuideEnum } from "../../core";
import { component, services } from "../../engine";
import { neighbours } from "../../player";
import { BreakMasteryCfg, type BreakMasteryRow } from "../../tables";
import { Toast } from "../../ui";
import { MgrHero } from "../MgrHero";
import { type MasteryKind, MasteryTreeMgr } from "./MasteryTreeMgr";

/** What only heroes learn who have broken through: each of their further levels brings a point. */
@component("MgrBreakMastery")
export class MgrBreakMastery extends MasteryTreeMgr<BreakMasteryRow> {
	declare static Instance: MgrBreakMastery;

	protected override readonly kind: MasteryKind<BreakMasteryRow> = {
		rows: BreakMasteryCfg.Instance,
		saveKey: "user-break-mastery-datas",
		currency: ASSET_TYPE.Break_SP,
		levelChanged: GlobalEvent.MasteryBreakLvChange,
		bonusOf: ({ propFirst, propAdd }, k, level) => NumberPlus.add(propFirst, NumberPlus.mul(propAdd[k], level - 1)),
		tellShort: () => Toast.tip(Language.Instance.getLangByID("Not enough PP")),
	};

	/** Whether a hero has gone beyond the cap that he broke. */
	isUnlock(): boolean {
		return MgrHero.Instance.getBreakTotalNums() > 0 && MgrHero.Instance.getOver100HeroId() > 0;
	}

	/** Shows the player the tree when it opens. */
	checkGuide(): void {
		if (!this.isUnlock()) return;
		services.log.log("checkGuideComplete");
		neighbours.guide.checkSpecial(SpecialGuideEnum.TouchBreakMasteryMenu);
	}
}
