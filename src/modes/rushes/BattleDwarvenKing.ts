import { EntityEvent, Factory, type IEntity } from "../../battle";
import type { EnemyEntity } from "../../battle/fighters";
import {
	type Amount,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	Language,
	MgrUi,
	NumberPlus,
	QUEST_ACTIVE_ID,
	UIPrefabs,
} from "../../core";
import { component, globalEvents, type Vec2 } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { MgrUser, UserData } from "../../player";
import { Toast } from "../../ui";
import { MgrLevel } from "../levels/MgrLevel";
import { drawKingsGifts, type KingsGift } from "./kingsGifts";
import { riseUp } from "./riseUp";
import { TimedFight } from "./TimedFight";

/** The king can't be beaten. How much he takes before time or hero run out decides what he pays for the fun. */
@component("BattleDwarvenKing")
export class BattleDwarvenKing extends TimedFight {
	static Instance: BattleDwarvenKing;

	readonly gameLevelType = GAME_LEVEL_TYPE.DwarvenKing;
	/** How seriously he takes the player by now; the title raises it. */
	curLevel = 1;
	totalDamage: Amount = "0";
	boss: EnemyEntity | null = null;

	protected get timeLimit(): number {
		return GameConst.LIMITTIME_DWARVENKING;
	}

	override init(): void {
		BattleDwarvenKing.Instance = this;
	}

	override enter(): void {
		globalEvents.on(GlobalEvent.AtkChange, this.strengthenBoss, this);
		this.curLevel = 1;
		this.totalDamage = "0";
		super.enter();
	}

	override getSceneInfo(): string {
		return "scene103";
	}

	override async loadRes(): Promise<void> {
		await Promise.all([
			Factory.Instance.loadScene(this.getSceneInfo()),
			Factory.Instance.loadEnemys([GameConst.DWARVENKING_BOSS_ID]),
		]);
	}

	override loadEnemyIds(): readonly number[] {
		return [GameConst.DWARVENKING_BOSS_ID];
	}

	override bornEnemy(enemy: EnemyEntity, position: Vec2, bulletId: number): void {
		const { hp, damage } = MgrLevel.Instance.calcDwarvenkingRushLevelData(enemy.cfgId, this.curLevel);
		enemy.born(position, hp, damage, bulletId);
		this.boss = enemy;
		enemy.node.on(EntityEvent.Hurt, this.countBlow, this);
		enemy.node.once(EntityEvent.Remove, () => this.forgetBoss(), this);
	}

	override waveComplete(): void {}

	/** The only ends there are. They cost a key and bring the gifts, however short the fight was. */
	override onLevelFailed(): void {
		const { gameLevelType: type, curLevel: level } = this;
		const levels = MgrLevel.Instance;
		this.end();
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.ClearDwarvenKing, levels.getCurDifficulty(type));
		UserData.Instance.subItem(levels.getBossLevelKey(type), 1);
		const gifts = drawKingsGifts(level);
		for (const { id, num } of gifts) MgrUser.Instance.addAsset(id, num);
		levels.completeBossLevel(type);
		this.reportGifts(gifts);
		this.noteRecord();
		globalEvents.emit(GlobalEvent.DwarvenkingComplete);
		this.totalDamage = "0";
		Toast.tip(Language.Instance.getLangByID("You have been defeated by the enemy."));
		void MgrUi.Instance?.openViewAsync(UIPrefabs.DwarvenKingReward, { data: gifts });
		void this.delegate.exitBossLevel();
	}

	/** He pays in kind, so no single amount can be named beforehand. */
	calcRewardCount(): Amount {
		return 0;
	}

	private countBlow(_boss: IEntity, _hp: string, damage: Amount): void {
		this.totalDamage = NumberPlus.add(this.totalDamage, damage);
		globalEvents.emit(GlobalEvent.DwarvenKingBossHurt, damage);
	}

	private strengthenBoss(): void {
		if (!this.boss) return;
		riseUp(this.boss, MgrLevel.Instance.calcDwarvenkingRushLevelData(this.boss.cfgId, this.curLevel).damage);
	}

	private forgetBoss(): void {
		this.boss?.node.targetOff(this);
		this.boss = null;
	}

	private noteRecord(): void {
		const record = NumberPlus.decode(UserData.Instance.getDwarvenKingDamageRecord());
		if (!NumberPlus.compare(this.totalDamage, record)) return;
		UserData.Instance.saveDwarvenKingDamageRecord(NumberPlus.format(this.totalDamage));
	}

	private reportGifts(gifts: readonly KingsGift[]): void {
		const { gameLevelType: type } = this;
		const { count, totalCount } = MgrLevel.Instance.getBossLevelCompleteCount(
			type,
			MgrLevel.Instance.getCurDifficulty(type),
		);
		AnalyticsManager.getInstance().reportDungeon({
			Dungeon_Type: GAME_LEVEL_TYPE[type],
			Dungeon_Level: this.curLevel,
			Dungeon_Reward: gifts.map(({ id, num }) => `${id}|${num};`).join(""),
			Dungeon_Times: count,
			Dungeon_Total: totalCount,
		});
	}
}
