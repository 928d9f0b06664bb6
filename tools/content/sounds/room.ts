/** Delays in samples at 44100 Hz; none a multiple of another, so that no tone is favoured. */
const ECHOES = [1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617];
const BLURS = [556, 441, 341, 225];
/** The other channel hears the room from a little further. */
const SPREAD = 23;
const LIVENESS = 0.8;
const DAMPING = 0.35;
/** Beside the sound itself. More, and the walls decide which notes are loud. */
const LOUDNESS = 0.03;

/** A small hall: echoes that come back softer and duller, blurred into one another. */
export class Room {
	constructor(private readonly sampleRate: number) {}

	/** Adds what comes back from the walls. */
	fill(channels: Float32Array[], amount: number): void {
		const sources = channels.map((channel) => channel.slice());
		channels.forEach((channel, index) => {
			const delays = (list: readonly number[]) =>
				list.map((delay) => Math.round(((delay + index * SPREAD) * this.sampleRate) / 44100));
			const echoes = delays(ECHOES).map((delay) => new Echo(delay));
			const blurs = delays(BLURS).map((delay) => new Blur(delay));
			for (let i = 0; i < channel.length; i++) {
				const heard = sources.reduce((sum, source) => sum + source[i], 0) / sources.length;
				let back = 0;
				for (const echo of echoes) back += echo.step(heard);
				for (const blur of blurs) back = blur.step(back);
				channel[i] += back * amount * LOUDNESS;
			}
		});
	}
}

class Echo {
	private readonly line: Float32Array;
	private at = 0;
	private dull = 0;

	constructor(delay: number) {
		this.line = new Float32Array(delay);
	}

	step(sample: number): number {
		const back = this.line[this.at];
		this.dull = back * (1 - DAMPING) + this.dull * DAMPING;
		this.line[this.at] = sample + this.dull * LIVENESS;
		this.at = (this.at + 1) % this.line.length;
		return back;
	}
}

class Blur {
	private readonly line: Float32Array;
	private at = 0;

	constructor(delay: number) {
		this.line = new Float32Array(delay);
	}

	step(sample: number): number {
		const back = this.line[this.at];
		this.line[this.at] = sample + back * 0.5;
		this.at = (this.at + 1) % this.line.length;
		return back - sample;
	}
}
