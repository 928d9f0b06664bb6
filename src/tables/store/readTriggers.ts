/*
 * Splits condition text into number types and text values; a piece without "|" has an undefined
 * value.
 */
import { piecesOf } from "../reading";
import type { Trigger } from "./rows";

/** The conditions of a text like "7|701,1|30". */
export function readTriggers(text: string | undefined): Trigger[] {
	return piecesOf(text).map((piece) => {
		const [type, value] = piece.split("|");
		return { type: Number.parseInt(type, 10), value };
	});
}
