import { GameConst, QUALITY_COLOR, textOf } from "../../../core";
import { Component, component, type Label, type Node } from "../../../engine";
import { NONE } from "../../../player";
import { ToyCfg } from "../../../tables";
import { GAIN } from "../../../ui/kit/colors";
import { MgrToy } from "../MgrToy";
import type { ToyItem } from "./ToyItem";

/** No toy has this number: the icon then shows a row of the table. */
const PREVIEW = 0;

/** What a toy will be after the merge. */
@component("UIToyMergePreview")
export class UIToyMergePreview extends Component {
	targetToy!: ToyItem;
	toyTagNode!: Node;
	nameLabel!: Label;
	skillPropNameLabel!: Label;
	skillAddLabel!: Label;
	lvUpSkillAddLabel!: Label;
	maxLvLabel!: Label;
	lvUpMaxLvLabel!: Label;
	/** Says that the merge brings one more attribute out. */
	unlockPropNode!: Node;
	/** The preview, and what is said in its place. */
	emptyNode!: Node;
	emptyDescNode!: Node;

	/** −1 for none. */
	show(toyId: number): void {
		const id = MgrToy.Instance.getToyData(toyId)?.id ?? NONE;
		const nextId = id === NONE ? NONE : ToyCfg.Instance.getNextQulityToyCfgId(id);
		this.emptyNode.active = nextId !== NONE;
		this.emptyDescNode.active = nextId === NONE;
		if (nextId === NONE) return;
		const [now, next] = [id, nextId].map((row) => ToyCfg.Instance.get(row)!);
		const levels = (max: number) => textOf("level_num", { value: max });
		this.targetToy.init(PREVIEW, nextId);
		this.nameLabel.string = textOf(next.name);
		for (const node of [this.nameLabel.node, this.toyTagNode]) node.color = `#${QUALITY_COLOR[next.quality - 1]}`;
		this.skillPropNameLabel.node.color = GAIN;
		this.skillAddLabel.string = `${now.skillUp}%`;
		this.lvUpSkillAddLabel.string = `${next.skillUp}%`;
		this.maxLvLabel.string = levels(now.maxStrengLevel);
		this.lvUpMaxLvLabel.string = levels(next.maxStrengLevel);
		this.unlockPropNode.active = GameConst.TOY_PROP_UNLOCK_QUALITY.includes(next.quality);
	}
}
