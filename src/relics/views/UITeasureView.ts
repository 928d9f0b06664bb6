import { AssetMgr, BUNDLE_NAMES, GlobalEvent, IMAGE_ICON_PATH, MgrUi, SpecialGuideEnum, UIPrefabs } from "../../core";
import { type Button, component, globalEvents } from "../../engine";
import { neighbours, TreasureData } from "../../player";
import { TeasureCfg } from "../../tables";
import { IUIItem, UIBase, VIEW_ANIM_EVENT } from "../../ui";
import type { CollectiblesBadge } from "./collectibles";

const WORN = { icon: "", size: 100, y: 6 };
const FREE = { icon: "teasureAdd", size: 80, y: 0 };

/** The place of a kind of treasures, with the one that is worn. */
@component("UITeasureItem")
export class UITeasureItem extends IUIItem {
	badge!: CollectiblesBadge;
	typeId = 0;

	override onEnable(): void {
		globalEvents.on(GlobalEvent.TreasureEquip, this.refresh, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	refresh(): void {
		this.badge.ids = TeasureCfg.Instance.getTypeIds(this.typeId) ?? [];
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
export class UITeasureView extends UIBase {
	closeBtn!: Button;
	collectBtn!: Button;
	private readonly typeItem = new Map<number, UITeasureItem>();

	override onLoad(): void {
		for (const [index, item] of this.getComponentsInChildren(UITeasureItem).entries()) {
			item.typeId = index + 1;
			this.typeItem.set(item.typeId, item);
			item.node.on("click", () => this.openType(item.typeId), this);
		}
		this.closeBtn.node.on("click", () => this.node.emit(VIEW_ANIM_EVENT.Close), this);
		this.collectBtn.node.on("click", () => void MgrUi.Instance.openViewAsync(UIPrefabs.UITeasureCollectionView), this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchTreasure, this.typeItem.get(1)!.node);
	}

	override onEnable(): void {
		for (const item of this.typeItem.values()) item.refresh();
	}

	private openType(data: number): void {
		void MgrUi.Instance.openViewAsync(UIPrefabs.UITeasureDetailView, { data });
	}
}
