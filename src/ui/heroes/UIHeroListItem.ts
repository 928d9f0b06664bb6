import { COLOR_GRAY, COLOR_WHITE, Language, upToDate } from "../../core";
import { component, type Found, type Label, type Node, Toggle } from "../../engine";
import { HeroData } from "../../player";
import { HeroCfg } from "../../tables";
import { IUIItem, type UIGradeLabel } from "../items";

/** The levels of heroes who have broken through. */
export const BROKEN_LEVEL = "#FFF900";

/** The card of a hero in a list. Its node is a toggle. */
@component("UIHeroListItem")
export class UIHeroListItem extends IUIItem {
	nameLabel!: Label;
	levelLabel!: Label;
	gradeSprite!: UIGradeLabel;
	/** The hero leads the fight. */
	equipedNode!: Node;
	/** Lies on a hero who is still to be found. */
	lockedNode!: Node;
	/** How often the hero has broken the level cap. */
	breakNode!: Node;
	breakLabel!: Label;

	/** Says that the hero can rise, in the list where that is done. */
	riseNode: Node | null = null;

	heroId = 0;
	pos = -1;

	get toggle(): Found<Toggle> {
		return this.getComponent(Toggle)!;
	}

	override onEnable(): void {
		upToDate(this, this.refreshStatus);
		upToDate(this, this.setBreakLevelNode);
	}

	setHero(id: number): void {
		if (id !== this.heroId) {
			this.heroId = id;
			const { name, icon, grade } = HeroCfg.Instance.get(id)!;
			this.nameLabel.string = Language.Instance.getLangByID(name);
			this.setIcon(icon);
			this.setQuality(grade);
			this.gradeSprite.setGrade(grade);
			this.setBreakLevelNode();
		}
		this.refreshStatus();
	}

	getHeroId(): number {
		return this.heroId;
	}

	/** Shows the level; or a padlock, and that he is still to be found. */
	refreshStatus(): void {
		const hero = HeroData.Instance.getData(this.heroId);
		this.levelLabel.string = hero ? `LV ${hero.level}` : Language.Instance.getLangByID("item_unowned");
		this.lockedNode.active = !hero;
		for (const sprite of [this.qualitySprite, this.iconSprite]) sprite!.node.color = hero ? COLOR_WHITE : COLOR_GRAY;
	}

	setEquiped(isEquiped: boolean): void {
		this.equipedNode.active = isEquiped;
	}

	setReadyToRise(isReady: boolean): void {
		this.riseNode!.active = isReady;
	}

	setBreakLevelNode(): void {
		const breaks = HeroData.Instance.getData(this.heroId)?.breakNums ?? 0;
		this.breakNode.active = breaks > 0;
		this.breakLabel.string = String(breaks);
		this.levelLabel.node.color = breaks > 0 ? BROKEN_LEVEL : COLOR_WHITE;
	}

	setPos(pos: number): void {
		this.pos = pos;
	}
}
