import type { Vec2 } from "../../../engine";
import { field, type IEntity } from "../../fighters";
import { battleSpeed } from "../../speed";
import { ISkill } from "../ISkill";
import { isReached } from "../time";

const TICK = 0.1;

/**
 * A skill that stays in view and hurts for a while. It strikes ten times a second, but each enemy feels only every so many
 * of these blows: whoever comes late is hit at once, and nobody is hit more often than the skill's row says.
 */
export abstract class LastingSkill extends ISkill {
	running = false;
	/** All in seconds of the battle: since it began, since the last blow, and the shortest time between two on one enemy. */
	runningTotalTime = 0;
	runningTime = 0;
	intervalTime = 0;
	/** When each enemy was last hit, by its number. */
	readonly hurtTimes = new Map<number, number>();

	private end: () => void = () => {};

	override lateUpdate(dt: number): void {
		if (!this.running) return;
		const passed = dt * battleSpeed.factor;
		this.runningTotalTime += passed;
		this.runningTime += passed;
		if (isReached(this.runningTime, TICK)) {
			this.runningTime -= TICK;
			this.hurt();
		}
		if (!isReached(this.runningTotalTime, this.skillCfg.duration)) return;
		this.running = false;
		this.end();
	}

	override hurt(position: Readonly<Vec2> = this.node, tint?: string): readonly IEntity[] {
		const targets = this.calcHurtTragets(position, this.range);
		const struck = targets.filter((target) => target.isAlive() && this.isDue(target));
		for (const { uid } of struck) this.hurtTimes.set(uid, this.runningTotalTime);
		this.strike(struck, { tint });
		return targets;
	}

	protected override onInit(): void {
		this.running = false;
		this.runningTime = 0;
		this.runningTotalTime = 0;
		this.intervalTime = this.skillCfg.duration / this.skillCfg.tiggerCnt;
		this.hurtTimes.clear();
		field().worldCamera.node.on("position-changed", this.syncPosition, this);
	}

	protected override onClear(): void {
		this.running = false;
	}

	/** Keeps its place on the screen. */
	protected abstract syncPosition(): void;

	protected begin(end: () => void): void {
		this.running = true;
		this.end = end;
	}

	private isDue({ uid }: IEntity): boolean {
		const last = this.hurtTimes.get(uid);
		return last === undefined || isReached(this.runningTotalTime - last, this.intervalTime);
	}
}
