import { EntityEvent, Factory, type IEntity } from "../../battle";
import type { EnemyEntity } from "../../battle/fighters";
import {
	type Amount,
	ASSET_TYPE,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	Language,
	NumberPlus,
	RANK_TYPE,
} from "../../core";
import { component, globalEvents, type Vec2 } from "../../engine";
import { RankActData, UserData } from "../../player";
import { RankCfg, RankLeagueCfg } from "../../tables";
import { Toast } from "../../ui";
import { FightMusic } from "../FightMusic";
import { MgrLevel } from "../levels/MgrLevel";
import { riseUp } from "../rushes/riseUp";
import { TimedFight } from "../rushes/TimedFight";
import { MgrRankAct } from "./MgrRankAct";

/** All fairs have the same strong man. */
const FIRST_RANKING = 1;

/** How far damage has come. */
export interface HurtStage {
	/** From 1. */
	readonly stage: number;
	readonly remainHp: Amount;
	readonly totalHp: Amount;
}

/** A minute against the strong man of the fair, who gets up ten times, each time a little tougher. */
@component("BattleRankActivity")
export class BattleRankActivity extends TimedFight {
	static Instance: BattleRankActivity;

	readonly gameLevelType = GAME_LEVEL_TYPE.RankActivity;
	protected override readonly music = new FightMusic("Audios/bgm_fair");
	readonly maxStage = 10;
	/** How often he got up. The title counts it. */
	bloodStage = 0;
	bossId = 0;
	boss: EnemyEntity | null = null;

	private rankId = FIRST_RANKING;
	private enemyLevel = 1;
	private league = RANK_TYPE.HeiTie;
	/** What each of his stages can take. */
	private stages: readonly Amount[] = [];

	protected get timeLimit(): number {
		return GameConst.RANKBOSS_TIME;
	}

	override init(): void {
		BattleRankActivity.Instance = this;
	}

	override enter(): void {
		globalEvents.on(GlobalEvent.RankActivityAtributeChange, this.strengthenBoss, this);
		this.rankId = Math.max(FIRST_RANKING, MgrRankAct.Instance.getCurBattleRankId());
		const { bossLevel, rankType } = RankActData.Instance.getData(this.rankId);
		this.bloodStage = 0;
		this.league = rankType;
		this.enemyLevel = bossLevel + RankLeagueCfg.Instance.get(this.league)!.bossRealLevel;
		this.bossId = RankCfg.Instance.get(FIRST_RANKING)!.rankBossId;
		this.stages = Array.from(
			{ length: this.maxStage },
			(_, stage) => MgrLevel.Instance.calCaveRankActivityData(this.enemyLevel, stage).hp,
		);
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

	override bornEnemy(enemy: EnemyEntity, position: Vec2, bulletId: number): void {
		const { damage, totalHp } = MgrLevel.Instance.calCaveRankActivityData(this.enemyLevel, this.bloodStage);
		enemy.born(position, totalHp, damage, bulletId);
		this.boss = enemy;
		enemy.node.on(EntityEvent.Hurt, tellBlow, this);
		enemy.node.once(EntityEvent.Remove, () => this.forgetBoss(), this);
	}

	override waveComplete(): void {
		this.finish(true);
	}

	override onLevelFailed(): void {
		Toast.tip(Language.Instance.getLangByID("You have been defeated by the enemy."));
		this.finish(false);
	}

	/** The stage that so much damage reaches. What fells one of them leaves the next one untouched. */
	getHurtStage(damage: Amount): HurtStage {
		let left = damage;
		for (const [index, totalHp] of this.stages.entries()) {
			if (!NumberPlus.compare(left, totalHp)) {
				return { stage: index + 1, remainHp: NumberPlus.sub(totalHp, left), totalHp };
			}
			left = NumberPlus.sub(left, totalHp);
		}
		return { stage: this.maxStage, remainHp: "0", totalHp: this.stages.at(-1) ?? "0" };
	}

	/** The very first fight is free. */
	private finish(isWin: boolean): void {
		this.end();
		if (this.enemyLevel !== 0) UserData.Instance.subItem(ASSET_TYPE.RankTicket, 1);
		if (isWin) this.leaveVictorious();
		else void this.delegate.exitBossLevel();
		globalEvents.emit(GlobalEvent.RankBattleEnd, this.rankId, isWin);
	}

	private strengthenBoss(): void {
		if (!this.boss) return;
		riseUp(this.boss, MgrLevel.Instance.calCaveRankActivityData(this.enemyLevel, this.bloodStage).damage);
	}

	private forgetBoss(): void {
		this.boss?.node.targetOff(this);
		this.boss = null;
	}
}

function tellBlow(_boss: IEntity, _hp: string, damage: Amount): void {
	globalEvents.emit(GlobalEvent.RankActivityBossHurt, damage);
}
