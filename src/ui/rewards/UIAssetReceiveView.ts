import { AudioPlayer, MgrUi, UIPrefabs } from "../../core";
import { component, type Layout, type Node, tween } from "../../engine";
import { type AssetGetType, UserData } from "../../player";
import { turnForever, VIEW_ANIM_EVENT } from "../anim";
import { UIPool } from "../UIPool";
import { placeRewards, type RewardEntry, revealOneByOne } from "./rewardCells";

/** A tap before all is out and seen would be a slip. */
const LOCK_SECONDS = 0.72;
const TIP_OPACITY = 155;
/** So few are shown large. */
const FEW = 2;
/** The cells begin to pop up when the popup itself has. */
const REVEAL_DELAY = 0.1;

/** Shows what the player has just got; a tap sends all of it flying to the counters. It credits nothing: that is done before. */
@component("UIAssetReceiveView")
export class UIAssetReceiveView extends UIPool {
	layout!: Layout;
	/** Says that a tap collects. */
	closeTip!: Node;
	/** Turns behind the rewards. */
	skinNode!: Node;
	itemDatas: readonly RewardEntry[] = [];
	itemType = "";

	private cells: Node[] = [];
	private canCollect = false;

	/** Opens the popup for rewards that were credited for a reason, an `AssetGetType`. */
	static async open(items: readonly RewardEntry[], reason: string): Promise<Node | null> {
		const view = await MgrUi.Instance.openViewAsync(UIPrefabs.AssetReceiveView, { data: items });
		view?.getComponent(UIAssetReceiveView)?.setType(reason);
		return view;
	}

	get touchCloseEnable(): boolean {
		return this.canCollect;
	}

	set touchCloseEnable(isOn: boolean) {
		this.canCollect = isOn;
		this.closeTip.active = isOn;
	}

	override reuse(items: readonly RewardEntry[] = []): void {
		this.itemDatas = items;
	}

	setType(reason: string): void {
		this.itemType = reason;
	}

	override onLoad(): void {
		const background = this.node.getChildByName("background")!;
		background.on("touch-end", this.collect, this);
		background.on("touch-cancel", this.close, this);
	}

	override onEnable(): void {
		turnForever(this.skinNode);
		this.touchCloseEnable = false;
		this.layout.node.scale = this.itemDatas.length <= FEW ? 1.5 : 1;
		this.cells = placeRewards(this, this.layout, this.itemDatas);
		revealOneByOne(this.cells, REVEAL_DELAY);
		this.scheduleOnce(this.unlock, LOCK_SECONDS);
		void AudioPlayer.Instance.playEffect("Audios/present");
	}

	override onDisable(): void {
		this.unschedule(this.unlock);
		this.clear();
	}

	close(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}

	private readonly unlock = (): void => {
		this.touchCloseEnable = true;
		this.closeTip.opacity = 0;
		void tween(this.closeTip).to(0.12, { opacity: TIP_OPACITY }).start();
	};

	private collect(): void {
		if (!this.touchCloseEnable) return;
		this.touchCloseEnable = false;
		const type = this.itemType as AssetGetType;
		for (const [index, { id, count }] of this.itemDatas.entries()) {
			UserData.Instance.flyAddItem(id, count, { sourcePos: this.cells[index].convertToWorldSpaceAR(), type });
		}
		this.close();
	}
}
