import { BUNDLE_NAMES } from "../../core";
import { Transition } from "../Transition";

/** Leaves the game for the editor of the mine's layouts. Its script is only loaded here. */
export async function openMineEditor(): Promise<void> {
	await import("../../mine/editor");
	Transition.loadScene(BUNDLE_NAMES.Game, "MineEdit");
}
