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
import { neighbours as playerNeighbours } from "../../../player";
import { LegionWaveCfg, PropCfg } from "../../../tables";
import { UIBase, VIEW_ANIM_EVENT } from "../../../ui";
import { neighbours } from "../../neighbours";
import type { UILegionProgressView } from "./UILegionProgressView";
import { UILegionPropDescItem } from "./UILegionPropDescItem";
import type { UILegionRing } from "./UILegionRing";

const { TouchLegionRushReward, TouchLegionRushReward2, TouchHeroButton5 } = SpecialGuideEnum;
const WON = "#EBBA52";

export interface LegionEndData {
	/** The wave that was reached, from 1. */
	readonly wave: number;
	readonly ringId: number;
}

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

	wave = 0;
	ringId = -1;

	/** Whoever has seen the last wave has won. */
	private get isWon(): boolean {
		return this.wave >= LegionWaveCfg.Instance.getWavesNum();
	}

	override reuse({ wave, ringId }: LegionEndData): void {
		this.wave = wave;
		this.ringId = ringId;
	}

	override onLoad(): void {
		this.closeBtn.node.on("click", this.close, this);
	}

	override onEnable(): void {
		this.proCmp.init(this.wave);
		this.ringCmp.init(this.ringId);
		this.ringCmp.showBreath();
		this.content.removeAllChildren();
		for (const { propId, value } of neighbours.rings.getRingData(this.ringId)?.propData ?? []) {
			const line = instantiate(this.proDetailItem);
			this.content.addChild(line);
			const item = line.getComponent(UILegionPropDescItem)!;
			item.init(false, PropCfg.Instance.getDesc(propId, value));
			item.setColor(WON);
		}
		this.winSprite.spriteFrame = this.resultSpriteFrames[this.isWon ? 0 : 1];
		playerNeighbours.guide.checkSpecial(TouchLegionRushReward);
	}

	override onDisable(): void {
		const { guide } = playerNeighbours;
		if (this.isWon) {
			guide.checkSpecial(TouchLegionRushReward2);
			return;
		}
		for (const step of [TouchLegionRushReward, TouchLegionRushReward2]) guide.completeSpecialGuide(step);
		guide.checkSpecial(TouchHeroButton5);
	}

	private close(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
		if (this.isWon) void MgrUi.Instance.openViewAsync(UIPrefabs.LegionRushRewardView);
	}
}
