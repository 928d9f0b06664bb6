/** The Summer Fair: the league, its boss and its windows. */
import "./BattleRankActivity";
import "./count";
import "./views/UIRankActView";
import "./views/UIRankEndView";
