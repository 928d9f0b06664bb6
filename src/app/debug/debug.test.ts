/*
 * Plays through the developer panel in the whole running game: coins, toggles, a ring, a jump to a
 * level and the unlocking of all systems. `open` shows the panel and `press` fills the boxes,
 * clicks and answers the caption. Commands that close the panel make it necessary to open another
 * before going on.
 */
import { expect, test } from "vitest";
import { LocalStorage, MgrUi } from "../../core";
import { director, type EditBox, globalEvents, Label } from "../../engine";
import { BattleNormal } from "../../modes";
import { UnlockCtrl, UserData } from "../../player";
import { MgrRing } from "../../relics";
import { startWholeGame } from "../wholeGame";
import { UIGameGM } from "./UIGameGM";

test("the panel changes the running game, and refuses what it can't use", async () => {
	const game = await startWholeGame();

	const open = async () => {
		await MgrUi.Instance.openViewAsync({ url: "UI/GM/UIGameGM", viewComp: "UIGameGM" });
		await game.run(1);
		return director.scene!.getComponentInChildren(UIGameGM)!;
	};
	// Both boxes are written each time, so nothing typed for an earlier button is left in them.
	const press = async (panel: UIGameGM, name: string, id = "", count = "") => {
		const write = (box: EditBox, text: string) => Object.assign(box, { string: text });
		write(panel.inputId, id);
		write(panel.inputCount, count);
		const button = panel.buttons.getChildByName(name)!;
		button.emit("click");
		await game.run(1);
		return button.getComponentInChildren(Label)!.string;
	};
	let panel = await open();
	const coins = Number(UserData.Instance.coins);
	// An empty count is refused, and a refused command leaves the panel open.
	await press(panel, "btnAddCoin");
	expect(panel.node.activeInHierarchy).toBe(true);
	await press(panel, "btnAddCoin", "", "2A");
	expect([Number(UserData.Instance.coins) - coins, panel.node.activeInHierarchy]).toEqual([2000, false]);

	panel = await open();
	// The first tap already switches to `laterText`, hence the Chinese caption.
	expect(await press(panel, "btnGuide")).toBe("忽略引导:开");
	expect(await press(panel, "btnMiao")).toBe("秒杀:是");
	// Turned back, since `switches` is shared by the whole program.
	await press(panel, "btnMiao");
	const rings = MgrRing.Instance.getRingCount();
	await press(panel, "btnCreateRing", "3 5", "1 2 3");
	expect(MgrRing.Instance.getRingCount()).toBe(rings + 1);
	await press(panel, "btnGoGameLevel", "30");
	expect(BattleNormal.Instance.currLevel).toBe(30);
	panel = await open();
	await press(panel, "btnOnekeyUnlock");
	expect([UnlockCtrl.Instance.isUnlock(705), LocalStorage.getItem("user-unlock-GM", false)]).toEqual([true, true]);
	globalEvents.targetOff(panel);
});
