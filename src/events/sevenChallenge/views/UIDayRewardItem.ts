import { AssetMgr, BUNDLE_NAMES, IMAGE_ICON_PATH, upToDate } from "../../../core";
import { type Button, Component, component, type Label, type Node, Sprite, stopTweens, tween } from "../../../engine";
import { AssetCfg, ExtralRewardCfg, type ExtraRewardInfo } from "../../../tables";
import { turnForever, UIAssetInfo, UIAssetListInfo } from "../../../ui";
import { MgrExtralData } from "../MgrExtralData";

/** Shows a box that holds several things. */
const BOX = "box004";

/** A box that opens after so many quests. A tap opens it, or tells what is in it. */
@component("UIDayRewardItem")
export class UIDayRewardItem extends Component {
	/** Turns behind a box that can be opened. */
	skinNode!: Node;
	icon!: Button;
	/** How many quests it takes. */
	numLabel!: Label;
	/** Lies on an opened box. */
	status!: Node;
	lock!: Node;
	/** Calls to a box that can be opened. */
	dot!: Node;
	/** Marks its place on the way once the player has come there. */
	line!: Node;
	rewardnumLabel!: Label;
	/** The box in the table, from 1. */
	day = 1;

	private get row(): ExtraRewardInfo {
		return ExtralRewardCfg.Instance.get(this.day)!;
	}

	override onLoad(): void {
		this.initUi();
		this.icon.node.on("click", this.onClick, this);
	}

	override onEnable(): void {
		upToDate(this, this.refreshUi);
		turnForever(this.skinNode);
	}

	initUi(): void {
		const { number, ids, nums } = this.row;
		const [only] = ids.length === 1 ? ids : [];
		const picture = (only && AssetCfg.Instance.get(only)?.icon) || BOX;
		this.numLabel.string = String(number);
		this.icon.getComponent(Sprite)!.spriteFrame = AssetMgr.Instance.getSpriteFrame(
			BUNDLE_NAMES.Game,
			`${IMAGE_ICON_PATH}/${picture}`,
		);
		this.rewardnumLabel.node.active = Boolean(only) && nums[0]! > 1;
		this.rewardnumLabel.string = String(nums[0]);
	}

	refreshUi(): void {
		const isReached = MgrExtralData.Instance.isReached(this.day);
		const isReceived = MgrExtralData.Instance.isReceived(this.day);
		const isWaiting = isReached && !isReceived;
		this.status.active = isReceived;
		this.lock.active = !isReached;
		this.line.active = isReached;
		this.skinNode.active = isWaiting;
		this.dot.active = isWaiting;
		this.icon.getComponent(Sprite)!.setState(isReceived ? "gray" : "normal");
		this.shake(isWaiting);
	}

	onClick(): void {
		if (MgrExtralData.Instance.receive(this.day, this.node.convertToWorldSpaceAR())) return;
		const { ids, nums } = this.row;
		if (ids.length > 1) void UIAssetListInfo.showPops(ids, nums, this.node);
		else void UIAssetInfo.addPop(ids[0]!, this.node, false);
	}

	/** Something in it wants to get out. */
	private shake(isShaking: boolean): void {
		const { node } = this.icon;
		stopTweens(node);
		node.angle = 0;
		node.scale = 1;
		if (!isShaking) return;
		void tween(node)
			.to(0.1, { angle: 10, scale: 1.1 })
			.to(0.1, { angle: -10 })
			.to(0.1, { angle: 10 })
			.to(0.1, { angle: -10 })
			.to(0.1, { angle: 0, scale: 1 })
			.wait(0.5)
			.forever()
			.start();
	}
}
