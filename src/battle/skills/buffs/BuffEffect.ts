import { Component } from "../../../engine";
import { field, type Hero } from "../../fighters";

/** The base of what is seen around the hero while a buff lasts: it opens, stays, and closes. */
export abstract class BuffEffect extends Component {
	private onComplete: (() => void) | null = null;

	getOwner(): Hero {
		return field().hero!;
	}

	init(): void {
		this.onInit();
	}

	/** Shows until it is closed; then tells when nothing is left to see. */
	play(onComplete: () => void): void {
		this.onComplete = onComplete;
		this.onPlay();
	}

	close(): void {
		this.onClose(() => this.onComplete?.());
	}

	/** Breaks off. Nobody is told. */
	clear(): void {
		this.onComplete = null;
		this.onClear();
	}

	protected abstract onInit(): void;
	protected abstract onPlay(): void;
	/** Begins to close, and says when that is done. */
	protected abstract onClose(end: () => void): void;
	protected abstract onClear(): void;
}
