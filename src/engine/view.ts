import { EngineEvent, globalEvents } from "./events";
import type { Size } from "./geometry";
import type { Node } from "./node";

/** How far the edges of the screen are covered by the device, in design pixels. */
export interface Insets {
	top: number;
	bottom: number;
	left: number;
	right: number;
}

/** The window onto the game. It always shows the design's full width; its height follows from the frame's shape. */
class View {
	readonly designSize: Readonly<Size> = { width: 750, height: 1334 };
	private frame: Readonly<Size> = this.designSize;
	private insets: Readonly<Insets> = { top: 0, bottom: 0, left: 0, right: 0 };
	private canvas: Node | null = null;

	/** The size of the frame in the page's own pixels. */
	get frameSize(): Readonly<Size> {
		return this.frame;
	}

	/** What is seen, in design pixels. */
	get visibleSize(): Readonly<Size> {
		return { width: this.designSize.width, height: (this.designSize.width * this.frame.height) / this.frame.width };
	}

	get safeArea(): Readonly<Insets> {
		return this.insets;
	}

	/** Called by the page; emits "view-resized" on the global events. */
	resize(frameSize: Size, safeArea: Insets = this.insets): void {
		if (frameSize.width <= 0 || frameSize.height <= 0) return;
		this.frame = { ...frameSize };
		this.insets = { ...safeArea };
		this.attach(this.canvas);
		globalEvents.emit(EngineEvent.ViewResized);
	}

	/** @internal Keeps the running scene's "Canvas" as large as what is seen. */
	attach(canvas: Node | null): void {
		this.canvas = canvas;
		const { width, height } = this.visibleSize;
		canvas?.setContentSize(width, height);
	}
}

export const view = new View();
