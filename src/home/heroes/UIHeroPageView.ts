/*
 * Fills the hero page from the player's data and leads from its buttons to the views behind them.
 * `onLoad` wires clicks and guide targets once, while `onEnable` resets the page to the skill and
 * shows the leading hero afresh. Gear, toy, locks and the skill's state go through `upToDate`
 * instead of being shown directly. The attributes and the skill share one place, and `showProp`
 * decides which of them is visible.
 */
import { MgrGear } from "../../cards";
import {
	GuidePlace,
	MgrUi,
	PROP_TYPE,
	type PrefabEntry,
	SpecialGuideEnum,
	UIPrefabs,
	UNLOCKSYS_ID,
	upToDate,
} from "../../core";
import { type Button, Component, component, instantiate, type Node, type Prefab } from "../../engine";
import { pointAt } from "../../guide";
import {
	MgrToy,
	type ToyItem,
	type UIHeroInfo,
	type UIHeroLevelProps,
	type UIHeroPropInfo,
	type UIHeroSkillInfo,
} from "../../heroes";
import { HeroData, UnlockCtrl } from "../../player";
import { GearCfg, HeroCfg, SysUnlockCfg } from "../../tables";
import { offerShare } from "../../ui";
import type { UIHeroEquipInfo } from "./UIHeroEquipInfo";

const { Equip, Hero, HeroRush, Toy } = UNLOCKSYS_ID;
const { TouchBreakChangeHero, TouchChangeHero } = SpecialGuideEnum;

/** The hero who fights: what he wears, what he can, and what all of it adds up to. */
@component("UIHeroPageView")
export class UIHeroPageView extends Component {
	weaponInfo!: UIHeroEquipInfo;
	armorInfo!: UIHeroEquipInfo;
	/** Shows the worn ring by itself, in the middle of `btnRing`. */
	ringSlot!: Prefab;
	toyInfo!: ToyItem;
	heroInfo!: UIHeroInfo;
	/** How much the hero grows with each pixel of the page's height. */
	heroScale = 0;
	/** All attributes, in place of the skill. */
	propInfo!: UIHeroPropInfo;
	skillInfo!: UIHeroSkillInfo;
	levelProps!: UIHeroLevelProps;
	btnChangeMode!: Button;
	btnChangeHero!: Button;
	/** Over the hero himself. */
	btnRaise!: Button;
	btnWeapon!: Button;
	btnAramor!: Button;
	btnRing!: Button;
	btnToy!: Button;
	/** Marks on `btnChangeMode` what is shown. */
	modeMark!: Node;

	/**
	 * Changed through `showProp` alone, so that it agrees with what the panels show.
	 */
	private isPropShown = false;

	get showProp(): boolean {
		return this.isPropShown;
	}

	/**
	 * Shows either all attributes or the skill with the level's values, never both. The mark's
	 * side comes from its absolute position, so setting the same value twice doesn't flip it: a
	 * mark at 30 goes to 30 for attributes and to -30 for the skill.
	 */
	set showProp(isShown: boolean) {
		this.isPropShown = isShown;
		this.propInfo.node.active = isShown;
		this.skillInfo.node.active = !isShown;
		this.levelProps.node.active = !isShown;
		this.modeMark.x = Math.abs(this.modeMark.x) * (isShown ? 1 : -1);
	}

	override onLoad(): void {
		const opens = (button: Button, entry: PrefabEntry) =>
			button.node.on("click", () => void MgrUi.Instance.openViewAsync(entry), this);
		// The ring becomes the button's first child, so it is drawn beneath whatever else the
		// button holds.
		const ring = instantiate(this.ringSlot);
		this.btnRing.node.addChild(ring);
		ring.siblingIndex = 0;
		opens(this.btnWeapon, UIPrefabs.Weapon);
		opens(this.btnAramor, UIPrefabs.Armor);
		opens(this.btnRing, UIPrefabs.UIRingDetailView);
		opens(this.btnToy, UIPrefabs.UIToyView);
		// Both buttons lead to the same list, and to the same hint while heroes are locked.
		for (const { node } of [this.btnChangeHero, this.btnRaise]) node.on("click", this.openHeroes, this);
		pointAt(GuidePlace.Hero, this.btnChangeHero.node);
		this.btnChangeMode.node.on("click", this.changeMode, this);
		void offerShare(this.heroInfo.node.parent!, "HeroShare", { x: 236, y: -165 });
		pointAt(TouchChangeHero, this.btnRaise.node);
		pointAt(TouchBreakChangeHero, this.btnChangeHero.node);
		pointAt(SpecialGuideEnum.TouchWeaponView, this.btnWeapon.node);
		pointAt(SpecialGuideEnum.TouchArmorView, this.btnAramor.node);
		pointAt(SpecialGuideEnum.TouchRingButton, this.btnRing.node);
		pointAt(SpecialGuideEnum.TouchToyView, this.btnToy.node);
	}

	override onEnable(): void {
		// Measured at each enabling, since the page's height depends on the screen.
		this.heroInfo.spAnim.node.scale = this.heroScale * this.node.height;
		this.showProp = false;
		// Puts the hero's skill in place before `showSkillLock` is handed on, which sets the state
		// of that same skill.
		this.showLeader();
		for (const show of [this.showWorn, this.showToy, this.showLocks, this.showSkillLock]) upToDate(this, show);
	}

	private changeMode(): void {
		this.showProp = !this.showProp;
	}

	/** Opens with him who leads, and the button that raises him. */
	private openHeroes(): void {
		// The lock is read off `btnChangeHero` even if `btnRaise` was tapped, because `showLocks`
		// doesn't handle the latter.
		if (this.btnChangeHero.interactable) void MgrUi.Instance.openViewAsync(UIPrefabs.HeroListView);
		else UnlockCtrl.Instance.showUnclockTips(SysUnlockCfg.Instance.getUnlockDataBySysType(Hero)!);
	}

	// What he wears

	private showWorn(): void {
		// An id without a row in `GearCfg` means that nothing is worn, and the place shows its
		// shadow.
		showGear(this.weaponInfo, MgrGear.Instance.equipWeaponId);
		showGear(this.armorInfo, MgrGear.Instance.equipArmorId);
	}

	private showToy(): void {
		this.toyInfo.init(MgrToy.Instance.getEquipToyId());
	}

	private showLocks(): void {
		// Weapon and armour open together, as they wait for the same system; the ring waits for
		// `HeroRush`.
		const locks: readonly [Button, UNLOCKSYS_ID][] = [
			[this.btnChangeHero, Hero],
			[this.btnWeapon, Equip],
			[this.btnAramor, Equip],
			[this.btnRing, HeroRush],
			[this.btnToy, Toy],
		];
		for (const [button, system] of locks) {
			UnlockCtrl.Instance.refreshUnlockState(UnlockCtrl.Instance.isUnlock(system), button, system);
		}
	}

	// What he can

	/** Another one comes from the list of heroes, which then closes all views. */
	private showLeader(): void {
		// The hero who fights needs a row in `HeroCfg`; without one, reading his skill throws.
		const heroId = HeroData.Instance.battleId;
		this.heroInfo.setHeroId(heroId);
		this.levelProps.showHero(heroId, PROP_TYPE.ATK);
		this.skillInfo.setSkill(HeroCfg.Instance.get(heroId)!.skillId);
	}

	private showSkillLock(): void {
		const heroId = HeroData.Instance.battleId;
		// A hero without a record counts as level 0.
		const level = HeroData.Instance.getData(heroId)?.level ?? 0;
		this.skillInfo.setState(level, HeroCfg.Instance.get(heroId)!.skillUnlockLv);
	}
}

/**
 * Fills one place from the gear's table row and the player's record of it. An empty place recovers
 * by itself when something is put on, since `setName` also hides the shadow that `showEmpty`
 * brought up.
 */
function showGear(slot: UIHeroEquipInfo, id: number): void {
	const gear = GearCfg.Instance.get(id);
	if (!gear) {
		slot.showEmpty();
		return;
	}
	slot.setQuality(gear.quality);
	slot.setIcon(gear.icon);
	slot.setName(gear.name);
	// Worn gear without a record is shown at level 1.
	slot.setLevel(MgrGear.Instance.getData(id)?.level ?? 1);
}
