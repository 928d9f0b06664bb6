import { expect, it } from "vitest";
import { MgrUi, NumberPlus, PROP_TYPE } from "../../core";
import { Label, Node } from "../../engine";
import { MgrUser, PropAddation } from "../../player";
import { startTestPlayer } from "../../player/testing";
import { UserBattleValue } from "./UserBattleValue";

it("tells what has made the player stronger, and not what a fight lends the hero for seconds", async () => {
	const game = await startTestPlayer();
	game.app.addComponent(MgrUi);
	const node = new Node("value");
	const [valueLabel, changeLabel] = ["value", "change"].map((name) => {
		const label = new Node(name);
		node.addChild(label);
		return label.addComponent(Label);
	});
	Object.assign(node.addComponent(UserBattleValue), { valueLabel, changeLabel });
	game.canvas.addChild(node);
	await game.run(2);

	const lasting = new PropAddation().setProp(PROP_TYPE.HP);
	lasting.value = 100;
	lasting.active();
	await game.run(1);
	const told = changeLabel!.string;
	expect(told).toMatch(/^\+/);

	changeLabel!.string = "";
	const lent = new PropAddation().setProp(PROP_TYPE.HP);
	lent.isPassing = true;
	lent.value = 500;
	lasting.value = 200;
	lent.active();
	await game.run(1);
	expect(valueLabel!.string).toBe(NumberPlus.format(MgrUser.Instance.calcTotalAtk()));
	expect(changeLabel!.string).toBe(told);
});
