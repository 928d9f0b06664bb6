import { MgrUi, SpecialGuideEnum, UIPrefabs } from "../../../core";
import {
	type Button,
	component,
	instantiate,
	type Node,
	type Prefab,
	type Sprite,
	type SpriteFrame,
} from "../../../engine";
import { neighbours as playerNeighbours, sumOfProps } from "../../../player";
import { PropCfg } from "../../../tables";
import { UIBase, VIEW_ANIM_EVENT } from "../../../ui";
import { neighbours } from "../../neighbours";
import type { LegionEndData } from "../BattleLegionRush";
import { fitLines, LINE } from "./fitLines";
import type { UILegionProgressView } from "./UILegionProgressView";
import { UILegionPropDescItem } from "./UILegionPropDescItem";
import type { UILegionRing } from "./UILegionRing";

const { TouchLegionRushReward } = SpecialGuideEnum;
const LEAST_HEIGHT = 200;

/** How far a parade came, and the ring that it brought home. */
@component("UILegionEndView")
export class UILegionEndView extends UIBase {
	proCmp!: UILegionProgressView;
	ringCmp!: UILegionRing;
	content!: Node;
	closeBtn!: Button;
	winSprite!: Sprite;
	proDetailItem!: Prefab;
	/** Won, and lost. */
	resultSpriteFrames: SpriteFrame[] = [];

	private result!: LegionEndData;

	override reuse(result: LegionEndData): void {
		this.result = result;
	}

	override onLoad(): void {
		this.closeBtn.node.on("click", this.close, this);
		playerNeighbours.guide.pointAt(TouchLegionRushReward, this.closeBtn.node);
	}

	override onEnable(): void {
		const { wave, ringId, gifts } = this.result;
		this.proCmp.init(wave);
		this.ringCmp.init(ringId);
		this.ringCmp.showBreath();
		this.content.removeAllChildren();
		const sums = sumOfProps(neighbours.rings.getRingData(ringId)?.propData ?? []);
		this.content.parent!.getChildByName("none")!.active = sums.size === 0;
		for (const [propId, value] of sums) {
			const line = instantiate(this.proDetailItem);
			this.content.addChild(line);
			const item = line.getComponent(UILegionPropDescItem)!;
			item.init(false, PropCfg.Instance.getDesc(propId, value));
		}
		const height = Math.max(LEAST_HEIGHT, sums.size * LINE + 20);
		fitLines([this.content.parent!], height, [this.closeBtn.node]);
		Object.assign(this.content, { height, y: -height / 2 });
		this.winSprite.spriteFrame = this.resultSpriteFrames[gifts ? 0 : 1];
		playerNeighbours.guide.checkSpecial(TouchLegionRushReward);
	}

	private close(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
		const { gifts } = this.result;
		if (gifts) void MgrUi.Instance.openViewAsync(UIPrefabs.LegionRushRewardView, { data: gifts });
	}
}
