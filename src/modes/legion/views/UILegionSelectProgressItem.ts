/*
 * Lights one node for each hero of the squad, writes the count beside them and marks the sizes
 * that improve the ring. `showProgress` may be called again for every new size, while the touch
 * handlers are bound once on loading. Both sides look up LegionHeroCfg by size, which is the
 * node's index plus 1, so the table needs a row for each node.
 */
import { AssetMgr, BUNDLE_NAMES, IMAGE_ICON_PATH, LegionHeroRingAddType, textOf } from "../../../core";
import { Component, component, Label, type Node, Sprite } from "../../../engine";
import { LegionHeroCfg } from "../../../tables";
import { UILegionAddationInfo } from "./UILegionAddationInfo";

/** The frames of the three marks, from the smallest squad up. */
const MARK_QUALITIES = [1, 2, 4];

/** How large the squad is, and which sizes make a better ring. */
@component("UILegionSelectProgressItem")
export class UILegionSelectProgressItem extends Component {
	progressLabel!: Label;
	/** One for each size, from 1. */
	itemNodes: Node[] = [];

	override onLoad(): void {
		for (const [index, item] of this.itemNodes.entries()) {
			const mark = item.getChildByName("lvNode")!;
			mark.on("touch-end", () => this.explain(index + 1, mark), this);
		}
	}

	/** Captain and members. */
	showProgress(size: number): void {
		// At size 3 the nodes 0, 1 and 2 are lit and the later ones go dark.
		for (const [index, item] of this.itemNodes.entries()) item.getChildByName("fx-orange")!.active = index < size;
		this.progressLabel.string = `${size}/${this.itemNodes.length}`;
		this.showLvNodes();
	}

	private showLvNodes(): void {
		// Moves on only for sizes with a mark, since the others `continue` before `next`. If sizes
		// 3, 6 and 9 had marks, they would get 1, 2 and 4; the list serves three marks at most.
		const qualities = MARK_QUALITIES.values();
		for (const [index, item] of this.itemNodes.entries()) {
			const mark = item.getChildByName("lvNode")!;
			const { id, ringAdd } = LegionHeroCfg.Instance.get(index + 1)!;
			mark.active = ringAdd > LegionHeroRingAddType.None;
			if (!mark.active) continue;
			mark.getChildByName("addLv")!.getComponent(Label)!.string = String(id);
			const path = `${IMAGE_ICON_PATH}/item_quality_${qualities.next().value}`;
			mark.getChildByName("quality")!.getComponent(Sprite)!.spriteFrame = AssetMgr.Instance.getSpriteFrame(
				BUNDLE_NAMES.Game,
				path,
			);
		}
	}

	private explain(size: number, mark: Node): void {
		const { ringAdd, ringAddNum } = LegionHeroCfg.Instance.get(size)!;
		const text = ringAdd === LegionHeroRingAddType.AddLevel ? "LegionRush_Tips_5" : "LegionRush_Tips_1";
		void UILegionAddationInfo.addPop(textOf(text, { value: ringAddNum }), mark);
	}
}
