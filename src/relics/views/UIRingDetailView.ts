import { MgrUi, SpecialGuideEnum, UIPrefabs, upToDate } from "../../core";
import { type Button, Component, component, instantiate, type Node, type Prefab, type Widget } from "../../engine";
import { neighbours } from "../../player";
import { growPanel, showFreeCells } from "../../ui";
import { MgrRing } from "../MgrRing";
import { RingItemViewType, UIRingEquipInfo } from "./UIRingEquipInfo";
import type { UIRingInfo } from "./UIRingInfo";

/** Fills a list with rings, each with a name and its number. */
export function listRings(parent: Node, item: Prefab, ids: readonly number[], type: RingItemViewType): void {
	const name = type === RingItemViewType.RingView ? "showRing" : "selectRing";
	parent.removeAllChildren();
	for (const [index, ringId] of ids.entries()) {
		const node = instantiate(item);
		node.name = `${name}${index}`;
		const cell = node.getComponent(UIRingEquipInfo)!;
		cell.setViewType(type);
		parent.addChild(node);
		cell.freshView(ringId);
	}
}

/** Of the whole window, and of what lies above and below the rings. */
export const RING_BOX_HEIGHT = 1190;
export const AROUND_BOX = { top: 569, bottom: 115 };
/** The same while there is no ring to tell of. */
const EMPTY_HEIGHT = 440;
const AROUND_EMPTY_BOX = { top: 130, bottom: 44 };

/** The box of rings, and all about the one that is selected. */
@component("UIRingDetailView")
export class UIRingDetailView extends Component {
	panel!: Node;
	/** Holds the rings. */
	box!: Widget;
	/** What makes no sense without any ring. */
	aboutRings: Node[] = [];
	uiRingInfo!: UIRingInfo;
	ringParent!: Node;
	ringItem!: Prefab;
	batchBreakButton!: Button;
	/** Says so when the box is empty. */
	emptyNode!: Node;
	/** Shows where more rings would lie, as long as the list needn't scroll. */
	freeCells!: Node;

	override onLoad(): void {
		this.batchBreakButton.node.on("click", () => void MgrUi.Instance.openViewAsync(UIPrefabs.UIRingBreakView), this);
	}

	override onEnable(): void {
		const rings = MgrRing.Instance;
		rings.setSelectId(rings.getEquipRingId());
		const ids = rings.getAllRingData().map(({ id }) => id);
		listRings(this.ringParent, this.ringItem, ids, RingItemViewType.RingView);
		upToDate(this, this.arrange);
		const first = this.ringParent.getChildByName("showRing0");
		if (first) neighbours.guide.pointAt(SpecialGuideEnum.TouchRingItem, first);
	}

	private arrange(): void {
		const { length } = MgrRing.Instance.getAllRingData();
		const isEmpty = length === 0;
		this.emptyNode.active = isEmpty;
		showFreeCells(this.freeCells, length);
		for (const node of this.aboutRings) node.active = !isEmpty;
		Object.assign(this.box, isEmpty ? AROUND_EMPTY_BOX : AROUND_BOX);
		growPanel(this.panel, isEmpty ? EMPTY_HEIGHT : RING_BOX_HEIGHT);
	}
}
