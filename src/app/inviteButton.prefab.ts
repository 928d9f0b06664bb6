import { UIPrefabs } from "../core";
import { node, prefab } from "../engine/prefab";

/** The button that invites friends is made at the start, but only hosts that the game isn't on would show it. */
export default prefab("Game", UIPrefabs.InviteBtn.url, node("btnInvite"));
