import { GameConst } from "../../../core";
import { component, type Node } from "../../../engine";
import { type ListView, ListViewAdapter } from "../../../ui";
import { MgrPass } from "../MgrPass";
import { UIPassLevelItem } from "./UIPassLevelItem";

/** All levels of the pass, from the first on. */
@component("UIPassLevelView")
export class UIPassLevelView extends ListViewAdapter<number> {
	list!: ListView;

	override onEnable(): void {
		this.setDataSet(Array.from({ length: GameConst.PASS_MAX_LEVEL }, (_, index) => index + 1));
		this.list.setAdapter(this);
		this.scheduleOnce(this.scrollToLevel);
	}

	override updateView(widget: Node, _index: number, level: number): void {
		widget.getComponent(UIPassLevelItem)!.setLevel(level);
	}

	/** To where the player is. The further that is, the lower it stands. */
	private readonly scrollToLevel = (): void => {
		const view = this.list.getScrollView()!;
		const share = (MgrPass.Instance.level - 1) / (GameConst.PASS_MAX_LEVEL + 1);
		view.scrollToOffset({ x: 0, y: share * view.getMaxScrollOffset().y }, 0.15);
	};
}
