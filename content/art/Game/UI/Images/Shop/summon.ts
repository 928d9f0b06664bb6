/*
 * Composes four pictures of one size, from emblems, resting figures and hand-written paths.
 * Everything is a string, and `scene` joins its arguments in order, so what comes later lies in
 * front. Gradients travel as strings too and have to be among the parts of a picture that paints
 * with them. Gear and friends share the crate, which brings its own gradients along.
 */
import { still } from "../../../../../drawing/embed";
import { placed } from "../../../../../drawing/emblem";
import { sparkle } from "../../../../../drawing/lights";
import { gradient, picture } from "../../../../../drawing/picture";
import { partners } from "../../../../../rigs/partners";

const WIDTH = 190;
const HEIGHT = 170;

/**
 * The margin of 24 matters to parts that leave the frame, such as the flame at y = -4 and the lid
 * of the toy machine at y = -8.
 */
const scene = (...parts: readonly string[]) => picture(WIDTH, HEIGHT, parts.join(""), { margin: 24 });
const inked = (drawing: string) => `<g class="ink">${drawing}</g>`;

/**
 * This is the definition, not a reference: `url(#g-wood)` finds its colours only if this string is
 * in the same picture.
 */
const wood = gradient("wood", "#F0A05A", "#C4703C", "#9A4F30");
const gold = gradient("gold", "#FFE98A", "#FFC62E", "#E8922A");

/** The front of a crate in which something stands. */
const crate =
	wood +
	gold +
	inked(
		'<path class="c2" fill="url(#g-wood)" d="M22 96H168L160 160Q159 168 150 168H40Q31 168 30 160Z"/>' +
			'<path fill="#8A4528" opacity=".45" d="M26 128H164L163.500 133H26.500Z"/>' +
			'<path class="c1" fill="url(#g-gold)" d="M14 92Q14 86 20 86H170Q176 86 176 92V102Q176 108 170 108H20Q14 108 14 102Z"/>',
	);

const badge = (color: string, path: string) => `<path class="c1" fill="${color}" d="${path}"/>`;
const crest = badge("#FFE9C4", "M95 112Q107 119 118 117Q119 144 95 157Q71 144 72 117Q83 119 95 112Z");
/**
 * Each toe is one arc that ends a tenth left of its start, as from 74 to 73.900. With equal ends
 * SVG would leave the arc out and the toe would vanish.
 */
const paw = badge(
	"#FFE9C4",
	"M95 132Q110 134 112 147Q112 157 102 156Q95 152 88 156Q78 157 78 147Q80 134 95 132ZM74 124A7 9 0 1 1 73.900 124ZM87 112A7 9 0 1 1 86.900 112ZM103 112A7 9 0 1 1 102.900 112ZM116 124A7 9 0 1 1 115.900 124Z",
);

/**
 * The crate follows the emblems, so its rim, from y = 86 down, covers whatever reaches that low.
 * The shield comes after both weapons and lies in front of them.
 */
const gear = scene(
	placed("hatchet", 6, 12, 78, -84),
	placed("shortsword", 98, 8, 82, -6),
	placed("shield", 56, 8, 78),
	crate,
	crest,
);

const pages = gradient("pages", "#FFFBF0", "#F3DFB8");
const cover = gradient("cover", "#B07CF4", "#7446CC");
/**
 * The cover reaches from x = 6 to 184 and the pages from 16 to 174, which leaves a violet edge of
 * 10 on both sides. The flame is centred over the fold: 59 plus half of 72 is 95.
 */
const skills = scene(
	pages + cover,
	placed("flame", 59, -4, 72),
	inked(
		'<path class="c2" fill="url(#g-cover)" d="M6 84Q50 70 95 90Q140 70 184 84V160Q140 148 95 167Q50 148 6 160Z"/>' +
			'<path class="c2" fill="url(#g-pages)" d="M16 76Q56 62 95 84Q134 62 174 76V148Q134 136 95 157Q56 136 16 148Z"/>',
	),
	'<path fill="#C9A878" opacity=".6" d="M92 86Q95 84 98 86V154Q95 157 92 154Z"/>',
	'<path fill="none" stroke="#B98CE8" stroke-width="5" stroke-linecap="round" d="M32 94Q56 86 78 96M32 110Q56 102 78 112M32 126Q50 120 66 126"/>',
	placed("star", 114, 90, 42),
	sparkle(30, 40, 0.6, "#FFE27A") + sparkle(160, 34, 0.75, "#FFE27A") + sparkle(148, 64, 0.35),
);

/**
 * The badger is a copy without the parts on `handB`; the filter builds a new list, so the shared
 * rig stays whole for other pictures. The figures have their origins at y = 112 to 124, below the
 * crate's rim at 86, so they seem to stand inside it.
 */
const friends = scene(
	still(partners.sparrow!, "sparrow", { x: 40, y: 112, scale: 0.46 }),
	still(partners.hedgehog!, "hedgehog", { x: 152, y: 114, scale: 0.46, turned: true }),
	still({ ...partners.badger!, parts: partners.badger!.parts.filter(({ on }) => on !== "handB") }, "badger", {
		x: 96,
		y: 124,
		scale: 0.6,
	}),
	crate,
	paw,
);

/** A capsule with a toy inside. */
const ball = (x: number, y: number, color: string, angle: number) =>
	`<g transform="translate(${x} ${y}) rotate(${angle})"><circle r="20" fill="#3B1F4A"/><circle r="17.500" fill="#FFF5E4"/><path fill="${color}" d="M-17.500 0A17.500 17.500 0 0 0 17.500 0Z"/><path fill="#3B1F4A" d="M-17.500 -1.500H17.500V1.500H-17.500Z"/><circle cx="-6" cy="-9" r="3.500" fill="#FFFFFF"/></g>`;
const red = gradient("red", "#FF8E86", "#F04A5C", "#B02A4C");
const glass = gradient("glass", "#DDF5FF", "#8FD0F8");
/**
 * `gold` is listed here because there is no crate to bring it. The clip of radius 57 cuts the
 * balls off inside the globe of 60, and at y = 123 below, where the golden band, reaching down to
 * 124, hides the cut.
 */
const toys = scene(
	red + glass + gold,
	inked('<path class="c2" fill="url(#g-red)" d="M42 110H148L162 160Q163 168 154 168H36Q27 168 28 160Z"/>'),
	inked('<circle class="c2" cx="95" cy="66" r="60" fill="url(#g-glass)"/>'),
	'<clipPath id="globe"><circle cx="95" cy="66" r="57"/></clipPath><g clip-path="url(#globe)">' +
		ball(74, 58, "#F4609E", 30) +
		ball(118, 54, "#FFB52E", -20) +
		ball(48, 82, "#8BEA5A", -30) +
		ball(96, 84, "#3F8FF0", 12) +
		ball(142, 78, "#8A5BE8", 40) +
		ball(68, 112, "#FFB52E", 70) +
		ball(122, 112, "#F4572E", -50) +
		"</g>",
	'<path fill="none" stroke="#FFFFFF" stroke-width="7" stroke-linecap="round" opacity=".75" d="M52 42Q62 24 82 19"/>',
	inked(
		'<path class="c1" fill="url(#g-red)" d="M62 6Q66 -8 95 -8Q124 -8 128 6Q130 14 120 14H70Q60 14 62 6Z"/>' +
			'<path class="c1" fill="url(#g-gold)" d="M40 112Q40 106 46 106H144Q150 106 150 112V118Q150 124 144 124H46Q40 124 40 118Z"/>',
	),
	inked(
		'<circle class="c1" cx="70" cy="146" r="14" fill="url(#g-gold)"/><path class="c1" fill="#5B36AE" d="M100 134H136V152Q136 158 130 158H106Q100 158 100 152Z"/>',
	),
	'<path fill="#8E4B32" d="M67 136H73V156H67Z"/>',
);

/** What the summons draw from, by the names of their pools. */
export default { gear, skills, friends, toys };
