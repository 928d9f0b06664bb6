import { iconOf } from "../../../../../drawing/emblem";

export default {
	heitie: iconOf("sports-medal", { hue: 190 }),
	qingtong: iconOf("3rd-place-medal"),
	baiyin: iconOf("2nd-place-medal"),
	huangjin: iconOf("1st-place-medal"),
	zuanshi: iconOf("gem-stone", { with: "wing" }),
};
