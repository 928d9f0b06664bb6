import { AssetMgr, BUNDLE_NAMES, IMAGE_ICON_PATH, Language, upToDate } from "../../core";
import { type Button, Component, instantiate, Label, type Node, Sprite, type SpriteFrame } from "../../engine";
import { VideoType } from "../../platform";
import { AssetCfg } from "../../tables";
import { RewardedButton } from "../../ui";
import { type MailData, MailMgr, MailState } from "./MailMgr";

/** Of presents that the player has already. */
const TAKEN = 110;

/** The base of what shows a letter and can open it. */
export abstract class ILetter extends Component {
	titleLabel!: Label;
	iconSprite!: Sprite;
	/** The letter before and after it was opened. */
	iconSpriteFrames: SpriteFrame[] = [];
	receiveBtn!: Button;
	/** For letters that ask for a video. */
	adReceiveBtn!: Button;
	rewardParent!: Node;
	/** A present, with a sprite "icon" and a label "num"; copied for each. */
	rewardItem!: Node;

	protected mail: MailData | null = null;

	override onLoad(): void {
		this.receiveBtn.node.on("click", this.open, this);
		this.adReceiveBtn.getComponent(RewardedButton)!.offer = { ad: VideoType.Mail, pay: () => this.open() };
	}

	Init(mail: MailData): void {
		this.mail = mail;
		this.titleLabel.string = Language.Instance.getLangByID(MailMgr.Instance.getMailCfg(mail.id).title);
		this.showRewards();
		upToDate(this, this.refresh);
	}

	protected refresh(): void {
		const { id, state } = MailMgr.Instance.getMailData(this.mail!.id)!;
		const isWaiting = state === MailState.Show;
		const needsVideo = Boolean(MailMgr.Instance.getMailCfg(id).ad);
		this.iconSprite.spriteFrame = this.iconSpriteFrames[isWaiting ? 0 : 1]!;
		this.rewardParent.opacity = isWaiting ? 255 : TAKEN;
		this.receiveBtn.node.active = isWaiting && !needsVideo;
		this.adReceiveBtn.node.active = isWaiting && needsVideo;
	}

	private showRewards(): void {
		const { asset, count } = MailMgr.Instance.getMailCfg(this.mail!.id);
		this.rewardParent.removeAllChildren();
		for (const [index, id] of asset.entries()) {
			const item = instantiate(this.rewardItem);
			item.getChildByName("icon")!.getComponent(Sprite)!.spriteFrame = AssetMgr.Instance.getSpriteFrame(
				BUNDLE_NAMES.Game,
				`${IMAGE_ICON_PATH}/${AssetCfg.Instance.get(id)?.icon}`,
			);
			item.getChildByName("num")!.getComponent(Label)!.string = String(count[index]);
			item.active = true;
			this.rewardParent.addChild(item);
		}
	}

	private open(): void {
		MailMgr.Instance.open(this.mail!.id);
	}
}
