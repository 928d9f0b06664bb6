import type { SpriteFrame, Texture } from "../assets/asset";
import { VisualComponent } from "../component";
import { reportError } from "../services";
import { type FramePixels, framePixels } from "./frames";
import type { Edges, Look, Picture } from "./picture";

/** Seconds after which pixels that could not be had are asked for again. */
const NEXT_TRY = 3;

/** Pictures whose failure was told: each of its next tries says the same. */
const told = new WeakSet<Texture>();

/** A component that draws something in its node's space. Several on one node are drawn one above the other. */
export abstract class PictureComponent extends VisualComponent {
	/** Adds what it shows to the picture. Called again after `invalidate`, and when the node's size or colour changed. */
	abstract draw(picture: Picture): void;

	/** Pages on their way that it shows. */
	private missing = 0;

	/** Whether something of its picture is still on its way. */
	get isIncomplete(): boolean {
		return this.missing > 0;
	}

	/** Null as long as there is nothing to show; pixels that nobody has needed before are fetched, and drawn when they come. */
	protected pixelsOf(frame: SpriteFrame | null, look: Look, isTrimmed: boolean): FramePixels | null {
		const texture = frame?.texture;
		if (texture?.isValid && !texture.isReady) this.fetchPixels(texture);
		return framePixels(frame, look, isTrimmed);
	}

	/** Draws the component anew when the texture's pixels are there. */
	protected fetchPixels(texture: Texture): void {
		this.missing++;
		texture
			.fetchPixels()
			.then(
				() => this.invalidate(),
				(error) => {
					this.scheduleOnce(() => this.invalidate(), NEXT_TRY);
					if (told.has(texture)) return;
					told.add(texture);
					reportError(error, `Picture "${texture.url}"`);
				},
			)
			.finally(() => this.missing--);
	}

	/** The node's own rectangle. */
	protected get bounds(): Edges {
		const { width, height, anchorX, anchorY } = this.node;
		return {
			left: -anchorX * width,
			bottom: -anchorY * height,
			right: (1 - anchorX) * width,
			top: (1 - anchorY) * height,
		};
	}
}
