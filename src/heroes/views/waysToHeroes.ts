/*
 * Turns a hero's source into one action: opening the view that he comes from, or a toast that
 * explains it. Sources that the switch doesn't name do nothing.
 */
import { HeroSource, Language, MgrUi, UIPrefabs, UNLOCKSYS_ID } from "../../core";
import { UnlockCtrl } from "../../player";
import { HeroCfg, SysUnlockCfg } from "../../tables";
import { Toast } from "../../ui";
import { neighbours } from "../neighbours";

/** Leads the player to where a hero can be had, or says how he comes. */
export function showWayTo(heroId: number): void {
	const { unlockType, unlockCost } = HeroCfg.Instance.get(heroId)!;
	switch (unlockType) {
		case HeroSource.SevenDays:
			tell("Hero_Tips_SevenUnlock");
			break;
		case HeroSource.Pass:
			// For these heroes unlockCost is the id of a pass and no price. The view opens only
			// when the pass at hand has that id.
			if (neighbours.pass.passId === unlockCost) void MgrUi.Instance.openViewAsync(UIPrefabs.PassView);
			else tell("Hero_Unlock_Tip");
			break;
		case HeroSource.Alchemy:
			if (UnlockCtrl.Instance.isUnlock(UNLOCKSYS_ID.Alchemy))
				void MgrUi.Instance.openViewAsync(UIPrefabs.UIAlchemyView);
			else UnlockCtrl.Instance.showUnclockTips(SysUnlockCfg.Instance.getUnlockDataBySysType(UNLOCKSYS_ID.Alchemy)!);
	}
}

function tell(id: string): void {
	Toast.tip(Language.Instance.getLangByID(id));
}
