import { island } from "../../../../../drawing/island";
import { withFills } from "../../../../../drawing/scenery/place";

const WIDTH = 1560;
const HEIGHT = 1180;
/** By how much the upper half lies over the lower one, so that no seam shows. */
const OVERLAP = 4;

/** Half of the island, from a height on. Seen from afar it may be soft. */
const half = (top: number, height: number) =>
	`<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-WIDTH / 2} ${top} ${WIDTH} ${height}" data-bleed="all" data-density="1.25">${withFills(island)}</svg>`;

export default {
	upper: half(-HEIGHT, HEIGHT + OVERLAP),
	lower: half(0, HEIGHT),
};
