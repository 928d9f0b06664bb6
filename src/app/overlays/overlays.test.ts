/*
 * Runs both overlays from their real prefabs in a test game that is made anew for each test. The
 * loading overlay is stepped frame by frame, at 60 frames a second, and pushed by launch events;
 * the wait overlay is checked for opening only once.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { startTestGame, type TestGame } from "../../core/testing";
import { globalEvents, type Node } from "../../engine";
import { bundlesOf } from "../../ui/testing";
import { LaunchEvent } from "../LaunchEvent";
import { Loading } from "./Loading";
import { LoadingView } from "./LoadingView";
import loadingPrefab from "./loading.prefab";
import { Wait } from "./Wait";
import waitingPrefab from "./Waiting.prefab";

let game: TestGame;

beforeEach(async () => {
	game = await startTestGame({ bundles: bundlesOf([loadingPrefab, waitingPrefab]) });
});

describe("the loading overlay", () => {
	let view: LoadingView;
	const percent = () => view.progresslabel?.string;
	const message = () => view.messageLabel?.string;
	const frames = (count: number) => game.run(count / 60);

	beforeEach(async () => {
		const loading = game.app.addComponent(Loading);
		// Nothing can be shown before the prefab has been loaded.
		expect(Loading.open()).toBeNull();
		await new Promise<void>((done) => loading.load(done));
		view = Loading.open()!.getComponent(LoadingView)!;
		view.registerTransitionProgress();
	});

	// Each step adds 0.016 and the limit is 0.99. As 0.99 / 0.016 is 61.9, the 62nd step reaches
	// the limit; the first ones, 1.6, 3.2, 4.8 and 6.4, are rounded up to 2, 4, 5 and 7.
	it("creeps to 99 % by itself, in 62 steps", async () => {
		const shown: unknown[] = [];
		for (let step = 0; step < 70; step++) {
			await frames(1);
			shown.push(percent());
		}
		// Keeps a text only where it differs from the one before, and drops the empty text from
		// the start.
		const creeping = shown.filter((text, index) => text && text !== shown[index - 1]);
		expect(creeping.slice(0, 4)).toEqual(["2%", "4%", "5%", "7%"]);
		expect(creeping.at(-1)).toBe("99%");
		expect(creeping).toHaveLength(62);
	});

	it("is pushed on by the scene switch, and ends only with it", async () => {
		// A third is below the limit of 0.99, which never shrinks, so this event only adds its
		// step of 0.1.
		globalEvents.emit(LaunchEvent.Progress, 1, 3);
		expect(percent()).toBe("10%");
		await frames(90);
		expect(percent()).toBe("99%");
		// Raises the limit to 1, and 0.99 + 0.1 is cut to it.
		globalEvents.emit(LaunchEvent.Progress, 3, 3);
		expect(percent()).toBe("100%");
		expect(view.progressBar?.progress).toBe(1);
	});

	it("counts dots behind the message", async () => {
		globalEvents.emit(LaunchEvent.Message, "Melting wax");
		const dots: string[] = [];
		for (let half = 0; half < 5; half++) {
			// Reads at frames 5, 35, 65, 95 and 125, each five past a change of dots, which come
			// every 30 frames; the fourth change starts again at none.
			await frames(half ? 30 : 5);
			dots.push(message()!.replace("Melting wax", ""));
		}
		expect(dots).toEqual(["", ".", "..", "...", ""]);
	});

	it("begins anew each time, and hears nothing while it is closed", async () => {
		await frames(40);
		expect(Loading.open()).toBe(view.node);
		Loading.close();
		// If the closed overlay still listened, this would push its bar to the end.
		globalEvents.emit(LaunchEvent.Progress, 3, 3);
		expect(game.app.children).toEqual([]);
		expect(Loading.open()).toBe(view.node);
		// The pool gives back the same node, so its state has to be reset when it is enabled.
		expect([percent(), view.progressBar?.progress]).toEqual(["", 0]);
	});
});

it("the wait overlay opens once and takes new messages", async () => {
	await new Promise<void>(Wait.load);
	const overlays = (): Node[] => game.canvas.children.filter((node) => node.getComponent(Wait));
	Wait.open("Asking the owl");
	Wait.open("Still asking");
	expect(overlays()).toHaveLength(1);
	expect(Wait.waitView?.messageLabel?.string).toBe("Still asking");
	Wait.close();
	// A second close finds no view and must do no harm.
	Wait.close();
	expect(overlays()).toEqual([]);
});
