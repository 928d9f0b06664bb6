/*
 * Puts the player card on a canvas with the real toast and changes the battle value through a
 * lasting HP bonus. It then follows the toast from fading in to vanishing, and finally makes a
 * change that must stay untold.
 */
import { expect, it } from "vitest";
import { GlobalEvent, MgrUi, NumberPlus, PROP_TYPE, UIPrefabs } from "../../core";
import { globalEvents, instantiate, type Label, Prefab, type Rect, rectsMeet } from "../../engine";
import { prefab } from "../../engine/prefab";
import { MgrUser, PropAddation } from "../../player";
import { startTestPlayer } from "../../player/testing";
import { ToastAtkView } from "../../ui";
import { bundlesOf } from "../../ui/testing";
import toastPrefab from "../../ui/toast/ToastAtkView.prefab";
import { playerCard } from "./playerCard";

/** The inner half of a box: a line of text is higher than its letters. */
const heart = ({ x, y, width, height }: Rect): Rect => ({
	x: x + width / 4,
	y: y + height / 4,
	width: width / 2,
	height: height / 2,
});
const card = prefab("Game", "card", playerCard("player", {}));

it("tells once what a burst of changes has made of the battle value, and nothing when the game begins", async () => {
	const game = await startTestPlayer({ bundles: bundlesOf([card, toastPrefab]) });
	game.app.addComponent(MgrUi);
	const player = instantiate(new Prefab(card.root, "Game"));
	player.setPosition(-321, 600);
	game.canvas.addChild(player);
	await game.run(2);
	const value = () => MgrUser.Instance.calcTotalAtk();
	const toast = () => MgrUi.Instance.getView(UIPrefabs.ToastAtk.url);
	const told = () => {
		const view = toast()?.getComponent(ToastAtkView);
		return view && [view.atkLabel!.string, view.atkAddLabel!.string];
	};

	// Read after two seconds of running, so that the gain told later is measured from a settled
	// value.
	const before = value();
	const lasting = new PropAddation().setProp(PROP_TYPE.HP);
	lasting.value = 100;
	lasting.active();
	await game.run(0.1);
	// Only 0.1 seconds after the first change, less than the 0.2 that end a burst. The toast must
	// therefore tell one sum, counted from `before`.
	lasting.value = 200; // the same burst
	const opacities: number[] = [];
	// Half a second in steps of one frame: enough for the burst to end and the toast to fade in.
	// Frames without a toast count as 0.
	for (let frame = 0; frame < 30; frame++) {
		await game.run(1 / 60);
		opacities.push(toast()?.opacity ?? 0);
	}
	expect(opacities.find((opacity) => opacity > 0)).toBeLessThan(255); // it fades in, from nothing
	expect(opacities.at(-1)).toBe(255);
	expect(told()).toEqual([value(), NumberPlus.sub(value(), before)].map((amount) => NumberPlus.format(amount)));
	const place = toast()!.getBoundingBoxToWorld();
	// Boxes are shrunk to their middle half first, so one 40 high counts with its inner 20 and a
	// mere touch of the edges is no overlap.
	const covered = player.children.filter((part) => rectsMeet(heart(part.getBoundingBoxToWorld()), place));
	expect(covered.map(({ name }) => name)).toEqual(["worth"]);
	await game.run(3);
	expect(told()).toBeUndefined();

	// Worn relics begin to work with the first fight: the player had them before.
	lasting.value = 300;
	// No frame runs between the change and this event, so the waiting change is dropped before it
	// can be told. The label must show the new value nevertheless.
	globalEvents.emit(GlobalEvent.WorldInitComplete);
	await game.run(1);
	const shown = player.getChildByPath("worth/value")!.getComponent<Label>("Label")!.string;
	expect([shown, told()]).toEqual([NumberPlus.format(value()), undefined]);
});
