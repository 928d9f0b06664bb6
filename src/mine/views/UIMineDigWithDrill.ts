/*
 * Digs a column row by row while a drill picture travels down over the list. The column of the
 * chosen tile counts, not its row: work starts at the highest row that tools reach. Progress is
 * saved after each row, and the light is followed down once all are dug.
 */
import { AudioPlayer, QUEST_ACTIVE_ID } from "../../core";
import { component, sleep, stopTweens, tween } from "../../engine";
import { MgrMine } from "../MgrMine";
import { MINE_TILE_SIZE, MINE_TOOL_TYPE } from "../tiles";
import { UIMineDigWithArea } from "./UIMineDigWithArea";
import type { UIMineItem } from "./UIMineItem";

/** Seconds for a row. */
const PACE = 0.12;

/** Goes straight down through a column, and is a little wider at the end. */
@component("UIMineDigWithDrill")
export class UIMineDigWithDrill extends UIMineDigWithArea {
	protected override readonly tool = MINE_TOOL_TYPE.Drill;
	protected override readonly shortage = "Not enough Drills!";
	protected override readonly misplaced = "Drills can only be placed on empty tiles";
	protected override readonly deed = QUEST_ACTIVE_ID.MineUseDrill;

	getBombItems(col: number): UIMineItem[] {
		const column = this.mineList.getColMines(col);
		const last = column.at(-1);
		const beside = last ? [col - 1, col + 1].map((side) => this.mineList.getMine(last.row, side)) : [];
		return [...column, ...beside.filter((item) => item !== null)];
	}

	protected override areaOf({ col }: UIMineItem): readonly UIMineItem[] {
		return this.getBombItems(col);
	}

	protected override async onDigItem({ col }: UIMineItem): Promise<void> {
		this.spendOne();
		const items = this.getBombItems(col);
		// Side tiles share the row of the column's last tile, so the last entry gives the lowest
		// row with or without them.
		const [top, bottom] = [items[0], items.at(-1)!];
		this.showDrill(top, bottom.row - top.row + 1);
		for (let row = top.row; row <= bottom.row; row++) {
			for (const item of items) if (item.row === row) this.clear(item, this.mineList.node);
			MgrMine.Instance.saveData();
			void AudioPlayer.Instance.playEffect("Audios/drill");
			// Once nobody can see the list, this wait ends at once and the remaining rows are dug
			// without a pause.
			await this.mineList.watch(sleep(this, PACE));
		}
		await this.descend(top.row, col, bottom.row);
	}

	private showDrill({ node: start }: UIMineItem, rows: number): void {
		const { sp, node: list } = this.mineList;
		if (!sp) return;
		const { node } = sp;
		const { x, y } = list.convertToNodeSpaceAR(start.convertToWorldSpaceAR());
		// A drill still on its way would go on moving the node and hide it too early.
		stopTweens(node);
		node.setPosition(x, y);
		node.active = true;
		sp.play("bit", true);
		// Travel takes PACE for each tile, as the digging does: 7 rows last 0.84 seconds, begun
		// 0.06 after the first row is cleared.
		void tween(node)
			.wait(PACE / 2)
			.by(PACE * rows, { y: -MINE_TILE_SIZE.height * rows })
			.call(() => {
				node.active = false;
			})
			.start();
	}
}
