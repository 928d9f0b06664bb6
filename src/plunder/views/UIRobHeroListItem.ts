import { textOf } from "../../core";
import { component, type Label } from "../../engine";
import { HeroCfg } from "../../tables";
import { UIHeroListItem, type UIIcon } from "../../ui";
import type { Building } from "../buildings";
import { MgrRob } from "../MgrRob";
import { AT_HOME, ELSEWHERE, showHome } from "./homeTag";

/** A hero who may move into a building. */
@component("UIRobHeroListItem")
export class UIRobHeroListItem extends UIHeroListItem {
	typeName!: Label;
	typeIcon!: UIIcon;
	workplaceLabel!: Label;

	/** Shows where the hero feels at home; in yellow if that is a place like this one. */
	initUI(buildingType: number): void {
		const { heroType } = HeroCfg.Instance.get(this.heroId)!;
		const color = heroType === buildingType ? AT_HOME : ELSEWHERE;
		showHome(heroType, color, this.typeIcon, this.typeName);
		this.typeName.node.color = color;
	}

	/** Names the place where the hero is busy. */
	showWorkplace(building: Building | null): void {
		this.setEquiped(building !== null);
		if (building) this.workplaceLabel.string = textOf(MgrRob.Instance.getBuildingCfg(building.id).name);
	}
}
