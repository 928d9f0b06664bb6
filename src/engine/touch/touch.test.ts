/*
 * Drives the shared `touch` object with made-up fingers and checks which nodes hear what, in which
 * order. `build` turns nested plans into nodes below the canvas and gives those that aren't silent
 * listeners that write to `heard`; most tests then compare that log, or the names that `starts`
 * draws from it. `engine`, `heard` and `nodes` are renewed before each test, and a test that
 * empties `heard` halfway wants to judge only what follows. Places are counted from the middle of
 * the screen, so a plan without `at` lies under a tap at (0, 0). Taps without a time use the
 * engine's clock, and several tests need two of them to count as quick.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { director } from "../director";
import { Node } from "../node";
import { startTestEngine, type TestEngine } from "../testing";
import { Camera } from "../visuals/camera";
import { Mask } from "../visuals/mask";
import { setTouchTaker, type TouchEvent2D, type TouchName, touch, touchNames } from ".";

interface Plan {
	/**
	 * Relative to the parent, so a child at [-300, 0] in a parent at [300, 0] lies at 0 on the
	 * screen.
	 */
	at?: [number, number];
	/**
	 * Without it a node is 100 by 100 and reaches 50 to each side of its place.
	 */
	size?: [number, number];
	zIndex?: number;
	/** Hears nothing. */
	silent?: boolean;
	/** Lets touches through. */
	passes?: boolean;
	masks?: boolean;
	children?: Record<string, Plan>;
}

let engine: TestEngine;
/**
 * The listeners look this variable up when they are called, so a test may put a new array here and
 * go on with the same nodes.
 */
let heard: string[];
/**
 * By name over all depths of the tree: a second node of the same name replaces the first one here,
 * though both stay in the tree.
 */
let nodes: Record<string, Node>;

beforeEach(() => {
	engine = startTestEngine();
	heard = [];
	nodes = {};
});

/** Builds a tree whose nodes write down what they hear, such as "button end". */
function build(plans: Record<string, Plan>, parent = engine.canvas): void {
	// The order of the keys is the order of the siblings, and so decides who lies above when no
	// zIndex does.
	for (const [name, plan] of Object.entries(plans)) {
		const node = new Node(name);
		nodes[name] = node;
		node.setPosition(...(plan.at ?? [0, 0]));
		node.setContentSize(...(plan.size ?? [100, 100]));
		if (plan.masks) node.addComponent(Mask);
		if (!plan.silent) listen(node, plan.passes);
		parent.addChild(node, plan.zIndex);
		build(plan.children ?? {}, node);
	}
}

function listen(node: Node, passes = false): void {
	for (const event of touchNames) {
		// Registered before a test can add listeners of its own, so a node's entry is already
		// written when one of those stops the event or builds something.
		node.on(event, (touched: TouchEvent2D) => {
			heard.push(`${node.name} ${event.slice("touch-".length)}`);
			if (passes) touched.swallow = false;
		});
	}
}

/**
 * Both calls use finger 1, and the end has no place, so the finger lifts exactly where it came
 * down.
 */
function tapAt(x: number, y: number): void {
	touch.begin(1, x, y);
	touch.end(1);
}

/**
 * Keeps the order and the repetitions: a node that was touched twice is listed twice.
 */
const starts = () => heard.filter((entry) => entry.endsWith("start")).map((entry) => entry.split(" ")[0]);

describe("the node that gets a touch", () => {
	const cases: [string, Record<string, Plan>, string[]][] = [
		["the later sibling lies above", { below: {}, above: {} }, ["above"]],
		["a higher zIndex lies above later siblings", { above: { zIndex: 1 }, below: {} }, ["above"]],
		["silent nodes let touches through", { below: {}, above: { silent: true } }, ["below"]],
		["a child gets it before its parent", { parent: { children: { child: {} } } }, ["child", "parent"]],
		[
			"a child outside its parent's rectangle is hit all the same",
			{ parent: { at: [300, 0], children: { child: { at: [-300, 0] } } } },
			["child", "parent"],
		],
		[
			"a mask above hides a node from fingers",
			{ below: {}, window: { silent: true, masks: true, at: [100, 0], children: { row: { at: [-100, 0] } } } },
			["below"],
		],
		[
			"who lets it through passes it to the next below",
			{ lowest: {}, below: {}, above: { passes: true } },
			["above", "below"],
		],
		[
			"a listening parent keeps it although its child lets it through",
			{ below: {}, parent: { children: { child: { passes: true } } } },
			["child", "parent"],
		],
		[
			"nodes of the same branch hear it once",
			{ below: {}, parent: { passes: true, children: { child: { passes: true } } } },
			["child", "parent", "below"],
		],
	];
	// All cases are tapped at (0, 0). In the one with the mask, the window spans x from 50 to 150,
	// while its row stands at 100 - 100 = 0: under the finger but outside the mask, so `collect`
	// never looks at the window's children.
	it.each(cases)("%s", (_name, plans, expected) => {
		build(plans);
		tapAt(0, 0);
		expect(starts()).toEqual(expected);
	});

	it("is found through scale, angle and a moved parent", () => {
		build({ panel: { silent: true, at: [200, 100], children: { button: { at: [50, 0], size: [100, 10] } } } });
		nodes.panel!.angle = 90;
		nodes.panel!.scale = 2;
		// The button now stands upright, 20 wide and 200 high, around (200, 200).
		tapAt(200, 290);
		// This is 90 to the right of the button's middle, and turned upright it reaches only 10 to
		// each side. A search that ignored the angle would take this tap and miss the one before.
		tapAt(290, 200);
		expect(starts()).toEqual(["button"]);
	});

	it("is the one seen there, in a world that its camera has moved", () => {
		build({ world: { silent: true, children: { camera: { silent: true, at: [1000, 0] }, coin: { at: [1100, 0] } } } });
		nodes.camera!.addComponent(Camera).showsWorld = true;
		nodes.camera!.getComponent(Camera)!.onEnable();
		// In the world's space the camera's 1000 is added to the finger's 100, which gives 1100,
		// the place of the coin.
		tapAt(100, 0);
		// Goes the other way, from the coin's place in the world to the screen. `tap` also forgets
		// the tap before it, so this one isn't judged as a quick second.
		touch.tap(nodes.coin!);
		expect(starts()).toEqual(["coin", "coin"]);
	});

	it("is a persistent node when that stands above the scene", () => {
		build({ button: {} });
		// The overlay hangs on the scene itself, not on the canvas that holds the button.
		build({ overlay: {} }, engine.scene);
		director.addPersistRootNode(nodes.overlay!);
		tapAt(0, 0);
		expect(starts()).toEqual(["overlay"]);
	});
});

describe("a touch", () => {
	it("stays with its node and ends with a cancel when the finger is lifted elsewhere", () => {
		build({ button: {}, other: { at: [200, 0] } });
		touch.begin(1, 0, 0);
		touch.move(1, 200, 0);
		touch.end(1, 200, 0);
		// The button ends at x = 50, and `isStillOn` grants 8 more, so 200 is well off it. The
		// other node lies under the lifted finger and still hears nothing, for the touch began
		// elsewhere.
		expect(heard).toEqual(["button start", "button move", "button cancel"]);
	});

	it("tells where the finger is and came from, in the space of the canvas", () => {
		build({ button: { at: [50, 0] } });
		let last: TouchEvent2D | null = null;
		nodes.button!.on("touch-move", (event) => {
			last = event;
		});
		touch.begin(1, 60, 10);
		touch.move(1, 65, 10);
		touch.move(1, 70, 25);
		// The deltas count from the move before, 70 - 65 and 25 - 10, not from the start. The
		// button's own place at 50 enters none of the numbers.
		expect(last).toMatchObject({ id: 1, x: 70, y: 25, startX: 60, startY: 10, deltaX: 5, deltaY: 15 });
	});

	it("goes up until a listener stops it", () => {
		build({ view: { children: { button: {} } } });
		nodes.button!.on("touch-end", (event: TouchEvent2D) => event.stop());
		tapAt(0, 0);
		// The view gets no cancel in place of the end that was stopped.
		expect(heard).toEqual(["button start", "view start", "button end"]);
	});

	it("is forgotten by a node that was hidden meanwhile, though it is back; its parent hears the end", () => {
		build({ list: { children: { row: {} } } });
		touch.begin(1, 0, 0);
		// Off and on again between two events: when the finger lifts, the row looks as it did at
		// the start. That it hears neither end nor cancel shows that the hiding itself was
		// noticed.
		nodes.row!.active = false;
		nodes.row!.active = true;
		touch.end(1);
		expect(heard).toEqual(["row start", "list start", "list end"]);
	});

	it("doesn't fall on what its own listeners bring up", () => {
		build({ below: {}, above: { passes: true } });
		// The popup comes to lie above both nodes while the start is still on its way to `below`.
		// Its absence from the list shows that it isn't sought again between listeners.
		nodes.above!.on("touch-start", () => build({ popup: {} }));
		tapAt(0, 0);
		expect(starts()).toEqual(["above", "below"]);
	});

	it("is taken from the nodes below when the one above keeps it again", () => {
		build({ below: {}, above: {} });
		nodes.above!.on("touch-start", (event: TouchEvent2D) => {
			event.swallow = false;
		});
		nodes.above!.on("touch-end", (event: TouchEvent2D) => {
			event.swallow = true;
		});
		touch.begin(1, 0, 0);
		touch.move(1, 1, 0);
		touch.end(1);
		// The move sets nothing, and `below` hears it: what a node chose at the start holds for
		// later events. Switched on at the end, `swallow` costs `below` its end, and it gets a
		// cancel so that it doesn't stay pressed.
		expect(heard).toEqual(["above start", "below start", "above move", "below move", "above end", "below cancel"]);
	});
});

describe("a deaf subtree", () => {
	it("hears nothing and lets nothing through, not even the second tap of a closing view", () => {
		build({ below: {}, view: { children: { button: {} } } });
		nodes.button!.on("touch-end", () => {
			nodes.view!.deaf = true;
		});
		tapAt(0, 0);
		heard = [];
		tapAt(0, 0);
		// The button still covers `below` while its view is deaf. The tap is lost on it instead of
		// falling through to `below`.
		expect(heard).toEqual([]);
	});

	it("gives back a touch that it had", () => {
		build({ view: { silent: true, children: { button: {} } } });
		touch.begin(1, 0, 0);
		nodes.view!.deaf = true;
		touch.move(1, 1, 0);
		touch.end(1);
		// Exactly one cancel, and nothing of the move and the end after it. The log doesn't tell
		// whether the cancel came with `deaf` or with the move.
		expect(heard).toEqual(["button start", "button cancel"]);
	});
});

describe("fingers", () => {
	it("all count, unless multi-touch is off: then only the first", () => {
		build({ left: { at: [-100, 0] }, right: { at: [100, 0] } });
		const twoTaps = () => {
			heard = [];
			touch.begin(1, -100, 0);
			touch.begin(2, 100, 0);
			touch.end(2);
			touch.end(1);
			return heard;
		};
		expect(twoTaps()).toEqual(["left start", "right start", "right end", "left end"]);
		// From now on the second finger is refused at `begin`, and its `end` finds no finger to
		// lift, so the right node stays silent throughout.
		touch.multiTouch = false;
		expect(twoTaps()).toEqual(["left start", "left end"]);
	});

	it("are heard by global listeners first, one at a time, wherever they fall", () => {
		build({ button: {} });
		const owner = {};
		touch.addGlobalListener((event) => heard.push(`global ${event.x}`), owner);
		touch.begin(1, 300, 0);
		touch.begin(2, 0, 0);
		touch.end(1);
		touch.end(2);
		tapAt(0, 0);
		expect(starts()).toEqual(["button", "button"]);
		// The first finger falls on no node and is heard all the same. The second comes down while
		// the first is held and isn't reported; the last tap is, since by then both are lifted.
		expect(heard.filter((entry) => entry.startsWith("global"))).toEqual(["global 300", "global 0"]);
		// The global entry stands directly before the button's, which proves that global listeners
		// come first.
		expect(heard.indexOf("global 0")).toBe(heard.lastIndexOf("button start") - 1);
	});
});

describe("the second of two quick taps in one place", () => {
	/** The first one takes a button away; answers who hears the second. */
	const secondTap = (passed: number, x = 5) => {
		touch.begin(1, 0, 0, 1000);
		touch.end(1, 2, 0, 1100);
		nodes.button!.removeFromParent();
		heard = [];
		touch.begin(1, x, 0, 1100 + passed);
		touch.end(1, x, 0, 1150 + passed);
		return heard;
	};

	it.each([
		["means what was there at the first", 150, 5, []],
		["is another tap when it comes later", 350, 5, ["below start", "below end"]],
		["is another tap elsewhere", 150, 80, ["below start", "below end"]],
	])("%s", (_, passed, x, hears) => {
		// `below` reaches to 100 and the button only to 50, so a tap at 80 falls on `below` alone.
		// It is also more than the 60 away that still counts as the same place.
		build({ below: { size: [200, 200] }, button: {} });
		expect(secondTap(passed, x)).toEqual(hears);
		touch.begin(1, x, 0, 1250 + passed);
		touch.end(1, x, 0, 1300 + passed);
		// The third tap comes 100 after the second was lifted and in its place, so it is quick as
		// well and shares its aim: silence follows on silence, and `below` on `below`.
		expect(heard).toEqual([...hears, ...hears]); // and so does the third
	});

	it("is another tap on the button beside, or on one that was missed, but not on what has come or was covered", () => {
		const size = [40, 40] as [number, number];
		// The left button spans x from -42 to -2 and the right one from 2 to 42, with a gap of 4
		// between them. All taps in a row are less than 60 apart, so only what they fall on can
		// tell them from repeated ones.
		const buttons = { left: { at: [-22, 0], size }, right: { at: [22, 0], size } } satisfies Record<string, Plan>;
		build({ panel: { size: [300, 300], children: buttons } });
		const taps = (...places: number[]) => {
			heard = [];
			for (const x of places) tapAt(x, 0);
			// 500 away from the others, this tap is no quick second of theirs. It replaces the
			// last tap, so the next row starts with a fresh aim, and the panel, which reaches to
			// 150, doesn't hear it.
			touch.begin(1, 0, 500); // the next row of taps begins
			touch.end(1);
			return starts().filter((name) => name !== "panel");
		};
		expect(taps(-12, 12)).toEqual(["left", "right"]);
		expect(taps(56, 30)).toEqual(["right"]);
		// Only 2 beside the right button. The `slack` of 8 is for a finger that is lifted, so a
		// start here misses the button, and the next tap is the first that it hears.
		expect(taps(44, 30)).toEqual(["right"]);
		touch.begin(1, -4, 0);
		touch.end(1, 0, 0); // fingers waver
		expect(taps(12)).toEqual(["right"]);
		// Without listeners on the panel, the tap at 0 falls into the gap and meets nobody. The
		// tap at 12 must count even after such a one.
		nodes.panel!.removeAllListeners();
		expect(taps(-12, 0, 12)).toEqual(["left", "right"]);
		build({ shade: { size: [300, 300] } }, nodes.panel);
		nodes.shade!.on("touch-end", () => nodes.shade!.removeFromParent());
		// The right button was there all along, but covered: the first tap couldn't have been
		// meant for it, so the second isn't given to it.
		expect(taps(-12, 12)).toEqual(["shade"]);
		nodes.left!.on("touch-end", () => build({ newcomer: { at: [22, 0], size } }, nodes.panel));
		// The newcomer covers the right button from the end of the first tap on. The second tap
		// reaches neither of them.
		expect(taps(-12, 12)).toEqual(["left"]);
	});

	it("counts in a list, where the next row has moved up", () => {
		const row = { silent: true, children: { button: {} } };
		build({ below: { size: [200, 200] }, list: { silent: true, children: { row } } });
		build({ row }, nodes.list);
		// Both rows have the same name, so `nodes.row` is the one built last.
		const [last, first] = [nodes.row!, nodes.list!.children[0]!];
		nodes.button = first.children[0];
		// Moves the second row out of the way, so that the first tap can only meet the first row's
		// button.
		last.x = 200;
		touch.begin(1, 0, 0, 1000);
		touch.end(1, 0, 0, 1050);
		first.removeFromParent();
		// Now the second row's button is under the finger. `isAnother` compares by `path` and not
		// by node, so a button in the same position of a like row can pass for the one that was
		// met.
		last.x = 0;
		heard = [];
		touch.begin(1, 0, 0, 1200);
		expect(heard).toEqual(["button start"]);
	});

	it("belongs to a view that was still opening at the first", () => {
		build({ view: { silent: true, children: { button: {} } } });
		nodes.view!.deaf = true;
		tapAt(0, 0);
		nodes.view!.deaf = false;
		tapAt(0, 0);
		// One pair only, and it is the second tap's: the first fell on the deaf view and was heard
		// by nobody.
		expect(heard).toEqual(["button start", "button end"]);
	});

	it("may follow on a drag, which is no tap", () => {
		build({ below: { size: [200, 200] }, button: {} });
		touch.begin(1, 0, 0);
		touch.move(1, 90, 0);
		// Lifted 90 from where it came down, more than the 60 that a tap may stray, so no tap is
		// remembered. After a real tap, the quick one below would be lost, as in the first case of
		// the table above.
		touch.end(1, 0, 90);
		nodes.button!.removeFromParent();
		heard = [];
		tapAt(0, 0);
		expect(heard).toEqual(["below start", "below end"]);
	});

	describe("leaves a list to the finger", () => {
		// Shared by the tests of this block, hence emptied before each and not replaced.
		const pulls: string[] = [];
		beforeEach(() => {
			pulls.length = 0;
			const row: Plan = { silent: true, children: { button: { size: [40, 40] } } };
			build({ list: { silent: true, size: [300, 300], children: { row } } });
			// The list is silent, and its taker alone makes it a node that listens to touches.
			setTouchTaker(nodes.list!, {
				touchBegan: () => {},
				wantsTouch: ({ y, startY }) => Math.abs(y - startY) > 8,
				touchMoved: ({ startX }) => pulls.push(`pull from ${startX}`),
				touchLeft: () => {},
			});
		});
		const pull = (x: number, y: number) => {
			touch.begin(1, x, 0);
			// With y = 30 this single move is past the 8 that the taker waits for, so it takes the
			// touch here and hears this very move.
			touch.move(1, x, y);
			touch.end(1);
		};

		it.each([
			["beside a button after a tap on it", 10, 40],
			["on a button after a tap beside it", 40, 10],
		])("that pulls %s", (_, tap, from) => {
			// The button reaches to 20: 10 is on it, 40 beside it. They are 30 apart, so the pull
			// begins as a quick second tap in both cases.
			tapAt(tap, 0);
			pull(from, 30);
			expect(pulls).toEqual([`pull from ${from}`]);
		});

		it("that pulls what its tap has uncovered", () => {
			build({ shade: { size: [300, 300] } });
			nodes.shade!.on("touch-end", () => nodes.shade!.removeFromParent());
			tapAt(10, 0);
			pull(10, 30);
			// The button lies under the pulling finger too but is missing from the starts: it was
			// covered at the tap, and only the list may use this touch.
			expect([pulls, starts()]).toEqual([["pull from 10"], ["shade"]]);
		});

		it("that has pulled it a little: its next tap means whatever it meets", () => {
			// The finger ends 30 from its start, near enough for a tap. Only `isPulling` keeps
			// `end` from remembering it as one, and so lets the new row hear the next tap.
			pull(40, 30);
			build({ nextRow: { size: [40, 40] } }, nodes.list);
			heard = [];
			tapAt(10, 0);
			expect(heard).toEqual(["nextRow start", "nextRow end"]);
		});
	});
});

describe("redispatch", () => {
	const sendOn = (...names: TouchName[]) => {
		build({ target: { at: [200, 0] }, overlay: {} });
		// Added after the overlay's own logging listener, so the overlay's entry comes before the
		// target's.
		for (const name of names) nodes.overlay!.on(name, (event: TouchEvent2D) => touch.redispatch(event, nodes.target!));
		tapAt(0, 0);
		return heard;
	};

	it("makes a touch another node's own", () => {
		let event: TouchEvent2D | null = null;
		expect(sendOn("touch-start", "touch-end")).toEqual(["overlay start", "target start", "overlay end", "target end"]);
		nodes.target!.on("touch-start", (sent) => {
			event = sent;
		});
		tapAt(0, 0);
		// The finger came down on the overlay, 200 away; the event that is sent on names the new
		// node as its target nonetheless.
		expect(event).toMatchObject({ target: nodes.target, currentTarget: nodes.target });
	});

	it("leaves no node pressed when the end isn't sent", () => {
		// The cancel comes at the lifting, after the overlay has heard its end.
		expect(sendOn("touch-start")).toEqual(["overlay start", "target start", "overlay end", "target cancel"]);
	});
});

describe("a taker", () => {
	it("follows the touches inside its node and can take one from the child that has it", () => {
		build({ list: { size: [300, 300], children: { row: {} } } });
		setTouchTaker(nodes.list!, {
			touchBegan: () => heard.push("taker began"),
			// The move to 10 is refused and goes to the row. The one to 20 is granted: the row
			// gets its cancel first, then the taker hears that same move.
			wantsTouch: (event) => event.y >= 20,
			touchMoved: (event) => heard.push(`taker moved to ${event.y}`),
			touchLeft: () => heard.push("taker left"),
		});
		touch.begin(1, 0, 0);
		for (const y of [10, 20, 30]) touch.move(1, 0, y);
		touch.end(1);
		// The list listens as well, and its own entries would only blur the order between row and
		// taker.
		expect(heard.filter((entry) => !entry.startsWith("list"))).toEqual([
			"taker began",
			"row start",
			"row move",
			"row cancel",
			"taker moved to 20",
			"taker moved to 30",
			"taker left",
		]);
	});
});
