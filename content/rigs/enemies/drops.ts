import { blob } from "../bodies/blob";
import type { Figure } from "../kit/figure";
import { line, place } from "../kit/shapes";
import { toppers } from "../parts/toppers";

/** Soft ones. */
export const drops: Record<string, Figure> = {
	dripling: blob({
		colors: { wax: "#A5F7C2 #35C79A", melt: "#E2FFEC", cheek: "#1FA888", fire: "#E9FDFF #5FDCFF@.6 #3B9BF5" },
		topper: toppers.wick,
	}),
	crowndrip: blob({
		colors: {
			wax: "#A5F7C2 #1FA88E",
			melt: "#E2FFEC",
			cheek: "#178070",
			fire: "#E9FDFF #5FDCFF@.6 #3B9BF5",
		},
		topper: place(-4, -46, 0, toppers.wick) + place(0, -8, 0, toppers.crown),
		face: { over: line("$ink", 6, "M46 98L72 106M92 111L122 104") },
		scale: 0.85,
	}),
	mudlop: blob({
		colors: { wax: "#C99A6E #8A5A44", melt: "#E2BC8C", cheek: "#6E4233", shell: "#FFC9A0 #E0785A" },
		topper: toppers.shell,
		face: { mouth: { at: [82, 143], size: 11, kind: "sulk" } },
		height: 22,
	}),
	frostdrip: blob({
		colors: { wax: "#CDF3FF #5AA8F0", melt: "#FFFFFF", cheek: "#3F86D8", ice: "#F2FDFF #8FD0F8" },
		topper: toppers.icicle,
		soft: 0.6,
		face: { mouth: { at: [82, 143], size: 11, kind: "flat" }, over: line("$ink", 5.5, "M48 98L72 105M94 110L120 104") },
	}),
	emberdrip: blob({
		colors: { wax: "#FFE06A #F2602E", melt: "#8A4A5E #5E3048", cheek: "#C9304A" },
		topper: toppers.ember,
		attack: "spit",
		face: { over: line("$ink", 6, "M46 100L72 107M92 112L122 105") },
	}),
};
