import * as engine from "..";
import { startBrowserEngine } from ".";

const SIZE = 100;

/** For tests in a browser: a canvas whose pixels can be asked for, and squares of red, green, blue and grey to put on it. */
class Easel {
	readonly engine = engine;
	readonly canvasNode = new engine.Node("Canvas");
	frame!: engine.SpriteFrame;
	private gl!: WebGL2RenderingContext;

	async open(): Promise<void> {
		const canvas = document.createElement("canvas");
		canvas.style.cssText = `display:block;width:${SIZE}px;height:${SIZE}px`;
		document.body.append(canvas);
		await startBrowserEngine({ canvas });
		this.gl = canvas.getContext("webgl2")!;
		engine.loop.pause();
		this.frame = await this.loadSquare("#FFFFFF");
		const scene = new engine.Scene("Easel");
		scene.addChild(this.canvasNode);
		engine.director.runScene(scene, true);
	}

	/** Loads a picture of one colour, as a file. */
	loadSquare(color: string): Promise<engine.SpriteFrame> {
		const canvas = document.createElement("canvas");
		canvas.width = canvas.height = 8;
		const context = canvas.getContext("2d")!;
		context.fillStyle = color;
		context.fillRect(0, 0, 8, 8);
		return new Promise((resolve, reject) => {
			engine.assets.loadRemote(canvas.toDataURL(), engine.SpriteFrame, (error, frame) =>
				frame ? resolve(frame) : reject(error),
			);
		});
	}

	/** A square, 750 / 100 design pixels of which are one pixel of the canvas. */
	square(parent: engine.Node, color: string, x: number, y: number, size: number): engine.Node {
		const node = new engine.Node(color);
		node.color = color;
		node.setPosition(x, y);
		const sprite = node.addComponent(engine.Sprite);
		sprite.sizeMode = "custom";
		sprite.spriteFrame = this.frame;
		node.setContentSize(size, size);
		parent.addChild(node);
		return node;
	}

	/** The address of a sound file without a sound. */
	silence(seconds: number): string {
		const rate = 8000;
		const length = Math.round(rate * seconds);
		const file = new DataView(new ArrayBuffer(44 + length));
		const write = (at: number, text: string) => {
			for (let i = 0; i < text.length; i++) file.setUint8(at + i, text.charCodeAt(i));
		};
		write(0, "RIFF");
		file.setUint32(4, 36 + length, true);
		write(8, "WAVEfmt ");
		for (const [at, value] of [
			[16, 16],
			[24, rate],
			[28, rate],
			[40, length],
		] as const)
			file.setUint32(at, value, true);
		for (const [at, value] of [
			[20, 1],
			[22, 1],
			[32, 1],
			[34, 8],
		] as const)
			file.setUint16(at, value, true);
		write(36, "data");
		for (let i = 44; i < file.byteLength; i++) file.setUint8(i, 128);
		return URL.createObjectURL(new Blob([file], { type: "audio/wav" }));
	}

	/** Draws a frame and answers the colours at points given from the middle, in design pixels. */
	look(...points: [x: number, y: number][]): string[] {
		engine.loop.resume();
		engine.loop.step(1 / 60);
		engine.loop.pause();
		const { gl } = this;
		const scale = SIZE / engine.view.designSize.width;
		return points.map(([x, y]) => {
			const pixel = new Uint8Array(4);
			gl.readPixels(SIZE / 2 + x * scale, SIZE / 2 + y * scale, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
			return [...pixel].map((value) => value.toString(16).padStart(2, "0")).join("");
		});
	}
}

declare global {
	var easel: Easel;
}

globalThis.easel = new Easel();
