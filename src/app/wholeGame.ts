import { LanguageData, MgrUi } from "../core";
import { useBuiltContent } from "../core/builtContent";
import { startTestGame, type TestGame } from "../core/testing";
import { assets, director, type Node } from "../engine";
import type { TestEngineOptions } from "../engine/testing";
// so that the start need not wait for the module loader
import "../platform/channels";
import "./game";
import "./index";

/**
 * Starts the whole game in Node as a page does, with the content that was built last: every scene, manager and view, on a
 * screen that nobody draws. It has come to its main screen when this settles.
 */
export async function startWholeGame(options: TestEngineOptions = {}, prepare = () => {}): Promise<TestGame> {
	const game = await startTestGame({ toleratesErrors: true, ...options });
	await useBuiltContent();
	prepare();
	director.removePersistRootNode(game.app);
	LanguageData.current = "";
	launchAgain();
	await game.run(8);
	return game;
}

/** Runs the launch scene anew, as if the page had been loaded again; what was stored is still there. */
export function launchAgain(): void {
	assets.getBundle("main")!.loadScene("Splash", null, (_error, scene) => director.runScene(scene!, true));
}

/** The guide's hand, if the player sees it. */
export function findHand(): Node | null {
	const overlay = MgrUi.Instance.node.children.find((one) => one.name === "GuideUI" && one.active);
	const hand = overlay?.getChildByName("finger");
	return hand?.active && overlay!.opacity > 0 && hand.opacity > 0 ? hand : null;
}

/** What the hand of a hint points at. */
export function findHint(root: Node = director.find("Canvas")!): Node | null {
	for (const child of root.children) {
		if (!child.active) continue;
		if (child.name === "FingerGuide" && child.opacity > 0 && child.getChildByName("finger")?.active) return root;
		const found = findHint(child);
		if (found) return found;
	}
	return null;
}
