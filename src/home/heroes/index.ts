import "./TabPage";
import "./UIHeroEquipInfo";
import "./UIHeroPageView";
import "./UIHeroView";
