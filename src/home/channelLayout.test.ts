/*
 * Checks that each path in `ADJUSTED_PATHS` leads to a node of the main screen, so renaming or
 * moving one in the prefab fails here.
 */
import { expect, test } from "vitest";
import { ADJUSTED_PATHS } from "../../host-sdk/second/scene/ChannelLayoutAdjuster";
import { UiPatcher } from "../../host-sdk/second/scene/UiPatcher";
import type { NodeData } from "../engine";
import { Node } from "../engine";
import mainScreen from "./Game.prefab";

/**
 * Copies names and nesting alone, which is enough for a search by path and needs no components.
 */
function skeletonOf({ name, children = [] }: NodeData): Node {
	const node = new Node(name);
	for (const child of children) node.addChild(skeletonOf(child));
	return node;
}

test.each(Object.values(ADJUSTED_PATHS).flat())("the host's script finds %s on the main screen", (path) => {
	const canvas = new Node("Canvas");
	const screen = skeletonOf(mainScreen.root);
	screen.name = "game"; // as the game scene calls it
	canvas.addChild(screen);
	expect(UiPatcher.instance.findByPath(canvas, path)).toBeDefined();
});
