import { ASSET_TYPE, GameConst, NumberPlus, PROP_TYPE, UNLOCKSYS_ID } from "../../core";
import { BlessData, UnlockCtrl, UserData, UserProp } from "../../player";
import { neighbours } from "../neighbours";
import { BattleNormal } from "./BattleNormal";

const BLESSINGS = [1, 2, 3];
const BLESSINGS_WAY = 2;
/** Defeats by one boss after which more of the same is no use. */
const ENOUGH = 3;

export interface Advice {
	/** Which of the four ways: training, the shop, blessings, dungeons. */
	readonly row: number;
	/** Says why. */
	readonly text: string;
	readonly count: string;
}

/**
 * What helps a beaten player most right now; undefined when none of the ways has anything for him. What he already owns
 * comes first, and a blessing, which may cost a video, after all that lasts.
 */
export function bestAdvice(): Advice | undefined {
	const isOpen = (system: UNLOCKSYS_ID) => UnlockCtrl.Instance.isUnlock(system);
	const { diams } = UserData.Instance;
	const keys = UserData.Instance.getItem(ASSET_TYPE.BossRushKey);
	const forgotten = UserProp.Instance.findForgotten();
	const ways: readonly (Advice & { helps: boolean })[] = [
		{ ...{ row: 0, text: "lost_why_slot", count: "" }, helps: neighbours.skills.freePlaces > 0 },
		{
			...{ row: 0, text: "lost_why_hero", count: "" },
			helps: isOpen(UNLOCKSYS_ID.Hero) && neighbours.heroes.getReadyToRise().length > 0,
		},
		{
			...{ row: 1, text: "lost_why_shop", count: NumberPlus.number_format(diams, 0) },
			helps: isOpen(UNLOCKSYS_ID.Shop) && NumberPlus.compare(diams, GameConst.SUMMON_PRICE_NORMAL),
		},
		{
			...{ row: 3, text: "lost_why_gate", count: NumberPlus.format(keys) },
			helps: isOpen(UNLOCKSYS_ID.BossRush) && NumberPlus.compare(keys, 1),
		},
		{
			...{ row: 0, text: "lost_why_forgotten", count: "" },
			helps: forgotten !== undefined && UserProp.Instance.levelUpEnable(forgotten),
		},
		{
			...{ row: BLESSINGS_WAY, text: "lost_why_bless", count: "" },
			helps: isOpen(UNLOCKSYS_ID.Bless) && BLESSINGS.every((kind) => BlessData.Instance.getRemainTime(kind) <= 0),
		},
		{
			...{ row: 0, text: "lost_why_train", count: "" },
			helps: UserProp.Instance.levelUpEnable(PROP_TYPE.ATK),
		},
	];
	return ways.find(({ helps }) => helps);
}

/** Whether a beaten player does best to come back later: he has tried enough, and owns nothing more that would help. */
export function shouldRest(): boolean {
	const advice = bestAdvice();
	const ownsNothing = advice === undefined || advice.row === BLESSINGS_WAY;
	// the campaign may not have begun yet
	return ownsNothing && BattleNormal.Instance?.boosFailTimes >= ENOUGH;
}
