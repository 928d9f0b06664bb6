/*
 * Lists all plunder levels with their rewards, acting as the adapter of its own list. onLoad
 * connects the two, and each enabling then hands over the rows and scrolls near the player's
 * level.
 */
import { SpecialGuideEnum } from "../../core";
import { type Button, component, type Node } from "../../engine";
import { neighbours } from "../../player";
import { PlunderLevel, type PlunderLevelInfo } from "../../tables";
import { type ListView, ListViewAdapter, VIEW_ANIM_EVENT } from "../../ui";
import { MgrRob } from "../MgrRob";
import { UIRobExpRewardItem } from "./UIRobExpRewardItem";

/** What each plunder level brings, or has brought. */
@component("UIRobExpRewardView")
export class UIRobExpRewardView extends ListViewAdapter<PlunderLevelInfo> {
	listView!: ListView;
	btnClose!: Button;

	override onLoad(): void {
		this.listView.setAdapter(this);
		this.btnClose.node.on("click", () => this.node.emit(VIEW_ANIM_EVENT.Close), this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchCloseRewardButton, this.btnClose.node);
	}

	override onEnable(): void {
		this.refreshList();
		MgrRob.Instance.setShowRobReward();
	}

	/** The level before the current one comes into view. */
	refreshList(): void {
		const levels = Object.values(PlunderLevel.Instance.getAll());
		this.setDataSet(levels);
		this.listView.notifyUpdate();
		// Counts down from 1 at the start of the list. With 20 levels and the player at 7 it is 1
		// - 5/20 = 0.75. Level 1 would give 1.05, which is out of range and falls back to 1.
		const place = 1 - (MgrRob.Instance.getRobDataInfo().robLevel - 2) / levels.length;
		this.listView.getScrollView()!.scrollToPercentVertical(place < 0 || place > 1 ? 1 : place, 0.2);
	}

	override updateView(widget: Node, _index: number, { plunderLevel }: PlunderLevelInfo): void {
		widget.getComponent(UIRobExpRewardItem)!.init(plunderLevel);
	}
}
