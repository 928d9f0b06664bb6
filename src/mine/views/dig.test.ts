/*
 * Plays the digging screen with simulated touches and time that passes through game.run(), and
 * compares tiles, stocks, labels and the save with what the mine holds. open() starts a fresh
 * game, fills the shared game, screen and warnings and ends with reopen(); the other helpers work
 * on what it has left there. Rows 0 to 5 are open air, so the first line of a drawn layout is row
 * 6. The view keeps 13 rows of six tiles at a time.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, AssetMgr, GlobalEvent, LocalStorage, MgrUi, UIPrefabs } from "../../core";
import { globalEvents, touch, view } from "../../engine";
import { seededRandom } from "../../engine/testing";
import { SdkBridge, VideoStatus } from "../../platform";
import { UserData } from "../../player";
import { hear } from "../../player/testing";
import { Toast } from "../../ui";
import { bundlesOf } from "../../ui/testing";
import { MgrMine } from "../MgrMine";
import { rows, startTestMine } from "../testing";
import { MINE_TILE_SIZE, MINE_TILE_STATUS, MINE_TILE_TYPE, MINE_TOOL_TYPE } from "../tiles";
import { UIMineDigCtrl } from "./UIMineDigCtrl";
import type { UIMineDigOptionBtn } from "./UIMineDigOptionBtn";
import { UIMineItem } from "./UIMineItem";
import itemPrefabs from "./UIMineItem.prefab";
import viewPrefab from "./UIMineView.prefab";

const { MinePickax, MineDrill, MineBomb, MineCube } = ASSET_TYPE;
const { Pickax, Drill, Bomb } = MINE_TOOL_TYPE;
const bundles = bundlesOf([...itemPrefabs, viewPrefab]);

let game: Awaited<ReturnType<typeof startTestMine>>;
/**
 * Replaced by each reopen(), so tiles and buttons taken from it earlier belong to the old view.
 */
let screen: UIMineDigCtrl;
let warnings: string[];

/** Opens the screen on a mine whose first layout is drawn; everything below it is soil. */
async function open(layout: string[], wallet: Partial<Record<ASSET_TYPE, number>> = {}): Promise<void> {
	// Entries of wallet win over these: { [MinePickax]: 0 } takes the pickaxes away and leaves two
	// drills and two bombs.
	const purse = { [MinePickax]: 100, [MineDrill]: 2, [MineBomb]: 2, ...wallet };
	// The drawing is filled up with soil to seven rows. It must not be longer than that, since
	// Array() throws on a negative length.
	game = await startTestMine({
		bundles,
		layouts: { first: rows(...layout, ...Array(7 - layout.length).fill("::::::")) },
		save: { "user-currency": Object.fromEntries(Object.entries(purse).map(([id, count]) => [id, String(count)])) },
	});
	for (const [id, count] of Object.entries(purse)) UserData.Instance.setItem(Number(id), count);
	warnings = [];
	// Collects the toasts instead of showing them, so that a test can also prove that nothing was
	// said.
	vi.spyOn(Toast, "warn").mockImplementation((text) => void warnings.push(text));
	await reopen();
}

async function reopen(): Promise<void> {
	const view = await MgrUi.Instance.openViewAsync(UIPrefabs.MineView);
	screen = view!.getComponent(UIMineDigCtrl)!;
	// Half a second for the tiles to load before anyone touches them.
	await game.run(0.5);
}

/**
 * A short time, such as 0 or 0.1 seconds, returns while the dig is still under way. The default
 * tool is read at each call, so a dig without one uses what is in the hand.
 */
async function dig(row: number, col: number, seconds = 1, tool = screen.currToolItem): Promise<void> {
	screen.checkTool(tool);
	game.tap(screen.mineList.getMine(row, col)!.node);
	await game.run(seconds);
}

/** Draws a tool to a tile so quickly that the screen sees the finger only where it has arrived. */
function drop(tool: UIMineDigOptionBtn, row: number, col: number): void {
	const from = tool.draggableIcon.node.convertToWorldSpaceAR();
	const to = screen.mineList.getMine(row, col)!.node.convertToWorldSpaceAR();
	touch.begin(1, from.x, from.y);
	touch.move(1, to.x, to.y);
	touch.end(1, to.x, to.y);
}

/**
 * Throws for rows the mine has already dropped, because getInfo gives null there.
 */
const kindAt = (row: number, col: number) => MgrMine.Instance.getInfo(row, col)!.tile;
const count = (id: ASSET_TYPE) => Number(UserData.Instance.getItem(id));
const { Empty, Rock, Soil } = MINE_TILE_TYPE;

afterEach(() => vi.restoreAllMocks());

describe("the pickaxe", () => {
	it("needs one stroke for soil and two for rock; light follows", async () => {
		await open(["#:::::", "::::::"]);
		expect(screen.deepMeterLabel.string).toBe("6m");
		await dig(6, 0);
		expect([kindAt(6, 0), screen.mineList.getMine(6, 0)!.crackSprite.node.active]).toEqual([Rock, true]);
		await dig(6, 0);
		// Each stroke costs one pickaxe, 100 - 2 = 98, and the cleared row 6 makes the depth 7.
		// The light reaches row 7, just below the hole, and row 8 stays dark.
		expect([kindAt(6, 0), count(MinePickax), screen.deepMeterLabel.string]).toEqual([Empty, 98, "7m"]);
		expect([7, 8].map((row) => MgrMine.Instance.getInfo(row, 0)!.status)).toEqual([
			MINE_TILE_STATUS.Open,
			MINE_TILE_STATUS.Close,
		]);
	});

	it("says nothing to the second of two quick taps on a tile that the first one has cleared", async () => {
		await open([]);
		// A tap on a tile that has long been blank brings a warning, as the next test shows; here
		// the tile was still soil when the fingers began.
		await game.doubleTap(screen.mineList.getMine(6, 0)!.node);
		await game.run(1);
		expect([kindAt(6, 0), warnings]).toEqual([Empty, []]);
	});

	it.each([
		["in the dark", 7, 0, {}, "Cannot use in dark spaces"],
		["in open space", 5, 0, {}, "Cannot use on blank tiles"],
		["without one", 6, 0, { [MinePickax]: 0 }, "Not enough Pickaxs!"],
	])("refuses to work %s", async (_, row, col, wallet, warning) => {
		// With nothing dug, row 6 is the only soil in the light: row 7 below it is dark and row 5
		// above it is open.
		await open(["::::::"], wallet);
		await dig(row, col);
		expect([warnings, kindAt(6, 0)]).toEqual([[warning], Soil]);
	});

	it("picks up what lies on large things for nothing, once", async () => {
		// With no pickaxe in the bag a stroke would bring a warning, so the empty list shows that
		// picking up needs none. The second tap adds nothing to the ten cubes.
		await open(["W=::::", "==::::"], { [MinePickax]: 0 });
		await dig(6, 0);
		await dig(6, 0);
		expect([count(MineCube), warnings]).toEqual([10, []]);
	});

	it("goes deeper and deeper, and finds everything again next time", async () => {
		await open([]);
		// Digging row r brings the depth to r + 1 and the data to r + 7. After row 14 these are 15
		// and 21, and the list has moved up by 21 - 13 = 8 rows of 105. Rows 0 to 7 are dropped,
		// which makes row 8 the first one left.
		for (let row = 6; row < 15; row++) await dig(row, 2);
		const { mine } = game;
		expect([mine.digDeep, mine.openDataDeep, screen.mineList.content.y]).toEqual([15, 21, 8 * 105]);
		expect([mine.getInfo(7, 0), screen.mineList.getMine(7, 0), screen.mineList.getMine(8, 0)?.row]).toEqual([
			null,
			null,
			8,
		]);
		const saved = LocalStorage.getItem("mine-tile-info-key");
		// A new game gets nothing but the saved values, and has to arrive at the same rows.
		const { mine: again } = await startTestMine({
			save: { "mine-tile-info-key": saved, "mine-dig-deep-key": 15, "mine-cfg-meter": 14 },
		});
		expect(again.tileInfos).toEqual(mine.tileInfos);
	});

	it.each([1334, 1125, 1000])("keeps the deepest row above the tools on a screen of %i", async (height) => {
		await open([]);
		view.resize({ width: 750, height });
		// Digging down to row 11 puts row 12 next in line for the pickaxe, so this is the row that
		// must stay in view.
		for (let row = 6; row < 12; row++) await dig(row, 2);
		const deepest = screen.mineList.getMine(12, 2)!.node.convertToWorldSpaceAR();
		const tools = screen.btnPickax.node.parent!;
		// Positions are those of the middles, so half a height leads to the lower edge of the tile
		// and to the upper edge of the tools.
		expect(deepest.y - MINE_TILE_SIZE.height / 2).toBeGreaterThan(tools.convertToWorldSpaceAR().y + tools.height / 2);
	});

	it.each([
		["a stroke", () => dig(8, 2, 0)],
		["a drill", () => dig(7, 2, 0, Drill)],
	])("leaves a whole mine behind when the game dies in mid-dig: %s", async (_tool, use) => {
		await open([]);
		for (let row = 6; row < 8; row++) await dig(row, 2);
		// No time is asked for here, so the snapshots begin close to the tap.
		await use();
		const moments = [];
		// Twelve steps of a tenth of a second follow the dig for 1.2 seconds.
		for (let frame = 0; frame < 12; frame++) {
			await game.run(0.1);
			const { digDeep, tileInfos } = MgrMine.Instance;
			const keys = ["mine-tile-info-key", "mine-dig-deep-key", "mine-cfg-meter"];
			// Copies are needed: if a stored object changed in a later frame, the earlier
			// snapshots would change with it.
			const save = Object.fromEntries(keys.map((key) => [key, structuredClone(LocalStorage.getItem(key))]));
			moments.push({ save, digDeep, rows: structuredClone(tileInfos.slice(-13)) });
		}
		// Rows 6 and 7 alone give a depth of 8. Without this check the test would also pass if the
		// tool had done nothing.
		expect(moments.at(-1)!.digDeep).toBeGreaterThan(8);
		for (const { save, digDeep, rows } of moments) {
			// Each snapshot becomes a game of its own, which must have the depth and the last 13
			// rows that the running game had at that moment.
			const { mine } = await startTestMine({ save });
			expect([mine.digDeep, mine.tileInfos.slice(-13)]).toEqual([digDeep, rows]);
		}
	});

	it("leaves no find behind twice when the game dies before the next rows have come", async () => {
		await open([]);
		// A promise that never settles holds the mine where the tile is cleared and the next rows
		// have not come. The save must show the hole by then, or a restart would offer the same
		// find again.
		vi.spyOn(game.mine, "deepen").mockReturnValue(new Promise(() => {}));
		await dig(6, 2);
		// A saved tile is a list that has its kind in first place.
		expect(LocalStorage.getItem("mine-tile-info-key")[5][2][0]).toBe(Empty);
	});

	it("goes on when the game was hidden meanwhile", async () => {
		await open([]);
		for (let row = 6; row < 8; row++) await dig(row, 2);
		await dig(8, 2, 0.1);
		game.hide();
		// Asks again and again in real time, since the test runs no frames while the game is
		// hidden.
		await vi.waitFor(() => expect(screen.mineList.content.y).toBe(2 * 105));
		game.show();
		await dig(9, 2, 2);
		expect([MgrMine.Instance.openDataDeep, screen.mineList.content.y]).toEqual([16, 3 * 105]);
	});

	it("finishes what it has begun when the player leaves meanwhile", async () => {
		await open([]);
		for (let row = 6; row < 8; row++) await dig(row, 2);
		await dig(8, 2, 0.1);
		// Comes a tenth of a second into the dig. The data must still reach 8 + 7 = 15, though the
		// view that began it has gone.
		globalEvents.emit(GlobalEvent.CloseMineView);
		await game.run(1);
		expect([MgrUi.Instance.getView(UIPrefabs.MineView.url), MgrMine.Instance.openDataDeep]).toEqual([null, 15]);
		expect(LocalStorage.getItem("mine-tile-info-key")[6][2][0]).toBe(Empty);
		await reopen();
		await dig(9, 2);
		expect([screen.deepMeterLabel.string, screen.mineList.content.y]).toEqual(["10m", 3 * 105]);
	});
});

it("shows each tile once to who leaves and comes back while they are loading", async () => {
	game = await startTestMine({ bundles });
	const view = (await MgrUi.Instance.openViewAsync(UIPrefabs.MineView))!;
	// Switched off and on before a frame has been run, so two rounds of loading may overlap. Tiles
	// added by both would make more than 13 * 6 = 78.
	for (const isShown of [false, true]) view.active = isShown;
	await game.run(0.1);
	expect(view.getComponentsInChildren(UIMineItem)).toHaveLength(13 * 6);
});

it.each([1, 2, 3, 4, 5, 6])("shows the mine as it is, whatever quick fingers have done: %i", async (seed) => {
	await open(["#::c::", ":W=::#", ":==:#:", "..::.."], { [MineDrill]: 99, [MineBomb]: 99 });
	// The seed settles each choice, so a failing run can be repeated exactly.
	const random = seededRandom(seed);
	const one = <T>(...options: T[]) => options[Math.floor(random() * options.length)]!;
	const { mine } = game;
	for (let step = 0; step < 80; step++) {
		// An earlier step may have tapped the close button.
		if (!MgrUi.Instance.getOpenView(UIPrefabs.MineView.url)) await reopen();
		// Picks from seven rows near the edge of the light: when the data end at 15, these are
		// rows 5 to 11.
		const [row, col] = [mine.openDataDeep - one(4, 5, 6, 7, 8, 9, 10), one(0, 1, 2, 3, 4, 5)];
		const { btnPickax, btnDrill, btnBomb, btnClose, mineList } = screen;
		// The options are functions, so only the chosen one is carried out, by the call at the
		// end.
		one(
			() => game.tap(mineList.getMine(row, col)!.node),
			() => drop(one(btnPickax, btnDrill, btnBomb), row, col),
			() => game.tap(one(btnDrill.node, btnBomb.node, btnClose.node)),
		)();
		// With pauses this short, new taps and drops fall into digs that are still under way.
		await game.run(one(0, 0.05, 0.3));
	}
	await reopen();
	// Lets everything under way come to its end before the shown tiles are held against the mine's
	// rows.
	await game.run(5);
	const shown = screen.mineList.mineItems.slice(-13).flat();
	expect(shown.map((item) => [item!.tileType, item!.status])).toEqual(
		mine.tileInfos.slice(-13).flatMap((row) => row!.map(({ tile, status }) => [tile, status])),
	);
	expect(screen.mineList.content.y).toBe((mine.openDataDeep - 13) * MINE_TILE_SIZE.height);
	expect(screen.getComponentsInChildren(UIMineItem)).toHaveLength(13 * 6);
});

it("leaves nothing of old rows in a view that was away while another one went deeper", async () => {
	await open([]);
	const [first, second] = [screen, await MgrUi.Instance.openViewAsync(UIPrefabs.MineView)];
	first.node.active = false;
	screen = second!.getComponent(UIMineDigCtrl)!;
	await game.run(0.5);
	// After row 23 the data end at 30 and rows 17 to 29 remain, so not one of the first view's
	// rows 0 to 12 is left when it returns.
	for (let row = 6; row < 24; row++) await dig(row, 2);
	first.node.active = true;
	await game.run(0.5);
	expect(first.getComponentsInChildren(UIMineItem)).toHaveLength(13 * 6);
});

it("leaves struck rock cracked while its tile is out of sight", async () => {
	await open(["#:::::"]);
	await dig(6, 0);
	const tiles = [0, 1].map((col) => screen.mineList.getMine(6, col)!);
	// The second tile was never struck: coming back into sight must not give it a crack either.
	for (const isShown of [false, true]) for (const { node } of tiles) node.active = isShown;
	expect(tiles.map(({ crackSprite }) => crackSprite.node.active)).toEqual([true, false]);
});

it("asks for no pictures while nobody sees the mine, which may be gone by then", async () => {
	await open([]);
	const asked = vi.spyOn(AssetMgr.Instance, "getSpriteFrame");
	screen.node.active = false;
	// The kind changes while the screen is off; the picture for it may be asked for only once the
	// screen is back.
	screen.mineList.getMine(6, 0)!.setTileType(Rock);
	await game.run(0.1);
	expect(asked).not.toHaveBeenCalled();
	screen.node.active = true;
	await game.run(0.1);
	expect(asked.mock.calls.map(([, path]) => path)).toContain("UI/Images/Mine/mine_tile_rock");
});

it("draws what has changed right before the player left", async () => {
	await open([]);
	// Mine and tile change and the view closes with no frame in between, so the tile has no time
	// to redraw itself before it goes.
	MgrMine.Instance.dig(6, 0);
	screen.mineList.getMine(6, 0)!.setTileType(Empty);
	MgrUi.Instance.closeView(UIPrefabs.MineView.url);
	await reopen();
	expect(screen.mineList.getMine(6, 0)!.tileSprite.node.active).toBe(false);
});

it("takes the cracks of struck rock away with it", async () => {
	await open(["#:::::"]);
	await dig(6, 0);
	// The bomb lies on the open tile above and clears the rock that one stroke had only cracked.
	await dig(5, 0, 3, Bomb);
	expect([kindAt(6, 0), screen.mineList.getMine(6, 0)!.crackSprite.node.active]).toEqual([Empty, false]);
});

describe("the firecracker", () => {
	it("clears what is around, also in the dark, and then the pickaxe is back", async () => {
		await open(["::::::", "#:::::", "::::::"]);
		// Six units stay below the picture's drag threshold of 20, so this takes the bomb into the
		// hand, and the dig below uses it as the current tool.
		await game.drag(screen.btnBomb.draggableIcon.node, { x: 6, y: 0 }); // a tap with a finger that trembles
		const heard = hear("quest-commit");
		await dig(5, 1, 3);
		// The blast is a diamond of two steps around (5, 1). In row 6, one step down, it still
		// reaches columns 0 to 2; in row 7 only column 1 is left.
		const cleared = [6, 7].map((row) => [0, 1, 2, 3].map((col) => kindAt(row, col) === Empty));
		expect(cleared).toEqual([
			[true, true, true, false],
			[false, true, false, false],
		]);
		// There must be just one commit with id 29, and it has to be the first one heard.
		expect([count(MineBomb), screen.currToolItem, heard.filter(([, id]) => id === 29)]).toEqual([
			1,
			Pickax,
			[heard[0]],
		]);
	});

	it("stays in the bag when it would lie on soil", async () => {
		await open(["::::::"]);
		screen.checkTool(Bomb);
		await dig(6, 1);
		expect([warnings, count(MineBomb), screen.currToolItem]).toEqual([
			["Bombs must be placed in an empty space"],
			2,
			Pickax,
		]);
	});

	it("is put back among the tools without a word", async () => {
		await open([]);
		// Forty units pass the threshold of 20, so this is a drag, and it ends where there is no
		// tile.
		await game.drag(screen.btnBomb.draggableIcon.node, { x: 40, y: 0 });
		await game.run(0.1);
		expect([warnings, count(MineBomb), screen.currToolItem]).toEqual([[], 2, Pickax]);
	});

	it("stays in the bag of who is led away with it in his hand", async () => {
		await open([]);
		const tile = screen.mineList.getMine(5, 2)!.node.convertToWorldSpaceAR();
		const tool = screen.btnBomb.draggableIcon.node.convertToWorldSpaceAR();
		touch.begin(1, tool.x, tool.y);
		touch.move(1, tile.x, tile.y);
		// The view closes between the last move and the lifting of the finger, which must then use
		// up nothing.
		globalEvents.emit(GlobalEvent.CloseMineView);
		touch.end(1);
		await game.run(1);
		expect(count(MineBomb)).toBe(2);
	});

	it("reaches no further than the sides", async () => {
		await open([]);
		const adapter = screen.getComponents("UIMineDigWithBomb")[0] as unknown as {
			getBombItems(row: number, col: number): unknown[];
		};
		// Around (5, 2) the diamond is whole: 1 + 3 + 5 + 3 + 1 = 13 tiles. At column 0 its left
		// part falls away: 1 + 2 + 3 + 2 + 1 = 9.
		expect([adapter.getBombItems(5, 2), adapter.getBombItems(5, 0)].map((items) => items.length)).toEqual([13, 9]);
	});
});

describe("the drill", () => {
	it("is dragged to a column and goes through all of it, a little wider at its end", async () => {
		await open([]);
		const drill = screen.btnDrill.draggableIcon.node;
		const from = drill.convertToWorldSpaceAR();
		const to = screen.mineList.getMine(4, 3)!.node.convertToWorldSpaceAR();
		touch.begin(1, from.x, from.y);
		touch.move(1, from.x, from.y + 30); // it stays on the icon
		touch.move(1, to.x, to.y);
		expect([screen.currToolItem, screen.mineList.getMine(8, 2)!.selectSprite.node.active]).toEqual([Drill, true]);
		touch.end(1, to.x, to.y);
		// Stops in the middle of the work: row 6 is gone, row 8 still stands, and the pickaxe is
		// already back in the hand.
		await game.run(0.65);
		expect([screen.currToolItem, ...[6, 8].map((row) => kindAt(row, 3))]).toEqual([Pickax, Empty, Soil]);
		// Chosen while the drill is running, whose end must not put the pickaxe back in its place.
		screen.btnBomb.toggle.check();
		await game.run(3);
		expect(screen.currToolItem).toBe(Bomb);
		expect([6, 7, 8, 9].map((row) => kindAt(row, 3))).toEqual([Empty, Empty, Empty, Soil]);
		// The sides are cleared in row 8, the last one drilled. One of two drills is spent, and
		// the picture is back at the y of 20 it has in the prefab.
		expect([kindAt(8, 2), kindAt(8, 4), count(MineDrill), drill.y]).toEqual([Empty, Empty, 1, 20]);
		expect(screen.mineList.getMine(8, 2)!.selectSprite.node.active).toBe(false);
	});
});

it("lets a tool that is dropped while another one works have its turn, and keeps the next one in the hand", async () => {
	await open([]);
	drop(screen.btnDrill, 5, 0);
	await game.run(0.1);
	// Comes a tenth of a second after the drill and has to wait for it. The tap that follows
	// chooses the bomb once more, and neither tool may replace that choice when it ends.
	drop(screen.btnBomb, 5, 3);
	game.tap(screen.btnBomb.node);
	await game.run(4);
	expect([count(MineDrill), count(MineBomb), screen.currToolItem]).toEqual([1, 1, Bomb]);
	expect([kindAt(6, 0), kindAt(6, 3)]).toEqual([Empty, Empty]);
});

describe("more tools", () => {
	// Returns the promise of open(), so the test starts only when the screen is there.
	beforeEach(() => open([], { [MineDrill]: 0 }));

	it("come for a video, twice a day, once there are none left", async () => {
		// Plays a video watched to its end: the callback brings the reward, the returned status
		// tells the outcome.
		vi.spyOn(SdkBridge, "showVideo").mockImplementation(async ({ onSucceed }) => {
			onSucceed?.();
			return VideoStatus.Success;
		});
		const { node, leftLabel, tagLabel } = screen.btnAddDrill;
		expect([node.active, leftLabel.string, tagLabel.string, screen.btnAddMine.node.active]).toEqual([
			true,
			"2/2",
			"X1",
			false,
		]);
		for (const left of ["1/2", "0/2"]) {
			game.tap(node);
			await game.run(0.1);
			// The button hides as soon as there is a drill again, and returns with one try fewer
			// once that is used.
			expect([count(MineDrill), node.active]).toEqual([1, false]);
			UserData.Instance.subItem(MineDrill, 1);
			await game.run(0.1);
			expect([leftLabel.string, node.active]).toEqual([left, true]);
		}
		// The third tap finds no tries left: it brings a warning and no drill.
		game.tap(node);
		await game.run(0.1);
		expect([warnings, count(MineDrill)]).toEqual([["Not enough Ad Drills!"], 0]);
	});
});
