import {
	ASSET_TYPE,
	GameConst,
	GlobalEvent,
	LocalStorage,
	MgrUi,
	PROP_TYPE,
	QUEST_ACTIVE_ID,
	Singleton,
	SpecialGuideEnum,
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

const SAVE_KEY = "user-hero-data";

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

/** An older form held an object. */
type StoredHero =
	| readonly [level: number, exp: number, breakNums?: number]
	| { readonly level: number; readonly exp: number; readonly breakNums?: number };

interface StoredRoster {
	battleId: number;
	heroDatas: Record<string, StoredHero>;
	battleMembers: number[];
}

/** The player's heroes: which are owned, who leads the fight, and who is in the squad. */
@Singleton
export class HeroData {
	private leader = 1;
	private members: number[] = [];
	private heroes = new Map<number, HeroRecord>();
	private levels = 0;

	static get Instance(): HeroData {
		return Singleton.get(HeroData);
	}

	/** The levels of all heroes together: the player's own level. */
	get totalLevel(): number {
		return this.levels;
	}

	/** The hero that fights. */
	get battleId(): number {
		return this.leader;
	}

	set battleId(id: number) {
		if (id === this.leader) return;
		// A member that becomes the leader gives its place to the old one.
		this.members = this.members.map((member) => (member === id ? this.leader : member));
		this.leader = id;
		this.changeHeroSkill(id);
		this.save();
	}

	/** The squad, in the order of its places. */
	get battleMembers(): number[] {
		return this.members;
	}

	set battleMembers(ids: readonly (number | null | undefined)[]) {
		this.members = ids.filter((id): id is number => Number(id) > 0);
		this.save();
	}

	/** The battle hero's own skill, −1 until the hero's level opens it. */
	get battleSkillId(): number {
		return this.skillOf(this.leader);
	}

	load(): void {
		const stored = LocalStorage.getItem<StoredRoster>(SAVE_KEY);
		this.heroes = new Map();
		if (!stored) {
			this.leader = GameConst.DEFAULT_HERO_ID;
			this.members = [];
			this.setTotalLevel(0);
			this.unlock(this.leader);
			return;
		}
		const heroes = Object.entries(stored.heroDatas).map(([id, hero]) => readHero(Number(id), hero));
		const isKnown = (id: number) => HeroCfg.Instance.get(id) !== undefined;
		const known = heroes.filter(({ id }) => isKnown(id));
		this.leader = isKnown(stored.battleId) ? stored.battleId : (known[0]?.id ?? GameConst.DEFAULT_HERO_ID);
		this.members = stored.battleMembers.filter(isKnown).slice(0, MAX_MEMBER_COUNT);
		this.heroes = new Map(known.map((hero) => [hero.id, hero]));
		for (const hero of known) {
			openLevelBonuses(hero);
			if (hero.breakNums > 0) this.renewBreakBonus(hero);
		}
		this.setTotalLevel(heroes.reduce((sum, { level }) => sum + level, 0));
		if (stored.battleMembers.length > MAX_MEMBER_COUNT) this.save();
		if (!this.heroes.has(this.leader)) this.unlock(this.leader);
		this.reportLeader();
		this.reportHeroes();
	}

	save(): void {
		const heroes = [...this.heroes.values()].map(({ id, level, exp, breakNums }) => [id, [level, exp, breakNums]]);
		LocalStorage.setItem(SAVE_KEY, {
			battleId: this.leader,
			heroDatas: Object.fromEntries(heroes),
			battleMembers: this.members,
		} satisfies StoredRoster);
	}

	/** Saves the squad after it was changed in place. */
	saveMembers(): void {
		this.save();
	}

	/** Nothing for a hero that isn't owned. */
	getData(id: number): HeroRecord | undefined {
		return this.heroes.get(id);
	}

	getAllDatas(): ReadonlyMap<number, HeroRecord> {
		return this.heroes;
	}

	/** Adds a hero. The caller knows that it isn't owned. */
	unlock(id: number): void {
		const hero = readHero(id, [1, 0, 0]);
		this.heroes.set(id, hero);
		openLevelBonuses(hero);
		this.setTotalLevel(this.levels + 1);
		this.reportHeroes();
		const { unlockType, grade, unlockCost } = HeroCfg.Instance.get(id) ?? {};
		neighbours.reports.reportHeroGet({
			Hero_ID: id,
			Hero_Type: unlockType,
			Hero_Quality: grade,
			Hero_Cost: String(unlockCost),
		});
		this.save();
	}

	addExp(id: number, exp: number): void {
		const hero = this.heroes.get(id);
		if (!hero || isAtCap(hero)) {
			services.log.error(`${hero ? "已经达到最大等级" : "还每解锁："}${id}`);
			return;
		}
		const levelBefore = hero.level;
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
		if (hero.level === levelBefore) {
			globalEvents.emit(GlobalEvent.HeroExpChange, id);
		} else {
			globalEvents.emit(GlobalEvent.HeroLevelChange, id);
			if (hero.level === HeroCfg.Instance.get(id)!.maxLevel + 1) {
				// the lesson about what is open now begins on the main screen, once
				const { guide, breakMastery } = neighbours;
				if (!guide.isCompleteSpecialGuide(SpecialGuideEnum.TouchBreakMasteryMenu)) MgrUi.Instance?.closeAll();
				breakMastery.checkGuide();
			}
		}
		this.save();
	}

	/** Breaks a hero's level cap once more. */
	break(id: number): void {
		const hero = this.heroes.get(id)!;
		hero.breakNums++;
		hero.exp = 0;
		this.renewBreakBonus(hero);
		this.save();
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

	private skillOf(id: number): number {
		const row = HeroCfg.Instance.get(id);
		const level = this.heroes.get(id)?.level ?? 0;
		return row && level >= row.skillUnlockLv ? row.skillId : -1;
	}

	private renewBreakBonus({ id, breakNums, breakAdd }: HeroRecord): void {
		breakAdd.value = this.getBreakPropValue(id, breakNums);
		breakAdd.active();
	}

	private setTotalLevel(levels: number): void {
		if (levels === this.levels) return;
		this.levels = levels;
		globalEvents.emit(GlobalEvent.HeroTotalLevelChange);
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
			if (hero.id === this.leader) neighbours.skills.heroSkillId = skillId;
			showUnlocked(hero.id, skillId);
			globalEvents.emit(GlobalEvent.HeroUnlockSkill, hero.id, skillId);
		}
	}

	private reportLeader(): void {
		const level = this.heroes.get(this.leader)?.level ?? 0;
		neighbours.reports.setUserProperty({ WearHero: `${this.leader}|${level}` });
	}

	private reportHeroes(): void {
		const heroes = [...this.heroes.values()].map(({ id, level }) => `${id}|${level}`);
		neighbours.reports.setUserProperty({ HaveHero: heroes.join(",") });
	}
}

function readHero(id: number, stored: StoredHero): HeroRecord {
	const [level, exp, breakNums = 0] = "level" in stored ? [stored.level, stored.exp, stored.breakNums] : stored;
	return { id, level, exp, breakNums, propAdds: [], breakAdd: new PropAddation().setProp(PROP_TYPE.ATK) };
}

/** Only breaks lead beyond the hero's highest level. */
function isAtCap({ id, level, breakNums }: HeroRecord): boolean {
	return breakNums === 0 && level >= HeroCfg.Instance.get(id)!.maxLevel;
}

/** Switches on the bonuses of a hero's levels above `from`, and answers them. */
function openLevelBonuses(hero: HeroRecord, from = 0): PropAddation[] {
	const { props, unlockPropLvs, propValues } = HeroCfg.Instance.get(hero.id)!;
	const opened = props.flatMap((prop, k) => {
		if (unlockPropLvs[k] <= from || unlockPropLvs[k] > hero.level) return [];
		const bonus = new PropAddation().setProp(prop);
		bonus.value = String(propValues[k]);
		return bonus.active();
	});
	hero.propAdds.push(...opened);
	return opened;
}

function showUnlocked(heroId: number, unlock: number | UnlockedProp): void {
	void MgrUi.Instance?.openViewAsync(UIPrefabs.HeroUnlockProp, { data: { heroId, unlock } });
}
