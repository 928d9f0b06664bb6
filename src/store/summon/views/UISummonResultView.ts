import { AudioPlayer, SpecialGuideEnum, type SUMMON_TYPE } from "../../../core";
import { type Button, component, type Node, tween } from "../../../engine";
import { neighbours } from "../../../player";
import {
	GRAND,
	GRAND_PAUSE,
	ISummonResultView,
	NEXT_CELL,
	offerShare,
	type Shake,
	type UISummonResultItem,
	VIEW_ANIM_EVENT,
} from "../../../ui";
import type { SummonResult } from "../MgrSummon";
import { requestSummon } from "./requestSummon";
import type { SummonButton } from "./SummonButton";

const ENTER_SECONDS = 0.2;
/** So many cards fit between the title and the buttons in their full size; more are drawn smaller, so that all are seen. */
const ROOMY = 25;
const CROWDED_SCALE = 0.8;

const { CloseSkillView, CloseGearView, ClosePartnerView, TouchSummonToyClose } = SpecialGuideEnum;
/** The steps of the guide that end with a look at what came. */
const closingSteps = [CloseSkillView, CloseGearView, ClosePartnerView, TouchSummonToyClose];

/** Reveals what a summon has drawn, and offers the next one. */
@component("UISummonResultView")
export class UISummonResultView extends ISummonResultView {
	btnSummon11!: SummonButton;
	btnSummon35!: SummonButton;
	btnClose!: Button;
	/** What the player can do when all is revealed. */
	optionsNode!: Node;
	shake!: Shake;

	override reuse({ type, results }: { type: SUMMON_TYPE; results: readonly SummonResult[] }): void {
		this.type = type;
		this.results = [...results];
	}

	override onLoad(): void {
		super.onLoad();
		for (const button of this.summonButtons) button.node.on("click", () => this.summonAgain(button), this);
		this.btnClose.node.on("click", this.onClose, this);
		void offerShare(this.optionsNode, "SummonShare", { x: 0, y: -96 });
		for (const step of closingSteps) neighbours.guide.pointAt(step, this.btnClose.node);
	}

	override onEnable(): void {
		super.onEnable();
		for (const button of this.summonButtons) button.offer(this.type!);
	}

	onClose(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}

	protected override playResults(): void {
		this.optionsNode.active = false;
		this.scrollView.node.scale = this.results.length > ROOMY ? CROWDED_SCALE : 1;
		void AudioPlayer.Instance.playEffect("Audios/present");
		this.revealAll(
			(item, { isNew }) => {
				item.playGlow(item.quality);
				return isNew && item.quality >= GRAND ? this.enterGrandly(item) : enterPlainly(item);
			},
			() => this.scheduleOnce(this.showOptions, 0.2),
		);
	}

	private get summonButtons(): SummonButton[] {
		return [this.btnSummon11, this.btnSummon35];
	}

	private enterGrandly({ node }: UISummonResultItem): number {
		node.scale = 1.8;
		node.opacity = 0;
		void tween(node)
			.wait(0.2)
			.call(() => {
				this.shake.play(0.2, 15);
				void AudioPlayer.Instance.playEffect("Audios/chime");
			})
			.to(ENTER_SECONDS, { scale: 1, opacity: 255 }, { easing: "sineIn" })
			.start();
		return NEXT_CELL + GRAND_PAUSE;
	}

	private readonly showOptions = (): void => {
		this.optionsNode.active = true;
	};

	/** The next summon opens a view of its own. */
	private summonAgain({ price }: SummonButton): void {
		const type = this.type!;
		this.node.once("removed", () => requestSummon(type, price), this);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

function enterPlainly({ node }: UISummonResultItem): number {
	node.scale = 1.2;
	node.opacity = 255;
	void tween(node).to(ENTER_SECONDS, { scale: 1 }).start();
	return NEXT_CELL;
}
