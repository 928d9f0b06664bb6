import { picture } from "./picture";

/** What flies through a fight is drawn in the units of the figures, flying to the right, its middle at 0, 0. */
const SCALE = 0.72;

export function shot(width: number, height: number, drawing: string): string {
	const [w, h] = [Math.round(width * SCALE), Math.round(height * SCALE)];
	return picture(w, h, `<g transform="translate(${w / 2} ${h / 2}) scale(${SCALE})">${drawing}</g>`);
}

/** A solid thing, with the ink line around it. */
export const thing = (width: number, height: number, drawing: string): string =>
	shot(width, height, `<g class="ink">${drawing}</g>`);

/** A streak of light that fades out behind; its wide end is at x. */
export function wake(x: number, length: number, width: number, color: string, name = "wake", opacity = 0.85): string {
	const half = width / 2;
	return (
		`<linearGradient id="g-${name}" x1="0" x2="1" y1="0" y2="0"><stop offset="0" stop-color="${color}" stop-opacity="0"/><stop offset="1" stop-color="${color}" stop-opacity="${opacity}"/></linearGradient>` +
		`<path fill="url(#g-${name})" d="M${x - length} 0Q${x - length * 0.4} ${-half * 0.9} ${x} ${-half}V${half}Q${x - length * 0.4} ${half * 0.9} ${x - length} 0Z"/>`
	);
}

/** Light that is brightest in its middle. */
export function halo(x: number, y: number, r: number, color: string, name = "halo", core = "#FFFFFF"): string {
	return (
		`<radialGradient id="g-${name}"><stop offset="0" stop-color="${core}"/><stop offset=".45" stop-color="${color}" stop-opacity=".8"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>` +
		`<circle cx="${x}" cy="${y}" r="${r}" fill="url(#g-${name})"/>`
	);
}
