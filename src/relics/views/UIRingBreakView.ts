import { ASSET_TYPE, NumberPlus, textOf, upToDate } from "../../core";
import { type Button, Component, component, type Label, Layout, type Node, type Prefab } from "../../engine";
import { growPanel, shutButton, UIAssetInfo } from "../../ui";
import { MgrRing } from "../MgrRing";
import { confirmSalvage } from "./confirmSalvage";
import { listRings } from "./UIRingDetailView";
import { RingItemViewType } from "./UIRingEquipInfo";

/** Of the whole window with a full list, and of what lies above and below that. */
export const SALVAGE_HEIGHT = 900;
export const AROUND_SPARE_RINGS = { top: 126, bottom: 146 };
/** Two rows, or a sentence. */
const LEAST_LIST = 240;

/** Turns many rings into chips at once. */
@component("UIRingBreakView")
export class UIRingBreakView extends Component {
	/** As high as the rings need it, up to a full list. */
	panel!: Node;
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
		listRings(this.ringParent, this.ringItem, rings.getCanBreakList(), RingItemViewType.SelectView);
		this.fitPanel();
		upToDate(this, this.showChoice);
	}

	private fitPanel(): void {
		this.ringParent.getComponent(Layout)!.updateLayout();
		const { top, bottom } = AROUND_SPARE_RINGS;
		growPanel(this.panel, Math.min(SALVAGE_HEIGHT, Math.max(LEAST_LIST, this.ringParent.height + 12) + top + bottom));
	}

	private showChoice(): void {
		const rings = MgrRing.Instance;
		const chosen = rings.getChooseRingCount();
		this.chooseLabel.string = `${textOf("Ring_Break_02")}:${chosen}`;
		this.ringRingChipLabel.string = NumberPlus.format(rings.getChooseRingChipCount());
		this.emptyNode.active = rings.getCanBreakList().length === 0;
		shutButton(this.batchBreakButton, "over", chosen === 0);
	}

	private chooseAll(): void {
		this.isAllSelect = !this.isAllSelect;
		MgrRing.Instance.selectAllRing(this.isAllSelect);
	}

	private salvage(): void {
		const rings = MgrRing.Instance;
		confirmSalvage(rings.getChooseRingChipCount(), () => rings.breakSelectRing());
	}
}
