/*
 * Draws a treasure chest as five pictures on the same 260 by 230 canvas, so that the layers fit
 * when they are laid on each other. Each layer is a string of SVG, put together from shapes in
 * painting order and handed to part. The wood and gold gradients are strings too, and each layer
 * begins with the ones that its fills refer to.
 */
import { sparkle } from "../../../../../drawing/lights";
import { gradient, picture } from "../../../../../drawing/picture";

const WIDTH = 260;
const HEIGHT = 230;
/**
 * Size and margin are set here alone, so that the coordinates of one layer hold for the others.
 */
const part = (drawing: string) => picture(WIDTH, HEIGHT, drawing, { margin: 24 });

/**
 * Fills find it as url(#g-wood), the name with g- before it.
 */
const wood = gradient("wood", "#F0A05A", "#C4703C", "#9A4F30");
const gold = gradient("gold", "#FFE98A", "#FFC62E", "#E8922A");

/**
 * One outline drawn twice, the inner at 0.55 of the size and 6 * size lower. For the lock, at y
 * 118 and size 1.05, the outer foot is at 136.9 and the inner at 134.7, while the tips are almost
 * 15 units apart.
 */
const flame = (x: number, y: number, size: number) =>
	`<path transform="translate(${x} ${y}) scale(${size})" fill="#F4572E" d="M0 -18Q14 -2 11 9Q8 18 -1 18Q-12 17 -12 7Q-12 -2 -4 -8Q-3 -4 -1 -3Q2 -9 0 -18Z"/>` +
	`<path transform="translate(${x} ${y + 6 * size}) scale(${size * 0.55})" fill="#FFE27A" d="M0 -18Q14 -2 11 9Q8 18 -1 18Q-12 17 -12 7Q-12 -2 -4 -8Q-3 -4 -1 -3Q2 -9 0 -18Z"/>`;

/**
 * The golden rim is painted after the wood and the straps and covers their upper ends at y 112.
 */
const body =
	wood +
	gold +
	`<g class="ink"><path class="c2" fill="url(#g-wood)" d="M18 112H242V196Q242 214 224 214H36Q18 214 18 196Z"/>` +
	'<path fill="#8A4528" opacity=".45" d="M18 146H242V151H18ZM18 180H242V185H18Z"/>' +
	'<path class="c1" fill="url(#g-gold)" d="M44 112H76V214H44ZM184 112H216V214H184Z"/>' +
	'<path class="c1" fill="url(#g-gold)" d="M12 104Q12 98 18 98H242Q248 98 248 104V118Q248 124 242 124H18Q12 124 12 118Z"/></g>' +
	'<circle cx="60" cy="146" r="5" fill="#C4741E"/><circle cx="60" cy="192" r="5" fill="#C4741E"/>' +
	'<circle cx="200" cy="146" r="5" fill="#C4741E"/><circle cx="200" cy="192" r="5" fill="#C4741E"/>';

/**
 * Reaches from y 84 to 156, over the bands of both lid and body, so it has to be the front layer.
 */
const lock =
	gold +
	'<g class="ink"><path class="c2" fill="url(#g-gold)" d="M104 92Q104 84 112 84H148Q156 84 156 92V130Q156 150 130 156Q104 150 104 130Z"/></g>' +
	flame(130, 118, 1.05);

/**
 * Its band ends at y 110 and the body's rim begins at 98, so the closed lid must lie over the
 * body. The straps end at x 44 to 76 and 184 to 216, where the body's go on.
 */
const lid =
	wood +
	gold +
	`<g class="ink"><path class="c2" fill="url(#g-wood)" d="M18 106V82Q18 26 74 22H186Q242 26 242 82V106Z"/>` +
	'<path fill="#FFD9A0" opacity=".4" d="M84 32H176V40H84Z"/>' +
	'<path class="c1" fill="url(#g-gold)" d="M44 106V72Q44 36 70 22H92Q76 36 76 72V106ZM216 106V72Q216 36 190 22H168Q184 36 184 72V106Z"/>' +
	'<path class="c1" fill="url(#g-gold)" d="M12 90Q12 84 18 84H242Q248 84 248 90V104Q248 110 242 110H18Q12 110 12 104Z"/></g>';

/** Thrown back: one looks into it from the front. */
const lidOpen =
	gold +
	'<g class="ink"><path class="c2" fill="url(#g-gold)" d="M14 112L26 40Q32 8 66 6H194Q228 8 234 40L246 112Z"/>' +
	'<path fill="#7A3A2A" d="M34 112L44 46Q48 24 72 22H188Q212 24 216 46L226 112Z"/></g>' +
	'<path fill="#A85A38" d="M44 112L53 52Q56 34 76 32H184Q204 34 207 52L216 112Z"/>' +
	'<path fill="#7A3A2A" opacity=".5" d="M49 76H211L212 82H48Z"/>';

/**
 * Drawn around its own origin, so that scaling leaves the centre at x and y.
 */
const coin = (x: number, y: number, size = 1) =>
	`<g transform="translate(${x} ${y}) scale(${size})"><circle class="c1" r="20" fill="#FFC62E"/><circle r="13.500" fill="#F09A1E"/><circle cx=".8" cy=".8" r="12" fill="#FFD95A"/>` +
	'<path fill="#F09A1E" d="M0 -9q8 9 6 14q-2 5 -7 5q-6 -1 -6 -6q0 -5 7 -13Z"/></g>';

/**
 * Later coins cover earlier ones, hence the low front ones come last. The mound's foot at y 116 is
 * below the top of the body's rim, which hides it.
 */
const heap =
	'<g class="ink"><path class="c2" fill="#F0A32E" d="M36 116Q44 78 84 72Q130 52 176 72Q216 78 224 116Z"/>' +
	[
		coin(62, 100),
		coin(98, 84),
		coin(142, 76, 1.1),
		coin(182, 90),
		coin(206, 106, 0.9),
		coin(84, 110, 0.9),
		coin(122, 104),
		coin(160, 108, 0.95),
	].join("") +
	'<path class="c1" fill="#5BD7FF" d="M96 48H124L133 60L110 84L87 60Z"/></g>' +
	'<path fill="#B8F3FF" d="M96 48L101 60H87ZM110 48L101 60H119Z"/><path fill="#2E9DF0" d="M101 60H119L110 84Z"/>' +
	sparkle(176, 58, 0.7) +
	sparkle(58, 72, 0.5) +
	sparkle(146, 42, 0.4);

/** A treasure chest in layers, from back to front. */
export default {
	"chest-lid-open": part(lidOpen),
	"chest-heap": part(heap),
	"chest-body": part(body),
	"chest-lid": part(lid),
	"chest-lock": part(lock),
};
