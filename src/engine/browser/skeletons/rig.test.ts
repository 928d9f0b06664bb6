import { expect, test, vi } from "vitest";
import { Texture } from "../../assets/asset";
import { SkeletonData } from "../../assets/skeleton-data";
import { Picture } from "../../visuals/picture";
import type { Rig } from "../../visuals/skeleton";

// The skeletons' package asks for these of a browser when it is loaded.
vi.stubGlobal("navigator", { userAgent: "" });
vi.stubGlobal("requestAnimationFrame", () => 0);
const { makeRig } = await import("./rig");

const FRAMES = 30;
const SIZE = 10;

/** A spark that flies to the right, or fades where it is. */
function spark(): SkeletonData {
	const armature = {
		name: "spark",
		frameRate: FRAMES,
		bone: [{ name: "spark" }],
		slot: [{ name: "spark", parent: "spark" }],
		skin: [{ slot: [{ name: "spark", display: [{ name: "spark" }] }] }],
		animation: [
			{
				name: "fly",
				duration: FRAMES,
				bone: [{ name: "spark", translateFrame: [{ duration: FRAMES, tweenEasing: 0 }, { x: 100 }] }],
			},
			{
				name: "fade",
				duration: FRAMES,
				slot: [{ name: "spark", colorFrame: [{ duration: FRAMES, tweenEasing: 0 }, { value: { aM: 0 } }] }],
			},
		],
	};
	const atlas = { name: "spark", SubTexture: [{ name: "spark", x: 0, y: 0, width: SIZE, height: SIZE }] };
	const json = { version: "5.5", compatibleVersion: "5.5", frameRate: FRAMES, name: "spark", armature: [armature] };
	return new SkeletonData(json, [{ atlas, page: new Texture("", SIZE, SIZE) }]);
}

/** How far it has flown, and how much of it is left, both in hundredths. */
function look(rig: Rig | null, clip: string, time: number): [way: number, opacity: number] {
	const picture = new Picture();
	rig!.draw(picture, clip, time);
	const { corners, colors, hasColors } = picture.lists[0]!;
	return [Math.round(corners[0]! + SIZE / 2), hasColors ? Math.round((colors![0]! >>> 24) / 2.55) : 100];
}

test("figures of one kind are each at their own moment of their own clip", () => {
	const data = spark();
	const [ahead, behind] = [makeRig(data), makeRig(data)];
	expect(look(ahead, "fly", 0.6)).toEqual([60, 100]);
	expect(look(behind, "fly", 0.2)).toEqual([20, 100]);
	expect(look(ahead, "fade", 0.8)).toEqual([0, 20]);
	expect(look(behind, "fade", 0.4)).toEqual([0, 60]);
	expect(look(ahead, "fly", 0.6)).toEqual([60, 100]);
});
