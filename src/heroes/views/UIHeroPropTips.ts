import { MENU_HEIGHT } from "../../battle/world/measures";
import { COLOR_GRAY, COLOR_GREEN, COLOR_WHITE, Language, type PROP_TYPE } from "../../core";
import { component, type Label, type Node, view } from "../../engine";
import { PropCfg } from "../../tables";
import { UIInfoPop } from "../../ui";
import { MgrHero } from "../MgrHero";

const NOTE = "#E09F03";
/** How far the bubbles stand out over both ends of the strip. */
const OUT = 10;
/** What the bubbles take below the strip. */
const ROOM = 140;

interface Tip {
	/** The icon that is explained. */
	readonly target: Node;
}

interface PropTip extends Tip {
	readonly level: number;
	readonly prop: PROP_TYPE;
	readonly value: number | string;
	readonly unlocked: boolean;
}

interface BreakTip extends Tip {
	readonly breakLevel: number;
	/** Percent that the breaks of this hero give. */
	readonly value: number;
	/** The same of all heroes. */
	readonly totoalValue: number;
}

/** A bubble beside a strip of icons and as large, above it where the menu would be in the way; its arrow points at the one that it explains. */
abstract class HeroTip<Data extends Tip> extends UIInfoPop {
	arraw!: Node;
	popRoot!: Node;
	protected tip!: Data;

	override reuse(tip: Data): void {
		this.tip = tip;
	}

	override onEnable(): void {
		super.onEnable();
		this.show(this.tip);
	}

	protected abstract show(tip: Data): void;

	protected explain(target: Node): void {
		const strip = target.parent!;
		const end = placeIn(this.popRoot.parent!, strip);
		const { y: foot, width, height } = strip.getBoundingBoxToWorld();
		const scale = width / strip.width;
		const menu = MENU_HEIGHT + view.safeArea.bottom - view.visibleSize.height / 2;
		const side = foot - ROOM > menu ? -1 : 1;
		this.popRoot.scale = scale;
		this.popRoot.setPosition(end.x + width / 2 + OUT * scale, end.y + (side * height) / 2);
		for (const part of this.popRoot.children) part.y = side * Math.abs(part.y);
		this.arraw.x = placeIn(this.arraw.parent!, target).x;
	}
}

/** What one of a hero's levels gives to all heroes. */
@component("UIHeroLevelPropPop")
export class UIHeroLevelPropPop extends HeroTip<PropTip> {
	propLabel!: Label;
	lockedNode!: Node;
	unlockLevelLabel!: Label;
	heroDesc!: Node;

	protected override show({ level, prop, value, unlocked, target }: PropTip): void {
		this.propLabel.string = PropCfg.Instance.getDesc(prop, value);
		this.unlockLevelLabel.string = `${Language.Instance.getLangByID("LV")} ${level}`;
		this.lockedNode.active = !unlocked;
		this.propLabel.node.color = unlocked ? COLOR_WHITE : COLOR_GRAY;
		this.heroDesc.color = unlocked ? NOTE : COLOR_GRAY;
		this.explain(target);
	}
}

/** What breaks give: those of one hero, and those of all. */
@component("UIHeroBreakLevelProp")
export class UIHeroBreakLevelProp extends HeroTip<BreakTip> {
	breakLevelLabel!: Label;
	propLabel!: Label;
	totalEffectLabel!: Label;

	protected override show({ breakLevel, value, totoalValue, target }: BreakTip): void {
		this.breakLevelLabel.string = String(breakLevel);
		this.propLabel.string = `+${value}%`;
		this.totalEffectLabel.string = `+${totoalValue}%`;
		const color = MgrHero.Instance.getBreakTotalNums() > 0 ? COLOR_GREEN : COLOR_GRAY;
		for (const { node } of [this.propLabel, this.totalEffectLabel]) node.color = color;
		this.explain(target);
	}
}

/** Where the anchor of a node lies in the space of another one. */
function placeIn(space: Node, node: Node) {
	return space.convertToNodeSpaceAR(node.convertToWorldSpaceAR());
}
