import {
	ASSET_TYPE,
	fact,
	form,
	GameConst,
	GlobalEvent,
	Kept,
	LocalStorage,
	MgrUi,
	PROP_TYPE,
	QUEST_ACTIVE_ID,
	Singleton,
	UIPrefabs,
	type UnlockedProp,
} from "../../core";
import { globalEvents, services } from "../../engine";
import { HeroCfg, HeroExpCfg } from "../../tables";
import { PropAddation } from "../attributes/PropAddation";
import { neighbours } from "../neighbours";
import { UserData } from "../wallet/UserData";

/** How many heroes fit into the squad. */
export const MAX_MEMBER_COUNT = 8;

export interface HeroRecord {
	readonly id: number;
	level: number;
	/** Towards the next level. */
	exp: number;
	/** How often the hero's level cap was broken. */
	breakNums: number;
	/** What the hero's levels add to the player's attributes. */
	readonly propAdds: PropAddation[];
	/** The same for the breaks. */
	readonly breakAdd: PropAddation;
}

const isInGame = (id: number) => HeroCfg.Instance.get(id) !== undefined;

const heroForm = (id: number): form.Form<HeroRecord> =>
	form.enriched(
		form.packed({
			level: form.level(() => HeroExpCfg.Instance.getMaxLv()),
			exp: form.number(),
			breakNums: form.number(),
		}),
		(hero) => ({
			...hero,
			id,
			propAdds: [],
			breakAdd: new PropAddation().setProp(PROP_TYPE.ATK),
		}),
	);

/** The level alone, of any hero that ever was in the game. */
const levelForm: form.Form<number> = {
	...form.number(),
	read: (stored) => Number(Object(stored).level ?? Object(stored)[0]) || 1,
};

const levelsForm = form.fields({ heroDatas: form.byId(levelForm) });

const SAVE_KEY = "user-hero-data";

const rosterForm = form.fields({
	battleId: form.idOf(isInGame, 0),
	heroDatas: form.byId(heroForm, isInGame),
	battleMembers: form.list(form.number()),
});

/** The player's heroes: which are owned, who leads the fight, and who is in the squad. */
@Singleton
export class HeroData {
	private readonly roster = new Kept(SAVE_KEY, rosterForm);
	private levels = 0;

	static get Instance(): HeroData {
		return Singleton.get(HeroData);
	}

	/** The levels of all heroes together: the player's own level. */
	get totalLevel(): number {
		return fact("hero levels", () => this.levels);
	}

	/** The hero that fights. */
	get battleId(): number {
		return this.roster.value.battleId;
	}

	set battleId(id: number) {
		if (id === this.battleId) return;
		this.roster.change((roster) => {
			// A member that becomes the leader gives its place to the old one.
			roster.battleMembers = roster.battleMembers.map((member) => (member === id ? roster.battleId : member));
			roster.battleId = id;
		});
		this.changeHeroSkill(id);
	}

	/** The squad, in the order of its places. */
	get battleMembers(): readonly number[] {
		return this.roster.value.battleMembers;
	}

	set battleMembers(ids: readonly (number | null | undefined)[]) {
		this.roster.change((roster) => {
			roster.battleMembers = ids.filter((id): id is number => Number(id) > 0);
		});
	}

	/** The battle hero's own skill, −1 until the hero's level opens it. */
	get battleSkillId(): number {
		return this.skillOf(this.battleId);
	}

	load(): void {
		this.roster.load();
		for (const hero of this.heroes.values()) {
			openLevelBonuses(hero);
			if (hero.breakNums > 0) this.renewBreakBonus(hero);
		}
		// Heroes that only another version of the game knows count, too: the player has raised them.
		const { heroDatas } = levelsForm.read(LocalStorage.peek(SAVE_KEY) ?? {});
		this.setTotalLevel([...heroDatas.values()].reduce((sum, level) => sum + level, 0));
		const squad = this.battleMembers.filter(isInGame).slice(0, MAX_MEMBER_COUNT);
		if (squad.length < this.battleMembers.length) this.battleMembers = squad;
		if (!this.battleId) {
			const [first = GameConst.DEFAULT_HERO_ID] = this.heroes.keys();
			this.roster.change((roster) => {
				roster.battleId = first;
			});
		}
		if (!this.heroes.has(this.battleId)) this.unlock(this.battleId);
		this.reportLeader();
		this.reportHeroes();
	}

	save(): void {
		this.roster.save();
	}

	/** Saves the squad after it was changed in place. */
	saveMembers(): void {
		this.save();
	}

	/** Nothing for a hero that isn't owned. */
	getData(id: number): Readonly<HeroRecord> | undefined {
		return this.heroes.get(id);
	}

	getAllDatas(): ReadonlyMap<number, Readonly<HeroRecord>> {
		return this.heroes;
	}

	/** Adds a hero. The caller knows that it isn't owned. */
	unlock(id: number): void {
		this.roster.change(({ heroDatas }) => heroDatas.set(id, heroForm(id).first()));
		this.setTotalLevel(this.levels + 1);
		this.reportHeroes();
		const { unlockType, grade, unlockCost } = HeroCfg.Instance.get(id) ?? {};
		neighbours.reports.reportHeroGet({
			Hero_ID: id,
			Hero_Type: unlockType,
			Hero_Quality: grade,
			Hero_Cost: String(unlockCost),
		});
	}

	addExp(id: number, exp: number): void {
		const hero = this.heroes.get(id);
		if (!hero || isAtCap(hero)) {
			services.log.error(`${hero ? "已经达到最大等级" : "还每解锁："}${id}`);
			return;
		}
		const levelBefore = hero.level;
		this.roster.change(({ heroDatas }) => this.raise(heroDatas.get(id)!, exp));
		if (hero.level === levelBefore) {
			globalEvents.emit(GlobalEvent.HeroExpChange, id);
		} else {
			globalEvents.emit(GlobalEvent.HeroLevelChange, id);
			if (hero.level === HeroCfg.Instance.get(id)!.maxLevel + 1) {
				MgrUi.Instance?.closeAll(); // what is open now is shown from the main screen on
				neighbours.breakMastery.checkGuide();
			}
		}
	}

	/** Breaks a hero's level cap once more. */
	break(id: number): void {
		const hero = this.heroes.get(id)!;
		this.roster.change(({ heroDatas }) => Object.assign(heroDatas.get(id)!, { breakNums: hero.breakNums + 1, exp: 0 }));
		this.renewBreakBonus(hero);
		neighbours.heroes.reportHeroBreak(id, hero.level);
	}

	/** Gives the fight the skill of this hero, if its level has opened it. */
	changeHeroSkill(id: number): void {
		neighbours.skills.heroSkillId = this.skillOf(id);
		this.reportLeader();
	}

	isBreaked(id: number): boolean {
		return (this.heroes.get(id)?.breakNums ?? 0) > 0;
	}

	/** Attack in percent that so many breaks of a hero give. */
	getBreakPropValue(id: number, breaks: number): number {
		return breaks === 0 ? 0 : HeroCfg.Instance.get(id)!.atkBreak * breaks;
	}

	getAllHeroBreakPropValue(): number {
		const heroes = [...this.heroes.values()];
		return heroes.reduce((sum, { id, breakNums }) => sum + this.getBreakPropValue(id, breakNums), 0);
	}

	private get heroes(): ReadonlyMap<number, Readonly<HeroRecord>> {
		return this.roster.current.heroDatas;
	}

	private skillOf(id: number): number {
		const row = HeroCfg.Instance.get(id);
		const level = this.heroes.get(id)?.level ?? 0;
		return row && level >= row.skillUnlockLv ? row.skillId : -1;
	}

	private renewBreakBonus({ id, breakNums, breakAdd }: Readonly<HeroRecord>): void {
		breakAdd.value = this.getBreakPropValue(id, breakNums);
		breakAdd.active();
	}

	private setTotalLevel(levels: number): void {
		if (levels === this.levels) return;
		this.levels = levels;
		globalEvents.emit(GlobalEvent.HeroTotalLevelChange);
	}

	private raise(hero: HeroRecord, exp: number): void {
		hero.exp += exp;
		while (hero.level < HeroExpCfg.Instance.getMaxLv()) {
			const need = HeroExpCfg.Instance.get(hero.level)!;
			if (hero.exp < need) break;
			hero.exp -= need;
			this.raiseLevel(hero);
			if (isAtCap(hero)) {
				hero.exp = need; // shows as a full bar until the hero breaks through
				break;
			}
		}
	}

	private raiseLevel(hero: HeroRecord): void {
		hero.level++;
		this.setTotalLevel(this.levels + 1);
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.HeroLvup, this.levels);
		UserData.Instance.addItem(hero.breakNums > 0 ? ASSET_TYPE.Break_SP : ASSET_TYPE.Sp, 1);
		for (const { prop, value } of openLevelBonuses(hero, hero.level - 1)) {
			const unlock = { prop, value };
			showUnlocked(hero.id, unlock);
			globalEvents.emit(GlobalEvent.HeroUnlockProp, hero.id, unlock);
		}
		const { skillId, skillUnlockLv } = HeroCfg.Instance.get(hero.id)!;
		if (hero.level === skillUnlockLv) {
			if (hero.id === this.battleId) neighbours.skills.heroSkillId = skillId;
			showUnlocked(hero.id, skillId);
			globalEvents.emit(GlobalEvent.HeroUnlockSkill, hero.id, skillId);
		}
	}

	private reportLeader(): void {
		const level = this.heroes.get(this.battleId)?.level ?? 0;
		neighbours.reports.setUserProperty({ WearHero: `${this.battleId}|${level}` });
	}

	private reportHeroes(): void {
		const heroes = [...this.heroes.values()].map(({ id, level }) => `${id}|${level}`);
		neighbours.reports.setUserProperty({ HaveHero: heroes.join(",") });
	}
}

/** Only breaks lead beyond the hero's highest level. */
function isAtCap({ id, level, breakNums }: Readonly<HeroRecord>): boolean {
	return breakNums === 0 && level >= HeroCfg.Instance.get(id)!.maxLevel;
}

/** What a hero's levels above `from` bring, up to another one. */
export function levelBonuses(id: number, from: number, to: number): PropAddation[] {
	const { props, unlockPropLvs, propValues } = HeroCfg.Instance.get(id)!;
	return props.flatMap((prop, k) => {
		if (unlockPropLvs[k] <= from || unlockPropLvs[k] > to) return [];
		const bonus = new PropAddation().setProp(prop);
		bonus.value = String(propValues[k]);
		return bonus;
	});
}

/** Switches on the bonuses of a hero's levels above `from`, and answers them. */
function openLevelBonuses(hero: Readonly<HeroRecord>, from = 0): PropAddation[] {
	const opened = levelBonuses(hero.id, from, hero.level).map((bonus) => bonus.active());
	hero.propAdds.push(...opened);
	return opened;
}

function showUnlocked(heroId: number, unlock: number | UnlockedProp): void {
	void MgrUi.Instance?.openViewAsync(UIPrefabs.HeroUnlockProp, { data: { heroId, unlock } });
}
