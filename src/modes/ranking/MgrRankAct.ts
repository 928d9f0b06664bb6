import {
	ASSET_TYPE,
	type BOSS_COST_TYPE,
	endOfDay,
	fact,
	GameConst,
	GlobalEvent,
	gameDayStart,
	isDayOver,
	MgrBase,
	MgrUi,
	RANK_TYPE,
	RANK_UP_TYPE,
	storedMoment,
	Tools,
	UIPrefabs,
	UNLOCKSYS_ID,
} from "../../core";
import { component, globalEvents } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { AssetGetType, RankActData, UnlockCtrl, UserData } from "../../player";
import { RankBossCfg, RankCfg, RankLeagueCfg, type RankPlayer } from "../../tables";
import { neighbours } from "../neighbours";
import { elapsed, firstStart, periodEnd, periodLength, periodNumber, periodStart } from "./periods";
import { letRivalsFight, MYSELF } from "./rivals";

const NO_FIGHT = -1;
/** The ranking that the main screen leads to. */
export const MAIN_RANKING = 1;

/** What a fight has brought. */
export interface FightReward {
	readonly ids: readonly number[];
	readonly nums: readonly number[];
}

/** How a period ended for the player. */
export interface Settlement {
	readonly rankId: number;
	/** From 0. */
	readonly place: number;
	readonly league: RANK_TYPE;
	readonly nextLeague: RANK_TYPE;
	readonly ids: readonly number[];
	readonly nums: readonly number[];
}

/**
 * The Summer Fair: a league in which the player and rivals of the game's own collect applause for a week. The place at the
 * end brings presents, and leads to another league.
 */
@component("MgrRankAct")
export class MgrRankAct extends MgrBase {
	declare static Instance: MgrRankAct;

	private battleRankId = NO_FIGHT;

	private get data(): RankActData {
		return RankActData.Instance;
	}

	override load(): void {}

	override initLoadData(): void {
		this.data.load();
		this.data.createRanksData();
		for (let id = 1; id <= RankCfg.Instance.getCount(); id++) this.comeBackFromTheFuture(id);
		this.initShopData();
		this.schedule(() => this.fixUpdate(), 1);
	}

	override onEnable(): void {
		globalEvents.on(GlobalEvent.RankBattleEnd, this.onRankBattleEnd, this);
		globalEvents.on(GlobalEvent.UnlockRank, this.refreshRankUnlockState, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	fixUpdate(): void {
		for (let id = 1; id <= RankCfg.Instance.getCount(); id++) {
			this.refreshAllAIScore(id);
			this.dayReset(id);
		}
	}

	// Time

	getStartTimeStamp(id: number): number {
		return firstStart(id);
	}

	/** When the running period began, in milliseconds. */
	getLastRewardTime(id: number): number {
		return periodStart(id);
	}

	/** Whole seconds to the end of the period. */
	getRankRemainTime(id: number): number {
		return Math.floor(periodLength(id) - elapsed(id));
	}

	/** The number of the period to which the player's list belongs, from 1. */
	getCurRankPeriod(id: number): number {
		return periodNumber(id, this.data.getData(id).getRewardTimeStamp);
	}

	/** Whether the player's last period is over and its presents wait. */
	checkRandEnd(id: number): boolean {
		const running = fact(`period of ranking ${id}`, () => periodNumber(id, periodStart(id)));
		return running > 1 && this.getCurRankPeriod(id) < running;
	}

	/** Whole seconds to the next day of the fair. */
	getDayRemainTime(id: number): number {
		const end = endOfDay(this.data.getLastDayResetTimeStamp(id));
		return Math.max(0, Math.ceil((end - Tools.GetNowTime()) / 1000));
	}

	/** Begins a new day at eight in the morning: the first ticket is cheap again, and rivals are rested. */
	dayReset(id: number): void {
		if (!isDayOver(this.data.getLastDayResetTimeStamp(id))) return;
		const today = { lastDayResetTimeStamp: gameDayStart(), buyTicketNum: 0, adsNum: 0 };
		this.data.change(id, (record) => Object.assign(record, today));
		this.data.createRankIndexDatas(id);
		globalEvents.emit(GlobalEvent.RankRefreshRedDot);
		neighbours.rankShop.dayReset(id);
	}

	// Who is where

	/** The place of a player in the list, from 0; −1 for nobody. */
	getPlayerRank(id: number, playerId: number): number {
		return this.data.getRankPlayersData(id).findIndex((player) => player.id === playerId);
	}

	getMyRank(id: number): number {
		return this.getPlayerRank(id, MYSELF);
	}

	getPlayerData(id: number, playerId = MYSELF): Readonly<RankPlayer> | null {
		return this.getPlayerByRank(id, this.getPlayerRank(id, playerId));
	}

	getPlayerByRank(id: number, place: number): Readonly<RankPlayer> | null {
		return this.data.getRankPlayersData(id)[place] ?? null;
	}

	addPoints(id: number, place: number, points: number): void {
		this.data.change(id, ({ playersData }) => {
			playersData[place].point += points;
		});
	}

	/** Puts everybody in the order of their points. Only then do places change. */
	sortPlayers(id: number): readonly Readonly<RankPlayer>[] {
		return this.data.change(id, ({ playersData }) => playersData.sort((a, b) => b.point - a.point));
	}

	refreshAllAIScore(id: number): void {
		// who comes home weeks after his fair finds everybody as they were on its last evening
		const until = Math.min(Tools.GetNowTime(), periodEnd(id, this.data.getData(id).getRewardTimeStamp));
		const hasNews = letRivalsFight(id, { until, isLucky: neighbours.debug.isRankRefreshNoRandom });
		if (hasNews) globalEvents.emit(GlobalEvent.RankRefreshPlayer, id);
	}

	// Fights

	/** Diamonds for the next ticket. */
	getTicketPrice(id: number): number {
		const { rankBossGemValue, rankBossGemUp } = RankCfg.Instance.get(id)!;
		return rankBossGemValue + this.data.getData(id).buyTicketNum * rankBossGemUp;
	}

	/** Pays diamonds for a ticket. Answers the price, or null when they don't suffice. */
	buyTicket(id: number): number | null {
		const price = this.getTicketPrice(id);
		if (!UserData.Instance.decDiams(price, { type: AssetGetType.RankBoss })) return null;
		UserData.Instance.addItem(ASSET_TYPE.RankTicket, 1);
		this.data.addBuyTicketNum(id);
		return price;
	}

	setCurBattleRankId(id: number): void {
		this.battleRankId = id;
	}

	/** The ranking for which the player fights; −1 when there is none. */
	getCurBattleRankId(): number {
		return this.battleRankId;
	}

	rsetCurBattleRankId(): void {
		this.battleRankId = NO_FIGHT;
	}

	onRankBattleEnd(id: number, isWin: boolean): void {
		const reward = this.endRankBattle(id, isWin);
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIRankRewardView, { data: { rankId: id, isWin, reward } });
	}

	/** Pays for a fight, and sends a stronger boss to the next one if this one fell. Answers what was paid. */
	endRankBattle(id: number, isWin: boolean): FightReward {
		// A first fight is for the fair that runs. One that has ended before it pays without a window, as nobody was there.
		if (this.data.getData(id).bossLevel === 0) this.settle(id);
		const { bossLevel } = this.data.getData(id);
		this.rsetCurBattleRankId();
		if (isWin || bossLevel === 0) this.data.addBossLevel(id);
		const reward = RankBossCfg.Instance.getLevelReward(id, isWin);
		const paid = (item: ASSET_TYPE) => reward.nums[reward.ids.indexOf(item)] ?? 0;
		this.reportBossFinished(id, isWin, bossLevel, paid(ASSET_TYPE.RankCoin), paid(ASSET_TYPE.RankPoint));
		for (const [index, item] of reward.ids.entries()) {
			const amount = reward.nums[index]!;
			if (item === ASSET_TYPE.RankPoint) this.addPoints(id, this.getMyRank(id), amount);
			else UserData.Instance.addItem(item, amount, { type: AssetGetType.RankBoss });
		}
		globalEvents.emit(GlobalEvent.RankRefreshRedDot);
		return reward;
	}

	// The end of a period

	/** Hands over the presents of a period that is over, and begins the next one. Null when there is nothing to settle. */
	settle(id: number): Settlement | null {
		if (!this.checkRandEnd(id)) return null;
		const place = this.getMyRank(id);
		const { rankType: league } = this.data.getData(id);
		const { ids, nums } = RankCfg.Instance.getRankReward(id, place);
		const presents = ids.map(Number);
		this.reportBossSettleReward(
			id,
			RankLeagueCfg.Instance.getUpRankTag(league, place),
			RankCfg.Instance.getRankRewardStr(id, place) ?? "",
		);
		for (const [index, item] of presents.entries()) {
			UserData.Instance.addItem(item, nums[index]!, { type: AssetGetType.RankEndReward });
		}
		this.receiveRankReward(id);
		return { rankId: id, place, league, nextLeague: this.data.getData(id).rankType, ids: presents, nums };
	}

	receiveRankReward(id: number): void {
		this.checkUpRank(id);
		this.data.resetBossLevel(id);
		this.data.resetData(id);
		globalEvents.emit(GlobalEvent.RankRefreshRedDot);
		neighbours.rankShop.endRankShop(id);
		neighbours.rankShop.freshItems(id);
	}

	/** Moves the player to the league that the place leads to. */
	checkUpRank(id: number): void {
		const rankType = this.getNextLeague(id, this.getMyRank(id));
		this.data.change(id, (record) => Object.assign(record, { rankType }));
	}

	/** Where a place from 0 leads. There is nothing above the last league, and nothing below the first. */
	getNextLeague(id: number, place: number): RANK_TYPE {
		const { rankType: league } = this.data.getData(id);
		const steps = { [RANK_UP_TYPE.Up]: 1, [RANK_UP_TYPE.Keep]: 0, [RANK_UP_TYPE.Down]: -1 };
		const next = league + steps[RankLeagueCfg.Instance.getUpRankTag(league, place)];
		return Math.max(RANK_TYPE.HeiTie, Math.min(next, RANK_TYPE.ZunaShi));
	}

	// The window, the shop, the first tickets

	openRankActView(id: number): void {
		if (MgrUi.Instance.getView(UIPrefabs.UIRankActView.url)) return;
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIRankActView, { data: { rankId: id } });
	}

	firstOpenAddRankActTickets(): void {
		if (UserData.Instance.getItem(ASSET_TYPE.RankTicket) === "0") {
			UserData.Instance.setItem(ASSET_TYPE.RankTicket, GameConst.RANKBOSSFREE);
		}
	}

	initShopData(): void {
		if (!UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Rank)) return;
		for (const id of this.data.get().keys()) if (this.getRankRemainTime(id) > 0) neighbours.rankShop.Init(id);
	}

	/** Who is let in joins the fair that runs, and has no part in those before it. */
	refreshRankUnlockState(): void {
		for (const id of this.data.get().keys()) if (this.checkRandEnd(id)) this.data.resetData(id);
		this.initShopData();
	}

	// Reports

	reportRankOpen(id: number): void {
		AnalyticsManager.getInstance().reportRankOpen({
			...this.standing(id),
			Rank_MyPoint: this.getPlayerData(id)?.point,
			RankShopCoin_Num: Number(UserData.Instance.getItem(ASSET_TYPE.RankCoin)),
		});
	}

	reportBossStart(id: number, costType: BOSS_COST_TYPE, costCount: number): void {
		AnalyticsManager.getInstance().reportRankBossStart({
			...this.standing(id),
			Rank_MyPoint: this.getPlayerData(id)?.point,
			RankBoss_Level: this.data.getData(id).bossLevel,
			RankBoss_CostType: costType,
			RankBoss_CostNum: costCount,
		});
	}

	reportBossFinished(id: number, isWin: boolean, bossLevel: number, coins: number, points: number): void {
		AnalyticsManager.getInstance().reportRankBossFinish({
			...this.standing(id),
			Rank_MyPoint: this.getPlayerData(id)?.point,
			RankBoss_Level: bossLevel,
			RankBoss_IsWin: isWin,
			RankCoin_Get: coins,
			RankPoint_Get: points,
		});
	}

	reportBossSettleReward(id: number, move: RANK_UP_TYPE, presents: string): void {
		AnalyticsManager.getInstance().reportRankBossReward({
			...this.standing(id),
			MyRank_Num: this.getPlayerData(id)?.point,
			Rank_LevelUp: move,
			RankReward_Get: presents,
		});
	}

	/** A clock that was ahead, and is right again, has noted days and fights that are still to come. */
	private comeBackFromTheFuture(id: number): void {
		this.data.change(id, (record) => {
			// where the player has come from, the period may have begun when it hasn't here
			if (record.getRewardTimeStamp > Tools.GetNowTime()) record.getRewardTimeStamp = periodStart(id);
			record.lastDayResetTimeStamp = storedMoment(record.lastDayResetTimeStamp, gameDayStart());
			record.joinRankTimeStamp = storedMoment(record.joinRankTimeStamp);
			for (const slot of Object.values(record.rankIndexData))
				slot.refreshTimeStamp = storedMoment(slot.refreshTimeStamp);
		});
	}

	private standing(id: number) {
		return {
			Rank_Num: this.getMyRank(id) + 1,
			Rank_Period: this.getCurRankPeriod(id),
			Rank_Level: this.data.getData(id).rankType,
		};
	}
}
