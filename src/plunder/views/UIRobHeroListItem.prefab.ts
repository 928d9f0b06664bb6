import { Label } from "../../engine";
import { at, prefab, use } from "../../engine/prefab";
import { heroCardFields, heroCardOf } from "../../ui/heroes/heroCard";
import { CARD, stretched } from "../../ui/kit";
import { homeFields, homeTag } from "./homeTag";
import { UIRobHeroListItem } from "./UIRobHeroListItem";

export default prefab(
	"Game",
	"UI/UIPrefabs/Rob/UIRobHeroListItem",
	heroCardOf(
		"UIRobHeroListItem",
		use(UIRobHeroListItem, { ...heroCardFields, ...homeFields("./home"), workplaceLabel: at("./inUse/text", Label) }),
		{
			mark: [stretched("ring", "ring", { width: CARD.width + 12, height: CARD.height + 12, color: "#FFE45C" })],
			inUse: "rob_at_work",
			children: [homeTag("home", { y: -124 })],
		},
	),
);
