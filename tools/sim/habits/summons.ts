import { ASSET_TYPE, GameConst, QUEST_ACTIVE_ID, SUMMON_TYPE, UNLOCKSYS_ID } from "../../../src/core";
import { MgrSummon } from "../../../src/store";
import { amountOf, type Habit, isOpen, VISIT } from "./habit";
import { askedFor } from "./quests";

/** The kinds of cards, what opens each, and what quests call it. */
const kinds = [
	{ type: SUMMON_TYPE.Gear, system: UNLOCKSYS_ID.Equip, activity: QUEST_ACTIVE_ID.SummonGear },
	{ type: SUMMON_TYPE.Skill, system: UNLOCKSYS_ID.Skill, activity: QUEST_ACTIVE_ID.SummonSkill },
	{ type: SUMMON_TYPE.Partner, system: UNLOCKSYS_ID.Partner, activity: QUEST_ACTIVE_ID.SummonPartner },
];

interface Thrift {
	/** Diamonds that he keeps for something else. */
	savings?(): number;
	/** For a quest that asks for more cards than these he changes no plans. */
	readonly few?: number;
}

/** Spends diamonds on cards: of the kind that a quest asks for, or of that which he has fewest of. */
export function summoning({ savings = () => 0, few = Number.POSITIVE_INFINITY }: Thrift = {}): Habit {
	return () => {
		if (!isOpen(UNLOCKSYS_ID.Shop)) return 0;
		const summon = MgrSummon.Instance;
		const open = kinds.filter(({ system }) => isOpen(system));
		const quest = askedFor();
		const asked = open.find(({ activity }) => activity === quest?.activity && quest.left <= few);
		const rarest = open.toSorted((a, b) => summon.getLvData(a.type).total - summon.getLvData(b.type).total)[0];
		const diamonds = amountOf(ASSET_TYPE.Diamond) - (asked ? 0 : savings());
		const price = [GameConst.SUMMON_PRICE_FULL, GameConst.SUMMON_PRICE_NORMAL].find((one) => one <= diamonds);
		const kind = asked ?? rarest;
		return kind && price && summon.DiamondSummon(kind.type, price) ? 2 * VISIT : 0;
	};
}
