import { type Amount, GlobalEvent, Language, NumberPlus } from "../../core";
import { component, type EventName, globalEvents, type Label, type ProgressBar } from "../../engine";
import { DwarvenKingCfg, RankCfg } from "../../tables";
import { DungeonTitle, type TimedMode } from "./DungeonTitle";

/** How far damage has come on the way through a stage of the boss. */
interface Stage {
	readonly stage: number;
	readonly remainHp: Amount;
	readonly totalHp: Amount;
}

interface AngryBossMode extends TimedMode {
	readonly totalDamage: Amount;
}

/** The title of a boss who counts the blows: what he took so far makes him rise from level to level. */
abstract class EndlessTitle<Mode extends AngryBossMode> extends DungeonTitle<Mode> {
	levelLabel!: Label;
	/** What is left of the level. */
	hurtProgress!: ProgressBar;

	protected abstract readonly hurtEvent: EventName<[damage: Amount]>;

	protected get totalHurt(): Amount {
		return this.mode.totalDamage;
	}

	override onEnable(): void {
		globalEvents.on(this.hurtEvent, this.refresh, this);
		this.hurtProgress.progress = 1;
		this.levelLabel.string = "1";
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	protected abstract refresh(): void;
}

interface KingMode extends AngryBossMode {
	readonly curLevel: number;
}

@component("BattleDwarvenKingTitle")
export class BattleDwarvenKingTitle extends EndlessTitle<KingMode> {
	damageLabel!: Label;
	protected readonly hurtEvent = GlobalEvent.DwarvenKingBossHurt;

	override onEnable(): void {
		super.onEnable();
		this.damageLabel.string = "";
	}

	protected override refresh(): void {
		const { curLevel: level } = this.mode;
		const { Instance: levels } = DwarvenKingCfg;
		const from = levels.get(level)?.hp ?? "0";
		const to = levels.get(level + 1)?.hp;
		if (to !== undefined) this.hurtProgress.progress = 1 - share(this.totalHurt, from, to);
		this.damageLabel.string = NumberPlus.format(this.totalHurt);
		this.levelLabel.string = String(level);
	}
}

interface RankingMode extends AngryBossMode {
	getHurtStage(totalHurt: Amount): Stage;
}

@component("BattleRankActivityTitle")
export class BattleRankActivityTitle extends EndlessTitle<RankingMode> {
	titleLabel!: Label;
	protected readonly hurtEvent = GlobalEvent.RankActivityBossHurt;

	override onEnable(): void {
		super.onEnable();
		this.titleLabel.string = Language.Instance.getLangByID(RankCfg.Instance.get(1)?.name ?? "");
	}

	protected override refresh(): void {
		const { stage, remainHp, totalHp } = this.mode.getHurtStage(this.totalHurt);
		this.hurtProgress.progress = share(remainHp, "0", totalHp);
		this.levelLabel.string = String(stage);
	}
}

/** How much of the way between two amounts is done, 0 to 1. */
function share(amount: Amount, from: Amount, to: Amount): number {
	return NumberPlus.percent(NumberPlus.sub(amount, from), NumberPlus.sub(to, from));
}
