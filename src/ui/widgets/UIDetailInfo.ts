import { ITEM_TYPE, MgrUi, type PrefabEntry, UIPrefabs } from "../../core";
import { AssetCfg } from "../../tables";
import type { DetailData } from "./UIDetailView";

const popups: Readonly<Partial<Record<number, PrefabEntry>>> = {
	[ITEM_TYPE.Gear]: UIPrefabs.GearDetail,
	[ITEM_TYPE.Skill]: UIPrefabs.SkillDetail,
	[ITEM_TYPE.Partner]: UIPrefabs.PartnerDetail,
};

/** Explains a card wherever it is offered. Of other things there is no more to tell. */
export const UIDetailInfo = {
	showDetail(id: number): void {
		const entry = popups[AssetCfg.Instance.get(id)?.type ?? 0];
		const data: DetailData = { id, showBtn: false };
		if (entry) void MgrUi.Instance.openViewAsync(entry, { data });
	},
};
