import { ICONS } from "../../../../../../drawing/icons";
import { picture } from "../../../../../../drawing/picture";

/** Those of the small things that stand in the interface by themselves. */
const shown = ["coin", "gem", "sword", "shield", "helm", "bag", "flame"] as const;

export default Object.fromEntries(shown.map((name) => [name, picture(64, 64, `<g class="ink">${ICONS[name]}</g>`)]));
