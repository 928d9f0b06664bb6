import { ASSET_TYPE, GameConst, SUMMON_TYPE, UNLOCKSYS_ID } from "../../../src/core";
import { MgrToy } from "../../../src/heroes";
import { UserData } from "../../../src/player";
import { MgrSummon } from "../../../src/store";
import { amountOf, isOpen, repeat, VISIT } from "./habit";

/** What the lesson about toys gives. Nobody is taught here, so it comes with the first look. */
const lessonGifts: readonly (readonly [item: ASSET_TYPE, count: number])[] = [
	[ASSET_TYPE.ToyCoin, 100],
	[ASSET_TYPE.ToyChip, 100],
];

export function drawToys(): number {
	if (!isOpen(UNLOCKSYS_ID.Toy)) return 0;
	if (MgrSummon.Instance.getLvData(SUMMON_TYPE.Toy).total === 0) {
		for (const [item, count] of lessonGifts) UserData.Instance.addItem(item, count);
	}
	const price = GameConst.SUMMON_TOY_PRICE_NORMAL;
	const draw = () =>
		amountOf(ASSET_TYPE.ToyCoin) >= price &&
		MgrToy.Instance.isCanSummonNewToys(1) &&
		MgrSummon.Instance.ToyCoinSummon(SUMMON_TYPE.Toy, price);
	return repeat(draw) > 0 ? 2 * VISIT : 0;
}

/** Merges what there is too much of, and gives the hero the best toy, all cogs with it. */
export function playWithToys(): number {
	const toys = MgrToy.Instance;
	if (!isOpen(UNLOCKSYS_ID.Toy) || toys.getToyCount() === 0) return 0;
	const merged = repeat(mergeSome);
	const [best] = byWorth();
	const isNew = best.toyId !== toys.getEquipToyId();
	if (isNew) toys.equipToy(best.toyId);
	const level = best.toyLevel;
	toys.maxStrengthenToy(best.toyId);
	return merged > 0 || isNew || best.toyLevel > level ? VISIT : 0;
}

/** The one that is raised most, then the best one. */
function byWorth() {
	return MgrToy.Instance.getAllToyData().toSorted((a, b) => b.toyLevel - a.toyLevel || b.quality - a.quality);
}

/** The best of some toys of a quality takes the others in. */
function mergeSome(): boolean {
	const toys = byWorth();
	for (const toy of toys.toSorted((a, b) => a.quality - b.quality)) {
		const needed = MgrToy.Instance.getToyCfg(toy.id)!.qualityUp;
		const alike = toys.filter(({ quality }) => quality === toy.quality).map(({ toyId }) => toyId);
		if (needed > 0 && alike.length >= needed) return MgrToy.Instance.merge(alike[0], alike.slice(1, needed));
	}
	return false;
}
