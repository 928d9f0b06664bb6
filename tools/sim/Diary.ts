import { GameConst, NumberPlus } from "../../src/core";
import { BattleNormal } from "../../src/modes";
import { BASE_STATS, MgrUser, UserData, UserProp } from "../../src/player";
import { QuestChain } from "../../src/quests";
import { countDefeats } from "./defeats";

const COLUMNS = ["day", "played", "level", "power", "attack", "health", "coins/min", "quest", "defeats", "by bosses"];
const WIDTH = 11;

/** Prints how the player stands, a line for each moment that it is told of. */
export class Diary {
	private readonly defeats = countDefeats();
	private last = { minutes: 0, earned: 0 };

	constructor() {
		print(COLUMNS);
	}

	/** After so many days since the first start, and so many minutes of play. */
	note(day: number, minutes: number): void {
		const user = MgrUser.Instance;
		const earned = coinsEarned();
		const income = (earned - this.last.earned) / (minutes - this.last.minutes);
		const amounts = [user.calcTotalAtk(), user.calcAtk(), user.calcHp(), income].map((amount) =>
			NumberPlus.format(amount),
		);
		const { currLevel } = BattleNormal.Instance;
		const { all, byBosses } = this.defeats;
		print([day.toFixed(2), minutes.toFixed(0), currLevel, ...amounts, questNumber(), all, byBosses]);
		this.last = { minutes, earned };
	}
}

/** The place in the chain, as the main screen shows it. */
function questNumber(): number {
	return QuestChain.Instance.chainQuestId - GameConst.CHAIN_QUEST_DEFAULT_ID + 1;
}

/** What is in the purse, and what was spent on stats. */
function coinsEarned(): number {
	const spent = BASE_STATS.map((type) => Number(UserProp.Instance.getData(type)!.totalCost));
	return spent.reduce((sum, cost) => sum + cost, Number(UserData.Instance.coins));
}

function print(cells: readonly (string | number)[]): void {
	console.log(cells.map((cell) => String(cell).padStart(WIDTH)).join(""));
}
