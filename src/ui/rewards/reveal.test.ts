/*
 * Checks how `ISummonResultView` lays out, reveals and marks drawn cards, with a bare view around
 * the kit's grid. A fresh game, tables and view are made before each test. `reveal` uses that one
 * view again and again: it takes it off the canvas, gives it new results and puts it back, which
 * starts a new reveal.
 */
import { beforeEach, expect, it } from "vitest";
import { AssetMgr, SUMMON_TYPE } from "../../core";
import { startTestGame, type TestGame } from "../../core/testing";
import { component, instantiate } from "../../engine";
import { node, prefab, use } from "../../engine/prefab";
import { useTables } from "../../tables/testing";
import { revealFields, revealGrid } from "../kit";
import { bundlesOf } from "../testing";
import { ISummonResultView, type SummonResult } from "./ISummonResultView";
import cellPrefab from "./UISummonResultItem.prefab";

/**
 * The tables below give the first two the gear types 1 and 2 and the toy none, which decides their
 * badges.
 */
const [SWORD, ARMOUR, TOY] = [11101, 12101, 81501];

@component("TestReveal")
class TestReveal extends ISummonResultView {
	override reuse(results: SummonResult[]): void {
		this.results = results;
	}
}

const source = prefab(
	"Game",
	"reveal",
	node("reveal", {}, [use(TestReveal, revealFields("grid"))], [revealGrid("grid")]),
);

let game: TestGame;
let view: TestReveal;

beforeEach(async () => {
	game = await startTestGame({ bundles: bundlesOf([source, cellPrefab]) });
	useTables({
		gear: {
			[SWORD]: { id: SWORD, type: 1, quality: 2, icon: "sword" },
			[ARMOUR]: { id: ARMOUR, type: 2, quality: 5, icon: "shield" },
		},
		toy: { [TOY]: { id: TOY, quality: 5, icon: "toy" } },
	});
	view = instantiate(await AssetMgr.Instance.loadPrefabAsync("Game", "reveal")).getComponent(TestReveal)!;
});

/** Reveals so many cards, and answers how they stand. */
async function reveal(count: number, seconds = 2) {
	// A view that still stands on the canvas from an earlier call has to leave first, or adding it
	// would not enable it anew.
	view.node.removeFromParent();
	view.reuse(Array.from({ length: count }, () => ({ id: SWORD, type: SUMMON_TYPE.Gear })));
	game.canvas.addChild(view.node);
	await game.run(seconds);
	const places = view.items.map(({ node }) => node.convertToWorldSpaceAR());
	// Rounded, so that tiny differences between heights don't count as rows of their own.
	const rows = [...new Set(places.map(({ y }) => Math.round(y)))];
	return { places, rows, scrolls: view.scrollView.vertical, place: view.scrollView.getScrollOffset().y };
}

it("begins with a row in the middle, wraps the sixth card and scrolls from the 26th on", async () => {
	const few = await reveal(3);
	expect([few.rows, few.places.map(({ x }) => Math.round(x)), few.scrolls]).toEqual([[0], [-124, 0, 124], false]);
	const more = await reveal(6);
	// Two rows lie equally far above and below the middle, so their heights add up to 0.
	expect([more.rows.length, more.rows[0]! + more.rows[1]!, more.scrolls]).toEqual([2, 0, false]);
	expect((await reveal(25)).scrolls).toBe(false);
	// With five cards to a row, 25 fill five rows and the 26th begins a sixth.
	const many = await reveal(26);
	expect([many.rows.length, many.scrolls, many.place > 0]).toEqual([6, true, true]);
	expect((await reveal(1)).places).toEqual([{ x: 0, y: 0 }]);
});

it("stops when it is closed, and begins anew", async () => {
	// A tenth of a second is too short for 30 cards, so the view is closed in the middle of its
	// reveal.
	await reveal(30, 0.1);
	expect(view.items.length).toBeGreaterThan(3);
	expect(view.items.length).toBeLessThan(10);
	view.node.removeFromParent();
	// A reveal that went on after closing would add cells during this second.
	await game.run(1);
	expect(view.items).toEqual([]);
	expect((await reveal(2)).places).toHaveLength(2);
});

it("tells what kind of card it is", async () => {
	view.reuse([
		{ id: ARMOUR, type: SUMMON_TYPE.Armor },
		{ id: TOY, type: SUMMON_TYPE.Toy },
		{ id: 99, type: SUMMON_TYPE.Skill },
	]);
	game.canvas.addChild(view.node);
	await game.run(1);
	// Card 99 is in neither of the tables above, so no cell comes for it.
	const [armour, toy, ...others] = view.items;
	expect(others).toEqual([]);
	expect([armour!.typeSprite.spriteFrame, toy!.typeSprite.spriteFrame]).toEqual([armour!.armorSf, null]);
	expect([armour!.quality, toy!.quality]).toEqual([5, 4]);
	// 4 is the lowest quality that glows, so 4 and 3 try both sides of the limit.
	armour!.playGlow(4);
	expect(armour!.glowNode).toMatchObject({ active: true, color: "#DF6DD8" });
	armour!.playGlow(3);
	expect(armour!.glowNode.active).toBe(false);
});
