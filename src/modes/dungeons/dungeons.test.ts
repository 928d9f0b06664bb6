/*
 * Walks through the boss entrance on the dungeon page in one long story: rewards and difficulty,
 * entering, keys, videos and at last the lock. The data is changed directly, and after a moment of
 * game time the open page must show it. The steps depend on their order, as each starts from what
 * the last one left.
 */
import { expect, it, vi } from "vitest";
import { BattleWorld } from "../../battle";
import { ASSET_TYPE, GAME_LEVEL_TYPE, LocalStorage, MgrUi, UIPrefabs } from "../../core";
import { type Label, type Node, Sprite } from "../../engine";
import { MgrAds } from "../../platform";
import { UserData } from "../../player";
import { startTestPlayer } from "../../player/testing";
import { bundlesOf } from "../../ui/testing";
import { MgrLevel } from "../levels/MgrLevel";
import pagePrefab from "./views/UIBossView.prefab";
import "./index";

const { BossRush } = GAME_LEVEL_TYPE;

it("an entrance shows what a win pays, lets the player choose what he has reached, and counts keys, then videos", async () => {
	const rows = Object.fromEntries([1, 2, 3].map((id) => [id, { multiHP: 1, multiAttack: 1, reward: `${id}A` }]));
	const game = await startTestPlayer({
		bundles: bundlesOf([pagePrefab]),
		tables: { goldRush: rows, caveRush: rows, levelUnlock: {} },
		save: { "user-unlock-GM": true },
	});
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrAds);
	const levels = game.app.addComponent(MgrLevel);
	await levels.loadData();
	const page = (await MgrUi.Instance.openViewAsync(UIPrefabs.PageBoss)) as Node;
	await game.run(0.5);
	const entrance = page.getChildByPath("body/sheet/list/view/content/boss")!;
	// Of the given names, those whose nodes are active, in the order asked for.
	const shown = (...names: string[]) => names.filter((name) => entrance.getChildByName(name)!.active);
	const text = (path: string) => entrance.getChildByPath(path)!.getComponent<Label>("Label")!.string;
	const press = async (name: string) => {
		game.tap(entrance.getChildByName(name)!);
		await game.run(0.1);
	};
	// At first only difficulty 1 is reached, so there is nothing to choose in either direction.
	expect([shown("easier", "harder", "lock"), text("reward/count")]).toEqual([[], "510"]);

	// A win opens difficulty 2 and moves the entrance on to it, so now only the way back is
	// offered.
	levels.completeBossLevel(BossRush);
	await game.run(0.1);
	expect([shown("easier", "harder"), text("reward/count")]).toEqual([["easier"], "520"]);
	await press("easier");
	expect([shown("easier", "harder"), text("reward/count"), levels.getCurDifficulty(BossRush)]).toEqual([
		["harder"],
		"510",
		1,
	]);

	const switchGameMode = vi.fn();
	BattleWorld.Instance = { switchGameMode } as unknown as BattleWorld;
	await press("enter");
	expect(switchGameMode).toHaveBeenCalledWith(BossRush);

	expect([shown("keys", "videos"), text("keys/count")]).toEqual([["keys"], "2"]);
	// Takes both keys, after which the entrance offers videos instead and its button still looks
	// usable.
	UserData.Instance.subItem(ASSET_TYPE.BossRushKey, 2);
	await game.run(0.1);
	const look = () => entrance.getChildByName("enter")!.getComponent(Sprite)!.state;
	expect([shown("keys", "videos"), text("videos/count"), look()]).toEqual([["videos"], "(2/2)", "normal"]);
	// The stored number counts videos already used: 2 of 2 leave 0, and the button turns gray.
	LocalStorage.setItem("user-dungeon-ad-replenished", { [BossRush]: 2 });
	await game.run(0.1);
	expect([text("videos/count"), look()]).toEqual(["(0/2)", "gray"]);

	LocalStorage.setItem("user-unlock-GM", false);
	await game.run(0.1);
	expect(shown("lock")).toEqual(["lock"]);
	await press("enter"); // through the lock
	// Still the one call from before, so the tap on the locked entrance did nothing.
	expect(switchGameMode).toHaveBeenCalledOnce();
});
