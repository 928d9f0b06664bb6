import { Toast } from "./Toast";

export function open(): void {
	Toast.closeAll();
	Toast.error("Not enough coins");
	Toast.warn("This opens at stage 20");
	Toast.tip("The reward is yours");
}
