import { Label, Sprite } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { FirstLetterWeakGuide } from "../../guide";
import { heading, type Place, picture, stretched } from "../../ui/kit";
import { homePicture } from "../homePicture";
import { UIUserInfo } from "./UIUserInfo";
import { UserBattleValue } from "./UserBattleValue";

/** Who leads, how far he is, and what he is worth in a fight. Its place is the portrait's middle. */
export function playerCard(name: string, place: Place): NodeSource {
	return node(
		name,
		{ ...place },
		[
			use(UIUserInfo, {
				portrait: at("./portrait", Sprite),
				nameLabel: at("./name", Label),
				levelLabel: at("./level/text", Label),
			}),
			use(UserBattleValue, { valueLabel: at("./worth/value", Label), toastPlace: at("./worth") }),
		],
		[
			picture("ground", "white", { color: "#9BDCFF" }),
			node("portrait", { width: 84, height: 84 }, [use(Sprite, { sizeMode: "custom" })]),
			picture("frame", "avatar"),
			stretched("level", "tag", { y: -44, width: 88, height: 32, color: "#F4609E" }, [
				homePicture("heroes", "hero", { x: -26, y: 2, scale: 0.42 }), // of all of them, not of the one in the picture
				heading("text", { x: 14, size: 22, box: [52, 28] }),
			]),
			// In one row with the money.
			stretched("worth", "pill", { x: 122, y: 16, width: 140, height: 42 }, [
				homePicture("sword", "worth", { x: -58, y: 1, scale: 0.7 }),
				heading("value", {
					x: 12,
					size: 25,
					color: "#FFD65C",
					box: [96, 32],
					components: [use(FirstLetterWeakGuide)],
				}),
			]),
			heading("name", { x: 58, y: -17, size: 25, align: "left" }),
		],
	);
}
