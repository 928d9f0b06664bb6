import type { AudioClip } from "../../engine";

export interface WaitingEffect {
	readonly clip: AudioClip;
	readonly loop: boolean;
}

/** More at once would only be noise. */
const ROOM = 9;

/** The sounds asked for in this frame, each once. */
export class EffectQueue {
	private waiting: WaitingEffect[] = [];

	add(clip: AudioClip, loop: boolean): void {
		if (this.waiting.length < ROOM && !this.waiting.some((effect) => effect.clip === clip)) {
			this.waiting.push({ clip, loop });
		}
	}

	/** Takes one out; the last one gets its place. */
	remove(clip: AudioClip): void {
		const index = this.waiting.findIndex((effect) => effect.clip === clip);
		const last = index >= 0 && this.waiting.pop();
		if (last && index < this.waiting.length) this.waiting[index] = last;
	}

	takeAll(): WaitingEffect[] {
		const effects = this.waiting;
		if (effects.length > 0) this.waiting = [];
		return effects;
	}
}
