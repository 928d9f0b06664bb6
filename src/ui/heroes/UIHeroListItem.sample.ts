/*
 * Fills a card with hero 41101, marked as in use; `setHero` needs that id to be in the hero table.
 */
import type { Node } from "../../engine";
import { UIHeroListItem } from "./UIHeroListItem";

export function fill(card: Node): void {
	const item = card.getComponent(UIHeroListItem)!;
	item.setHero(41101);
	item.setEquiped(true);
}
