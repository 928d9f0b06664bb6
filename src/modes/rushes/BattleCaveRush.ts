/*
 * Runs a fight of five waves, each with a cave and a crowd of guests from one row of CaveRushCfg.
 * loadRes fetches all enemies beforehand, loadEnemyIds sets the order of a wave, and bornEnemy
 * gives each its strength and a health display. waveComplete counts on until the fifth wave is
 * won. The chosen difficulty decides the reward by its own row, while the guests come from the row
 * in curLevel.
 */
import { EntityEvent, Factory, type IEntity } from "../../battle";
import type { EnemyEntity } from "../../battle/fighters";
import {
	type Amount,
	ASSET_TYPE,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	QUEST_ACTIVE_ID,
	SpecialGuideEnum,
	Tools,
	UNLOCKSYS_ID,
} from "../../core";
import { component, type Vec2 } from "../../engine";
import { CaveRushCfg, type CaveRushInfo, crowdOf } from "../../tables";
import { UICaveRushtem } from "../dungeons/views/entries";
import { FightMusic } from "../FightMusic";
import { dungeon, usual } from "../levels/dungeons";
import { MgrLevel } from "../levels/MgrLevel";
import { BattleCaveRushTitle } from "../titles/WaveTitles";
import { Rush } from "./Rush";

/** Five caves, and all that pours out of them. */
@component("BattleCaveRush")
export class BattleCaveRush extends Rush {
	static Instance: BattleCaveRush;

	readonly gameLevelType = GAME_LEVEL_TYPE.CaveRush;
	protected readonly quest = QUEST_ACTIVE_ID.ClearCaveRush;
	protected override readonly music = new FightMusic("Audios/bgm_cave");
	readonly maxWave = 5;
	/** From 0. */
	curWave = 0;
	/** The row whose enemies come. It is the first at every difficulty; only their strength differs. */
	curLevel = 1;

	override get hasLowCeiling(): boolean {
		return true;
	}

	protected get timeLimit(): number {
		return GameConst.LIMITTIME_CAVERUSH;
	}

	private get row(): CaveRushInfo {
		return CaveRushCfg.Instance.get(this.curLevel)!;
	}

	override init(): void {
		BattleCaveRush.Instance = this;
	}

	override enter(): void {
		// The object may have been through a fight already, so both counters are put back before
		// the common start.
		this.curWave = 0;
		this.curLevel = 1;
		super.enter();
	}

	override getSceneInfo(): string {
		return "scene201";
	}

	/**
	 * Gathers the guests of all five waves in one list and adds the cave, which is not among them.
	 * It reads the row of curLevel, so that must be valid by now.
	 */
	override async loadRes(): Promise<void> {
		const waves = Array.from({ length: this.maxWave }, (_, wave) => this.guestsOf(wave)).flat();
		await Promise.all([
			Factory.Instance.loadScene(this.getSceneInfo()),
			Factory.Instance.loadEnemys([...waves, this.row.caveId]),
		]);
	}

	override loadEnemyIds(): readonly number[] {
		const guests = Tools.shuffle(this.guestsOf(this.curWave));
		// The cave comes second, behind one random guest: guests a, b, c give a, cave, b, c. With
		// no guests the cave stands alone.
		return [...guests.slice(0, 1), this.row.caveId, ...guests.slice(1)];
	}

	override bornEnemy(enemy: EnemyEntity, position: Vec2, bulletId: number): void {
		const { hp, damage } = MgrLevel.Instance.calCaveRushLevelData(enemy.cfgId);
		enemy.born(position, hp, damage, bulletId);
		// Shown once at birth, so the display is right before the first blow; after that each blow
		// brings it up to date.
		showHealth(enemy);
		enemy.node.on(EntityEvent.Hurt, showHealth, this);
		// Takes the listeners of this fight off the node when the enemy goes. Otherwise a node
		// used again would answer each blow more than once.
		enemy.node.once(EntityEvent.Remove, () => enemy.node.targetOff(this), this);
	}

	override waveComplete(): void {
		// Waves count from 0, so wave 4 is the last: 4 + 1 reaches 5.
		if (this.curWave + 1 >= this.maxWave) {
			this.win();
			return;
		}
		// Counts up first, because loadEnemyIds picks its guests by this number.
		this.curWave++;
		this.announceWave(GlobalEvent.CaveRushLevelChangeWave);
	}

	/** The forks of a win. */
	calcRewardCount(): Amount {
		return MgrLevel.Instance.getReward(this.gameLevelType)!.count;
	}

	private guestsOf(wave: number): number[] {
		const { wave1, wave2, wave3, wave4, wave5 } = this.row;
		// Wave 0 reads wave1 and wave 4 reads wave5. The index must stay within 0 to 4; past that
		// there is no crowd to read.
		return crowdOf([wave1, wave2, wave3, wave4, wave5][wave]!);
	}
}

/** A cave shows how much of it still stands. */
function showHealth(enemy: IEntity): void {
	enemy.view.updateHp(enemy.hp, enemy.maxHp);
}

export const caveRush = dungeon({
	...usual,
	fight: BattleCaveRush,
	place: "cave",
	texts: { title: "cave_Rush", text: "cave_Rush_desc" },
	title: BattleCaveRushTitle,
	entrance: { opens: UNLOCKSYS_ID.Relices, lesson: SpecialGuideEnum.TouchCaveRushButton, item: UICaveRushtem },
	key: ASSET_TYPE.CaveRushKey,
	// The table's highest row is the highest difficulty, so each difficulty has a row for its
	// reward. Difficulty 3 pays what row 3 says, though its guests are those of row 1.
	highestDifficulty: () => CaveRushCfg.Instance.getMax(),
	reward: { asset: ASSET_TYPE.Fork, count: (difficulty) => CaveRushCfg.Instance.get(difficulty)!.reward },
});
