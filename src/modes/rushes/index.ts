/** Fights against the clock, away from the campaign. */
import "./BattleBossRush";
import "./BattleCaveRush";
import "./BattleDwarvenKing";
import "./BattleGoldRush";
import "./views/UIBossRewardView";
import "./views/UIDwarvenKingRewardView";
