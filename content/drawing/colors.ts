export const INK = "#3B1F4A";

/** Face above and below, and the lip under it. */
export const BUTTONS = {
	green: ["#8BEA5A", "#4FC23A", "#2E8B33"],
	yellow: ["#FFE45C", "#FFB52E", "#D97A1E"],
	blue: ["#7CCBFF", "#3F8FF0", "#2A5DBE"],
	red: ["#FF8E86", "#F04A5C", "#B02A4C"],
	purple: ["#C79BFF", "#8A5BE8", "#5B36AE"],
	pink: ["#FFB0D4", "#F4609E", "#B8387A"],
	grey: ["#DDE0EE", "#AEB4CE", "#7C83A6"],
} as const;

/** From common to exotic: frame above and below, window inside and outside. */
export const QUALITIES = [
	{ frame: ["#C6CCDD", "#8890AD"], window: ["#EEF1F8", "#B9C1D8"] },
	{ frame: ["#8FE36A", "#3FA847"], window: ["#E4FBCF", "#9ADF86"] },
	{ frame: ["#6CC6FF", "#2C7BE0"], window: ["#D7F1FF", "#84C6F8"] },
	{ frame: ["#CE93FF", "#8741DA"], window: ["#F0DEFF", "#BE95F2"] },
	{ frame: ["#FFC44A", "#EB7E1C"], window: ["#FFF0C4", "#FFC25A"] },
	{ frame: ["#6FF0C0", "#1FA67C"], window: ["#DFFFF2", "#8FE6C6"] },
	{ frame: ["#FFE36A", "#FF8A3C", "#EE3A24", "#C00A2A"], window: ["#FFF3CC", "#FFB08A"] },
] as const;
