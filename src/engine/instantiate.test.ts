/*
 * Checks that building from a prefab and copying a living node both give a tree of its own. A
 * small prefab whose slots point up, down and at themselves is put into a test bundle and loaded
 * anew before each test. The tests then compare identities, to see that references land in the
 * same tree and that lists are not shared. The last test covers what fails while a prefab is
 * written and what is only logged while it is built.
 */
import { beforeEach, expect, test, vi } from "vitest";
import {
	assets,
	Component,
	component,
	instantiate,
	Label,
	Node,
	Prefab,
	SpriteFrame,
	services,
	Texture,
} from "./index";
import { at, frame, node, prefab, use } from "./prefab";
import { startTestEngine } from "./testing";

@component("TestSlot")
class Slot extends Component {
	icon: SpriteFrame | null = null;
	owner: Node | null = null;
	next: Slot | null = null;
	parts: Node[] = [];
	sizes = { small: [1, 2] };
	count = 0;
}

/**
 * Paths count from the node that carries the component, so for `row/b` both "../" and ".." mean
 * `row`: the first gives the node, the second its Slot.
 */
const part = (name: string) =>
	node(name, { x: 5, zIndex: 2, active: false }, [use(Slot, { owner: at("../"), next: at("..", Slot) })]);

const source = prefab(
	"Game",
	"UI/slots",
	node(
		"slots",
		{ width: 100 },
		[
			use(Slot, {
				icon: frame("icon"),
				owner: at(""),
				next: at("row/b", Slot),
				parts: [at("row/a"), at("row/b")],
				sizes: { small: [3] },
				count: 4,
			}),
		],
		[node("row", {}, [use(Slot)], [part("a"), part("b")])],
	),
);

const icon = SpriteFrame.ofTexture(new Texture("icon.png", 8, 8));
let original: Prefab;

// The icon is in the same bundle as the prefab, so the reference made by `frame("icon")` has a
// loaded asset to resolve to.
beforeEach(async () => {
	startTestEngine({ bundles: { Game: { icon, "UI/slots": source } } });
	original = await new Promise((resolve) => {
		assets.getBundle("Game")!.load("UI/slots", Prefab, null, (_error, asset) => resolve(asset!));
	});
});

test("an instance refers to its own parts and shares no list", () => {
	const [one, two] = [instantiate(original), instantiate(original)];
	const slot = one.getComponent(Slot)!;
	const b = one.getChildByPath("row/b")!;
	expect(slot).toMatchObject({ icon, owner: one, next: b.getComponent(Slot), count: 4, sizes: { small: [3] } });
	expect(slot.parts).toEqual([one.getChildByPath("row/a"), b]);
	expect(b).toMatchObject({ x: 5, zIndex: 2, active: false });
	expect(b.getComponent(Slot)).toMatchObject({ owner: b.parent, next: b.parent!.getComponent(Slot) });
	// One instance is changed only now, so that the other would show it if the two shared a list.
	slot.sizes.small.push(9);
	slot.parts.pop();
	expect(two.getComponent(Slot)).toMatchObject({ sizes: { small: [3] }, parts: { length: 2 } });
});

test("a copy of a living node does so too, and keeps its references to the outside", () => {
	const live = instantiate(original);
	// This node is no part of the copied tree, so it has no twin there and the copy must refer to
	// the very same node.
	const outside = new Node("outside");
	const slot = live.getComponent(Slot)!;
	Object.assign(slot, { owner: outside, count: 7 });
	live.x = 30;
	const copy = instantiate(live);
	expect(copy.id).not.toBe(live.id);
	expect(copy).toMatchObject({ name: "slots", x: 30, width: 100, parent: null });
	expect(copy.getComponent(Slot)).toMatchObject({ icon, owner: outside, count: 7 });
	expect(copy.getComponent(Slot)!.next).toBe(copy.getChildByPath("row/b")!.getComponent(Slot));
	expect(copy.getComponent(Slot)!.sizes.small).not.toBe(slot.sizes.small);
});

test("copies of widgets show the same", () => {
	const label = new Node("label").addComponent(Label);
	label.string = "Hi";
	label.fontSize = 44;
	expect(instantiate(label.node).getComponent(Label)).toMatchObject({ string: "Hi", fontSize: 44 });
});

test("a source with a wrong reference fails when it is written, an unknown component when it is used", () => {
	const wrong = (field: Node) => () => prefab("Game", "x", node("x", {}, [use(Slot, { owner: field })]));
	expect(wrong(at("row"))).toThrow('missing node "row"');
	// An empty path means the node itself, and that node does carry a Slot, so this reference is
	// right.
	expect(() => prefab("Game", "x", node("x", {}, [use(Slot, { next: at("", Slot) })]))).not.toThrow();
	class Unnamed extends Component {}
	expect(() => use(Unnamed)).toThrow("not registered");

	const error = vi.spyOn(services.log, "error").mockReturnValue();
	// Data made by hand gets past the check in `use`. The unknown component is logged once and
	// left out, and the child is built all the same.
	const old = instantiate(new Prefab({ name: "old", components: [["Removed", {}]], children: [{ name: "child" }] }));
	expect(error).toHaveBeenCalledOnce();
	error.mockRestore();
	expect(old.children).toHaveLength(1);
});
