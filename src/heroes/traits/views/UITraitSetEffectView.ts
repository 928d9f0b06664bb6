/*
 * Shows a row for each kind of trait, with the steps of its set and the one that the player has
 * reached. The view's onLoad makes the rows once and keeps them in a map by kind; onEnable then
 * writes steps and level anew from the tables and TraitData, so a reopened window reuses its rows
 * and labels. A row must have run its own onLoad before it gets a step, as that puts the first
 * label in the list.
 */
import { COLOR_WHITE, Language, type PROP_TYPE } from "../../../core";
import { Component, component, instantiate, Label, type Layout } from "../../../engine";
import { TraitData } from "../../../player";
import { PropCfg, TraitComboCfg, TraitKindCfg } from "../../../tables";
import { UIPool } from "../../../ui";
import type { UITraitKindIcon } from "./UITraitKindIcon";

const REACHED = "#FFAE00";

/** A kind and the steps of its set. */
@component("UITraitSetEffectItem")
export class UITraitSetEffectItem extends Component {
	icon!: UITraitKindIcon;
	nameLabel!: Label;
	levelLabel!: Label;
	/** The first step, and the model of the others. */
	propLabel!: Label;

	private propItems: Label[] = [];

	override onLoad(): void {
		this.propItems = [this.propLabel];
	}

	setKind(kind: number): void {
		this.icon.setKind(kind);
	}

	setName(name: string): void {
		this.nameLabel.string = name;
	}

	/** Writes what so many slots of the kind give. */
	addProp(index: number, type: PROP_TYPE, count: number, value: number): void {
		// Steps must come in order from 0, since a gap would leave a hole that setLevel cannot
		// destructure. A step written before is reused.
		this.propItems[index] ??= this.createStep();
		this.propItems[index].string = `(${count}) ${PropCfg.Instance.getDesc(type, value)}`;
	}

	/** Marks the step that is reached; 0 for none. */
	setLevel(level: number): void {
		for (const [index, { node }] of this.propItems.entries()) {
			// Level 2 marks index 1 alone, not the step below it; level 0 looks for index -1 and
			// so clears every mark.
			const isReached = index === level - 1;
			node.color = isReached ? REACHED : COLOR_WHITE;
			node.parent!.getChildByName("reached")!.active = isReached;
		}
		this.levelLabel.string = `${Language.Instance.getLangByID("LV")} ${level}`;
	}

	private createStep(): Label {
		const first = this.propLabel.node.parent!;
		// The copy carries the text and mark of the first step, which addProp and setLevel then
		// overwrite.
		const step = instantiate(first);
		first.parent!.addChild(step);
		return step.getComponentInChildren(Label)!;
	}
}

/** What several slots of one kind give together. */
@component("UITraitSetEffectView")
export class UITraitSetEffectView extends UIPool {
	content!: Layout;

	private readonly effectItems = new Map<number, UITraitSetEffectItem>();

	override onLoad(): void {
		for (const { kind, name } of Object.values(TraitKindCfg.Instance.getAll())) {
			const item = this.get().getComponent(UITraitSetEffectItem)!;
			this.content.node.addChild(item.node);
			item.setKind(kind);
			item.setName(Language.Instance.getLangByID(name));
			this.effectItems.set(kind, item);
		}
	}

	override onEnable(): void {
		for (const [kind, item] of this.effectItems) {
			const { prop } = TraitKindCfg.Instance.get(kind)!;
			for (const [index, id] of (TraitComboCfg.Instance.getCombos(kind) ?? []).entries()) {
				const { count, value } = TraitComboCfg.Instance.get(id)!;
				item.addProp(index, prop, count, value);
			}
			item.setLevel(TraitData.Instance.getComboData(kind)?.level ?? 0);
		}
	}
}
