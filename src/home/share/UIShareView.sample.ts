/*
 * Puts in a share that succeeds at once, invites, and restores the real one before the share
 * window opens.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { SdkBridge } from "../../platform";
import { MgrShare } from "./MgrShare";

/** One friend has been invited today. */
export function open(): void {
	const share = SdkBridge.share;
	SdkBridge.share = ({ successCallback }) => successCallback?.();
	MgrShare.Instance.invite({ x: 0, y: 0 });
	SdkBridge.share = share;
	void MgrUi.Instance.openViewAsync(UIPrefabs.UIShareView);
}
