import { GuideType, LocalStorage } from "../../core";
import type { GuideTask } from "./GuideTask";
import type { GuideTaskMgr } from "./GuideTaskMgr";

const DONE_KEY = "specialGuideData";
const WANTED_KEY = "wantedGuides";
const LAST_KEY = "lastGuideId";
const NONE = -1;

/** The lessons of the features: steps of one hundred belong together. Remembers which are done, and which shall begin. */
export class Lessons {
	/** In the order in which they are taught. */
	private readonly steps: readonly GuideTask[];
	private readonly done = new Set<number>();
	/** First steps whose time has come. */
	private readonly wanted = new Set<number>();

	constructor(tasks: GuideTaskMgr) {
		const stages = Array.from({ length: tasks.getStageLength(GuideType.Special) }, (_, stage) => stage);
		this.steps = stages.flatMap((stage) => tasks.getTask(GuideType.Special, stage, 0) ?? []);
	}

	/** Reads how far the player has come. */
	load(): this {
		for (const id of LocalStorage.getRecord<number[]>(DONE_KEY, [])) this.done.add(id);
		for (const id of LocalStorage.getRecord<number[]>(WANTED_KEY, [])) this.wanted.add(id);
		return this;
	}

	get(id: number): GuideTask | undefined {
		return this.steps.find((step) => step.id === id);
	}

	/** The step that waits for a condition, 0 for none. */
	find(condition: number, value: number): number {
		const isMeant = ({ row }: GuideTask) =>
			row.conditions.some(({ type, args }) => type === condition && Number.parseInt(String(args[0]), 10) === value);
		return this.steps.find(isMeant)?.id ?? 0;
	}

	/**
	 * The next step of the running lesson; without one, that of each lesson which has begun or shall begin. A lesson whose first
	 * step waits for one of another lesson begins with the end of that.
	 */
	next(running: GuideTask | null): readonly GuideTask[] {
		return this.steps.filter(({ id, row }) => {
			if (this.isComplete(id) || this.isLocked(id)) return false;
			if (running) return groupNumber(id) === groupNumber(running.id);
			return this.wanted.has(id) || row.lockId !== 0 || !this.isFirst(id);
		});
	}

	isComplete(id: number): boolean {
		return this.done.has(id);
	}

	/** Whether another step must be done first. */
	isLocked(id: number): boolean {
		const lock = this.get(id)?.row.lockId ?? 0;
		return lock !== 0 && !this.isComplete(lock);
	}

	isLast(id: number): boolean {
		return !this.groupOf(id).some((other) => other > id);
	}

	/** Whether a lesson goes on at once after a step; what is left of it may wait for another lesson. */
	leadsOn(id: number): boolean {
		const next = this.groupOf(id).find((other) => other > id && !this.isComplete(other));
		return next !== undefined && !this.isLocked(next);
	}

	/**
	 * Lets a lesson begin as soon as there is a moment for it, be it in another run of the game. All of it: steps were passed
	 * over when the player looked at a page on which there was nothing to explain yet.
	 */
	want(id: number): void {
		if (!this.get(id) || this.isComplete(id) || this.wanted.has(id)) return;
		this.wanted.add(id);
		LocalStorage.setItem(WANTED_KEY, JSON.stringify([...this.wanted]));
		if (this.isFirst(id) && this.groupOf(id).filter((step) => this.done.delete(step)).length > 0) this.save();
	}

	/** Who is beyond the beginning of a lesson and never had it doesn't need it any more. */
	skipMissed(): void {
		for (const step of this.steps) {
			const group = this.groupOf(step.id);
			const isFresh = this.isFirst(step.id) && !group.some((id) => this.isComplete(id) || this.wanted.has(id));
			if (isFresh && step.isTrigger()) this.complete(...group);
		}
	}

	complete(...ids: number[]): void {
		if (ids.every((id) => this.isComplete(id))) return;
		for (const id of ids) this.done.add(id);
		this.save();
	}

	/** Completes all of a step's lesson. */
	completeAll(id: number): void {
		this.complete(...this.groupOf(id));
	}

	/** Completes what comes before a step in its lesson. */
	completeBefore(id: number): void {
		this.complete(...this.groupOf(id).filter((other) => other < id));
	}

	/** The step that was last begun: a restart takes its lesson up again. */
	set last(id: number) {
		LocalStorage.setItem(LAST_KEY, id);
	}

	forgetLast(): void {
		this.last = NONE;
	}

	/** Sets a lesson that was interrupted back to where it goes on, and answers that step; none if none was interrupted. */
	resume(): GuideTask | undefined {
		const last = this.get(LocalStorage.getItem(LAST_KEY, NONE));
		if (!last || (this.isLast(last.id) && this.isComplete(last.id))) return undefined;
		const isOwn = this.isFirst(last.id) || this.isComplete(last.id);
		const { recoverStep } = (isOwn ? last : this.steps[this.steps.indexOf(last) - 1]!).row;
		const step = this.get(recoverStep);
		if (!step) return undefined;
		for (const id of this.groupOf(recoverStep)) {
			if (id < recoverStep) this.done.add(id);
			else this.done.delete(id);
		}
		this.save();
		this.want(recoverStep);
		return step;
	}

	private save(): void {
		LocalStorage.setItem(DONE_KEY, JSON.stringify([...this.done]));
	}

	private isFirst(id: number): boolean {
		return !this.groupOf(id).some((other) => other < id);
	}

	private groupOf(id: number): number[] {
		return this.steps.map((step) => step.id).filter((other) => groupNumber(other) === groupNumber(id));
	}
}

function groupNumber(id: number): number {
	return Math.trunc(id / 100);
}
