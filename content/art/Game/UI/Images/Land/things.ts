import { picture } from "../../../../../drawing/picture";
import { flat, huge, large, line, puff, small } from "../../../../../rigs/kit/shapes";

/** A boat with a candle for a lamp; its foot is the water line. */
const boat = picture(
	150,
	170,
	`<g class="ink">${[
		line("#8E5A3E", 7, "M74 130V20"),
		large("#FFF1D6", "M82 24Q140 60 132 112H82Z") + line("#F4609E", 8, "M98 84H124", 0.9),
		small("#F04A5C", "M66 34Q30 70 30 112H66Z"),
		huge("#B5724A", "M8 124H142Q136 164 104 166H44Q14 164 8 124Z") + flat("#E2A04A", "M10 126H140L138 136H12Z"),
	].join("")}</g>`,
);

/** Passes over the land. */
const cloud = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-220 -90 440 200" data-density="1">${[
	flat("#D9E4FF", puff(0, 18, 180, 44, 9, 1.15)),
	flat("#FFFFFF", puff(-12, 2, 168, 42, 9, 1.15)),
].join("")}</svg>`;

export default { boat, cloud };
