import { Resvg } from "@resvg/resvg-js";

export interface Box {
	readonly x: number;
	readonly y: number;
	readonly width: number;
	readonly height: number;
}

/** How much room a drawing takes, without lines and lights that filters add. */
export function boxOf(drawing: string): Box {
	const shapes = drawing.replace(/ class="[^"]*"/g, "");
	const box = new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${shapes}</svg>`).getBBox();
	if (!box) throw new Error("There is nothing to measure");
	return { x: box.x, y: box.y, width: box.width, height: box.height };
}
