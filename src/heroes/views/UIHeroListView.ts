/*
 * Shows a card for each hero in the table and, for the chosen one, his level, skill, gifts, prices
 * and buttons. A card's toggle leads to choose, which stores the id in currSelectId, fills in what
 * stays fixed for that hero and hands refreshInfo to upToDate for what changes. The buttons read
 * currSelectId when pressed and leave the work to MgrHero. A hold on the enhance button runs
 * through press, which update drives, and has to be stopped before the choice changes or the view
 * goes.
 */
import {
	ASSET_TYPE,
	AssetMgr,
	BREAK_IMAGE_URL,
	BUNDLE_NAMES,
	COLOR_GRAY,
	COLOR_WHITE,
	GameConst,
	GlobalEvent,
	GuidePlace,
	HeldPress,
	HeroSource,
	IMAGE_ICON_PATH,
	Language,
	MgrUi,
	PROP_TYPE,
	SpecialGuideEnum,
	UIPrefabs,
	upToDate,
} from "../../core";
import {
	type Button,
	component,
	globalEvents,
	HoldButton,
	type Label,
	type Layout,
	type Node,
	type ProgressBar,
	type Skeleton,
	Sprite,
	type Toggle,
} from "../../engine";
import { AD_TYPE, VideoType } from "../../platform";
import { HeroData, neighbours, UserData } from "../../player";
import { HeroCfg, HeroExpCfg } from "../../tables";
import { BROKEN_LEVEL, showPrice, type UIGradeLabel, UIHeroListItem, UIPool, VIEW_ANIM_EVENT } from "../../ui";
import { MgrHero } from "../MgrHero";
import { showHero } from "./figure";
import type { UIHeroLevelProps } from "./UIHeroLevelProps";
import type { UIHeroSkillInfo } from "./UIHeroSkillInfo";
import { type DailyOffer, offerDaily, showVideosLeft } from "./videosLeft";
import { showWayTo } from "./waysToHeroes";

/**
 * Short names for the places that the guide can point at.
 */
const { TouchBreakHero, TouchCloseHeroView, TouchEnterBreakButton, TouchUpgradeHeroButton } = SpecialGuideEnum;
const { SlimeExp, SlimeBreakExp } = ASSET_TYPE;

/** Seconds between two shards of a hold, which gets no faster. */
const PAUSE = 0.1;

const shardVideo: DailyOffer = {
	ad: VideoType.AdHeroExp,
	counter: AD_TYPE.Exp,
	// Functions, so that the numbers are read when they are asked for and not when this module
	// loads.
	limit: () => GameConst.HERO_EXP_AD_NUMBER,
	worth: () => GameConst.HERO_EXP_AD_GET_NUMBER,
	pay: () => MgrHero.Instance.payForVideo(),
};

/** All heroes there are, and everything that can be done with the chosen one. */
@component("UIHeroListView")
export class UIHeroListView extends UIPool {
	/**
	 * The prefab fills the fields marked with "!" by path, so a field renamed here has to be
	 * renamed there as well.
	 */
	spAnim!: Skeleton;
	gradeSprite!: UIGradeLabel;
	nameLabel!: Label;
	levelLabel!: Label;
	levelExpText!: Label;
	levelExpProgress!: ProgressBar;
	/** For a hero who is owned, and for one who isn't. */
	levelInfoNode!: Node;
	unownedNode!: Node;
	skillInfo!: UIHeroSkillInfo;
	levelProps!: UIHeroLevelProps;
	heroListContent!: Layout;
	btnClose!: Button;
	btnEquip!: Button;
	/** Raises the hero for as long as it is held. */
	btnEnhance!: Button;
	btnGet!: Button;
	btnBuy!: Button;
	btnExpAd!: Button;
	btnBreak!: Button;
	levelBuyPrice!: Label;
	expCnt!: Label;
	expNumLabel!: Label;
	breakExpNumLabel!: Label;
	equipedNode!: Node;
	breakNode!: Node;
	breakLevel!: Label;
	breakLevelBg!: Sprite;

	/**
	 * By hero id. It is filled once and keeps its cards while the view is closed.
	 */
	private readonly listItem = new Map<number, UIHeroListItem>();
	/**
	 * 0 until the first card is toggled. No hero is looked up with it before then, because
	 * refreshInfo is only handed over in choose.
	 */
	private currSelectId = 0;
	/** Who brought most when the player last chose somebody: the hand stays with him while he rises. */
	private bestId = 0;
	/**
	 * Calls onClickLvUp while the button is held, and gets its time from update alone.
	 */
	private readonly press = new HeldPress(() => this.onClickLvUp(), PAUSE);

	override onLoad(): void {
		const enhance = this.btnEnhance.node;
		enhance.on("hold-start", () => this.press.begin(), this);
		enhance.on("hold-end", () => this.press.end(), this);
		// The id is read at the click, so one listener set here serves whichever hero is chosen
		// later.
		this.btnEquip.node.on("click", () => MgrHero.Instance.equip(this.currSelectId), this);
		this.btnBreak.node.on("click", this.onClickBreak, this);
		this.btnGet.node.on("click", () => showWayTo(this.currSelectId), this);
		this.btnBuy.node.on("click", () => MgrHero.Instance.buy(this.currSelectId), this);
		this.btnClose.node.on("click", this.onClose, this);
		offerDaily(this.btnExpAd, shardVideo);
		const { guide } = neighbours;
		guide.pointAt(TouchUpgradeHeroButton, enhance);
		guide.pointAt(TouchCloseHeroView, this.btnClose.node);
		guide.pointAt(TouchEnterBreakButton, this.btnBreak.node);
	}

	override onEnable(): void {
		// Has to come before the next line, which needs the leader's card and the toggle listener
		// that createList puts on it.
		if (this.listItem.size === 0) this.createList();
		// Opens on the hero who leads in battle. Nothing else here makes a first choice: choose is
		// only reached through a card's toggle.
		this.listItem.get(HeroData.Instance.battleId)!.toggle.check();
		upToDate(this, this.refreshList);
		// The news of it opens now.
		globalEvents.on(GlobalEvent.HeroUnlockProp, this.stopHolding, this);
		globalEvents.on(GlobalEvent.HeroUnlockSkill, this.stopHolding, this);
	}

	override onDisable(): void {
		this.stopHolding();
		// Takes off the global listeners that onEnable adds again next time; those on the buttons
		// were set once in onLoad and stay.
		globalEvents.targetOff(this);
	}

	override update(dt: number): void {
		this.press.update(dt);
	}

	onClose(): void {
		// Stops at once instead of waiting for onDisable, so no more shards go while the view is
		// closing.
		this.stopHolding();
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}

	/** Spends one shard on the chosen hero; without any, the player hears so for as long as he holds. */
	onClickLvUp(): void {
		const hasRisen = MgrHero.Instance.enhance(this.currSelectId);
		// At the limit refreshButtons hides this button, so the hold must not go on. A rise that
		// ends below the limit leaves it running.
		if (hasRisen && MgrHero.Instance.isAtLimit(this.currSelectId)) this.stopHolding();
	}

	// The cards

	private refreshList(): void {
		const ready = MgrHero.Instance.getReadyToRise();
		for (const [id, item] of this.listItem) {
			item.setEquiped(id === HeroData.Instance.battleId);
			item.setReadyToRise(ready.includes(id));
		}
		// The id may belong to no card, and then the guide is left as it is.
		const first = this.listItem.get(MgrHero.Instance.getFirstBreakHeroId());
		if (first) neighbours.guide.pointAt(TouchBreakHero, first.node);
	}

	private createList(): void {
		// One card for each id in the table, owned or not; what he lacks is shown once he is
		// chosen.
		for (const id of HeroCfg.Instance.getAllHeroId()) {
			const item = this.get().getComponent(UIHeroListItem)!;
			this.heroListContent.node.addChild(item.node);
			item.setHero(id);
			item.node.on("toggle", this.onToggleHero, this);
			this.listItem.set(id, item);
		}
	}

	private onToggleHero(toggle: Toggle): void {
		// Must come before the choice: the held press spends on currSelectId, so it would go on
		// with the new hero's level.
		this.stopHolding();
		this.choose(toggle.getComponent(UIHeroListItem)!.getHeroId());
	}

	// The chosen hero

	private choose(id: number): void {
		this.currSelectId = id;
		// If nobody is worth raising, the chosen hero counts as the best, and the hand goes to his
		// own button.
		this.bestId = MgrHero.Instance.getBestToRise()?.id ?? id;
		const { name, grade, skillId } = HeroCfg.Instance.get(id)!;
		this.levelProps.showHero(id, PROP_TYPE.ATK);
		this.skillInfo.setSkill(skillId);
		this.nameLabel.string = Language.Instance.getLangByID(name);
		this.gradeSprite.setGrade(grade);
		void showHero(this.spAnim, id);
		// Comes last, as refreshInfo reads both ids set above.
		upToDate(this, this.refreshInfo);
	}

	private refreshInfo(): void {
		// There is no data for a hero who isn't owned. He then counts as level 0 without breaks,
		// is drawn gray and shows the unowned text in place of the level.
		const hero = HeroData.Instance.getData(this.currSelectId);
		this.skillInfo.setState(hero?.level ?? 0, HeroCfg.Instance.get(this.currSelectId)!.skillUnlockLv);
		this.spAnim.node.color = hero ? COLOR_WHITE : COLOR_GRAY;
		this.levelInfoNode.active = !!hero;
		this.unownedNode.active = !hero;
		this.breakNode.active = !!hero && hero.breakNums > 0;
		this.breakLevel.string = String(hero?.breakNums ?? 0);
		this.breakExpNumLabel.string = UserData.Instance.getItem(SlimeBreakExp);
		this.refreshLevel();
		this.refreshEquipped();
		this.refreshPrice();
		this.refreshButtons();
		this.setExpCnt();
		this.showWayToBest();
	}

	/** The hand goes to the hero who brings most, and then to his button. */
	private showWayToBest(): void {
		const { bestId } = this;
		const button = MgrHero.Instance.isCanBreak(bestId) ? this.btnBreak : this.btnEnhance;
		// If hero 3 is best while hero 5 is shown, the hand rests on the card of 3; if he is still
		// best once chosen, it moves to his button.
		const place = bestId === this.currSelectId ? button.node : this.listItem.get(bestId)!.node;
		neighbours.guide.pointAt(GuidePlace.RaiseHero, place);
	}

	private refreshLevel(): void {
		const hero = HeroData.Instance.getData(this.currSelectId);
		// The old texts may stay, because refreshInfo has hidden the whole level node for a hero
		// who isn't owned.
		if (!hero) return;
		const need = HeroExpCfg.Instance.get(hero.level) ?? 0;
		const isAtLimit = MgrHero.Instance.isAtLimit(hero.id);
		const isBroken = hero.breakNums > 0;
		this.levelLabel.string = `LV ${hero.level}`;
		this.levelLabel.node.color = isBroken ? BROKEN_LEVEL : COLOR_WHITE;
		this.levelExpText.string = isAtLimit ? Language.Instance.getLangByID("MaxLevel") : `${hero.exp}/${need}`;
		// With 30 of 120 the bar stands at 0.25. A level without an entry in the table has a need
		// of 0, which gives 0 here instead of a division by zero; at the limit the bar is full
		// whatever the exp.
		this.levelExpProgress.progress = isAtLimit ? 1 : need && hero.exp / need;
		const frame = isBroken ? `${BREAK_IMAGE_URL}/level-orange-bg` : `${IMAGE_ICON_PATH}/level-bg`;
		this.breakLevelBg.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, frame);
	}

	/** Only what can be done with this hero is offered. */
	private refreshButtons(): void {
		const id = this.currSelectId;
		const isOwned = !!HeroData.Instance.getData(id);
		const isForSale = HeroCfg.Instance.get(id)!.unlockType === HeroSource.Diamonds;
		this.btnEquip.node.active = isOwned;
		this.btnEnhance.node.active = isOwned && !MgrHero.Instance.isAtLimit(id);
		this.btnBreak.node.active = MgrHero.Instance.isCanBreak(id);
		// Buy and get share one place in the prefab. An unowned hero gets exactly one of them, an
		// owned one neither.
		this.btnBuy.node.active = !isOwned && isForSale;
		this.btnGet.node.active = !isOwned && !isForSale;
	}

	private refreshEquipped(): void {
		const isLeader = this.currSelectId === HeroData.Instance.battleId;
		this.equipedNode.active = isLeader;
		this.btnEquip.getComponent(Sprite)!.setState(isLeader ? "gray" : "normal");
		// Label is imported as a type only, so the component is asked for by its name. The child
		// has to be called "label" too.
		const label = this.btnEquip.node.getChildByName("label")!.getComponent<Label>("Label")!;
		label.string = Language.Instance.getLangByID(isLeader ? "item_equiped" : "btn_equip");
		label.node.color = isLeader ? COLOR_GRAY : COLOR_WHITE;
	}

	private refreshPrice(): void {
		const { unlockCost } = HeroCfg.Instance.get(this.currSelectId)!;
		const isAffordable = unlockCost <= Math.trunc(Number(UserData.Instance.diams));
		this.levelBuyPrice.string = String(unlockCost);
		showPrice(this.btnBuy, this.levelBuyPrice, isAffordable);
	}

	/** The shards at hand; without any, a video offers one. */
	private setExpCnt(): void {
		// Only whole shards count: 0.9 becomes 0, so the text reads "0/1" and an owned hero gets
		// the video button.
		const shards = Math.trunc(Number(UserData.Instance.getItem(SlimeExp)));
		this.expNumLabel.string = String(shards);
		this.expCnt.string = `${shards}/1`;
		showPrice(this.btnEnhance, this.expCnt, shards > 0);
		this.btnExpAd.node.active = shards <= 0 && !!HeroData.Instance.getData(this.currSelectId);
		showVideosLeft(this.btnExpAd, shardVideo);
	}

	// What the player does

	private stopHolding(): void {
		// The press ends in the listener for "hold-end", so it is the button that is told to let
		// go. The component is the one that the prefab adds to it.
		this.btnEnhance.getComponent(HoldButton)!.letGo();
	}

	private onClickBreak(): void {
		const heroId = this.currSelectId;
		// Asked again at the click, so the break view opens only for a hero who can break at that
		// moment.
		if (!MgrHero.Instance.isCanBreak(heroId)) return;
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIBreakView, { data: { heroId } });
	}
}
