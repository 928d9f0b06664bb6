/*
 * Draws one collection as a row with a symbol for each of its cards, and asks `MgrCollection` to
 * raise it when the button is tapped. `setCollectionId` is the way in: it stores the id, builds
 * the symbols and hands `refresh` to `upToDate`. A refresh reads the progress from
 * `CollectionData` and rewrites texts, lock, button and symbol levels, but keeps the symbols
 * themselves.
 */
import {
	COLLECTION_TYPE,
	ENHANCE_TYPE,
	Language,
	NumberPlus,
	PROP_PRECENT_TYPE,
	RedDotParam,
	upToDate,
} from "../../core";
import { type Button, component, type Label, type Layout, type Node } from "../../engine";
import { CollectionData } from "../../player";
import { CollectionCfg, PropCfg } from "../../tables";
import { IUIItem, shutButton, UIAssetInfo, UIPool } from "../../ui";
import { GAIN } from "../../ui/kit/colors";
import { MgrCollection } from "../MgrCollection";
import { lookOf } from "./lookOf";

/**
 * Turns the type of a collection into the kind by which `lookOf` finds a card's icon and quality.
 */
const kinds = {
	[COLLECTION_TYPE.Gear]: ENHANCE_TYPE.Gear,
	[COLLECTION_TYPE.Skill]: ENHANCE_TYPE.Skill,
	[COLLECTION_TYPE.Partner]: ENHANCE_TYPE.Panter,
};
const MISSING = "#E0394F";

/** A card of a collection, and how far it is from the level that the next step asks for. */
@component("UICollectionSymbolItem")
export class UICollectionSymbolItem extends IUIItem {
	levelLabel!: Label;
	/** Dims a card that the player doesn't have. */
	missingNode!: Node;

	cardId = 0;

	override onLoad(): void {
		// The id is read at the tap, so the handler stays right when the symbol is given another
		// card.
		this.node.on("click", () => void UIAssetInfo.addPop(this.cardId, this.node), this);
	}

	setLevel(level: number, target: number): void {
		this.levelLabel.string = `${level}/${target}`;
		// With a target of 3, level 2 shows "2/3" in the colour for missing, level 3 in the one
		// for gains.
		this.levelLabel.node.color = level < target ? MISSING : GAIN;
		this.missingNode.active = level === 0;
	}
}

/** One collection: what it gives, its cards, and the button that raises it. */
@component("UICollectionListItem")
export class UICollectionListItem extends RedDotParam {
	nameLabel!: Label;
	levelLabel!: Label;
	/** What it gives now, and what it would add. */
	propLabel!: Label;
	propUpValueLabel!: Label;
	symbolLayout!: Layout;
	btnEnhance!: Button;
	/** Shown while a card is missing. */
	lockedNode!: Node;

	collectionId = 0;
	/** By card id. */
	readonly symbols = new Map<number, UICollectionSymbolItem>();

	override onLoad(): void {
		this.btnEnhance.node.on("click", () => MgrCollection.Instance.lvup(this.collectionId), this);
	}

	/**
	 * All rows share one red dot id; this parameter tells their badges apart.
	 */
	override getRedDotParam(): number {
		return this.collectionId;
	}

	setCollectionId(id: number): void {
		this.collectionId = id;
		// The symbols have to be there before a refresh, which walks through them to set their
		// levels.
		this.createCards();
		upToDate(this, this.refresh);
	}

	private refresh(): void {
		const { type, lv, unlockLv, prop, propAddation } = CollectionData.Instance.getData(this.collectionId)!;
		const language = Language.Instance;
		const { name, percent } = PropCfg.Instance.get(prop)!;
		const unit = percent === PROP_PRECENT_TYPE.Percent ? "%" : "";
		this.nameLabel.string = language.getLangByID(CollectionCfg.Instance.get(this.collectionId)!.name);
		this.levelLabel.string = `${language.getLangByID("LV")}:${lv}`;
		this.propLabel.string = `${language.getLangByID(name)} +${NumberPlus.format(propAddation)}${unit}`;
		// `lv` is the step already taken, `unlockLv` the one that the cards allow by now. At `lv`
		// 1 and `unlockLv` 3 the gain shown is the value at 3 less the present one, so it spans
		// both steps.
		const reachable = CollectionData.Instance.calcAddationValue(this.collectionId, unlockLv);
		const growth = NumberPlus.format(NumberPlus.sub(reachable, propAddation));
		this.propUpValueLabel.string = unlockLv > lv ? `+${growth}${unit}` : "";
		this.lockedNode.active = unlockLv === 0;
		shutButton(this.btnEnhance, "dear", unlockLv <= lv, language.getLangByID("album_short"));
		// The level that the symbols are measured against. With `unlockLv` 0 it is 1; with both at
		// 2 it is 3, the next step to work for; with `lv` 1 and `unlockLv` 2 it stays 2, the step
		// that waits to be taken.
		const target = unlockLv === 0 || lv === unlockLv ? unlockLv + 1 : unlockLv;
		for (const [id, card] of this.symbols) card.setLevel(MgrCollection.Instance.getSymbolLv(type, id), target);
	}

	private createCards(): void {
		const { type, ids } = CollectionCfg.Instance.get(this.collectionId)!;
		const pool = this.getComponent(UIPool)!;
		// Nodes and map are emptied together, or a refresh would go on writing to symbols of the
		// former collection.
		pool.clear();
		this.symbols.clear();
		for (const id of ids) {
			const node = pool.get();
			this.symbolLayout.node.addChild(node);
			const item = node.getComponent(UICollectionSymbolItem)!;
			const { icon, quality } = lookOf(kinds[type], id);
			item.cardId = id;
			item.setIcon(icon);
			item.setQuality(quality);
			this.symbols.set(id, item);
		}
	}
}
