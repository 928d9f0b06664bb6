import { Language } from "../../core";
import { component, type Label, type Node } from "../../engine";
import { IUIItem } from "../../ui";

/** Something that the hero wears, or the place for it. */
@component("UIHeroEquipInfo")
export class UIHeroEquipInfo extends IUIItem {
	nameLabel!: Label;
	levelLabel!: Label;
	/** A shadow of what belongs here, and its name. */
	emptyNode!: Node;
	emptyName = "";

	setName(id: string): void {
		this.nameLabel.string = Language.Instance.getLangByID(id);
		this.emptyNode.active = false;
	}

	setLevel(level: number): void {
		this.levelLabel.string = `LV${level}`;
	}

	showEmpty(): void {
		this.setQuality(-1);
		this.setEmpty();
		this.setName(this.emptyName);
		this.levelLabel.string = "";
		this.emptyNode.active = true;
	}
}
