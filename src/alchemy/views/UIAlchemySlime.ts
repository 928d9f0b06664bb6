/*
 * Runs the making of heroes: a round of pooled cards, of which the selected one decides what name,
 * skill, progress and buttons show. onEnable builds the round before show is set up, since the
 * selected hero is read from its cards. The buttons pass the selected id to MgrAlchemy, turn the
 * round or open a view. show draws what depends on the hero, while showMaking also runs from
 * update, for the time and the choice of buttons. A hero picked in the list view arrives as
 * AlchemySelectedHero and turns the round.
 */
import { countdown, GameConst, GlobalEvent, MgrUi, textOf, UIPrefabs, upToDate } from "../../core";
import {
	type Button,
	component,
	globalEvents,
	type Label,
	type Node,
	type ProgressBar,
	type RichText,
	stopTweens,
	tween,
} from "../../engine";
import { UIHeroInfo, type UIHeroSkillInfo } from "../../heroes";
import { VideoType } from "../../platform";
import { HeroData } from "../../player";
import { HeroCfg, type HeroRow } from "../../tables";
import { type RevolveList, RewardedButton, UIPool } from "../../ui";
import { MgrAlchemy, WHOLE } from "../MgrAlchemy";
import { type AlchemyHero, MAKE_STATUS } from "../makes";

const LARGEST = 1.2;
const { None, Making, Done, Confirm } = MAKE_STATUS;

/** Heroes who can be made, in a round: the one in front is being made, or will be next. */
@component("UIAlchemySlime")
export class UIAlchemySlime extends UIPool {
	pageContent!: RevolveList;
	makeProgress!: ProgressBar;
	progressText!: Label;
	heroName!: Label;
	heroSkillInfo!: UIHeroSkillInfo;
	btnLeft!: Button;
	btnRight!: Button;
	btnChange!: Button;
	btnMake!: Button;
	costLabel!: Label;
	/** Shortens the make for a video. */
	btnAd!: Button;
	adLabel!: Label;
	btnConfirm!: Button;
	timeNode!: Node;
	timeLabel!: Label;
	makingLabel!: RichText;
	/** How long a make takes. */
	tipLabel!: Label;
	btnHelp!: Button;
	/** Blinks on the bar while somebody is being made. */
	skinNode!: Node;

	override onLoad(): void {
		this.btnMake.node.on("click", this.make, this);
		this.btnConfirm.node.on("click", this.confirm, this);
		this.btnChange.node.on("click", this.change, this);
		this.btnLeft.node.on("click", () => this.pageContent.moveSteps(-1), this);
		this.btnRight.node.on("click", () => this.pageContent.moveSteps(1), this);
		this.btnHelp.node.on("click", () => void MgrUi.Instance.openViewAsync(UIPrefabs.UIAlchemyHelp), this);
		this.btnAd.getComponent(RewardedButton)!.offer = {
			ad: VideoType.AdSpeedUpAlch,
			isOpen: () => this.canSpeedUp,
			pay: () => MgrAlchemy.Instance.speedUp(this.selectedId),
		};
	}

	override onEnable(): void {
		this.build();
		upToDate(this, this.show);
		globalEvents.on(GlobalEvent.AlchemySelectedHero, this.choose, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
		this.clear();
	}

	/**
	 * Waits while a make stands at 0 but still counts as running. Without this, showMaking would
	 * hide the timer and bring the arrows in for a moment, although the lid can't be shown before
	 * the status is Done.
	 */
	override update(): void {
		// Time is up, but the manager hasn't said so yet.
		if (MgrAlchemy.Instance.isMaking() && MgrAlchemy.Instance.getMakeHeroRemainTime() <= 0) return;
		this.showMaking();
	}

	private get selectedId(): number {
		return heroOf(this.pageContent.getSelectedItem());
	}

	private get selected(): AlchemyHero {
		return MgrAlchemy.Instance.getHeroData(this.selectedId);
	}

	private get canSpeedUp(): boolean {
		const { speedUpNums, status } = this.selected;
		// A video shortens only the make of the hero in front, and only while he is being made and
		// has videos left.
		return speedUpNums < GameConst.ALCHEMY_HERO_SPEED_AD_TIME && status === Making;
	}

	private build(): void {
		// The former cards go back first, so that building again doesn't put a hero into the round
		// twice.
		this.clear();
		const round = this.pageContent;
		for (const { id } of inFront(MgrAlchemy.Instance.getHeroListData())) {
			const card = this.get();
			round.node.addChild(card);
			card.getComponent(UIHeroInfo)!.setHeroId(id);
		}
		round.setMaxScale(LARGEST);
		round.initChildren();
	}

	private choose(heroId: number): void {
		const card = this.pageContent.node.children.find((node) => heroOf(node) === heroId);
		// The round goes by the id of the node, not of the hero. A hero without a card leaves the
		// round as it is.
		if (card) this.pageContent.choose(card.id);
	}

	/** Shows whom the player has chosen: he stands in front, or is on his way there. */
	private show(): void {
		const hero = HeroCfg.Instance.get(this.selectedId);
		if (!hero) return;
		this.heroSkillInfo.setSkill(hero.skillId);
		this.heroSkillInfo.setState(1, 1); // shown as he will have it
		this.heroName.string = textOf(hero.name);
		const { speedUpNums, status } = this.selected;
		const { ALCHEMY_HERO_SPEED_AD_TIME: videos, ALCHEMY_HERO_TIME, ALCHEMY_HERO_NUM } = GameConst;
		this.adLabel.string = `(${Math.max(0, videos - speedUpNums)}/${videos})`;
		this.btnConfirm.node.active = status === Done;
		this.tipLabel.string = textOf("make_need_time_tip", { value: ALCHEMY_HERO_TIME });
		this.costLabel.string = String(ALCHEMY_HERO_NUM);
		this.showMaking();
		this.showMarker();
	}

	private showMaking(): void {
		const { selectedId } = this;
		if (selectedId === -1) return;
		const { status } = this.selected;
		// This time belongs to the hero being made, the status above to the one in front; they
		// need not be the same hero.
		const time = MgrAlchemy.Instance.getMakeHeroRemainTime();
		const percent = this.showProgress(selectedId);
		// Done is left out on purpose of the check below: a finished hero stays in front until his
		// lid is opened, even while another is being made.
		const isResting = status === None || status === Confirm;
		// Say A has just been confirmed while B still takes 5 hours: A is resting, so the round
		// turns to B. The rest of this call still uses A's status and shows neither brew nor
		// timer; a later update finds B in front and shows his time.
		if (isResting && MgrAlchemy.Instance.isMaking()) this.choose(MgrAlchemy.Instance.getCurHeroId()); // he alone has a button
		const isIdle = time <= 0 && isResting;
		this.btnChange.node.active = isIdle;
		// A whole hero can't be brewed again, but the recipes stay open so that another can be
		// chosen.
		this.btnMake.node.active = isIdle && percent < WHOLE;
		const canTurn = time <= 0 && this.pageContent.node.children.length > 1;
		for (const button of [this.btnLeft, this.btnRight]) button.node.active = canTurn;
		this.pageContent.setTouchEnable(!MgrAlchemy.Instance.isMaking());
		this.timeNode.active = time > 0 && status === Making;
		// The two texts below are only seen inside timeNode, which is hidden by now if no time is
		// left.
		if (time <= 0) return;
		this.timeLabel.string = countdown(time);
		this.makingLabel.string = textOf("making", { value: `<color=#00ff00>${this.heroName.string}</c>` });
	}

	/** A hero who is whole steps out and joins the player. */
	private showProgress(heroId: number): number {
		const percent = MgrAlchemy.Instance.getHeroProgress(heroId);
		this.makeProgress.progress = percent / WHOLE;
		this.progressText.string = `${percent}%`;
		if (percent === WHOLE && !HeroData.Instance.getData(heroId)) {
			this.skinNode.active = false;
			// Must come before the view opens and has to leave the hero in HeroData: this method
			// runs on every update, and as long as his data were absent the unlock view would be
			// opened again each time.
			MgrAlchemy.Instance.getHero(heroId);
			void MgrUi.Instance.openViewAsync(UIPrefabs.UIHeroUnlock, { data: { heroId } });
		}
		return percent;
	}

	private showMarker(): void {
		const { skinNode } = this;
		skinNode.active = MgrAlchemy.Instance.isMaking();
		// show may run many times during one make; without this the endless tweens would pile up
		// on the marker.
		stopTweens(skinNode);
		if (!skinNode.active) return;
		const bar = this.makeProgress.node;
		const share = MgrAlchemy.Instance.getHeroProgress(this.selectedId) / WHOLE;
		// Counts from the middle of the bar: at 25% of a bar 470 wide the filling ends at (0.25 −
		// 0.5) × 470 = −117.5. Half the marker's width is added, so that its left edge, not its
		// middle, meets that end.
		skinNode.setPosition(bar.x + (share - 0.5) * bar.width + skinNode.width / 2, bar.y);
		void tween(skinNode).to(0.5, { opacity: 255 }).to(0.5, { opacity: 0 }).forever().start();
	}

	private make(): void {
		MgrAlchemy.Instance.makeHero(this.selectedId);
	}

	private confirm(): void {
		MgrAlchemy.Instance.confirmMakeHero(this.selectedId);
	}

	private change(): void {
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIAlchemyHeroListView, { data: { heroId: this.selectedId } });
	}
}

/**
 * Gives −1 without a card or without hero info on it, which showMaking takes as nobody selected.
 */
function heroOf(card: Node | null): number {
	return card?.getComponent(UIHeroInfo)?.heroId ?? -1;
}

/** In the order of the round; whoever waits to be looked at, or else is being made, stands in its middle. */
function inFront(heroes: readonly HeroRow[]): readonly HeroRow[] {
	const statuses = heroes.map(({ id }) => MgrAlchemy.Instance.getHeroData(id).status);
	// A finished hero comes before one being made, since his lid waits for a tap. With neither,
	// indexOf gives −1 and the order stays as it was.
	const busy = statuses.includes(Done) ? statuses.indexOf(Done) : statuses.indexOf(Making);
	if (busy < 0) return heroes;
	// With 8 heroes and the first one busy, this is (0 − 4 + 8) % 8 = 4: the round begins with the
	// fifth, and the busy one lands at index 4. Adding the length matters because % keeps a minus
	// sign in JavaScript.
	const first = (busy - Math.floor(heroes.length / 2) + heroes.length) % heroes.length;
	return [...heroes.slice(first), ...heroes.slice(0, first)];
}
