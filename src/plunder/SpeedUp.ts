import { GameConst, GlobalEvent, MINUTE, storedMoment, Tools } from "../core";
import { globalEvents } from "../engine";
import { NEVER, type Plunder } from "./buildings";

/** For a while, every cycle of the buildings takes half as long. */
export class SpeedUp {
	constructor(
		private readonly plunder: () => Plunder,
		private readonly save: () => void,
	) {}

	get isOn(): boolean {
		const { speedUpEndTime } = this.plunder();
		return speedUpEndTime !== NEVER && Tools.GetNowTime() <= speedUpEndTime;
	}

	/** Not while it would last longer than its bar can show. */
	get canGrow(): boolean {
		const { PLUNDER_SPEEDUP_MAXTIME, PLUNDER_SPEEDUP_TIME } = GameConst;
		return !this.isOn || this.minutesLeft < PLUNDER_SPEEDUP_MAXTIME - PLUNDER_SPEEDUP_TIME;
	}

	get minutesLeft(): number {
		const { speedUpEndTime } = this.plunder();
		return speedUpEndTime === NEVER ? 0 : (speedUpEndTime - Tools.GetNowTime()) / MINUTE;
	}

	/** Begins, or lasts longer. */
	grow(): void {
		this.checkEnd();
		globalEvents.emit(GlobalEvent.RobSpeedUp, true);
		const plunder = this.plunder();
		if (plunder.speedUpEndTime === NEVER) {
			plunder.lastSpeedUpTime = Tools.GetNowTime();
			plunder.speedUpEndTime = plunder.lastSpeedUpTime;
		}
		plunder.speedUpEndTime += GameConst.PLUNDER_SPEEDUP_TIME * MINUTE;
		this.save();
	}

	checkEnd(): void {
		const plunder = this.plunder();
		if (plunder.speedUpEndTime === NEVER || this.isOn) return;
		globalEvents.emit(GlobalEvent.RobSpeedUp, false);
		plunder.speedUpEndTime = NEVER;
		plunder.lastSpeedUpTime = NEVER;
		this.save();
	}

	/** One that is still to come was begun by a clock that was ahead: it lasts as long as it would have, from now on. */
	bringBack(): void {
		const plunder = this.plunder();
		const ahead = plunder.lastSpeedUpTime - storedMoment(plunder.lastSpeedUpTime);
		plunder.lastSpeedUpTime -= ahead;
		plunder.speedUpEndTime -= ahead;
	}
}
