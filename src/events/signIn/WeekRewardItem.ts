import { GlobalEvent, type LanguageLabel, playRedDot } from "../../core";
import { Button, Component, component, globalEvents, type Node, Sprite, type SpriteFrame } from "../../engine";
import { ItemContent, turnForever } from "../../ui";
import { WeekMgr, WeekRewardState } from "./WeekMgr";

/** A button that waits for another day. */
const FAINT = 150;

/** The present of one morning. */
@component("WeekRewardItem")
export class WeekRewardItem extends Component {
	/** From 1. */
	curDay = 1;
	/** The colours of "bg1", "bg2" while it is still to come. */
	dims: readonly string[] = [];
	/** Lies over what was taken. */
	maskNode!: Node;
	/** Its face is the sprite "bg". */
	receiveBtn!: Node;
	receiveLabel!: LanguageLabel;
	/** Turns behind the present that waits. */
	rays!: Node;
	/** The ground of the present that waits. */
	waitingFrame!: SpriteFrame;
	/** What the dims darken. */
	comingFrame!: SpriteFrame;

	curState = WeekRewardState.NotComplete;

	override onLoad(): void {
		this.receiveBtn.on("click", this.OnReceiveClick, this);
	}

	override start(): void {
		this.curState = WeekMgr.Instance.GetReceiveState(this.curDay);
		this.showRewards();
		this.showState();
	}

	OnReceiveClick(): void {
		if (WeekMgr.Instance.receive(this.curDay, this.node.convertToWorldSpaceAR()))
			globalEvents.emit(GlobalEvent.CloseWeekView);
	}

	private showRewards(): void {
		const { name = [], count = [] } = WeekMgr.Instance.GetWeekCfg(this.curDay) ?? {};
		const isGray = this.curState === WeekRewardState.NotComplete;
		const ItemInfos = name.map((id, index) => ({ id: Number(id), count: count[index]!, isGray }));
		ItemContent.Init({ ItemInfos }, this.node.getChildByName("content"));
	}

	private showState(): void {
		const { curState, node, receiveBtn, rays } = this;
		const isWaiting = curState === WeekRewardState.Complete;
		const isReceived = curState === WeekRewardState.Received;
		this.maskNode.active = isReceived;
		rays.active = isWaiting;
		receiveBtn.getComponent(Button)!.shut("over", !isWaiting);
		receiveBtn
			.getChildByName("bg")!
			.getComponent(Sprite)!
			.setState(isWaiting ? "normal" : "gray");
		if (isReceived) this.receiveLabel.dataID = "Claimed";
		const ground = node.getChildByName("bg1")!;
		if (isWaiting) {
			ground.getComponent(Sprite)!.spriteFrame = this.waitingFrame;
			playRedDot(receiveBtn);
			turnForever(rays, 12);
		} else if (!isReceived) {
			for (const [index, dim] of this.dims.entries()) {
				const dimmed = node.getChildByName(`bg${index + 1}`)!;
				dimmed.getComponent(Sprite)!.spriteFrame = this.comingFrame;
				dimmed.color = dim;
			}
			receiveBtn.opacity = FAINT;
		}
	}
}
