/*
 * Turns touches on the shaft and drags of the tool buttons into digging, and keeps the counters
 * beside it current. The list and the buttons report to this component, which passes each touch to
 * the adapter of the current tool. Drawing the rows and using a tool both go through
 * `MgrMine.turns`, so they don't work on the shaft at the same time. Listeners for global events
 * and the countdown live from `onEnable` to `onDisable`, while the wiring of `onLoad` is done
 * once.
 */
import { ASSET_TYPE, assetItemChange, GlobalEvent, SECOND, TimeUtil, Tools, upToDate } from "../../core";
import {
	type Button,
	Component,
	type ComponentClass,
	component,
	globalEvents,
	hearsTouches,
	type Label,
	services,
} from "../../engine";
import { MgrAds, OpenUIType } from "../../platform";
import { type AddCoinLabel, ViewAnimCtrl } from "../../ui";
import { MgrMine } from "../MgrMine";
import { MINE_MAX_COL_COUNT, MINE_MAX_ROW_COUNT, MINE_TOOL_TYPE } from "../tiles";
import type { UIMineAddBtn } from "./UIMineAddBtn";
import type { ToolHost, UIMineDigOptionBtn } from "./UIMineDigOptionBtn";
import type { UIMineDigTool } from "./UIMineDigTool";
import { UIMineDigWithBomb } from "./UIMineDigWithBomb";
import { UIMineDigWithDrill } from "./UIMineDigWithDrill";
import { UIMineDigWithPickax } from "./UIMineDigWithPickax";
import type { UIMineItem } from "./UIMineItem";
import type { MineListHost, UIMineList } from "./UIMineList";

const { Pickax, Drill, Bomb } = MINE_TOOL_TYPE;
const COUNT_SECONDS = 0.2;

/** Where the player digs: the shaft, and the tools for it. */
@component("UIMineDigCtrl")
export class UIMineDigCtrl extends Component implements ToolHost, MineListHost {
	/** Time to the next pickaxe. */
	pickaxCdLabel!: Label;
	pickaxCountLabel!: Label;
	cubCountLabel!: AddCoinLabel;
	mineList!: UIMineList;
	deepMeterLabel!: Label;
	btnDrill!: UIMineDigOptionBtn;
	btnPickax!: UIMineDigOptionBtn;
	btnBomb!: UIMineDigOptionBtn;
	btnAddMine!: UIMineAddBtn;
	btnAddDrill!: UIMineAddBtn;
	btnAddBomb!: UIMineAddBtn;
	btnClose!: Button;

	/**
	 * Within this class only `checkTool` changes it, so that the preview of the old tool is ended
	 * first.
	 */
	currToolItem = Pickax;
	private toolToBtn!: Record<MINE_TOOL_TYPE, UIMineDigOptionBtn>;
	private toolAdapters!: Record<MINE_TOOL_TYPE, UIMineDigTool>;

	override onLoad(): void {
		this.mineList.setUICount(MINE_MAX_ROW_COUNT, MINE_MAX_COL_COUNT);
		this.mineList.delegate = this;
		this.toolToBtn = { [Pickax]: this.btnPickax, [Drill]: this.btnDrill, [Bomb]: this.btnBomb };
		for (const button of Object.values(this.toolToBtn)) button.deletage = this;
		// The adapters become components of this same node and share one list; what `setMineList`
		// returns is kept as the adapter.
		const adapter = (kind: ComponentClass<UIMineDigTool>) => this.addComponent(kind).setMineList(this.mineList);
		this.toolAdapters = {
			[Pickax]: adapter(UIMineDigWithPickax),
			[Drill]: adapter(UIMineDigWithDrill),
			[Bomb]: adapter(UIMineDigWithBomb),
		};
		this.btnClose.node.on("click", this.closeMineView, this);
	}

	override onEnable(): void {
		for (const stock of [this.refreshPickaxCount, this.refreshDrillCount, this.refreshBombCount]) upToDate(this, stock);
		// Set at once on opening; later changes are counted up by `countCubes`.
		this.cubCountLabel.setValue(MgrMine.Instance.cubeCount);
		globalEvents.on(assetItemChange(ASSET_TYPE.MineCube), this.countCubes, this);
		globalEvents.on(GlobalEvent.CloseMineView, this.closeMineView, this);
		globalEvents.on(GlobalEvent.CloseAllMineView, this.closeMineView, this);
		this.schedule(this.refreshPickaxCd, 0.1);
		this.setDeepMeter(MgrMine.Instance.digDeep);
		MgrAds.Instance.showBanner(OpenUIType.Mine);
		// Takes a turn as well, so digging that is still going on from before ends first and no
		// tool is used on a half-drawn shaft.
		void this.inTurn(() => this.showTiles());
	}

	override onDisable(): void {
		this.unschedule(this.refreshPickaxCd);
		globalEvents.targetOff(this);
		MgrAds.Instance.hideBanner();
	}

	// Tools

	/** Makes a tool the current one. */
	checkTool(tool: MINE_TOOL_TYPE): void {
		// `useTool` asks for the pickaxe after every use. Without this return the pickaxe would
		// end its own preview each time.
		if (tool === this.currToolItem) return;
		// Has to come before the change, because the adapter is looked up by the current tool.
		this.toolAdapters[this.currToolItem].onPreEnd();
		this.currToolItem = tool;
		this.toolToBtn[tool].toggle.isChecked = true;
	}

	onTouchItem(item: UIMineItem): void {
		// A tap during a turn is dropped, not queued. `onBtnDragEnd` has no such check, so a
		// dragged tool waits for its turn.
		if (MgrMine.Instance.turns.isBusy) return;
		this.toolAdapters[this.currToolItem].onPlaySelect(item);
		this.useTool(item);
	}

	onBtnDragMove(item: UIMineItem | null): void {
		this.toolAdapters[this.currToolItem].onPreItem(item);
	}

	onBtnDragEnd(item: UIMineItem | null): void {
		// `checkTool` ends the preview only when the tool changes, so with the pickaxe nothing
		// else would end it.
		this.toolAdapters[this.currToolItem].onPreEnd();
		this.useTool(item);
	}

	/** Drills and bombs are for one use: the pickaxe is back in hand at once, and what the player takes meanwhile stays there. */
	private useTool(item: UIMineItem | null): void {
		// Taken before the switch below; read later, it would be the pickaxe whatever the player
		// had used.
		const tool = this.toolAdapters[this.currToolItem];
		this.checkTool(Pickax);
		// Let go outside the tiles: the tool is put back and no turn is taken.
		if (!item) return;
		const { row, col } = item; // by its turn the shaft may have moved on
		void this.inTurn(async () => {
			// Asked when the turn comes, not when the finger lifts, since the page may have closed
			// in between. The tile is looked up again by its place for the same reason.
			if (this.isOpen) await tool.digItem(this.mineList.getMine(row, col));
		});
	}

	/**
	 * Callers don't wait for it, so a failure of the work is logged here instead of becoming an
	 * unhandled rejection. The depth is shown anew either way, unless the component was destroyed
	 * meanwhile.
	 */
	private async inTurn(work: () => Promise<void>): Promise<void> {
		try {
			await MgrMine.Instance.turns.run(work);
		} catch (error) {
			services.log.error("Digging broke off:", error);
		}
		if (this.isValid) this.setDeepMeter(MgrMine.Instance.digDeep);
	}

	/** Who leaves, or is led away, uses nothing any more. */
	private get isOpen(): boolean {
		return this.enabledInHierarchy && hearsTouches(this.node);
	}

	// What is shown

	setDeepMeter(depth: number): void {
		this.deepMeterLabel.string = `${depth}m`;
	}

	refreshPickaxCount(): void {
		const { pickaxCount, pickaxMaxCount } = MgrMine.Instance;
		this.pickaxCountLabel.string = `${pickaxCount}/${pickaxMaxCount}`;
		this.refreshStock(Pickax, this.btnAddMine);
		// Whether the countdown is shown depends on the stock, so it must not wait for the next
		// tick.
		this.refreshPickaxCd();
	}

	refreshDrillCount(): void {
		this.refreshStock(Drill, this.btnAddDrill);
	}

	refreshBombCount(): void {
		this.refreshStock(Bomb, this.btnAddBomb);
	}

	/**
	 * A function of the instance, so `this` holds however it is called, and `unschedule` gets the
	 * very one that was scheduled.
	 */
	readonly refreshPickaxCd = (): void => {
		const { pickaxCount, pickaxMaxCount, pickaxCd, pickaxAddStartMoment } = MgrMine.Instance;
		// In milliseconds: with an interval of 900 seconds that began 300 seconds ago, 600,000 are
		// left. At the limit or above it the label is empty.
		const left = pickaxCd * SECOND - (Tools.GetNowTime() - (pickaxAddStartMoment ?? 0));
		this.pickaxCdLabel.string = pickaxCount < pickaxMaxCount ? TimeUtil.msToHMS(left, ":", false) : "";
	};

	closeMineView(): void {
		this.getComponent(ViewAnimCtrl)!.onClose();
	}

	/**
	 * Stock and add button are refreshed together, because the button shows only while there is
	 * none of the tool left.
	 */
	private refreshStock(tool: MINE_TOOL_TYPE, addButton: UIMineAddBtn): void {
		this.toolToBtn[tool].setCount(MgrMine.Instance.countOf(tool));
		addButton.refresh();
	}

	private countCubes(): void {
		this.cubCountLabel.playTo(MgrMine.Instance.cubeCount, COUNT_SECONDS);
	}

	private async showTiles(): Promise<void> {
		const mine = MgrMine.Instance;
		// The rows may not be built yet, and the numbers below are right only once they are.
		await mine.whenReady();
		// The first row that is kept: with `openDataDeep` at 14 it is 14 − 13 = 1.
		const first = mine.openDataDeep - MINE_MAX_ROW_COUNT;
		this.mineList.setToDeep(first);
		// One row after another from the top, each awaited, so they join the list in the order of
		// their depth.
		for (let row = first; row < mine.openDataDeep; row++) await this.mineList.addRowMines(row, mine.tileInfos[row]!);
		this.mineList.removeTopMines();
	}
}
