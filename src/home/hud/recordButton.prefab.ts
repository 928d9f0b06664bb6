import { UIPrefabs } from "../../core";
import { Label } from "../../engine";
import { at, prefab, use } from "../../engine/prefab";
import { RecordButton } from "./RecordButton";
import { sideButton } from "./sideButton";

const { components = [], ...record } = sideButton("btnRecord", { icon: "record", lang: "hud_record" });

/** Stands among the other buttons of the main screen where the channel can film the game. */
export default prefab("Game", UIPrefabs.RecordBtn.url, {
	...record,
	components: [...components, use(RecordButton, { word: at("./word", Label) })],
});
