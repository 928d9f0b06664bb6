import { Utils } from "../../../core";
import { Component, component, componentName, services } from "../../../engine";
import { withoutHitch } from "../../speed";
import type { IState } from "./IState";

const TICK = 1 / 30;

/**
 * A machine of states, one of which is in force. It ticks 30 times a second in real time, also while the battle runs at
 * double speed. Without a node it is ticked by whoever made it.
 */
@component("FSM")
export class FSM extends Component {
	curr: IState | null = null;
	prev: IState | null = null;
	/** The state to be in from the next tick on. */
	nextState: number | null = null;
	target: object | null = null;
	/** Seconds in the current state. */
	timeElapsed = 0;
	readonly states = new Map<number, IState>();

	private paused = false;
	private running = true;

	override onEnable(): void {
		// Everybody starts at another moment, so that a wave doesn't think all in one frame.
		this.schedule(this.fixedUpdate, TICK, Number.POSITIVE_INFINITY, Utils.random(TICK));
	}

	override onDisable(): void {
		this.unscheduleAll();
	}

	init(owner: object): void {
		this.target = owner;
		this.timeElapsed = 0;
	}

	/** A state takes the place of an earlier one with its id. The label helps whoever debugs. */
	addState(state: IState, _label?: string): void {
		this.states.set(state.id, state);
	}

	/** Begins a state at once, also the current one. What was before is not told that it ends. */
	enterState(id: number, argument?: unknown): void {
		const state = this.find(id);
		if (!state) return;
		this.timeElapsed = 0;
		this.curr = state;
		this.nextState = id;
		state.onEnter(argument);
	}

	changeState(id: number): void {
		const state = this.find(id);
		if (!state) return;
		if (!this.curr) {
			services.log.error("curr state is nil!!", id);
			this.enterState(id);
			return;
		}
		if (state === this.curr) return;
		this.timeElapsed = 0;
		const left = this.curr;
		left.onExit();
		this.prev = left;
		this.nextState = id;
		this.curr = state;
		state.onEnter();
	}

	/** Changes at the next tick: for callers in the middle of something. */
	changeNextState(id: number): void {
		this.nextState = id;
	}

	revertState(): void {
		if (this.prev) this.changeState(this.prev.id);
	}

	/** Whether a state is in force or about to be. */
	isInState(id: number): boolean {
		return this.curr?.id === id || this.nextState === id;
	}

	resetCurrState(): void {
		this.timeElapsed = 0;
		this.curr?.onExit();
		this.curr?.onEnter();
	}

	getState(id: number): IState | null {
		return this.states.get(id) ?? null;
	}

	getCurrState(): IState | null {
		return this.curr;
	}

	getPrevState(): IState | null {
		return this.prev;
	}

	pause(): void {
		this.paused = true;
	}

	resume(): void {
		this.paused = false;
	}

	setRunning(isRunning: boolean): void {
		this.running = isRunning;
	}

	fixedUpdate(elapsed: number): void {
		if (!this.running || this.paused) return;
		const dt = withoutHitch(elapsed);
		if (this.nextState !== null && this.nextState !== this.curr?.id) this.changeState(this.nextState);
		this.timeElapsed += dt;
		this.curr?.onUpdate(dt);
	}

	private find(id: number): IState | null {
		const state = this.states.get(id) ?? null;
		if (!state) {
			const owner = this.target instanceof Component ? componentName(this.target.constructor as never) : this.target;
			services.log.warn(`[FSM] invalid state for stateId: ${id} of : ${owner}`);
		}
		return state;
	}
}
