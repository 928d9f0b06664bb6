import { UIPrefabs } from "../../core";
import { prefab, use } from "../../engine/prefab";
import { BtnShare } from "../../ui";
import { sideButton } from "./sideButton";

const { components = [], ...invite } = sideButton("btnInvite", { icon: "invite", lang: "hud_invite" });

/** Stands among the other buttons of the main screen where players can share the game. */
export default prefab("Game", UIPrefabs.InviteBtn.url, { ...invite, components: [...components, use(BtnShare)] });
