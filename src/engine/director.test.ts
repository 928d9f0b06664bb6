/*
 * Checks how the director changes scenes, which nodes outlive the change, and how canvas and world
 * camera place things. A component that logs its lifecycle into `calls` makes the order visible,
 * and the tests empty that list before the part they look at. The scene comes from a bundle given
 * to the test engine, and `loop.step` plays one frame.
 */
import { beforeEach, expect, test } from "vitest";
import {
	assets,
	Component,
	component,
	director,
	EngineEvent,
	globalEvents,
	loop,
	Node,
	type SceneAsset,
	view,
} from "./index";
import { node, scene, use } from "./prefab";
import { startTestEngine, type TestEngine } from "./testing";

let engine: TestEngine;
let calls: string[] = [];

@component("TestResident")
class Resident extends Component {
	override onLoad(): void {
		// The scene's name is logged to show that the director already points to the new scene
		// while its components load.
		calls.push(`${this.node.name}.load in ${director.sceneName}`);
		this.schedule(() => calls.push(`${this.node.name}.tick`), 0.1);
	}
	override onEnable(): void {
		calls.push(`${this.node.name}.enable`);
	}
	override onDisable(): void {
		calls.push(`${this.node.name}.disable`);
	}
	override onDestroy(): void {
		calls.push(`${this.node.name}.destroy`);
	}
}

const game = scene("Game", "Game", [node("Canvas", { width: 1, height: 1 }, [use(Resident)], [node("game")])]);

function loadGame(): Promise<SceneAsset> {
	return new Promise((resolve) => {
		assets.getBundle("Game")!.loadScene("Game", null, (_error, asset) => resolve(asset!));
	});
}

beforeEach(() => {
	engine = startTestEngine({ bundles: { Game: { Game: game } } });
	calls = [];
});

test("the old scene ends before the new one loads; persistent nodes notice nothing", async () => {
	const [app, guest] = [new Node("App"), new Node("Guest")];
	for (const each of [app, guest]) {
		each.addComponent(Resident);
		engine.canvas.addChild(each);
	}
	director.addPersistRootNode(app);
	// It was a child of the canvas and has been moved up, out of the branch that ends with the
	// scene.
	expect(app.parent).toBe(engine.scene);
	for (const name of [EngineEvent.SceneComes, EngineEvent.SceneRuns]) globalEvents.on(name, () => calls.push(name));
	calls = [];

	director.runScene(await loadGame(), false, () => calls.push("launched"));
	// Without `immediate` the change waits until the frame has been drawn, so both old nodes still
	// tick in the step below.
	expect(calls).toEqual([]);
	loop.step(0.1);
	expect(calls).toEqual([
		"App.tick",
		"Guest.tick",
		"before-scene-run",
		"Guest.disable",
		"Guest.destroy",
		"Canvas.load in Game",
		"Canvas.enable",
		"launched",
		"scene-run",
	]);
	calls = [];
	loop.step(0.1);
	// The canvas loaded during the last frame and counts time from this one. App's schedule went
	// on across the change.
	expect(calls).toEqual(["App.tick", "Canvas.tick"]);
	expect(director.find("Canvas/game")?.path).toBe("Canvas/game");
	expect(director.scene!.children.map((child) => child.name)).toEqual(["Canvas", "App"]);

	calls = [];
	// No longer persistent, it is destroyed with the scene it stands in.
	director.removePersistRootNode(app);
	director.runScene(await loadGame(), true);
	expect(calls).toContain("App.destroy");
});

test("the canvas of every scene is as high as the frame shows", async () => {
	view.resize({ width: 375, height: 812 });
	director.runScene(await loadGame(), true);
	const canvas = director.find("Canvas")!;
	// The width is fixed at 750, twice the frame's 375, so the height is 2 * 812 = 1624, whatever
	// size the scene gave its canvas.
	expect([canvas.width, canvas.height]).toEqual([750, 1624]);
	view.resize({ width: 750, height: 1334 });
	expect(canvas.height).toBe(1334);
});

test("points of the battle world are seen relative to the world's camera", () => {
	const camera = new Node();
	engine.canvas.addChild(camera);
	camera.setPosition(300, 0);
	director.worldCamera = camera;
	expect(director.worldToUi({ x: 350, y: 20 })).toEqual({ x: 50, y: 20 });
});
