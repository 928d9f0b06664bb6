/*
 * Shows the name, the picture and the new effect of a research level that has just been finished.
 * The id has to arrive through `reuse` before the node is enabled, because the texts are filled in
 * then. Pressing OK first has the manager complete the level and then closes the popup.
 */
import { Language } from "../../core";
import { type Button, Component, component, type Label, type Node } from "../../engine";
import { MineResearchCfg, PropCfg } from "../../tables";
import { turnForever, type UIIcon, ViewAnimCtrl } from "../../ui";
import { MgrMineResearch } from "../MgrMineResearch";

/** Presents the level that is done; it counts once the player has seen it. */
@component("UIMineResearchComplete")
export class UIMineResearchComplete extends Component {
	nameLabel!: Label;
	descLabel!: Label;
	icon!: UIIcon;
	btnOk!: Button;
	/** The light behind the picture. */
	skinNode!: Node;

	researchId = 0;

	override reuse(id: number): void {
		this.researchId = id;
	}

	override onLoad(): void {
		this.btnOk.node.on("click", this.onClickOk, this);
	}

	override onEnable(): void {
		turnForever(this.skinNode);
		const { name, icon, propType, value } = MineResearchCfg.Instance.get(this.researchId)!;
		const { level } = MgrMineResearch.Instance.getData(this.researchId);
		this.nameLabel.string = Language.Instance.getLangByID(name);
		this.icon.icon = icon;
		// The stored level is still the old one here, as `complete` runs only on the click: at
		// level 2 the text is that of `value[3]`.
		this.descLabel.string = PropCfg.Instance.getDesc(propType, value[level + 1]);
	}

	private onClickOk(): void {
		MgrMineResearch.Instance.complete();
		this.getComponent(ViewAnimCtrl)!.onClose();
	}
}
