import { Tools, Utils } from "../../core";
import { RankActData } from "../../player";
import { RankBossCfg, RankLeagueCfg } from "../../tables";

/** The player's id in every ranking. */
export const MYSELF = 0;
const SECOND_PLACE = 1;

export interface RivalsDay {
	/** Up to when rivals fight: now, or the end of their period. */
	readonly until: number;
	/** Whether every try succeeds. For the debug panel. */
	readonly isLucky: boolean;
}

/** Lets every rival try his luck whose time has come. Answers whether anybody has won points. */
export function letRivalsFight(ranking: number, day: RivalsDay): boolean {
	const { bossLevel, playersData } = RankActData.Instance.getData(ranking);
	// Nobody runs before the player has joined in.
	if (bossLevel < 1) return false;
	return playersData.filter(({ id }, place) => id !== MYSELF && fight(ranking, place, day)).length > 0;
}

/** A rival tries as often as his place allows, and has a day's worth of tries at most. Answers whether he has won points. */
function fight(ranking: number, place: number, { until, isLucky }: RivalsDay): boolean {
	const { rankType: league } = RankActData.Instance.getData(ranking);
	const slot = RankActData.Instance.getRankIndexData(ranking, place);
	const pause = RankLeagueCfg.Instance.getRefreshDiff(league, place);
	const waited = Math.floor((until - slot.refreshTimeStamp) / 1000);
	if (slot.refreshTimes > RankLeagueCfg.Instance.getPlayerRefreshTimeMax(league, place) || waited < pause) return false;
	const isWon = isLucky || Utils.randomRange(0, 100) < luckAt(ranking, league, place);
	const applause = isWon ? (RankBossCfg.Instance.getLevelReward(ranking, true).nums[0] ?? 0) : 0;
	RankActData.Instance.change(ranking, ({ playersData, rankIndexData }) => {
		rankIndexData[place].refreshTimes++;
		rankIndexData[place].refreshTimeStamp = Tools.GetNowTime();
		playersData[place].point += applause * Math.floor(waited / pause);
	});
	return applause > 0;
}

/** In percent. A player who runs away from the field wakes up the one behind. */
function luckAt(ranking: number, league: number, place: number): number {
	const luck = RankLeagueCfg.Instance.getPlayerRefreshRate(league, place);
	return place === SECOND_PLACE ? Math.max(luck, RankLeagueCfg.Instance.getSecondPlayerRefreshRate(ranking)) : luck;
}
