import { INK } from "../../../../../drawing/colors";
import { still } from "../../../../../drawing/embed";
import { flatIcon } from "../../../../../drawing/emblem";
import { box, picture } from "../../../../../drawing/picture";
import { candle, house, lantern } from "../../../../../drawing/scenery/buildings";
import { type Piece, withFills } from "../../../../../drawing/scenery/place";
import { mushroom, tree } from "../../../../../drawing/scenery/plants";
import { crystals, rock, stalagmite } from "../../../../../drawing/scenery/stones";
import { chest, heap } from "../../../../../drawing/scenery/treasure";
import { flat, large, line, oval, place, small } from "../../../../../rigs/kit/shapes";
import { partners } from "../../../../../rigs/partners";

const WIDTH = 690;
const HEIGHT = 172;
const FLOOR = 146;

const stand = (x: number, piece: Piece, scale = 1, y = FLOOR) => place(x, y, 0, piece.drawing, scale);
const thing = (name: string, x: number, y: number, size: number, hue = 0) =>
	`<g class="ink">${flatIcon(name, { x, y, size, hue })}</g>`;

interface Door {
	/** Colours of the air and of the ground, from above. */
	readonly air: string;
	readonly floor: string;
	/** The left half holds the picture, the right one stays calm: words stand there. */
	readonly scene: readonly string[];
}

/** A wide button with a view of what lies behind it. */
function door({ air, floor, scene }: Door): string {
	const inside = [
		flat(air, `M0 0H${WIDTH}V${HEIGHT}H0Z`),
		flat("~#FFFFFF", "M-20 90a150 120 0 1 1 300 0a150 120 0 1 1 -300 0Z", 0.4),
		flat(floor, `M0 ${FLOOR - 8}Q170 ${FLOOR - 22} 350 ${FLOOR - 8}T${WIDTH} ${FLOOR - 10}V${HEIGHT}H0Z`),
		...scene,
	];
	return picture(
		WIDTH,
		HEIGHT,
		[
			`<clipPath id="window"><rect x="5" y="5" width="${WIDTH - 10}" height="${HEIGHT - 17}" rx="23"/></clipPath>`,
			box(0, 0, WIDTH, HEIGHT, 30, INK),
			box(4, 20, WIDTH - 8, HEIGHT - 24, 26, "#7A5A8C"),
			`<g clip-path="url(#window)">${withFills(inside.join(""))}</g>`,
			box(16, 10, WIDTH - 32, 7, 3.5, "#FFFFFF", 0.4),
		].join(""),
		{ page: "doors" },
	);
}

/** Boards that somebody has nailed over an entrance. */
const boards = [8, 58, 108].map((y, i) => {
	const wood = ["#A8663C", "#B8743F", "#9C5C3A"][i];
	const marks = [40, 650].map((x) => small("#8C93B8", oval(x, y + 23, 7))).join("");
	return `<g class="ink">${large(wood, `M${10 + i * 4} ${y + 4}L${672 - i * 5} ${y}L${680 - i * 3} ${y + 44}L${14 - i * 2} ${y + 47}Z`)}</g>${line("#7A4432", 3, `M90 ${y + 14}H240M470 ${y + 34}H600`, 0.6)}${marks}`;
});

export default {
	door_boards: picture(WIDTH, HEIGHT, boards.join(""), { page: "doors" }),
	door_dig: door({
		air: "#6A4A94 #4A3276",
		floor: "#B5713F #8A4E3C",
		scene: [
			stand(34, stalagmite("#7E62B4"), 1.2),
			stand(252, crystals("#5FE0F2"), 0.8),
			stand(300, rock("#9C8AC8"), 0.8),
			still(partners.mole, "mole", { x: 138, y: FLOOR + 2, scale: 0.56 }),
		],
	}),
	door_research: door({
		air: "#5FA8E8 #3F6FC8",
		floor: "#9A6A4C #7A4E40",
		scene: [
			thing("books", 206, 74, 72),
			thing("alembic", 26, 62, 84),
			thing("light-bulb", 248, 22, 44),
			still(partners.owl, "owl", { x: 158, y: FLOOR + 2, scale: 0.54 }),
		],
	}),
	door_treasure: door({
		air: "#FFC861 #F08A3C",
		floor: "#C2573C #9A3C3C",
		scene: [
			stand(118, heap(104), 1),
			stand(246, chest(), 1),
			thing("framed-picture", 14, 14, 60),
			thing("violin", 268, 12, 56),
		],
	}),
	door_plunder: door({
		air: "#8FDCFF #D5F5E0",
		floor: "#7CCF5C #4FA84C",
		scene: [
			stand(44, tree("#5CC06A"), 0.9),
			stand(126, house("#E5546A"), 0.95),
			stand(218, mushroom("#F0605C", "#FFF3E0"), 1),
			stand(292, lantern(), 0.7),
		],
	}),
	door_alchemy: door({
		air: "#C87AE0 #7C4AC0",
		floor: "#6A4A94 #4C3478",
		scene: [
			stand(40, candle(96, 30, "#FFF1D6"), 1),
			thing("pot-of-food", 196, 66, 82, 250),
			thing("sparkles", 214, 16, 44),
			still(partners.mage, "mage", { x: 134, y: FLOOR + 2, scale: 0.54 }),
		],
	}),
};
