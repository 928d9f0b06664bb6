import { GuideType } from "../../core";
import type { GuideTask } from "./GuideTask";
import type { GuideTaskMgr } from "./GuideTaskMgr";

export interface GuideProgress {
	stage: number;
	step: number;
}

/** Progress by family of steps, as it is saved. */
export type GuideData = Record<number, GuideProgress>;

/** How far the player is on the main line. Who leaves in the middle of a stage begins it again. */
export class MainLine {
	readonly data: GuideData;

	constructor(
		private readonly tasks: GuideTaskMgr,
		saved: GuideData | null,
	) {
		this.data = { ...saved };
		for (const type of tasks.types) this.data[type] ??= { stage: 0, step: 0 };
		if (this.isEnd) return;
		for (const type of tasks.types) this.fitToTable(type);
		this.rewind();
	}

	get isEnd(): boolean {
		return this.stage >= this.tasks.getStageLength(GuideType.MainLine);
	}

	get stage(): number {
		return this.data[GuideType.MainLine]?.stage ?? 0;
	}

	/** The step that comes next. */
	get next(): GuideTask | undefined {
		const { stage, step } = this.data[GuideType.MainLine] ?? { stage: 0, step: 0 };
		return this.tasks.getTask(GuideType.MainLine, stage, step);
	}

	/** Goes on behind a step that is done. */
	count({ row: { type, stage, step } }: GuideTask): void {
		const isStageDone = step + 1 >= this.tasks.getStepLength(type, stage);
		this.data[type] = isStageDone ? { stage: stage + 1, step: 0 } : { stage, step: step + 1 };
	}

	set(type: number, progress: GuideProgress): void {
		this.data[type] = progress;
	}

	finish(type: number): void {
		this.data[type] = { stage: this.tasks.getStageLength(type), step: 0 };
	}

	/** Back to the beginning of each stage, or beyond one that counts as done. */
	private rewind(): void {
		for (const type of this.tasks.types) {
			const { stage, step } = this.data[type]!;
			if (stage >= this.tasks.getStageLength(type)) continue;
			const isDone = this.tasks.getTask(type, stage, step)?.row.recoverStep === -1;
			this.data[type] = { stage: isDone ? stage + 1 : stage, step: 0 };
		}
	}

	/** The table may have become shorter since. */
	private fitToTable(type: number): void {
		const { stage, step } = this.data[type]!;
		if (stage >= this.tasks.getStageLength(type)) this.finish(type);
		else if (step >= this.tasks.getStepLength(type, stage)) this.data[type] = { stage: stage + 1, step: 0 };
	}
}
