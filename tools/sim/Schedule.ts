import breakMastery from "../../content/tables/breakMastery";
import gear from "../../content/tables/gear";
import heroTable from "../../content/tables/hero";
import Mastery from "../../content/tables/Mastery";
import partner from "../../content/tables/partner";
import skill from "../../content/tables/skill";
import { MgrGear, MgrPartner, MgrSkill } from "../../src/cards";
import { ASSET_TYPE, COLLECTION_TYPE, NumberPlus, SKILL_TYPE, UNLOCKSYS_ID } from "../../src/core";
import { MgrHero } from "../../src/heroes";
import { HeroData, MgrObtain, MgrUser, PropAddation, UserData } from "../../src/player";
import { type Modifier, setModifiers } from "../economy/cards";
import { cardsDrawn, extraMinutes, shards } from "../economy/plan";
import { heroesOwned, scheduledModifiers } from "../economy/strength";
import { masteryModifiers } from "../economy/training";
import { Summon } from "./summons";

/** The schedule moves slowly: half a minute, in days. */
const PAUSE = 0.5 / 1440;

const managers = {
	[COLLECTION_TYPE.Gear]: () => MgrGear.Instance,
	[COLLECTION_TYPE.Partner]: () => MgrPartner.Instance,
	[COLLECTION_TYPE.Skill]: () => MgrSkill.Instance,
};

/** 0 for a card that the player doesn't have. */
const cardLevel = (type: COLLECTION_TYPE, id: number): number => managers[type]().getData(id)?.level ?? 0;

/**
 * What players have of systems that nobody has built yet, by the written schedule of `tools/economy/plan.ts`: cards, shards
 * and heroes come as if they had been summoned, dug and bought; everything else as a bonus.
 */
export class Schedule {
	private readonly gears = new Summon(Object.values(gear));
	private readonly partners = new Summon(Object.values(partner));
	private readonly skills = new Summon(
		Object.values(skill)
			.filter(({ type }) => type === SKILL_TYPE.Summon)
			.map((row) => ({ ...row, rate: 1 })),
	);
	/** From when on there is something new. */
	nextDay = 0;
	private shardsGiven = 0;
	private readonly bonuses: PropAddation[] = [];

	/** Brings the player what he should have on that day. */
	follow(day: number): void {
		this.nextDay = day + PAUSE;
		const isOpen = (system: UNLOCKSYS_ID) => MgrUser.Instance.isUnlock(system);
		const cards = cardsDrawn(day);
		if (isOpen(UNLOCKSYS_ID.Equip)) MgrGear.Instance.addGears(this.gears.drawUpTo(cards));
		if (isOpen(UNLOCKSYS_ID.Partner)) MgrPartner.Instance.addPartners(this.partners.drawUpTo(cards));
		if (isOpen(UNLOCKSYS_ID.Skill)) MgrSkill.Instance.addSkills(this.skills.drawUpTo(cards));
		const newShards = Math.floor(shards(day)) - this.shardsGiven;
		this.shardsGiven += newShards;
		UserData.Instance.addItem(ASSET_TYPE.SlimeExp, newShards);
		for (const { id } of Object.values(heroTable).slice(0, heroesOwned(day))) {
			if (!HeroData.Instance.getData(id)) MgrHero.Instance.unlock(id);
		}
		this.renewBonuses([
			...scheduledModifiers(day),
			...masteryModifiers(Mastery, Number(UserData.Instance.getItem(ASSET_TYPE.Sp))),
			...masteryModifiers(breakMastery, Number(UserData.Instance.getItem(ASSET_TYPE.Break_SP))),
			...setModifiers(cardLevel),
		]);
	}

	/** A third of what rushes, chests and quests pay in a day. */
	payForSession(): void {
		const perMinute = MgrObtain.Instance.getCollectSpeed();
		UserData.Instance.addCoin(NumberPlus.mul(perMinute, extraMinutes / 3));
	}

	private renewBonuses(modifiers: readonly Modifier[]): void {
		modifiers.forEach(([prop, value], index) => {
			this.bonuses[index] ??= new PropAddation().setProp(prop).active();
			const bonus = this.bonuses[index];
			if (Number(bonus.value) !== value) bonus.value = value;
		});
	}
}
