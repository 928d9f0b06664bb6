/*
 * Checks what the patcher and the channel rules do to trees of plain objects that play the part of
 * engine nodes. A test opens the page with a channel item and then starts the fake engine with the
 * root of its tree as the running scene. That order is needed, because openPage removes stubbed
 * globals and startEngine adds VxEngine as one. The first group calls the patcher, the second
 * launches scenes and compares the scales that result.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import type { EngineNode } from "../../common/engine";
import { openPage, startEngine } from "../testing";

type TestNode = EngineNode & { children: TestNode[]; parent: TestNode | null; components: Map<unknown, any> };

beforeEach(() => {
	vi.useFakeTimers();
});

function node(name: string, ...children: TestNode[]): TestNode {
	const components = new Map<unknown, any>();
	const made: TestNode = {
		name,
		children,
		components,
		parent: null,
		active: true,
		x: 0,
		y: 0,
		width: 10,
		height: 10,
		scale: 1,
		getComponent: (kind) => components.get(kind) ?? null,
		addComponent: () => null,
	};
	// Children are made before their parent, so the link upwards can only be set here. Paths are
	// read by climbing it; without it "hud/label" would be just "label".
	for (const child of children) child.parent = made;
	return made;
}

describe("scripts of the page change nodes of the game", () => {
	const open = async () => {
		const deep = node("label");
		// Listed from the scene, the nodes come as canvas, hud, top, this label and then the one
		// below top, so a search for "label" alone stops here.
		const shallow = node("label");
		const hud = node("hud", node("top", deep), shallow);
		const scene = node("scene", node("canvas", hud));
		const { page } = await openPage("FAFA");
		const { engine } = await startEngine(scene);
		return { patcher: page.VxUiPatcher, engine, scene, hud, deep, shallow };
	};

	test("by a path of up to four names; of several the shallower counts", async () => {
		const { patcher, scene, deep, shallow } = await open();
		expect(patcher.findByPath(scene, "label")).toBe(shallow);
		expect(patcher.findByPath(scene, "top/label")).toBe(deep);
		expect(patcher.findByPath(scene, "canvas/hud/top/label")).toBe(deep);
		// At most four names of a node are compared, here "canvas/hud/top/label", so a path of
		// five can't match.
		expect(patcher.findByPath(scene, "scene/canvas/hud/top/label")).toBeUndefined();
		expect(patcher.findNode(deep, "hud/label")).toBe(shallow);
	});

	test("once for moves and sizes, always for the rest, and never where nothing is found", async () => {
		const { patcher, engine, scene, shallow } = await open();
		const text = { string: "" };
		shallow.components.set(engine.classes.RichText, text);
		// The second round meets the marks of the first: x stays 3 and the width 10 + 1 = 11,
		// while the text is set again.
		for (let time = 0; time < 2; time++) {
			patcher.moveByAtPath(scene, "hud/label", { x: 3, y: 4 });
			patcher.growSizeAtPath(scene, "hud/label", { width: 1, height: 2 });
			patcher.setTextAtPath(scene, "hud/label", `text ${time}`);
			patcher.setTextAtPath(scene, "no/label", "lost");
		}
		expect(shallow).toMatchObject({ x: 3, y: 4, width: 11, height: 12 });
		expect(text.string).toBe("text 1");
		patcher.setCoordinateAtPath(scene, "hud/label", 7, false);
		patcher.setFlagAtPath(scene, "hud/label", false);
		expect(shallow).toMatchObject({ x: 3, y: 7, active: false });
	});

	test("and see in the log where something stands", async () => {
		const { deep } = await open();
		const page = globalThis as any;
		page.VxAds.enableLogs(["scene"]);
		const written = vi.mocked(console.log);
		written.mockClear();
		page.VxLogPair([{ node: deep }, true]);
		page.VxLogNode(deep);
		page.VxLogOwner("nothing");
		// An object with a node counts as a component (1111), one with children and parent as a
		// node (2222). A string is neither, and its flag falls back to false.
		expect(written.mock.calls.map((line) => line.slice(1, 3))).toEqual([
			[1111, "hud/top/label"],
			[2222, "hud/top/label"],
			[33333, false],
		]);
	});
});

describe("channels change the size of what is on the screen", () => {
	// The limit of 2400 / 1080 must be exceeded, so one pixel of height decides.
	const TALL = { width: 1080, height: 2401 };
	const JUST_NOT_TALL = { width: 1080, height: 2400 };

	test.each([
		["corners", TALL, { top: 0.8, money: 1.25 }],
		["corners", JUST_NOT_TALL, {}],
		["sides", TALL, { left: 0.8, right: 0.8, leader: 0.8 }],
		["sides", JUST_NOT_TALL, {}],
		["afar", JUST_NOT_TALL, { title: 1.2 }],
		["", TALL, {}],
	])("%j on %j", async (tail, frameSize, scales) => {
		const places = ["money", "left", "right", "title", "leader"].map((name) => node(name));
		const top = node("top", ...places.slice(0, 3));
		const scene = node("Game", node("game", ...places.slice(3), node("hud", top)));
		await openPage(`FAFA-${tail}`);
		const { engine, launchScene } = await startEngine(scene);
		Object.assign(engine.view, { frameSize });
		launchScene();
		// The rules set fixed scales, so a second launch leaves top at 0.8 instead of multiplying
		// it to 0.64.
		launchScene();
		const changed = [top, ...places].filter(({ scale }) => scale !== 1).map(({ name, scale }) => [name, scale]);
		expect(Object.fromEntries(changed)).toEqual(scales);
	});

	test("the mine editor fits into a wide window, but never vanishes", async () => {
		const canvas = node("Canvas");
		await openPage("FAFA-editor");
		const { engine, launchScene } = await startEngine(node("MineEdit", canvas));
		// The key is a class that startEngine makes, so the component can only be added after it.
		canvas.components.set(engine.classes.Canvas, { node: canvas, designResolution: { width: 750, height: 1334 } });
		Object.assign(engine.view, { visibleSize: { width: 750, height: 667 } });
		launchScene();
		expect(canvas.scale).toBe(0.5);
		Object.assign(engine.view, { visibleSize: { width: 750, height: 10 } });
		launchScene();
		// The factor would be 10 / 1334, about 0.0075; the lower bound takes over and keeps the
		// canvas 200 units wide.
		expect(canvas.scale).toBeCloseTo(200 / 750);
	});
});
