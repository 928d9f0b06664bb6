import {
	type ENHANCE_TYPE,
	type GEAR_TYPE,
	Language,
	type LevelChange,
	type Merge,
	MgrUi,
	UIPrefabs,
} from "../../core";
import type { Button } from "../../engine";
import { shutButton } from "../../ui";
import type { MgrCards } from "../MgrCards";

/** What the popups are opened with that tell what has become of cards. */
export interface CardResults<Result extends LevelChange | Merge> {
	readonly type: ENHANCE_TYPE;
	readonly results: readonly Result[];
}

/** Merges a card if it can be merged, and raises it otherwise. Answers the merge, if it brought anything. */
export function growCard(manager: MgrCards, id: number): Merge | null {
	if (manager.transNextEnable(id)) {
		const merge = manager.transNext(id);
		return merge && merge.id > 0 && merge.count > 0 ? merge : null;
	}
	if (manager.lvupEnable(id)) manager.lvup(id);
	return null;
}

/** Merges and raises all cards of a kind, and shows what came of it: merges first, since what they bring may rise at once. */
export function growAllCards(manager: MgrCards, type: ENHANCE_TYPE, gearType?: GEAR_TYPE): void {
	const merges = manager.transNextAll(gearType);
	if (merges.length > 0) queueMerges({ type, results: merges });
	const results = manager.lvupAll(gearType);
	if (results.length > 0) {
		const data: CardResults<LevelChange> = { type, results };
		MgrUi.Instance.showResult(UIPrefabs.EnhanceResult, { data });
	}
}

export function queueMerges(data: CardResults<Merge>): void {
	MgrUi.Instance.showResult(UIPrefabs.TransResult, { data });
}

function canGrowAny(manager: MgrCards, gearType?: GEAR_TYPE): boolean {
	return manager.lvupAllEnable(gearType) || manager.transNextAllEnable(gearType);
}

/** Greys the button for all cards while none can grow. */
export function offerGrowth(button: Button, manager: MgrCards, gearType?: GEAR_TYPE): void {
	shutButton(button, "dear", !canGrowAny(manager, gearType), Language.Instance.getLangByID("cards_short_all"));
}

/** What a card lacks that can't grow; one that is finished lacks nothing. */
export function copiesShort(manager: MgrCards, id: number): string {
	return manager.isFinished(id) ? "" : Language.Instance.getLangByID("cards_short");
}
