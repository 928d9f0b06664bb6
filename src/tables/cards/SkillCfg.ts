import { type Amount, Singleton, SKILL_TYPE, textOf } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { groupBy, type Index } from "../reading";
import type { SkillInfo, SkillRow } from "./rows";

/** It makes the hero attack faster, so a bonus raises its effect: it deals no damage of its own. */
const FRENZY = 22101;

/** The heroes' own skills and the skill cards. */
@Singleton
export class SkillCfg extends RowsCfg<SkillInfo> {
	override readonly jsonFileName = "skill";

	private qualityCfgs: Index<SkillInfo> = {};
	private typeSkills: Index<SkillInfo> = {};

	static get Instance(): SkillCfg {
		return Singleton.get(SkillCfg);
	}

	override loaded(): void {
		const cards = this.rows.filter(isCard);
		this.replaceRows<SkillRow>((row) =>
			isCard(row) ? { ...row, next: cards[cards.indexOf(row) + 1]?.id ?? -1 } : row,
		);
		this.qualityCfgs = groupBy(this.rows.filter(isCard), ({ quality }) => quality);
		this.typeSkills = groupBy(this.rows, ({ type }) => type);
	}

	/** What a skill does, with its strength in the place of "%{value}"; that of level 1 unless given. */
	getDesc(id: number, value?: Amount): string {
		const { desc, baseValue, duration, tiggerCnt } = this.get(id)!;
		return textOf(desc, { value: value ?? baseValue, duration, count: tiggerCnt });
	}

	/** A skill, and what of it a bonus raises: "Rain of Stars damage". */
	getStrengthName(id: number): string {
		return textOf(this.get(id)!.name) + textOf(id === FRENZY ? "Skill Effect" : "Skill Damage");
	}

	/** The skill cards of a quality. */
	getQualitySkills(quality: number): readonly SkillInfo[] {
		return this.qualityCfgs[quality] ?? [];
	}

	getTypeSkills(type: number): readonly SkillInfo[] {
		return this.typeSkills[type] ?? [];
	}

	/** The ids of the skill cards. */
	getAllSkillId(): number[] {
		return this.getTypeSkills(SKILL_TYPE.Summon).map(({ id }) => id);
	}
}

function isCard({ type }: SkillRow): boolean {
	return type === SKILL_TYPE.Summon;
}
