import { expect, it } from "vitest";
import { ASSET_TYPE, MgrUi, UIPrefabs, UNLOCKSYS_ID } from "../../../core";
import type { Label } from "../../../engine";
import { MgrAds } from "../../../platform";
import { UnlockData, UserData } from "../../../player";
import { startTestPlayer } from "../../../player/testing";
import { bundlesOf } from "../../../ui/testing";
import { neighbours } from "../../neighbours";
import viewPrefab from "./UIGameLost.prefab";

it("tells who has lost what helps most now, and why", async () => {
	const game = await startTestPlayer({ bundles: bundlesOf([viewPrefab]) });
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrAds);
	const said = async () => {
		const view = (await MgrUi.Instance.openViewAsync(UIPrefabs.GameLost))!;
		await game.run(0.5);
		const text = view.getChildByPath("panel/message")!.getComponent<Label>("Label")!.string;
		MgrUi.Instance.closeView(view);
		return text;
	};
	UserData.Instance.addItem(ASSET_TYPE.Coin, 1000);
	const withCoins = await said();
	UserData.Instance.subItem(ASSET_TYPE.Coin, 1000);
	const withNothing = await said();
	UnlockData.Instance.unlock(UNLOCKSYS_ID.Hero);
	neighbours.heroes = { getReadyToRise: () => [41101] };
	const withHero = await said();
	neighbours.skills = { freePlaces: 1 };
	expect([withCoins, withNothing, withHero, await said()]).toEqual([
		...["lost_why_train", "lost_message"],
		...["lost_why_hero", "lost_why_slot"],
	]);
});
