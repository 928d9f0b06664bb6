import type { NodeSource } from "../../engine/prefab";
import { heading, INK, icon, type Place, stretched, videoButton } from "../../ui/kit";

interface DailyVideoOptions extends Place {
	width: number;
	reward: string;
	/** Where the tag stands; at the button's lower right corner without it. */
	tagAt?: Place;
}

/** A button for videos that pay some times a day: how many are left, and on a "tag" what each brings. */
export function dailyVideoButton(name: string, options: DailyVideoOptions): NodeSource {
	const { reward, width, tagAt = { x: width / 2 - 34, y: -34 }, ...place } = options;
	const source = videoButton(name, { ...place, width, size: "small", text: "2/2" });
	const tag = stretched("tag", "tag", { ...tagAt, width: 88, height: 34, color: INK }, [
		icon("icon", reward, { x: -24, size: 30 }),
		heading("count", { x: 14, size: 20, box: [50, 28] }),
	]);
	return { ...source, children: [...source.children!, tag] };
}
