/*
 * Runs a small manager in a started test game to check the life of its `Instance`, the way a
 * failing load gets out, and the pausing of its timer.
 */
import { expect, it } from "vitest";
import { appEvents, component } from "../../engine";
import { GlobalEvent } from "../const";
import { startTestGame } from "../testing";
import { MgrBase } from "./MgrBase";

@component("MgrTest")
class MgrTest extends MgrBase {
	/**
	 * `declare` creates no field, so until `onLoad` writes its own one the class inherits null
	 * from `MgrBase`.
	 */
	declare static Instance: MgrTest | null;
	ticks = 0;

	override async load(): Promise<void> {
		throw new Error("no data");
	}

	override initLoadData(): void {
		this.startTimer(() => this.ticks++);
	}
}

it("answers through its class while it lives, and fails as its load fails", async () => {
	const { app } = await startTestGame();
	const manager = app.addComponent(MgrTest);
	// `onLoad` writes to the class of the manager itself, so the base class keeps null.
	expect([MgrTest.Instance, MgrBase.Instance]).toEqual([manager, null]);
	await expect(manager.loadData()).rejects.toThrow("no data");
	manager.destroy();
	expect(MgrTest.Instance).toBeNull();
});

it("ticks while the game is on screen", async () => {
	const { app, run, hide, show } = await startTestGame();
	const manager = app.addComponent(MgrTest);
	manager.initLoadData();
	await run(3);
	expect(manager.ticks).toBe(3);
	hide();
	show();
	// Coming back on screen is not enough: "hide" took the timer off, and only `GameResume`
	// schedules it again.
	await run(3);
	expect(manager.ticks).toBe(3);
	appEvents.emit(GlobalEvent.GameResume);
	await run(2);
	expect(manager.ticks).toBe(5);
});
