import { prefab } from "../../engine/prefab";
import { stretched } from "../kit";
import { HERO_CARD, heroCard } from "./heroCard";

const { width, height } = HERO_CARD;

export default prefab(
	"Game",
	"UI/UIPrefabs/HeroView/UIHeroListItem",
	heroCard("UIHeroListItem", [stretched("ring", "ring", { width: width + 12, height: height + 12, color: "#FFE45C" })]),
);
