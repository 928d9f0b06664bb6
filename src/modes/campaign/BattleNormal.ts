import { BATTLE_FAILED_REASON, BATTLE_STATE, BATTLE_STATUS, battleModes, IBattleCtrl } from "../../battle";
import type { EnemyEntity } from "../../battle/fighters";
import {
	form,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	Kept,
	MgrUi,
	NumberPlus,
	PROP_TYPE,
	QUEST_ACTIVE_ID,
	Tools,
	UIPrefabs,
	Utils,
	ViewLayer,
} from "../../core";
import { appEvents, component, director, globalEvents, sleep, type Vec2 } from "../../engine";
import { AnalyticsManager, InsertAdType, MgrAds, MgrSubscribe, OpenUIType } from "../../platform";
import { AssetGetType, HeroData, MgrUser, UserData } from "../../player";
import { LevelCfg, type LevelInfo, type WaveEnemies } from "../../tables";
import { MgrLevel } from "../levels/MgrLevel";
import { BossDrums } from "./BossDrums";
import { BossFall } from "./BossFall";
import { loadLevel, sceneOf } from "./loadLevel";

/** Seconds in which the victorious hero runs on, out of the picture. */
const PARTING_TIME = 0.5;

/**
 * The campaign: each level has four ordinary waves, and then its boss, who must fall in time. A defeat turns the loop on:
 * the ordinary waves come again and again until the player asks for the boss.
 */
@component("BattleNormal")
export class BattleNormal extends IBattleCtrl {
	static Instance: BattleNormal;

	/** The boss is here, or on his way. */
	bossWave = false;
	/** Seconds that are left to beat him. */
	bossWaveDuration = 0;
	private readonly drums = new BossDrums();
	private readonly fall = new BossFall();
	/** Defeats by this level's boss. */
	boosFailTimes = 0;
	killCount = 0;

	private wave = 0;
	private readonly isLoop = new Kept("normal_level_loop", form.flag());
	/** The boss has fallen, but the next level hasn't begun. */
	private isCleared = false;

	/** The level that is being played. */
	get currLevel(): number {
		return MgrLevel.Instance.currNormalLevel;
	}

	set currLevel(level: number) {
		MgrLevel.Instance.currNormalLevel = level;
		AnalyticsManager.setNormalLevelID(level);
	}

	/** The running wave, from 0; −1 for a moment when the loop begins anew. */
	get currWave(): number {
		return this.wave;
	}

	/** Who ends this level. */
	get bossId(): number {
		return this.waves.at(-1)?.[0]?.id ?? -1;
	}

	/** What he has left, from 1 to 0; all of it while he is on his way. */
	get bossHealth(): number {
		const boss = this.delegate.enemys.find((enemy) => enemy.isBoss);
		if (!boss) return this.isCleared ? 0 : 1;
		return boss.hp === "0" ? 0 : Math.max(0.01, NumberPlus.percent(boss.hp, boss.maxHp));
	}

	get maxWave(): number {
		return this.waves.length;
	}

	/** Whether the ordinary waves repeat. It lasts over restarts of the game. */
	get loop(): boolean {
		return this.isLoop.value;
	}

	set loop(isOn: boolean) {
		this.isLoop.value = isOn;
	}

	getCurrLevelCfg(): LevelInfo | undefined {
		return LevelCfg.Instance.get(this.currLevel);
	}

	// What the world asks

	override init(): void {
		BattleNormal.Instance = this;
		globalEvents.on(GlobalEvent.ChangeGameMode, closeSplash, this);
		appEvents.on("hide", this.keepVictory, this);
		globalEvents.on(GlobalEvent.Restart, this.keepVictory, this);
		this.reportStart();
	}

	override getSceneInfo(): string {
		return sceneOf(this.getCurrLevelCfg());
	}

	override loadRes(): Promise<void> {
		return loadLevel(this.getCurrLevelCfg());
	}

	override get isTimed(): boolean {
		return this.bossWave;
	}

	/** The boss is announced first. */
	override get fillsFieldItself(): boolean {
		return this.bossWave;
	}

	override enter(): void {
		this.state = BATTLE_STATE.Battle;
		if (this.bossWave) void this.enterChangeBoss(startBattle);
		else startBattle();
	}

	override exit(): void {
		this.drums.follow(false);
		this.keepVictory();
		if (this.state === BATTLE_STATE.NextWave) this.beginWave(this.wave + 1);
		globalEvents.emit(GlobalEvent.BattleComplete);
		this.state = BATTLE_STATE.None;
	}

	override loadEnemyIds(): readonly number[] {
		this.beginWave(this.wave);
		if (this.bossWave) {
			const bonus = MgrUser.Instance.calcPropAddation(PROP_TYPE.BossBattleTime);
			this.bossWaveDuration = GameConst.LIMITTIME_STAGE + Number(bonus);
		}
		return Tools.shuffle(this.waves[this.wave]!.flatMap(({ id, cnt }) => Array<number>(cnt).fill(id)));
	}

	override bornEnemy(enemy: EnemyEntity, position: Vec2, bulletId: number): void {
		const { hp, damage, gold } = MgrLevel.Instance.calcEnemyData(enemy.cfgId, this.currLevel);
		enemy.born(position, hp, damage, bulletId);
		enemy.gold = gold;
	}

	override onEnemyDead(enemy: EnemyEntity): void {
		this.killCount++;
		if (this.state === BATTLE_STATE.NextLevel) this.fall.begin(this.delegate, enemy);
		if (enemy.gold === "0") return;
		UserData.Instance.addCoin(MgrUser.Instance.calcAddationCoins(enemy.gold), {
			sourcePos: director.worldToUi(enemy.node.convertToWorldSpaceAR()),
			priority: ViewLayer.Coins,
			type: AssetGetType.Basic,
			flyCnt: enemy.isBoss ? Utils.randomRange(3, 5) : 2,
		});
	}

	override waveComplete(): void {
		if (this.state !== BATTLE_STATE.Battle) return;
		if (this.bossWave) {
			this.levelComplete();
			this.loop = false;
		}
		this.tryNextWave();
	}

	override fixUpdate(dt: number): void {
		this.drums.follow(this.bossWave && this.state === BATTLE_STATE.Battle);
		if (this.paused) return;
		if (this.state === BATTLE_STATE.NextLevel) {
			if (this.fall.advance(dt)) void this.nextLevel();
		} else if (this.state === BATTLE_STATE.NextWave) this.nextWave();
		else if (this.state !== BATTLE_STATE.Battle) return;
		// Whoever fell before this mode was ready to hear of it.
		else if (this.delegate.battleStatus === BATTLE_STATUS.Battle && this.delegate.isWaveOver) this.waveComplete();
		else if (this.bossWave) {
			this.bossWaveDuration -= dt;
			if (this.bossWaveDuration <= 0) this.levelFailed(BATTLE_FAILED_REASON.TimeOut);
		}
	}

	// Victories

	levelComplete(): void {
		MgrAds.Instance.showInterstitial(InsertAdType.LevelAd, OpenUIType.LevelSuecess);
		AnalyticsManager.getInstance().reportLevelSuccess({
			SuccessType: this.loop ? "Rechallenge" : "Success",
			MonsterKill: this.killCount,
			MonsterNumber: this.wave,
		});
	}

	/** Decides what follows on a wave; it comes with the next tick. */
	tryNextWave(): void {
		if (this.wave + 1 >= this.maxWave) {
			this.isCleared = true;
			this.state = BATTLE_STATE.NextLevel;
			globalEvents.emit(GlobalEvent.BattleComplete);
			globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.ClearStage, this.currLevel);
			return;
		}
		this.state = BATTLE_STATE.NextWave;
		if (!this.loop || !this.isBossWave(this.wave + 1)) return;
		this.wave = -1;
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.ClearStage);
		globalEvents.emit(GlobalEvent.BattleComplete);
		startBattle();
	}

	nextWave(): void {
		this.state = BATTLE_STATE.Battle;
		AnalyticsManager.getInstance().reportWaveSuccess({
			SuccessType: this.loop ? "Loop" : "Normal",
			MonsterNumber: this.wave,
		});
		if (this.isBossWave(this.wave + 1)) {
			void this.enterChangeBoss();
			globalEvents.emit(GlobalEvent.ChangeLevelToBoss);
		} else {
			this.wave++;
			this.delegate.createEnemys();
			globalEvents.emit(GlobalEvent.ChangeLevelWave);
		}
	}

	async nextLevel(): Promise<void> {
		this.boosFailTimes = 0;
		startBattle();
		await this.enterChangeLevel();
		MgrSubscribe.scrMgr.repostHangUpMsg();
	}

	/** Goes on to the next level, or begins this one anew when it isn't cleared. */
	enterChangeLevel(): Promise<void> {
		const world = this.delegate;
		this.state = BATTLE_STATE.Change;
		return world.rebuild(async () => {
			if (!this.isCurrent) return;
			world.stopCamera();
			await sleep(this, PARTING_TIME);
			await world.openBlack();
			await world.load(() => this.loadRes());
			world.clear();
			world.hero.reborn();
			// A new land begins behind its first boss: until then the road looks like the last level's.
			world.createGameScene();
			world.resetCamera();
			world.startCamera();
			this.beginLevel();
			this.state = BATTLE_STATE.Battle;
			globalEvents.emit(GlobalEvent.ChangeLevel);
			await world.load(() => this.loadRes());
			world.createEnemys();
			await world.closeBlack();
			this.reportStart();
			if (!this.isCurrent) return; // off to a dungeon
			void MgrUi.Instance?.openViewAsync(UIPrefabs.LevelTip, { priority: ViewLayer.Banners });
		});
	}

	/** Begins the level anew. For the debug panel. */
	async restart(): Promise<void> {
		this.boosFailTimes = 0;
		if (this.state === BATTLE_STATE.Battle) await this.enterChangeLevel();
	}

	// The boss

	/** The player asks for the boss again. */
	challengeBoss(): void {
		void this.enterChangeBoss(startBattle);
		AnalyticsManager.getInstance().reportReChallenge({ StartTimes: this.boosFailTimes });
	}

	/** Clears the field for the boss and announces him. Asked for once more meanwhile, it does nothing. */
	async enterChangeBoss(onBegun?: () => void): Promise<void> {
		if (this.state !== BATTLE_STATE.Battle) return;
		this.withholdAdvice();
		const world = this.delegate;
		this.state = BATTLE_STATE.Change;
		await world.rebuild(async () => {
			if (!this.isCurrent) return;
			await world.openBlack();
			this.beginWave(this.maxWave - 1);
			world.clearLevel();
			await world.load(() => this.loadRes());
			await this.announceBoss();
			if (!this.isCurrent) return;
			this.state = BATTLE_STATE.Battle;
			world.createEnemys();
			globalEvents.emit(GlobalEvent.ChangeLevelWave);
			onBegun?.();
			await world.closeBlack();
		});
	}

	// Defeats

	override onLevelFailed(reason: BATTLE_FAILED_REASON): void {
		this.popGameLost();
		AnalyticsManager.getInstance().reportLevelFail({
			FailType: this.failType(reason),
			MonsterKill: this.killCount,
			MonsterNumber: this.wave,
		});
		this.loop = true;
		if (this.bossWave) this.boosFailTimes++;
		else if (this.currLevel > 1) this.currLevel--;
		this.beginWave(0);
		void this.tryAgain();
	}

	/** During these fights one can read. Who does so, or is about to, isn't interrupted. */
	protected override async adviseLoser(): Promise<void> {
		const { isOpen, isComing } = MgrUi.Instance;
		if (!isOpen && !isComing) await super.adviseLoser();
	}

	private async tryAgain(): Promise<void> {
		await this.delegate.restartLevel();
		if (this.state !== BATTLE_STATE.Change) return; // off to a dungeon
		this.state = BATTLE_STATE.Battle;
		globalEvents.emit(GlobalEvent.RestartLevel);
	}

	private failType(reason: BATTLE_FAILED_REASON): string {
		if (reason === BATTLE_FAILED_REASON.TimeOut) return "TimeFail";
		if (this.bossWave) return "BossFail";
		return this.loop ? "LoopFail" : "Fail";
	}

	// Where the hero is

	private get waves(): readonly (readonly WaveEnemies[])[] {
		return this.getCurrLevelCfg()?.Waves ?? [];
	}

	/** The player may have gone to a dungeon while this mode waited for its turn, or started the game anew. */
	private get isCurrent(): boolean {
		return this.delegate.currGameModeType === GAME_LEVEL_TYPE.Normal && this.node.activeInHierarchy;
	}

	private isBossWave(wave: number): boolean {
		return wave === this.maxWave - 1;
	}

	private beginWave(wave: number): void {
		this.wave = wave;
		this.bossWave = this.isBossWave(wave);
	}

	/** Whoever leaves right after beating the boss has beaten him. */
	private keepVictory(): void {
		if (this.isCleared) this.beginLevel();
	}

	/** The first wave of the next level, if this one is cleared; the last level comes again and again. */
	private beginLevel(): void {
		this.killCount = 0;
		if (this.isCleared && this.currLevel < LevelCfg.Instance.getMax()) {
			this.currLevel++;
			MgrLevel.Instance.completeNormall(this.currLevel);
		}
		this.isCleared = false;
		this.beginWave(0);
	}

	/** Hero and boss eye each other. Settles when they have done so. */
	private async announceBoss(): Promise<void> {
		const data = { heroId: HeroData.Instance.battleId, bossId: this.bossId };
		const splash = await MgrUi.Instance?.openViewAsync(UIPrefabs.BossBattleTip, { data, priority: ViewLayer.Banners });
		if (splash) await MgrUi.untilClosed(splash);
	}

	private reportStart(): void {
		if (this.loop) return;
		AnalyticsManager.getInstance().reportLevelStart({ EnterType: this.currLevel === 1 ? "Start" : "Success" });
	}
}

battleModes.set(GAME_LEVEL_TYPE.Normal, BattleNormal);

function startBattle(): void {
	globalEvents.emit(GlobalEvent.BattleStart);
}

/** Who leaves for a dungeon doesn't wait for the boss. */
function closeSplash(): void {
	MgrUi.Instance?.closeView(UIPrefabs.BossBattleTip.url);
}
