/*
 * Converts the stored tutorial rows into steps with real booleans and parsed action records.
 * `loaded` converts them once, and `getCfg` hands out that list, while the inherited lookup still
 * gives the rows as stored.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { GuideAction, GuideRow, IGuide } from "./rows";

/** The steps of the tutorial. */
@Singleton
export class GuideCfg extends RowsCfg<GuideRow> {
	override readonly jsonFileName = "guide";

	private steps: readonly IGuide[] = [];

	static get Instance(): GuideCfg {
		return Singleton.get(GuideCfg);
	}

	override loaded(): void {
		this.steps = this.rows.map(readStep);
	}

	/** All steps in the order of their ids. */
	getCfg(): readonly IGuide[] {
		return this.steps;
	}
}

/**
 * `textPos` is taken out because a step does not carry it; it can be read from the stored row.
 */
function readStep({ textPos: _textPos, ...row }: GuideRow): IGuide {
	return {
		...row,
		isStrict: row.isStrict === 1,
		findNodePosDelayTime: row.findNodePosDelayTime,
		text: row.text ?? "",
		command: readQuoted(row.command),
		verification: readQuoted(row.verification),
		precondition: readQuoted(row.precondition),
		postCondition: readQuoted(row.postCondition),
		conditions: [readQuoted(row.conditions)],
	};
}

/** JSON with single quotes for double ones. */
function readQuoted(text: string): GuideAction {
	// Every single quote is replaced, so no value may contain an apostrophe.
	// "{'type':0,'args':[1]}" gives type 0 with args [1]; text that is not valid JSON after that
	// throws and stops the loading.
	return JSON.parse(text.replaceAll("'", '"'));
}
