/** Everything that shows relics, treasures and rings. */
import "./collectibles";
import "./relicCollection";
import "./treasureCollection";
import "./treasureRows";
import "./UIRelicDetailView";
import "./UIRelicFindResult";
import "./UIRelicPageView";
import "./UIRelicTypeItem";
import "./UIRingBreakView";
import "./UIRingDetailView";
import "./UIRingEquipInfo";
import "./UIRingInfo";
import "./UITeasureDetailView";
import "./UITeasureView";
