import { AssetMgr, BUNDLE_NAMES, COLOR_GRAY, COLOR_WHITE, IMAGE_ICON_PATH, upToDate } from "../../core";
import { component, type Label, type Node, type SpriteFrame } from "../../engine";
import { RelicData } from "../../player";
import { RelicCfg } from "../../tables";
import { IUIItem } from "../../ui";
import { MgrRelic } from "../MgrRelic";
import type { CollectiblesBadge } from "./collectibles";

/** A worn relic is larger than the sign of its room, and stands a little higher. */
const WORN = { size: 80, y: 6, opacity: 255 };
const SIGN = { size: 46, y: 0 };
const DIMMED = 160;

/** The room of a kind of relics, with the one that is worn. */
@component("UIRelicTypeItem")
export class UIRelicTypeItem extends IUIItem {
	/** The lock. */
	suoNode!: Node;
	levelLabel!: Label;
	badge!: CollectiblesBadge;
	typeId = 0;

	/** Shown while none of them is worn. */
	private defaultSpriteFrame: SpriteFrame | null = null;

	override onLoad(): void {
		this.defaultSpriteFrame = this.iconSprite!.spriteFrame;
	}

	override onEnable(): void {
		upToDate(this, this.refresh);
	}

	private refresh(): void {
		const isOpen = MgrRelic.Instance.isUnlockType(this.typeId);
		const wornId = RelicData.Instance.getEquip(this.typeId);
		this.badge.ids = RelicCfg.Instance.getTypeIds(this.typeId);
		this.suoNode.active = !isOpen;
		for (const node of [this.node, this.iconSprite!.node]) node.color = isOpen ? COLOR_WHITE : COLOR_GRAY;
		if (isOpen && wornId > 0) {
			const { icon } = RelicCfg.Instance.get(wornId)!;
			this.show(AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${icon}`), WORN);
		} else {
			this.show(this.defaultSpriteFrame, { ...SIGN, opacity: isOpen ? DIMMED : 255 });
		}
		const relic = RelicData.Instance.getData(wornId);
		this.levelLabel.string = relic ? `LV${relic.level}` : "";
	}

	private show(frame: SpriteFrame | null, { size, y, opacity }: { size: number; y: number; opacity: number }): void {
		const { node } = this.iconSprite!;
		this.iconSprite!.spriteFrame = frame;
		node.setContentSize(size, size);
		node.y = y;
		node.opacity = opacity;
	}
}
