/*
 * Opens no view, but changes the player's state: riches and cards first, then stats, equipped
 * cards and unlocked systems. The cards must be granted before the loop that equips them.
 */
import { MgrPartner, MgrSkill } from "../cards";
import { grantSampleCards } from "../cards/sampleCards";
import { PROP_TYPE, UNLOCKSYS_ID } from "../core";
import { globalEvents } from "../engine";
import { UnlockCtrl, UserProp } from "../player";
import { enrichSamplePlayer } from "../player/samplePlayer";
import { SysUnlockCfg } from "../tables";

const { ATK, HP, HPRecovery, ASPD } = PROP_TYPE;

/** The main screen as it is after some weeks. */
export function open(): void {
	enrichSamplePlayer();
	grantSampleCards();
	// The levels passed fall by 9 from stat to stat: 128, 119, 110, 101.
	for (const [index, type] of [ATK, HP, HPRecovery, ASPD].entries()) UserProp.Instance.levelUp(type, 128 - 9 * index);
	for (const cards of [MgrPartner.Instance, MgrSkill.Instance]) {
		// Ends when no place is free, so there must be enough idle cards to fill them all.
		while (cards.freePlaces > 0) cards.equip(cards.findEmptySolt(), cards.getBestIdleId());
	}
	// its popup would cover the screen
	const systems = SysUnlockCfg.Instance.getAllType().filter((system) => system !== UNLOCKSYS_ID.Sign);
	for (const system of systems) {
		globalEvents.emit(UnlockCtrl.Instance.getMsgByType(system), system);
	}
}
