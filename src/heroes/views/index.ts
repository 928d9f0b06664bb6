import "./UIBreakView";
import "./UIHeroPropTips";

export { UIHeroInfo } from "./UIHeroInfo";
export { UIHeroLevelProps } from "./UIHeroLevelProps";
export { UIHeroListView } from "./UIHeroListView";
export { UIHeroPropInfo } from "./UIHeroPropInfo";
export { UIHeroSkillInfo } from "./UIHeroSkillInfo";
export { UIHeroUnlock } from "./UIHeroUnlock";
