import { Container, ImageSource, Sprite as PixiSprite, Texture as PixiTexture, WebGLRenderer } from "pixi.js";
import { director, loop, Node, Scene, Sprite, SpriteFrame, Texture } from "../../src/engine";
import { startBrowserEngine } from "../../src/engine/browser";

const NODES = 1000;
const MOVING = 300;
const GROUP = 10;
const ROUNDS = 200;
/** Measured together: the clock steps by more than one of them takes. The graphics card would hold up more of them. */
const FRAMES = 10;
/** Small, because only the work of the script is measured: a machine without a graphics card must keep up. */
const WIDTH = 30;
const HEIGHT = 53;

/** Milliseconds of script per frame. */
export interface RuntimeCost {
	bare: number;
	engine: number;
}

type Frame = (time: number) => void;

function newCanvas(): HTMLCanvasElement {
	const canvas = document.createElement("canvas");
	canvas.style.cssText = `width:${WIDTH}px;height:${HEIGHT}px`;
	document.body.append(canvas);
	return canvas;
}

/** Four coloured squares on one page. */
function drawPage(): HTMLCanvasElement {
	const page = document.createElement("canvas");
	page.width = page.height = 64;
	const context = page.getContext("2d")!;
	["#F4572E", "#4A7DF0", "#FFCB3D", "#4FC23A"].forEach((color, i) => {
		context.fillStyle = color;
		context.fillRect((i % 2) * 32, Math.floor(i / 2) * 32, 32, 32);
	});
	return page;
}

const restingX = (i: number) => ((i % 25) - 12) * 29;
const restingY = (i: number) => (Math.floor(i / 25) - 20) * 31;
const swing = (i: number, time: number) => Math.sin(time + i) * 12;

async function bareFrames(page: HTMLCanvasElement): Promise<Frame> {
	const renderer = new WebGLRenderer();
	await renderer.init({ canvas: newCanvas(), width: WIDTH, height: HEIGHT, manageImports: false });
	const stage = new Container();
	stage.position.set(WIDTH / 2, HEIGHT / 2);
	stage.scale.set(WIDTH / 750);
	const texture = new PixiTexture({ source: new ImageSource({ resource: page }) });
	const sprites = Array.from({ length: NODES }, (_, i) => {
		const sprite = new PixiSprite({ texture, anchor: 0.5 });
		sprite.position.set(restingX(i), -restingY(i));
		stage.addChild(sprite);
		return sprite;
	});
	return (time) => {
		for (let i = 0; i < MOVING; i++) sprites[i]!.position.set(restingX(i) + swing(i, time), -restingY(i));
		renderer.render({ container: stage });
	};
}

async function engineFrames(page: HTMLCanvasElement): Promise<Frame> {
	await startBrowserEngine({ canvas: newCanvas() });
	loop.pause();
	const image = { texture: new PixiTexture({ source: new ImageSource({ resource: page }) }) };
	const spriteFrame = SpriteFrame.ofTexture(new Texture("page", page.width, page.height, image));
	const canvas = new Node("Canvas");
	const nodes: Node[] = [];
	for (let i = 0; i < NODES; i++) {
		const node = new Node();
		const parent = i % GROUP === 0 ? canvas : nodes[i - (i % GROUP)]!;
		node.setPosition(restingX(i) - parent.x, restingY(i) - parent.y);
		node.addComponent(Sprite).spriteFrame = spriteFrame;
		parent.addChild(node);
		nodes.push(node);
	}
	const scene = new Scene("Bench");
	scene.addChild(canvas);
	director.runScene(scene, true);
	// The same number of sprites moves as without the engine: none of these has children.
	const moving = nodes.filter((_, i) => i % GROUP !== 0).slice(0, MOVING);
	const resting = moving.map(({ x }) => x);
	return (time) => {
		for (let i = 0; i < MOVING; i++) moving[i]!.x = resting[i]! + swing(i, time);
		loop.resume();
		loop.step(1 / 60);
		loop.pause();
	};
}

function timeOf(frame: Frame, round: number): number {
	const begin = performance.now();
	for (let i = 0; i < FRAMES; i++) frame(round + i / 60);
	const time = performance.now() - begin;
	waitForDrawing();
	return time / FRAMES;
}

/** Lets the graphics card finish, or the next frame would have to wait for it. Only reading pixels does that. */
function waitForDrawing(): void {
	for (const canvas of document.querySelectorAll("canvas")) {
		const gl = canvas.getContext("webgl2")!;
		gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
	}
}

/** The faster half on average: the slower one tells what else the machine does, and a median only the steps of the clock. */
function undisturbed(times: number[]): number {
	const fast = times.sort((a, b) => a - b).slice(0, times.length / 2);
	return fast.reduce((sum, time) => sum + time, 0) / fast.length;
}

/** Draws the same picture with and without the engine, in turns, so that both meet the same weather. */
export async function compare(): Promise<RuntimeCost> {
	const page = drawPage();
	const frames = { bare: await bareFrames(page), engine: await engineFrames(page) };
	const times: Record<keyof RuntimeCost, number[]> = { bare: [], engine: [] };
	for (let round = 0; round < ROUNDS; round++) {
		for (const kind of ["bare", "engine"] as const) {
			times[kind].push(timeOf(frames[kind], round));
		}
	}
	return { bare: undisturbed(times.bare), engine: undisturbed(times.engine) };
}

Object.assign(globalThis, { compare });
