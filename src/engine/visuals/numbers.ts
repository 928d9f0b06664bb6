export function clamp(value: number, low: number, high: number): number {
	return Math.max(low, Math.min(high, value));
}

/** The value at a share of the way. */
export function mix(from: number, to: number, share: number): number {
	return from + (to - from) * share;
}
