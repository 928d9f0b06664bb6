import { AssetMgr, BUNDLE_NAMES, MAX_QUALITY, QUALITY_SPRITE_FRAME, QUALITY_SPRITE_PATH } from "../../core";
import { Component, component, type Sprite, type SpriteFrame } from "../../engine";
import { UIIcon } from "./UIIcon";

/** The base of everything that shows an item: an icon in the frame of its quality. */
@component("IUIItem")
export class IUIItem extends Component {
	qualitySprite: Sprite | null = null;
	/** The frames of qualities 1 to 7, where they are not the usual square ones. */
	qualityFrames: SpriteFrame[] = [];
	iconSprite: Sprite | null = null;

	/** The quality last shown, −1 for none. */
	quality = -1;
	/** What the prefab shows behind items that have no quality. */
	private plainFrame: SpriteFrame | null = null;

	setQuality(quality: number): void {
		if (quality === this.quality || !this.qualitySprite) return;
		if (this.quality < 1) this.plainFrame = this.qualitySprite.spriteFrame;
		this.quality = quality;
		this.qualitySprite.spriteFrame = quality < 1 ? this.plainFrame : this.frameOf(quality);
	}

	/** Shows an icon by its name. */
	setIcon(name: string): void {
		if (this.icon) this.icon.icon = name;
	}

	/** Shows a picture that lies outside the folder of icons. */
	setIconUrl(path: string): void {
		this.icon?.setIconUrl(path);
	}

	/** Takes the icon away; the frame stays. */
	setEmpty(): void {
		this.icon?.setEmpty();
	}

	/** Heroes have grades beyond the last quality. */
	private frameOf(quality: number): SpriteFrame | null {
		const known = Math.min(quality, MAX_QUALITY);
		const path = `${QUALITY_SPRITE_PATH}/${QUALITY_SPRITE_FRAME[known]}`;
		return this.qualityFrames[known - 1] ?? AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, path);
	}

	private get icon(): UIIcon | null {
		const node = this.iconSprite?.node;
		return node ? (node.getComponent(UIIcon) ?? node.addComponent(UIIcon)) : null;
	}
}
