import { GameConst, GlobalEvent, MgrUi, UIPrefabs, Utils } from "../../core";
import {
	type Button,
	component,
	globalEvents,
	type Label,
	type Node,
	type ProgressBar,
	stopTweens,
	tween,
} from "../../engine";
import { BattleNormal } from "../campaign/BattleNormal";
import { showLevelName } from "../levels/levelName";
import { IBossLevelTitle } from "./IBossLevelTitle";

/** How full the bar is in each of the five waves, and where their marks are on it. */
export const WAVE_PROGRESS = [0.11, 0.32, 0.55, 0.76, 1];
const PROGRESS_TIME = 0.15;
/** The boss button swells and shrinks, to be seen. */
const SWOLLEN = 1.4;
const SHRUNK = 1.2;
const PULSE = 0.2;
/** Where the level's name stands beside the boss button, and how wide it may be there: left of it is the hero's name. */
const BESIDE_BUTTON = { x: -34, width: 186 };
/** Seconds for which the guide points at the boss button. */
const POINTING_TIME = 2;

/** Shows a node in the light and everything else in the dark. */
interface FocusView {
	showFocusTo(node: Node): Promise<void>;
}

/** The campaign's title: the level, its waves or in their place the boss's time, and in the loop the button that calls the boss. */
@component("BattleNormallTitle")
export class BattleNormallTitle extends IBossLevelTitle {
	levelNameLabel!: Label;
	levelIdLabel!: Label;
	/** Both labels. */
	levelLine!: Node;
	loopFlg!: Node;
	btnBoss!: Button;
	levelProgress!: ProgressBar;
	cdTimeProgress!: ProgressBar;
	/** What the boss has left, below his time. */
	lordHealth!: ProgressBar;
	lordShare!: Label;
	secondsLabel!: Label;
	/** What the guide lights up. */
	bossGuideNode!: Node;
	/** Burns down the boss's time. */
	flame: Node | null = null;

	override onLoad(): void {
		this.btnBoss.node.on("click", this.onBossClick, this);
	}

	override onEnable(): void {
		globalEvents.on(GlobalEvent.ChangeLevel, this.onChangeLevel, this);
		globalEvents.on(GlobalEvent.RestartLevel, this.onRestart, this);
		globalEvents.on(GlobalEvent.ChangeLevelWave, this.onChangeWave, this);
		globalEvents.on(GlobalEvent.ChangeLevelToBoss, this.onBossComes, this);
		globalEvents.on(GlobalEvent.BossGuide, this.pointAtBossButton, this);
		this.showLevel();
		this.showStatus();
		stopTweens(this.levelProgress);
		this.levelProgress.progress = this.waveProgress;
		const button = this.btnBoss.node;
		void tween(button).to(PULSE, { scale: SWOLLEN }).to(PULSE, { scale: SHRUNK }).forever().start();
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
		stopTweens(this.btnBoss.node);
	}

	override updateDuration(): void {
		const { bossWave, bossWaveDuration, bossHealth } = BattleNormal.Instance;
		if (!bossWave) return;
		this.lordHealth.progress = bossHealth;
		this.lordShare.string = `${Math.ceil(100 * bossHealth)}%`;
		this.secondsLabel.string = String(Math.max(0, Math.ceil(bossWaveDuration)));
		this.cdTimeProgress.progress = bossWaveDuration / GameConst.LIMITTIME_STAGE;
		if (this.flame) this.flame.x = this.cdTimeProgress.totalLength * (this.cdTimeProgress.progress - 0.5);
	}

	private get waveProgress(): number {
		return WAVE_PROGRESS[Math.max(0, BattleNormal.Instance.currWave)] ?? 1;
	}

	private onChangeLevel(): void {
		this.onRestart();
		this.moveProgress(this.waveProgress);
	}

	private onRestart(): void {
		this.showLevel();
		this.showStatus();
	}

	private onChangeWave(): void {
		const { loop, bossWave } = BattleNormal.Instance;
		if (loop || bossWave) this.showStatus();
		else this.moveProgress(this.waveProgress);
	}

	private onBossComes(): void {
		this.moveProgress(1);
	}

	private onBossClick(): void {
		this.btnBoss.node.active = false;
		BattleNormal.Instance.challengeBoss();
	}

	private async pointAtBossButton(): Promise<void> {
		const view = await MgrUi.Instance.openViewAsync(UIPrefabs.GuideUnlock);
		if (view) {
			await view.getComponent<FocusView & IBossLevelTitle>("GuideUnlock")?.showFocusTo(this.bossGuideNode);
			await Utils.wait(POINTING_TIME);
			MgrUi.Instance.closeView(UIPrefabs.GuideUnlock.url);
		}
		globalEvents.emit(GlobalEvent.BossTip);
	}

	private showLevel(): void {
		const level = BattleNormal.Instance.getCurrLevelCfg();
		if (level) showLevelName(this.levelNameLabel, this.levelIdLabel, level);
		this.placeLevel();
	}

	private showStatus(): void {
		const { loop, bossWave } = BattleNormal.Instance;
		this.lordHealth.node.active = bossWave;
		this.cdTimeProgress.node.active = bossWave;
		this.levelProgress.node.active = !bossWave && !loop;
		this.loopFlg.active = !bossWave && loop;
		this.btnBoss.node.active = !bossWave && loop;
		this.placeLevel();
	}

	private placeLevel(): void {
		const { levelLine, levelNameLabel, levelIdLabel } = this;
		const width = levelNameLabel.node.width + levelIdLabel.node.width + levelIdLabel.fontSize / 4;
		if (!this.btnBoss.node.active) Object.assign(levelLine, { x: 0, scale: 1 });
		else Object.assign(levelLine, { x: BESIDE_BUTTON.x, scale: Math.min(1, BESIDE_BUTTON.width / width) });
	}

	private moveProgress(progress: number): void {
		stopTweens(this.levelProgress);
		void tween(this.levelProgress).to(PROGRESS_TIME, { progress }).start();
	}
}
