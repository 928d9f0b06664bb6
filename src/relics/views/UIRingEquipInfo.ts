import { GlobalEvent } from "../../core";
import { component, globalEvents, type Label, type Node } from "../../engine";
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

const { GearView, RingTopView, RingView, SelectView } = RingItemViewType;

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
	private isMarked = false;

	/** Before the item becomes active. */
	setViewType(type: RingItemViewType): void {
		this.ringItemViewType = type;
	}

	override onLoad(): void {
		if (this.isInList) this.node.on("click", this.onClick, this);
	}

	override onEnable(): void {
		const { EquipRing, FreshRingView, FreshRingInfoView, RemoveRing, SelectRing } = GlobalEvent;
		const type = this.ringItemViewType;
		if (type === GearView || type === RingTopView) globalEvents.on(EquipRing, this.onEquip, this);
		if (type === GearView || type === RingView) globalEvents.on(FreshRingView, this.onFresh, this);
		if (type === RingView) globalEvents.on(FreshRingInfoView, this.onSelection, this);
		if (type === SelectView) globalEvents.on(SelectRing, this.onChoice, this);
		if (this.isInList) globalEvents.on(RemoveRing, this.onRemove, this);
		if (type === GearView) this.freshView(MgrRing.Instance.getEquipRingId());
		if (type === SelectView) this.mark(false);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	/** Shows a ring; −1 for an empty place. */
	freshView(ringId: number): void {
		this.ringId = ringId;
		const rings = MgrRing.Instance;
		const ring = rings.getRingData(ringId);
		this.setQuality(ring ? ring.quality - 1 : 1);
		this.setIcon(rings.getRingCfg(ringId)?.icon ?? "");
		if (this.emptyNode) this.emptyNode.active = !ring;
		this.lvLabel.string = ring ? `LV${ring.ringLevel}` : "";
		this.strengthenLabel.string = ring?.strengthenLv ? `+${ring.strengthenLv}` : "";
		this.equipNode.active = this.ringItemViewType === RingView && !!ring && ringId === rings.getEquipRingId();
		if (this.ringItemViewType === RingView) this.mark(!!ring && ringId === rings.getSelectId());
	}

	private get isInList(): boolean {
		return this.ringItemViewType === RingView || this.ringItemViewType === SelectView;
	}

	private mark(isMarked: boolean): void {
		this.isMarked = isMarked;
		if (this.selectNode) this.selectNode.active = isMarked;
		if (this.ringItemViewType === SelectView) this.equipNode.active = isMarked;
	}

	private onClick(): void {
		if (this.ringItemViewType === SelectView) {
			MgrRing.Instance.selectRing(this.ringId, !this.isMarked);
			return;
		}
		MgrRing.Instance.setSelectId(this.ringId);
	}

	private onEquip(): void {
		const rings = MgrRing.Instance;
		this.freshView(this.ringItemViewType === GearView ? rings.getEquipRingId() : rings.getSelectId());
	}

	private onFresh(ringId: number): void {
		if (ringId === this.ringId) this.freshView(ringId);
	}

	private onSelection(): void {
		this.mark(this.ringId === MgrRing.Instance.getSelectId());
	}

	private onChoice(ringId: number, isChosen: boolean): void {
		if (ringId === this.ringId) this.mark(isChosen);
	}

	private onRemove(ringId: number): void {
		if (ringId === this.ringId) this.node.destroy();
	}
}
