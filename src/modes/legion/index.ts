/** The Long Parade: a squad of heroes, a crowd that gives presents, and the ring that comes of them. */
import "./views/LogionSelectWeakGuide";
import "./views/UIAddedHeroListItem";
import "./views/UILegionAddHeroView";
import "./views/UILegionAddationInfo";
import "./views/UILegionEndView";
import "./views/UILegionProgressView";
import "./views/UILegionPropDetailView";
import "./views/UILegionPropItem";
import "./views/UILegionRing";
import "./views/UILegionRushLevelItem";
import "./views/UILegionRushRewardView";
import "./views/UILegionSelectProgressItem";
import "./views/UILegionSelectPropView";

export { BattleLegionRush } from "./BattleLegionRush";
export { MgrLegionRush } from "./MgrLegionRush";
