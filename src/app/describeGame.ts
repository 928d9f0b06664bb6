/*
 * Gathers level, wealth, strength, equipment and version from the managers into one flat record
 * for reports. Coins go in the game's short notation, gems as they are stored.
 */
import { MgrGear, MgrPartner, MgrSkill } from "../cards";
import { AppConst, NumberPlus } from "../core";
import { MgrLevel } from "../modes";
import { SdkBridge } from "../platform";
import { HeroData, MgrUser, RelicData, UserData } from "../player";
import { MgrRing } from "../relics";
import { Mgrs } from "./Mgrs";

/** Where the player stands, as every report tells it. There is nothing to tell before the progress is loaded. */
export function describeGame(): Record<string, unknown> {
	// Covers both early cases, no `Mgrs` yet and one still loading. The managers below are asked
	// only after this, so a report sent during the start gets an empty record instead of
	// half-loaded values.
	if (!Mgrs.Instance?.isLoaded) return {};
	const user = MgrUser.Instance;
	return {
		Level_ID: MgrLevel.Instance.currNormalLevel,
		MaxLevel: MgrLevel.Instance.unlockLevel,
		GoldCoin: NumberPlus.format(UserData.Instance.coins),
		Gem: UserData.Instance.diams,
		Attack: user.calcAtk(),
		MaxHP: user.calcHp(),
		Sword: user.calcTotalAtk(),
		WearEquip: MgrGear.Instance.getCurEquipString(),
		WearSkill: MgrSkill.Instance.getCurEquipString(),
		WearPa: MgrPartner.Instance.getCurEquipString(),
		WearTe: RelicData.Instance.getCurEquipString(),
		WearRing: MgrRing.Instance.getCurEquipString(),
		WearHero: String(HeroData.Instance.battleId),
		GameVersion: AppConst.VERSION,
		AppId: SdkBridge.getGameInfo(),
	};
}
