/** Whether a clock has come to a moment. Sums of frame times miss round numbers by a hair, which must not cost a frame. */
export function isReached(time: number, goal: number): boolean {
	return time > goal - 1e-6;
}
