/*
 * Builds one prefab for each picture that the bullet table names: an outer node with the Bullet,
 * and a child that shows the picture.
 */
import { bullets } from "../../../../content/world/bullets";
import { FrameClips, Sprite } from "../../../engine";
import { type ComponentSource, frame, type NodeSource, node, prefab, use } from "../../../engine/prefab";
import { Bullet } from "./Bullet";

/** Thrown things that turn over as they fly, and how many seconds one turn takes. */
const turning: Readonly<Record<string, number>> = {
	drumstick: 0.3,
	hatchet: 0.4,
	flask: 0.7,
	star: 0.6,
	moondisk: 0.35,
	acorn: 0.5,
	pebble: 0.4,
	boomerang: 0.3,
	bun: 0.9,
	candle: 0.6,
	darkstar: 0.6,
};

function spin(seconds: number): ComponentSource {
	const keys: [number, number][] = [
		[0, 0],
		[seconds, -360],
	];
	return use(FrameClips, {
		clips: [{ duration: seconds, loop: true, tracks: [{ property: "angle", keys }] }],
		playOnLoad: true,
	});
}

function bulletNode(picture: string): NodeSource {
	const looks = [use(Sprite, { sizeMode: "raw", spriteFrame: frame(`Bullets/${picture}`) })];
	if (turning[picture]) looks.push(spin(turning[picture]));
	// The spin belongs to the child, because tracks set the angle of the outer node and the two
	// would overwrite each other.
	return node(picture, {}, [use(Bullet)], [node("picture", {}, looks)]);
}

/**
 * Bullets may share a picture; the set keeps its prefab from being made twice.
 */
const pictures = new Set(bullets.map(({ picture }) => picture));

export default [...pictures].map((picture) => prefab("Game", `Bullets/Prefabs/${picture}`, bulletNode(picture)));
