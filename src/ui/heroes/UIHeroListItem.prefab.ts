/*
 * Builds the hero card for lists on `heroCardOf` and adds a badge at its top right corner, hidden
 * until `setReadyToRise` switches it on through `riseNode`.
 */
import { at, prefab, use } from "../../engine/prefab";
import { CARD, picture } from "../kit";
import { heroCardFields, heroCardOf } from "./heroCard";
import { UIHeroListItem } from "./UIHeroListItem";

const { width, height } = CARD;

export default prefab(
	"Game",
	"UI/UIPrefabs/HeroView/UIHeroListItem",
	heroCardOf("UIHeroListItem", use(UIHeroListItem, { ...heroCardFields, riseNode: at("./rise") }), {
		children: [picture("rise", "badge", { x: width / 2 - 4, y: height / 2 - 2, active: false })],
	}),
);
