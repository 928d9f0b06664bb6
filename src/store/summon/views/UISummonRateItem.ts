import { QUALITY_COLOR, type SUMMON_TYPE } from "../../../core";
import { Component, component, type Label, type Sprite } from "../../../engine";
import { paintQuality, UIPool } from "../../../ui";
import { MgrSummon } from "../MgrSummon";

/** The odds at one summon level. */
@component("UISummonRateItem")
export class UISummonRateItem extends UIPool {
	/** A line for every quality that can be drawn at some level. */
	init(level: number, type: SUMMON_TYPE): void {
		this.clear();
		const best = MgrSummon.Instance.getSummonLevel(type, MgrSummon.Instance.maxLevel(type))!;
		const last = best.findLastIndex((weight) => weight > 0);
		for (let index = 0; index <= last; index++) {
			const line = this.get();
			this.node.addChild(line);
			const item = line.getComponent(UIQualityItem)!;
			item.index = index;
			item.init(level, type);
		}
	}
}

/** The odds of one quality. */
@component("UIQualityItem")
export class UIQualityItem extends Component {
	/** The place of the quality among the odds. */
	index = 0;
	qualityName!: Label;
	qualityRate!: Label;
	qualityIcon!: Sprite;

	init(level: number, type: SUMMON_TYPE): void {
		const odds = MgrSummon.Instance.getSummonLevel(type, level)!;
		this.qualityName.string = MgrSummon.Instance.getQualityName(this.index);
		this.qualityRate.string = `${odds[this.index] / 10_000}%`;
		for (const label of [this.qualityName, this.qualityRate]) paintQuality(label, this.index + 1);
		this.qualityIcon.node.color = `#${QUALITY_COLOR[this.index + 1]}`;
	}
}
