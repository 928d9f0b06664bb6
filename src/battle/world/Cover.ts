import { type Node, type Tween, tween } from "../../engine";

const SECONDS = 0.2;

/** The black sheet behind which the field is rebuilt. */
export class Cover {
	private running: Tween | null = null;

	constructor(private readonly node: Node) {}

	/** Covers the field without a fade. */
	shut(): void {
		this.halt();
		this.node.opacity = 255;
	}

	/**
	 * Settles at the end, or when another fade takes over. Never when the field has gone meanwhile, as in a game that restarts:
	 * nobody needs what would be built on it.
	 */
	async fade(opacity: 0 | 255): Promise<void> {
		this.halt();
		if (this.node.opacity === opacity) return;
		this.running = tween(this.node).to(SECONDS, { opacity });
		await this.running.start();
		if (!this.node.isValid) await new Promise(() => {});
	}

	private halt(): void {
		this.running?.stop();
		this.running = null;
	}
}
