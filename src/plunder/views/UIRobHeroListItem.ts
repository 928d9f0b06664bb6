import { component, type Label } from "../../engine";
import { HeroCfg } from "../../tables";
import { UIHeroListItem, type UIIcon } from "../../ui";
import { AT_HOME, ELSEWHERE, showHome } from "./homeTag";

/** A hero who may move into a building. */
@component("UIRobHeroListItem")
export class UIRobHeroListItem extends UIHeroListItem {
	typeName!: Label;
	typeIcon!: UIIcon;

	/** Shows where the hero feels at home; in yellow if that is a place like this one. */
	initUI(buildingType: number): void {
		const { heroType } = HeroCfg.Instance.get(this.heroId)!;
		const color = heroType === buildingType ? AT_HOME : ELSEWHERE;
		showHome(heroType, color, this.typeIcon, this.typeName);
		this.typeName.node.color = color;
	}

	equipHero(heroId: number): void {
		if (heroId === this.heroId) this.setEquiped(true);
	}

	unEquipHero(heroId: number): void {
		if (heroId === this.heroId) this.setEquiped(false);
	}
}
