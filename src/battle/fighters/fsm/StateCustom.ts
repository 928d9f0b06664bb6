/*
 * Lets an owner supply a state's three hooks as plain functions; one that is null or left out is
 * skipped.
 */
import { IState } from "./IState";

type Enter = (argument?: any) => void;
type Update = (dt: number) => void;
type Exit = () => void;

/** A state whose doings are methods of its owner. */
export class StateCustom extends IState {
	constructor(
		private readonly owner: object,
		id: number,
		private readonly enter?: Enter | null,
		private readonly update?: Update | null,
		private readonly exit?: Exit | null,
	) {
		super(id);
	}

	onEnter(argument?: unknown): void {
		this.enter?.call(this.owner, argument);
	}

	onUpdate(dt: number): void {
		this.update?.call(this.owner, dt);
		// Runs last, so a callback that the update has just set already gets this `dt`.
		this.invokeIntervals(dt);
	}

	onExit(): void {
		this.exit?.call(this.owner);
	}
}
