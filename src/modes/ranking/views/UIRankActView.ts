/*
 * Shows one ranking and offers the ways into its next fight, or its settlement when the period is
 * over. reuse takes the id of the ranking, and onEnable then paints the window, fills the list and
 * starts a clock that ticks each second. The players and their order come from MgrRankAct, the
 * league and boss level from RankActData. A way into a fight notes the ranking as the current one,
 * closes the window and starts the level. The fields are filled from the prefab, so their names
 * must match its keys.
 */
import {
	ASSET_TYPE,
	assetItemChange,
	BOSS_COST_TYPE,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	Language,
	MgrUi,
	RANK_TYPE_NAME,
	TimeUtil,
	textOf,
	UIBossLevelItemHelperPrefab,
	UIPrefabs,
	upToDate,
} from "../../../core";
import {
	type Button,
	component,
	globalEvents,
	type Label,
	type Node,
	ScrollView,
	type Sprite,
	type SpriteFrame,
} from "../../../engine";
import { RankActData, UserData } from "../../../player";
import { RankCfg } from "../../../tables";
import { scrollToMiddle, Toast, UIPool, VIEW_ANIM_EVENT } from "../../../ui";
import { MgrLevel } from "../../levels/MgrLevel";
import { MgrRankAct } from "../MgrRankAct";
import { leagueIcon } from "./leagueIcon";
import { UIRankActItem } from "./UIRankActItem";

/** The ranking: who is where, how long it lasts, and the ways into the next fight. */
@component("UIRankActView")
export class UIRankActView extends UIPool {
	content!: Node;
	titleLabel!: Label;
	/** Its parent hides when time is up. */
	timeLabel!: Label;
	leagueIcon!: Sprite;
	leagueNameLabel!: Label;
	battleDiamondBtn!: Button;
	ticketPriceLabel!: Label;
	battleAdBtn!: Button;
	adsNumLabel!: Label;
	ticketBtn!: Button;
	ticketNumLabel!: Label;
	settleBtn!: Button;
	shopBtn!: Button;
	endTip!: Node;
	colorTopBg!: Sprite;
	colorButtomBg!: Sprite;
	/** By league, from the first. */
	colorTopFrames: SpriteFrame[] = [];
	colorButtomFrames: SpriteFrame[] = [];
	closeBtn!: Button;
	btnHelper!: Button;

	/**
	 * Which ranking is shown. onEnable and all click handlers read it, so reuse has to run before
	 * the window is enabled.
	 */
	private rankId = 0;

	override reuse({ rankId }: { rankId: number }): void {
		this.rankId = rankId;
	}

	override onLoad(): void {
		this.battleDiamondBtn.node.on("click", this.enterBattle, this);
		this.battleAdBtn.node.on("click", this.enterBattleAd, this);
		this.ticketBtn.node.on("click", this.enterBattleTicket, this);
		this.settleBtn.node.on("click", this.onSettleRank, this);
		this.shopBtn.node.on("click", this.onShopClick, this);
		this.btnHelper.node.on("click", openHelp, this);
		this.closeBtn.node.on("click", this.close, this);
	}

	/**
	 * Nothing else in this class calls refreshUi, so later repaints of texts and buttons come
	 * through upToDate. The clock and the list have their own triggers: the schedule and the
	 * RankRefreshPlayer event.
	 */
	override onEnable(): void {
		this.updateTime();
		upToDate(this, this.refreshUi);
		this.refreshList();
		this.schedule(this.updateTime, 1);
		this.scheduleOnce(this.showMyself); // once the list has its height
		globalEvents.on(GlobalEvent.RankRefreshPlayer, this.refreshList, this);
		globalEvents.on(assetItemChange(ASSET_TYPE.RankTicket), this.onTicketChange, this);
	}

	override onDisable(): void {
		// Both global listeners were added with this as their target, so one call takes them off.
		// Without it a hidden window would go on refilling its list.
		globalEvents.targetOff(this);
		this.unscheduleAll();
		this.clear();
	}

	/**
	 * Empties the list first, or each refresh would add the same players again. Rows are added in
	 * sorted order, so a row's index is its player's place, and showMyself relies on that.
	 */
	refreshList(): void {
		this.clear();
		for (const { id } of MgrRankAct.Instance.sortPlayers(this.rankId)) {
			const item = this.get();
			this.content.addChild(item);
			item.getComponent(UIRankActItem)!.init(this.rankId, id);
		}
	}

	private readonly showMyself = (): void => {
		// Climbs from content over the clipping node to the list that holds the ScrollView, as the
		// prefab nests them. Another layer in between would break this.
		const list = this.content.parent!.parent!.getComponent(ScrollView)!;
		// getMyRank counts from 0 and serves as an index into the rows, so the list must have been
		// filled from the same sorting.
		scrollToMiddle(list, this.content.children[MgrRankAct.Instance.getMyRank(this.rankId)]!);
	};

	refreshUi(): void {
		const { rankId } = this;
		const { rankType: league, bossLevel } = RankActData.Instance.getData(rankId);
		const level = textOf("level_num", { value: bossLevel });
		this.titleLabel.string = `${textOf(RankCfg.Instance.get(rankId)!.name)} ${level}`;
		this.leagueNameLabel.string = textOf(RANK_TYPE_NAME[league]!) + textOf("league");
		this.leagueIcon.spriteFrame = leagueIcon(league);
		// Leagues count from 1 and the frames from 0: league 2 takes entry 1, which is the picture
		// top-2.
		this.colorTopBg.spriteFrame = this.colorTopFrames[league - 1]!;
		this.colorButtomBg.spriteFrame = this.colorButtomFrames[league - 1]!;
		this.showEntries();
	}

	/**
	 * Decides which buttons show. With 2 tickets it is the ticket button alone; with none, the
	 * diamond button, and beside it the video button while videos are left. Once the period is
	 * over, only the settle button remains in the foot.
	 */
	private showEntries(): void {
		const ranking = MgrRankAct.Instance;
		const tickets = Number(UserData.Instance.getItem(ASSET_TYPE.RankTicket));
		const videos = this.videosLeft();
		this.ticketPriceLabel.string = String(ranking.getTicketPrice(this.rankId));
		this.ticketNumLabel.string = String(tickets);
		this.adsNumLabel.string = `(${videos}/${GameConst.RANKBOSS_ADSNUM})`;
		const isDue = ranking.checkRandEnd(this.rankId);
		this.settleBtn.node.active = isDue;
		this.endTip.active = isDue;
		this.timeLabel.node.parent!.active = !isDue;
		this.shopBtn.node.active = !isDue;
		// The cross goes away while a settlement is due, so the presents are not passed over. It
		// comes back when settling has begun a new period.
		this.closeBtn.node.active = !isDue;
		this.ticketBtn.node.active = !isDue && tickets > 0;
		this.battleDiamondBtn.node.active = !isDue && tickets <= 0;
		this.battleAdBtn.node.active = !isDue && tickets <= 0 && videos > 0;
	}

	private videosLeft(): number {
		return GameConst.RANKBOSS_ADSNUM - MgrLevel.Instance.getAdCount(GAME_LEVEL_TYPE.RankActivity);
	}

	private updateTime(): void {
		const isDue = MgrRankAct.Instance.checkRandEnd(this.rankId);
		// The remaining time is in seconds and the formatter wants milliseconds: 90 becomes 90000.
		// A period that is over shows zero, whatever is left by the other count.
		this.timeLabel.string = TimeUtil.msToHMS(isDue ? 0 : 1000 * MgrRankAct.Instance.getRankRemainTime(this.rankId));
	}

	/**
	 * Only passes the news on for the red dot. The buttons of this window do not depend on it.
	 */
	private onTicketChange(): void {
		globalEvents.emit(GlobalEvent.RankRefreshRedDot);
	}

	// Into the next fight

	private enterBattleTicket(): void {
		this.enterBossLevel();
		MgrRankAct.Instance.reportBossStart(this.rankId, BOSS_COST_TYPE.Ticket, 1);
	}

	private enterBattle(): void {
		const price = MgrRankAct.Instance.buyTicket(this.rankId);
		// Null means that the ticket could not be paid for, and the window stays open. The
		// comparison is with null itself, so a price of 0 would still lead into the fight.
		if (price === null) {
			Toast.warn(Language.Instance.getLangByID("Not enough Gem!"));
			return;
		}
		this.enterBossLevel();
		MgrRankAct.Instance.reportBossStart(this.rankId, BOSS_COST_TYPE.Diamond, price);
	}

	/** The offer of a video follows by itself, because there is no ticket. */
	private enterBattleAd(): void {
		// Counts again at the tap; with no video left, the tap does nothing.
		if (this.videosLeft() > 0) this.enterBossLevel();
	}

	/**
	 * Shared by all three ways in. The ranking has to be noted first, because the level is told
	 * only its type and not which ranking it is for.
	 */
	private enterBossLevel(): void {
		MgrRankAct.Instance.setCurBattleRankId(this.rankId);
		this.close();
		void MgrLevel.Instance.enterBossLevel(GAME_LEVEL_TYPE.RankActivity);
	}

	// Other windows

	private onSettleRank(): void {
		// settle may answer nothing, and then no end window opens.
		const settlement = MgrRankAct.Instance.settle(this.rankId);
		if (settlement) void MgrUi.Instance.openViewAsync(UIPrefabs.UIRankEndView, { data: settlement });
	}

	private onShopClick(): void {
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIRankShopView, { data: { rankId: this.rankId } });
	}

	/**
	 * Only signals the wish to close; the node is not removed here.
	 */
	private close(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

function openHelp(): void {
	void MgrUi.Instance.openViewAsync(UIBossLevelItemHelperPrefab, {
		data: GAME_LEVEL_TYPE.RankActivity,
	});
}
