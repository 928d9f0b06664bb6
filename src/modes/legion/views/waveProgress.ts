/*
 * Builds the bar of a parade's waves with its numbers, the boss at the right end and a marker that
 * starts at wave 1. The filling lies in a mask, and both are anchored at their left edge, so a
 * narrower mask cuts the bar off from the right. Numbers and marker share `placeOfWave`, which
 * keeps them in line with the filling.
 */
import { Label, Mask, Skeleton, Sprite } from "../../../engine";
import { at, frame, type NodeSource, node, skeleton, use } from "../../../engine/prefab";
import { gamePicture, heading, kitFrame, picture, stretched } from "../../../ui/kit";
import { MARKED_WAVES, UILegionProgressView } from "./UILegionProgressView";

const WIDTH = 460;
const HEIGHT = 34;
/**
 * 10 less than the trough each way, which leaves a rim of 5 all around.
 */
const FILLING = { width: WIDTH - 10, height: 24 };
const WAVES = 15;

/**
 * Counts from the middle of the bar: wave 15 stands at 0.5 * 450 = 225, the right end, and wave 1
 * at -195.
 */
const placeOfWave = (wave: number) => (wave / WAVES - 0.5) * FILLING.width;

/** The bar of a parade's waves, 600 wide. */
export function waveProgress(name: string, y: number): NodeSource {
	return node(
		name,
		{ x: -32, y, width: 600, height: 90 },
		[
			use(UILegionProgressView, {
				mask: at("./mask"),
				bar: at("./mask/bar"),
				curNode: at("./marker"),
				numLabels: MARKED_WAVES.map((wave) => at(`./wave${wave}`, Label)),
				boss: at("./boss", Sprite),
				bossSpriteFrames: ["boss-waits", "boss-comes"].map((name) => frame(`UI/Images/LegionRush/${name}`)),
			}),
		],
		[
			stretched("trough", "bar", { width: WIDTH, height: HEIGHT }),
			node(
				"mask",
				{ x: -FILLING.width / 2, anchorX: 0, ...FILLING },
				[use(Mask)],
				[
					node("bar", { ...FILLING, anchorX: 0 }, [
						use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("bar-yellow") }),
					]),
				],
			),
			...MARKED_WAVES.map((wave) =>
				heading(`wave${wave}`, { text: String(wave), size: 25, x: placeOfWave(wave), y: -38 }),
			),
			gamePicture("boss", "UI/Images/LegionRush/boss-waits", { x: WIDTH / 2 + 60, y: 2 }),
			node(
				"marker",
				{ x: placeOfWave(1) },
				[],
				[
					node("ani", { y: 4 }, [use(Skeleton, { skeletonData: skeleton("Spines/Effects/parade_march") })]),
					picture("flame", "bar-flame", { y: 10, scale: 0.86 }),
				],
			),
		],
	);
}
