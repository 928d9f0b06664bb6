import { GameConst, GlobalEvent } from "../../../core";
import { component, globalEvents, type Node } from "../../../engine";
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
		this.scheduleOnce(this.scrollToNews);
		const { PassLevelChange, PassReceivedNormal, PassReceivedPremium, PassActivePremium } = GlobalEvent;
		for (const event of [PassLevelChange, PassReceivedNormal, PassReceivedPremium, PassActivePremium]) {
			globalEvents.on(event, this.refresh, this);
		}
		globalEvents.on(PassActivePremium, this.scrollToNews, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	override updateView(widget: Node, _index: number, level: number): void {
		widget.getComponent(UIPassLevelItem)!.setLevel(level);
	}

	/** To the first reward that waits, else to where the player is. */
	private readonly scrollToNews = (): void => {
		const waiting = MgrPass.Instance.waiting().map(({ level }) => level);
		this.list.scrollToPage(Math.min(MgrPass.Instance.level, ...waiting) - 1, 1, 0.15);
	};

	private refresh(): void {
		this.list.notifyUpdate();
	}
}
