import { GuideExtraType } from "../../core";
import type { GuideAction, IGuide } from "../../tables";
import { GuideConditionFactroy } from "./conditions";

/** A step of the guide while the game runs. */
export class GuideTask {
	command: GuideAction;
	verification: GuideAction;
	/** What the bubble says; empty for none. */
	text: string;
	private extraConditions: readonly GuideAction[] = [];

	/** `row` tells the rest. */
	constructor(readonly row: IGuide) {
		this.command = row.command;
		this.verification = row.verification;
		this.text = row.text;
	}

	get id(): number {
		return this.row.id;
	}

	get type(): number {
		return this.row.type;
	}

	/** The story told before the step; 0 for none. */
	get pagesBefore(): number {
		return pagesOf(this.row.precondition);
	}

	/** The story told after it; 0 for none. */
	get pagesAfter(): number {
		return pagesOf(this.row.postCondition);
	}

	/** The steps that lead back to where this one is done. */
	get wayBack(): readonly number[] {
		const { type, args } = this.row.precondition;
		const ids = args.map(Number);
		return type === GuideExtraType.Steps && ids[0] !== -1 ? ids : [];
	}

	/** Whether the step may start now. */
	isTrigger(): boolean {
		return [...this.row.conditions, ...this.extraConditions].every(
			({ type, args }) => GuideConditionFactroy.create(type, args)?.isSuccess() ?? false,
		);
	}

	setVerification(type: number, args: GuideAction["args"]): void {
		this.verification = { type, args };
	}

	setCommand(type: number, args: GuideAction["args"]): void {
		this.command = { type, args };
	}

	setExtraConditions(conditions: readonly GuideAction[]): void {
		this.extraConditions = conditions;
	}
}

function pagesOf({ type, args }: GuideAction): number {
	const page = Number(args[0] ?? -1);
	return type === GuideExtraType.Pages && page !== -1 ? page : 0;
}
