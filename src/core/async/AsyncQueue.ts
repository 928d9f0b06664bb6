import { services } from "../../engine";

/** Ends a step; its result goes to the next one. */
export type Continuation = (result?: any) => void;
export type Step = (next: Continuation, params: any, previousResult: any) => void;

interface Task {
	readonly uuid: number;
	readonly callbacks: readonly Step[];
	readonly params: any;
}

/** Runs steps strictly one after another. Each ends by calling its continuation, at once or much later. */
export class AsyncQueue {
	/** Numbers the tasks of all queues; 0 stands for none. */
	private static _$uuid_count = 1;

	/** Called with the last result each time the queue is played and finds nothing left to do. */
	complete: ((result: any) => void) | null = null;

	private _queues: Task[] = [];
	private _runningAsyncTask: Task | null = null;
	private _enable = true;

	/** A function that calls `callback` at its `count`-th call. */
	static excuteTimes(count: number, callback?: () => void): () => void {
		let left = count;
		return () => {
			if (--left === 0) callback?.();
		};
	}

	get queues(): readonly Task[] {
		return this._queues;
	}

	/** Tasks that wait; the running one not counted. */
	get size(): number {
		return this._queues.length;
	}

	get isProcessing(): boolean {
		return this._runningAsyncTask !== null;
	}

	get isStop(): boolean {
		return this.size === 0 && !this.isProcessing;
	}

	get runningParams(): any {
		return this._runningAsyncTask?.params ?? null;
	}

	get enable(): boolean {
		return this._enable;
	}

	/** A disabled queue lets the running task end and then halts. */
	set enable(enable: boolean) {
		if (enable === this._enable) return;
		this._enable = enable;
		if (enable && this.size > 0) this.play();
	}

	/** Adds a task; `play` starts it. */
	push(step: Step, params: any = null): number {
		return this.pushMulti(params, step);
	}

	/** Adds one task of several steps that run side by side. It ends with the list of their results, as they came in. */
	pushMulti(params: any, ...callbacks: Step[]): number {
		const uuid = AsyncQueue._$uuid_count++;
		this._queues.push({ uuid, callbacks, params });
		return uuid;
	}

	play(previousResult: any = null): void {
		if (this.isProcessing || !this._enable) return;
		const task = this._queues.shift();
		if (!task) {
			this.complete?.(previousResult);
			return;
		}
		this._runningAsyncTask = task;
		const next = task.callbacks.length === 1 ? this.endOf(task) : this.endOfAll(task);
		for (const step of task.callbacks) step(next, task.params, previousResult);
	}

	/** Ends the task of that number, if it is the running one. */
	next(uuid: number, result: any = null): void {
		if (this._runningAsyncTask?.uuid === uuid) {
			this._runningAsyncTask = null;
			this.play(result);
		} else if (this._runningAsyncTask) {
			services.log.debug(`[AsyncQueue] task ${uuid} ended late, ${this._runningAsyncTask.uuid} is running`);
		}
	}

	/** Ends the running task from outside. */
	step(): void {
		if (this._runningAsyncTask) this.next(this._runningAsyncTask.uuid);
	}

	remove(uuid: number): void {
		if (this._runningAsyncTask?.uuid === uuid) {
			services.log.warn("正在执行的任务不可以移除");
			return;
		}
		this._queues = this._queues.filter((task) => task.uuid !== uuid);
	}

	/** Forgets everything, the running task included. */
	clear(): void {
		this._queues = [];
		this._runningAsyncTask = null;
	}

	private endOf(task: Task): Continuation {
		return (result = null) => this.next(task.uuid, result);
	}

	private endOfAll(task: Task): Continuation {
		const results: any[] = [];
		return (result) => {
			results.push(result || null);
			if (results.length === task.callbacks.length) this.next(task.uuid, results);
		};
	}
}
