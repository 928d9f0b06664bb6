import { heroStrength } from "../../../content/tables/curves/skills";
import { BattleWorld } from "../../../src/battle";
import { PROP_TYPE, QUEST_ACTIVE_ID, UNLOCKSYS_ID } from "../../../src/core";
import { BASE_STATS, HeldUpgrade, MgrUser, UserData, UserProp } from "../../../src/player";
import { spend } from "../../economy/hero";
import type { Strength } from "../../economy/strength";
import { type Habit, isOpen, TAP } from "./habit";
import { askedFor } from "./quests";

/** Stats that open late, and what opens them. */
const lockedStats: Readonly<Partial<Record<PROP_TYPE, UNLOCKSYS_ID>>> = {
	[PROP_TYPE.DoubleShot]: UNLOCKSYS_ID.DoubleShotAtribute,
	[PROP_TYPE.TripleShot]: UNLOCKSYS_ID.TripleShotAtribute,
};
const isTrainable = (type: PROP_TYPE) => !lockedStats[type] || isOpen(lockedStats[type]);
const levelOf = (type: PROP_TYPE) => UserProp.Instance.getData(type)!.level;

/** Buys the stats that bring most for their price. */
export function trainWell(): number {
	const levels = BASE_STATS.map(levelOf);
	const wanted = [...levels];
	spend(wanted, Number(UserData.Instance.coins), strengthOfNow(), (stat) => isTrainable(BASE_STATS[stat]));
	BASE_STATS.forEach((type, stat) => {
		hold(type, wanted[stat] - levels[stat]);
	});
	return 0;
}

/** What the hero has beside his stats. Factors of attack and health raise every level alike, so they decide nothing. */
function strengthOfNow(): Strength {
	const user = MgrUser.Instance;
	const attack = Number(user.calcAtk());
	const partners = BattleWorld.Instance.partners.flatMap((partner) => partner?.cfgId ?? []);
	const blows = partners.map((id) => Number(user.calcPartnerAtk(id)) * Number(user.calcPartnerAspd(id)));
	return {
		factor: () => 1,
		sum: (prop) => Number(user.calcPropAddation(prop)),
		partners: blows.reduce((sum, one) => sum + one, 0) / attack,
		skills: heroStrength[0],
	};
}

/** What the quest bar asks for, or else whichever of the first three stats is cheapest: a level or two at a time. */
export function trainAlike(): number {
	const [cheapest] = [PROP_TYPE.ATK, PROP_TYPE.HP, PROP_TYPE.HPRecovery].toSorted((a, b) => levelOf(a) - levelOf(b));
	return trainALittle(askedStat() ?? cheapest);
}

/** What the quest bar asks for, or the stat that he was told of, or else attack, and health every fifth time. */
export function trainingAttack(isAdvised: () => boolean): Habit {
	let times = 0;
	return () => {
		const advised = isAdvised() ? UserProp.Instance.findBest() : undefined;
		const taken = trainALittle(askedStat() ?? advised ?? (times % 5 === 4 ? PROP_TYPE.HP : PROP_TYPE.ATK));
		if (taken > 0) times++;
		return taken;
	};
}

/** The stat that the quest bar asks for, if there are coins for it. In the first days the finger shows it, too. */
function askedStat(): PROP_TYPE | undefined {
	const stat = (askedFor()?.activity ?? 0) - QUEST_ACTIVE_ID.EnhanceAtk + PROP_TYPE.ATK;
	const isAsked = BASE_STATS.includes(stat) && isTrainable(stat) && UserProp.Instance.levelUpEnable(stat);
	return isAsked ? stat : undefined;
}

function trainALittle(stat: PROP_TYPE): number {
	if (!UserProp.Instance.levelUpEnable(stat)) return 0;
	hold(stat, 5 + Math.floor(levelOf(stat) / 20));
	return TAP;
}

/** Holds the button of a stat until so many levels are bought, or the coins are gone. */
function hold(type: PROP_TYPE, levels: number): void {
	let left = levels;
	if (left <= 0) return;
	const button = new HeldUpgrade(type, {
		onBought: (bought) => {
			left -= bought;
		},
		onShort: () => {
			left = 0;
		},
	});
	button.begin();
	while (left > 0 && !UserProp.Instance.isMaxLevel(type, levelOf(type))) button.update(1);
	button.end();
}
