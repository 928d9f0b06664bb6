import { UIPrefabs } from "../../core";
import { openInKitchen } from "./sampleKitchen";

export function open(): void {
	openInKitchen(UIPrefabs.UIAlchemyHeroListView, { heroId: -1 });
}
