import { ASSET_TYPE, HeroSource, SUMMON_TYPE, UNLOCKSYS_ID } from "../../../src/core";
import { MgrHero } from "../../../src/heroes";
import { HeroData } from "../../../src/player";
import { MgrSummon } from "../../../src/store";
import { HeroCfg, type HeroRow } from "../../../src/tables";
import { amountOf, isOpen, repeat, VISIT } from "./habit";

/** The leader first, then the others as they came. */
const roster = () => [...new Set([HeroData.Instance.battleId, ...HeroData.Instance.getAllDatas().keys()])];

/** Shards go to the leader, then to one hero after the other. */
export function raiseHeroes(): number {
	if (!isOpen(UNLOCKSYS_ID.Hero)) return 0;
	const heroes = MgrHero.Instance;
	const used = roster().reduce((sum, id) => {
		return sum + repeat(() => amountOf(ASSET_TYPE.SlimeExp) > 0 && !heroes.isAtLimit(id) && heroes.enhance(id));
	}, 0);
	return used > 0 ? VISIT : 0;
}

/** Whose break comes next: the leader's, or else the cheapest. */
function nextToBreak(): number | undefined {
	const waiting = roster().filter((id) => MgrHero.Instance.isCanBreak(id));
	const price = (id: number) => (id === HeroData.Instance.battleId ? 0 : MgrHero.Instance.getBreakPrice(id).diamonds);
	return waiting.toSorted((a, b) => price(a) - price(b))[0];
}

export function breakThrough(): number {
	const ready = nextToBreak();
	return ready !== undefined && MgrHero.Instance.breakThrough(ready) ? VISIT : 0;
}

/** Whoever can pay sees that a hero is ready, and never saves for the leader. */
export function breakAnybody(): number {
	const [ready] = MgrHero.Instance.getReadyToBreak();
	return ready !== undefined && MgrHero.Instance.breakThrough(ready) ? VISIT : 0;
}

/** Cards come first: a hero may cost so many diamonds for each that was drawn of a kind. */
const PER_CARD = 40;

/** The diamonds that he keeps for the next hero, or for a break while the leader can't grow without one, or not at all. */
export function heroSavings(): number {
	const next = nextToBreak();
	if (next !== undefined && MgrHero.Instance.isAtLimit(HeroData.Instance.battleId)) {
		const { breakExp, diamonds } = MgrHero.Instance.getBreakPrice(next);
		if (amountOf(ASSET_TYPE.SlimeBreakExp) >= breakExp) return diamonds;
	}
	return canAfford(nextForSale()) ? nextForSale()!.unlockCost : 0;
}

export function buyHero(): number {
	const hero = nextForSale();
	if (!isOpen(UNLOCKSYS_ID.Hero) || !canAfford(hero) || amountOf(ASSET_TYPE.Diamond) < hero!.unlockCost) return 0;
	return MgrHero.Instance.buy(hero!.id) ? VISIT : 0;
}

function canAfford(hero: HeroRow | undefined): boolean {
	const drawn = MgrSummon.Instance.getLvData(SUMMON_TYPE.Partner).total;
	return hero !== undefined && hero.unlockCost <= PER_CARD * drawn;
}

function nextForSale(): HeroRow | undefined {
	return Object.values(HeroCfg.Instance.getAll())
		.filter(({ id, unlockType }) => unlockType === HeroSource.Diamonds && !HeroData.Instance.getData(id))
		.toSorted((a, b) => a.unlockCost - b.unlockCost)[0];
}
