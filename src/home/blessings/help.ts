import { GuidePlace, Language, UNLOCKSYS_ID } from "../../core";
import { BlessData, helps, UnlockCtrl } from "../../player";
import { BlessTypeCfg } from "../../tables";

/** What one adds to a fight. */
const BLESSING = 0.2;
/** Those for attack and skills. The third one brings coins, and beats nobody. */
const FOR_FIGHTS = [2, 3];

/** The blessings that would help in a fight, but don't burn. */
export function missingBlessings(): number[] {
	return FOR_FIGHTS.filter((type) => BlessData.Instance.getRemainTime(type) <= 0);
}

/** They may cost a video, and burn down. */
helps.blessings = {
	count: () => (UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Bless) ? missingBlessings().length : 0),
	what: () => Language.Instance.getLangByID(BlessTypeCfg.Instance.get(missingBlessings()[0]!)!.name),
	worth: () => BLESSING,
	way: () => [GuidePlace.Blessings, GuidePlace.Bless],
	isPassing: true,
};
