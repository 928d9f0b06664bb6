/*
 * Runs a dungeon with a single boss whose enemy, strength and reward depend on the current
 * difficulty. bornEnemy() keeps hold of the boss and listens to its health, so that each change
 * shakes out coins and getGoldProgress() can be read at any moment. Clearing the wave leads to
 * win() in Rush, which pays and takes the key; a loss merely leaves the level.
 */
import { EntityEvent, Factory, type IEntity, showEffect } from "../../battle";
import type { EnemyEntity } from "../../battle/fighters";
import {
	type Amount,
	ASSET_TYPE,
	AudioPlayer,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	NumberPlus,
	QUEST_ACTIVE_ID,
	SpecialGuideEnum,
	UNLOCKSYS_ID,
} from "../../core";
import { component, globalEvents, type Vec2 } from "../../engine";
import { AssetGetType } from "../../player";
import { GoldRushCfg } from "../../tables";
import { UIGoldRushLevelItem } from "../dungeons/views/entries";
import { dungeon, usual } from "../levels/dungeons";
import { MgrLevel } from "../levels/MgrLevel";
import { BattleGoldRushTitle } from "../titles/BattleGoldRushTitle";
import { Rush } from "./Rush";

/** One golden pig, and forty seconds to crack it. */
@component("BattleGoldRush")
export class BattleGoldRush extends Rush {
	static Instance: BattleGoldRush;

	readonly gameLevelType = GAME_LEVEL_TYPE.GoldRush;
	protected readonly quest = QUEST_ACTIVE_ID.ClearGold;
	/**
	 * Replaces the BossRush default of Rush; win() books the coins under this reason.
	 */
	protected override readonly rewardReason = AssetGetType.GoldRush;
	boss: EnemyEntity | null = null;

	protected get timeLimit(): number {
		return GameConst.LIMITTIME_GOLDRUSH;
	}

	/**
	 * Looked up anew at each call, because a win raises the difficulty and may bring another
	 * enemy. The table must have a row for the current difficulty.
	 */
	private get bossId(): number {
		return GoldRushCfg.Instance.get(MgrLevel.Instance.getCurDifficulty(this.gameLevelType))!.enemy;
	}

	override init(): void {
		BattleGoldRush.Instance = this;
	}

	override getSceneInfo(): string {
		return "scene102";
	}

	override async loadRes(): Promise<void> {
		await Promise.all([Factory.Instance.loadScene(this.getSceneInfo()), Factory.Instance.loadEnemys([this.bossId])]);
	}

	override loadEnemyIds(): readonly number[] {
		return [this.bossId];
	}

	override bornEnemy(enemy: EnemyEntity, position: Vec2, bulletId: number): void {
		const { hp, damage } = MgrLevel.Instance.calcGoldRushLevelData(enemy.cfgId);
		enemy.born(position, hp, damage, bulletId);
		this.boss = enemy;
		// Subscribed after born(), so a health change made while the boss is being set up shakes
		// out no coins. Passing this as the target lets forgetBoss() drop the listener with
		// targetOff(this).
		enemy.node.on(EntityEvent.HpChanged, shakeCoinsOut, this);
		enemy.node.once(EntityEvent.Remove, () => this.forgetBoss(), this);
	}

	override waveComplete(): void {
		this.win();
	}

	/** Without advice: the next try costs nothing. */
	override onLevelFailed(): void {
		void this.delegate.exitBossLevel();
	}

	/** The coins of a win. */
	getReward(): Amount {
		return MgrLevel.Instance.getReward(this.gameLevelType)!.count;
	}

	/** How much of the pig is cracked, 0 to 1. */
	getGoldProgress(): number {
		// With 10 of 100 health left this gives 1 - 0.1 = 0.9. Without a boss it is 0, which holds
		// before the birth and again after the removal.
		return this.boss ? 1 - NumberPlus.percent(this.boss.hp, this.boss.maxHp) : 0;
	}

	private forgetBoss(): void {
		// Listeners go first, while the node can still be reached through boss. A second call
		// finds null and does nothing.
		this.boss?.node.targetOff(this);
		this.boss = null;
	}
}

/**
 * Needs nothing but the entity it is handed, so it can stay outside the class. The coins spring
 * from a point 30 above the body's anchor.
 */
function shakeCoinsOut(pig: IEntity): void {
	globalEvents.emit(GlobalEvent.GoldRushBossHurt);
	void showEffect("coins", pig.body.node.convertToWorldSpaceAR({ x: 0, y: 30 }));
	void AudioPlayer.Instance.playEffect("Audios/coins");
}

export const goldRush = dungeon({
	...usual,
	fight: BattleGoldRush,
	place: "gold",
	texts: { title: "GOLD RUSH", text: "gold_rush_desc" },
	title: BattleGoldRushTitle,
	entrance: { opens: UNLOCKSYS_ID.GoldRush, lesson: SpecialGuideEnum.TouchCoinButton, item: UIGoldRushLevelItem },
	key: ASSET_TYPE.GoldRushKey,
	// Both this and the reward's count are functions, so the table is read when somebody asks and
	// not while the module is loading.
	highestDifficulty: () => GoldRushCfg.Instance.getMax(),
	reward: { asset: ASSET_TYPE.Coin, count: (difficulty) => GoldRushCfg.Instance.get(difficulty)!.reward },
});
