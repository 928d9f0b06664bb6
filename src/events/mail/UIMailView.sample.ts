import { MgrUi, UIPrefabs } from "../../core";
import { MgrLevel } from "../../modes";
import { MailMgr } from "./MailMgr";

/** The post of somebody who has come far. */
export function open(): void {
	MgrLevel.Instance.currNormalLevel = 220;
	MailMgr.Instance.checkMail();
	MailMgr.Instance.open(1);
	void MgrUi.Instance.openViewAsync(UIPrefabs.MailView);
}
