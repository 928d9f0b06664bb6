import { MgrPartner, MgrSkill } from "../cards";
import { grantSampleCards } from "../cards/sampleCards";
import { GlobalEvent, PROP_TYPE, UNLOCKSYS_ID } from "../core";
import { director, globalEvents } from "../engine";
import { UnlockCtrl, UserProp } from "../player";
import { enrichSamplePlayer } from "../player/samplePlayer";
import { SysUnlockCfg } from "../tables";
import { UIUnlockNews } from "./unlocks/UIUnlockNews";

const { ATK, HP, HPRecovery, ASPD } = PROP_TYPE;

/** The main screen as it is after some weeks. */
export function open(): void {
	enrichSamplePlayer();
	grantSampleCards();
	for (const [index, type] of [ATK, HP, HPRecovery, ASPD].entries()) {
		UserProp.Instance.levelUp(type, 128 - 9 * index);
		globalEvents.emit(GlobalEvent.PropValueChange, type);
	}
	for (const cards of [MgrPartner.Instance, MgrSkill.Instance]) {
		while (cards.freePlaces > 0) cards.equip(cards.findEmptySolt(), cards.getBestIdleId());
	}
	const news = director.find("Canvas")!.getComponentInChildren(UIUnlockNews);
	if (news) globalEvents.targetOff(news); // the buttons shall show, not one card after another
	// its popup would cover the screen
	const systems = SysUnlockCfg.Instance.getAllType().filter((system) => system !== UNLOCKSYS_ID.Sign);
	for (const system of systems) {
		globalEvents.emit(UnlockCtrl.Instance.getMsgByType(system), system);
	}
}
