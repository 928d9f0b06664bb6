/** Leads players through the first minutes, teaches each feature as it opens, and hints at what to do next. */
import "./focus/GuideOut";
import "./focus/GuideUnlock";
import "./hints/legionHints";
import "./overlay/GuideFinger";
import "./overlay/GuideMask";
import "./overlay/GuideTextDialog";
import "./overlay/GuideTextUI";
import "./overlay/GuideUI";

export { GuideTouch, pointAt } from "./actions/GuideTouch";
export { GuideMgr } from "./GuideMgr";
export { isGoalReached } from "./goals";
export { BossWeakGuide } from "./hints/BossWeakGuide";
export { ChildActiveWeakGuide } from "./hints/ChildActiveWeakGuide";
export { FirstLetterWeakGuide } from "./hints/FirstLetterWeakGuide";
export { TaskCompleteWeakGuide } from "./hints/TaskCompleteWeakGuide";
export { TaskWeakGuide } from "./hints/TaskWeakGuide";
export { MgrGuide } from "./MgrGuide";
