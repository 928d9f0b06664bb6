import { GuideType } from "../../core";
import { choice, key, language, list, number, optional, quoted, type RowOf, text, whole } from "../fields";

/** A step of the tutorial. */
export const guideRow = {
	id: key,
	/** 1 darkens all but the target. */
	isStrict: choice([0, 1]),
	type: choice(GuideType),
	/** A special step that must be complete before, 0 for none. */
	lockId: whole(),
	stage: whole(),
	step: whole(),
	/** When set at all, the bubble waits half a second. */
	findNodePosDelayTime: optional(number()),
	/** The steps that lead from the main screen to what this one is for. */
	doors: optional(list(whole())),
	/** 1: its place closes something. Who has closed that by himself goes on. */
	closes: optional(choice([0, 1])),
	/** Seconds of play before the step. */
	pause: optional(number()),
	/** Where a restart goes on: −1 counts the stage as done. */
	recoverStep: whole(-1),
	/** Text of the bubble; empty for none. */
	text: optional(language),
	/** Moves the bubble up. */
	textPos: optional(number(Number.NEGATIVE_INFINITY)),
	/** The node that the step lies above. */
	parentFullPath: text,
	/** Records {type, args} as JSON with single quotes. */
	command: quoted,
	verification: quoted,
	precondition: quoted,
	postCondition: quoted,
	conditions: quoted,
};
export type GuideRow = RowOf<typeof guideRow>;
/** What a step does or waits for. */
export interface GuideAction {
	readonly type: number;
	readonly args: readonly (number | string)[];
}
/** A step as the tutorial reads it. */
export interface IGuide {
	readonly id: number;
	readonly isStrict: boolean;
	readonly type: number;
	readonly lockId: number;
	readonly stage: number;
	readonly step: number;
	readonly findNodePosDelayTime: number | undefined;
	readonly doors?: readonly number[] | undefined;
	readonly closes?: number | undefined;
	readonly pause?: number | undefined;
	readonly recoverStep: number;
	readonly text: string;
	readonly parentFullPath: string;
	readonly command: GuideAction;
	readonly verification: GuideAction;
	readonly precondition: GuideAction;
	readonly postCondition: GuideAction;
	readonly conditions: readonly GuideAction[];
}

/** Pages that tell a story before or after a step. */
export const guideTextRow = { text: list(language) };
export type GuideTextRow = RowOf<typeof guideTextRow>;
