/*
 * Follows three nodes through the pool: one is put back singly, the others by `clear`, and at the
 * end the pool is destroyed while two are out.
 */
import { expect, it } from "vitest";
import { Node, Prefab } from "../engine";
import { node } from "../engine/prefab";
import { startTestEngine } from "../engine/testing";
import { UIPool } from "./UIPool";

it("hands the same nodes out again, and destroys only those that it holds", async () => {
	const { canvas, run } = startTestEngine();
	const pool = canvas.addComponent(UIPool);
	pool.prefab = new Prefab(node("cell"));
	const cells = [pool.get(), pool.get(), pool.get()];
	const shelf = new Node("shelf");
	for (const cell of cells) shelf.addChild(cell);
	// The last node takes the freed middle slot in the pool's list, so `clear` still finds both
	// others.
	pool.put(cells[1]!);
	expect(shelf.children).toEqual([cells[0], cells[2]]);

	pool.clear();
	const again = [pool.get(), pool.get(), pool.get()];
	expect(new Set(again)).toEqual(new Set(cells));

	pool.put(again[0]!);
	pool.destroy();
	await run(0.1);
	expect(again.map((cell) => cell.isValid)).toEqual([false, true, true]);
});
