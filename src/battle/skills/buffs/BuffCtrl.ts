import type { Amount, PROP_TYPE } from "../../../core";
import { Component, component } from "../../../engine";
import { battleSpeed } from "../../speed";
import { Buff } from "./Buff";

const TICK = 0.033;

/** The bonuses that the hero has for a while. */
@component("BuffCtrl")
export class BuffCtrl extends Component {
	/** In the order in which they came. */
	buffs: Buff[] = [];
	/** Those that have ended, to be used again. */
	readonly pool: Buff[] = [];

	private _pause = false;
	private _running = true;

	override onEnable(): void {
		this.schedule(this.fixedUpdate, TICK);
	}

	override onDisable(): void {
		this.unscheduleAll();
	}

	/** Several on one attribute add up. The effect is a prefab of the skills, "" for none. */
	addBuff(prop: PROP_TYPE, value: Amount, duration: number, effect: string): Buff {
		const buff = this.pool.pop() ?? new Buff();
		buff.initialize(prop, value, duration, effect);
		this.buffs.push(buff);
		return buff;
	}

	/** Ends all at once, with all that is seen of them. */
	clear(): void {
		for (const buff of this.buffs.splice(0)) {
			buff.clear();
			this.end(buff);
		}
	}

	setRunning(isRunning: boolean): void {
		this._running = isRunning;
	}

	pause(): void {
		this._pause = true;
	}

	resume(): void {
		this._pause = false;
	}

	private fixedUpdate(elapsed: number): void {
		if (this._pause || !this._running) return;
		for (const buff of this.buffs) buff.execute(elapsed * battleSpeed.factor);
		const ended = this.buffs.filter(({ isValid }) => !isValid);
		if (!ended.length) return;
		this.buffs = this.buffs.filter(({ isValid }) => isValid);
		for (const buff of ended) this.end(buff);
	}

	private end(buff: Buff): void {
		buff.setDisable();
		this.pool.push(buff);
	}
}
