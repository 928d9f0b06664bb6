/*
 * Puts the game into a parade with a squad and some gifts already taken, so that views have
 * something to show. It changes the real player data and the manager's state.
 */
import { BattleWorld } from "../../../battle";
import { GAME_LEVEL_TYPE, LegionUpType, PROP_TYPE } from "../../../core";
import { HeroData } from "../../../player";
import { neighbours } from "../../neighbours";
import { MgrLegionRush } from "../MgrLegionRush";

/** A parade on its way, for pictures of its views. Answers its ring. */
export function sampleRun(): number {
	BattleWorld.Instance.getBattleCtrl(GAME_LEVEL_TYPE.LegionRush)!.enter();
	// Unlocks only heroes still lacking, before two of them join the squad; the third stays
	// outside it.
	for (const id of [41102, 42101, 43101]) if (!HeroData.Instance.getData(id)) HeroData.Instance.unlock(id);
	HeroData.Instance.battleMembers = [41102, 42101];
	const legion = MgrLegionRush.Instance;
	legion.exit();
	const offer = { id: 1, enemy: [], isPowerEnemy: false };
	const { ATK, HP, CriticalHitChance, SkillCd, HeroExpAdd } = PROP_TYPE;
	for (const propId of [ATK, HP, SkillCd]) {
		legion.makeRing({ ...offer, propId, upType: LegionUpType.Plimber, upNumValue: 15 }, 3);
	}
	for (const propId of [CriticalHitChance, HeroExpAdd]) {
		legion.makeRing({ ...offer, propId, upType: LegionUpType.Ring, upNumValue: 4 }, 3);
	}
	// Not null, since the calls above have made a ring.
	return neighbours.rings.getLastRingData()!.id;
}
