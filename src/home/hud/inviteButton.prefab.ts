import { UIPrefabs } from "../../core";
import { prefab } from "../../engine/prefab";
import { sideButton } from "./sideButton";

/** Stands among the other buttons of the main screen where players can share the game. */
export default prefab("Game", UIPrefabs.InviteBtn.url, sideButton("btnInvite", { icon: "invite", lang: "hud_invite" }));
