/*
 * Opens the sheet of letter 3 and fills it in the callback, for which `MailMgr` must already hold
 * that letter.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { MailMgr } from "./MailMgr";
import { UIMailInfoView } from "./UIMailInfoView";

export function open(): void {
	const callback = (view: { getComponent(kind: typeof UIMailInfoView): UIMailInfoView | null }) =>
		view.getComponent(UIMailInfoView)!.Init(MailMgr.Instance.getMailData(3)!);
	void MgrUi.Instance.openViewAsync(UIPrefabs.MailInfoView, { callback });
}
