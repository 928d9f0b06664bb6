import { picture } from "../../../../../drawing/picture";
import { large, star } from "../../../../../rigs/kit/shapes";

/** The island's new level stands on it. */
export default { "level-star": picture(160, 156, `<g class="ink">${large("#FFC62E", star(80, 84, 74, 40))}</g>`) };
