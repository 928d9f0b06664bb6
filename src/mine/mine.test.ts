/*
 * Checks the rules of the mine through a `MgrMine` that `startTestMine` brings up with small drawn
 * layouts and tables. The first group follows the rows: how they are built from layouts, lit,
 * saved and restored. The second digs, blasts and pays out finds, and the third lets pickaxes
 * return as time passes. Each test starts a game of its own, with earlier progress handed in as
 * `save`; a restart is a second start that gets keys read back from `LocalStorage`. A row is named
 * by its metre, which is also its index in `tileInfos`.
 */
import { describe, expect, it, vi } from "vitest";
import { ASSET_TYPE, LocalStorage, PROP_TYPE, UnlockSysType } from "../core";
import { PropAddation, neighbours as playerNeighbours, UserData } from "../player";
import { hear } from "../player/testing";
import { UIRewardPop } from "../ui";
import { rows, startTestMine } from "./testing";
import { MINE_TILE_STATUS, MINE_TILE_TYPE, type MineTileInfo, type TilePlace } from "./tiles";

const { Empty, Rock } = MINE_TILE_TYPE;
const { Open, Close } = MINE_TILE_STATUS;
const NOW = new Date(2024, 4, 1, 10, 20, 30).getTime();
const MINUTE = 60_000;

type Mine = Awaited<ReturnType<typeof startTestMine>>["mine"];
/**
 * Needs a row that is still kept; one that was removed at the top has no tiles to map.
 */
const statusOf = (mine: Mine, row: number) => mine.tileInfos[row]!.map(({ status }) => status);
const item = (id: ASSET_TYPE) => Number(UserData.Instance.getItem(id));

describe("the shaft", () => {
	it("begins with air, light and the first layout", async () => {
		const { mine } = await startTestMine({ layouts: { first: rows("#:::::", "::::::") } });
		// Layout rows begin at metre 6 and are laid down to 13, so the next one is 14. As 13 rows
		// are kept, the first of them is 14 − 13 = 1, and row 0 has no tile any more.
		expect([mine.digDeep, mine.openDataDeep, mine.getInfo(0, 0)]).toEqual([6, 14, null]);
		expect(mine.getInfo(5, 5)).toMatchObject({ tile: Empty, status: Open });
		expect(mine.getInfo(6, 0)).toMatchObject({ tile: Rock, status: Open });
		expect([statusOf(mine, 6), statusOf(mine, 7)]).toEqual([Array(6).fill(Open), Array(6).fill(Close)]);
	});

	it("is as deep as it was when its rows are lost, and stays there", async () => {
		const { mine } = await startTestMine({ save: { "mine-dig-deep-key": 40 } });
		expect([statusOf(mine, 40), statusOf(mine, 41)]).toEqual([Array(6).fill(Open), Array(6).fill(Close)]);
		// From here the rows are in the save as well, so loading must come to the same light with
		// them as it did without.
		mine.saveData();
		mine.load();
		expect([statusOf(mine, 40), statusOf(mine, 41)]).toEqual([Array(6).fill(Open), Array(6).fill(Close)]);
	});

	it("takes its layouts in turn, and those of the next band from their beginning", async () => {
		const { mine } = await startTestMine({
			tables: {
				mine: {
					14: { meter: 14, enter: "first", total: 1, cfg1: "second" },
					28: { meter: 28, enter: "deep", total: 0 },
				},
			},
			layouts: {
				first: rows("......", "#....."),
				second: rows(".#....", "..#..."),
				deep: rows("...#..", "....#."),
			},
		});
		// Each drawn row has its rock in a different column, or has none, so the column tells
		// which row of which layout came out.
		const rockOf = (row: readonly MineTileInfo[]) => row.findIndex(({ tile }) => tile === Rock);
		const next = async () => rockOf(await mine.addRowToBottom());
		// With `total` 1 the band alternates between `first` and `second`, two rows each: metres 6
		// to 9 give −1, 0, 1, 2, and metre 10 starts over.
		expect([6, 7, 8, 9, 10].map((row) => rockOf(mine.tileInfos[row]!))).toEqual([-1, 0, 1, 2, -1]);
		expect([await next(), await next(), await next()]).toEqual([-1, 0, 1]);
		// Metre 15 lies past the band of 14. The next row comes from `deep` at once, though
		// `second` still had its row with rock in column 2 to give. `deep` has `total` 0, so it
		// repeats itself: 3, 4, 3.
		mine.digDeep = 15;
		expect([await next(), await next(), await next()]).toEqual([3, 4, 3]);
	});

	it.each([6, 7, 8, 9, 40])("is the same after a restart at %i m", async (depth) => {
		const { mine } = await startTestMine();
		while (mine.digDeep < depth) {
			mine.digDeep++;
			// Down to metre 8 no new row is needed, since 8 + 6 is still 14; metre 9 is the first
			// that adds one. The listed depths cover both sides of that step.
			while (mine.openDataDeep < mine.digDeep + 6) {
				const row = await mine.addRowToBottom();
				// The layouts are all soil, so a row restored in the wrong place would look right
				// without a number of its own.
				row[0].digCnt = mine.openDataDeep;
				mine.removeTopRow();
			}
		}
		mine.saveData();
		const kept = [...mine.tileInfos];
		const keys = ["mine-tile-info-key", "mine-dig-deep-key", "mine-cfg-meter"];
		const save = Object.fromEntries(keys.map((key) => [key, LocalStorage.getItem(key)]));
		expect(save["mine-tile-info-key"]).toHaveLength(13);
		const { mine: again } = await startTestMine({ save });
		expect(again.tileInfos).toEqual(kept);
	});

	it("goes on within the layouts of its band after a restart", async () => {
		const band = { meter: 14, enter: "first", total: 3, cfg1: "second", cfg2: "first", cfg3: "first" };
		const save = { "mine-cfg-meter": 14, "mine-cfg-meter-idx": 3, "mine-cfg-row-idx": 2 };
		const { mine } = await startTestMine({
			save: { ...save, "mine-tile-info-key": [[]] },
			tables: { mine: { 14: band } },
		});
		await mine.addRowToBottom();
		expect([mine.layouts.cfgMeterIdx, mine.layouts.cfgRowIdx]).toEqual([1, 3]);
		// With `total` 0 the band has only its `enter` layout. The saved index 3 is beyond it, and
		// the counter has to come back to 0.
		const single = { 14: { meter: 14, enter: "first", total: 0 } };
		const alone = await startTestMine({ save: { ...save, "mine-tile-info-key": [[]] }, tables: { mine: single } });
		expect(alone.mine.layouts.cfgMeterIdx).toBe(0);
	});

	it("is built later when a layout could not be loaded", async () => {
		const { mine, run } = await startTestMine();
		mine.tileInfos = [null];
		const load = vi.spyOn(mine.layouts, "next").mockRejectedValueOnce(new Error("offline"));
		await expect(mine.whenReady()).rejects.toThrow("offline");
		// The promise is taken first and awaited after the game has run, so that work waiting for
		// a frame can finish.
		const ready = mine.whenReady();
		await run(0.1);
		await ready;
		// One failed call and eight good ones, for the rows 6 to 13, make nine.
		expect([mine.openDataDeep, load.mock.calls.length]).toEqual([14, 9]);
	});

	it("tells when the player gets deeper", async () => {
		const { mine } = await startTestMine();
		const heard = hear("unlock-change", "set-mine-dig-depp");
		mine.digDeep = 7;
		// The same depth again is no news: the list below has a single entry for 7.
		mine.digDeep = 7;
		mine.setDigDepp(50);
		expect(heard).toEqual([
			["unlock-change", UnlockSysType.MineDeep, 7],
			["unlock-change", UnlockSysType.MineDeep, 50],
			["set-mine-dig-depp", 50],
		]);
	});
});

describe("digging", () => {
	it("takes one stroke for soil and two for rock, and none in the dark", async () => {
		const { mine } = await startTestMine({ layouts: { first: rows("#:....", "::::::") } });
		const heard = hear("quest-batch-commit");
		expect([mine.dig(6, 0), mine.getInfo(6, 0)]).toEqual([true, expect.objectContaining({ tile: Rock, digCnt: 1 })]);
		expect([mine.dig(6, 0), mine.getInfo(6, 0)]).toEqual([
			true,
			expect.objectContaining({ tile: Empty, received: true }),
		]);
		expect([mine.dig(6, 1), mine.dig(6, 1), mine.dig(6, 2), mine.dig(7, 0)]).toEqual([true, false, false, false]);
		// Three strokes succeeded, but cleared tiles are counted: the rock makes 1, the soil 2.
		expect(heard.map(([, , , total]) => total)).toEqual([1, 2]);
		expect(LocalStorage.getItem("mine-dig-total-cnt-key")).toBe(2);
	});

	it("takes the find of a large thing, once", async () => {
		const { mine } = await startTestMine({ layouts: { first: rows("W=....", "==....") } });
		// The find belongs to the upper left cell. Once it is taken, neither that cell nor its
		// neighbour yields more, and the tile keeps its type instead of becoming `Empty`.
		expect([mine.dig(6, 0), mine.dig(6, 0), mine.dig(6, 1)]).toEqual([true, false, false]);
		expect(mine.getInfo(6, 0)!.tile).toBe(MINE_TILE_TYPE.Unique1);
	});

	it("blasts what is in the dark, and leaves it there", async () => {
		const { mine } = await startTestMine({ layouts: { first: rows("::::::", "#.....") } });
		// One blast clears rock that takes two strokes, even in a dark row where `dig` refuses. A
		// tile with nothing left to clear answers false.
		expect([mine.bomb(7, 0), mine.bomb(7, 0), mine.bomb(7, 1)]).toEqual([true, false, false]);
		expect(mine.getInfo(7, 0)).toMatchObject({ tile: Empty, received: true, status: Close });
	});

	it("lets light through open space, up and to the sides but not down", async () => {
		const { mine } = await startTestMine({ layouts: { first: rows("::::::", "#..::.", ".:..::") } });
		const lit: TilePlace[] = [];
		mine.dig(6, 2);
		mine.seachNextRow(6, 2, lit);
		// Light falls from (6, 2) to (7, 2), which is empty, and spreads sideways, right before
		// left. Soil at (7, 3) is lit but stops it; empty (7, 1) lets it through to the rock at
		// (7, 0). The space at (8, 2) is open too, yet stays dark.
		expect(lit).toEqual([
			{ row: 7, col: 2 },
			{ row: 7, col: 3 },
			{ row: 7, col: 1 },
			{ row: 7, col: 0 },
		]);
		expect(statusOf(mine, 8)).toEqual(Array(6).fill(Close));
	});

	it("pays cubes with what research adds, and shows both", async () => {
		const { mine, run } = await startTestMine({ tables: { assets: { 100: { type: 1, icon: "cube" } } } });
		new PropAddation().setProp(PROP_TYPE.CubeAdd).active().value = "25";
		const shown = vi.spyOn(UIRewardPop, "addPop").mockResolvedValue();
		mine.sendRewards({ ...mine.getInfo(6, 0)!, sp: 11 }, { x: 1, y: 2 });
		// 25 % of 10 cubes is 2.5, of which 2 are paid: 10 + 2 = 12. The pop-up gets both parts
		// separately.
		expect(item(ASSET_TYPE.MineCube)).toBe(12);
		expect(shown).toHaveBeenCalledExactlyOnceWith("cube", 10, 2, { x: 1, y: 2 });

		// Spied on only now, after the reward was sent, so the call that is counted comes while
		// the game runs on.
		const guide = vi.spyOn(playerNeighbours.guide, "checkSpecial");
		vi.spyOn(playerNeighbours.guide, "isCompleteSpecialGuide").mockReturnValue(false);
		await run(1);
		expect(guide).toHaveBeenCalledExactlyOnceWith(901);
		// The stubs sit on objects that other tests share, so they have to come off again.
		vi.restoreAllMocks();
	});
});

describe("pickaxes", () => {
	const stock = (count: number, minutesAgo: number) => ({
		now: NOW,
		save: {
			"mine-cfg-meter": 14,
			"user-currency": { [ASSET_TYPE.MinePickax]: String(count) },
			"start-pickax-add-moment": new Date(NOW - minutesAgo * MINUTE).toISOString(),
		},
	});

	// A pickaxe takes 900 seconds and the limit is 60. After 130 minutes eight have come, using
	// 120, and 600 seconds count towards the ninth. With 55 in stock twelve would be due, but five
	// fit and the rest lapses. A start 100 seconds ahead of the clock ends as 800 seconds already
	// served, so the next pickaxe is 100 seconds away.
	it.each([
		["eight in two hours", 50, 120, 58, 0],
		["the rest counts on", 50, 130, 58, 600],
		["no more than there is room for", 55, 180, 60, 0],
		["none where there are more already", 75, 180, 75, 0],
		["none for a clock that was set back, which doesn't delay the next one", 50, -100 / 60, 50, 800],
		["none is less than none", -3, 0, 0, 0],
	])("come back while the game is closed: %s", async (_, count, minutes, expected, rest) => {
		const { mine } = await startTestMine(stock(count, minutes));
		expect(item(ASSET_TYPE.MinePickax)).toBe(expected);
		expect(NOW - mine.pickaxAddStartMoment!).toBe(rest * 1000);
	});

	it("come back one by one, up to the limit that research raises", async () => {
		const { mine, run } = await startTestMine({ now: NOW });
		const count = () => mine.pickaxCount;
		expect([count(), mine.pickaxMaxCount, mine.pickaxCd]).toEqual([100, 60, 900]);
		const heard = hear("quest-commit");
		while (count() > 60) mine.userPickax();
		// Longer than one interval, yet nothing is added at 60.
		await run(1000, 0.1);
		expect([count(), heard.length]).toEqual([60, 40]);
		mine.userPickax();
		// The interval begins with the use that brings the stock below the limit; the idle 1000
		// seconds before don't count. So 899 seconds are too few and 902 are enough.
		await run(899, 0.1);
		expect(count()).toBe(59);
		await run(3, 0.1);
		expect(count()).toBe(60);
		new PropAddation().setProp(PROP_TYPE.PickaxMax).active().value = "20";
		new PropAddation().setProp(PROP_TYPE.PickaxSpeed).active().value = "50";
		// The limit grows by the plain number, 60 + 20. Speed divides the time: 900 / 1.5 = 600.
		expect([mine.pickaxMaxCount, mine.pickaxCd]).toEqual([80, 600]);
	});
});
