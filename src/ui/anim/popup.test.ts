/*
 * Opens popups, a menu page and a sliding part in a test game and checks how they appear, close
 * and fit the screen. `open` starts a game whose bundle holds one popup and lays that popup over a
 * node as large as the screen. Animation events, button clicks and touches that reach the node
 * behind each push a word into `heard`, so a single comparison shows what happened, in what order,
 * and what did not happen. Tests move time on with `game.run`, in seconds.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { AssetPool, Direction } from "../../core";
import { startTestGame, type TestGame } from "../../core/testing";
import { Node, view as screen, touch } from "../../engine";
import { type ComponentSource, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { button, menuPage, popup } from "../kit";
import { bundlesOf } from "../testing";
import { ViewAnimTouchClose } from "./ViewAnimTouchClose";
import { ViewAnimWidget } from "./ViewAnimWidget";

let game: TestGame;
let heard: string[];

beforeEach(() => {
	heard = [];
});

/** Opens a popup with one button "pay", over something that fills the screen. */
async function open(components: ComponentSource[] = [], more: NodeSource[] = []): Promise<Node> {
	const source = popup("Popup", { width: 600, height: 400 }, components, [button("pay"), ...more]);
	game = await startTestGame({ bundles: bundlesOf([prefab("Game", "Popup", source)]) });
	const behind = new Node("behind");
	behind.setContentSize(750, 1334);
	behind.on("touch-end", () => heard.push("behind"));
	game.canvas.addChild(behind);

	const view = await AssetPool.Instance.createObjAsync("Game", "Popup");
	// Listeners go on before the view joins the canvas, because it starts to open by itself there.
	for (const name of ["anim-in-done", "anim-out-done", "remove"]) view.on(name, () => heard.push(name));
	view.getChildByPath("panel/pay")!.on("click", () => heard.push("pay"));
	game.canvas.addChild(view);
	return view;
}

describe("a popup", () => {
	it("opens by itself and answers when it is open", async () => {
		const view = await open();
		await game.run(0.2);
		expect(heard).toEqual(["anim-in-done"]);
		expect(view.getChildByName("panel")).toMatchObject({ scale: 1, opacity: 255 });
		game.tap("Canvas/Popup/panel/pay");
		expect(heard).toEqual(["anim-in-done", "pay"]);
	});

	it("hears nothing before it opens", async () => {
		await open();
		game.tap("Canvas/Popup/panel/pay");
		await game.run(0.2);
		// The early tap is dropped, not kept for later: no "pay" follows once the popup is open.
		expect(heard).toEqual(["anim-in-done"]);
	});

	it("takes no second tap while it closes, and lets none through to what lies behind", async () => {
		const view = await open();
		await game.run(0.2);
		view.getChildByPath("panel/pay")!.on("click", () => view.emit("Close"));
		// The taps come 0, 0.02 and 0.04 s into the closing. Only the first may count; a second
		// "pay", or a "behind", would mean that a closing popup lets touches through.
		for (let tap = 0; tap < 3; tap++) {
			game.tap("Canvas/Popup/panel/pay");
			await game.run(0.02);
		}
		await game.run(0.3);
		expect(heard).toEqual(["anim-in-done", "pay", "anim-out-done", "remove"]);
	});

	it("closes at once while it still opens, and only once", async () => {
		const view = await open();
		await game.run(0.05);
		view.emit("Close");
		await game.run(0.05);
		view.emit("Close");
		await game.run(0.5);
		// No "anim-in-done" here: closing cuts the opening short, and the second "Close" adds no
		// second "remove".
		expect(heard).toEqual(["anim-out-done", "remove"]);
	});

	it("opens again after it was put away in the middle of closing", async () => {
		const view = await open();
		await game.run(0.2);
		view.emit("Close");
		await game.run(0.05);
		view.removeFromParent();
		game.canvas.addChild(view);
		await game.run(0.3);
		game.tap("Canvas/Popup/panel/pay");
		// The closing that was broken off never reports "anim-out-done", and "pay" shows that the
		// popup takes taps again after its second opening.
		expect(heard).toEqual(["anim-in-done", "anim-in-done", "pay"]);
	});

	it("follows the screen's size while it is open and when it opens again", async () => {
		const popup = await open();
		const panel = popup.getChildByName("panel")!;
		await game.run(0.2);
		// The panel is 400 high, so it fits into 667 unscaled; at 275 it has to shrink to half,
		// 200.
		screen.resize({ width: 750, height: 667 });
		expect(panel.scale).toBe(1);
		screen.resize({ width: 750, height: 275 });
		expect(panel.scale).toBe(0.5);
		popup.emit("Close");
		await game.run(0.5);
		popup.removeFromParent();
		// The screen grows while the popup is off the canvas, so the popup must measure again when
		// it opens, or it would stay at 0.5.
		screen.resize({ width: 750, height: 1334 });
		game.canvas.addChild(popup);
		await game.run(0.3);
		expect(panel.scale).toBe(1);
	});

	it("fits a screen that has become lower while it opened", async () => {
		const popup = await open();
		await game.run(0.05);
		// The resize falls into the opening, whose goal was a scale of 1 until then.
		screen.resize({ width: 750, height: 275 });
		await game.run(0.3);
		expect(popup.getChildByName("panel")!.scale).toBe(0.5);
	});

	it("leaves the dimming to another one on top of it, and does it again when that goes", async () => {
		const shadeOf = (view: Node) => Math.round(view.getChildByName("shade")!.opacity);
		const below = await open();
		await game.run(0.2);
		const above = await AssetPool.Instance.createObjAsync("Game", "Popup");
		game.canvas.addChild(above);
		await game.run(0.2);
		expect([shadeOf(below), shadeOf(above)]).toEqual([0, 255]);
		above.emit("Close");
		await game.run(0.2);
		expect(shadeOf(below)).toBe(255);
		game.canvas.addChild(above);
		await game.run(0.2);
		above.removeFromParent(); // without its animation
		// No time runs between the removal and this check: the popup below must have its shade
		// back at once, not after a fade.
		expect(shadeOf(below)).toBe(255);
	});

	it("closes by a tap beside it, once, when it is fully open", async () => {
		await open([use(ViewAnimTouchClose)]);
		const tapBeside = () => {
			// The panel measures 600 by 400, so this point lies beside it.
			touch.begin(1, 0, 600);
			touch.end(1);
		};
		await game.run(0.05);
		tapBeside();
		await game.run(0.3);
		expect(heard).toEqual(["anim-in-done"]);
		tapBeside();
		// The first of these two taps clears `open` in `ViewAnimTouchClose`, so the second emits
		// no "Close".
		tapBeside();
		await game.run(0.3);
		expect(heard).toEqual(["anim-in-done", "anim-out-done", "remove"]);
	});
});

it.each([
	["that was left while it appeared", (page: Node) => page.removeFromParent()],
	["on a screen that grew while it appeared", () => screen.resize({ width: 750, height: 1624 })],
])("a page %s has its full size", async (_, disturb) => {
	game = await startTestGame({ bundles: bundlesOf([prefab("Game", "Page", menuPage("Page", {}, [], []))]) });
	const page = await AssetPool.Instance.createObjAsync("Game", "Page");
	const show = async (seconds: number) => {
		game.canvas.addChild(page);
		await game.run(seconds);
	};
	await show(0.05);
	disturb(page);
	// In the first case this puts the page back on the canvas; in the second it gives the page
	// time to finish.
	await show(0.3);
	const { width, height } = page.getChildByPath("body/sheet")!;
	// The sheet is measured against its page, 130 lower, because the two cases end on screens of
	// different heights.
	expect([width, page.height - height]).toEqual([750, 130]);
});

it("lets a sliding part come in from outside and stand at its place in the end", async () => {
	const view = await open([], [node("bar", { x: 30, height: 80 }, [use(ViewAnimWidget, { dir: Direction.TOP })])]);
	const bar = view.getChildByPath("panel/bar")!;
	await game.run(0.05);
	// The bar is 80 high and comes from the top, so it starts at y = 0 + 80 and is still on its
	// way down to 0 here.
	expect(bar.y).toBeGreaterThan(10);
	await game.run(0.2);
	expect(bar).toMatchObject({ x: 30, y: 0, opacity: 255 });
});
