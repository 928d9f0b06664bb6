/*
 * Maps the names of items, and of some other signs such as relic types and letters, to their
 * pictures. Most are composed by the helpers from drawing/emblem, out of named icons, things or
 * paths given here. The small functions before the export cover families that share a shape, such
 * as coins, keys and boxes, and take only what differs: colours, mark, hue or size.
 */
import { emblem, flatIcon, iconOf, onHandle, ownSign, thing } from "../../../../../../drawing/emblem";
import { ICONS } from "../../../../../../drawing/icons";
import { LETTER, OPEN_LETTER } from "../../../../../../drawing/letters";
import { onPage, picture } from "../../../../../../drawing/picture";
import { THINGS } from "../../../../../../drawing/things";

/**
 * Goes straight to picture and so adds the ink group itself. The parameter's type lets only names
 * that ICONS has compile.
 */
const ours = (name: keyof typeof ICONS) => picture(64, 64, `<g class="ink">${ICONS[name]}</g>`);

/** A round coin with something stamped on it. */
const coin = (metal: string, shade: string, light: string, stamp: string, hue = 0) =>
	emblem(
		`<circle class="c1" cx="32" cy="32" r="28" fill="${metal}"/><circle cx="32" cy="32" r="20" fill="${shade}"/><circle cx="33" cy="33" r="18.500" fill="${light}"/>${flatIcon(stamp, { x: 16, y: 16, size: 32, hue })}`,
	);

/**
 * The shaft is painted first, and the round head covers its upper end. The mark is 28 wide and
 * begins at 29 and 7, so its centre is 43 and 21, that of the head.
 */
const key = (metal: string, mark: string, hue = 0) =>
	emblem(
		`<path class="c1" fill="${metal}" d="M30 27L37 34L18 53L23 58L18 63L13 58L9 62L3 56Z"/><circle class="c1" cx="43" cy="21" r="19" fill="${metal}"/>${flatIcon(mark, { x: 29, y: 7, size: 28, hue })}`,
	);

/**
 * Returns a plain string, not an emblem, because item_cube lays sparkles over it within the same
 * emblem. The first path is the whole outline; top and dark cover two of its faces, and what stays
 * visible of side is the left one.
 */
const cube = (side: string, top: string, dark: string) =>
	`<path class="c1" fill="${side}" d="M32 6L58 19V46L32 60L6 46V19Z"/><path fill="${top}" d="M32 8L56 20L32 32L8 20Z"/><path fill="${dark}" d="M32 33L56 21V45L32 58Z"/>`;

/**
 * Centred in width and set on the lower edge, so that boxes of different sizes stand on the same
 * ground. Size 48 gives x 8 and y 16, size 56 gives 4 and 8, and size 64 fills the field from 0
 * and 0.
 */
const box = (hue: number, size: number) =>
	emblem(flatIcon("wrapped-gift", { hue, size, x: 32 - size / 2, y: 64 - size }));

/**
 * Coin, diamond and token are put on the main screen's page; the other entries name no page here.
 * Later keys win over the spread, so none of these three names may be used again below. The purse
 * is 56 wide and begins at -2, which keeps 10 units free at the right and the bottom beside its
 * coin sign.
 */
export default {
	...onPage("main", {
		item_coin: ours("coin"),
		item_diamond: ours("gem"),
		item_token: emblem(
			'<circle class="c1" cx="32" cy="32" r="30" fill="#B9C4DC"/><circle cx="32" cy="32" r="25" fill="#E9F1FC"/>',
			...THINGS.horse,
		),
	}),
	item_money: thing("banknote"),
	item_shard: emblem(
		'<path class="c1" fill="#9FE8FF" d="M34 2L52 22L44 58L24 62L12 34Z"/><path fill="#E9FBFF" d="M34 6L40 26L26 58L15 34Z"/><path fill="#5BB8F0" d="M40 26L50 23L43 56L28 58Z"/>',
	),
	item_gatekey: key("#E8B45A", "bell"),
	item_piggykey: key("#FFC62E", "pig-nose"),
	item_hollowkey: key("#A9B0C8", "gem-stone", 60),
	item_forgekey: key("#6A5A78", "fire"),
	item_baton: onHandle("ribbon", {}, "#E5546A"),
	item_keyring: iconOf("old-key", { with: "key" }),
	item_idea: iconOf("light-bulb"),
	item_quirk: thing("pinch"),
	item_fork: thing("dowsingFork"),
	item_tincture: thing("flask"),
	item_shavings: thing("curls"),
	item_ticket: iconOf("admission-tickets"),
	item_cogs: iconOf("gear", { hue: 160, with: "nut-and-bolt" }),
	item_wildidea: iconOf("light-bulb", { hue: 220, with: "high-voltage" }),
	item_spore: iconOf("full-moon", { with: "seedling" }),
	item_video: iconOf("clapper-board"),
	item_cube: emblem(cube("#FFC45A", "#FFE7A8", "#EB9A2E"), flatIcon("sparkles", { x: 18, y: 22, size: 28 })),
	item_pickaxe: iconOf("pick"),
	item_drill: thing("corkscrew"),
	item_firecracker: iconOf("firecracker"),
	item_applause: iconOf("clapping-hands"),
	item_rosette: iconOf("rosette"),
	item_stamp: iconOf("ticket", { hue: 230, with: "red-paper-lantern" }),
	item_box: box(190, 48),
	item_bigbox: box(260, 56),
	item_hugebox: box(0, 64),
	item_penny: coin("#D9813F", "#9A552A", "#EFA56A", "butterfly", 60),
	item_shilling: coin("#C9D6EC", "#8C9AC0", "#E9F1FC", "deer"),
	item_crown: coin("#9A6FE0", "#5E3FA0", "#C9A8F8", "crescent-moon"),
	item_deed: iconOf("scroll", { with: "house" }),
	item_purse: emblem(flatIcon("purse", { hue: 30, x: -2, y: -2, size: 56 }), ownSign("coin")),
	item_sack: thing("sack"),
	item_barrow: thing("barrow"),
	item_satchel: thing("satchel", "coin"),
	item_strongbox: thing("strongbox", "coin"),
	item_coach: thing("coach", "coin"),

	forest: emblem('<path class="c1" fill="#FFFFFF" d="M32 3L50 26H42L56 46H38V60H26V46H8L22 26H14Z"/>'),
	waters: emblem(
		'<path class="c1" fill="#FFFFFF" d="M32 3C40 18 54 28 54 42C54 54 44 61 32 61C20 61 10 54 10 42C10 28 24 18 32 3Z"/>',
	),
	sky: emblem(
		'<path class="c1" fill="#FFFFFF" d="M17 52C2 52 0 34 13 31C12 14 34 9 40 22C54 18 62 30 56 39C62 46 56 52 48 52Z"/>',
	),
	mountain: emblem('<path class="c1" fill="#FFFFFF" d="M25 10L36 28L42 20L62 56H2Z"/>'),
	relic_type_1: iconOf("fire", { with: "brick" }),
	relic_type_2: iconOf("potted-plant"),
	relic_type_3: iconOf("hammer-and-wrench"),
	relic_type_4: iconOf("bell", { with: "church" }),
	relic_type_5: iconOf("door", { with: "red-paper-lantern" }),
	relic_type_6: iconOf("telescope"),
	relic_type_7: iconOf("chair", { with: "crown" }),
	teasureAdd: picture(
		64,
		64,
		'<rect x="5" y="5" width="54" height="54" rx="12" fill="none" stroke="#E9C998" stroke-width="5" stroke-dasharray="11 9"/><path fill="#E9C998" d="M28 18h8v10h10v8H36v10h-8V36H18v-8h10Z"/>',
	),
	box004: iconOf("package", { with: "wrapped-gift" }),
	letter: emblem(LETTER),
	letter_open: emblem(OPEN_LETTER),
};
