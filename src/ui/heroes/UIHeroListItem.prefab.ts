import { at, prefab, use } from "../../engine/prefab";
import { CARD, picture, stretched } from "../kit";
import { heroCardFields, heroCardOf } from "./heroCard";
import { UIHeroListItem } from "./UIHeroListItem";

const { width, height } = CARD;

export default prefab(
	"Game",
	"UI/UIPrefabs/HeroView/UIHeroListItem",
	heroCardOf("UIHeroListItem", use(UIHeroListItem, { ...heroCardFields, riseNode: at("./rise") }), {
		mark: [stretched("ring", "ring", { width: width + 12, height: height + 12, color: "#FFE45C" })],
		children: [picture("rise", "badge", { x: width / 2 - 4, y: height / 2 - 2, active: false })],
	}),
);
