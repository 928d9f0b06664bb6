import { Language } from "../../../core";
import { component, type Label, type Sprite } from "../../../engine";
import { RingCfg } from "../../../tables";
import { IUIItem, ringColor, type UIGradeLabel } from "../../../ui";
import { neighbours } from "../../neighbours";
import { breathe } from "./breathe";

/** The ring that a parade makes. */
@component("UILegionRing")
export class UILegionRing extends IUIItem {
	nameLabel!: Label;
	/** The light behind it. */
	bgGuang!: Sprite;
	ringLevelLabel!: UIGradeLabel;

	/** Shows a ring; or the plainest one there is, made better by so much, as long as there is none. */
	init(ringId: number, qualityBonus = 1): void {
		const ring = neighbours.rings.getRingData(ringId);
		const origin = RingCfg.Instance.get(ring?.originId ?? RingCfg.Instance.getOriginRingId())!;
		const quality = ring?.quality ?? origin.quality + qualityBonus;
		this.nameLabel.string = Language.Instance.getLangByID(origin.name);
		for (const { node } of [this.nameLabel, this.bgGuang]) node.color = ringColor(quality);
		this.setQuality(quality - 1);
		this.setIcon(origin.icon);
		this.ringLevelLabel.setGrade(quality);
	}

	showBreath(): void {
		breathe(this.bgGuang.node);
	}
}
