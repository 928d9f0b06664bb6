import { Language } from "../../core";
import { component, type Label, type Node, type Widget } from "../../engine";
import { growPanel } from "../../ui";
import { ILetter } from "./ILetter";
import { type MailData, MailMgr } from "./MailMgr";

/** Above and below the text, with the tray of presents. */
const AROUND = 190;
/** What the tray keeps to the lower edge: alone, and above a button. */
const FOOT = 36;
const BUTTON_FOOT = 138;
/** Of the picture beside the text. */
const LEAST = 92;

/** A letter, to be read. */
@component("UIMailInfoView")
export class UIMailInfoView extends ILetter {
	descLabel!: Label;
	/** As high as the letter is long. */
	panel!: Node;
	/** Holds the presents. */
	tray!: Widget;

	override Init(mail: MailData): void {
		this.descLabel.string = Language.Instance.getLangByID(MailMgr.Instance.getMailCfg(mail.id).desc);
		super.Init(mail);
	}

	protected override refresh(): void {
		super.refresh();
		const hasButton = this.receiveBtn.node.active || this.adReceiveBtn.node.active;
		this.tray.bottom = hasButton ? BUTTON_FOOT : FOOT;
		growPanel(this.panel, Math.max(LEAST, this.descLabel.node.height) + AROUND + this.tray.bottom);
	}
}
