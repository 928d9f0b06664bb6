import cells from "../../../../../resources/UI/Images/Kit/cells";

/** The frames behind items, by quality, and that of what has none. */
export default {
	...Object.fromEntries(
		[1, 2, 3, 4, 5, 6, 7].map((quality) => [`item_quality_${quality}`, cells[`cell-${quality}` as keyof typeof cells]]),
	),
	item_empty: cells["cell-gold"],
};
