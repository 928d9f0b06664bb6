import { AssetPool, BUNDLE_NAMES, GamePrefabs } from "../../../core";
import type { Node, Vec2 } from "../../../engine";
import { battlefield, EFFECT_LAYER } from "../battlefield";
import { HurtView } from "../views/HurtView";

interface EffectLook {
	readonly angle?: number;
	readonly scale?: number;
	readonly onEnd?: () => void;
}

/**
 * Shows a clip of the battle's effects once, at a point of the world. Answers its node when it shows. Nothing in a fight may
 * rest on that: it depends on how fast pictures load.
 */
export async function showEffect(clip: string, place: Vec2, look: EffectLook = {}): Promise<Node | null> {
	const layer = battlefield.current?.getLayer(EFFECT_LAYER);
	if (!layer) return null;
	const { x, y } = layer.convertToNodeSpaceAR(place);
	const node = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, GamePrefabs.Hurt.url);
	if (!layer.isValid) {
		AssetPool.Instance.put(node);
		return null;
	}
	node.setPosition(x, y);
	node.angle = look.angle ?? 0;
	node.scale = look.scale ?? 1;
	layer.addChild(node);
	node.getComponent(HurtView)?.play(clip, () => {
		AssetPool.Instance.put(node);
		look.onEnd?.();
	});
	return node;
}
