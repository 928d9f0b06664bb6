/*
 * Checks the popup of rewards and the letter with presents for a test player. The popup only lets
 * things fly that were credited before, so its test watches the mocked `flights` and expects the
 * balance to stay at 0. The letter does pay, so its test reads the balance itself. Both are opened
 * through `MgrUi`, which is therefore added before each test.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, MgrUi, UIPrefabs } from "../../core";
import type { TestGame } from "../../core/testing";
import { Node, touch } from "../../engine";
import { AssetGetType, UserData } from "../../player";
import { neutralNeighbours } from "../../player/neighbours";
import { startTestPlayer } from "../../player/testing";
import { bundlesOf } from "../testing";
import letterPrefab from "./UIAssetCompensation.prefab";
import itemPrefab from "./UIAssetReceiveItem.prefab";
import { UIAssetReceiveView } from "./UIAssetReceiveView";
import viewPrefab from "./UIAssetReceiveView.prefab";

const { Coin, Diamond } = ASSET_TYPE;
const flights = { addAsset: vi.fn(), addOtherAsset: vi.fn() };
let game: TestGame;

beforeEach(async () => {
	// `flights` and `onReceived` are made once for all tests, so the calls they have counted must
	// be forgotten.
	vi.clearAllMocks();
	game = await startTestPlayer({
		bundles: bundlesOf([viewPrefab, letterPrefab, itemPrefab]),
		neighbours: { ...neutralNeighbours(), flights },
	});
	game.app.addComponent(MgrUi);
});

function tapScreen(): void {
	touch.begin(1, 0, -500);
	touch.end(1);
}

describe("the popup of rewards", () => {
	it("lets what was credited fly off at a tap, once, and keeps the tap from what lies below", async () => {
		const below = new Node("below");
		below.setContentSize(750, 1334);
		const buy = vi.fn();
		below.on("touch-end", buy);
		game.canvas.addChild(below);

		const rewards = [
			{ id: Coin, count: "12" },
			{ id: Diamond, count: 3 },
		];
		const view = (await UIAssetReceiveView.open(rewards, AssetGetType.Shop))!;
		// Half a second is less than the popup's lock of 0.72 seconds, so the first tap does
		// nothing; after another half the lock is over.
		await game.run(0.5);
		tapScreen();
		expect(flights.addAsset).not.toHaveBeenCalled();
		await game.run(0.5);
		// The first of these two taps collects and locks the popup again at once, so the second
		// can't send the rewards off twice.
		tapScreen();
		tapScreen();
		await game.run(1);
		expect(flights.addAsset.mock.calls.map(([id, amount]) => [id, amount])).toEqual([
			[Coin, "12"],
			[Diamond, 3],
		]);
		// The popup is gone, the node below has felt none of the three taps, and no diamonds were
		// added.
		expect([view.parent, buy.mock.calls.length, UserData.Instance.diams]).toEqual([null, 0, "0"]);
	});

	it("shows only what is new, in rows when there is much of it", async () => {
		const open = async (count: number) => {
			const rewards = Array.from({ length: count }, () => ({ id: Coin, count: 1 }));
			const view = (await UIAssetReceiveView.open(rewards, AssetGetType.Shop))!;
			await game.run(1);
			const cells = [...view.getChildByPath("stage/lines/items")!.children];
			const rows = new Set(cells.map(({ y }) => Math.round(y)));
			// Has the popup taken away before the next one opens. Cells left over from the six
			// would make the following count more than 4.
			view.emit("remove", view);
			return [cells.length, rows.size];
		};
		expect([await open(6), await open(4), await open(1)]).toEqual([
			[6, 2],
			[4, 1],
			[1, 1],
		]);
	});
});

describe("a letter with presents", () => {
	// The check runs inside the callback, so the diamonds must be there by the time it is called,
	// not just at the end.
	const onReceived = vi.fn(() => expect(UserData.Instance.diams).toBe("2000"));
	const open = () =>
		MgrUi.Instance.openViewAsync(UIPrefabs.AssetCompensation, {
			data: { title: "", message: "", itemDatas: [{ id: Diamond, count: 2000 }], onReceived },
		});

	it.each([
		["its button", () => game.tap("Canvas/UIAssetCompensation/panel/receive")],
		["closing it any other way", () => MgrUi.Instance.closeAll()],
	])("pays once, by %s", async (_way, close) => {
		const letter = await open();
		await game.run(0.5);
		// Closing twice in a row must neither pay nor report a second time.
		close();
		close();
		await game.run(1);
		expect(letter!.parent).toBeNull();
		expect([UserData.Instance.diams, onReceived.mock.calls.length]).toEqual(["2000", 1]);
	});
});
