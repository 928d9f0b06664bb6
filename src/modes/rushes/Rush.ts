import type { BATTLE_FAILED_REASON } from "../../battle";
import { AudioPlayer, GlobalEvent, Language, MgrUi, type QUEST_ACTIVE_ID, UIPrefabs } from "../../core";
import { type EventName, globalEvents } from "../../engine";
import { AssetGetType, UserData } from "../../player";
import { Toast } from "../../ui";
import { MgrLevel } from "../levels/MgrLevel";
import { TimedFight } from "./TimedFight";

/** A dungeon that can be won: its guests must fall before the clock has run down. A key is spent on a victory only. */
export abstract class Rush extends TimedFight {
	/** What quests count. */
	protected abstract readonly quest: QUEST_ACTIVE_ID;
	protected readonly rewardReason: AssetGetType = AssetGetType.BossRush;

	/** Pays at once: whoever closes the game over the reward popup has it all the same. */
	protected win(): void {
		const { gameLevelType: type } = this;
		const levels = MgrLevel.Instance;
		const reward = levels.getReward(type)!;
		this.end();
		globalEvents.emit(GlobalEvent.QuestCommit, this.quest, levels.getCurDifficulty(type));
		UserData.Instance.addMemItem(reward.asset, reward.count, { type: this.rewardReason });
		void MgrUi.Instance?.openViewAsync(UIPrefabs.BossLevelReward, { data: { ...reward, type } });
		UserData.Instance.subItem(levels.getBossLevelKey(type), 1);
		levels.completeBossLevel(type);
		this.leaveVictorious();
	}

	/** The highest level comes up by itself, however hard it is. */
	protected adviseEasier(): void {
		const isChoice = MgrLevel.Instance.getCurDifficulty(this.gameLevelType) > 1;
		if (isChoice) Toast.warn(Language.Instance.getLangByID("dungeon_too_hard"));
	}

	/** The next ones come. */
	protected announceWave(event: EventName<[]>): void {
		this.delegate.createEnemys();
		globalEvents.emit(event);
		void AudioPlayer.Instance.playEffect("Audios/drum");
	}

	override onLevelFailed(_reason: BATTLE_FAILED_REASON): void {
		this.adviseEasier();
		this.popGameLost();
		void this.delegate.exitBossLevel();
	}
}
