/*
 * Checks the counting label by itself, then whole flights from `addAsset` to the count at the
 * counter. `makeCounter` builds a node that both counts and registers as a place to fly to.
 * Registration is scheduled, so flight tests with a counter run 0.1 s before they send anything.
 * Icons land after 0.2 + 0.02 + 0.4 = 0.62 s and the count takes 0.15 s more, so one second is
 * enough to see the total.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { captureLog } from "../../core/testing";
import { instantiate, Label, Node, Prefab } from "../../engine";
import { node } from "../../engine/prefab";
import type { TestEngine } from "../../engine/testing";
import { introduce, neighbours, UserData } from "../../player";
import { startTestPlayer } from "../../player/testing";
import { assetFlights } from "../kit";
import { countAsset } from "../money/countAsset";
import { bundlesOf } from "../testing";
import { AddCoinLabel } from "./AddCoinLabel";
import flyIcon from "./UIAssetFlyIcon.prefab";
import { UIAssetFlyItem } from "./UIAssetFlyItem";
import { UIAssetFlyView } from "./UIAssetFlyView";

let game: TestEngine;

function makeCounter(x = 0): AddCoinLabel {
	const place = new Node("counter");
	place.x = x;
	place.addComponent(Label);
	const counter = place.addComponent(AddCoinLabel);
	// The asset type keeps its default, the coin, which the flight tests send as id 1.
	Object.assign(place.addComponent(UIAssetFlyItem), { addCoinLabel: counter });
	return counter;
}

describe("a counting label", () => {
	let counter: AddCoinLabel;
	let heard: string[];

	beforeEach(async () => {
		game = await startTestPlayer();
		counter = makeCounter();
		game.canvas.addChild(counter.node);
		heard = [];
		counter.node.on("finished", () => heard.push("finished"));
	});

	it("counts to the exact sum and tells once", async () => {
		counter.string = "100";
		counter.playBy("50", 0.15, () => heard.push("called"));
		await game.run(0.1);
		// Two thirds of the time are over, so about 133 is shown; 110 leaves room for uneven
		// frames.
		expect(Number(counter.string)).toBeGreaterThan(110);
		await game.run(0.1);
		expect([counter.string, counter.getLabel()!.string, heard]).toEqual(["150", "150", ["called", "finished"]]);
	});

	it("adds up flights that land while it counts", async () => {
		counter.playBy(10, 0.15, () => heard.push("first"));
		await game.run(0.05);
		// The first count is called off at about 3 of 10: its callback and "finished" come at
		// once, and the new count aims at 10 + 5 = 15.
		counter.playBy(5, 0.15, () => heard.push("second"));
		expect(heard).toEqual(["first", "finished"]);
		await game.run(0.3);
		expect([counter.string, heard.length]).toEqual(["15", 4]);
	});

	it("gives way to the truth, and ends in silence when stopped", async () => {
		counter.playTo(1000, 0.5, () => heard.push("called"));
		await game.run(0.1);
		// Setting a value drops the running count, so its callback stays out of `heard` even after
		// its time is over.
		counter.string = 7;
		await game.run(1);
		expect([counter.string, counter.getRunning()]).toEqual(["7", false]);
		counter.playTo("1234567.4", 0.5);
		counter.stop();
		expect([counter.getLabel()!.string, heard]).toEqual(["1,234,567", []]);
	});
});

describe("flying icons", () => {
	// Icons in the air are children of the canvas here and bear the name of the prefab's root
	// node.
	const flying = () => game.canvas.children.filter(({ name }) => name === "UIAssetFlyIcon").length;

	beforeEach(async () => {
		game = await startTestPlayer({
			tables: { assets: { 1: { type: 1 }, 11101: { type: 2 } } },
			bundles: bundlesOf([flyIcon]),
		});
		captureLog(); // there are no pictures here
		const view = instantiate(new Prefab(node("screen", {}, [], [assetFlights("flights")])));
		view.getComponentInChildren(UIAssetFlyView)!.prefab = new Prefab(flyIcon.root);
		game.canvas.addChild(view);
	});

	it.each([
		[3, undefined, 3],
		["250", undefined, 10],
		[250, 2, 2],
	])("are as many as there are coins, up to a handful: %s, %s", async (amount, flyCnt, expected) => {
		const counter = makeCounter(300);
		game.canvas.addChild(counter.node);
		await game.run(0.1);
		UIAssetFlyView.Instance!.addAsset(1, amount, { sourcePos: { x: 0, y: 0 }, flyCnt });
		// All icons are on the canvas from the start, as their delays only hold back the tweens;
		// the counter waits for the landing.
		expect([flying(), counter.string]).toEqual([expected, "0"]);
		await game.run(1);
		expect([flying(), counter.string]).toEqual([0, `${amount}`]);
	});

	it("count nothing twice that the counter shows already", async () => {
		UserData.Instance.setItem(1, 50);
		const counter = makeCounter(300);
		game.canvas.addChild(counter.node);
		counter.setValue(50);
		await game.run(0.1);
		// With `isHeld` true the landing counts to the wallet's 50 instead of adding 40, which
		// would give 90.
		UIAssetFlyView.Instance!.addAsset(1, 40, { sourcePos: { x: 0, y: 0 }, isHeld: () => true });
		await game.run(1);
		expect(counter.string).toBe("50");
	});

	it("count nothing twice when the player looks away before they land", async () => {
		introduce(neighbours, { flights: UIAssetFlyView.Instance! });
		const counter = makeCounter(300);
		game.canvas.addChild(counter.node);
		countAsset(counter, 1, counter);
		await game.run(0.1);
		UserData.Instance.addCoin(100, { sourcePos: { x: 0, y: 0 } });
		game.hide();
		game.show();
		await game.run(1);
		// A counter that took over the wallet's 100 on return and then added the flight's 100
		// would show 200.
		expect(counter.string).toBe("100");
	});

	it("go to the counter in front, and again to the one behind when that has gone", async () => {
		const [behind, inFront] = [makeCounter(300), makeCounter(-300)];
		game.canvas.addChild(behind.node);
		await game.run(0.1);
		// It registers later than the other one and so stands last in the list, where `fly` looks
		// for its target.
		game.canvas.addChild(inFront.node);
		await game.run(0.1);
		const send = () => UIAssetFlyView.Instance!.addAsset(1, 5, { sourcePos: { x: 0, y: 0 } });
		send();
		await game.run(1);
		expect([behind.string, inFront.string]).toEqual(["0", "5"]);
		inFront.node.destroy();
		// Sent without a pause: destroying the node must have unregistered it already.
		send();
		await game.run(1);
		expect(behind.string).toBe("5");
	});

	// No time runs in this test, so each callback has to come from within the call itself. Coins
	// find no target, the card's key 10000 + 2 has none either, and id 3 lies below 10000, so it
	// is answered before any lookup.
	it("keep nobody waiting when they have nowhere to go", () => {
		const heard: string[] = [];
		UIAssetFlyView.Instance!.addAsset(1, 5, { callback: () => heard.push("coins") });
		UIAssetFlyView.Instance!.addOtherAsset(11101, 1, { callback: () => heard.push("gear") });
		UIAssetFlyView.Instance!.addOtherAsset(3, 1, { callback: () => heard.push("no card") });
		expect([heard, flying()]).toEqual([["coins", "gear", "no card"], 0]);
	});
});
