/*
 * Opens the hero list in the sample kitchen with its second hero already checked.
 */
import { UIPrefabs } from "../../core";
import { MgrAlchemy } from "../MgrAlchemy";
import { openInKitchen } from "./sampleKitchen";

/** The second hero is chosen. */
export function open(): void {
	openInKitchen(UIPrefabs.UIAlchemyHeroListView, { heroId: MgrAlchemy.Instance.getHeroListData()[1].id });
}
