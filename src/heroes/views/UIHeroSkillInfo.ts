/*
 * Shows a hero's skill and whether his level has unlocked it. What the skill is and how far the
 * hero has come are set apart, so a new level leaves the texts alone.
 */
import { Language } from "../../core";
import { Component, component, type Label, type Node } from "../../engine";
import { SkillCfg } from "../../tables";
import type { UIIcon } from "../../ui";

/** A hero's own skill, and the level at which he learns it. */
@component("UIHeroSkillInfo")
export class UIHeroSkillInfo extends Component {
	iconSprite!: UIIcon;
	nameLabel!: Label;
	descLabel!: Label;
	skillLocked!: Node;
	skillUnlockLvLabel!: Label;

	skillId = 0;

	setSkill(id: number): void {
		// The same skill isn't filled in twice; an id of 0 would count as shown from the start.
		if (id === this.skillId) return;
		this.skillId = id;
		const { icon, name } = SkillCfg.Instance.get(id)!;
		this.iconSprite.icon = icon;
		this.nameLabel.string = Language.Instance.getLangByID(name);
		this.descLabel.string = SkillCfg.Instance.getDesc(id);
	}

	setState(level: number, unlockLevel: number): void {
		// The unlock level itself is enough: 10 of 10 shows no lock.
		this.skillLocked.active = level < unlockLevel;
		this.skillUnlockLvLabel.string = `LV${unlockLevel}`;
	}
}
