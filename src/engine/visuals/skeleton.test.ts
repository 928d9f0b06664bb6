/*
 * Plays clips on a Skeleton in a test engine and checks its time and its completion calls. Before
 * each test a new engine and figure are made and the listener's counter goes back to 0. The tests
 * then move the frames on through `loop`, so that clip times come out as known amounts.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Component, component, loop, Node, NodePool, SkeletonData, services } from "..";
import { startTestEngine, type TestEngine } from "../testing";
import { Skeleton } from "./skeleton";

const data = new SkeletonData({
	frameRate: 30,
	armature: [
		{
			name: "hero",
			animation: [
				{ name: "run", duration: 6 },
				{ name: "dead", duration: 15 },
			],
		},
	],
});

let engine: TestEngine;
let figure: Skeleton;
let ends = 0;

beforeEach(() => {
	engine = startTestEngine();
	const node = new Node("figure");
	engine.canvas.addChild(node);
	figure = node.addComponent(Skeleton);
	figure.skeletonData = data;
	ends = 0;
	figure.setCompleteListener(() => ends++);
});

// At 30 frames a second "run" lasts 6 / 30 = 0.2 s, so that 1 s holds 5 ends; "dead" lasts 15 / 30
// = 0.5 s, adds one end and keeps its time there.
test("completes at the end of every loop, and once when it doesn't loop", async () => {
	figure.play("run", true);
	await loop.run(1);
	expect(ends).toBe(5);
	figure.play("dead");
	await loop.run(2);
	expect(ends).toBe(6);
	expect(figure.time).toBe(0.5);
});

test("a clip played in a frame's update begins to count in the next frame", () => {
	engine.canvas.addComponent(Player).figure = figure;
	loop.step(0.1);
	expect([figure.clip, figure.time]).toEqual(["dead", 0]);
	loop.step(0.1);
	expect(figure.time).toBeCloseTo(0.1);
});

@component("TestPlayer")
class Player extends Component {
	figure: Skeleton | null = null;

	override update(): void {
		this.figure?.play("dead");
		// Otherwise the clip would start again in the next update, and its time would still be 0
		// after the second step.
		this.figure = null;
	}
}

test("a clip that doesn't exist is logged and completes in the next frame", () => {
	const error = vi.spyOn(services.log, "error").mockReturnValue(undefined);
	figure.play("jump");
	expect(ends).toBe(0);
	loop.step(1 / 60);
	expect(ends).toBe(1);
	expect(error.mock.calls.map(String)).toEqual([expect.stringContaining("jump")]);
	error.mockRestore();
});

test("waits while it is hidden", () => {
	figure.play("dead");
	loop.step(0.1);
	figure.node.active = false;
	loop.step(0.1);
	figure.node.active = true;
	// The step while hidden adds nothing, or this would be 0.2.
	expect(figure.time).toBeCloseTo(0.1);
});

test("keeps clip and time scale in a pool, but loses its completion listener", () => {
	const pool = new NodePool();
	figure.timeScale = 2;
	figure.play("run", true);
	pool.put(figure.node);
	engine.canvas.addChild(pool.get()!);
	loop.step(0.05);
	expect([figure.clip, figure.timeScale, ends]).toEqual(["run", 2, 0]);
	// A step of 0.05 s at time scale 2.
	expect(figure.time).toBeCloseTo(0.1);
});
