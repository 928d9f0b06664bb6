import type { NodeSource } from "../../engine/prefab";
import { INK } from "./colors";
import { stretched } from "./pictures";

const WIDTH = 14;
const LINE = 4;

/** The model of the links between the nodes of a tree; `lightLink` says whether one shines. */
export const treeLink = (name: string): NodeSource =>
	stretched(name, "white", { width: 100, height: WIDTH, color: INK, active: false }, [
		stretched("core", "white", { width: 100, height: WIDTH - 2 * LINE }),
	]);
