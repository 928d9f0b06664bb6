/*
 * Builds a hero card from the common one and adds a home tag at its foot, plus the label in which
 * UIRobHeroListItem names the hero's workplace.
 */
import { Label } from "../../engine";
import { at, prefab, use } from "../../engine/prefab";
import { heroCardFields, heroCardOf } from "../../ui/heroes/heroCard";
import { homeFields, homeTag } from "./homeTag";
import { UIRobHeroListItem } from "./UIRobHeroListItem";

export default prefab(
	"Game",
	"UI/UIPrefabs/Rob/UIRobHeroListItem",
	heroCardOf(
		"UIRobHeroListItem",
		use(UIRobHeroListItem, { ...heroCardFields, ...homeFields("./home"), workplaceLabel: at("./inUse/text", Label) }),
		{
			inUse: "",
			children: [homeTag("home", { y: -124 })],
		},
	),
);
