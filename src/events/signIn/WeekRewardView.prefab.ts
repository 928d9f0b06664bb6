/*
 * Lays out the popup with the presents of seven mornings: two rows of three small cards, and a
 * wide one below for day 7. The function `morning` builds both kinds from a Shape, which holds
 * what differs between them. Child names matter, since WeekRewardItem looks up "content", "bg1",
 * "bg2" and the button's "bg" by name.
 */
import { ButtonAudio, LanguageLabel, UIPrefabs } from "../../core";
import { Button } from "../../engine";
import { at, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { gamePicture, heading, kitFrame, MUTED, type Place, picture, popup, sentence, stretched } from "../../ui/kit";
import { WeekRewardItem } from "./WeekRewardItem";
import { WeekRewardView } from "./WeekRewardView";

const PANEL = { width: 710, height: 976 };
const VIEW = { width: 660, height: 214 };
const GAP = 10;
/**
 * Three cards and two gaps fill the width: (660 - 20) / 3 is about 213.3.
 */
const SMALL = { width: (VIEW.width - 2 * GAP) / 3, height: 208 };
const LARGE = { width: VIEW.width, height: 158 };
const BUTTON = { width: 158, height: 58 };
/** Of the first row. */
const TOP = PANEL.height / 2 - 64 - VIEW.height - 58;

/**
 * What tells a small card from the large one. Its places count from the card's centre.
 */
interface Shape {
	readonly width: number;
	readonly height: number;
	/** Over its ground, and that of its name, while it is still to come. */
	readonly dims: readonly string[];
	/** The ground that these darken. */
	readonly coming: string;
	/** Where things stand on it. */
	readonly title: Place;
	readonly content: Place;
	readonly receive: Place;
}

/**
 * The two dims go to "bg1" and "bg2", in that order.
 */
const small: Shape = {
	...SMALL,
	dims: ["#6F6F6F", "#555555"],
	coming: "row-dusk",
	title: { y: SMALL.height / 2 - 30 },
	content: { y: 14, scale: 0.8 },
	receive: { y: 42 - SMALL.height / 2 },
};
/**
 * A single dim darkens just "bg1", so the ground of the day's name keeps its colour while the
 * present is to come.
 */
const large: Shape = {
	...LARGE,
	dims: ["#90391A"],
	coming: "row",
	title: { x: 92 - LARGE.width / 2, y: 0 },
	content: { x: -24, y: 2, scale: 1.25 },
	receive: { x: LARGE.width / 2 - 108 },
};

/**
 * Later children lie over earlier ones: the rays belong between the ground and the items, and
 * "taken" stays last to cover the card. The rays share the place of the content, but their own
 * scale must follow the spread, or 0.8 or 1.25 would win. Rays and "taken" start hidden, until
 * WeekRewardItem shows the state of its day.
 */
function morning(
	day: number,
	{ width, height, dims, coming, title, content, receive }: Shape,
	place: Place,
): NodeSource {
	const size = { width, height };
	return node(
		`day${day}`,
		{ ...place, ...size },
		[
			use(WeekRewardItem, {
				curDay: day,
				dims,
				maskNode: at("./taken"),
				receiveBtn: at("./receive"),
				receiveLabel: at("./receive/label", LanguageLabel),
				rays: at("./rays"),
				waitingFrame: kitFrame("row-own"),
				comingFrame: kitFrame(coming),
			}),
		],
		[
			stretched("bg1", "row", size),
			picture("rays", "rays", { ...content, scale: 0.62, color: "#FFB52E", opacity: 150, active: false }),
			stretched("bg2", "tag", { ...title, width: 116, height: 38, color: "#8A5BE8" }, [
				heading("text", { lang: `day_${day}`, size: 25, box: [100, 32] }),
			]),
			node("content", { ...content }),
			node(
				"receive",
				{ ...receive, ...BUTTON },
				[use(Button, { transition: "none" }), use(ButtonAudio)],
				[
					stretched("bg", "button-green", BUTTON),
					heading("label", { lang: "sign_claim", size: 27, y: 4, box: [BUTTON.width - 30, 38] }),
				],
			),
			node(
				"taken",
				{ active: false },
				[],
				[
					stretched("veil", "veil", { ...size, color: "#FFF1D6", opacity: 130 }),
					picture("done", "done", { x: width / 2 - 26, y: height / 2 - 26, scale: 1.2 }),
				],
			),
		],
	);
}

const days = [1, 2, 3, 4, 5, 6].map((day) => {
	// Day 5 gets column 1 and row 1, so its x is 0 and its y is 152 - 104 - 218 = -170.
	const column = (day - 1) % 3;
	const row = Math.floor((day - 1) / 3);
	return morning(day, small, {
		x: (column - 1) * (SMALL.width + GAP),
		y: TOP - SMALL.height / 2 - row * (SMALL.height + GAP),
	});
});

/**
 * Day 7 is centred at 152 - 436 - 79 = -363. Its upper edge at -284 leaves the usual gap of 10
 * below the second row, which ends at -274.
 */
export default prefab(
	"Game",
	UIPrefabs.WeekRewardView.url,
	popup(
		"WeekRewardView",
		{ ...PANEL, title: "sign_title" },
		[use(WeekRewardView)],
		[
			gamePicture("view", "UI/Images/Days/mornings", { y: PANEL.height / 2 - 60 - VIEW.height / 2 }),
			sentence("hint", { y: TOP + 24, lang: "sign_hint", size: 25, color: MUTED, box: [VIEW.width, 36] }),
			...days,
			morning(7, large, { y: TOP - 2 * (SMALL.height + GAP) - LARGE.height / 2 }),
		],
	),
);
