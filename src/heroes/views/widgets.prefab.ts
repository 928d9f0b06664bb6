/*
 * Lays out two small prefabs that other views fill: the icon of a hero's bonus with its level and
 * breaks, and a line with a property's name and value. The paths given to at() must match the
 * names of the child nodes, or the components lose their parts.
 */
import { Label, Sprite } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { UIIcon } from "../../ui";
import { MUTED, row, sentence } from "../../ui/kit";
import { PROP_ICON, PROP_ICON_SIZE, PROP_LINE, pressed, propIconParts } from "../kit/heroParts";
import { UIHeroLevelPropIcon } from "./UIHeroLevelPropIcon";
import { UIHeroPropListItem } from "./UIHeroPropInfo";

/**
 * Half the width is 169, so the name starts at -151 and the value ends at 151, both 18 inside the
 * line's edges.
 */
const LINE = { width: 338, height: 56 };

export default [
	prefab(
		"Game",
		PROP_ICON,
		node(
			"UIHeroLevelPropIcon",
			{ width: PROP_ICON_SIZE, height: PROP_ICON_SIZE },
			[
				...pressed,
				use(UIHeroLevelPropIcon, {
					iconSprite: at("icon", UIIcon),
					lvLabel: at("level/text", Label),
					breakNode: at("breaks"),
					breakLabel: at("breaks/count", Label),
					bgSprite: at("bg", Sprite),
				}),
			],
			propIconParts(),
		),
	),
	prefab(
		"Game",
		PROP_LINE,
		row(
			"UIHeroPropListItem",
			{
				...LINE,
				components: [use(UIHeroPropListItem, { propNameLabel: at("name", Label), propValue: at("value", Label) })],
			},
			[
				sentence("name", { x: 18 - LINE.width / 2, y: 3, size: 24, align: "left", color: MUTED, box: [180, 36] }),
				sentence("value", { x: LINE.width / 2 - 18, y: 3, size: 27, align: "right", box: [126, 38] }),
			],
		),
	),
];
