import { Confetti, Sprite } from "../../engine";
import { type NodeSource, node, use } from "../../engine/prefab";
import { Turning } from "../anim/Turning";
import { ViewAnimFade } from "../anim/ViewAnimFade";
import { INK } from "./colors";
import { kitFrame, type PictureOptions, picture, stretched } from "./pictures";
import { COVER, type Place, placeOf } from "./place";

/** Coloured paper flies up here, once its view is there. */
export function confetti({ delay = 0.2, ...place }: Place & { delay?: number } = {}): NodeSource {
	return node("confetti", placeOf(place), [use(Confetti, { delay })]);
}

/** Falls on the game behind something new, which has the screen to itself. Views listen to its node "background" for taps. */
export function darkness(opacity: number): NodeSource {
	return node(
		"background",
		COVER,
		[use(Sprite, { sizeMode: "custom", spriteFrame: kitFrame("shade") }), use(ViewAnimFade)],
		[stretched("dark", "white", { ...COVER, color: INK, opacity })],
	);
}

/** Beams that turn behind something new. */
export function beams(name: string, { color = "#FFC93C", opacity = 150, ...place }: PictureOptions = {}): NodeSource {
	const source = picture(name, "rays", { ...place, color, opacity });
	return { ...source, components: [...source.components!, use(Turning)] };
}
