/*
 * Shows a hero's figure, name, grade and level and, where there is a node for them, his breaks.
 * Name and grade are written by setHeroId itself, while level and breaks go through showGrowth,
 * which is handed to upToDate and reads shownId; that is why the id is stored first.
 */
import { COLOR_WHITE, Language, upToDate } from "../../core";
import { Component, component, type Label, type Node, type Skeleton } from "../../engine";
import { HeroData } from "../../player";
import { HeroCfg } from "../../tables";
import { BROKEN_LEVEL, type UIGradeLabel } from "../../ui";
import { MgrHero } from "../MgrHero";
import { showHero } from "./figure";

/** A hero as he stands there, with his name, grade and level. */
@component("UIHeroInfo")
export class UIHeroInfo extends Component {
	nameLabel!: Label;
	lvLabel!: Label;
	spAnim!: Skeleton;
	gradeSprite!: UIGradeLabel;
	/** How often he has broken through. */
	breakNode: Node | null = null;
	breakLabel: Label | null = null;

	private shownId = -1;

	get heroId(): number {
		return this.shownId;
	}

	set heroId(id: number) {
		// The same id again is skipped here; setHeroId would load the figure anew.
		if (id !== this.shownId) this.setHeroId(id);
	}

	/** Shows a hero, or the same one anew. */
	setHeroId(id: number): void {
		this.shownId = id;
		const { name, grade } = HeroCfg.Instance.get(id)!;
		this.nameLabel.string = Language.Instance.getLangByID(name);
		this.gradeSprite.setGrade(grade);
		upToDate(this, this.showGrowth);
		void showHero(this.spAnim, id);
	}

	setLv(level: number): void {
		this.lvLabel.string = `${Language.Instance.getLangByID("LV")} ${level}`;
	}

	private showGrowth(): void {
		// A hero without data shows level 0.
		this.setLv(HeroData.Instance.getData(this.shownId)?.level ?? 0);
		if (!this.breakNode) return;
		const breaks = MgrHero.Instance.getBreakLevel(this.shownId);
		this.breakNode.active = breaks > 0;
		if (this.breakLabel) this.breakLabel.string = String(breaks);
		// Reached only with a breakNode; without one the level keeps its colour.
		this.lvLabel.node.color = breaks > 0 ? BROKEN_LEVEL : COLOR_WHITE;
	}
}
