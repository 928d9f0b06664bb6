interface PictureOptions {
	/** Borders that keep their size when the picture is stretched: top, right, bottom, left. */
	slice?: readonly [number, number, number, number];
	/** Sides at which the drawing runs on beyond the edge. */
	bleed?: string;
	/** Room around the picture for lines and lights that reach further; it doesn't count as its size. */
	margin?: number;
	/** Painted on a page with others that say the same, apart from the rest of the folder. */
	page?: string;
	/** Pixels for each design pixel, 2 unless said: large soft pictures take fewer. */
	density?: number;
}

/** A drawing of a size in design pixels. The build adds the filters behind the classes `c1` to `c3`, `s2`, `ink` and `ink2`. */
export function picture(width: number, height: number, drawing: string, options: PictureOptions = {}): string {
	const { slice, bleed, page, density, margin = bleed ? 0 : 16 } = options;
	const attributes = [
		`viewBox="${-margin} ${-margin} ${width + 2 * margin} ${height + 2 * margin}"`,
		`data-box="0 0 ${width} ${height}"`,
		slice && `data-slice="${slice}"`,
		bleed && `data-bleed="${bleed}"`,
		page && `data-page="${page}"`,
		density && `data-density="${density}"`,
	];
	return `<svg xmlns="http://www.w3.org/2000/svg" ${attributes.filter(Boolean).join(" ")}>${drawing}</svg>`;
}

/** Paints finished pictures on a page of their own, apart from the rest of their folder. */
export function onPage(page: string, pictures: Readonly<Record<string, string>>): Record<string, string> {
	return Object.fromEntries(
		Object.entries(pictures).map(([name, svg]) => [name, svg.replace("<svg", `<svg data-page="${page}"`)]),
	);
}

/** A rounded box. */
export function box(
	x: number,
	y: number,
	width: number,
	height: number,
	round: number,
	fill: string,
	opacity = 1,
): string {
	const see = opacity < 1 ? ` opacity="${opacity}"` : "";
	return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${fill}"${see}/>`;
}

/** Stops from top to bottom; fill with `url(#g-name)`. */
export function gradient(name: string, ...stops: readonly string[]): string {
	const marks = stops.map((color, i) => `<stop offset="${i / (stops.length - 1)}" stop-color="${color}"/>`);
	return `<linearGradient id="g-${name}" x1="0" y1="0" x2="0" y2="1">${marks.join("")}</linearGradient>`;
}

/** Light in the middle, darker around. */
export function glow(
	name: string,
	...stops: readonly (readonly [offset: number, color: string, opacity?: number])[]
): string {
	const marks = stops.map(
		([offset, color, opacity = 1]) => `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`,
	);
	return `<radialGradient id="g-${name}">${marks.join("")}</radialGradient>`;
}
