/*
 * Fills two popups about heroes: one for what a level has brought, one for a hero who has joined.
 * In both, reuse() only stores the data and onEnable() reads it to look up the tables, so the data
 * must be there before the node is enabled. The figure loads on its own and the labels don't wait
 * for it. Neither popup removes itself: the ok button emits Close on the popup's own node, and
 * whoever listens there does the rest.
 */
import { Language, type UnlockedProp, upToDate } from "../../core";
import { type Button, Component, component, type Label, type Node, type Skeleton } from "../../engine";
import { HeroData } from "../../player";
import { HeroCfg, PropCfg, SkillCfg } from "../../tables";
import { turnForever, type UIIcon, VIEW_ANIM_EVENT } from "../../ui";
import { showHero } from "./figure";

export interface HeroNews {
	readonly heroId: number;
	/** A skill's id, or an attribute. */
	readonly unlock: number | UnlockedProp;
}

/** Tells what a hero's new level has brought: a bonus, or his skill. */
@component("UIHeroUnlockProp")
export class UIHeroUnlockProp extends Component {
	spAnim!: Skeleton;
	nameLabel!: Label;
	lvLabel!: Label;
	iconSprite!: UIIcon;
	descLabel!: Label;
	btnOk!: Button;

	heroId = -1;
	unlock: HeroNews["unlock"] = 0;

	override reuse({ heroId, unlock }: HeroNews): void {
		this.heroId = heroId;
		this.unlock = unlock;
	}

	override onLoad(): void {
		this.btnOk.node.on("click", this.onClickOk, this);
	}

	override onEnable(): void {
		const language = Language.Instance;
		this.nameLabel.string = language.getLangByID(HeroCfg.Instance.get(this.heroId)!.name);
		upToDate(this, this.showLevel);
		void showHero(this.spAnim, this.heroId);
		// The type of unlock decides the table: a number is a key of SkillCfg, an object carries a
		// key of PropCfg and a value.
		if (typeof this.unlock === "number") {
			const { icon, name } = SkillCfg.Instance.get(this.unlock)!;
			this.iconSprite.icon = icon;
			this.descLabel.string = language.getLangByID(name);
		} else {
			this.iconSprite.icon = PropCfg.Instance.get(this.unlock.prop)!.icon;
			this.descLabel.string = this.describe(this.unlock);
		}
	}

	/**
	 * A hero without a record in HeroData is shown at level 1.
	 */
	private showLevel(): void {
		this.lvLabel.string = Language.Instance.getLangByID("LV") + (HeroData.Instance.getData(this.heroId)?.level ?? 1);
	}

	/**
	 * Reached for bonuses alone; skills take their text straight from SkillCfg.
	 */
	protected describe({ prop, value }: UnlockedProp): string {
		return PropCfg.Instance.getDesc(prop, value);
	}

	protected onClickOk(): void {
		this.onClose();
	}

	protected onClose(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

/** Presents a hero who has just joined. */
@component("UIHeroUnlock")
export class UIHeroUnlock extends Component {
	spAnim!: Skeleton;
	nameLabel!: Label;
	lvLabel!: Label;
	btnOk!: Button;
	/** The rays behind him. */
	skinNode!: Node;

	private heroId = -1;

	override reuse({ heroId }: { readonly heroId: number }): void {
		this.heroId = heroId;
	}

	override onLoad(): void {
		this.btnOk.node.on("click", () => this.node.emit(VIEW_ANIM_EVENT.Close), this);
	}

	override onEnable(): void {
		this.nameLabel.string = Language.Instance.getLangByID(HeroCfg.Instance.get(this.heroId)!.name);
		this.lvLabel.string = `${Language.Instance.getLangByID("LV")}1`;
		void this.present();
	}

	/**
	 * The rays turn only once the figure stands there. showHero() answers false when the load
	 * failed or another hero was asked for meanwhile, and then they stay still.
	 */
	private async present(): Promise<void> {
		if (await showHero(this.spAnim, this.heroId)) turnForever(this.skinNode);
	}
}
