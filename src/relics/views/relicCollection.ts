/*
 * Fits the shared collection list to relics. UIRelicCollectionView names the kinds, the base class
 * makes a section for each, and the section fills its rows by setting relicId, which draws the
 * row. The data comes from RelicData and RelicCfg.
 */
import { AssetMgr, BUNDLE_NAMES, IMAGE_ICON_PATH, RELIC_TYPE_NAME } from "../../core";
import { component, type Layout, type Node, Sprite } from "../../engine";
import { RELIC_TYPE_COUNT, RelicData } from "../../player";
import { RelicCfg } from "../../tables";
import { CollectionRow, CollectionSection, CollectionView } from "./collectionLists";

@component("UIRelicCollectionItemRelicInfo")
export class UIRelicCollectionItemRelicInfo extends CollectionRow {
	equipedFlg!: Node;
	protected override readonly items = RelicData.Instance;
	protected override readonly rows = RelicCfg.Instance;

	get relicId(): number {
		return this.itemId;
	}

	/**
	 * Setting the id draws the row at once, so the row's labels and marks must be wired by then.
	 */
	set relicId(id: number) {
		this.show(id);
	}

	protected override get ground(): Sprite {
		return this.getComponent(Sprite)!;
	}

	protected override get wornMark(): Node {
		return this.equipedFlg;
	}
}

@component("UIRelicCollectionItem")
export class UIRelicCollectionItem extends CollectionSection {
	iconSprite!: Sprite;
	content!: Layout;

	override onLoad(): void {
		// Fills the rows through list, ids and fillRow below. Like the icon path, it needs typeId
		// to be set already: kind 2 takes relic_type_2.
		super.onLoad();
		const path = `${IMAGE_ICON_PATH}/relic_type_${this.typeId}`;
		this.iconSprite.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, path);
	}

	protected override get list(): Layout {
		return this.content;
	}

	protected override get ids(): readonly number[] {
		return RelicCfg.Instance.getTypeIds(this.typeId);
	}

	protected override get titleId(): string {
		return RELIC_TYPE_NAME(this.typeId);
	}

	protected override fillRow(row: Node, id: number): void {
		row.getComponent(UIRelicCollectionItemRelicInfo)!.relicId = id;
	}
}

/** All relics that there are, by room. */
@component("UIRelicCollectionView")
export class UIRelicCollectionView extends CollectionView {
	/**
	 * Kinds count from 1, so a count of 3 would give 1, 2, 3.
	 */
	protected override readonly types = Array.from({ length: RELIC_TYPE_COUNT }, (_, i) => i + 1);
}
