/*
 * Leads from one scrolling page to the views of the mine, and keeps two stock labels and a red
 * point up to date. Buttons are wired once in onLoad, while global listeners live only from
 * onEnable to onDisable. Each enable reads the present values first, so changes made while the
 * page was hidden are not missed. The close button only sends an event; the page itself closes
 * when CloseAllMineView arrives.
 */
import {
	ASSET_TYPE,
	assetItemChange,
	GlobalEvent,
	MenuToggleType,
	MgrUi,
	type PrefabEntry,
	SpecialGuideEnum,
	UIPrefabs,
} from "../../core";
import { type Button, Component, component, globalEvents, type Label, type ScrollView } from "../../engine";
import { neighbours as playerNeighbours, UserData } from "../../player";
import { ViewAnimCtrl } from "../../ui";
import { neighbours } from "../neighbours";

/** The mine's page in the menu: the way to digging, research, treasures, plunder and alchemy. */
@component("UIMineView")
export class UIMineView extends Component {
	scrollView!: ScrollView;
	btnMine!: Button;
	btnResearch!: Button;
	btnTeasure!: Button;
	btnRob!: Button;
	btnAlchemy!: Button;
	btnClose!: Button;
	mineCubeCount!: Label;
	/**
	 * Shows the stock of pickaxes; the cubes have mineCubeCount.
	 */
	pickaxCubeCount!: Label;

	/**
	 * A getter, because the buttons are filled in after construction and a field initialiser would
	 * still find them undefined.
	 */
	private get doors(): readonly (readonly [Button, PrefabEntry])[] {
		return [
			[this.btnMine, UIPrefabs.MineView],
			[this.btnResearch, UIPrefabs.MineResearchView],
			[this.btnTeasure, UIPrefabs.UITeasureView],
			[this.btnRob, UIPrefabs.UIRobView],
			[this.btnAlchemy, UIPrefabs.UIAlchemyView],
		];
	}

	override onLoad(): void {
		for (const [button, view] of this.doors) {
			button.node.on("click", () => void MgrUi.Instance.openViewAsync(view), this);
		}
		this.btnClose.node.on("click", this.onClickClose, this);
	}

	override onEnable(): void {
		this.onCubeChange();
		this.onPickaxChange();
		this.showRobRedPoint();
		globalEvents.on(assetItemChange(ASSET_TYPE.MineCube), this.onCubeChange, this);
		globalEvents.on(assetItemChange(ASSET_TYPE.MinePickax), this.onPickaxChange, this);
		globalEvents.on(GlobalEvent.RobRedPointRefresh, this.showRobRedPoint, this);
		globalEvents.on(GlobalEvent.GuideScrollToMineLast, this.scrollToLast, this);
		globalEvents.on(GlobalEvent.CloseAllMineView, this.closeMineView, this);
		this.scrollView.scrollToTop(); // quests lead here for the first doors
		this.showPlaces();
	}

	override onDisable(): void {
		// Drops whatever onEnable registered with this as its target; otherwise each new enable
		// would add the listeners again.
		globalEvents.targetOff(this);
	}

	onClickClose(): void {
		globalEvents.emit(GlobalEvent.ClosePageView, MenuToggleType.Mine);
	}

	closeMineView(): void {
		this.getComponent(ViewAnimCtrl)!.onClose();
	}

	/** Shows the last entry, when the page has come to rest. */
	scrollToLast(): void {
		// Without a delay this runs in a coming frame, after the scrollToTop() of an onEnable in
		// the present one.
		this.scheduleOnce(() => this.scrollView.scrollToBottom());
	}

	/** Newcomers are shown what they can do here. */
	private showPlaces(): void {
		const { guide } = playerNeighbours;
		const { TouchMine, TouchSearchButton, TouchMineRobButton, TouchTreasureButton, UnlockAlchemy } = SpecialGuideEnum;
		guide.pointAt(TouchMine, this.btnMine.node);
		guide.pointAt(TouchSearchButton, this.btnResearch.node);
		guide.pointAt(TouchMineRobButton, this.btnRob.node);
		guide.pointAt(TouchTreasureButton, this.btnTeasure.node);
		guide.pointAt(UnlockAlchemy, this.btnAlchemy.node);
	}

	showRobRedPoint(): void {
		// The button needs a child called redpoint; without it this line throws.
		this.btnRob.node.getChildByName("redpoint")!.active = neighbours.plunder.showRedPoint();
	}

	private onCubeChange(): void {
		this.mineCubeCount.string = `x${UserData.Instance.getItem(ASSET_TYPE.MineCube)}`;
	}

	private onPickaxChange(): void {
		this.pickaxCubeCount.string = `x${UserData.Instance.getItem(ASSET_TYPE.MinePickax)}`;
	}
}
