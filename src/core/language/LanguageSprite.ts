import { assets, Component, component, Sprite, SpriteFrame, services } from "../../engine";
import { LanguageData } from "./LanguageData";

/** Shows the picture of a language id on its node's sprite, and follows a change of language. */
@component("LanguageSprite")
export class LanguageSprite extends Component {
	/** Gives the node the size of the picture. */
	isRawSize = true;

	private _dataID = "";

	get dataID(): string {
		return this._dataID;
	}

	set dataID(id: string) {
		this._dataID = id;
		if (this.node) this.language();
	}

	override start(): void {
		this.language();
	}

	/** Shows the picture anew. */
	language(): void {
		const sprite = this.getComponent(Sprite);
		if (!sprite || !this.dataID) return;
		const path = `language/texture/${LanguageData.current}/${this.dataID}/spriteFrame`;
		const frame = assets.getBundle("resources")?.get(path, SpriteFrame);
		if (!frame) {
			services.log.error(`[LanguageSprite] 资源不存在 ${path}`);
			return;
		}
		sprite.spriteFrame = frame;
		if (this.isRawSize) this.node.setContentSize(frame.rawWidth, frame.rawHeight);
	}
}
