/*
 * Runs the fight against the fair's boss and describes it as a dungeon that costs a ticket.
 * `enter` fixes the ranking, the boss's level and the health of each stage; during the fight the
 * total damage tells which stage he is in, and with it how hard he hits. Both outcomes end in
 * `finish`, which takes the ticket and announces the result. At the end, `fair` holds the
 * dungeon's entry, with its daily tickets and what happens around a video.
 */
import { Factory } from "../../battle";
import {
	type Amount,
	ASSET_TYPE,
	BOSS_COST_TYPE,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	NumberPlus,
} from "../../core";
import { component, globalEvents } from "../../engine";
import { RankActData, UserData } from "../../player";
import { RankCfg, RankLeagueCfg } from "../../tables";
import { FightMusic } from "../FightMusic";
import { dungeon, usual } from "../levels/dungeons";
import { MgrLevel } from "../levels/MgrLevel";
import { AngryBossFight } from "../rushes/AngryBossFight";
import { BattleRankActivityTitle } from "../titles/EndlessTitles";
import { MAIN_RANKING, MgrRankAct } from "./MgrRankAct";

/** How far damage has come. */
export interface HurtStage {
	/** From 1. */
	readonly stage: number;
	/**
	 * Both numbers belong to this one stage, unlike the `totalHp` of MgrLevel, which is the sum of
	 * all stages.
	 */
	readonly remainHp: Amount;
	readonly totalHp: Amount;
}

/** A minute against the strong man of the fair, who gets up ten times, each time a little tougher. */
@component("BattleRankActivity")
export class BattleRankActivity extends AngryBossFight {
	static Instance: BattleRankActivity;

	readonly gameLevelType = GAME_LEVEL_TYPE.RankActivity;
	protected override readonly music = new FightMusic("Audios/bgm_fair");
	/**
	 * Has to agree with the number of stages that `rankBoss` adds up, or the boss's health
	 * wouldn't match the stages counted here.
	 */
	readonly maxStage = 10;
	/** How often he got up. */
	bloodStage = 0;
	/**
	 * 0 until `enter` has run; `loadRes` and `loadEnemyIds` rely on it.
	 */
	bossId = 0;
	protected readonly blowEvent = GlobalEvent.RankActivityBossHurt;
	protected readonly angerEvent = GlobalEvent.RankActivityAtributeChange;

	private rankId = MAIN_RANKING;
	/** His own level, and what his league adds to it. */
	private enemyLevel = 1;
	/** What each of his stages can take. */
	private stages: readonly Amount[] = [];

	protected get timeLimit(): number {
		return GameConst.RANKBOSS_TIME;
	}

	override init(): void {
		BattleRankActivity.Instance = this;
	}

	override enter(): void {
		// An id below the main ranking's falls back to the main ranking.
		this.rankId = Math.max(MAIN_RANKING, MgrRankAct.Instance.getCurBattleRankId());
		// `getAngrier` only ever raises it, so a stage left from the last fight would keep him
		// from getting angrier in this one.
		this.bloodStage = 0;
		const { bossLevel, rankType } = RankActData.Instance.getData(this.rankId);
		this.enemyLevel = bossLevel + RankLeagueCfg.Instance.get(rankType)!.bossRealLevel;
		// The boss is the main ranking's, whichever ranking the fight counts for.
		this.bossId = RankCfg.Instance.get(MAIN_RANKING)!.rankBossId;
		this.stages = Array.from(
			{ length: this.maxStage },
			(_, stage) => MgrLevel.Instance.calCaveRankActivityData(this.enemyLevel, stage).hp,
		);
		// Comes last, so that the level, boss and stages of this fight are in place before the
		// common part begins.
		super.enter();
	}

	override getSceneInfo(): string {
		return "scene105";
	}

	override async loadRes(): Promise<void> {
		await Factory.Instance.loadScene(this.getSceneInfo());
		await Factory.Instance.loadEnemys([this.bossId]);
	}

	override loadEnemyIds(): readonly number[] {
		return [this.bossId];
	}

	override waveComplete(): void {
		this.finish(true);
	}

	override onLevelFailed(): void {
		this.finish(false);
	}

	/** The stage that so much damage reaches. What fells one of them leaves the next one untouched. */
	getHurtStage(damage: Amount): HurtStage {
		// With stages of 100 and 200, damage of 250 fells the first, leaves 150 for the second and
		// so answers stage 2 with 50 remaining. Damage of exactly 100 answers stage 2 with all 200
		// remaining.
		let left = damage;
		for (const [index, totalHp] of this.stages.entries()) {
			if (!NumberPlus.compare(left, totalHp)) {
				return { stage: index + 1, remainHp: NumberPlus.sub(totalHp, left), totalHp };
			}
			left = NumberPlus.sub(left, totalHp);
		}
		// All stages are down: the answer stays at the last one with nothing remaining, so the
		// stage never exceeds `maxStage`.
		return { stage: this.maxStage, remainHp: "0", totalHp: this.stages.at(-1) ?? "0" };
	}

	/** The very first fight is free. */
	private finish(isWin: boolean): void {
		this.end();
		// The ticket is spent here and not on entering, and a defeat costs it just like a victory.
		if (this.enemyLevel !== 0) UserData.Instance.subItem(ASSET_TYPE.RankTicket, 1);
		if (isWin) this.leaveVictorious();
		else {
			this.tellDefeat();
			void this.delegate.exitBossLevel();
		}
		// Sent for both outcomes, and without waiting for the way out of the dungeon to finish.
		globalEvents.emit(GlobalEvent.RankBattleEnd, this.rankId, isWin);
	}

	protected override getAngrier(): boolean {
		// Stages count from 1, so this is the number that has fallen. One heavy blow may fell
		// several; they then count as a single rise to the new stage.
		const risen = this.getHurtStage(this.totalDamage).stage - 1;
		if (risen <= this.bloodStage) return false;
		this.bloodStage = risen;
		return true;
	}

	protected override strengthOf(): { hp: Amount; damage: Amount } {
		// Health is the sum of all stages and stays the same while he rises; only the damage grows
		// with `bloodStage`.
		const { damage, totalHp } = MgrLevel.Instance.calCaveRankActivityData(this.enemyLevel, this.bloodStage);
		return { hp: totalHp, damage };
	}
}

/**
 * There is no entrance, so its tickets count neither for the menu's badge nor among `dungeonKeys`.
 */
export const fair = dungeon({
	...usual,
	fight: BattleRankActivity,
	place: "fair",
	texts: { title: "rank_name", text: "rank_desc", leaving: "rank_leave_hint" },
	title: BattleRankActivityTitle,
	key: ASSET_TYPE.RankTicket,
	// This and the next line replace the numbers from `usual`, so they have to stand below the
	// spread.
	dailyKeys: () => GameConst.RANKBOSSFREE,
	dailyVideos: () => GameConst.RANKBOSS_ADSNUM,
	video: "AdRankBoss",
	// Called once the ticket has been added and the video counted, before the fight begins.
	onVideo: () => MgrRankAct.Instance.reportBossStart(MgrRankAct.Instance.getCurBattleRankId(), BOSS_COST_TYPE.Ad, 1),
	// Follows a refusal of the offer, not a video that was broken off or failed.
	onVideoDeclined: () => MgrRankAct.Instance.openRankActView(MgrRankAct.Instance.getCurBattleRankId()),
});
