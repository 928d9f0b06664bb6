/*
 * Lets the player put together the squad behind the battle hero and then leads on to the choice of
 * the first gift. HeroData holds the choice: cards and places are drawn from its battleMembers,
 * and a toggle writes a new list there before the strip is drawn again. The view's own pool
 * supplies the hero cards, addHeroListPool the places of the strip. Both are kept between
 * showings, so onEnable merely refreshes them. From here the player goes on to the gifts, to the
 * rings when no more fit, or out of the mode.
 */
import { Language, MgrUi, UIPrefabs } from "../../../core";
import { type Button, component, type Layout, type ScrollView, type Toggle } from "../../../engine";
import { MgrAds } from "../../../platform";
import { HeroData, MAX_MEMBER_COUNT } from "../../../player";
import { HeroCfg } from "../../../tables";
import { Alert, Toast, UIHeroListItem, UIPool, VIEW_ANIM_EVENT } from "../../../ui";
import { neighbours } from "../../neighbours";
import { BattleLegionRush } from "../BattleLegionRush";
import { addHint } from "./addHint";
import { UIAddedHeroListItem } from "./UIAddedHeroListItem";
import type { UILegionSelectProgressItem } from "./UILegionSelectProgressItem";

/** Places that are seen at once. */
const SEEN = 4;
const SCROLL_TIME = 0.1;

/** Before a parade: who marches behind the battle hero. Its pool holds the heroes' cards. */
@component("UILegionAddHeroView")
export class UILegionAddHeroView extends UIPool {
	addedHeroScrollView!: ScrollView;
	addedHeroListContent!: Layout;
	addHeroListPool!: UIPool;
	heroListContent!: Layout;
	enterBtn!: Button;
	closeBtn!: Button;
	selectProgressItem!: UILegionSelectProgressItem;

	/**
	 * Cards by hero id, filled on demand by createCard, so that showing the view again makes no
	 * second card for a hero.
	 */
	private readonly heroListItem = new Map<number, UIHeroListItem>();
	/** By place; the captain has the first one. */
	private readonly equipHeroList: UIAddedHeroListItem[] = [];

	override onLoad(): void {
		this.enterBtn.node.on("click", this.onEnterChooseProp, this);
		this.closeBtn.node.on("click", this.onClose, this);
		addHint(this.enterBtn.node, "LegionEnterWeakGuide");
	}

	override onEnable(): void {
		this.refreshHeroList();
		this.refreshEquipList();
		MgrAds.Instance.hideBanner();
	}

	/**
	 * Read anew at each use, because onToggle replaces the list; a copy kept in a field would go
	 * stale.
	 */
	private get members(): readonly number[] {
		return HeroData.Instance.battleMembers;
	}

	/**
	 * Brings the cards in line with HeroData. The captain's card is checked and shut, so he can't
	 * be taken out here, and a hero without data is shut as locked. The two reasons go under
	 * separate names, as both are set on each refresh.
	 */
	private refreshHeroList(): void {
		const heroes = HeroData.Instance;
		for (const { id } of Object.values(HeroCfg.Instance.cfg)) {
			const card = this.heroListItem.get(id) ?? this.createCard(id);
			const isCaptain = id === heroes.battleId;
			card.setEquiped(isCaptain);
			card.toggle.isChecked = isCaptain || this.members.includes(id);
			card.toggle.shut("over", isCaptain);
			card.toggle.shut("locked", !heroes.getData(id));
		}
	}

	/**
	 * Has to run once per hero: it registers the toggle handler and enters the card in the map
	 * that refreshHeroList asks first.
	 */
	private createCard(heroId: number): UIHeroListItem {
		const node = this.get();
		this.heroListContent.node.addChild(node);
		const card = node.getComponent(UIHeroListItem)!;
		card.setHero(heroId);
		node.on("toggle", this.onToggle, this);
		this.heroListItem.set(heroId, card);
		return card;
	}

	private refreshEquipList(): void {
		// The captain's place comes on top of the members'. With 3 heroes in the table and a
		// higher limit that makes min(limit, 3) + 1 = 4 places.
		const places = Math.min(MAX_MEMBER_COUNT, Object.keys(HeroCfg.Instance.cfg).length) + 1;
		// Adds just what is lacking, so a later showing finds its places already there. It must
		// run before place 0 is used below.
		while (this.equipHeroList.length < places) {
			const node = this.addHeroListPool.get();
			this.addedHeroListContent.node.addChild(node);
			this.equipHeroList.push(node.getComponent(UIAddedHeroListItem)!);
		}
		for (const [place, item] of this.equipHeroList.entries()) item.setCaptain(place === 0);
		this.equipHeroList[0]!.setHero(HeroData.Instance.battleId);
		this.showMembers();
		this.scrollItem();
	}

	private showMembers(): void {
		// The slice drops the captain, so place 0 here is the first member. Places beyond the last
		// member are given undefined instead of an id.
		for (const [place, item] of this.equipHeroList.slice(1).entries()) item.setHero(this.members[place]);
		// The captain counts too: 2 members show as a squad of 3.
		this.selectProgressItem.showProgress(this.members.length + 1);
	}

	private onToggle(toggle: Toggle): void {
		const heroId = toggle.getComponent(UIHeroListItem)!.getHeroId();
		const { members } = this;
		// Membership decides, not the state of the toggle: who is in the list leaves it, who isn't
		// joins at the end while there is room. Both ways assign a new array, and the order of
		// joining is the order of the places.
		if (members.includes(heroId)) HeroData.Instance.battleMembers = members.filter((id) => id !== heroId);
		else if (members.length < MAX_MEMBER_COUNT) HeroData.Instance.battleMembers = [...members, heroId];
		else {
			Toast.tip(Language.Instance.getLangByID("tip_equip_max"));
			// The tick is taken back, since the list stayed as it was and the card would otherwise
			// show a hero who doesn't march.
			toggle.isChecked = false;
			return;
		}
		this.showMembers();
		this.scrollItem();
	}

	/** Keeps the first free place in sight. */
	private scrollItem(): void {
		// Up to 3 members the share is 0 and the strip rests at its start.
		const share = Math.max(0, this.members.length - (SEEN - 1)) / (this.equipHeroList.length - SEEN);
		this.addedHeroScrollView.scrollToPercentHorizontal(share, SCROLL_TIME);
	}

	private onEnterChooseProp(): void {
		// With no room for another ring the parade doesn't start; confirming the alert leads to
		// the rings instead.
		if (neighbours.rings.isRingFull()) {
			const alert = Alert.open(Language.Instance.getLangByID("BagFullTip"));
			alert.confirm(() => void MgrUi.Instance.openViewAsync(UIPrefabs.UIRingDetailView));
			alert.cancel();
			return;
		}
		// The first wave is 1, and the captain is part of heroNum, as in showProgress.
		const data = { wave: 1, heroNum: this.members.length + 1 };
		void MgrUi.Instance.openViewAsync(UIPrefabs.LegionSelectPropView, { data });
	}

	private onClose(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
		void BattleLegionRush.Instance.delegate.exitBossLevel();
	}
}
