import { BattleWorld } from "../../battle";
import { TimeUtil } from "../../core";
import type { Label } from "../../engine";
import { IBossLevelTitle } from "./IBossLevelTitle";

/** What every dungeon tells its title: the seconds that are left. */
export interface TimedMode {
	readonly battleDuration: number;
}

/** The title of a dungeon, with the time that runs down. */
export abstract class DungeonTitle<Mode extends TimedMode> extends IBossLevelTitle {
	cdTimeLabel!: Label;

	/** The dungeon that is being fought. The title stays with it while the next place loads. */
	protected mode!: Mode;

	override open(): void {
		this.mode = BattleWorld.Instance.currBattleCtrl as unknown as Mode;
		super.open();
	}

	override updateDuration(): void {
		this.cdTimeLabel.string = TimeUtil.msToHMS(1000 * this.mode.battleDuration, ":", false);
	}
}
