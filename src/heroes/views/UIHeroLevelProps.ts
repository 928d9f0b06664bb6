import { type PROP_TYPE, upToDate } from "../../core";
import { component, type Layout, services } from "../../engine";
import { HeroData } from "../../player";
import { HeroCfg } from "../../tables";
import { UIPool } from "../../ui";
import { MgrHero } from "../MgrHero";
import { UIHeroLevelPropIcon } from "./UIHeroLevelPropIcon";

/** What a hero's levels give, in the order in which they come; after them what his breaks give. */
@component("UIHeroLevelProps")
export class UIHeroLevelProps extends UIPool {
	levelPorpContent!: Layout;

	/** By the level that brings them. */
	private propIconList = new Map<number, UIHeroLevelPropIcon>();
	private breakIcon: UIHeroLevelPropIcon | null = null;
	/** The hero that it follows, and what his breaks raise. */
	private shown: readonly [heroId: number, breakProp: PROP_TYPE] = [0, 0];

	setProps(
		level: number,
		props: readonly PROP_TYPE[],
		values: readonly number[],
		unlockLevels: readonly number[],
	): void {
		this.clear();
		this.propIconList.clear();
		this.breakIcon = null;
		for (const [index, prop] of props.entries()) {
			const unlockLevel = unlockLevels[index];
			const icon = this.addIcon();
			icon.setProp(prop, values[index], unlockLevel);
			icon.setStatus(level >= unlockLevel);
			icon.showBreakNode(false);
			this.propIconList.set(unlockLevel, icon);
		}
	}

	/** The same for a hero, whom it follows from now on. */
	showHero(heroId: number, breakProp: PROP_TYPE): void {
		const { props, propValues, unlockPropLvs } = HeroCfg.Instance.get(heroId)!;
		this.setProps(HeroData.Instance.getData(heroId)?.level ?? 0, props, propValues, unlockPropLvs);
		this.shown = [heroId, breakProp];
		upToDate(this, this.follow);
	}

	/** Lights the bonus that a level has brought. */
	unlockProp(level: number): void {
		this.propIconList.get(level)?.setStatus(true);
	}

	/** Nobody knows of breaks before the first one. */
	setBreakProps(heroId: number, prop: PROP_TYPE): void {
		if (MgrHero.Instance.getBreakTotalNums() === 0) {
			services.log.log("英雄未突破!");
			return;
		}
		const breaks = MgrHero.Instance.getBreakLevel(heroId);
		this.breakIcon ??= this.addIcon();
		const icon = this.breakIcon;
		icon.setProp(prop, HeroData.Instance.getBreakPropValue(heroId, breaks), HeroCfg.Instance.get(heroId)!.maxLevel);
		icon.setStatus(breaks > 0);
		icon.showBreakNode(true, heroId);
	}

	/** Lights what the hero has reached since, and counts his breaks. */
	private follow(): void {
		const [heroId, breakProp] = this.shown;
		const level = HeroData.Instance.getData(heroId)?.level ?? 0;
		for (const icon of this.propIconList.values()) {
			if (!icon.unlockStatus && icon.unlockLv <= level) icon.setStatus(true);
		}
		this.setBreakProps(heroId, breakProp);
	}

	private addIcon(): UIHeroLevelPropIcon {
		const node = this.get();
		this.levelPorpContent.node.addChild(node);
		return node.getComponent(UIHeroLevelPropIcon)!;
	}
}
