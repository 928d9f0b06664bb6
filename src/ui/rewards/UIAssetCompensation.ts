import { type Button, component, type Label, type Layout, type Node } from "../../engine";
import { AssetGetType, UserData } from "../../player";
import { VIEW_ANIM_EVENT } from "../anim";
import { UIPool } from "../UIPool";
import { placeRewards, type RewardEntry, revealOneByOne } from "./rewardCells";

export interface RewardLetter {
	readonly title: string;
	readonly message: string;
	readonly itemDatas: readonly RewardEntry[];
	/** Called as soon as the rewards are granted: the place to note that they were, so that both are saved together. */
	onReceived?(): void;
}

/** A letter with presents. However it is closed, they are granted, once. */
@component("UIAssetCompensation")
export class UIAssetCompensation extends UIPool {
	titleLabel!: Label;
	messageLabel!: Label;
	btnReceive!: Button;
	layout!: Layout;
	title = "";
	message = "";
	itemDatas: readonly RewardEntry[] = [];
	received = false;

	private cells: Node[] = [];
	private onReceived: RewardLetter["onReceived"];

	override reuse({ title, message, itemDatas, onReceived }: RewardLetter): void {
		Object.assign(this, { title, message, itemDatas, onReceived, received: false });
	}

	override onLoad(): void {
		this.btnReceive.node.on("click", this.onReceive, this);
	}

	override onEnable(): void {
		this.titleLabel.string = this.title;
		this.messageLabel.string = this.message;
		this.cells = placeRewards(this, this.layout, this.itemDatas);
		revealOneByOne(this.cells, 0.15);
	}

	override onDisable(): void {
		this.claim();
		this.clear();
	}

	/** Grants the rewards, which fly from the letter. */
	receive(): void {
		for (const [index, { id, count }] of this.itemDatas.entries()) {
			const sourcePos = this.cells[index].convertToWorldSpaceAR();
			UserData.Instance.addItem(id, count, { sourcePos, type: AssetGetType.Compensation });
		}
	}

	private onReceive(): void {
		this.claim();
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}

	private claim(): void {
		if (this.received) return;
		this.received = true;
		this.receive();
		this.onReceived?.();
	}
}
