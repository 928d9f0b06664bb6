/*
 * Describes the card as a prefab source and wires its nodes, by paths from the outer node, to the
 * fields of `UIUnlockNews`. The picture lies beside the body, not in it, so that it stays visible
 * on its flight while the body fades out.
 */
import { Label, type Node, Sprite } from "../../engine";
import { at, frame, type NodeSource, node, use } from "../../engine/prefab";
import { heading, picture, stretched } from "../../ui/kit";
import { news } from "./news";
import { UIUnlockNews } from "./UIUnlockNews";

/** Above the fight, below the level's own banner. */
const HEIGHT = 150;

/** The card that tells of what has opened; `screen` is the path of the main screen. */
export function unlockNews(name: string, screen: Node): NodeSource {
	// Systems on the same menu page share a picture, so the set keeps one frame for each name.
	const pictures = [...new Set(news.map((one) => one.picture))];
	// The component sits on the outer node, which stays active; on the card, which starts
	// inactive, it would not load.
	return node(
		name,
		{ y: HEIGHT },
		[
			use(UIUnlockNews, {
				screen,
				card: at("./card"),
				body: at("./card/body"),
				rays: at("./card/body/rays"),
				icon: at("./card/icon", Sprite),
				nameLabel: at("./card/body/ribbon/name", Label),
				pictures: pictures.map((one) => frame(`UI/Images/Home/${one}`, "Game")),
			}),
		],
		[
			node(
				"card",
				{ active: false },
				[],
				[
					node(
						"body",
						{},
						[],
						[
							picture("rays", "rays", { y: 42, scale: 0.95, color: "#FFF3B8" }),
							picture("glow", "glow", { y: 42, scale: 1.1, color: "#FFFFFF" }),
							stretched("ribbon", "ribbon-gold", { width: 430, height: 88, y: -62 }, [
								heading("name", { size: 40, y: 5, box: [300, 56] }),
							]),
							heading("new", { lang: "system_new", size: 30, y: 122, color: "#FFE45C" }),
						],
					),
					node("icon", {}, [use(Sprite, { sizeMode: "raw" })]),
				],
			),
		],
	);
}
