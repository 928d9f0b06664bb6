import { Label, Skeleton } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { UIHeroInfo } from "../../heroes";
import { figure, gradeLetter } from "../../heroes/kit/heroParts";
import { UIGradeLabel } from "../../ui";
import { heading, INK, picture, stretched } from "../../ui/kit";

const ZOOM = 0.72;

/** A hero in the round of those who can be made; his feet stand on 0,0. */
export default prefab(
	"Game",
	"UI/UIPrefabs/Alchemy/UIAlchemyHero",
	node(
		"UIAlchemyHero",
		{ width: 196, height: 230, anchorY: 0 },
		[
			use(UIHeroInfo, {
				nameLabel: at("name", Label),
				lvLabel: at("level", Label),
				spAnim: at("figure", Skeleton),
				gradeSprite: at("grade", UIGradeLabel),
			}),
		],
		[
			picture("shadow", "shadow", { scale: ZOOM }),
			figure("figure", { scale: ZOOM }),
			stretched("plate", "tag", { y: -26, width: 132, height: 38, color: INK, opacity: 190 }),
			gradeLetter("grade", 30, { x: -38, y: -26 }),
			// the one in front is named in large letters below
			heading("name", { active: false }),
			heading("level", { x: 14, y: -27, size: 22, color: "#D9CCF5" }),
		],
	),
);
