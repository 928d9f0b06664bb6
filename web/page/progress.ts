const TICK = 100;
const DURATION = 2000;

let progress = 0;
let timer: ReturnType<typeof setInterval> | 0 = 0;

/** Eases the host's loading bar to `target` (0 to 100) within two seconds; a later call goes on from the value reached. */
export function tweenTo(target: number): void {
	const step = ((target - progress) / DURATION) * TICK;
	let elapsed = 0;
	stopProgress();
	timer = setInterval(() => {
		elapsed += TICK;
		progress += step;
		globalThis.VxSdk?.setLoadingProgress(progress);
		if (elapsed >= DURATION) stopProgress();
	}, TICK);
}

/** Leaves the host's loading bar where it is. */
export function stopProgress(): void {
	if (timer) clearInterval(timer);
	timer = 0;
}
