import { GameConst, Language, Singleton, Tools } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { RankAiNameRow, RankPlayer } from "./rows";

/** The rivals that the game plays. */
@Singleton
export class RankAiNameCfg extends RowsCfg<RankAiNameRow> {
	override readonly jsonFileName = "rankAiName";

	static get Instance(): RankAiNameCfg {
		return Singleton.get(RankAiNameCfg);
	}

	getPlayersCount(): number {
		return this.rows.length;
	}

	/** A rival as it enters a ranking. */
	createAiData(id: number): RankPlayer {
		const { enName, cnName, point } = this.get(id)!;
		return { id, enName, cnName, engName: enName, point, refreshTimes: 0, lastRefreshStamp: Tools.GetNowTime() };
	}

	/** The player as they enter a ranking. */
	createMyData(): RankPlayer {
		const name = GameConst.PLAYER_NAME;
		const cnName = Language.Instance.getLangByID(name);
		return { id: 0, enName: name, cnName, engName: name, point: 0, refreshTimes: 0, lastRefreshStamp: 0 };
	}
}
