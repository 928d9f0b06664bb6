/*
 * Strikes one tile, then follows the light down from there. Soil and rock take a stroke with its
 * animation; anything else that passes the checks goes straight to the mine's own dig, which has
 * the last word. The tile framed during a drag is remembered, so that its frame can be taken away
 * again.
 */
import { AudioPlayer } from "../../core";
import { component } from "../../engine";
import { MgrMine } from "../MgrMine";
import { isSolid, isUnique, MINE_TILE_SP_TYPE, MINE_TILE_STATUS, MINE_TILE_TYPE, MINE_TOOL_TYPE } from "../tiles";
import { UIMineDigTool, type Verdict } from "./UIMineDigTool";
import type { UIMineItem } from "./UIMineItem";

/** One stroke at one tile. Finds on large things are simply picked up. */
@component("UIMineDigWithPickax")
export class UIMineDigWithPickax extends UIMineDigTool {
	protected override readonly tool = MINE_TOOL_TYPE.Pickax;
	protected override readonly shortage = "Not enough Pickaxs!";

	private preItem: UIMineItem | null = null;

	override digEnable(item: UIMineItem): boolean {
		// A find on a large thing skips the checks of stock, darkness and blank tiles, so having
		// no pickax left does not stop it here.
		const isPickedUp = isUnique(item.tileType) && item.spType > MINE_TILE_SP_TYPE.None;
		return isPickedUp || super.digEnable(item);
	}

	override getItemOptionEnable({ tileType, received, status }: UIMineItem): Verdict {
		if (tileType === MINE_TILE_TYPE.Empty || received) return [false, "Cannot use on blank tiles"];
		return status === MINE_TILE_STATUS.Open ? [true] : [false, "Cannot use in dark spaces"];
	}

	override onPreItem(item: UIMineItem | null): void {
		if (item === this.preItem) return;
		this.onPreEnd();
		this.preItem = item;
		item?.showSelect(!this.getItemOptionEnable(item)[0]);
	}

	override onPreEnd(): void {
		this.preItem?.hideSelect();
		this.preItem = null;
	}

	override onPlaySelect(item: UIMineItem): void {
		item.playSelect();
	}

	protected override async onDigItem(item: UIMineItem): Promise<void> {
		void AudioPlayer.Instance.playEffect("Audios/mine");
		if (isSolid(item.tileType)) {
			void this.mineList.playEffect("pick", item);
			MgrMine.Instance.userPickax();
			// The crack depends on the item's old digCnt, 0 for the first and more for the second,
			// so it must be shown before openDigItem brings the new count.
			await this.mineList.watch(item.playDigEffect());
		}
		if (!MgrMine.Instance.dig(item.row, item.col)) return;
		this.openDigItem(item);
		await this.descend(item.row, item.col);
	}
}
