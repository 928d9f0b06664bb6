/*
 * Shows for each kind of treasure the one that is worn, and opens the detail view of a kind when
 * its place is clicked. UITeasureView numbers the places in onLoad, and each UITeasureItem uses
 * its number to look up its ids, its worn treasure and its icon.
 */
import { AssetMgr, BUNDLE_NAMES, IMAGE_ICON_PATH, MgrUi, SpecialGuideEnum, UIPrefabs, upToDate } from "../../core";
import { type Button, Component, component } from "../../engine";
import { neighbours, TreasureData } from "../../player";
import { TeasureCfg } from "../../tables";
import { IUIItem, VIEW_ANIM_EVENT } from "../../ui";
import type { CollectiblesBadge } from "./collectibles";

const WORN = { icon: "", size: 100, y: 6 };
const FREE = { icon: "teasureAdd", size: 80, y: 0 };

/** The place of a kind of treasures, with the one that is worn. */
@component("UITeasureItem")
export class UITeasureItem extends IUIItem {
	badge!: CollectiblesBadge;
	/**
	 * Stays 0 until UITeasureView numbers the places; refresh needs the real kind.
	 */
	typeId = 0;

	override onEnable(): void {
		upToDate(this, this.refresh);
	}

	private refresh(): void {
		this.badge.ids = TeasureCfg.Instance.getTypeIds(this.typeId) ?? [];
		// If the look-up finds no treasure, FREE gives the icon, size and height instead.
		const worn = TeasureCfg.Instance.get(TreasureData.Instance.getEquip(this.typeId));
		const { icon, size, y } = worn ? { ...WORN, icon: worn.icon } : FREE;
		const { node } = this.iconSprite!;
		this.iconSprite!.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${icon}`);
		node.setContentSize(size, size);
		node.y = y;
	}
}

/** The cabinet of treasures. */
@component("UITeasureView")
export class UITeasureView extends Component {
	closeBtn!: Button;
	collectBtn!: Button;

	override onLoad(): void {
		const places = this.getComponentsInChildren(UITeasureItem);
		for (const [index, item] of places.entries()) {
			// Kinds count from 1, so the first place found is kind 1.
			item.typeId = index + 1;
			item.node.on("click", () => this.openType(item.typeId), this);
		}
		this.closeBtn.node.on("click", () => this.node.emit(VIEW_ANIM_EVENT.Close), this);
		this.collectBtn.node.on("click", () => void MgrUi.Instance.openViewAsync(UIPrefabs.UITeasureCollectionView), this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchTreasure, places[0]!.node);
	}

	private openType(data: number): void {
		void MgrUi.Instance.openViewAsync(UIPrefabs.UITeasureDetailView, { data });
	}
}
