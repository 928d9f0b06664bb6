/*
 * Draws small scenes in a real browser and compares the colours at chosen points. Each test has a
 * fresh page with the easel script; what is passed to page.evaluate runs inside that page, so it
 * can use easel but no variables of the test around it. easel.look answers one colour for each
 * point, in order, as red, green, blue and opacity in hex. Tests mostly look, change something and
 * look again, gathering all colours into one list to compare at the end.
 */
import type { Browser, Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from "vitest";
import { openScript } from "../../../tools/browser/openScript";
import { launchBrowser } from "../../../tools/browser/phone";
import type {} from "./easel";

let browser: Browser;
let page: Page;
let errors: string[];

beforeAll(async () => {
	browser = await launchBrowser();
});
afterAll(() => browser.close());

beforeEach(async () => {
	errors = [];
	page = await openScript(browser, "src/engine/browser/easel.ts");
	page.on("pageerror", (error) => errors.push(String(error)));
	page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
	await page.evaluate(() => easel.open());
});
afterEach(async () => {
	// Errors thrown in the page or written to its console fail a test even when its colours are
	// right.
	expect(errors).toEqual([]);
	await page.close();
});

test("a node's colour stays its own, its opacity is its children's too", async () => {
	const colors = await page.evaluate(() => {
		const red = easel.square(easel.canvasNode, "#FF0000", 0, 0, 400);
		const white = easel.square(red, "#FFFFFF", 0, 0, 200);
		const seen = easel.look([150, 150], [0, 0], [300, 0]);
		// 51 of 255 is a fifth. Colours come back multiplied by their opacity, so red alone reads
		// 33000033. Where white lies on it, red is 51 + 51 × 4/5 = 92, or 5c, and so is the
		// opacity, while green and blue stay at 33.
		red.opacity = 51;
		seen.push(...easel.look([150, 150], [0, 0]));
		red.opacity = 0;
		seen.push(...easel.look([0, 0]));
		red.opacity = 255;
		// With the white square gone, the red below it shows at the same point.
		white.active = false;
		return [...seen, ...easel.look([0, 0])];
	});
	expect(colors).toEqual(["ff0000ff", "ffffffff", "00000000", "33000033", "5c33335c", "00000000", "ff0000ff"]);
});

test("children lie in the order of their zIndex, then of their place, wherever they come from", async () => {
	const colors = await page.evaluate(() => {
		const { canvasNode } = easel;
		const red = easel.square(canvasNode, "#FF0000", 0, 0, 100);
		const blue = easel.square(canvasNode, "#0000FF", 0, 0, 100);
		const seen = easel.look([0, 0]);
		red.zIndex = 1;
		seen.push(...easel.look([0, 0]));
		// With equal zIndex the place among the siblings decides again, and blue was added later.
		blue.zIndex = 1;
		seen.push(...easel.look([0, 0]));
		blue.siblingIndex = 0;
		seen.push(...easel.look([0, 0]));
		const green = easel.square(red, "#00FF00", 0, 0, 50);
		// Green goes below red together with its new parent, so red is still seen. Once red is
		// destroyed, green shows in the middle and blue at 40, beyond green's edge at 25.
		green.parent = blue;
		seen.push(...easel.look([0, 0]));
		red.destroy();
		return [...seen, ...easel.look([0, 0], [40, 40])];
	});
	expect(colors).toEqual(["0000ffff", "ff0000ff", "0000ffff", "ff0000ff", "ff0000ff", "00ff00ff", "0000ffff"]);
});

test("a mask clips what lies below it, follows its size, and lets go when it is disabled", async () => {
	const colors = await page.evaluate(() => {
		const { canvasNode, engine } = easel;
		const window = new engine.Node("window");
		canvasNode.addChild(window);
		window.setContentSize(100, 100);
		const mask = window.addComponent(engine.Mask);
		easel.square(window, "#FF0000", 0, 0, 600);
		const seen = easel.look([0, 0], [150, 0]);
		// The window now reaches 200 to each side but still only 50 up and down, so the point at x
		// 150 appears and the one at y 150 stays clipped.
		window.width = 400;
		seen.push(...easel.look([150, 0], [0, 150]));
		mask.enabled = false;
		return [...seen, ...easel.look([0, 150])];
	});
	expect(colors).toEqual(["ff0000ff", "00000000", "ff0000ff", "00000000", "ff0000ff"]);
});

test("the grey state draws the picture in slate, and leaves its tint", async () => {
	const colors = await page.evaluate(async () => {
		const node = easel.square(easel.canvasNode, "#FFFFFF", 0, 0, 300);
		const sprite = node.getComponent(easel.engine.Sprite)!;
		sprite.spriteFrame = await easel.loadSquare("#FF0000");
		sprite.setState("gray");
		const seen = easel.look([0, 0]);
		// The tint multiplies the slate picture: of 655e87 only the green part, 5e, is left.
		node.color = "#00FF00";
		return [...seen, ...easel.look([0, 0])];
	});
	expect(colors).toEqual(["655e87ff", "005e00ff"]);
});

test("a camera moves its world and nothing else", async () => {
	const colors = await page.evaluate(() => {
		const { canvasNode, engine } = easel;
		const world = new engine.Node("world");
		canvasNode.addChild(world);
		easel.square(world, "#FF0000", 200, 0, 60);
		easel.square(canvasNode, "#0000FF", 0, 200, 60);
		const camera = new engine.Node("camera");
		world.addChild(camera);
		camera.addComponent(engine.Camera).showsWorld = true;
		// Switched off and on before the first look, so the camera has to take hold of its world
		// again.
		camera.active = false;
		camera.active = true;
		// The world moves against the camera: the red square at 200 appears at 0, while the blue
		// one outside the world stays where it is.
		camera.x = 200;
		const seen = easel.look([0, 0], [200, 0], [0, 200]);
		camera.active = false;
		return [...seen, ...easel.look([0, 0], [200, 0])];
	});
	expect(colors).toEqual(["ff0000ff", "00000000", "0000ffff", "00000000", "ff0000ff"]);
});

test("a picture that is freed while it is shown disappears and stops nothing", async () => {
	const colors = await page.evaluate(async () => {
		const node = easel.square(easel.canvasNode, "#FFFFFF", 0, 0, 300);
		const frame = await easel.loadSquare("#FF0000");
		node.getComponent(easel.engine.Sprite)!.spriteFrame = frame;
		const seen = easel.look([0, 0]);
		frame.free();
		seen.push(...easel.look([0, 0]));
		// Hiding and showing the node makes it take up the freed picture again, which must neither
		// draw nor throw.
		node.active = false;
		seen.push(...easel.look([0, 0]));
		node.active = true;
		return [...seen, ...easel.look([0, 0])];
	});
	expect(colors).toEqual(["ff0000ff", "00000000", "00000000", "00000000"]);
});

test("a view that takes long to paint shows when all of it is there, and nothing else waits for it", async () => {
	const colors = await page.evaluate(() => {
		const { engine, canvasNode } = easel;
		const view = easel.square(canvasNode, "#0000FF", 0, 0, 300);
		const { now } = performance;
		// The clock stands still from here on, except for the 50 milliseconds that each sprite's
		// draw adds.
		let time = now.call(performance);
		performance.now = () => time; // only painting takes any, on busy machines too
		for (const x of [-100, 0, 100]) {
			const sprite = easel.square(view, "#FF0000", x, 0, 50).getComponent(engine.Sprite)!;
			const { draw } = sprite;
			sprite.draw = (picture) => {
				time += 50;
				draw.call(sprite, picture);
			};
		}
		// Not awaited: the looks below have to see the view while it is still being painted.
		void engine.showWhole(view);
		easel.square(canvasNode, "#00FF00", 0, 250, 100);
		// The view, its blue ground included, is missing from the first two looks and complete in
		// the third; the green square is there in all of them.
		const seen = [1, 2, 3].flatMap(() => easel.look([100, 0], [0, 250]));
		performance.now = now;
		return seen;
	});
	expect(colors).toEqual(["00000000", "00ff00ff", "00000000", "00ff00ff", "ff0000ff", "00ff00ff"]);
});

test("a picture that could not be had comes when it can", async () => {
	const colors = await page.evaluate(async () => {
		const { engine, canvasNode, frame } = easel;
		let isLineBack = false;
		const late = engine.Texture.onDemand("late", async () => {
			if (!isLineBack) throw new Error("no line");
			const { width, height, image } = frame.texture!;
			return { width, height, image };
		});
		const shape = { x: 0, y: 0, w: 8, h: 8, rawW: 8, rawH: 8, offX: 0, offY: 0 };
		const node = easel.square(canvasNode, "#FF0000", 0, 0, 300);
		node.getComponent(engine.Sprite)!.spriteFrame = new engine.SpriteFrame(late, shape);
		const { log } = engine.services;
		// The failed load is expected here, and an error on the console would fail the test in
		// afterEach.
		engine.services.log = { ...log, error() {} };
		const seen = easel.look([0, 0]);
		// Gives the rejected load time to settle before the line comes back.
		await new Promise((resolve) => setTimeout(resolve));
		engine.services.log = log;
		isLineBack = true;
		engine.loop.resume();
		await engine.loop.run(5);
		engine.loop.pause();
		// The picture loads asynchronously, so it gets a turn before the last look.
		await new Promise((resolve) => setTimeout(resolve));
		return [...seen, ...easel.look([0, 0])];
	});
	expect(colors).toEqual(["00000000", "ff0000ff"]);
});

test("texts can be read where the browser guards what a canvas shows", async () => {
	const colors = await page.evaluate(() => {
		const { canvasNode, engine } = easel;
		// Every read of a canvas now gives blank pixels, so texts have to appear without relying
		// on what was read.
		CanvasRenderingContext2D.prototype.getImageData = (_x, _y, width, height) => new ImageData(width, height);
		const write = (x: number, fontSize: number) => {
			const word = new engine.Node("word");
			canvasNode.addChild(word);
			word.x = x;
			Object.assign(word.addComponent(engine.Label), { string: "■", fontSize });
		};
		write(-180, 300);
		const seen = easel.look([-180, 0], [180, 0]);
		// The second text must leave the first one whole, and the gap between them empty.
		write(180, 250); // drawn later, beside the first one
		return [...seen, ...easel.look([-180, 0], [180, 0], [0, 0])];
	});
	expect(colors).toEqual(["ffffffff", "00000000", "ffffffff", "ffffffff", "00000000"]);
});

test("pictures and texts come back when the graphics card has lost them", async () => {
	// The first point lies on the text, the second on the red square near its corner, outside the
	// text.
	const look = () => page.evaluate(() => easel.look([0, 0], [140, 140]));
	await page.evaluate(() => {
		const { canvasNode, engine } = easel;
		easel.square(canvasNode, "#FF0000", 0, 0, 300);
		const word = new engine.Node("word");
		canvasNode.addChild(word);
		Object.assign(word.addComponent(engine.Label), { string: "■", fontSize: 300 });
	});
	expect(await look()).toEqual(["ffffffff", "ff0000ff"]);
	await page.evaluate(async () => {
		const canvas = document.querySelector("canvas")!;
		const card = canvas.getContext("webgl2")!.getExtension("WEBGL_lose_context")!;
		// Listens before the context is lost, so the event can't be missed.
		const restored = new Promise((resolve) => canvas.addEventListener("webglcontextrestored", resolve));
		card.loseContext();
		await new Promise((resolve) => setTimeout(resolve, 50));
		// Drawing without a context must not throw.
		easel.look([0, 0]);
		card.restoreContext();
		await restored;
	});
	await expect.poll(look, { timeout: 60_000 }).toEqual(["ffffffff", "ff0000ff"]); // pictures are read again
});
