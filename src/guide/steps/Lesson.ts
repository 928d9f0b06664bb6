import type { GuideTask } from "./GuideTask";

/** A way from the main screen to something that the player shall do. */
export interface Walk {
	readonly doors: readonly GuideTask[];
	/** What he does behind them; null where a lesson begins with something that he has won. */
	readonly goal: GuideTask | null;
	/** These put away what it has brought. */
	readonly exits: readonly GuideTask[];
}

/** All about one feature: the steps of one hundred. */
export class Lesson {
	readonly walks: readonly Walk[];
	readonly ids: readonly number[];
	/** What the player does behind the doors of all walks. */
	readonly goals: readonly GuideTask[];

	constructor(readonly steps: readonly GuideTask[]) {
		const walks: (Walk & { exits: GuideTask[] })[] = [];
		for (const step of steps) {
			const { doors, closes } = step.row;
			if (doors) walks.push({ doors: steps.filter(({ id }) => doors.includes(id)), goal: step, exits: [] });
			else if (closes && walks.length > 0) walks.at(-1)!.exits.push(step);
			else if (closes) walks.push({ doors: [], goal: null, exits: [step] });
		}
		this.walks = walks;
		this.ids = steps.map(({ id }) => id);
		this.goals = walks.flatMap(({ goal }) => goal ?? []);
	}

	/** What to say at a step of a walk: a door that led somewhere else before tells what it opens for now. */
	wordsAt(step: GuideTask, walk: Walk): string {
		const earlier = this.walks.slice(0, this.walks.indexOf(walk)).flatMap(({ doors }) => doors);
		if (!earlier.includes(step)) return step.row.text;
		if (step !== walk.doors[0]) return "";
		const own = [...walk.doors, ...(walk.goal ? [walk.goal] : [])].filter((other) => !earlier.includes(other));
		return own.find(({ row }) => row.text)?.row.text ?? "";
	}
}
