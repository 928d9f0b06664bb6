/*
 * Shows how a parade ended and hands its gifts on. The result arrives through reuse and has to be
 * there before onEnable reads it. Whether gifts exist at all tells won from lost: it picks the
 * picture, allows the advice and decides if closing leads to the reward view. The ring's lines set
 * the height of the box, and what lies below follows.
 */
import { GAME_LEVEL_TYPE, MgrUi, SpecialGuideEnum, UIPrefabs } from "../../../core";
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
import { PropCfg } from "../../../tables";
import { growPanel, UIBase, VIEW_ANIM_EVENT } from "../../../ui";
import { BOARD_EDGE } from "../../../ui/kit";
import { MgrLevel } from "../../levels/MgrLevel";
import { neighbours, type ParadeRing } from "../../neighbours";
import type { LegionEndData } from "../BattleLegionRush";
import { fitLines, LINE } from "./fitLines";
import type { UILegionProgressView } from "./UILegionProgressView";
import { UILegionPropDescItem } from "./UILegionPropDescItem";
import type { UILegionRing } from "./UILegionRing";

const { TouchLegionRushReward } = SpecialGuideEnum;
const LINE_COLOR = "#EBBA52";
/** What the ring takes with its name, and the board around its lines. */
const LEAST_HEIGHT = 200;
const RING_NAME = 28;
const AROUND_BOARD = 24;
/** Lines that show at once. */
const MOST_LINES = 10;
export const ADVICE_HEIGHT = 54;

/** How far a parade came, and the ring that it brought home. */
@component("UILegionEndView")
export class UILegionEndView extends UIBase {
	proCmp!: UILegionProgressView;
	ringCmp!: UILegionRing;
	/** Holds the lines of the ring in "content", and is as high as they are. */
	board!: Node;
	content!: Node;
	/** Who has lost hears that there are easier parades. */
	adviceNode!: Node;
	closeBtn!: Button;
	winSprite!: Sprite;
	proDetailItem!: Prefab;
	/** Won, and lost. */
	resultSpriteFrames: SpriteFrame[] = [];

	/**
	 * Kept after showing, because close still needs the gifts.
	 */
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
		// A ring that isn't found is shown like one without lines.
		this.showLines(neighbours.rings.getRingData(ringId)?.propData ?? []);
		const hasEasier = MgrLevel.Instance.getCurDifficulty(GAME_LEVEL_TYPE.LegionRush) > 1;
		// Advice is for the lost parade, and from difficulty 2 on, since below 1 there is nothing
		// easier to suggest.
		this.adviceNode.active = !gifts && hasEasier;
		// Hidden advice counts as 0 high, so it leaves no gap above the button. This comes after
		// showLines, which has fitted the box above.
		fitLines([this.adviceNode], this.adviceNode.active ? ADVICE_HEIGHT : 0, [this.closeBtn.node]);
		this.winSprite.spriteFrame = this.resultSpriteFrames[gifts ? 0 : 1];
		playerNeighbours.guide.checkSpecial(TouchLegionRushReward);
	}

	/** One for each gift, also when they are alike. */
	private showLines(props: ParadeRing["propData"]): void {
		// Lines of an earlier showing go first, or they would add up.
		this.content.removeAllChildren();
		for (const { propId, value } of props) {
			const line = instantiate(this.proDetailItem);
			this.content.addChild(line);
			const item = line.getComponent(UILegionPropDescItem)!;
			item.init(false, PropCfg.Instance.getDesc(propId, value));
			item.setColor(LINE_COLOR);
		}
		const box = this.board.parent!;
		const none = box.getChildByName("none")!;
		none.active = props.length === 0;
		// One line is the least, which leaves room for the "none" text, and ten the most: 14 gifts
		// get a board for 10, though all 14 lines are in the content.
		const lines = Math.min(MOST_LINES, Math.max(1, props.length));
		growPanel(this.board, lines * LINE + 2 * BOARD_EDGE);
		this.content.y = this.content.parent!.height / 2;
		// Read after growPanel, as the board's new height goes into it. A short board still leaves
		// the 200 that the ring needs.
		const height = Math.max(LEAST_HEIGHT, this.board.height + AROUND_BOARD);
		fitLines([box], height, [this.adviceNode, this.closeBtn.node]);
		for (const node of [this.board, none]) node.y = -height / 2;
		// At the least height this is 14 - 100 = -86, the place that the prefab gives the ring.
		this.ringCmp.node.y = RING_NAME / 2 - height / 2;
	}

	private close(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
		const { gifts } = this.result;
		// A lost parade has no gifts and simply closes; an empty list would still open the
		// rewards.
		if (gifts) void MgrUi.Instance.openViewAsync(UIPrefabs.LegionRushRewardView, { data: gifts });
	}
}
