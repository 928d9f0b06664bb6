import type { Node } from "../../engine";
import type { BundleRef } from "../assets/AssetRes";
import type { PrefabEntry } from "../const";
import type { ViewLayer } from "./ViewLayer";

/** The views that get data, by their component's name. */
// biome-ignore lint/suspicious/noEmptyInterface: src/app/dataViews.ts fills it
export interface DataViews {}

/** What the view of an entry asks for in its `reuse`. An entry that is only known by its shape may get anything. */
type DataOf<Entry> = PrefabEntry extends Entry
	? unknown
	: Entry extends { readonly viewComp: infer Name extends keyof DataViews }
		? ReusedWith<DataViews[Name]>
		: "Enter the view in src/app/dataViews.ts" | undefined;
type ReusedWith<View> = View extends { reuse(data: infer Data): void } ? Data : undefined;

/** Who opens a view that needs data must bring it. */
export type OptionsOf<Entry> =
	undefined extends DataOf<Entry>
		? [options?: OpenOptions<DataOf<Entry>>]
		: [options: OpenOptions<DataOf<Entry>> & { data: unknown }];

export interface OpenOptions<Data = unknown> {
	/** The view component, for an entry that names none. */
	viewComp?: string;
	/** What the view component's `reuse` gets. */
	data?: Data;
	/** The parent node, in place of a layer. */
	root?: Node;
	priority?: ViewLayer;
	/** What the view component's `setType` gets when the node is new. */
	type?: unknown;
	/** Called with the open view. */
	callback?: (node: Node) => void;
	/** The bundle of a prefab that is loaded now. */
	bundle?: BundleRef;
}
