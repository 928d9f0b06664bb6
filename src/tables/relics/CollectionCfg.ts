/*
 * Groups the collections by type once the table has loaded, so that lookups by type, and by card
 * within a type, need not search all rows.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { groupBy, type Index } from "../reading";
import type { CollectionRow } from "./rows";

@Singleton
export class CollectionCfg extends RowsCfg<CollectionRow> {
	override readonly jsonFileName = "collection";

	private typeOfCollections: Index<CollectionRow> = {};

	static get Instance(): CollectionCfg {
		return Singleton.get(CollectionCfg);
	}

	override loaded(): void {
		this.typeOfCollections = groupBy(this.rows, ({ type }) => type);
	}

	getTypeCollections(type: number): readonly CollectionRow[] {
		return this.typeOfCollections[type] ?? [];
	}

	/** The collections of a type that a card belongs to. */
	getSymbolCollections(type: number, cardId: number): number[] {
		// Keeps table order; an unknown type or a card in no collection gives an empty list.
		const collections = this.getTypeCollections(type).filter(({ ids }) => ids.includes(cardId));
		return collections.map(({ id }) => id);
	}
}
