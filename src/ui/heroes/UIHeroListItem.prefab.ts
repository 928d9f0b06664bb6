import { prefab } from "../../engine/prefab";
import { CARD, stretched } from "../kit";
import { heroCard } from "./heroCard";

export default prefab(
	"Game",
	"UI/UIPrefabs/HeroView/UIHeroListItem",
	heroCard("UIHeroListItem", [
		stretched("ring", "ring", { width: CARD.width + 12, height: CARD.height + 12, color: "#FFE45C" }),
	]),
);
