import constants from "../../content/tables/const";
import summonWidget from "../../content/tables/summonWidget";
import { Utils } from "../../src/core";

interface SummonedCard {
	readonly id: number;
	readonly quality: number;
	/** Weight among the cards of its quality. */
	readonly rate: number;
}

/** Draws cards of one kind as a summon does: better ones the more were drawn. */
export class Summon {
	private drawn = 0;

	constructor(private readonly cards: readonly SummonedCard[]) {}

	/** Draws until so many cards have come in all. */
	drawUpTo(count: number): number[] {
		const found: number[] = [];
		for (; this.drawn < Math.floor(count); this.drawn++) {
			const quality = Utils.getRandIndex(summonWidget[this.level]) + 1;
			const card = Utils.getElementByWeight(
				this.cards.filter((one) => one.quality === quality),
				({ rate }) => rate,
			);
			if (card) found.push(card.id);
		}
		return found;
	}

	private get level(): number {
		let left = this.drawn;
		const finished = constants.SUMMON_LVUP_COUNTS.findIndex((draws) => (left -= draws) < 0);
		return 1 + (finished < 0 ? constants.SUMMON_LVUP_COUNTS.length : finished);
	}
}
