import { COLOR_GRAY, COLOR_WHITE, Language, textOf } from "../../core";
import { type Button, type Label, type Layout, type Node, type Sprite, type SpriteFrame, tween } from "../../engine";
import type { RelicData, TreasureData } from "../../player";
import type { RelicCfg, TeasureCfg } from "../../tables";
import { IUIItem, makeOverFrames, UIPool } from "../../ui";

const TURN_TIME = 0.15;
const OWNED = "#FFDD8A";
const PALE = "#DDDDDD";

/** A relic or a treasure in the list of all. */
export abstract class CollectionRow extends IUIItem {
	nameLabel!: Label;
	descLabel!: Label;
	/** The ground of what is worn, and that of the others. */
	equipedBg!: SpriteFrame;
	defaultSpriteFrame!: SpriteFrame;
	/** A padlock on what is still to be found. */
	missingMark!: Node;

	protected itemId = 0;
	protected abstract readonly items: RelicData | TreasureData;
	protected abstract readonly rows: RelicCfg | TeasureCfg;
	protected abstract readonly ground: Sprite;
	/** Says that it is worn. */
	protected abstract readonly wornMark: Node;

	override onEnable(): void {
		if (this.itemId > 0) this.show(this.itemId); // it may have grown since it was last seen
	}

	protected show(id: number): void {
		this.itemId = id;
		const { name, desc, effectValue, icon } = this.rows.get(id)!;
		this.nameLabel.string = Language.Instance.getLangByID(name);
		this.descLabel.string = textOf(desc, { value: this.items.getData(id)?.effectValue ?? effectValue });
		this.setIcon(icon);
		this.showState();
	}

	private showState(): void {
		const isOwned = this.items.getData(this.itemId) !== undefined;
		const isWorn = this.items.getEquip(this.rows.get(this.itemId)!.type) === this.itemId;
		const { node } = this.iconSprite!;
		for (const part of [node, node.parent!]) part.color = isOwned ? COLOR_WHITE : COLOR_GRAY;
		this.nameLabel.node.color = isOwned ? OWNED : COLOR_GRAY;
		this.descLabel.node.color = isOwned ? COLOR_WHITE : PALE;
		this.wornMark.active = isWorn;
		this.missingMark.active = !isOwned;
		this.ground.spriteFrame = isWorn ? this.equipedBg : this.defaultSpriteFrame;
	}
}

/** A kind with its four items, which can be folded away. The pool holds the rows. */
export abstract class CollectionSection extends UIPool {
	typeName!: Label;
	btnOpen!: Button;
	/** Set before the section loads. */
	typeId = 1;
	openList = true;

	protected abstract readonly list: Layout;
	protected abstract readonly ids: readonly number[];
	protected abstract readonly titleId: string;
	protected abstract fillRow(row: Node, id: number): void;

	override onLoad(): void {
		this.typeName.string = Language.Instance.getLangByID(this.titleId);
		for (const id of this.ids) {
			const row = this.get();
			this.fillRow(row, id);
			this.list.node.addChild(row);
		}
		this.arrow.angle = 180;
		this.btnOpen.node.on("click", this.toggleList, this);
	}

	/** Those below move up, or make room. */
	toggleList(): void {
		this.openList = !this.openList;
		this.list.node.active = this.openList;
		void tween(this.arrow)
			.to(TURN_TIME, { angle: this.openList ? 180 : 0 })
			.start();
	}

	private get arrow(): Node {
		return this.btnOpen.target ?? this.btnOpen.node;
	}
}

/** All items that there are, in a section for each kind. */
export abstract class CollectionView extends UIPool {
	content!: Node;

	protected abstract readonly types: readonly number[];

	override onLoad(): void {
		makeOverFrames(this, this.types, 1, (type) => {
			const section = this.get();
			section.getComponent(CollectionSection)!.typeId = type;
			this.content.addChild(section);
		});
	}
}
