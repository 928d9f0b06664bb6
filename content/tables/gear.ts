import { GEAR_TYPE } from "../../src/core";
import type { GearRow, Tables } from "../../src/tables";
import { type GearEntry, gear, nameId } from "../world";
import { amount, through } from "./curves/curve";

/**
 * Percent that the worn piece adds at level 1, by its place in the chain of 21. A new quality opens with a leap, and a
 * well-kept piece of the quality before holds out against it for a while.
 */
const worn = through({ 1: 10, 4: 22, 7: 50, 10: 130, 13: 450, 16: 2000, 19: 9000, 21: 16000 });
/** Each further level adds this share of level 1. */
const growth = 0.12;
/** The later pieces of a quality are better and rarer. */
const rates = [5, 4, 3];

function row(piece: GearEntry, place: number): GearRow {
	const value = worn(place + 1);
	return {
		id: piece.id,
		type: piece.type === "weapon" ? GEAR_TYPE.WEAPON : GEAR_TYPE.ARMOR,
		quality: piece.quality,
		rate: rates[place % 3],
		equip: amount(value),
		equipUP: amount(value * growth),
		icon: nameId("gear", piece),
		name: nameId("gear", piece),
	};
}

const kinds = [gear.filter(({ type }) => type === "weapon"), gear.filter(({ type }) => type === "armor")];

export default Object.fromEntries(
	kinds.flatMap((pieces) => pieces.map((piece, place) => [piece.id, row(piece, place)])),
) satisfies Tables["gear"];
