import { isSkyLow, LOW_SIDE } from "../../battle/sky";
import {
	AppConst,
	AssetPool,
	BUNDLE_NAMES,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	MgrUi,
	type PrefabEntry,
	textOf,
	UIPrefabs,
	UNLOCKSYS_ID,
	upToDate,
} from "../../core";
import { Button, Component, component, globalEvents, type Sprite, view } from "../../engine";
import { MgrRoulette, MgrSevenChallenge, WeekMgr } from "../../events";
import { GuideMgr } from "../../guide";
import { BattleNormal, MAIN_RANKING, MgrLevel, MgrRankAct } from "../../modes";
import { ChannelManager, ChannelType, SdkBridge } from "../../platform";
import { BlessData, RankActData, UnlockCtrl, unlockEvents } from "../../player";
import { canShare, GlobalNotify } from "../../ui";
import { SideButtons } from "./SideButtons";
import { isIdleChestFull, queueStartPopups } from "./startPopups";

/** Between the buttons of the platform and those of the game. */
const MENU_GAP = 3;
/** Told in turn for as long as somebody plays. */
const TIPS = ["Game_Tips_02", "Game_Tips_03", "Game_Tips_04", "Game_Tips_05"];
const UNLIT = "#B4B4B4";

/** A button that opens a view once a system is open. */
interface Door {
	readonly button: Button;
	readonly view: PrefabEntry;
	readonly system: UNLOCKSYS_ID;
}

/** What stands around the battle: the buttons of all features that are open, running blessings, tips, and the popups of a start. */
@component("UIHud")
export class UIHud extends Component {
	btnIdleChest!: Button;
	btnDailyQuest!: Button;
	btnRulette!: Button;
	btnPass!: Button;
	btnCollection!: Button;
	btnBless!: Button;
	btnSevenChallenge!: Button;
	btnMail!: Button;
	btnRankAct!: Button;
	/** One of the two shows, depending on where the host leaves room. */
	setBtn: Button[] = [];
	btnGm!: Button;
	/** By kind of blessing, from 1. */
	blessSprites: Sprite[] = [];

	private doors: readonly Door[] = [];
	private hasInvite = false;
	private tipsTold = 0;

	override onLoad(): void {
		this.doors = [
			{ button: this.btnDailyQuest, view: UIPrefabs.QuestDailyView, system: UNLOCKSYS_ID.Task },
			{ button: this.btnRulette, view: UIPrefabs.RouletteView, system: UNLOCKSYS_ID.Wheel },
			{ button: this.btnPass, view: UIPrefabs.PassView, system: UNLOCKSYS_ID.Pass },
			{ button: this.btnCollection, view: UIPrefabs.CollectionView, system: UNLOCKSYS_ID.Atlas },
			{ button: this.btnBless, view: UIPrefabs.BlessPropView, system: UNLOCKSYS_ID.Bless },
		];
		for (const { button, view } of this.doors) this.opens(button, view);
		this.opens(this.btnIdleChest, UIPrefabs.IdleChestView);
		this.opens(this.btnMail, UIPrefabs.MailView);
		this.btnSevenChallenge.node.on("click", this.openSevenChallenge, this);
		this.btnRankAct.node.on("click", this.openRanking, this);

		const isLeft = ChannelManager.getChannelType() === ChannelType.BYTEDANCE;
		for (const [index, button] of this.setBtn.entries()) {
			this.opens(button, UIPrefabs.UISetView);
			button.node.active = (index === 1) === isLeft;
		}
		this.btnGm.node.active = AppConst.OPEN_GM;
		this.opens(this.btnGm, { url: "UI/GM/UIGameGM" });
		if (ChannelManager.getChannelType() === ChannelType.WECHAT) SdkBridge.showRightUpShare();
		if (isLeft) void this.addButton(UIPrefabs.RecordBtn);
	}

	/** The platform of some channels has buttons of its own in the corner. */
	override start(): void {
		if (ChannelManager.getChannelType() !== ChannelType.BYTEDANCE) return;
		const column = this.btnPass.node.parent!.getComponent(SideButtons)!;
		const menuBottom = SdkBridge.getMenuBottom() * view.visibleSize.height - view.safeArea.top;
		column.taken = menuBottom + MENU_GAP;
		column.updateAlignment();
	}

	override onEnable(): void {
		for (const one of this.doors) this.showDoor(one);
		upToDate(this, this.showIdleChest);
		upToDate(this, this.showSevenChallenge); // it ends at midnight
		upToDate(this, this.showRanking);
		upToDate(this, this.showInvite);
		for (const kind of this.blessSprites.keys()) this.showBlessing(kind + 1);
		this.listen();
		queueStartPopups();
		this.tellTip();
		this.schedule(this.tellTip, GameConst.SCROLL_TIP_CD);
	}

	override onDestroy(): void {
		globalEvents.targetOff(this);
	}

	private listen(): void {
		globalEvents.on(GlobalEvent.RouletteCountChange, this.showRoulette, this);
		globalEvents.on(GlobalEvent.BlessTakeEffect, this.showBlessing, this);
		for (const one of this.doors) globalEvents.on(unlockEvents[one.system]!, () => this.showDoor(one), this);
		globalEvents.on(GlobalEvent.UnlockSign, () => WeekMgr.Instance.OpenWeekDialog(() => {}), this);
	}

	private opens(button: Button, view: PrefabEntry): void {
		button.node.on("click", () => void MgrUi.Instance.openViewAsync(view), this);
	}

	private showDoor({ button, system }: Door): void {
		button.node.active = UnlockCtrl.Instance.isUnlock(system);
	}

	private showRoulette(): void {
		this.btnRulette.node.active = MgrRoulette.Instance.getLastSpinCount() > 0;
	}

	private showIdleChest(): void {
		this.btnIdleChest.node.active = UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Hangup) && isIdleChestFull();
	}

	// Events

	private showSevenChallenge(): void {
		const isOpen = MgrSevenChallenge.Instance.isOpen();
		this.btnSevenChallenge.node.active = isOpen;
		if (isOpen) MgrSevenChallenge.Instance.begin();
	}

	private openSevenChallenge(): void {
		const data = MgrSevenChallenge.Instance.getToggleIndex();
		void MgrUi.Instance.openViewAsync(UIPrefabs.SevenChallenge, { data });
	}

	private showRanking(): void {
		this.btnRankAct.node.active = UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Rank);
	}

	/** The first visit is a fight: without points there is no place in the ranking. A fair that is over has only its presents. */
	private openRanking(): void {
		const ranking = MgrRankAct.Instance;
		const isNew = RankActData.Instance.getData(MAIN_RANKING).bossLevel === 0;
		if (isNew && !ranking.checkRandEnd(MAIN_RANKING)) {
			ranking.setCurBattleRankId(MAIN_RANKING);
			void MgrLevel.Instance.enterBossLevel(GAME_LEVEL_TYPE.RankActivity);
		} else ranking.openRankActView(MAIN_RANKING);
		ranking.reportRankOpen(MAIN_RANKING);
	}

	/** Only some channels have this button, so it comes by itself. */
	private showInvite(): void {
		if (this.hasInvite || !canShare() || !UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Invite)) return;
		this.hasInvite = true;
		void this.addButton(UIPrefabs.InviteBtn).then((button) => this.opens(button, UIPrefabs.UIShareView));
	}

	private async addButton({ url }: PrefabEntry): Promise<Button> {
		const button = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, url);
		this.btnPass.node.parent?.addChild(button);
		return button.getComponent(Button)!;
	}

	private showBlessing(kind: number): void {
		const sprite = this.blessSprites[kind - 1];
		if (!sprite) return;
		const isRunning = BlessData.Instance.getRemainTime(kind) > 0;
		sprite.setState(isRunning ? "normal" : "gray");
		sprite.node.color = isRunning ? "#FFFFFF" : UNLIT;
	}

	/** In the first minute Wick alone explains the game. Where the sky is low, tips lie above the buttons: below them are faces. */
	private readonly tellTip = (): void => {
		if (!GuideMgr.instance.isMainGuideEnd()) return;
		GlobalNotify.open(() => this.nextTip(), isSkyLow() ? LOW_SIDE.top : undefined);
	};

	/** Nothing while a boss's health stands in its place, or the button that calls him back. */
	private nextTip(): string | undefined {
		const battle = BattleNormal.Instance;
		if (isSkyLow() && (battle?.bossWave || battle?.loop)) return undefined;
		return textOf(TIPS[this.tipsTold++ % TIPS.length]!);
	}
}
