/*
 * Runs a `ListView` in a test game and checks which entries get widgets, where these stand and
 * when the pull callbacks run. Each test calls `open`, which sets the shared variables anew. The
 * list picks its range in `lateUpdate`, so a frame must run after a scroll before `shown` tells
 * the new state.
 */
import { expect, it, type Mock, vi } from "vitest";
import { AssetMgr } from "../../core";
import { startTestGame, type TestGame } from "../../core/testing";
import { instantiate, type Node } from "../../engine";
import { node, prefab } from "../../engine/prefab";
import { list } from "../kit";
import { bundlesOf } from "../testing";
import { ListView } from "./ListView";
import { ListViewAdapter } from "./ListViewAdapter";

/**
 * With the gap of 10, lines follow each other at exactly this distance, so its multiples are
 * offsets where a line starts.
 */
const LINE = 100;
const template = prefab("Game", "item", node("item", { width: 190, height: LINE - 10 }));

class Numbers extends ListViewAdapter<number> {
	widgets = new Set<Node>();
	override updateView(widget: Node): void {
		this.widgets.add(widget);
	}
}

let game: TestGame;
let view: ListView;
let numbers: Numbers;
let down: Mock;
let up: Mock;

async function open(count: number, column = 1): Promise<void> {
	const source = list("list", {
		width: 400,
		height: 5 * LINE,
		template: "item",
		column,
		spacing: { x: 10, y: 10 },
	});
	game = await startTestGame({ bundles: bundlesOf([template, prefab("Game", "list", source)]) });
	const root = instantiate(await AssetMgr.Instance.loadPrefabAsync("Game", "list"));
	view = root.getComponent(ListView)!;
	numbers = new Numbers();
	numbers.setDataSet(Array.from({ length: count }, (_, index) => index));
	game.canvas.addChild(root);
	[down, up] = [vi.fn(), vi.fn()];
	// The first frame can already tell of the end, so both callbacks must be there before it runs.
	view.pullDown(down);
	view.pullUp(up);
	view.setAdapter(numbers);
	await game.run(0.1);
}

/**
 * The map keeps the order of filling, not of indexes; a bare `sort` would compare them as text.
 */
const shown = () => [...view.getItems().keys()].sort((a, b) => a - b);
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
const scrollTo = async (y: number) => {
	view.getScrollView()!.scrollToOffset({ x: 0, y });
	await game.run(0.1);
};

it("keeps few widgets, and uses those that scroll out for what scrolls in", async () => {
	await open(100);
	expect(shown()).toEqual(range(0, 7));
	const first = view.getItems().get(0);
	const fill = vi.spyOn(numbers, "updateView");
	await scrollTo(LINE);
	expect([shown(), view.getItems().get(8), fill.mock.calls.length]).toEqual([range(1, 8), first, 1]);
	await scrollTo(1e6);
	expect(shown().at(-1)).toBe(99);
	await scrollTo(0);
	expect(numbers.widgets.size).toBeLessThanOrEqual(8);
	view.notifyUpdate();
	await game.run(0.1);
	expect(fill).toHaveBeenLastCalledWith(expect.anything(), 7, 7);
});

it("stands entries side by side", async () => {
	await open(9, 2);
	const place = (index: number) => {
		const { x, y } = view.getItems().get(index)!;
		return [x, y];
	};
	expect([place(0), place(5)]).toEqual([
		[-105, -45],
		[95, -245],
	]);
	expect(view.getScrollView()!.content!.height).toBe(5 * LINE);
});

it("shows all that has room, and tells at once that this is the end", async () => {
	await open(4);
	expect([shown(), view.getScrollView()!.getMaxScrollOffset().y]).toEqual([range(0, 3), 0]);
	expect([down.mock.calls.length, up.mock.calls.length]).toEqual([0, 1]);
});

it("turns pages, and knows the last one", async () => {
	await open(12);
	// Pages are 500 high and the content 1190, so only the third, ending at 1500, reaches the end.
	expect([0, 1, 2].map((page) => view.scrollToPage(page))).toEqual([false, false, true]);
	await game.run(0.1);
	expect(shown()).toEqual(range(6, 11));
	expect([view.scrollToPage(1, 3), view.getScrollView()!.getScrollOffset().y]).toEqual([false, 3 * LINE]);
});

it("tells once for each drag that an end was reached", async () => {
	await open(20);
	const pull = async (way: number) => {
		await game.drag(view.node, { x: 0, y: way });
		await game.run(1);
		return [down.mock.calls.length, up.mock.calls.length];
	};
	expect(await pull(-200)).toEqual([1, 0]);
	expect(await pull(-200)).toEqual([2, 0]);
	// The last pull also marked the bottom as told, so this scroll stays silent until a new drag
	// clears the mark.
	await scrollTo(14 * LINE);
	expect(await pull(100)).toEqual([2, 1]);
	numbers.setDataSet([]);
	view.notifyUpdate();
	expect(await pull(-200)).toEqual([2, 1]);
	expect(shown()).toEqual([]);
});

it("keeps its first entry in sight when a long screen gives it more room", async () => {
	await open(20);
	view.getScrollView()!.content!.parent!.height += 2 * LINE;
	await game.run(0.1);
	// 700 of height shows 7 lines; 2 spare ones make 9 the last index.
	expect([view.getScrollView()!.getScrollOffset().y, shown()]).toEqual([0, range(0, 9)]);
});
