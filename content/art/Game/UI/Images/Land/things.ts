import { picture } from "../../../../../drawing/picture";
import { flat, huge, large, line, oval, puff, small } from "../../../../../rigs/kit/shapes";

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

const BUBBLE = "M60 126L46 108A52 52 0 1 1 74 108Z";

/** Hangs over a building; its tip points at the roof. */
const bubble = (ground: string, rim: string) =>
	picture(120, 130, `<g class="ink">${large(rim, BUBBLE)}</g>${flat(ground, oval(60, 58, 43))}`);

/** A round track, to be filled as time passes. */
const ring = picture(96, 96, line("#5FD04A", 11, oval(48, 48, 41)), { margin: 4 });

/** The sign with a building's level. */
const plate = (wood: string, edge: string) =>
	picture(
		96,
		46,
		`<g class="ink">${large(wood, "M10 4H86Q94 4 94 12V34Q94 42 86 42H10Q2 42 2 34V12Q2 4 10 4Z")}</g>${line(edge, 3, "M12 11H84", 0.7)}`,
	);

const hammer = picture(
	64,
	64,
	`<g class="ink">${small("#B5643C", "M10 54L34 28L42 35L18 60Q10 62 10 54Z")}${large("#A9C9F2", "M22 20L36 6Q44 0 50 6L60 18Q62 26 56 28L46 38Q42 40 38 36Z")}</g>`,
);

/** A hero earns less than he could. */
const less = picture(40, 40, `<g class="ink">${small("#F04A5C", "M20 36L4 19H13V4H27V19H36Z")}</g>`);

export default {
	boat,
	cloud,
	ring,
	hammer,
	less,
	bubble: bubble("#E4F0FF", "#FFFFFF"),
	"bubble-full": bubble("#FFF3C0", "#FFC62E"),
	plate: plate("#8A6BE0", "#D9C8FF"),
	"plate-max": plate("#FFB52E", "#FFF0A8"),
};
