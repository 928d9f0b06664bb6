import { GuidePlace, UNLOCKSYS_ID } from "../../core";
import { BlessData, helps, UnlockCtrl } from "../../player";
import { BlessLevelCfg, BlessTypeCfg } from "../../tables";

const records = () => Object.values(BlessTypeCfg.Instance.cfg).map(({ type }) => BlessData.Instance.getData(type));

/** They may cost a video, and burn down. */
helps.blessings = {
	count() {
		const isDark = records().every(({ type }) => BlessData.Instance.getRemainTime(type) <= 0);
		return isDark && UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Bless) ? records().length : 0;
	},
	worth: () => Math.max(...records().map(({ type, level }) => BlessLevelCfg.Instance.get(type, level)!.addition / 100)),
	way: () => [GuidePlace.Blessings, GuidePlace.Bless],
	isPassing: true,
};
