import { GlobalEvent, type QUEST_ACTIVE_ID } from "../../core";
import { globalEvents } from "../../engine";
import { UserData } from "../../player";
import { MgrMine } from "../MgrMine";
import { isSolid, MINE_TILE_STATUS } from "../tiles";
import { UIMineDigTool, type Verdict } from "./UIMineDigTool";
import type { UIMineItem } from "./UIMineItem";

/** A tool that is set down in open space and clears what is around. */
export abstract class UIMineDigWithArea extends UIMineDigTool {
	protected abstract readonly deed: QUEST_ACTIVE_ID;
	/** Language id of what is said when it is set down on soil or rock. */
	protected abstract readonly misplaced: string;

	private preItems: readonly UIMineItem[] = [];

	/** Everything that it reaches from a tile. */
	protected abstract areaOf(item: UIMineItem): readonly UIMineItem[];

	override getItemOptionEnable({ tileType, status }: UIMineItem): Verdict {
		if (isSolid(tileType)) return [false, this.misplaced];
		return status === MINE_TILE_STATUS.Open ? [true] : [false, "Cannot use in dark spaces"];
	}

	override onPreItem(item: UIMineItem | null): void {
		this.onPreEnd();
		if (!item) return;
		const [isAllowed] = this.getItemOptionEnable(item);
		this.preItems = this.areaOf(item);
		for (const reached of this.preItems) reached.showSelect(!isAllowed);
	}

	override onPreEnd(): void {
		for (const item of this.preItems) item.hideSelect();
		this.preItems = [];
	}

	override onPlaySelect(item: UIMineItem): void {
		const [isAllowed] = this.getItemOptionEnable(item);
		for (const reached of this.areaOf(item)) reached.playSelect(!isAllowed);
	}

	protected spendOne(): void {
		UserData.Instance.subItem(this.item, 1);
		globalEvents.emit(GlobalEvent.QuestCommit, this.deed);
	}

	/** Clears a tile of soil or rock. Answers whether there was any. */
	protected clear(item: UIMineItem, effects = this.mineList.content): boolean {
		if (!MgrMine.Instance.bomb(item.row, item.col)) return false;
		this.openDigItem(item, effects);
		this.trySeachAround(item.row, item.col);
		return true;
	}
}
