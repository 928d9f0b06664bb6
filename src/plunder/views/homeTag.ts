import { Language, ROB_BUILDTYPE } from "../../core";
import { Label, Sprite } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { UIIcon } from "../../ui";
import { heading, INK, type Place, stretched } from "../../ui/kit";

/** A hero who works where he feels at home, and numbers at their best. */
export const AT_HOME = "#FFF900";
export const ELSEWHERE = "#B1CAD4";
export const TOO_LITTLE = "#E91120";

/** Says to which kind of place something belongs: forest, waters, sky or mountain. */
export function showHome(type: number, color: string, icon: UIIcon, name?: Label): void {
	const home = ROB_BUILDTYPE[type];
	icon.icon = home;
	icon.node.color = color;
	if (name) name.string = Language.Instance.getLangByID(home);
}

/** The capsule for it. Its fields are `homeFields(path)`. */
export function homeTag(name: string, place: Place = {}, width = 146): NodeSource {
	return stretched(name, "tag", { ...place, width, height: 38, color: INK }, [
		node("icon", { x: 22 - width / 2, y: 1, width: 30, height: 30 }, [
			use(Sprite, { sizeMode: "custom" }),
			use(UIIcon),
		]),
		heading("name", { x: 16, size: 22, box: [width - 52, 30] }),
	]);
}

export const homeFields = (path: string) => ({
	typeIcon: at(`${path}/icon`, UIIcon),
	typeName: at(`${path}/name`, Label),
});
