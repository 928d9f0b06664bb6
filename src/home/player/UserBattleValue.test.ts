import { expect, it } from "vitest";
import { GlobalEvent, MgrUi, NumberPlus, PROP_TYPE, UIPrefabs } from "../../core";
import { globalEvents, Label, Node } from "../../engine";
import { MgrUser, PropAddation } from "../../player";
import { startTestPlayer } from "../../player/testing";
import { ToastAtkView } from "../../ui";
import { bundlesOf } from "../../ui/testing";
import toastPrefab from "../../ui/toast/ToastAtkView.prefab";
import { UserBattleValue } from "./UserBattleValue";

it("tells once what a burst of changes has made of the battle value, and nothing when the game begins", async () => {
	const game = await startTestPlayer({ bundles: bundlesOf([toastPrefab]) });
	game.app.addComponent(MgrUi);
	const node = new Node("value");
	const valueLabel = node.addComponent(Label);
	Object.assign(node.addComponent(UserBattleValue), { valueLabel, toastPlace: node });
	game.canvas.addChild(node);
	await game.run(2);
	const value = () => MgrUser.Instance.calcTotalAtk();
	const told = () => {
		const toast = MgrUi.Instance.getView(UIPrefabs.ToastAtk.url)?.getComponent(ToastAtkView);
		return toast && [toast.atkLabel!.string, toast.atkAddLabel!.string];
	};

	const before = value();
	const lasting = new PropAddation().setProp(PROP_TYPE.HP);
	lasting.value = 100;
	lasting.active();
	await game.run(0.1);
	lasting.value = 200; // the same burst
	await game.run(0.3);
	expect(told()).toEqual([value(), NumberPlus.sub(value(), before)].map((amount) => NumberPlus.format(amount)));
	await game.run(3);
	expect(told()).toBeUndefined();

	// Worn relics begin to work with the first fight: the player had them before.
	lasting.value = 300;
	globalEvents.emit(GlobalEvent.WorldInitComplete);
	await game.run(1);
	expect([valueLabel.string, told()]).toEqual([NumberPlus.format(value()), undefined]);
});
