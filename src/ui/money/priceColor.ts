import { COLOR_WHITE } from "../../core";

/** A red that can be read on green buttons. */
const TOO_DEAR = "#FF9C9C";

/** Of a price on its button, which says whether the player can pay it. */
export function priceColor(isAffordable: boolean): string {
	return isAffordable ? COLOR_WHITE : TOO_DEAR;
}
