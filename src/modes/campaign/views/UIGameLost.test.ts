/*
 * Opens the defeat popup several times with made-up helps and checks what it advises and where its
 * buttons lead. Each visit reads the texts, taps one row's button and lets the view close. The
 * visits build on each other, as the shop is unlocked halfway.
 */
import { expect, it, vi } from "vitest";
import { GlobalEvent, MgrUi, SpecialGuideEnum, UIPrefabs, UNLOCKSYS_ID } from "../../../core";
import type { Label, Node } from "../../../engine";
import { MgrAds } from "../../../platform";
import { type Help, helps, UnlockData } from "../../../player";
import { hear, startTestPlayer } from "../../../player/testing";
import { Toast } from "../../../ui";
import { bundlesOf } from "../../../ui/testing";
import viewPrefab from "./UIGameLost.prefab";

it("names what is worth most to who has lost, and its button leads there", async () => {
	// The list is shared by the whole module, so it is emptied to let only the helps below
	// compete.
	for (const name of Object.keys(helps)) delete helps[name];
	const game = await startTestPlayer({ bundles: bundlesOf([viewPrefab]) });
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrAds);
	const led = hear(GlobalEvent.LeadToHelp);
	const textOf = (view: Node, path: string) => view.getChildByPath(path)!.getComponent<Label>("Label")!.string;
	const visit = async (row: number) => {
		const view = (await MgrUi.Instance.openViewAsync(UIPrefabs.GameLost))!;
		await game.run(0.5);
		const said = [textOf(view, "panel/message"), textOf(view, "panel/advice0/text")];
		game.tap(view.getChildByPath(`panel/advice${row}/go`)!);
		await game.run(1);
		return said;
	};
	const help = (worth: number, place: number, more: Partial<Help> = {}): Help => {
		return { count: () => 1, worth: () => worth, way: () => [place], ...more };
	};
	helps.sword = help(0.1, SpecialGuideEnum.TouchHeroButton2);
	// Worth the most by far, but there is none of it, so it must never be named.
	helps.lantern = help(9, 1, { count: () => 0 });
	helps.cards = help(0.2, SpecialGuideEnum.TouchGearShopMenu);
	expect(await visit(0)).toEqual(["help_sword", "lost_follow"]); // the shop isn't open yet
	const told = vi.spyOn(Toast, "warn");
	await visit(1);
	// A shut button only warns, and the popup stays open.
	expect([told.mock.calls, MgrUi.Instance.viewList.length]).toEqual([[["Jump_Unlock_System"]], 1]);
	MgrUi.Instance.closeAll();
	UnlockData.Instance.unlock(UNLOCKSYS_ID.Shop);
	// Cards are worth 0.2 against 0.1 and now win. The tap goes to the first row instead, so no
	// LeadToHelp may follow.
	expect(await visit(0)).toEqual(["help_cards", "lost_train"]); // not the advised one
	await visit(1);
	for (const name of Object.keys(helps)) delete helps[name];
	expect(await visit(0)).toEqual(["lost_message", "lost_train"]);
	// Only the two visits that tapped the advised row are led on.
	expect(led.map(([, name]) => name)).toEqual(["sword", "cards"]);
});
