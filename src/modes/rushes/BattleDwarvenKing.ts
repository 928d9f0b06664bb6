/*
 * Turns the damage dealt to one boss into a level, and that level into gifts. As totalDamage
 * grows, getAngrier() raises curLevel, and strengthOf() reads the boss's strength for it. Defeat
 * is the paying end here: onLevelFailed() freezes the fight, spends the key, draws and books the
 * gifts, and only then clears the damage. The entry at the bottom registers the fight as a
 * dungeon.
 */
import { Factory, type IEntity } from "../../battle";
import {
	type Amount,
	ASSET_TYPE,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	MgrUi,
	NumberPlus,
	QUEST_ACTIVE_ID,
	SpecialGuideEnum,
	UIPrefabs,
	UNLOCKSYS_ID,
} from "../../core";
import { component, globalEvents } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { MgrUser, UserData } from "../../player";
import { DwarvenKingCfg } from "../../tables";
import { UIDwarvenKingRushLevelItem } from "../dungeons/views/entries";
import { dungeon, usual } from "../levels/dungeons";
import { MgrLevel } from "../levels/MgrLevel";
import { BattleDwarvenKingTitle } from "../titles/EndlessTitles";
import { AngryBossFight } from "./AngryBossFight";
import { drawKingsGifts, type KingsGift } from "./kingsGifts";

/** The king can't be beaten. How much he takes before time or hero run out decides what he pays for the fun. */
@component("BattleDwarvenKing")
export class BattleDwarvenKing extends AngryBossFight {
	static Instance: BattleDwarvenKing;

	readonly gameLevelType = GAME_LEVEL_TYPE.DwarvenKing;
	/** How seriously he takes the player by now. It decides what he pays. */
	curLevel = 1;
	protected readonly blowEvent = GlobalEvent.DwarvenKingBossHurt;
	protected readonly angerEvent = GlobalEvent.AtkChange;

	protected get timeLimit(): number {
		return GameConst.LIMITTIME_DWARVENKING;
	}

	override init(): void {
		BattleDwarvenKing.Instance = this;
	}

	override enter(): void {
		// Set before super.enter(), so whatever that starts meets level 1. The level of the last
		// fight is still standing here, because onLevelFailed() doesn't reset it.
		this.curLevel = 1;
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

	/**
	 * A cleared field brings no victory; the fight is settled in onLevelFailed() alone.
	 */
	override waveComplete(): void {}

	/** The only ends there are. They cost a key and bring the gifts, however short the fight was. */
	override onLevelFailed(): void {
		const { gameLevelType: type, curLevel: level } = this;
		const levels = MgrLevel.Instance;
		// Takes the state out of Battle first, so fixUpdate() stops counting down while the rest
		// is settled.
		this.end();
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.ClearDwarvenKing, levels.getCurDifficulty(type));
		UserData.Instance.subItem(levels.getBossLevelKey(type), 1);
		const gifts = drawKingsGifts(level);
		for (const { id, num } of gifts) MgrUser.Instance.addAsset(id, num);
		levels.completeBossLevel(type);
		this.reportGifts(gifts);
		// Must come before totalDamage is cleared below, or the record would be compared with "0".
		this.noteRecord();
		globalEvents.emit(GlobalEvent.DwarvenkingComplete);
		this.totalDamage = "0";
		this.tellDefeat();
		void MgrUi.Instance?.openViewAsync(UIPrefabs.DwarvenKingReward, { data: gifts });
		void this.delegate.exitBossLevel();
	}

	/** He pays in kind, so no single amount can be named beforehand. */
	calcRewardCount(): Amount {
		return 0;
	}

	protected override getAngrier(): boolean {
		const level = DwarvenKingCfg.Instance.getLevel(this.totalDamage);
		// The level only climbs, and true means that it rose just now. One heavy blow may skip
		// levels: damage worth level 5 leads from 1 straight to 5.
		if (level <= this.curLevel) return false;
		this.curLevel = level;
		return true;
	}

	protected override strengthOf(boss: IEntity): { hp: Amount; damage: Amount } {
		return MgrLevel.Instance.calcDwarvenkingRushLevelData(boss.cfgId, this.curLevel);
	}

	private noteRecord(): void {
		const record = NumberPlus.decode(UserData.Instance.getDwarvenKingDamageRecord());
		// The record is kept as formatted text, so the comparison is with a rounded number:
		// 123456800 is saved as "123.46B" and decoded from that next time.
		if (!NumberPlus.compare(this.totalDamage, record)) return;
		UserData.Instance.saveDwarvenKingDamageRecord(NumberPlus.format(this.totalDamage));
	}

	private reportGifts(gifts: readonly KingsGift[]): void {
		const { gameLevelType: type } = this;
		const { count, totalCount } = MgrLevel.Instance.getBossLevelCompleteCount(
			type,
			MgrLevel.Instance.getCurDifficulty(type),
		);
		// Gifts become one string of id|num; pairs: two of card 5 and one of card 7 give
		// "5|2;7|1;". The level sent is the one the king reached, while the counts are asked for
		// by difficulty.
		AnalyticsManager.getInstance().reportDungeon({
			Dungeon_Type: GAME_LEVEL_TYPE[type],
			Dungeon_Level: this.curLevel,
			Dungeon_Reward: gifts.map(({ id, num }) => `${id}|${num};`).join(""),
			Dungeon_Times: count,
			Dungeon_Total: totalCount,
		});
	}
}

/**
 * The shared defaults are spread first, so the fields named here win over them.
 */
export const kingsForge = dungeon({
	...usual,
	fight: BattleDwarvenKing,
	place: "king",
	texts: { title: "DwarvenKing", text: "snow_monster_desc" },
	title: BattleDwarvenKingTitle,
	entrance: {
		opens: UNLOCKSYS_ID.Trait,
		lesson: SpecialGuideEnum.TouchSnowButton,
		item: UIDwarvenKingRushLevelItem,
	},
	key: ASSET_TYPE.DwarvenKing,
});
