import type { NodeSource } from "../../../engine/prefab";
import { inset, type StretchedOptions } from "../../../ui/kit";

/** A hollow for lines that `fitLines` counts: it hangs from its upper edge. */
export function linesBox(name: string, options: StretchedOptions, children: NodeSource[]): NodeSource {
	const box = inset(name, options, children);
	return { ...box, props: { ...box.props, anchorY: 1 } };
}
