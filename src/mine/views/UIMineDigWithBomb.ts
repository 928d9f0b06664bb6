/*
 * Works out a diamond of tiles around the chosen one and clears it in one go. The base class
 * frames and flashes the same diamond while aiming. A use pays first, clears tile by tile without
 * waiting, and descends once at the end.
 */
import { AudioPlayer, QUEST_ACTIVE_ID } from "../../core";
import { component } from "../../engine";
import { MINE_TOOL_TYPE } from "../tiles";
import { UIMineDigWithArea } from "./UIMineDigWithArea";
import type { UIMineItem } from "./UIMineItem";

const REACH = 2;

/** Clears everything up to two steps away, at once. */
@component("UIMineDigWithBomb")
export class UIMineDigWithBomb extends UIMineDigWithArea {
	protected override readonly tool = MINE_TOOL_TYPE.Bomb;
	protected override readonly shortage = "Not enough Bombs!";
	protected override readonly misplaced = "Bombs must be placed in an empty space";
	protected override readonly deed = QUEST_ACTIVE_ID.MineUseBomb;

	/** The row of the tile first, then those next to it, then the tips. */
	getBombItems(row: number, col: number): UIMineItem[] {
		const isInReach = (at: number) =>
			at === row || (at >= this.mineList.getTopRow() && at <= this.mineList.getBottomRow());
		const items: (UIMineItem | null)[] = [];
		for (let away = 0; away <= REACH; away++) {
			const rows = away ? [row - away, row + away] : [row];
			// Each step away takes a column off both sides: around column 3 that is 1 to 5, then 2
			// to 4, then 3 alone, 13 tiles at most.
			for (let at = col - REACH + away; at <= col + REACH - away; at++) {
				items.push(...rows.filter(isInReach).map((reached) => this.mineList.getMine(reached, at)));
			}
		}
		return items.filter((item) => item !== null);
	}

	protected override areaOf({ row, col }: UIMineItem): readonly UIMineItem[] {
		return this.getBombItems(row, col);
	}

	protected override async onDigItem({ row, col }: UIMineItem): Promise<void> {
		this.spendOne();
		const cleared: number[] = [];
		for (const item of this.getBombItems(row, col)) {
			if (this.clear(item)) cleared.push(item.row);
			void this.mineList.playEffect("boom", item);
			void AudioPlayer.Instance.playEffect("Audios/bomb");
		}
		// The lowest cleared row goes along because rows between may let no light on: with 8 and
		// 12 cleared, the search starts at 8 and does not stop before 12.
		if (cleared.length > 0) await this.descend(Math.min(...cleared), col, Math.max(...cleared));
	}
}
