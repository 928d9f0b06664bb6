import type { BATTLE_FAILED_REASON } from "../../battle";
import { AudioPlayer, GlobalEvent, MgrUi, type QUEST_ACTIVE_ID, UIPrefabs } from "../../core";
import { type EventName, globalEvents } from "../../engine";
import { AssetGetType, UserData } from "../../player";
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

	/** The next ones come. */
	protected announceWave(event: EventName<[]>): void {
		this.delegate.createEnemys();
		globalEvents.emit(event);
		void AudioPlayer.Instance.playEffect("Audios/drum");
	}

	override onLevelFailed(_reason: BATTLE_FAILED_REASON): void {
		this.popGameLost();
		void this.delegate.exitBossLevel();
	}
}
