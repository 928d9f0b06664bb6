/*
 * Swaps the node's sprite for that of a kind, and hides the node for an empty slot.
 */
import { AssetMgr, BUNDLE_NAMES, IMAGE_ICON_PATH } from "../../../core";
import { Component, component, Sprite } from "../../../engine";

/** Shows what kind a trait is of. */
@component("UITraitKindIcon")
export class UITraitKindIcon extends Component {
	setKind(kind: number): void {
		// An earlier `setEmpty` may have hidden the node.
		this.node.active = true;
		const path = `${IMAGE_ICON_PATH}/trait_kind_${kind}`;
		this.getComponent(Sprite)!.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, path);
	}

	setEmpty(): void {
		this.node.active = false;
	}
}
