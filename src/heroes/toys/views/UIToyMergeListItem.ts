import { GlobalEvent, Language } from "../../../core";
import { component, globalEvents, Toggle } from "../../../engine";
import { Toast } from "../../../ui";
import { MgrToy } from "../MgrToy";
import { ToyItem } from "./ToyItem";

/** A toy that may be merged. A tap asks for it, or lets it go. */
@component("UIToyMergeListItem")
export class UIToyMergeListItem extends ToyItem {
	private isChosen = false;

	override onLoad(): void {
		this.node.on("toggle", this.onToggle, this);
	}

	override freshView(toyId: number): void {
		super.freshView(toyId);
		this.setEquip(toyId === MgrToy.Instance.getEquipToyId());
	}

	/** Whether it takes part in the merge, and whether it can't. */
	showChoice(isChosen: boolean, isCovered: boolean): void {
		this.isChosen = isChosen;
		this.getComponent(Toggle)!.isChecked = isChosen;
		this.maskNode!.active = isCovered;
	}

	private onToggle(toggle: Toggle): void {
		toggle.isChecked = this.isChosen; // the view decides
		const toy = MgrToy.Instance.getToyData(this.toyId)!;
		if (this.isChosen) {
			globalEvents.emit(GlobalEvent.UnSelectMergeToy, this.toyId);
		} else if (MgrToy.Instance.getToyCfg(toy.id)!.qualityUp === 0) {
			Toast.tip(Language.Instance.getLangByID("不可升阶"));
		} else if (!this.maskNode!.active) {
			globalEvents.emit(GlobalEvent.SelectMergeToy, this.toyId);
		}
	}
}
