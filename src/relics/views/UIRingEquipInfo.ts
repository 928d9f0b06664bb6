import { upToDate } from "../../core";
import { component, type Label, type Node } from "../../engine";
import { NONE } from "../../player";
import { IUIItem } from "../../ui";
import { MgrRing } from "../MgrRing";

/** What a ring's cell is for. */
export enum RingItemViewType {
	/** The worn ring, on the hero's page. */
	GearView = 0,
	/** The ring whose details are shown. */
	RingTopView = 1,
	/** One of the bag; a tap shows its details. */
	RingView = 2,
	/** One of those that may be salvaged; a tap chooses it. */
	SelectView = 3,
}

const { GearView, RingView, SelectView } = RingItemViewType;

/** A ring, or the place for one. */
@component("UIRingEquipInfo")
export class UIRingEquipInfo extends IUIItem {
	lvLabel!: Label;
	strengthenLabel!: Label;
	/** A tick on the worn ring, or on one that is chosen. */
	equipNode!: Node;
	/** Says what belongs here, while there is nothing. */
	emptyNode: Node | null = null;
	/** Says that it is selected, or chosen. */
	selectNode: Node | null = null;
	ringItemViewType = GearView;

	ringId = NONE;

	/** Before the item becomes active. */
	setViewType(type: RingItemViewType): void {
		this.ringItemViewType = type;
	}

	override onLoad(): void {
		if (this.isInList) this.node.on("click", this.onClick, this);
	}

	override onEnable(): void {
		upToDate(this, this.refresh);
	}

	/** Shows a ring; −1 for an empty place. */
	freshView(ringId: number): void {
		this.ringId = ringId;
		upToDate(this, this.refresh);
	}

	private refresh(): void {
		const rings = MgrRing.Instance;
		const type = this.ringItemViewType;
		if (type === GearView) this.ringId = rings.getEquipRingId();
		const { ringId } = this;
		const ring = rings.getRingData(ringId);
		if (this.isInList && ringId !== NONE && !ring) {
			this.node.destroy(); // salvaged
			return;
		}
		this.setQuality(ring ? ring.quality - 1 : 1);
		this.setIcon(rings.getRingCfg(ringId)?.icon ?? "");
		if (this.emptyNode) this.emptyNode.active = !ring;
		this.lvLabel.string = ring ? `LV${ring.ringLevel}` : "";
		this.strengthenLabel.string = ring?.strengthenLv ? `+${ring.strengthenLv}` : "";
		const isChosen = type === SelectView && rings.isChosen(ringId);
		this.equipNode.active = isChosen || (type === RingView && !!ring && ringId === rings.getEquipRingId());
		const isSelected = type === RingView && !!ring && ringId === rings.getSelectId();
		if (this.selectNode) this.selectNode.active = isChosen || isSelected;
	}

	private get isInList(): boolean {
		return this.ringItemViewType === RingView || this.ringItemViewType === SelectView;
	}

	private onClick(): void {
		const rings = MgrRing.Instance;
		if (this.ringItemViewType === SelectView) rings.selectRing(this.ringId, !rings.isChosen(this.ringId));
		else rings.setSelectId(this.ringId);
	}
}
