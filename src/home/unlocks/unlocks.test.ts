/*
 * Opens three systems at once on a tiny screen and watches which names the card shows, and when.
 * The names appear as bare keys such as "system_Shop".
 */
import { expect, it } from "vitest";
import { MgrSkill } from "../../cards";
import { startTestCards } from "../../cards/testing";
import { AssetMgr, GlobalEvent, MgrUi, Stage, UNLOCKSYS_ID, UnlockSysType } from "../../core";
import { globalEvents, instantiate, type Label } from "../../engine";
import { at, node, prefab } from "../../engine/prefab";
import { bundlesOf } from "../../ui/testing";
import { unlockNews } from "./unlockNews";

/**
 * Only the shop's button exists here. For the wheel and the skill the path finds nothing, so their
 * cards close without a flight.
 */
const screen = prefab(
	"Game",
	"screen",
	node("screen", {}, [], [node("menu", {}, [], [node("toggle5", { x: 300, y: -600 })]), unlockNews("news", at(""))]),
);
const { Shop, Wheel, Skill } = UNLOCKSYS_ID;

async function start() {
	const game = await startTestCards({
		bundles: bundlesOf([screen]),
		tables: {
			levelUnlock: Object.fromEntries(
				[Shop, Wheel, Skill].map((type, i) => [i + 1, { type, unlockType: UnlockSysType.Level, unlockValue: 4 }]),
			),
		},
	});
	const root = instantiate(await AssetMgr.Instance.loadPrefabAsync("Game", "screen"));
	game.app.addComponent(MgrUi);
	game.canvas.addChild(root);
	return { game, card: root.getChildByPath("news/card")! };
}

/** All that is told within six seconds. */
async function listen({ game, card }: Awaited<ReturnType<typeof start>>): Promise<string[]> {
	const told = new Set<string>();
	// An untouched card stays 0.3 + 0.8 + 0.7 = 1.8 seconds, and the shop's flight adds 0.45:
	// three cards take about 5.85 of these six seconds.
	for (let i = 0; i < 60; i++) {
		await game.run(0.1);
		if (card.active) told.add(card.getChildByPath("body/ribbon/name")!.getComponent<Label>("Label")!.string);
	}
	return [...told];
}

it("tells of all that opens at once one after another", async () => {
	const screen = await start();
	globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.Level, 4);
	expect(await listen(screen)).toEqual(["system_Shop", "system_Wheel", "system_Skill"]);
	expect(screen.card.active).toBe(false);
});

it("tells nobody of what he uses already", async () => {
	const screen = await start();
	globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.Level, 4);
	MgrSkill.Instance.addSkill(21101);
	// The skill is in its slot before its turn comes. `isOld` is asked only then, not when the
	// system opens, so its card is skipped.
	MgrSkill.Instance.equip(0, 21101);
	expect(await listen(screen)).toEqual(["system_Shop", "system_Wheel"]);
});

it("is no news that the game speaks of again, as whenever somebody comes back to it", async () => {
	const screen = await start();
	globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.Level, 4);
	await listen(screen);
	globalEvents.emit(GlobalEvent.UnlockWheel, Wheel);
	expect(await listen(screen)).toEqual([]);
});

it("makes way for a boss, and comes back", async () => {
	const { game, card } = await start();
	const isSeen = () => card.active && card.opacity > 0;
	globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.Level, 4);
	await game.run(0.5);
	let enter = () => {};
	Stage.Instance.waitFor(new Promise<void>((resolve) => (enter = resolve)));
	// No frame has run since the stage was taken, so the card is still there. The next update
	// hides it after about half a second, less than the 1.1 that count as read, and so it is
	// announced again.
	const seen = [isSeen()];
	await game.run(0.1);
	seen.push(isSeen());
	await game.run(3);
	seen.push(isSeen());
	enter();
	await game.run(1);
	seen.push(isSeen());
	expect(seen).toEqual([true, false, false, true]);
});
