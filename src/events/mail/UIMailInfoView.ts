import { Language } from "../../core";
import { component, type Label } from "../../engine";
import { ILetter } from "./ILetter";
import { type MailData, MailMgr } from "./MailMgr";

/** A letter, to be read. */
@component("UIMailInfoView")
export class UIMailInfoView extends ILetter {
	descLabel!: Label;

	override Init(mail: MailData): void {
		super.Init(mail);
		this.descLabel.string = Language.Instance.getLangByID(MailMgr.Instance.getMailCfg(mail.id).desc);
	}
}
