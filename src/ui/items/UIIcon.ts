import { AssetMgr, BUNDLE_NAMES, IMAGE_ICON_PATH } from "../../core";
import { Component, component, type Size, Sprite } from "../../engine";

/** Shows a loaded picture as large as its longer side fits into the box that the node was made with. */
@component("UIIcon")
export class UIIcon extends Component {
	/** The path of the picture that is shown. */
	iconUrl = "";

	private name = "";
	private box: (Size & { readonly scale: number }) | null = null;

	/** The picture's name in the folder of all icons. */
	get icon(): string {
		return this.name;
	}

	set icon(name: string) {
		this.name = name;
		this.setIconUrl(name && `${IMAGE_ICON_PATH}/${name}`);
	}

	/** Shows a picture of another folder. */
	setIconUrl(path: string): void {
		if (path === this.iconUrl) return;
		this.iconUrl = path;
		this.show();
	}

	setEmpty(): void {
		this.icon = "";
	}

	private show(): void {
		const sprite = this.getComponent(Sprite)!;
		const { node } = this;
		if (!this.iconUrl) {
			sprite.spriteFrame = null;
			return;
		}
		this.box ??= { width: node.width, height: node.height, scale: node.scale };
		sprite.sizeMode = "raw";
		sprite.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, this.iconUrl);
		const fit = node.width > node.height ? this.box.width / node.width : this.box.height / node.height;
		node.scale = fit * this.box.scale;
	}
}
