/*
 * Switches between the two mastery trees and keeps the second one locked until a hero qualifies.
 * Which tree shows is held only in the active flags of the two nodes; toggles and lock are derived
 * from them on each refresh, so a switch sets the flags first.
 */
import { Language, SpecialGuideEnum, upToDate } from "../../../core";
import { type Button, Component, component, type Node, type Toggle } from "../../../engine";
import { neighbours } from "../../../player";
import { Toast } from "../../../ui";
import { MgrBreakMastery } from "../MgrBreakMastery";
import { MgrMastery } from "../MgrMastery";

/** The two mastery trees, one at a time. */
@component("UIMasteryMainView")
export class UIMasteryMainView extends Component {
	commonSP!: Toggle;
	breakSP!: Toggle;
	commonNode!: Node;
	breakNode!: Node;
	/** Lies over the second toggle until its tree opens. */
	lockBtn!: Button;

	override onLoad(): void {
		this.commonSP.node.on("toggle", () => this.show(false), this);
		this.breakSP.node.on("toggle", () => this.show(true), this);
		this.lockBtn.node.on("click", this.showLockTip, this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchBreakMasteryToggle, this.breakSP.node);
	}

	override onEnable(): void {
		const lantern = MgrBreakMastery.Instance;
		const onlyLanternWaits = MgrMastery.Instance.getAffordable().length === 0 && lantern.getAffordable().length > 0;
		// The second tree comes forward only if it alone has something to buy and is unlocked;
		// otherwise the tree shown last stays.
		if (onlyLanternWaits && lantern.isUnlock()) this.show(true);
		upToDate(this, this.refreshUi);
	}

	private show(isBreak: boolean): void {
		this.commonNode.active = !isBreak;
		this.breakNode.active = isBreak;
		this.refreshUi();
	}

	private refreshUi(): void {
		const isOpen = MgrBreakMastery.Instance.isUnlock();
		// Set from the nodes, so that the toggles also follow a switch made by code and not by a
		// tap.
		this.commonSP.isChecked = this.commonNode.active;
		this.breakSP.isChecked = this.breakNode.active;
		this.commonSP.shut("over", this.commonNode.active);
		this.breakSP.shut("over", this.breakNode.active);
		this.breakSP.shut("locked", !isOpen);
		this.lockBtn.node.active = !isOpen;
	}

	private showLockTip(): void {
		if (!MgrBreakMastery.Instance.isUnlock()) Toast.tip(Language.Instance.getLangByID("Hero NoBreak"));
	}
}
