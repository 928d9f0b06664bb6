/*
 * Gives the views of both trees one record per mastery type, so that the same view code can serve
 * either: the table rows, the manager, the points that are spent and the guide's lesson.
 */
import { ASSET_TYPE, MASTERY_TYPE, SpecialGuideEnum } from "../../../core";
import { BreakMasteryCfg, MasteryCfg, type MasteryRow, type MasteryTree } from "../../../tables";
import type { MasteryTreeMgr } from "../MasteryTreeMgr";
import { MgrBreakMastery } from "../MgrBreakMastery";
import { MgrMastery } from "../MgrMastery";

interface Tree {
	readonly rows: MasteryTree<MasteryRow>;
	readonly manager: MasteryTreeMgr<MasteryRow>;
	readonly currency: ASSET_TYPE;
	/** The lesson about learning something here. */
	readonly lesson: SpecialGuideEnum;
}

/** What the views of the two trees show. */
export const trees: Readonly<Record<MASTERY_TYPE, Tree>> = {
	[MASTERY_TYPE.Common]: {
		rows: MasteryCfg.Instance,
		// A getter, since the manager is a component added after this module loads; a plain value
		// would keep what Instance was at that time.
		get manager() {
			return MgrMastery.Instance;
		},
		currency: ASSET_TYPE.Sp,
		lesson: SpecialGuideEnum.TouchUpgradeMastery,
	},
	[MASTERY_TYPE.Break]: {
		rows: BreakMasteryCfg.Instance,
		get manager() {
			return MgrBreakMastery.Instance;
		},
		currency: ASSET_TYPE.Break_SP,
		lesson: SpecialGuideEnum.TouchBreakMasteryProp,
	},
};
