import { type Amount, GlobalEvent, NumberPlus } from "../../core";
import { component, globalEvents, type Label } from "../../engine";
import type { AddCoinLabel } from "../../ui";
import { DungeonTitle, type TimedMode } from "./DungeonTitle";
import { dungeonName } from "./WaveTitles";

interface GoldRush extends TimedMode {
	getReward(): Amount;
	/** How much of the boss is beaten, 0 to 1. */
	getGoldProgress(): number;
}

const COUNTING_TIME = 0.5;

/** The golden pig's title: every blow shakes coins out of him. */
@component("BattleGoldRushTitle")
export class BattleGoldRushTitle extends DungeonTitle<GoldRush> {
	difficultyLabel!: Label;
	/** Counts the share that is won; what it shows is coins. */
	goldCountLabel!: AddCoinLabel;

	private maxGold: Amount = "0";

	override onEnable(): void {
		globalEvents.on(GlobalEvent.GoldRushBossHurt, this.onHurt, this);
		this.maxGold = this.mode.getReward();
		this.goldCountLabel.setFormatFunc((share) =>
			NumberPlus.format(NumberPlus.div(NumberPlus.mul(this.maxGold, NumberPlus.mul(100, share)), 100)),
		);
		this.goldCountLabel.setValue(0);
		this.difficultyLabel.string = dungeonName();
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
		this.goldCountLabel.stop();
	}

	private onHurt(): void {
		this.goldCountLabel.playTo(this.mode.getGoldProgress(), COUNTING_TIME);
	}
}
