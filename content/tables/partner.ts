import type { PartnerRow, Tables } from "../../src/tables";
import { nameId, type PartnerEntry, partners, shotOf } from "../world";
import { planFor, rounded } from "./curves/curve";

/** What a partner of each quality deals in a second at level 1, in percent of the hero's attack. */
const strength = [15, 20, 27, 37, 52, 75, 110];
/** Each further level adds this share of level 1. */
const growth = 0.08;

/** Attacks per second. The slow ones hit accordingly harder, which counts against bosses' patience and wastes on crumbs. */
const paces: Readonly<Record<string, number>> = {
	badger: 0.8,
	sparrow: 1.6,
	stub: 1,
	mage: 0.9,
	hedgehog: 1.2,
	frog: 1.1,
	rabbit: 1.8,
	snail: 0.4,
	baker: 1,
	owl: 0.8,
	fox: 1.3,
	mole: 0.9,
	stag: 0.7,
	jelly: 1.2,
	tinker: 1.4,
	bear: 0.6,
	heron: 1.1,
	golem: 0.5,
	dragonfly: 2,
	salamander: 0.9,
	moonhare: 1.5,
};

function row(partner: PartnerEntry, place: number): PartnerRow {
	const aspd = planFor(paces, partner);
	const atk = strength[partner.quality - 1] / aspd;
	return {
		id: partner.id,
		quality: partner.quality,
		rate: 5 - (place % 3),
		atk: rounded(atk, 2),
		atkUP: rounded(atk * growth, 2),
		aspd,
		flg: partner.tags,
		viewUrl: `Partner/Prefabs/${partner.key}`,
		bulletId: shotOf(partner),
		icon: nameId("partner", partner),
		name: nameId("partner", partner),
	};
}

export default Object.fromEntries(
	partners.map((partner, place) => [partner.id, row(partner, place)]),
) satisfies Tables["partner"];
