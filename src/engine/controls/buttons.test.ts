/*
 * Sends simulated touches through the engine to buttons, holds, toggles, edit boxes and blockers,
 * and checks which events their nodes emit. Before each test the engine starts anew and `heard` is
 * emptied; listeners then push to that list, so one comparison covers both which events came and
 * in what order. Whole taps go through `engine`, single steps of a touch through `touch`, and
 * `engine.run` lets frames pass where an animation or an `update` has to do its work.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { SpriteFrame, Texture } from "../assets/asset";
import { Node } from "../node";
import { setPage } from "../page";
import { startTestEngine, type TestEngine } from "../testing";
import { touch } from "../touch";
import { Sprite } from "../visuals/sprite";
import { Label } from "../visuals/text/label";
import { BlockInputEvents } from "./block-input-events";
import { Button } from "./button";
import { EditBox } from "./edit-box";
import { HoldButton } from "./hold-button";
import { Toggle, ToggleGroup } from "./toggle";

let engine: TestEngine;
let heard: string[];

beforeEach(() => {
	engine = startTestEngine();
	heard = [];
});

/**
 * The default parent is read at each call, so it is the canvas of the running test. Boxes made
 * with the same `x` lie on top of each other, and a touch at 0, 0 lands on them.
 */
function box(parent: Node = engine.canvas, x = 0): Node {
	const node = new Node();
	node.setContentSize(100, 100);
	node.x = x;
	parent.addChild(node);
	return node;
}

function listen(node: Node, ...names: string[]): void {
	for (const name of names) node.on(name, () => heard.push(name));
}

describe("a button", () => {
	it("clicks after all listeners of the touch end, whenever they were added", () => {
		const button = box().addComponent(Button);
		// The button began to listen for the touch end before this, so a click emitted straight
		// from its own listener would be heard first. `followUp` holds it back until the others
		// have run.
		listen(button.node, "click", "touch-end");
		engine.tap(button.node);
		expect(heard).toEqual(["touch-end", "click"]);
	});

	// The first row shuts the button before the touch, so the tap ends in "refused", which isn't
	// listened for. In the others the touch starts on an open button, and only the checks inside
	// `followUp` stop the click: `interactable` for the lock, `enabledInHierarchy` for disabling
	// and hiding.
	it.each<[string, (button: Button) => void]>([
		["it is locked", (button) => button.shut("over", true)],
		["a listener of the touch end locks it", (button) => button.node.on("touch-end", () => button.shut("busy", true))],
		[
			"a listener of the touch end disables it",
			(button) => button.node.on("touch-end", () => (button.enabled = false)),
		],
		[
			"a listener of the touch end hides it",
			(button) => button.node.on("touch-end", () => (button.node.active = false)),
		],
	])("doesn't click, though its node hears the touch, when %s", (_when, lock) => {
		const button = box().addComponent(Button);
		listen(button.node, "touch-start", "click");
		lock(button);
		engine.tap(button.node);
		expect(heard).toEqual(["touch-start"]);
	});

	it("is open when nobody has a reason to keep it shut, and says why it isn't", () => {
		const button = box().addComponent(Button);
		button.node.on("click", () => heard.push("click"));
		button.node.on("refused", (why: string) => heard.push(`no: ${why}`));
		// After the second step two reasons stand, and the first text that isn't empty is told.
		// Taking "busy" back twice does no harm, as reasons are kept by name and not counted; only
		// when "dear" goes too does the tap click.
		const steps: [Parameters<Button["shut"]>, string][] = [
			[["busy", true], "no: "],
			[["dear", true, "too dear"], "no: too dear"],
			[["busy", false], "no: too dear"],
			[["busy", false], "no: too dear"],
			[["dear", false], "click"],
		];
		for (const [change] of steps) {
			button.shut(...change);
			engine.tap(button.node);
		}
		expect(heard).toEqual(steps.map(([, answer]) => answer));
	});

	it("takes two quick taps for one where the second would undo the first", async () => {
		const [level, equip, sound] = [Button, Button, Toggle].map((kind, index) => {
			const button = box().addComponent(kind);
			// Steps of 200 between boxes 100 wide keep each double tap on its own button.
			button.node.x = index * 200;
			return button;
		});
		equip!.isOnce = true;
		const clicks: number[] = [];
		for (const { node } of [level!, equip!, sound!]) {
			const clicked = vi.fn();
			node.on("click", clicked);
			await engine.doubleTap(node);
			clicks.push(clicked.mock.calls.length);
		}
		// A plain button that stays open answers both taps; `isOnce` and the toggle each drop the
		// second.
		expect(clicks).toEqual([2, 1, 1]);
	});

	it("refuses nothing to the second of two quick taps of which the first was the last that could be paid", async () => {
		const button = box().addComponent(Button);
		button.node.addComponent(HoldButton);
		listen(button.node, "hold-start", "click", "refused");
		// The first click makes the button too dear, so it is shut when the second tap comes.
		// `answers` then turns that tap away for both components: no "refused" from the button,
		// and no second "hold-start", though a hold may otherwise begin on a button that is just
		// too dear.
		button.node.on("click", () => button.shut("dear", true, "coins"));
		await engine.doubleTap(button.node);
		expect(heard).toEqual(["hold-start", "click"]);
	});

	it("keeps its touches from the nodes around it", () => {
		const panel = box();
		listen(panel, "touch-start", "touch-end");
		engine.tap(box(panel).addComponent(Button).node);
		expect(heard).toEqual([]);
	});

	it("makes a full click of a touch that another node passes on", () => {
		const button = box(engine.canvas, 200).addComponent(Button);
		listen(button.node, "click");
		const overlay = box();
		// The start must be passed on as well as the end, because a button ignores the end of a
		// finger that it didn't see come down. The overlay lies 200 away, so the tap itself never
		// hits the button.
		for (const name of ["touch-start", "touch-end"]) overlay.on(name, (event) => touch.redispatch(event, button.node));
		engine.tap(overlay);
		expect(heard).toEqual(["click"]);
	});

	it("shrinks in the frame of the touch, gives way when the finger leaves, and springs back", async () => {
		const { node } = box().addComponent(Button);
		node.scale = 2;
		touch.begin(1, 0, 0);
		const pressed = node.scale;
		expect(pressed).toBeLessThan(2);
		// At scale 2 the box reaches 100 from its centre, so 300 is well outside. The spring back
		// takes time, hence the run before the next check, while the press shows at once.
		touch.move(1, 300, 0);
		await engine.run(0.3);
		expect(node.scale).toBe(2);
		touch.move(1, 0, 0);
		expect(node.scale).toBe(pressed);
		// Hiding the node disables the button, which resets its look: the scale is back without
		// another frame.
		node.active = false;
		expect(node.scale).toBe(2);
	});

	it("shows its pressed face with what stands on it", () => {
		const usual = SpriteFrame.ofTexture(new Texture("", 8, 8));
		const button = box().addComponent(Button);
		const label = box(button.node);
		const sprite = button.node.addComponent(Sprite);
		Object.assign(sprite, { sizeMode: "custom", spriteFrame: usual });
		Object.assign(button, { transition: "sprite", pressedSprite: SpriteFrame.ofTexture(new Texture("", 8, 8)) });
		touch.begin(1, 0, 0);
		// What stands on the button moves down by 5 with the pressed face, and returns to 0 on
		// release.
		expect([sprite.spriteFrame, label.y]).toEqual([button.pressedSprite, -5]);
		touch.end(1);
		expect([sprite.spriteFrame, label.y]).toEqual([usual, 0]);
	});
});

describe("a hold", () => {
	const hold = () => {
		const button = box().addComponent(HoldButton);
		listen(button.node, "hold-start", "hold-end");
		touch.begin(1, 0, 0);
		return button;
	};

	// The first four end by a touch event or by `onDisable`. A deaf view or a locked button sends
	// the resting finger nothing, so `update` has to notice. In the third row the move back to 0
	// finds no finger held, so there is no second "hold-start".
	it.each<[string, (button: HoldButton) => void]>([
		["the finger is lifted", () => touch.end(1)],
		["the touch is cancelled", () => touch.cancel(1)],
		["the finger leaves; coming back doesn't resume it", () => [touch.move(1, 200, 0), touch.move(1, 0, 0)]],
		["it is hidden", (button) => (button.node.active = false)],
		["its view grows deaf", () => (engine.canvas.deaf = true)],
		["its button is locked", (button) => button.addComponent(Button).shut("busy", true)],
	])("ends when %s", async (_when, end) => {
		const button = hold();
		await engine.run(0.1);
		expect(button.isHeld).toBe(true);
		end(button);
		// Gives `update` a frame in which to see the change.
		await engine.run(0.1);
		expect(button.isHeld).toBe(false);
		expect(heard).toEqual(["hold-start", "hold-end"]);
	});
});

it("a hold on a button that is just too dear goes on, so that somebody can say so", async () => {
	const { node } = box().addComponent(HoldButton);
	// "dear" as the only reason leaves the hold pressable; with "busy" beside it, `isOnly` would
	// be false and the next `update` would end it.
	node.addComponent(Button).shut("dear", true);
	listen(node, "hold-start", "hold-end");
	touch.begin(1, 0, 0);
	await engine.run(0.1);
	expect(heard).toEqual(["hold-start"]);
});

describe("toggles", () => {
	// Without `group` the toggles stand alone; an empty object still makes a group, with its
	// default settings.
	const toggles = (count: number, group?: Partial<ToggleGroup>) => {
		const parent = box();
		if (group) Object.assign(parent.addComponent(ToggleGroup), group);
		return Array.from({ length: count }, (_, index) => {
			const toggle = box(parent, 200 * index).addComponent(Toggle);
			toggle.checkMark = box(toggle.node);
			toggle.node.on("toggle", () => heard.push(`${index} ${toggle.isChecked}`));
			return toggle;
		});
	};
	// One digit for each toggle, in order: "010" means that only the second is checked.
	const checked = (list: Toggle[]) => list.map((toggle) => Number(toggle.isChecked)).join("");

	it("tell of taps, and of `check`, but not when they are set", () => {
		const [toggle] = toggles(1);
		toggle!.isChecked = true;
		expect([heard, toggle!.checkMark!.active]).toEqual([[], true]);
		engine.tap(toggle!.node);
		expect([heard, toggle!.checkMark!.active]).toEqual([["0 false"], false]);
		toggle!.check();
		expect(heard).toEqual(["0 false", "0 true"]);
	});

	// The first toggle is cleared by the tap on the second, yet no "0 false" is heard. Setting the
	// third by hand adds nothing to the list either, so its length stays 2.
	it("of a group clear each other silently, whoever sets them", () => {
		const list = toggles(3, {});
		engine.tap(list[0]!.node);
		engine.tap(list[1]!.node);
		expect([checked(list), heard]).toEqual(["010", ["0 true", "1 true"]]);
		list[2]!.isChecked = true;
		expect([checked(list), heard.length]).toEqual(["001", 2]);
		expect(list[0]!.group!.checked).toBe(list[2]);
	});

	// Without `allowNone` the second tap leaves the toggle checked but still tells "0 true" again.
	// Two calls of `tap` count as separate taps here, unlike `doubleTap`, of which a toggle takes
	// only one.
	it.each([
		[false, "10", "0 true"],
		[true, "00", "0 false"],
	])("of a group that allows none (%s): a second tap leaves %s", (allowNone, left, told) => {
		const list = toggles(2, { allowNone });
		engine.tap(list[0]!.node);
		engine.tap(list[0]!.node);
		expect([checked(list), heard]).toEqual([left, ["0 true", told]]);
	});
});

it("an edit box shows what was written in it, or else what belongs there", () => {
	const edit = box().addComponent(EditBox);
	Object.assign(edit, { placeholder: "Id", label: box(edit.node).addComponent(Label), maxLength: 3 });
	listen(edit.node, "text-changed");
	expect(edit.label!.string).toBe("Id");
	// Null stands for a question that was called off: the text stays and no event comes. The
	// second answer is cut to `maxLength`, so "1024" becomes "102".
	const answers = [null, "1024"];
	setPage({ askText: () => answers.shift()! });
	engine.tap(edit.node);
	expect([edit.string, heard]).toEqual(["", []]);
	engine.tap(edit.node);
	expect([edit.string, edit.label!.string, heard]).toEqual(["102", "102", ["text-changed"]]);
});

// All three boxes share one place: the first lies below, the panel is the blocker's parent, and
// neither may hear the touch.
it("a blocker keeps touches from what lies below and around it", () => {
	listen(box(), "touch-start");
	const panel = box();
	listen(panel, "touch-start");
	box(panel).addComponent(BlockInputEvents);
	touch.begin(1, 0, 0);
	expect(heard).toEqual([]);
});
