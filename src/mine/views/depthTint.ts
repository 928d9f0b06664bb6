/** So many metres look alike. */
const ZONE = 500;
/** Laid over stones and walls: sand, ice, moss, amethyst, embers, and round again. */
const TINTS = ["#FFFFFF", "#B9D4FF", "#C2EDB4", "#DFBDFF", "#FFC3A6"];

/** What the mine is made of changes on the way down. */
export function depthTint(depth: number): string {
	return TINTS[Math.floor(Math.max(0, depth) / ZONE) % TINTS.length]!;
}
