import type { AudioClip } from "../../assets/asset";
import { reportError } from "../../services";

/** Seconds in which a part gives way to the next. Both hold the same music there, so that nobody hears it. */
const OVERLAP = 0.02;

/** Plays a tune that is stored in parts, over and over. Only the part that is heard and the next one are ever decoded. */
export class TuneInParts {
	private readonly sources = new Set<AudioBufferSourceNode>();
	private readonly length: number;
	private startedAt = 0;
	private isStopped = false;

	constructor(
		private readonly clip: AudioClip,
		private readonly file: ArrayBuffer,
		private readonly output: AudioNode,
	) {
		this.length = clip.duration / clip.cuts.length;
	}

	/** Begins at a moment of the context's clock, so many seconds into the tune. Settles when the next part is ready, too. */
	async start(at: number, from: number): Promise<void> {
		this.startedAt = at;
		const part = Math.floor(from / this.length);
		const begin = at - (from - part * this.length);
		await this.play(part, begin);
		await this.play(part + 1, begin + this.length);
	}

	stop(at: number): void {
		this.isStopped = true;
		for (const source of this.sources) source.stop(at);
	}

	/** Plays a part whose beginning belongs to that moment, and when it is over, the one after the next. */
	private async play(part: number, begin: number): Promise<void> {
		const { context } = this.output;
		let buffer: AudioBuffer;
		try {
			buffer = await context.decodeAudioData(this.bytesOf(part % this.clip.cuts.length));
		} catch (error) {
			reportError(error, `Part ${part} of ${this.clip.url}`);
			return;
		}
		if (this.isStopped) return;
		const goOn = () => {
			this.sources.delete(source);
			if (!this.isStopped) void this.play(part + 2, begin + 2 * this.length);
		};
		const source = context.createBufferSource();
		source.buffer = buffer;
		// What comes late falls in where the tune has got to.
		const at = Math.max(begin, this.startedAt, context.currentTime);
		const end = begin + this.length;
		if (at >= end) return goOn();
		this.sources.add(source);
		source.onended = goOn;
		source.connect(overlapping(context, at, end)).connect(this.output);
		source.start(at, this.clip.lead + at - begin, end - at + OVERLAP);
	}

	private bytesOf(part: number): ArrayBuffer {
		const { cuts } = this.clip;
		return this.file.slice(cuts[part], cuts[part + 1]);
	}
}

/** Lets what passes through come in at one moment and leave at the other. */
function overlapping(context: BaseAudioContext, from: number, to: number): GainNode {
	const edges = context.createGain();
	edges.gain.setValueAtTime(0, from);
	edges.gain.linearRampToValueAtTime(1, Math.min(from + OVERLAP, to));
	edges.gain.setValueAtTime(1, to);
	edges.gain.linearRampToValueAtTime(0, to + OVERLAP);
	return edges;
}
