import { form, GuideType, Kept } from "../../core";
import { isWayOpen } from "../../player";
import { goals, isGoalReached } from "../goals";
import type { GuideTask } from "./GuideTask";
import type { GuideTaskMgr } from "./GuideTaskMgr";
import { Lesson } from "./Lesson";

const NONE = -1;

/**
 * The lessons of the features, and what the player has done of them. That is a matter of facts: who has drawn a card needs
 * nobody to show him how, and who hasn't is shown the way, however often the game has ended in between.
 */
export class Lessons {
	/** In the order in which they are taught. */
	private readonly all: readonly Lesson[];
	private readonly done = new Kept("specialGuideData", form.json(form.numbers()));
	/** Steps that their features have asked for. */
	private readonly wanted = new Kept("wantedGuides", form.json(form.numbers()));
	private readonly lastBegun = new Kept("lastGuideId", form.number(NONE));

	constructor(tasks: GuideTaskMgr) {
		const stages = Array.from({ length: tasks.getStageLength(GuideType.Special) }, (_, stage) => stage);
		const steps = stages.flatMap((stage) => tasks.getTask(GuideType.Special, stage, 0) ?? []);
		const numbers = new Set(steps.map(({ id }) => lessonNumber(id)));
		this.all = [...numbers].map((number) => new Lesson(steps.filter(({ id }) => lessonNumber(id) === number)));
	}

	/** Reads how far the player has come. */
	load(): this {
		this.done.load();
		this.wanted.load();
		return this;
	}

	/** The lesson that a step belongs to. */
	of(id: number): Lesson | undefined {
		return this.all.find(({ ids }) => ids.includes(id));
	}

	/** The step that waits for a condition, 0 for none. */
	find(condition: number, value: number): number {
		const isMeant = ({ row }: GuideTask) =>
			row.conditions.some(({ type, args }) => type === condition && Number.parseInt(String(args[0]), 10) === value);
		return this.all.flatMap(({ steps }) => steps).find(isMeant)?.id ?? 0;
	}

	/** The lessons whose time has come. */
	get due(): readonly Lesson[] {
		return this.all.filter((lesson) => !this.isOver(lesson) && this.isDue(lesson));
	}

	isComplete(id: number): boolean {
		return this.done.value.has(id);
	}

	isOver({ ids }: Lesson): boolean {
		return ids.every((id) => this.isComplete(id));
	}

	/** Whether the player still has to do what a step is for, and can do it now. */
	isOpen({ id, row }: GuideTask): boolean {
		if (this.isComplete(id) || (row.lockId !== 0 && !this.isComplete(row.lockId))) return false;
		return isWayOpen([...(row.doors ?? []), id]) && (goals[id]?.isPossible?.() ?? true);
	}

	/** Whether a lesson goes on at once after a step. Before one with a pause the player looks at what he has won. */
	leadsOn(task: GuideTask): boolean {
		const { walks } = this.of(task.id)!;
		const walk = walks.find(({ goal, exits }) => goal === task || exits.includes(task));
		if (!walk || walk.exits.some(({ id }) => !this.isComplete(id))) return true;
		const next = walks.find(({ goal }) => goal && this.isOpen(goal));
		return next !== undefined && !(next.doors[0] ?? next.goal!).row.pause;
	}

	/** Lets a lesson begin as soon as there is a moment for it, be it in another run of the game. */
	want(id: number): void {
		if (!this.of(id) || this.isComplete(id) || this.wanted.value.has(id)) return;
		this.wanted.change((wanted) => wanted.add(id));
	}

	complete(...ids: number[]): void {
		if (ids.every((id) => this.isComplete(id))) return;
		this.done.change((done) => {
			for (const id of ids) done.add(id);
		});
	}

	/** Notes what the player has done by himself, and answers the lessons that have nothing left to teach. */
	noteDeeds(): readonly Lesson[] {
		const open = this.all.filter((lesson) => !this.isOver(lesson) && lesson.goals.length > 0);
		for (const { id } of open.flatMap((lesson) => lesson.goals)) {
			if (!this.isComplete(id) && isGoalReached(id)) this.complete(id);
		}
		return open.filter((lesson) => lesson.goals.every(({ id }) => this.isComplete(id)));
	}

	/** The player has tapped what these steps point at: if that is what they are for, he needn't be told any more. */
	noteTap(isMeant: (id: number) => boolean): void {
		for (const goal of this.all.flatMap((lesson) => lesson.goals)) {
			if (isMeant(goal.id) && this.isOpen(goal)) this.complete(goal.id);
		}
	}

	/** The step that was last begun. */
	set last(id: number) {
		this.lastBegun.value = id;
	}

	forgetLast(): void {
		this.last = NONE;
	}

	/** The steps that lead back to the lesson which the last run left unfinished. */
	get wayBack(): readonly number[] {
		const lesson = this.of(this.lastBegun.value);
		return lesson && !this.isOver(lesson) ? lesson.steps[0]!.wayBack : [];
	}

	/** One has begun when its condition holds, when its feature says so, or when the player has done a part of it. */
	private isDue({ ids, steps: [first], goals: own }: Lesson): boolean {
		if (ids.some((id) => this.wanted.value.has(id)) || first!.isTrigger()) return true;
		return [...ids, ...own.map(({ row }) => row.lockId)].some((id) => this.isComplete(id));
	}
}

function lessonNumber(id: number): number {
	return Math.trunc(id / 100);
}
