import { cardStrength, skillGrowth } from "../../content/tables/curves/skills";
import { BattleWorld } from "../../src/battle";
import { MgrGear, MgrPartner, MgrSkill } from "../../src/cards";
import type { MgrSlotCards } from "../../src/cards/MgrSlotCards";
import { ASSET_TYPE, GEAR_TYPE, GlobalEvent, PROP_TYPE, UNLOCKSYS_ID } from "../../src/core";
import { globalEvents } from "../../src/engine";
import { MgrHero } from "../../src/heroes";
import { BattleNormal } from "../../src/modes";
import { BASE_STATS, HeldUpgrade, HeroData, MgrObtain, MgrUser, UserData, UserProp } from "../../src/player";
import { SkillCfg } from "../../src/tables";
import { spend } from "../economy/hero";
import { strengthAt } from "../economy/strength";

/** Seconds of idling that are worth a tap. */
const FULL_CHEST = 600;
/** After so many seconds he tries the boss again, whatever he thinks of his chances. */
const LONGEST_WAIT = 240;

/** Stats that open late, and what opens them. */
const lockedStats: Readonly<Partial<Record<PROP_TYPE, UNLOCKSYS_ID>>> = {
	[PROP_TYPE.DoubleShot]: UNLOCKSYS_ID.DoubleShotAtribute,
	[PROP_TYPE.TripleShot]: UNLOCKSYS_ID.TripleShotAtribute,
};

/** A player who takes what is offered: buys what brings most, wears the best, and calls the boss when he can beat him. */
export class SimulatedPlayer {
	/** How much of the last boss was beaten, how strong the hero was then, and for how long he has waited since. */
	private lastFight = { beaten: 1, power: 0 };
	private waited = 0;

	constructor() {
		globalEvents.on(GlobalEvent.RestartLevel, this.onDefeat, this);
	}

	get power(): number {
		return Number(MgrUser.Instance.calcTotalAtk());
	}

	/** Looks at the screen after so many seconds, and does what there is to do. */
	act(day: number, seconds: number): void {
		if (MgrObtain.Instance.getCollectTime() >= FULL_CHEST) MgrObtain.Instance.receiveIdle();
		this.improveCards();
		this.raiseHeroes();
		this.train(day);
		this.watchBoss(seconds);
	}

	private onDefeat(): void {
		this.waited = 0;
	}

	/** Buys the stats that bring most for their price. */
	private train(day: number): void {
		const stats = UserProp.Instance;
		const levels = BASE_STATS.map((type) => stats.getData(type)!.level);
		const wanted = [...levels];
		const strength = strengthAt(day, BattleNormal.Instance.currLevel);
		spend(wanted, Number(UserData.Instance.coins), strength, (stat) => {
			const system = lockedStats[BASE_STATS[stat]];
			return !system || MgrUser.Instance.isUnlock(system);
		});
		BASE_STATS.forEach((type, stat) => {
			buy(type, wanted[stat] - levels[stat]);
		});
	}

	/** Shards go to the leader, then to one hero after the other; when all have grown up, the leader breaks through. */
	private raiseHeroes(): void {
		const { battleId } = HeroData.Instance;
		const heroes = [battleId, ...HeroData.Instance.getAllDatas().keys()];
		for (const id of heroes) while (hasShards() && MgrHero.Instance.enhance(id));
		if (hasShards() && MgrHero.Instance.isCanBreak(battleId)) HeroData.Instance.break(battleId);
	}

	private improveCards(): void {
		const kinds = [MgrGear.Instance, MgrPartner.Instance, MgrSkill.Instance];
		for (const cards of kinds) {
			cards.lvupAll();
			cards.transNextAll();
		}
		for (const type of [GEAR_TYPE.WEAPON, GEAR_TYPE.ARMOR]) {
			const best = MgrGear.Instance.getMaxOwnGear(type);
			if (best !== null) MgrGear.Instance.equip(type, best);
		}
		MgrSkill.Instance.auto = true;
		equipBest(MgrSkill.Instance, (id, level) => {
			const { quality, baseProp } = SkillCfg.Instance.get(id)!;
			return baseProp === PROP_TYPE.ATK ? cardStrength[quality - 1] * (1 + skillGrowth * (level - 1)) : 0;
		});
		equipBest(MgrPartner.Instance, (id) => {
			const { atk, aspd } = MgrPartner.Instance.getProp(id);
			return Number(atk) * aspd;
		});
	}

	/** In the loop: calls the boss as soon as the hero is as much stronger as he was too weak. */
	private watchBoss(seconds: number): void {
		const mode = BattleNormal.Instance;
		const [boss] = BattleWorld.Instance.enemys;
		if (mode.bossWave) {
			if (boss) this.lastFight = { beaten: 1 - Number(boss.hp) / Number(boss.maxHp), power: this.power };
			return;
		}
		if (!mode.loop) return;
		this.waited += seconds;
		const { beaten, power } = this.lastFight;
		if (this.power * beaten > power || this.waited > LONGEST_WAIT) mode.challengeBoss();
	}
}

function hasShards(): boolean {
	return Number(UserData.Instance.getItem(ASSET_TYPE.SlimeExp)) > 0;
}

/** Holds the button of a stat until so many levels are bought. */
function buy(type: PROP_TYPE, levels: number): void {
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
	while (left > 0) button.update(1);
	button.end();
}

/** Fills the open slots with the best cards. Who is among them stays where he is. */
function equipBest(cards: MgrSlotCards, worth: (id: number, level: number) => number): void {
	const slots = cards.equippedIds.map((_, slot) => slot).filter((slot) => !cards.isLocked(slot));
	const best = Object.values(cards.getAllData())
		.toSorted((a, b) => worth(b.id, b.level) - worth(a.id, a.level))
		.slice(0, slots.length)
		.map(({ id }) => id);
	const newcomers = best.filter((id) => cards.getEquipedIdx(id) < 0);
	for (const slot of slots) {
		if (newcomers.length > 0 && !best.includes(cards.getEquipedId(slot))) cards.equip(slot, newcomers.shift()!);
	}
}
