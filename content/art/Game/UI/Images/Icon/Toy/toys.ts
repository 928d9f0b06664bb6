import { drum, iconOf, sword } from "../../../../../../drawing/emblem";

export default {
	toy_wick: sword("#E8B980", "#C08A4C", "#F04A5C"),
	toy_nettle: iconOf("potted-plant", { with: "blossom" }),
	toy_tam: drum(),
	toy_thistle: iconOf("hedgehog"),
	toy_cooper: iconOf("oil-drum", { hue: 30, with: "wheel" }),
	toy_swan: iconOf("swan"),
	toy_belle: iconOf("musical-score", { with: "ballet-shoes" }),
	toy_pestle: iconOf("bubbles"),
	toy_stella: iconOf("wind-chime", { with: "star" }),
	toy_flint: iconOf("locomotive"),
	toy_puddle: iconOf("sailboat"),
	toy_lantern: iconOf("carousel-horse", { with: "shield" }),
	toy_wisp: iconOf("ghost"),
	toy_ember: iconOf("joker", { with: "crown" }),
	toy_luna: iconOf("kite"),
	toy_dawn: iconOf("yo-yo", { hue: 50, with: "sun" }),
};
