import { GuidePlace, UNLOCKSYS_ID } from "../../core";
import { BlessData, helps, UnlockCtrl } from "../../player";
import { BlessTypeCfg } from "../../tables";

/** What they add to a fight. */
const BLESSING = 0.2;

const records = () => Object.values(BlessTypeCfg.Instance.cfg).map(({ type }) => BlessData.Instance.getData(type));

/** They may cost a video, and burn down. */
helps.blessings = {
	count() {
		const isDark = records().every(({ type }) => BlessData.Instance.getRemainTime(type) <= 0);
		return isDark && UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Bless) ? records().length : 0;
	},
	worth: () => BLESSING,
	way: () => [GuidePlace.Blessings, GuidePlace.Bless],
	isPassing: true,
};
