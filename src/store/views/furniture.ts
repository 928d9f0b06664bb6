/*
 * Builds the node trees for two parts that the store's panels and buttons share, and wires each to
 * the component that drives it.
 */
import { Label, Layout, Sprite } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { UIIcon } from "../../ui";
import { type BarOptions, bar, heading, picture } from "../../ui/kit";
import { CountingBar } from "./CountingBar";
import { PriceTag } from "./PriceTag";

/** A bar with a `CountingBar` on it. */
export function countingBar(name: string, options: BarOptions): NodeSource {
	const source = bar(name, options, [heading("text", { size: 24, y: 1 })]);
	// `CountingBar` looks for the `ProgressBar` on its own node, so the components that `bar`
	// brings must be kept.
	return { ...source, components: [...source.components!, use(CountingBar, { text: at("./text", Label) })] };
}

/** An icon and an amount, together in the middle of their button. */
export function priceTag(name: string, { y, size }: { y: number; size: number }): NodeSource {
	// The video and the icon take equal room, and `PriceTag` shows one of them at most. Size 32
	// gives 41.6, and the video picture is scaled by 41.6 / 64 = 0.65.
	const icon = { width: size * 1.3, height: size * 1.3 };
	return node(
		name,
		{ y, width: 160, height: 40 },
		[
			use(Layout, { align: "center", spacingX: 8 }),
			use(PriceTag, { video: at("./video"), icon: at("./icon", UIIcon), amount: at("./amount", Label) }),
		],
		[
			node("video", icon, [], [picture("picture", "video", { scale: icon.width / 64 })]),
			node("icon", icon, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
			heading("amount", { size }),
		],
	);
}
