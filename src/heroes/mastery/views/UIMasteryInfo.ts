import { MASTERY_TYPE, NumberPlus, upToDate } from "../../../core";
import { Component, component, type Label } from "../../../engine";
import { PropCfg } from "../../../tables";
import { MASTERY_STATUS } from "../MasteryTreeMgr";
import { trees } from "./trees";
import type { UIMasteryItem } from "./UIMasteryItem";

/** Where the first of two lines stands; one alone stands in the middle. */
const ABOVE_NEXT = 26;

/** Tells what the chosen node gives now, and what its next level will give. */
@component("UIMasteryInfo")
export class UIMasteryInfo extends Component {
	masteryType = MASTERY_TYPE.Common;
	currItem!: UIMasteryItem;
	descLabel!: Label;
	/** Its parent is shown and hidden with it. */
	nextDescLabel!: Label;

	private shownId = 0;

	get masteryId(): number {
		return this.shownId;
	}

	set masteryId(id: number) {
		this.shownId = id;
		upToDate(this, this.refresh);
	}

	private refresh(): void {
		const { rows, manager } = trees[this.masteryType];
		const { icon, propType, propAdd } = rows.get(this.shownId)!;
		const node = manager.getData(this.shownId);
		const level = node?.level ?? 0;
		const describe = (levels: number) => PropCfg.Instance.getDesc(propType[0], NumberPlus.mul(propAdd[0], levels));
		this.currItem.masteryType = this.masteryType;
		this.currItem.masteryId = this.shownId;
		this.currItem.setIcon(icon);
		this.currItem.refreshStatus();
		this.descLabel.string = describe(Math.max(1, level));
		const hasNext = node?.status === MASTERY_STATUS.Open && level > 0;
		this.nextDescLabel.node.parent!.active = hasNext;
		this.descLabel.node.y = hasNext ? ABOVE_NEXT : 0;
		this.nextDescLabel.string = describe(level + 1);
	}
}
