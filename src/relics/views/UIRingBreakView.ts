import { ASSET_TYPE, GlobalEvent, Language, NumberPlus } from "../../core";
import { type Button, component, globalEvents, type Label, type Node, type Prefab } from "../../engine";
import { UIAssetInfo, UIBase } from "../../ui";
import { MgrRing } from "../MgrRing";
import { confirmSalvage } from "./confirmSalvage";
import { listRings } from "./UIRingDetailView";
import { RingItemViewType } from "./UIRingEquipInfo";

/** Turns many rings into chips at once. */
@component("UIRingBreakView")
export class UIRingBreakView extends UIBase {
	ringItem!: Prefab;
	ringParent!: Node;
	chooseLabel!: Label;
	ringRingChipLabel!: Label;
	autoChooseButton!: Button;
	batchBreakButton!: Button;
	/** Says so when there is nothing to salvage. */
	emptyNode!: Node;

	isAllSelect = false;

	override onLoad(): void {
		this.autoChooseButton.node.on("click", this.chooseAll, this);
		this.batchBreakButton.node.on("click", this.salvage, this);
		const chips = this.ringRingChipLabel.node.parent!;
		chips.on("touch-end", () => void UIAssetInfo.addPop(ASSET_TYPE.RingChip, chips), this);
	}

	override onEnable(): void {
		const rings = MgrRing.Instance;
		rings.clearSelect();
		this.isAllSelect = false;
		const ids = rings.getCanBreakList();
		listRings(this.ringParent, this.ringItem, ids, RingItemViewType.SelectView);
		this.emptyNode.active = ids.length === 0;
		this.showChoice();
	}

	override onGlobalEvent(): void {
		globalEvents.on(GlobalEvent.SelectRing, this.showChoice, this);
		globalEvents.on(GlobalEvent.UpdateSelectView, this.showChoice, this);
	}

	private showChoice(): void {
		const rings = MgrRing.Instance;
		this.chooseLabel.string = `${Language.Instance.getLangByID("Ring_Break_02")}:${rings.getChooseRingCount()}`;
		this.ringRingChipLabel.string = NumberPlus.format(rings.getChooseRingChipCount());
	}

	private chooseAll(): void {
		this.isAllSelect = !this.isAllSelect;
		MgrRing.Instance.selectAllRing(this.isAllSelect);
	}

	private salvage(): void {
		const rings = MgrRing.Instance;
		if (rings.getChooseRingCount() === 0) return;
		confirmSalvage(rings.getChooseRingChipCount(), () => rings.breakSelectRing());
	}
}
