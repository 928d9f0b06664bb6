import { AssetPool, BUNDLE_NAMES, form, Kept, Language, MgrUi, Tools, UIPrefabs } from "../../core";
import { Component, type Vec2 } from "../../engine";
import { InsertAdType, MgrAds, OpenUIType } from "../../platform";
import { Toast } from "../../ui";
import type { EnemyEntity } from "../fighters";
import { neighbours } from "../neighbours";
import type { BattleWorld } from "./BattleWorld";
import { BATTLE_FAILED_REASON, BATTLE_STATE } from "./status";

/** Set once the player was shown where the boss button is. */
export const bossGuide = new Kept("bossWeakGuide", form.number());
/** When the advice after a defeat was last closed. */
const adviceClosed = new Kept("pop_game_lost_time", form.moment());
const LOST_POPUP_PAUSE = 300;
const LOST_POPUP_DELAY = 0.5;

/**
 * A battle mode: who fights, for how long, and what comes of it. The world makes each mode once, keeps it, and calls the
 * current one. A mode that rebuilds the field itself does so inside `delegate.rebuild`, so that nothing else does meanwhile.
 */
export abstract class IBattleCtrl extends Component {
	/** The world that runs the mode; there before `init`. */
	delegate!: BattleWorld;
	paused = false;
	state: BATTLE_STATE | null = null;

	/** Whether the mode, as it stands, brings its enemies itself when it begins. Otherwise the world does. */
	get fillsFieldItself(): boolean {
		return false;
	}

	/** Whether somebody else may lead it to its end when the hero falls. */
	get outlivesHero(): boolean {
		return false;
	}

	/** Whether a clock runs against the player. Nothing comes by itself until it is decided who wins. */
	get isTimed(): boolean {
		return false;
	}

	/** Whether nobody stands higher than a house. */
	get hasLowCeiling(): boolean {
		return false;
	}

	/** Once, before everything else. */
	abstract init(): void;
	/** The mode begins, or begins again. */
	abstract enter(): void;
	/** Another mode is about to begin. What the player has just won must not be lost with it. */
	abstract exit(): void;
	/** Loads the backdrop and every enemy that may come. */
	abstract loadRes(): Promise<unknown>;
	/** The backdrop's name. */
	abstract getSceneInfo(): string;
	/** The enemies of the current wave, from left to right. */
	abstract loadEnemyIds(): readonly number[];
	/** Gives an enemy its strength by calling its `born`. */
	abstract bornEnemy(entity: EnemyEntity, position: Vec2, bulletId: number): void;
	/** No enemy is alive any more. */
	abstract waveComplete(): void;
	/** After `waveComplete`, for every enemy that fell. */
	abstract onEnemyDead(entity: EnemyEntity): void;
	abstract onLevelFailed(reason: BATTLE_FAILED_REASON): void;
	/** Each frame, in battle time. Not while the world is paused or being rebuilt. */
	abstract fixUpdate(dt: number): void;

	pause(): void {
		this.paused = true;
	}

	resume(): void {
		this.paused = false;
	}

	/** The first end counts: who has won a moment ago, or lost, can't lose any more. */
	levelFailed(reason: BATTLE_FAILED_REASON): void {
		if (this.state !== BATTLE_STATE.Battle) return;
		this.state = BATTLE_STATE.Change;
		if (reason === BATTLE_FAILED_REASON.TimeOut) {
			MgrAds.Instance.showInterstitial(InsertAdType.RushAd, OpenUIType.LevelFailed);
			Toast.tip(Language.Instance.getLangByID("Time's up"));
		} else this.tellDefeat();
		this.onLevelFailed(reason);
	}

	protected tellDefeat(): void {
		Toast.tip(Language.Instance.getLangByID("You have been defeated by the enemy."));
	}

	/** After a defeat: advice how to grow stronger, now and then; an ad otherwise. */
	popGameLost(): void {
		if (neighbours.guide.isInGuide() || !bossGuide.value) return;
		const { url } = UIPrefabs.GameLost;
		if (MgrUi.Instance?.getView(url)) return;
		const closed = adviceClosed.value;
		const isDue = closed === null || Math.floor((Tools.GetNowTime() - closed) / 1000) > LOST_POPUP_PAUSE;
		if (!isDue) {
			MgrAds.Instance.showInterstitial(InsertAdType.LevelAd, OpenUIType.LevelFailed);
			return;
		}
		AssetPool.Instance.prepare(BUNDLE_NAMES.Game, url).catch(() => {});
		this.scheduleOnce(this.popAdvice, LOST_POPUP_DELAY);
	}

	/** For who is off to another fight before the advice has come. */
	protected withholdAdvice(): void {
		this.unschedule(this.popAdvice);
	}

	private readonly popAdvice = (): void => {
		// What takes longer to load waits for the next defeat: by then the player is in another fight.
		if (AssetPool.Instance.getPrefab(UIPrefabs.GameLost.url)) void this.adviseLoser();
	};

	protected async adviseLoser(): Promise<void> {
		await MgrUi.Instance.showUntilClosed(UIPrefabs.GameLost);
		adviceClosed.value = Tools.GetNowTime();
	}
}
