import questTable from "../../content/tables/quest";
import { QUEST_ACTIVE_ID, QUEST_TYPE, QUEST_VALUE_UPDATE_TYPE } from "../../src/core";
import type { QuestRow } from "../../src/tables";
import * as plan from "./plan";
import type { Moment } from "./player";
import { goldRushDays } from "./rush";
import { heroesOwned } from "./strength";
import { train } from "./training";

const A = QUEST_ACTIVE_ID;

/** Who is asked for a stat trains it before the others, and is there sooner than by what helps most. */
const FAVOUR = 1.07;

/** How far the player has come at some moment in what quests ask for in all. */
type Progress = (moment: Moment) => number;

function progressOf(moments: readonly Moment[]): Readonly<Partial<Record<QUEST_ACTIVE_ID, Progress>>> {
	const rushes = goldRushDays(moments, Math.ceil(moments[moments.length - 1].day));
	const rush: Progress = ({ day }) => rushes[Math.min(rushes.length - 1, Math.floor(day))].difficulty;
	// The chain pays for the first eleven of each kind itself.
	const cards: Progress = ({ day }) => Math.max(11, plan.cardsDrawn(day));
	const stats = [A.EnhanceAtk, A.EnhanceHp, A.EnhanceHPRecovery, A.EnhanceAspd];
	const finerStats = [A.EnhanceCriticalHitChance, A.EnhanceCriticalHitDamage, A.EnhanceDouble, A.EnhanceTriple];
	return {
		...Object.fromEntries(
			[...stats, ...finerStats].map((stat, index) => [stat, (at: Moment) => FAVOUR * at.stats[index]]),
		),
		[A.ClearStage]: ({ level }) => level - 1,
		[A.ClearBoss]: rush,
		[A.ClearGold]: rush,
		[A.ClearCaveRush]: ({ day }) => plan.hollowDifficulty(day),
		[A.ClearLegionRush]: ({ day }) => plan.paradeDifficulty(day),
		[A.ClearDwarvenKing]: () => 1,
		[A.ObtainReceive]: () => 1,
		[A.SummonGear]: cards,
		[A.SummonSkill]: cards,
		[A.SummonPartner]: cards,
		[A.MineDig]: ({ day }) => plan.tilesDug(day),
		[A.MineResearch]: ({ day }) => plan.researches(day),
		[A.GetRelic]: ({ day }) => plan.relicsFound(day),
		[A.HeroLvup]: ({ day }) => train(plan.shards(day), heroesOwned(day)).total,
	};
}

export interface Claim {
	readonly quest: QuestRow;
	readonly day: number;
}

/** When the player finishes each quest of the chain. What counts from the day it is asked is done in passing. */
export function chainClaims(moments: readonly Moment[]): Claim[] {
	const progress = progressOf(moments);
	let next = 0;
	return Object.values(questTable)
		.filter(({ type }) => type === QUEST_TYPE.Chain)
		.map((quest) => {
			if (quest.updateType === QUEST_VALUE_UPDATE_TYPE.Set) {
				while (next < moments.length && progress[quest.activeId]!(moments[next]) < quest.max) next++;
			}
			return { quest, day: moments[next]?.day ?? Number.POSITIVE_INFINITY };
		});
}
