import { Language } from "../../../core";
import { Component, component, instantiate, type Label, type Layout, type Node } from "../../../engine";
import { PropCfg, TraitCfg, TraitLevelCfg } from "../../../tables";
import { type UIGradeLabel, UIPool } from "../../../ui";

/** Rates are in millionths; this many of them are a percent. */
const PERCENT = 10_000;

/** A grade, and what it stands for. */
@component("UITraitRuleListItem")
export class UITraitRuleListItem extends Component {
	gradeLabel!: UIGradeLabel;
	descLabel!: Label;

	setGrade(grade: number): void {
		this.gradeLabel.setGrade(grade);
	}

	setDesc(text: string): void {
		this.descLabel.string = text;
	}
}

/** How likely each grade is, and every trait that there is. */
@component("UITraitRuleView")
export class UITraitRuleView extends UIPool {
	content!: Layout;
	/** The first heading, and the model of the others. */
	title!: Label;

	override onLoad(): void {
		const language = Language.Instance;
		this.title.string = language.getLangByID("Acquisition probability by grade");
		const grades = Object.values(TraitLevelCfg.Instance.getAll()).sort((a, b) => b.quality - a.quality);
		for (const { quality, rate } of grades) this.addLine(quality, `${(rate / PERCENT).toFixed(4)}%`);
		for (const type of TraitCfg.Instance.getAllProps().map(Number)) {
			this.addTitle(language.getLangByID(PropCfg.Instance.get(type)!.name));
			for (const id of [...TraitCfg.Instance.getPropCfgs(type)!].reverse()) {
				const { quality, propAdd } = TraitCfg.Instance.get(id)!;
				this.addLine(quality, PropCfg.Instance.getDesc(type, propAdd));
			}
		}
	}

	private addTitle(text: string): void {
		const title = instantiate(this.title.node);
		this.content.node.addChild(title);
		title.getComponent<Label>("Label")!.string = text;
	}

	private addLine(grade: number, text: string): void {
		const node: Node = this.get();
		this.content.node.addChild(node);
		const line = node.getComponent(UITraitRuleListItem)!;
		line.setGrade(grade);
		line.setDesc(text);
	}
}
