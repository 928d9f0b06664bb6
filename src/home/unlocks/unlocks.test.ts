import { expect, it } from "vitest";
import { AssetMgr, GlobalEvent, MgrUi, UNLOCKSYS_ID, UnlockSysType } from "../../core";
import { globalEvents, instantiate, type Label } from "../../engine";
import { at, node, prefab } from "../../engine/prefab";
import { startTestPlayer } from "../../player/testing";
import { bundlesOf } from "../../ui/testing";
import { unlockNews } from "./unlockNews";

const screen = prefab(
	"Game",
	"screen",
	node("screen", {}, [], [node("menu", {}, [], [node("toggle5", { x: 300, y: -600 })]), unlockNews("news", at(""))]),
);
const { Shop, Mine, Skill } = UNLOCKSYS_ID;

it("tells of all that opens at once one after another", async () => {
	const game = await startTestPlayer({
		bundles: bundlesOf([screen]),
		tables: {
			levelUnlock: Object.fromEntries(
				[Shop, Mine, Skill].map((type, i) => [i + 1, { type, unlockType: UnlockSysType.Level, unlockValue: 4 }]),
			),
		},
	});
	const root = instantiate(await AssetMgr.Instance.loadPrefabAsync("Game", "screen"));
	game.app.addComponent(MgrUi);
	game.canvas.addChild(root);
	const card = root.getChildByPath("news/card")!;
	const told = new Set<string>();
	globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.Level, 4);
	for (let i = 0; i < 60; i++) {
		await game.run(0.1);
		if (card.active) told.add(card.getChildByPath("body/ribbon/name")!.getComponent<Label>("Label")!.string);
	}
	expect([...told]).toEqual(["system_Shop", "system_Mine", "system_Skill"]);
	expect(card.active).toBe(false);
});
