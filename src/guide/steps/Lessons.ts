import { LocalStorage } from "../../core";
import { GuideType } from "../GuideEnums";
import type { GuideTask } from "./GuideTask";
import type { GuideTaskMgr } from "./GuideTaskMgr";

const DONE_KEY = "specialGuideData";
const LAST_KEY = "lastGuideId";
const NONE = -1;

/** The lessons of the features: steps of one hundred belong together. Remembers which are done. */
export class Lessons {
	/** In the order in which they are taught. */
	private readonly steps: readonly GuideTask[];

	constructor(tasks: GuideTaskMgr) {
		const stages = Array.from({ length: tasks.getStageLength(GuideType.Special) }, (_, stage) => stage);
		this.steps = stages.flatMap((stage) => tasks.getTask(GuideType.Special, stage, 0) ?? []);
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

	isComplete(id: number): boolean {
		return this.done.includes(id);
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
		const next = this.groupOf(id).find((other) => other > id);
		return next !== undefined && !this.isLocked(next);
	}

	/** Completes all of a step's lesson. */
	completeAll(id: number): void {
		this.complete(...this.groupOf(id));
	}

	/** Who is beyond the beginning of a lesson and never had it doesn't need it any more. */
	skipMissed(running: GuideTask | undefined): void {
		for (const step of this.steps) {
			const group = this.groupOf(step.id);
			const isFresh = this.isFirst(step.id) && !group.some((id) => this.isComplete(id));
			if (isFresh && !group.includes(running?.id ?? NONE) && step.isTrigger()) this.complete(...group);
		}
	}

	complete(...ids: number[]): void {
		const { done } = this;
		this.done = [...done, ...ids.filter((id) => !done.includes(id))];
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

	/** The step at which an interrupted lesson goes on, which it is set back to; none if none was interrupted. */
	resume(): GuideTask | undefined {
		const last = this.get(LocalStorage.getItem(LAST_KEY, NONE));
		if (!last || (this.isLast(last.id) && this.isComplete(last.id))) return undefined;
		const isOwn = this.isFirst(last.id) || this.isComplete(last.id);
		const { recoverStep } = (isOwn ? last : this.steps[this.steps.indexOf(last) - 1]!).row;
		const step = this.get(recoverStep);
		if (!step) return undefined;
		const group = this.groupOf(recoverStep);
		this.done = [...this.done.filter((id) => !group.includes(id)), ...group.filter((id) => id < recoverStep)];
		return step;
	}

	private get done(): readonly number[] {
		return JSON.parse(LocalStorage.getItem(DONE_KEY, "[]"));
	}

	private set done(ids: readonly number[]) {
		LocalStorage.setItem(DONE_KEY, JSON.stringify(ids));
	}

	private isFirst(id: number): boolean {
		return !this.groupOf(id).some((other) => other < id);
	}

	private groupOf(id: number): number[] {
		const group = Math.trunc(id / 100);
		return this.steps.map((step) => step.id).filter((other) => Math.trunc(other / 100) === group);
	}
}
