/*
 * Draws the wide buttons that lead into other places, and the boards that can cover one. The
 * function door puts a clipped, scaled view of a place's layers into a frame, darkens the side for
 * the words and sets a few figures in front. The helpers stand, partner and building bring pieces
 * of different kinds onto the same floor line. The places themselves are imported from the art of
 * other screens, so a change there shows here too.
 */
import { INK } from "../../../../../drawing/colors";
import { layered } from "../../../../../drawing/embed";
import { placed } from "../../../../../drawing/emblem";
import { type Stand, standing } from "../../../../../drawing/guests";
import { box, picture } from "../../../../../drawing/picture";
import { lantern } from "../../../../../drawing/scenery/buildings";
import { type Piece, withFills } from "../../../../../drawing/scenery/place";
import { crystals, rock } from "../../../../../drawing/scenery/stones";
import { chest, heap } from "../../../../../drawing/scenery/treasure";
import { SITE } from "../../../../../drawing/sites";
import { large, line, oval, place, small } from "../../../../../rigs/kit/shapes";
import { partners } from "../../../../../rigs/partners";
import orchard from "../../../Layers/scene002/orchard";
import night from "../../../Layers/scene008/night";
import vault from "../../../Layers/scene102/vault";
import hollow from "../../../Layers/scene201/hollow";
import lab from "../Alchemy/lab";
import forest from "../Rob/forest";
import waters from "../Rob/waters";

const WIDTH = 690;
/**
 * The window is 666 by 140 and ends at y 152, so the floor at 144 lies 8 above its lower edge.
 */
const HEIGHT = 172;
/** What one sees of the place, within the frame. */
const VIEW = { x: 12, y: 12, width: WIDTH - 24, height: HEIGHT - 32 };
/** Where everybody's feet are. */
const FLOOR = 144;

interface Door {
	/** The layers of the place behind it. */
	readonly behind: Readonly<Record<string, string>>;
	/** The corner of the place where the window begins, and how much smaller it looks from here. */
	readonly from: readonly [x: number, y: number];
	/**
	 * Falls back to 0.46, at which the window shows about 1448 by 304 units of the place. The
	 * larger the value, the less of it is seen.
	 */
	readonly zoom?: number;
	/** What stands in the left half. The right one stays calm: words are there. */
	readonly scene: readonly string[];
}

/** A wide button in a cream frame, with a view of what lies behind it. */
function door(name: string, { behind, from: [left, top], zoom = 0.46, scene }: Door): string {
	// The chosen corner is first moved to the origin, then scaled, then moved to the window, so it
	// lands exactly at 12, 12. With from [0, 190] and 0.46, the point 100, 290 appears at 58, 58.
	// In another order the zoom would shift the corner.
	const { x, y, width, height } = VIEW;
	// The shade starts at x 280 and reaches its full 0.6 at 40% of its 410 units, x 444. It lies
	// over the view but under the scene, so figures aren't darkened, and the clip cuts off what
	// passes the window.
	return picture(
		WIDTH,
		HEIGHT,
		[
			`<clipPath id="window"><rect x="${x}" y="${y}" width="${width}" height="${height}" rx="20"/></clipPath>`,
			'<linearGradient id="g-calm"><stop offset="0" stop-color="#24123A" stop-opacity="0"/><stop offset=".4" stop-color="#24123A" stop-opacity=".6"/></linearGradient>',
			box(0, 0, WIDTH, HEIGHT, 30, INK),
			box(4, 4, WIDTH - 8, HEIGHT - 8, 26, "#E9C998"),
			box(4, 4, WIDTH - 8, HEIGHT - 15, 26, "#FFFBF0"),
			`<g clip-path="url(#window)"><g transform="translate(${x} ${y}) scale(${zoom}) translate(${-left} ${-top})">${layered(behind, name)}</g>`,
			`<rect x="280" y="${y}" width="${WIDTH - 280}" height="${height}" fill="url(#g-calm)"/>${scene.join("")}</g>`,
			`<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="20" fill="none" stroke="${INK}" stroke-width="4"/>`,
		].join(""),
		{ page: "doors", margin: 480 },
	);
}

/**
 * Pieces are put with their origin at x on the floor, unless another y is given.
 */
const stand = (x: number, piece: Piece, scale = 1, y = FLOOR) => withFills(place(x, y, 0, piece.drawing, scale));
/**
 * FLOOR comes before the spread, so a y in where would win over it.
 */
const partner = (name: string, where: Stand) => standing(partners[name], name, { y: FLOOR, ...where });
/** A building of the island, on its foot. */
const building = (svg: string, name: string, x: number, scale: number) =>
	`<g transform="translate(${x} ${FLOOR}) scale(${scale}) translate(${-SITE.width / 2} ${-SITE.foot})">${layered({ it: svg }, name)}</g>`;

/** Boards that somebody has nailed over an entrance. */
const boards = [8, 58, 108].map((y, i) => {
	// One colour for each of the three boards; another board needs another colour here.
	const wood = ["#A8663C", "#B8743F", "#9C5C3A"][i];
	const marks = [40, 650].map((x) => small("#8C93B8", oval(x, y + 23, 7))).join("");
	// The index skews each board a little differently. The first falls from 12 to 8 along its top
	// and ends at 55 on the left, while the second starts there at 62, so a slit stays open
	// between them.
	return `<g class="ink">${large(wood, `M${10 + i * 4} ${y + 4}L${672 - i * 5} ${y}L${680 - i * 3} ${y + 44}L${14 - i * 2} ${y + 47}Z`)}</g>${line("#7A4432", 3, `M90 ${y + 14}H240M470 ${y + 34}H600`, 0.6)}${marks}`;
});

/**
 * Figures stand at x 316 or less, which leaves the right half to the words. In the plunder door,
 * Object.values(...)[0] takes the first picture exported by forest and waters, so the order of
 * their keys matters.
 */
export default {
	door_boards: picture(WIDTH, HEIGHT, boards.join(""), { page: "doors" }),
	door_dig: door("dig", {
		behind: hollow,
		from: [0, 190],
		scene: [
			stand(236, crystals("#5FE0F2"), 0.8),
			stand(280, rock("#9C8AC8"), 0.8),
			partner("mole", { x: 130, scale: 0.54 }),
		],
	}),
	door_research: door("research", {
		behind: night,
		from: [0, 190],
		scene: [placed("books", 204, 82, 62), placed("flask", 40, 76, 68), partner("owl", { x: 160, scale: 0.52 })],
	}),
	door_treasure: door("treasure", {
		behind: vault,
		from: [0, 190],
		scene: [stand(108, heap(104), 1), stand(236, chest(), 1)],
	}),
	door_plunder: door("plunder", {
		behind: orchard,
		from: [0, 190],
		scene: [
			building(Object.values(forest)[0], "forest", 110, 0.5),
			building(Object.values(waters)[0], "waters", 232, 0.5),
			stand(316, lantern(), 0.7),
		],
	}),
	door_alchemy: door("alchemy", {
		behind: lab,
		from: [0, 430],
		zoom: 0.89,
		scene: [partner("mage", { x: 262, scale: 0.52 })],
	}),
};
