import { Component, type Node } from "../../engine";

/** The base of screens that fill a `ListView`: they hold what it lists, and show one entry in a widget. */
export abstract class ListViewAdapter<Entry = any> extends Component {
	private dataSet: readonly Entry[] = [];

	setDataSet(entries: readonly Entry[]): void {
		this.dataSet = entries;
	}

	getCount(): number {
		return this.dataSet.length;
	}

	/** Fills the widget of one entry. It may have shown another one before. */
	abstract updateView(widget: Node, index: number, entry: Entry): void;

	/** @internal */
	_getView(widget: Node, index: number): Node {
		this.updateView(widget, index, this.dataSet[index]!);
		return widget;
	}
}
