import { Confetti } from "../../engine";
import { type NodeSource, node, use } from "../../engine/prefab";
import { Turning } from "../anim/Turning";
import { type PictureOptions, picture } from "./pictures";
import { type Place, placeOf } from "./place";

/** Coloured paper flies up here, once its view is there. */
export function confetti({ delay = 0.2, ...place }: Place & { delay?: number } = {}): NodeSource {
	return node("confetti", placeOf(place), [use(Confetti, { delay })]);
}

/** Beams that turn behind something new. */
export function beams(name: string, { color = "#FFC93C", opacity = 150, ...place }: PictureOptions = {}): NodeSource {
	const source = picture(name, "rays", { ...place, color, opacity });
	return { ...source, components: [...source.components!, use(Turning)] };
}
