import { DAY_SECONDS, RANK_UP_TYPE, Singleton } from "../../core";
import { playerState } from "../playerState";
import { RowsCfg } from "../RowsCfg";
import type { RankLeagueRow } from "./rows";

/** The leagues of the ranking, by RANK_TYPE. Places count from 0 here. */
@Singleton
export class RankLeagueCfg extends RowsCfg<RankLeagueRow> {
	override readonly jsonFileName = "rankLeague";

	static get Instance(): RankLeagueCfg {
		return Singleton.get(RankLeagueCfg);
	}

	/** Where a period that ends at this place leads. */
	getUpRankTag(league: number, place: number): RANK_UP_TYPE {
		const range = this.get(league)!.upRank.find((text) => {
			const [first, last] = text.split("|")[1].split("-").map(Number);
			return first <= place + 1 && place + 1 <= last;
		});
		return range ? Number.parseInt(range, 10) : RANK_UP_TYPE.Down;
	}

	/** How often a day the rival at this place may score. */
	getPlayerRefreshTimeMax(league: number, place: number): number {
		return valueAt(this.get(league)!.aiTimeMax, place) ?? 1;
	}

	/** The chance in percent that it scores when it may. */
	getPlayerRefreshRate(league: number, place: number): number {
		return valueAt(this.get(league)!.aiTimeProbability, place) ?? 0;
	}

	/** Seconds between two scores. */
	getRefreshDiff(league: number, place: number): number {
		return DAY_SECONDS / this.getPlayerRefreshTimeMax(league, place);
	}

	/** The second place fights harder the further the player leads: its chance in percent, 0 while they are close. */
	getSecondPlayerRefreshRate(ranking: number): number {
		const { rankType, playersData } = playerState.ranking(ranking)!;
		const { aiTimeCondition, aiTimeUp } = this.get(rankType)!;
		const lead = playersData.find(({ id }) => id === 0)!.point - playersData[1].point;
		const reached = aiTimeCondition.findLastIndex((condition) => lead > condition);
		return reached < 0 ? 0 : this.getPlayerRefreshRate(rankType, 1) + aiTimeUp[reached];
	}
}

/** The n of the "place|n" text at this index. */
function valueAt(texts: readonly string[], index: number): number | undefined {
	return index in texts ? Number.parseInt(texts[index].split("|")[1], 10) : undefined;
}
