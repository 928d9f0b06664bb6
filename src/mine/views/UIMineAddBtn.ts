import { AssetMgr, BUNDLE_NAMES, GameConst, IMAGE_ICON_PATH, Language } from "../../core";
import { Component, component, type Label, type Sprite } from "../../engine";
import { AdsManager } from "../../platform";
import { busyWhile, Toast } from "../../ui";
import { MgrMine } from "../MgrMine";
import { mineTools } from "../MgrMineTools";
import { MINE_TOOL_TYPE } from "../tiles";

/** Language ids of what is said when there are no more videos today. */
const REFUSALS = {
	[MINE_TOOL_TYPE.Pickax]: "Not enough Ad Pickaxs!",
	[MINE_TOOL_TYPE.Drill]: "Not enough Ad Drills!",
	[MINE_TOOL_TYPE.Bomb]: "Not enough Ad Bombs!",
} as const;

/** Offers more of a tool for a video, once there is none left. */
@component("UIMineAddBtn")
export class UIMineAddBtn extends Component {
	toolType = MINE_TOOL_TYPE.Pickax;
	faceSprite!: Sprite;
	/** Videos that are left today. */
	leftLabel!: Label;
	/** How many a video gives. */
	tagLabel!: Label;

	override onLoad(): void {
		this.node.on("click", this.onClick, this);
	}

	refresh(): void {
		const mine = MgrMine.Instance;
		this.node.active = mine.countOf(this.toolType) <= 0;
		const left = mine.videosLeft(this.toolType);
		this.tagLabel.node.parent!.active = left > 0;
		this.tagLabel.string = `X${mineTools[this.toolType].gift()}`;
		this.leftLabel.string = `${left}/${GameConst.PICKAX_AD_DAILY_COUNT}`;
		const face = left > 0 ? "mine_btn_mine_02_on" : "mine_btn_mine_02";
		this.faceSprite.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${face}`);
	}

	private onClick(): void {
		if (MgrMine.Instance.videosLeft(this.toolType) <= 0) {
			Toast.warn(Language.Instance.getLangByID(REFUSALS[this.toolType]));
			return;
		}
		const { video } = mineTools[this.toolType];
		const onSucceed = () => MgrMine.Instance.payVideo(this.toolType);
		void busyWhile(this.node, AdsManager.getInstance().showRewardedVideo({ AdsType: video, OpenUi: video, onSucceed }));
	}
}
