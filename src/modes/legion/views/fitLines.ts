import type { Node } from "../../../engine";

/** What each line of a list takes. */
export const LINE = 40;

/**
 * Makes boxes as high as their lines, and the panel around them with them. They hang from their upper edges; `foot`, which
 * stands below them, keeps its distance to the panel's lower edge.
 */
export function fitLines(boxes: readonly Node[], height: number, foot: readonly Node[]): void {
	const panel = boxes[0]!.parent!;
	const growth = height - boxes[0]!.height;
	for (const child of panel.children) child.y += (foot.includes(child) ? -growth : growth) / 2;
	for (const box of boxes) box.height = height;
	panel.height += growth;
}
