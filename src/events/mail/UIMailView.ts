import { AssetPool, BUNDLE_NAMES, GlobalEvent, Language, UIPrefabs } from "../../core";
import { type Button, Component, component, globalEvents, Layout, type Node, ScrollView } from "../../engine";
import { Alert, shutButton, VIEW_ANIM_EVENT } from "../../ui";
import { MailItem } from "./MailItem";
import { type MailData, MailMgr, MailState } from "./MailMgr";

/** The letter box. */
@component("UIMailView")
export class UIMailView extends Component {
	closeBtn!: Button;
	deleteBtn!: Button;
	allReceiveBtn!: Button;
	/** Shows when there is no letter at all. */
	emptyNode!: Node;
	/** Holds the letters. */
	mailContentNode!: Node;

	override onLoad(): void {
		this.closeBtn.node.on("click", () => this.node.emit(VIEW_ANIM_EVENT.Close), this);
		this.deleteBtn.node.on("click", this.onDelete, this);
		this.allReceiveBtn.node.on("click", this.onReceiveAll, this);
		void this.createItems();
	}

	override onEnable(): void {
		this.refreshButtons();
		globalEvents.on(GlobalEvent.FreshMail, this.refreshButtons, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	/** No new letters come while the game runs, so that the list is made once. */
	private async createItems(): Promise<void> {
		const mails = MailMgr.Instance.getShowMail();
		this.emptyNode.active = mails.length === 0;
		for (const mail of mails) {
			const item = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, UIPrefabs.MailItem.url);
			if (!this.isValid) return;
			this.mailContentNode.addChild(item);
			item.getComponent(MailItem)!.Init(mail);
		}
		this.scrollToWaiting(mails);
	}

	/** Opened letters stay in the box; the first one that is still closed comes into view. */
	private scrollToWaiting(mails: readonly MailData[]): void {
		const first = mails.findIndex(({ state }) => state === MailState.Show);
		if (first <= 0) return;
		this.mailContentNode.getComponent(Layout)!.updateLayout();
		this.mailContentNode.getComponentInParent(ScrollView)!.scrollToPercentVertical(1 - first / (mails.length - 1));
	}

	private refreshButtons(): void {
		const isWaiting = !MailMgr.Instance.isEmpty();
		shutButton(this.deleteBtn, "over", !isWaiting);
		shutButton(this.allReceiveBtn, "over", !isWaiting);
	}

	private onReceiveAll(): void {
		MailMgr.Instance.receiveAllMail(this.allReceiveBtn.node.convertToWorldSpaceAR());
	}

	/** Presents go with the letters, for good: that takes a question. */
	private onDelete(): void {
		const question = Alert.open(Language.Instance.getLangByID("mail_delete_ask"));
		question.confirm(() => MailMgr.Instance.deleteAllMail());
		question.cancel();
	}
}
