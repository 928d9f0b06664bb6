/*
 * Drives the camera and a backdrop through a test engine, frame by frame or by placing the camera
 * node directly. The outer setup gives every test a hero at -180 and a camera at 0 that follows
 * him. The backdrop tests add two layers and move the camera themselves, without running frames.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { Camera, loop, Node } from "../../engine";
import { startTestEngine } from "../../engine/testing";
import { battleSpeed } from "../speed";
import { CameraCtrl } from "./CameraCtrl";
import { LayerCtrl } from "./LayerCtrl";
import { SceneLayers } from "./SceneLayers";

let hero: Node;
let control: CameraCtrl;
const frame = () => loop.step(1 / 60);

beforeEach(() => {
	const { canvas } = startTestEngine();
	hero = new Node("hero");
	hero.x = -180;
	const camera = new Node("camera");
	camera.width = 750;
	canvas.addChild(hero);
	canvas.addChild(camera);
	control = camera.addComponent(CameraCtrl);
	control.camera = camera.addComponent(Camera);
	control.target = hero;
	// Needs the target set before: it keeps the distance of 180 between hero and camera.
	control.initOffset();
	battleSpeed.factor = 1;
});

describe("the camera", () => {
	it.each([
		[1, 8],
		[2, 16],
	])("closes at speed %i %i %% of its way with each frame, and jumps the last bit", (speed, percent) => {
		battleSpeed.factor = speed;
		hero.x += 100;
		frame();
		expect(control.node.x).toBeCloseTo(percent);
		frame();
		// Each frame covers a share of what is left: at speed 1, 8 + 92 * 0.08 = 15.36.
		expect(control.node.x).toBeCloseTo(percent + ((100 - percent) * percent) / 100);
		for (let i = 0; i < 60; i++) frame();
		// Shares alone would still leave about 0.57 at speed 1 after 62 frames, so the exact 100
		// proves the final jump.
		expect(control.node.x).toBe(100);
	});

	it("stays while it doesn't listen, and then jumps back to the hero's place on the screen", () => {
		control.stopMove();
		control.unregisterEvent();
		hero.x = 500;
		frame();
		expect(control.node.x).toBe(0);
		control.reset();
		expect(control.node.x).toBe(680);
	});

	it("forgets whom it followed before", () => {
		const other = new Node();
		// Standing where the hero stood, the new target leaves the camera at 0, whatever the hero
		// does.
		other.x = hero.x;
		control.target = other;
		hero.x += 100;
		frame();
		expect(control.node.x).toBe(0);
	});
});

describe("a backdrop", () => {
	const WIDTH = 1000;
	let sky: LayerCtrl[];
	let ground: LayerCtrl[];
	let scene: SceneLayers;

	beforeEach(() => {
		const backdrop = new Node();
		for (const moveScale of [1, 0]) {
			const layer = new Node();
			layer.width = WIDTH;
			layer.addComponent(LayerCtrl).moveScale = moveScale;
			backdrop.addChild(layer);
		}
		scene = backdrop.addComponent(SceneLayers);
		hero.parent!.addChild(backdrop);
		scene.setCamera(control.camera);
		scene.reset();
		[sky, ground] = [scene.layers.slice(0, 2), scene.layers.slice(2)];
	});

	const places = (layers: LayerCtrl[]) => layers.map(({ node }) => node.x);

	it("has each layer twice, side by side, the nearer ones above", () => {
		expect(places(scene.layers)).toEqual([0, WIDTH, 0, WIDTH]);
		expect(scene.layers.map(({ node }) => node.zIndex)).toEqual([0, 0, 1, 1]);
	});

	it("leaves no gap however far the way leads", () => {
		for (let x = 0; x < 9000; x += 7) {
			control.node.x = x;
			expect(places(sky)).toEqual([x, x + WIDTH]);
			const [left, right] = places(ground).sort((a, b) => a - b) as [number, number];
			expect(right - left).toBe(WIDTH);
			// Half the view is 375. The first ground layer leaps once the camera is past 910 = 500
			// + 375 + 35, here at 917, from 0 to 2000.
			expect(left - WIDTH / 2).toBeLessThanOrEqual(x - 375);
			expect(right + WIDTH / 2).toBeGreaterThanOrEqual(x + 375);
		}
	});

	it("begins anew wherever the camera is, and stays when it has forgotten it", () => {
		control.node.x = 5321;
		scene.clear();
		control.node.x = 40;
		expect(places(sky)[0]).toBe(5321);
		scene.setCamera(control.camera);
		// A layer leaps at most once per move, so after a jump like the one to 5321 only reset
		// brings the ground back around the camera.
		scene.reset();
		expect(places(scene.layers)).toEqual([40, 40 + WIDTH, 40, 40 + WIDTH]);
	});
});
