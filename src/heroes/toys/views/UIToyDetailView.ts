/*
 * Fills a panel about one toy: its icon, name and bonuses, then lines cloned from a model. Each
 * init drops the old lines and adds the skill of the toy's hero first, then the attributes in
 * their stored order, open or locked. Values are read once, so a toy that changes needs another
 * init.
 */
import {
	COLOR_GREEN,
	COLOR_WHITE,
	GameConst,
	NumberPlus,
	PROP_TYPE,
	QUALITY_COLOR,
	QUALITY_NAME,
	textOf,
} from "../../../core";
import { Component, component, instantiate, Label, type Node, RichText } from "../../../engine";
import { NONE } from "../../../player";
import { PropCfg, SkillCfg } from "../../../tables";
import { MgrToy } from "../MgrToy";
import type { ToyItem } from "./ToyItem";

/** Everything about one toy. */
@component("UIToyDetailView")
export class UIToyDetailView extends Component {
	uiEquipInfo!: ToyItem;
	/** In the colour of its quality. */
	toyTagNode!: Node;
	nameLabel!: Label;
	atkUpLabel!: Label;
	hpUpLabel!: Label;
	propParent!: Node;
	/** The model of a line, with a look for what has come out and one for what hasn't. */
	propItem!: Node;

	/** −1 for nothing. */
	init(toyId: number): void {
		// The model is spared because every new line is cloned from it. The loop walks a copy, as
		// destroying may change the children.
		for (const line of [...this.propParent.children]) if (line !== this.propItem) line.destroy();
		this.uiEquipInfo.init(toyId);
		const toy = toyId === NONE ? null : MgrToy.Instance.getToyData(toyId);
		// The index is one below the quality, so quality 5 takes colour 4.
		const color = `#${QUALITY_COLOR[toy ? toy.quality - 1 : 1]}`;
		this.nameLabel.node.color = color;
		this.toyTagNode.color = color;
		this.toyTagNode.active = toy !== null;
		if (!toy) {
			for (const label of [this.nameLabel, this.atkUpLabel, this.hpUpLabel]) label.string = "";
			return;
		}
		const toys = MgrToy.Instance;
		const { name, heroId, skillUp } = toys.getToyCfg(toy.id)!;
		this.nameLabel.string = textOf(name);
		this.atkUpLabel.string = percent(toys.getAtkUp(toy.toyLevel));
		this.hpUpLabel.string = percent(toys.getHpUp(toy.toyLevel));
		const skill = SkillCfg.Instance.getStrengthName(toys.getToySkillId(heroId));
		this.addLine(skill, percent(skillUp), COLOR_GREEN);
		// With 0 only the first attribute shows its value; with −1 all of them are locked.
		const last = toys.getUnlockPropIndex(toyId);
		for (const [index, { propId, value }] of toy.propData.entries()) {
			if (index <= last) this.addProp(propId, value);
			else this.addLocked(index);
		}
	}

	private addProp(propId: PROP_TYPE, value: number): void {
		// The value carries no sign of its own: 5 shows as -5% here, and as 5% for other
		// attributes.
		const sign = propId === PROP_TYPE.SkillCd ? "-" : "";
		this.addLine(textOf(PropCfg.Instance.get(propId)!.name), sign + percent(value), COLOR_WHITE);
	}

	private addLine(what: string, value: string, color: string): void {
		const line = this.newLine("unlockNode");
		for (const [name, content] of [
			["desc", what],
			["add", value],
		] as const) {
			const label = line.getChildByName(name)!;
			label.getComponent(Label)!.string = content;
			label.color = color;
		}
	}

	/** Says from which quality on it comes out. */
	private addLocked(index: number): void {
		// The attribute's position picks its threshold. A threshold of 4 gives 3, the index of
		// both colour and name.
		const quality = GameConst.TOY_PROP_UNLOCK_QUALITY[index] - 1;
		const name = `<color=#${QUALITY_COLOR[quality]}>${textOf(QUALITY_NAME[quality])}</color>`;
		const label = this.newLine("lockNode").getChildByName("desc")!;
		label.getComponent(RichText)!.string = textOf("reach_to_unlock", { value: name });
	}

	/** Adds a line, and answers the part of it that shows. */
	private newLine(shown: "unlockNode" | "lockNode"): Node {
		const line = instantiate(this.propItem);
		for (const part of line.children) part.active = part.name === shown;
		// A clone starts with the model's own active state, so a hidden model would give hidden
		// lines.
		line.active = true;
		this.propParent.addChild(line);
		return line.getChildByName(shown)!;
	}
}

function percent(value: number): string {
	return `${NumberPlus.format(value)}%`;
}
