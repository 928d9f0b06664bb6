import { ICONS } from "../../../../../../drawing/icons";
import { picture } from "../../../../../../drawing/picture";

export default Object.fromEntries(
	Object.entries(ICONS).map(([name, drawing]) => [name, picture(64, 64, `<g class="ink">${drawing}</g>`)]),
);
