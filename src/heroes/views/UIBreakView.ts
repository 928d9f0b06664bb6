/*
 * Sells a hero's break and then reports it. The hero's id arrives through reuse, and onEnable
 * needs it to show the hero and to hand showOffer to upToDate. A tap on the break button asks
 * MgrHero to make the break; if that works, this window closes and the second one opens with the
 * same hero, reading the break level anew to show what has been reached.
 */
import {
	ASSET_TYPE,
	GameConst,
	GlobalEvent,
	Language,
	MgrUi,
	NumberPlus,
	PROP_TYPE,
	SpecialGuideEnum,
	UIPrefabs,
	upToDate,
} from "../../core";
import { type Button, Component, component, globalEvents, type Label, Sprite } from "../../engine";
import { HeroData, neighbours, UserData } from "../../player";
import { HeroCfg, PropCfg } from "../../tables";
import { paintPrice, Toast, VIEW_ANIM_EVENT } from "../../ui";
import { MgrHero } from "../MgrHero";
import type { UIHeroInfo } from "./UIHeroInfo";
import { type HeroNews, UIHeroUnlockProp } from "./UIHeroUnlock";

/** Offers a hero who has come to his cap to break through it. */
@component("UIBreakView")
export class UIBreakView extends Component {
	btnBreak!: Button;
	btnClose!: Button;
	curLevel!: Label;
	maxLevel!: Label;
	effectLabel!: Label;
	gemNum!: Label;
	breakExpNum!: Label;
	breakLevel!: Label;
	heroInfo!: UIHeroInfo;

	private heroId = -1;

	override reuse({ heroId }: { readonly heroId: number }): void {
		this.heroId = heroId;
	}

	override onLoad(): void {
		this.btnBreak.node.on("click", this.onClickBreak, this);
		this.btnClose.node.on("click", this.onClose, this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchBreakButton, this.btnBreak.node);
	}

	override onEnable(): void {
		this.heroInfo.setHeroId(this.heroId);
		upToDate(this, this.showOffer);
	}

	onClose(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}

	private showOffer(): void {
		const language = Language.Instance;
		const { level } = HeroData.Instance.getData(this.heroId)!;
		const { breakExp, diamonds } = MgrHero.Instance.getBreakPrice(this.heroId);
		// The break on offer, one past those made: after one break this reads 2.
		this.breakLevel.string = String(MgrHero.Instance.getBreakLevel(this.heroId) + 1);
		this.curLevel.string = `LV.${level}`;
		// The present level stands for the cap that is being raised, as the offer is for a hero
		// who has come to it.
		this.maxLevel.string = `LV.${level + GameConst.HERO_BREAK_LEVEL_NUM}`;
		this.effectLabel.string = `${language.getLangByID("ATK")}+${HeroCfg.Instance.get(this.heroId)!.atkBreak}%`;
		this.showPrice(breakExp, diamonds);
	}

	private showPrice(breakExp: number, diamonds: number): void {
		const parts = [
			{ label: this.breakExpNum, item: ASSET_TYPE.SlimeBreakExp, amount: breakExp },
			{ label: this.gemNum, item: ASSET_TYPE.Diamond, amount: diamonds },
		];
		// Both parts are gone through even if the first is too dear, since each label needs its
		// own text and colour.
		let isAffordable = true;
		for (const { label, item, amount } of parts) {
			const isEnough = NumberPlus.compare(UserData.Instance.getItem(item), amount);
			label.string = amount > 0 ? String(amount) : Language.Instance.getLangByID("btn_free");
			paintPrice(label, isEnough);
			isAffordable &&= isEnough;
		}
		// Grey is a matter of looks: the button is not shut here, and a tap that cannot pay is
		// turned down in onClickBreak.
		this.btnBreak.getComponent(Sprite)!.setState(isAffordable ? "normal" : "gray");
	}

	private onClickBreak(): void {
		const { heroId } = this;
		// Taken ahead of breakThrough, with the level from before the break.
		const value = HeroData.Instance.getBreakPropValue(heroId, MgrHero.Instance.getBreakLevel(heroId));
		if (!MgrHero.Instance.breakThrough(heroId)) {
			Toast.warn(Language.Instance.getLangByID("材料不足"));
			return;
		}
		this.onClose();
		const data: HeroNews = { heroId, unlock: { prop: PROP_TYPE.ATK, value } };
		void MgrUi.Instance.openViewAsync(UIPrefabs.HeroBreakUnlockProp, { data });
	}
}

/** Tells what a break has brought. */
@component("UIHeroBreakUnlockProp")
export class UIHeroBreakUnlockProp extends UIHeroUnlockProp {
	breakLevel!: Label;

	override onEnable(): void {
		super.onEnable();
		this.breakLevel.string = String(MgrHero.Instance.getBreakLevel(this.heroId));
	}

	/** The gain of this break alone. */
	protected override describe({ prop }: { readonly prop: PROP_TYPE }): string {
		// The value sent along with the prop is not read here; the gain comes from the hero's
		// table entry.
		return PropCfg.Instance.getDesc(prop, HeroCfg.Instance.get(this.heroId)!.atkBreak);
	}

	protected override onClickOk(): void {
		// Sent when the player confirms the news, before the window closes.
		globalEvents.emit(GlobalEvent.HeroBreak);
		this.onClose();
	}
}
