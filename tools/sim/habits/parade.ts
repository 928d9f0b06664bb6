/*
 * Enters the daily rush and keeps it going from wave to wave. Joining picks the squad and enters
 * the level; after that the gift habit has to be called again and again, and answers 0 until the
 * fight stands between two waves. Then it chooses an offer, stores it and starts the next wave.
 */
import { BATTLE_STATUS, BattleWorld } from "../../../src/battle";
import { GAME_LEVEL_TYPE, LegionUpType, PROP_TYPE, UNLOCKSYS_ID } from "../../../src/core";
import { BattleLegionRush, MgrLegionRush, MgrLevel } from "../../../src/modes";
import { HeroData, MAX_MEMBER_COUNT } from "../../../src/player";
import { MgrRing } from "../../../src/relics";
import { LegionRandCfg, LegionWaveCfg } from "../../../src/tables";
import { isFreeToGo, keysOf } from "./dungeons";
import { type Habit, isOpen, TAP, VISIT } from "./habit";

const { LegionRush } = GAME_LEVEL_TYPE;
/** Kind of a wave that lords lead. */
const STRONG = 2;
/** A better ring, then a stronger one, then whatever helps the squad. */
const wishes: readonly PROP_TYPE[] = [PROP_TYPE.NONE, PROP_TYPE.ATK, PROP_TYPE.BossDamageAmount, PROP_TYPE.HP];

/** Sets off with everybody, once a day. */
export async function joinParade(): Promise<number> {
	if (!isOpen(UNLOCKSYS_ID.HeroRush) || !isFreeToGo() || keysOf(LegionRush) === 0) return 0;
	if (MgrRing.Instance.isRingFull()) return 0;
	const { battleId } = HeroData.Instance;
	const others = [...HeroData.Instance.getAllDatas().values()].filter(({ id }) => id !== battleId);
	// The squad is set before the level is entered, highest levels first and without the leader,
	// who is counted separately later.
	HeroData.Instance.battleMembers = others
		.toSorted((a, b) => b.level - a.level)
		.slice(0, MAX_MEMBER_COUNT)
		.map(({ id }) => id);
	return (await MgrLevel.Instance.enterBossLevel(LegionRush)) ? VISIT : 0;
}

/** Takes a gift of the crowd whenever the parade waits for it. */
export function takingGifts(): Habit {
	return () => {
		const { currBattleCtrl, battleStatus, hero } = BattleWorld.Instance;
		const isOnTheWay = currBattleCtrl instanceof BattleLegionRush && battleStatus === BATTLE_STATUS.Battle;
		const { isWaveOn, cheer } = MgrLegionRush.Instance.run;
		if (!isOnTheWay || isWaveOn || cheer > 0 || !hero.isAlive()) return 0;
		takeGift(currBattleCtrl.currWave + 1);
		return 2 * TAP;
	};
}

function takeGift(wave: number): void {
	const legion = MgrLegionRush.Instance;
	const isStrong = LegionWaveCfg.Instance.get(wave)!.waveType === STRONG;
	const difficulty = MgrLevel.Instance.getCurDifficulty(LegionRush);
	const { ids } = legion.getRandomProps(wave, -1);
	const offers = ids.map((id) => LegionRandCfg.Instance.randData(difficulty, id, isStrong));
	// The order of the wishes decides, not that of the offers: with HP offered before ATK, ATK is
	// taken. Wishes that nobody offers drop out, and the first offer stands in when none matches.
	const waveData = wishes.flatMap((wish) => offers.find(({ propId }) => propId === wish) ?? [])[0] ?? offers[0];
	// Only the first wave gets a head count, the leader included: 4 members make 5.
	const heroNum = wave === 1 ? HeroData.Instance.battleMembers.length + 1 : undefined;
	if (waveData.upType === LegionUpType.Plimber) legion.makeRing(waveData, heroNum ?? 0);
	// Stored before the battle starts, so that the wave begins with this choice in place.
	legion.setCurWaveData({ waveData, heroNum });
	void BattleLegionRush.Instance.enterBattle();
}
