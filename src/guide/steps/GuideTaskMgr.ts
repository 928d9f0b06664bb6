/*
 * Files each guide row as a GuideTask under type, stage and step; lookups of empty slots give
 * undefined, an empty list or 0.
 */
import type { IGuide } from "../../tables";
import { GuideTask } from "./GuideTask";

/** All steps by their family, stage and place in the stage. */
export class GuideTaskMgr {
	private readonly tasks: GuideTask[][][] = [];

	/** The families that have steps. */
	get types(): number[] {
		return Object.keys(this.tasks).map(Number);
	}

	addTask(type: number, stage: number, step: number, row: IGuide): void {
		const stages = (this.tasks[type] ??= []);
		// A second row for the same slot replaces the first.
		(stages[stage] ??= [])[step] = new GuideTask(row);
	}

	getTask(type: number, stage: number, step: number): GuideTask | undefined {
		return this.tasks[type]?.[stage]?.[step];
	}

	getStage(type: number, stage: number): readonly GuideTask[] {
		return this.tasks[type]?.[stage] ?? [];
	}

	getStageLength(type: number): number {
		// The highest stage plus one, gaps included: stages 0 and 2 give 3.
		return this.tasks[type]?.length ?? 0;
	}

	getStepLength(type: number, stage: number): number {
		return this.getStage(type, stage).length;
	}
}
