import { ASSET_TYPE } from "../../../core";
import type { Node } from "../../../engine";
import { UserData } from "../../../player";
import { MgrMastery } from "../MgrMastery";

/** A tree of which a player has learnt a third. */
export function fill(page: Node): void {
	const mastery = MgrMastery.Instance;
	UserData.Instance.addItem(ASSET_TYPE.Sp, 60);
	for (const id of mastery.getAllDatas().keys()) while (mastery.lvup(id));
	UserData.Instance.addItem(ASSET_TYPE.Sp, 8);
	page.active = false;
	page.active = true;
}
