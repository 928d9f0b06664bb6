/*
 * Fills in what the shared collection lists leave open, for treasures. The view supplies the
 * kinds, a section supplies the ids and the title of its kind, and a row shows one id. The tables
 * come from TeasureCfg, and TreasureData is the rows' source of items.
 */
import { TREASURE_TYPE_NAME } from "../../core";
import { component, type Layout, type Node, type Sprite } from "../../engine";
import { TreasureData } from "../../player";
import { TeasureCfg } from "../../tables";
import { CollectionRow, CollectionSection, CollectionView } from "./collectionLists";

@component("UITeasureCollectionItemRelicInfo")
export class UITeasureCollectionItemRelicInfo extends CollectionRow {
	equipedFlag!: Node;
	itemSp!: Sprite;
	protected override readonly items = TreasureData.Instance;
	protected override readonly rows = TeasureCfg.Instance;

	get teasureId(): number {
		return this.itemId;
	}

	/**
	 * Setting the id is what draws the row, through `show`; `fillRow` relies on this and does
	 * nothing else.
	 */
	set teasureId(id: number) {
		this.show(id);
	}

	protected override get ground(): Sprite {
		return this.itemSp;
	}

	protected override get wornMark(): Node {
		return this.equipedFlag;
	}
}

@component("UITeasureCollectionItem")
export class UITeasureCollectionItem extends CollectionSection {
	contentLayout!: Layout;

	protected override get list(): Layout {
		return this.contentLayout;
	}

	/**
	 * A kind that the table doesn't know gives an empty section instead of an error.
	 */
	protected override get ids(): readonly number[] {
		return TeasureCfg.Instance.getTypeIds(this.typeId) ?? [];
	}

	protected override get titleId(): string {
		return TREASURE_TYPE_NAME(this.typeId);
	}

	protected override fillRow(row: Node, id: number): void {
		row.getComponent(UITeasureCollectionItemRelicInfo)!.teasureId = id;
	}
}

/** All treasures that there are, by kind. */
@component("UITeasureCollectionView")
export class UITeasureCollectionView extends CollectionView {
	protected override get types(): readonly number[] {
		return TeasureCfg.Instance.getTypes();
	}
}
