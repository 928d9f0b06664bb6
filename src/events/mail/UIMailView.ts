import { AssetPool, BUNDLE_NAMES, UIPrefabs, upToDate } from "../../core";
import { type Button, Component, component, Layout, type Node, ScrollView } from "../../engine";
import { growPanel, shutButton, VIEW_ANIM_EVENT } from "../../ui";
import { MailItem } from "./MailItem";
import { type MailData, MailMgr, MailState } from "./MailMgr";

/** Of the whole window with a full box, and of what lies around the letters. */
export const MAIL_HEIGHT = 960;
export const AROUND_LETTERS = 204;
/** Of a letter, with the gap to the next one. */
export const LETTER_STEP = 156;
/** Of the window when there is nothing but the postman. */
const EMPTY_HEIGHT = 500;

/** The letter box. */
@component("UIMailView")
export class UIMailView extends Component {
	/** As high as the letters need it, up to a full box. */
	panel!: Node;
	closeBtn!: Button;
	deleteBtn!: Button;
	allReceiveBtn!: Button;
	/** Shows when there is no letter at all. */
	emptyNode!: Node;
	/** Holds the letters. */
	mailContentNode!: Node;

	override onLoad(): void {
		this.closeBtn.node.on("click", () => this.node.emit(VIEW_ANIM_EVENT.Close), this);
		this.deleteBtn.node.on("click", () => MailMgr.Instance.deleteAllMail(), this);
		this.allReceiveBtn.node.on("click", this.onReceiveAll, this);
		void this.createItems();
	}

	override onEnable(): void {
		upToDate(this, this.refreshButtons);
	}

	/** No new letters come while the game runs, so that the list is made once. */
	private async createItems(): Promise<void> {
		const mails = MailMgr.Instance.getShowMail();
		const isEmpty = mails.length === 0;
		this.emptyNode.active = isEmpty;
		for (const { node } of [this.deleteBtn, this.allReceiveBtn]) node.active = !isEmpty;
		growPanel(this.panel, isEmpty ? EMPTY_HEIGHT : Math.min(MAIL_HEIGHT, mails.length * LETTER_STEP + AROUND_LETTERS));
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
		const { children } = this.mailContentNode;
		this.mailContentNode.getComponent(Layout)!.updateLayout();
		const y = children[0]!.y - children[first]!.y;
		this.mailContentNode.getComponentInParent(ScrollView)!.scrollToOffset({ x: 0, y });
	}

	private refreshButtons(): void {
		const isWaiting = !MailMgr.Instance.isEmpty();
		shutButton(this.deleteBtn, "over", !isWaiting);
		shutButton(this.allReceiveBtn, "over", !isWaiting);
	}

	private onReceiveAll(): void {
		MailMgr.Instance.receiveAllMail();
	}
}
