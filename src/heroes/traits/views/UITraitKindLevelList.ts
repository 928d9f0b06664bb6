/*
 * Lists the kinds found in the trait slots, each with the level of its set. Each refresh clears
 * the list and takes an item from the pool for every kind, so no item belongs to one kind for
 * good.
 */
import { Language, upToDate } from "../../../core";
import { Component, component, type Label, type Layout } from "../../../engine";
import { TraitData } from "../../../player";
import { UIPool } from "../../../ui";
import type { UITraitKindIcon } from "./UITraitKindIcon";

/** A kind in the slots, and how far its set has come. */
@component("UITraitKindLevelItem")
export class UITraitKindLevelItem extends Component {
	icon!: UITraitKindIcon;
	levelLabel!: Label;

	show(kind: number, level: number): void {
		this.icon.setKind(kind);
		this.levelLabel.string = `${Language.Instance.getLangByID("LV")} ${level}`;
	}
}

/** The kinds in the slots. */
@component("UITraitKindLevelList")
export class UITraitKindLevelList extends UIPool {
	content!: Layout;

	override onEnable(): void {
		upToDate(this, this.refresh);
	}

	refresh(): void {
		this.clear();
		// The highest level comes first; equal levels go by kind, which keeps the order the same
		// between refreshes.
		for (const { kind, level } of TraitData.Instance.getAllCombo().sort(
			(a, b) => b.level - a.level || a.kind - b.kind,
		)) {
			const node = this.get();
			this.content.node.addChild(node);
			node.getComponent(UITraitKindLevelItem)!.show(kind, level);
		}
	}
}
