import { flat, large, line, oval, small } from "../rigs/kit/shapes";
import { blast, blastPictures } from "./kit/blast";
import type { Effect } from "./kit/effect";
import { moved } from "./kit/pieces";

/** What the flyer has brought along. It falls the way it points, which is to the right. */
export default {
	pictures: {
		...blastPictures,
		egg: {
			drawing:
				small("$fin", "M-28 -6L-54 -26L-44 0L-54 26L-28 6Z") +
				large("$shell", "M-34 0C-34 -26 10 -30 34 -12C44 -4 44 4 34 12C10 30 -34 26 -34 0Z") +
				small("$gold", "M-18 -21C-14 -8 -14 8 -18 21L-6 24C0 8 0 -8 -6 -24Z") +
				flat("#FFFFFF", oval(12, -11, 9, 4), 0.85),
			line: 4,
			scale: 0.9,
			colors: { shell: "#FF8A7A #D83A5A", fin: "#8FA8E8" },
		},
		whistle: line("#FFFFFF", 5, "M-40 0H0", 0.9),
	},
	clips: {
		zarn_flyzidan: {
			length: 0.2,
			loops: true,
			pieces: [
				...[-14, 14].map((y, i) =>
					moved("whistle", [
						{ at: 0, x: -54, y, size: [i ? 0.6 : 1.1, 1] },
						{ at: 0.1, x: -60, y, size: [i ? 1.1 : 0.6, 1] },
						{ at: 0.2, x: -54, y, size: [i ? 0.6 : 1.1, 1] },
					]),
				),
				moved("egg", [
					{ at: 0, angle: -5 },
					{ at: 0.1, angle: 5, ease: "inOut" },
					{ at: 0.2, angle: -5, ease: "inOut" },
				]),
			],
		},
		explosion3: { length: 0.46, pieces: blast(0.86, { length: 0.46, y: -20 }) },
	},
} satisfies Effect;
