/*
 * Runs the popup that lists all gears of one kind around a detail panel for the chosen one. The id
 * held by gearDetailInfo is the only record of the choice: opening the popup sets it to the worn
 * gear, and a click on a card replaces it. Cards are created once per gear id and kept in list,
 * while their state is read anew from MgrGear in refresh. Choosing a gear has to come before
 * refreshList, which later looks up the chosen card. The guide is given places on the cards and
 * buttons along the way.
 */
import {
	ENHANCE_TYPE,
	GEAR_TYPE,
	GlobalEvent,
	GuidePlace,
	MenuPageId,
	SpecialGuideEnum,
	ToggleShopType,
	upToDate,
} from "../../core";
import { type Button, component, globalEvents, type Layout, ScrollView, Toggle } from "../../engine";
import { neighbours } from "../../player";
import { GearCfg, type GearInfo } from "../../tables";
import { type ListItemDelegate, scrollToMiddle, UIListViewItem, UIPool, VIEW_ANIM_EVENT } from "../../ui";
import type { CatalogueEntry } from "../card";
import { MgrGear } from "../MgrGear";
import { showProgress } from "./cardItems";
import { growAllCards, offerGrowth } from "./growing";
import type { UIGearInfo } from "./UIGearInfo";

/** The guide waits until the chosen gear is shown. */
const { TouchWeaponItem, TouchEquipWeaponButton, TouchArmorItem, TouchEquipArmorButton } = SpecialGuideEnum;
/** Places for the guide, by the kind of gear: the best card, and what wears it or improves all. */
const lessons = {
	[GEAR_TYPE.WEAPON]: { card: TouchWeaponItem, equip: TouchEquipWeaponButton, improve: GuidePlace.ImproveWeapons },
	[GEAR_TYPE.ARMOR]: { card: TouchArmorItem, equip: TouchEquipArmorButton, improve: GuidePlace.ImproveArmour },
} as const;

/** All weapons, or all armours, and everything that can be done with the chosen one. */
@component("UIGearView")
export class UIGearView extends UIPool implements ListItemDelegate {
	/**
	 * The prefab overrides this for armours; it must be final before onLoad, which passes it to
	 * the detail panel and picks the guide's places by it.
	 */
	gearType = GEAR_TYPE.WEAPON;
	gearDetailInfo!: UIGearInfo;
	layout!: Layout;
	btnSummon!: Button;
	btnEnhanceAll!: Button;
	btnClose!: Button;

	/** By gear id. They are made at the first opening, and stay. */
	readonly list = new Map<number, UIListViewItem>();

	override onLoad(): void {
		this.gearDetailInfo.gearType = this.gearType;
		this.btnSummon.node.on("click", this.onClickSummon, this);
		this.btnEnhanceAll.node.on("click", this.onClickEnhanceAll, this);
		this.btnClose.node.on("click", this.onClose, this);
		const { guide } = neighbours;
		// This place comes with a check that holds only while the best owned gear is the chosen
		// one, as the button acts on the chosen gear.
		guide.pointAt(this.lesson.equip, this.gearDetailInfo.btnEquip.node, { isReady: this.isBestChosen });
		guide.pointAt(this.lesson.improve, this.btnEnhanceAll.node);
		if (this.gearType === GEAR_TYPE.WEAPON) {
			guide.pointAt(SpecialGuideEnum.TouchClosEquipWeaponButton, this.btnClose.node);
		}
	}

	override onEnable(): void {
		const worn = MgrGear.Instance.getCurrEquipId(this.gearType);
		// With no worn gear, the first gear of this kind in the table is chosen, so the panel is
		// never left without one.
		this.gearDetailInfo.selectId = worn > 0 ? worn : GearCfg.Instance.getGears(this.gearType)![0]!.id;
		this.refreshList();
		upToDate(this, this.refresh);
	}

	refreshList(): void {
		// Goes through the whole catalogue, owned or not. A card is made only for an id that list
		// lacks, so a second opening reuses the first one's cards.
		for (const entry of MgrGear.Instance.getAllGears(this.gearType)) {
			this.updateView(this.list.get(entry.cfg.id) ?? this.addItem(entry.cfg.id), entry);
		}
		// Put off until after this call, because new cards need their place in the grid before the
		// view can scroll to one. The chosen id is read only when this runs, so a choice made in
		// between is respected.
		this.scheduleOnce(() => {
			const chosen = this.list.get(this.gearDetailInfo.selectId)!;
			chosen.getComponent(Toggle)!.isChecked = true;
			scrollToMiddle(chosen.getComponentInParent(ScrollView)!, chosen.node);
		});
	}

	/**
	 * Sets what depends on the table alone; progress, lock and worn marks follow in refreshItem.
	 */
	updateView(item: UIListViewItem, { cfg }: CatalogueEntry<GearInfo>): void {
		item.delegate = this;
		item.itemId = cfg.id;
		item.setIcon(cfg.icon);
		item.setQuality(cfg.quality);
	}

	refreshBtnStatus(): void {
		offerGrowth(this.btnEnhanceAll, MgrGear.Instance, this.gearType);
	}

	/** Marks the best gear while the hero wears another, and lets the guide point at it. */
	refreshMaxRed(): void {
		const best = MgrGear.Instance.getMaxOwnGear(this.gearType);
		for (const [id, item] of this.list) {
			// Called for every card, so that the mark also leaves a card that is no longer the
			// best.
			item.setMaxPoint(id === best && !this.isBestWorn());
			// Repeated on each refresh, since another card may have become the best one in the
			// meantime.
			if (id === best) neighbours.guide.pointAt(this.lesson.card, item.node);
		}
	}

	onListItemClick({ itemId }: UIListViewItem): void {
		// The setter does the rest: it refreshes the panel, and ignores a click on the gear
		// already chosen.
		this.gearDetailInfo.selectId = itemId;
	}

	onClickEnhanceAll(): void {
		growAllCards(MgrGear.Instance, ENHANCE_TYPE.Gear, this.gearType);
	}

	onClickSummon(): void {
		// Closes this popup first, then asks the menu for the summon part of the shop.
		this.node.emit(VIEW_ANIM_EVENT.Close);
		globalEvents.emit(GlobalEvent.ChangeMenu, MenuPageId.Shop, ToggleShopType.Summon);
	}

	onClose(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}

	private get lesson() {
		// Only weapons and armours have an entry; another kind of gear would yield undefined, and
		// onLoad reads from the result at once.
		return lessons[this.gearType as keyof typeof lessons];
	}

	/**
	 * An arrow function, because it is handed to the guide as a bare function and would otherwise
	 * lose its this.
	 */
	private readonly isBestChosen = (): boolean =>
		MgrGear.Instance.getMaxOwnGear(this.gearType) === this.gearDetailInfo.selectId;

	private readonly isBestWorn = (): boolean => MgrGear.Instance.isBestWorn(this.gearType);

	/**
	 * Call this only for an id that list does not hold yet; a second call would add another card
	 * and forget the first.
	 */
	private addItem(id: number): UIListViewItem {
		const node = this.get();
		this.layout.node.addChild(node);
		const item = node.getComponent(UIListViewItem)!;
		this.list.set(id, item);
		return item;
	}

	private refreshItem(item: UIListViewItem): void {
		const { itemId } = item;
		showProgress(item, MgrGear.Instance.getProgress(itemId));
		// Exactly one of three looks is chosen, and ownership is tested first: not owned is
		// locked, owned and worn is equipped, anything else is normal.
		if (!MgrGear.Instance.getData(itemId)) item.showLocked();
		else if (MgrGear.Instance.getCurrEquipId(this.gearType) === itemId) item.showEquiped();
		else item.showNormal();
	}

	/**
	 * Cards come first, then the marks and the button, all from the same state of MgrGear.
	 */
	private refresh(): void {
		for (const item of this.list.values()) this.refreshItem(item);
		this.refreshMaxRed();
		this.refreshBtnStatus();
	}
}
