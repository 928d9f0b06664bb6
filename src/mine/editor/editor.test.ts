/*
 * Runs the real editor scene in a test game and checks it through what it would save, what it
 * shows and what it warns of. Before each test the scene is loaded afresh, and `page.alert` and
 * `Toast.warn` are replaced by mocks. Pickers are tapped by their path in the scene, while cells
 * and file buttons go straight to the editor's methods.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { assets, director, page, type SceneAsset } from "../../engine";
import { Toast } from "../../ui";
import { bundlesOf } from "../../ui/testing";
import { rows, startTestMine } from "../testing";
import { MINE_TILE_SP_TYPE, MINE_TILE_TYPE } from "../tiles";
import itemPrefabs from "../views/UIMineItem.prefab";
import editScene from "./MineEdit.scene";
import { UIMineTileEdit } from "./UIMineTileEdit";

const { Soil, Unique1, Unique3 } = MINE_TILE_TYPE;
const { Gem, Cube } = MINE_TILE_SP_TYPE;

let game: Awaited<ReturnType<typeof startTestMine>>;
let editor: UIMineTileEdit;
const alert = vi.fn();
const warn = vi.fn();

beforeEach(async () => {
	game = await startTestMine({ bundles: bundlesOf([...itemPrefabs, editScene]) });
	const scene = await new Promise<SceneAsset>((resolve) => {
		assets.getBundle("Game")!.loadScene("MineEdit", null, (_error, loaded) => resolve(loaded!));
	});
	director.runScene(scene, true);
	// Gives `onEnable` time to fill the grid row by row; `getMine` has no cells to return before
	// that.
	await game.run(0.5);
	editor = director.find("Canvas")!.getComponent(UIMineTileEdit)!;
	// Both mocks are shared by the tests, so old calls are cleared, or the checks for exactly one
	// warning would count them too.
	vi.spyOn(page, "alert").mockImplementation(alert.mockClear());
	vi.spyOn(Toast, "warn").mockImplementation(warn.mockClear());
});
afterEach(() => vi.restoreAllMocks());

const touchCell = (row: number, col: number) => editor.onTouchItem(editor.mineList.getMine(row, col)!);
const press = (picker: string) => game.tap(`Canvas/${picker}`);
/**
 * Gives row, column and mark of each cell of this kind, row by row from the top.
 */
const cellsOf = (tile: MINE_TILE_TYPE) =>
	editor
		.formatTileInfo()
		.flatMap((row, y) => row.flatMap(([, kind, mark], x) => (kind === tile ? [[y, x, mark]] : [])));

it("keeps large things inside the grid, and takes them away as a whole", async () => {
	touchCell(2, 4);
	press(`kinds/tile${Unique3}`);
	// Touched at column 4, the four wide thing moves left to columns 2 to 5. The lower row begins
	// with mark 1, the upper with 0.
	const lower = [2, 3, 4, 5].map((col) => [3, col, col === 2 ? 1 : -1]);
	expect(cellsOf(Unique3)).toEqual([[2, 2, 0], [2, 3, -1], [2, 4, -1], [2, 5, -1], ...lower]);
	press(`kinds/tile${Soil}`);
	expect([cellsOf(Unique3), cellsOf(Soil)]).toEqual([[], [[2, 4, -1]]]);
	touchCell(6, 0);
	press(`kinds/tile${Unique1}`);
	// Touched in the last row, 6, it moves up to rows 5 and 6, with two cells in each.
	expect(cellsOf(Unique1).map(([row]) => row)).toEqual([5, 5, 6, 6]);
});

it("offers only the finds that may lie in a cell", async () => {
	const offered = () => director.find("Canvas/finds")!.children.filter(({ active }) => active).length;
	expect([offered(), editor.tileInfo.string]).toEqual([0, "未选择"]);
	touchCell(0, 0);
	press(`kinds/tile${Soil}`);
	await game.run(0.1);
	press(`finds/find${Gem}`);
	// Soil takes the eleven finds before `Cube`, `None` among them.
	expect([offered(), editor.tileInfo.string]).toEqual([11, "土块 钻石"]);
	// The picker for cubes is hidden on soil, so the method is called directly to reach the
	// refusal.
	editor.onClickEditSpItem({ spType: Cube } as Parameters<UIMineTileEdit["onClickEditSpItem"]>[0]);
	expect(warn).toHaveBeenCalledExactlyOnceWith("图块上放置物品错误!");
});

it("writes what it reads", async () => {
	// Seven full rows, so that no cell of the empty grid is left in the comparison.
	const text = JSON.stringify(rows("W=:#..", "==:c..", ...Array(5).fill("......")));
	vi.spyOn(page, "openFile").mockResolvedValue({ name: "a.b.json", text });
	await editor.onClickRead();
	await game.run(0.1);
	expect(JSON.stringify(editor.formatTileInfo())).toBe(text);

	// Reading doesn't count as an edit, so this first save is turned down.
	await editor.onClickSave();
	expect(warn).toHaveBeenCalledExactlyOnceWith("当前未修改，无需保存");
	// Set by hand in place of a real edit, which would change the text to compare.
	editor.beChange = true;
	const save = vi.spyOn(page, "saveFile").mockResolvedValue("c.json");
	await editor.onClickSave();
	expect(save).toHaveBeenCalledWith("a.b.json", text, expect.anything());
	expect([editor.fileName.string, editor.beChange, alert.mock.lastCall]).toEqual([
		"c.json",
		false,
		["保存成功: c.json"],
	]);
	editor.fileName.string = "a.b.json";
	editor.onClickCreate();
	expect([editor.fileName.string, cellsOf(Soil)]).toEqual(["a-1.b.json", []]);
});

// In turn: no array, a cell with two numbers instead of three, and text that can't be parsed.
it.each(["{}", "[[[1,2]]]", "no JSON"])("refuses a file that is no layout: %s", async (text) => {
	vi.spyOn(page, "openFile").mockResolvedValue({ name: "x.json", text });
	await editor.onClickRead();
	expect([alert.mock.lastCall, editor.fileName.string]).toEqual([["读取文件不错误，此配置文件非挖矿配置"], "x.json"]);
});
