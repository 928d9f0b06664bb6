import { Language } from "../../core";
import { type Button, Component, component, type Label, type Node, Sprite, type SpriteFrame } from "../../engine";
import { AssetCfg, PlunderLevel } from "../../tables";
import { UIAssetInfo, type UIIcon } from "../../ui";
import { MgrRob } from "../MgrRob";

const CURRENT = "#7F1992";
const OTHER = "#714441";

/** A plunder level in the list of all. */
@component("UIRobExpRewardItem")
export class UIRobExpRewardItem extends Component {
	/** The edge of the row. */
	bg!: Sprite;
	face!: Sprite;
	/** The row's paper: of the current level, of those before it, of those to come. */
	faces: SpriteFrame[] = [];
	icon!: UIIcon;
	rewardBtn!: Button;
	/** Ticks off what the player has got. */
	gou!: Node;
	lvLabel!: Label;
	nameLabel!: Label;
	numLabel!: Label;
	lvBg!: Sprite;
	/** Of the current level, and of others. */
	lvBgFrames: SpriteFrame[] = [];

	id = -1;

	override onLoad(): void {
		this.rewardBtn.node.on("click", () => void UIAssetInfo.addPop(this.rewardId, this.rewardBtn.node, false), this);
	}

	init(level: number): void {
		this.id = level;
		const { robLevel } = MgrRob.Instance.getRobDataInfo();
		const isCurrent = level === robLevel;
		this.lvLabel.string = String(level);
		this.bg.node.color = isCurrent ? CURRENT : OTHER;
		this.face.spriteFrame = this.faces[isCurrent ? 0 : level < robLevel ? 1 : 2];
		this.lvBg.spriteFrame = this.lvBgFrames[isCurrent ? 0 : 1];
		this.gou.active = level <= robLevel;
		this.numLabel.string = `x${PlunderLevel.Instance.get(level)!.nums[0]}`;
		const { icon, name } = AssetCfg.Instance.get(this.rewardId)!;
		this.icon.icon = icon;
		this.nameLabel.string = Language.Instance.getLangByID(name);
		this.icon.getComponent(Sprite)!.setState(level <= robLevel ? "gray" : "normal");
	}

	private get rewardId(): number {
		return PlunderLevel.Instance.get(this.id)!.ids[0];
	}
}
