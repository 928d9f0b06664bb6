/** Prefabs name these components, so each of them has to be there. */
import "./DeepestInSight";
import "./MineAlchemyItem";
import "./MineDoorLock";
import "./UIMineAddBtn";
import "./UIMineDigCtrl";
import "./UIMineDigOptionBtn";
import "./UIMineItem";
import "./UIMineList";
import "./UIMineResearchComplete";
import "./UIMineResearchInfo";
import "./UIMineResearchItem";
import "./UIMineResearchUpgrading";
import "./UIMineResearchView";
import "./UIMineView";
import "./UIMineWall";
