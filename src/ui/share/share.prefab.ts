/*
 * Builds the small blue share button and puts `BtnShare` on it, which `offerShare` looks up to
 * name the place.
 */
import { UIPrefabs } from "../../core";
import { prefab, use } from "../../engine/prefab";
import { button } from "../kit";
import { BtnShare } from "./BtnShare";

export default prefab(
	"Game",
	UIPrefabs.ShareBtn.url,
	button("btnShare", { lang: "share_button", color: "blue", size: "small", width: 230, components: [use(BtnShare)] }),
);
