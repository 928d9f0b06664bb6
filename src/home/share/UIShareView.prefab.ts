/*
 * Lays out the invitation popup. The row "friends" is empty here: UIShareView fills it with copies
 * of the friend prefab, and its Layout spaces them 20 apart and fits its size to them, however
 * many the daily limit allows.
 */
import { UIPrefabs } from "../../core";
import { Button, Label, Layout } from "../../engine";
import { at, node, prefab, prefabRef, use } from "../../engine/prefab";
import { button, closingCross, popup, sentence } from "../../ui/kit";
import { FRIEND } from "./UIShareListItem.prefab";
import { UIShareView } from "./UIShareView";

const SIZE = { width: 640, height: 560 };
/**
 * Half of 560 is 280, so the friends stand at 18 and the button at -200.
 */
const TOP = SIZE.height / 2;

export default prefab(
	"Game",
	UIPrefabs.UIShareView.url,
	popup(
		"UIShareView",
		{ ...SIZE, title: "share_title", cross: closingCross("close") },
		[
			use(UIShareView, {
				friends: at("panel/friends"),
				friend: prefabRef(UIPrefabs.UIShareListItem.url, "Game"),
				leftLabel: at("panel/left", Label),
				btnInvite: at("panel/invite", Button),
			}),
		],
		[
			sentence("message", { lang: "share_message", y: TOP - 106, size: 28, wrap: SIZE.width - 90 }),
			node("friends", { y: TOP - 262, height: FRIEND.height }, [use(Layout, { spacingX: 20, resize: "container" })]),
			sentence("left", { y: TOP - 396, size: 26, box: [SIZE.width - 80, 38] }),
			button("invite", { lang: "share_invite", width: 320, y: 80 - TOP }),
		],
	),
);
