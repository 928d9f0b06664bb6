/*
 * Tests the light's hole as the player sees it: its shape, its transitions, and its way to a
 * button. A fresh game holds one instance of the prefab, and the tests read the hole back from
 * that node's FocusHole in pixels. Time passes through game.run, so the moments checked in between
 * are exact.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { startTestGame, type TestGame } from "../../core/testing";
import { FocusHole, instantiate, Node, Prefab } from "../../engine";
import { GuideOut } from "./GuideOut";
import { GuideUnlock } from "./GuideUnlock";
import view from "./GuideUnlock.prefab";

let game: TestGame;
let node: Node;
let out: GuideOut;

/** The hole in pixels. */
function hole() {
	// The hole is kept in shares of the size. Even the height is a share of the width, and y grows
	// downwards, so a center.y of 0.5 gives 0 and a smaller one a positive y.
	const { size, center, width, height, round, feather } = node.getComponent(FocusHole)!;
	const pixels = (share: number) => Math.round(share * size.width);
	const middle = [pixels(center.x - 0.5), Math.round((0.5 - center.y) * size.height)];
	return [...middle, pixels(width), pixels(height), pixels(round), pixels(feather)];
}

beforeEach(async () => {
	game = await startTestGame();
	node = instantiate(new Prefab(view.root, "Game"));
	game.canvas.addChild(node);
	out = node.getComponent(GuideOut)!;
});

it.each([
	["a round rectangle", { width: 300, height: 200, round: 500, feather: 150 }, [0, 0, 300, 200, 100, 100]],
	["one without corners", { width: 300, height: 200, round: -5, feather: 9 }, [0, 0, 300, 200, 0, 0]],
])("%s has corners and edges that fit", (_, shape, expected) => {
	// Half the shorter side limits the corners, and the corners limit the feather: of 300 by 200,
	// round 500 becomes 100 and feather 150 too. Without corners, a feather of 9 becomes 0.
	out.rect(shape);
	expect(hole()).toEqual(expected);
	out.circle({ center: { x: 10, y: -20 }, radius: 50, feather: 4 });
	expect(hole()).toEqual([10, -20, 100, 100, 50, 4]);
});

it("a transition makes way for the next, and ends with its view", async () => {
	const ended: string[] = [];
	const move = (name: string, width: number) =>
		void out.rectTo(1, { center: { x: 0, y: 0 }, width, height: 50 }).then(() => ended.push(name));
	move("first", 100);
	await game.run(0.5);
	move("second", 60);
	// The first had half its second left, yet its promise has to settle now, or whoever awaits it
	// would hang.
	await game.run(0.1);
	expect(ended).toEqual(["first"]);
	await game.run(1);
	expect([ended, hole().slice(2, 4)]).toEqual([
		["first", "second"],
		[60, 50],
	]);
	move("third", 100);
	node.active = false;
	await game.run(0.1);
	expect(ended).toEqual(["first", "second", "third"]);
});

describe("the light", () => {
	let isDone: boolean;

	beforeEach(async () => {
		const button = new Node();
		button.setContentSize(120, 80);
		button.setPosition(100, -200);
		game.canvas.addChild(button);
		isDone = false;
		void node
			.getComponent(GuideUnlock)!
			.showFocusTo(button)
			.then(() => {
				isDone = true;
			});
		// Still within the pause of 0.22 seconds, so the hole is as large as the screen.
		await game.run(0.1);
	});

	it("closes in on a button", async () => {
		expect([isDone, hole().slice(2, 4)]).toEqual([false, [750, 1334]]);
		await game.run(0.6);
		expect([isDone, hole()]).toEqual([true, [100, -200, 120, 80, 6, 6]]);
	});

	it("keeps nobody waiting when it goes before it is there", async () => {
		// This falls into the pause, after which the view finds itself disabled and returns early.
		node.removeFromParent();
		await game.run(0.6);
		expect(isDone).toBe(true);
	});
});
