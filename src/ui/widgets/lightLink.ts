import type { Node } from "../../engine";

export const LINK_COLORS = { lit: "#FFD65C", unlit: "#9C93CC" } as const;

/** Lets a link between two nodes of a tree shine in gold, once the way to the next one is free. */
export function lightLink(link: Node, isLit: boolean): void {
	const core = link.getChildByName("core")!;
	core.width = link.width;
	core.color = isLit ? LINK_COLORS.lit : LINK_COLORS.unlit;
}
