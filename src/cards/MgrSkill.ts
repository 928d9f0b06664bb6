import { form, GlobalEvent, Kept, NumberPlus, PROP_TYPE, QUEST_ACTIVE_ID, SKILL_TYPE, UNLOCKSYS_ID } from "../core";
import { component, globalEvents, services } from "../engine";
import { HeroData } from "../player";
import { SkillCfg, type SkillInfo, SkillLevelCfg } from "../tables";
import type { CatalogueEntry, Grant } from "./card";
import type { CardKind } from "./MgrCards";
import { MgrSlotCards, type SlotRow, slotOfSystem } from "./MgrSlotCards";

/** What a skill's value can stand for. */
const BASE_PROPS: readonly number[] = [PROP_TYPE.ATK, PROP_TYPE.ASPD, PROP_TYPE.BuffAspd];

export interface SkillProps {
	/** How strong the skill is. */
	readonly value: string;
	/** Percent that owning the card gives. */
	readonly owned: string;
}

/** The skill cards, and the skill that the hero brings himself. */
@component("MgrSkill")
export class MgrSkill extends MgrSlotCards {
	declare static Instance: MgrSkill;

	protected override readonly kind: CardKind = {
		saveKey: "user_skill_owned",
		rows: SkillCfg.Instance,
		levels: SkillLevelCfg.Instance,
		mergeCount: "SKILLMAXLEVEL_NUM",
		activity: QUEST_ACTIVE_ID.EnhanceSkill,
		events: {
			levelUp: GlobalEvent.SkillLevelUp,
			levelUpAll: GlobalEvent.SkillLevelUpAll,
			merge: GlobalEvent.SkillTrans,
			mergeAll: GlobalEvent.SkillTransAll,
			owned: GlobalEvent.SkillOwnedChange,
		},
		afterGrants: ["bonuses", "level-ups", "save", "owned"],
		afterMerges: ["bonuses", "owned", "level-ups"],
	};
	protected override readonly slots: SlotRow = {
		saveKey: "user_skill_equiped",
		count: 6,
		firstSystem: UNLOCKSYS_ID.Skill,
		changed: GlobalEvent.SkillEquipedChange,
		property: "WearSkill",
	};
	private readonly isAuto = new Kept("user_skill_auto_release", form.flag());
	private ofHero = -1;

	/** Whether the cards in the slots go off by themselves. */
	get auto(): boolean {
		return this.isAuto.value;
	}

	set auto(isOn: boolean) {
		this.isAuto.value = isOn;
	}

	/** The battle hero's own skill, −1 for none. */
	get heroSkillId(): number {
		return this.ofHero;
	}

	/** Tells of it even if it stays the same: it may be another hero's. */
	set heroSkillId(id: number) {
		const previous = this.ofHero;
		this.ofHero = id;
		globalEvents.emit(GlobalEvent.ChangeHeroSkill, id, previous);
	}

	override load(): void {
		super.load();
		this.bonus.active();
		this.calcAllProp();
	}

	override initLoadData(): void {
		this.heroSkillId = HeroData.Instance.battleSkillId;
	}

	addSkill(id: number, count = 1): void {
		this.grant(id, count);
		this.reportEquipped();
	}

	addSkills(grants: readonly Grant[]): void {
		this.grantAll(grants);
	}

	/** Every skill card, and what the player has of each. */
	getAllSkills(): CatalogueEntry<SkillInfo>[] {
		return this.catalogue(SkillCfg.Instance.getTypeSkills(SKILL_TYPE.Summon));
	}

	override getLvupMaxCnt(id: number, level: number): number {
		if (!SkillCfg.Instance.get(id)) services.log.error(`can't find skill cfg: ${id}`);
		return super.getLvupMaxCnt(id, level);
	}

	convertSkillSysIdToSlotIndex(system: number): number {
		return slotOfSystem(system);
	}

	// Attributes

	/** What a skill is worth at its level, or would be at level 1. */
	getProp(id: number): SkillProps {
		return { value: this.getBattleValue(id), owned: this.calcOwnedProp(id, this.levelOrFirst(id)) };
	}

	getBattleValue(id: number): string {
		const { baseProp, baseValue, upValue } = SkillCfg.Instance.get(id)!;
		if (!BASE_PROPS.includes(baseProp)) {
			services.log.error(`暂未实现属性：${baseProp}`);
			return "0";
		}
		return NumberPlus.add(baseValue, NumberPlus.mul(upValue, this.levelOrFirst(id) - 1));
	}

	private levelOrFirst(id: number): number {
		return this.getData(id)?.level ?? 1;
	}
}
