/*
 * Runs a fight in which each row of BossRushCfg is one wave with a single boss. enter counts the
 * rows and starts at wave 0, loadEnemyIds names the boss of the present wave, and waveComplete
 * moves on or wins. Strength and reward come from MgrLevel. The entry at the end tells the dungeon
 * list how this fight is opened, paid for and rewarded.
 */
import { Factory } from "../../battle";
import type { EnemyEntity } from "../../battle/fighters";
import {
	type Amount,
	ASSET_TYPE,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	QUEST_ACTIVE_ID,
	SpecialGuideEnum,
	UNLOCKSYS_ID,
} from "../../core";
import { component, type Vec2 } from "../../engine";
import { BossRushCfg, GoldRushCfg } from "../../tables";
import { UIBossRushLevelItem } from "../dungeons/views/entries";
import { dungeon, usual } from "../levels/dungeons";
import { MgrLevel } from "../levels/MgrLevel";
import { BattleBossRushTitle } from "../titles/WaveTitles";
import { Rush } from "./Rush";

const DIAMONDS_PER_DIFFICULTY = 10;

/** All lords of the campaign, one after another, within a minute. */
@component("BattleBossRush")
export class BattleBossRush extends Rush {
	static Instance: BattleBossRush;

	readonly gameLevelType = GAME_LEVEL_TYPE.BossRush;
	protected readonly quest = QUEST_ACTIVE_ID.ClearBoss;
	/** From 0. */
	currWave = 0;
	maxWave = 0;

	protected get timeLimit(): number {
		return GameConst.LIMITTIME_BOSSRUSH;
	}

	override init(): void {
		BattleBossRush.Instance = this;
	}

	/**
	 * Wave and count are set before the common start, so whatever that begins already sees wave 0.
	 */
	override enter(): void {
		this.currWave = 0;
		this.maxWave = BossRushCfg.Instance.getAll().length;
		super.enter();
	}

	override getSceneInfo(): string {
		return "scene101";
	}

	/**
	 * Loads the bosses of all waves at the start, not one by one as they come.
	 */
	override async loadRes(): Promise<void> {
		const bosses = BossRushCfg.Instance.getAll().map(({ enemy }) => enemy);
		await Promise.all([Factory.Instance.loadScene(this.getSceneInfo()), Factory.Instance.loadEnemys(bosses)]);
	}

	override loadEnemyIds(): readonly number[] {
		// The wave serves as the key of the row, so the keys must run from 0 without gaps, up to
		// the number of rows less one.
		return [BossRushCfg.Instance.get(this.currWave)!.enemy];
	}

	override bornEnemy(enemy: EnemyEntity, position: Vec2, bulletId: number): void {
		const { hp, damage } = MgrLevel.Instance.calcBossRushLevelData(enemy.cfgId, this.currWave);
		enemy.born(position, hp, damage, bulletId);
	}

	override waveComplete(): void {
		// With 3 rows the waves are 0, 1 and 2; after wave 2, 2 + 1 reaches 3 and the fight is
		// won.
		if (this.currWave + 1 >= this.maxWave) {
			this.win();
			return;
		}
		// Raised before the announcement, so listeners find the new wave.
		this.currWave++;
		this.announceWave(GlobalEvent.BossRushLevelChangeWave);
	}

	/** The diamonds of a win. */
	calcRewardCount(): Amount {
		return MgrLevel.Instance.getReward(this.gameLevelType)!.count;
	}
}

export const bossRush = dungeon({
	...usual,
	fight: BattleBossRush,
	place: "boss",
	texts: { title: "BOSS RUSH", text: "boss_rush_desc" },
	title: BattleBossRushTitle,
	entrance: { opens: UNLOCKSYS_ID.BossRush, lesson: SpecialGuideEnum.TouchBossButton, item: UIBossRushLevelItem },
	key: ASSET_TYPE.BossRushKey,
	highestDifficulty: () => GoldRushCfg.Instance.getMax(), // as strong as the golden pig of the same difficulty
	reward: {
		asset: ASSET_TYPE.Diamond,
		// Grows evenly: difficulty 3 gives the base count and 30 more.
		count: (difficulty) => GameConst.BOSS_RUSH_BASE_REWARD_COUNT + DIAMONDS_PER_DIFFICULTY * difficulty,
	},
});
