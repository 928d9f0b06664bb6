/*
 * Composes the pictures of the boons in two families. Most are named icons, alone or with a second
 * one, and a few of these sit on a drum or a handle. The rest are cut stones, which share one
 * shape and differ in three colours and in the icon caught inside.
 */
import { drum, emblem, flatIcon, iconOf, onHandle, sign } from "../../../../../drawing/emblem";

/** A cut stone with something caught inside. */
const stone = (side: string, top: string, dark: string, inside: string, hue = 0) =>
	emblem(
		`<path class="c1" fill="${side}" d="M18 6H46L61 24L32 61L3 24Z"/><path fill="${top}" d="M18 8L23 24H5Z M32 8L23 24H41Z M46 8L41 24H59Z"/><path fill="${dark}" d="M41 25H59L33 58Z"/>${flatIcon(inside, { x: 16, y: 13, size: 32, hue })}`,
	);

/**
 * A stone takes its colours in the order side, top, dark: the body, the three lit facets, then the
 * shaded one at the lower right. The icon is 32 wide and starts at x 16, so its middle is at 32,
 * that of the stone.
 */
export default {
	boon_march: iconOf("trumpet", { with: "musical-notes" }),
	boon_soup: iconOf("pot-of-food"),
	boon_quickstep: iconOf("running-shoe", { with: "dashing-away" }),
	boon_confetti: iconOf("party-popper"),
	boon_crackers: iconOf("firecracker", { with: "collision" }),
	boon_plaster: iconOf("adhesive-bandage", { with: "red-heart" }),
	boon_crowd: iconOf("raising-hands"),
	boon_drumroll: drum(sign("high-voltage")),
	boon_torches: onHandle("fire"),
	boon_stilts: iconOf("jeans", { with: "up-arrow" }),
	boon_tuba: iconOf("saxophone", { with: "speaker-high-volume" }),
	boon_ember: stone("#F0524A", "#FFA88A", "#B02A3C", "fire"),
	boon_moss: stone("#5FC86A", "#B5F09A", "#2E8B4A", "herb"),
	boon_luck: stone("#F0A8E0", "#FFE0F5", "#A878E8", "four-leaf-clover"),
	boon_spite: stone("#A83A5A", "#E0788A", "#6A1E3C", "angry-face"),
	boon_dream: stone("#9A6FE0", "#D8BCFF", "#5E3FA0", "sleeping-face"),
	boon_giant: stone("#FF9A3C", "#FFD08A", "#C8601E", "footprints"),
	boon_copper: stone("#FFD23E", "#FFF0A8", "#D9901E", "coin"),
	boon_hurry: stone("#4A9BF0", "#A8DCFF", "#2A5DBE", "stopwatch"),
	boon_clever: stone("#F2F4FA", "#FFFFFF", "#B0BAD4", "glasses"),
	boon_polish: iconOf("soap", { with: "ring" }),
};
