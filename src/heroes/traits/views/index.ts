import "./UITraitKindIcon";
import "./UITraitKindLevelList";
import "./UITraitResultList";
import "./UITraitRuleView";
import "./UITraitSetEffectView";
import "./UITraitView";
