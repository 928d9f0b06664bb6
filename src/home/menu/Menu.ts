import { GlobalEvent, MenuPageId, type PrefabEntry, UNLOCKSYS_ID, upToDate } from "../../core";
import { Component, component, globalEvents, type Toggle, type ToggleGroup } from "../../engine";
import { InsertAdType, MgrAds, OpenUIType } from "../../platform";
import { UnlockCtrl } from "../../player";
import { MenuItem } from "./MenuItem";
import type { MenuPage } from "./MenuPage";

/** The toggle that stands for the battle: leaving it shows no ad. */
const BATTLE_TOGGLE = "toggle3";
/** Where an ad is shown when the player leaves a page, by the toggle's name. */
const places: Readonly<Record<string, OpenUIType>> = {
	toggle1: OpenUIType.Hero,
	toggle2: OpenUIType.Partner,
	toggle4: OpenUIType.Mine,
	toggle5: OpenUIType.Shop,
};
/** The systems that open the pages; the heroes' page is never locked. */
const pages = new Map<UNLOCKSYS_ID, MenuPageId>([
	[UNLOCKSYS_ID.Partner, MenuPageId.Panter],
	[UNLOCKSYS_ID.BossRush, MenuPageId.Boss],
	[UNLOCKSYS_ID.Mine, MenuPageId.Mine],
	[UNLOCKSYS_ID.Shop, MenuPageId.Shop],
]);

/** The five pages at the foot of the screen. None is open while the player watches the battle. */
@component("Menu")
export class Menu extends Component {
	toggleContainer!: ToggleGroup;
	menuPageContent!: MenuPage;
	/** In the order of `MenuToggleType`. */
	menuToggles: Toggle[] = [];

	/** The toggle of the page that was opened last; unchecked when that page has been closed for it. */
	lastToggle: Toggle | null = null;

	override onLoad(): void {
		for (const toggle of this.toggleContainer.toggles) toggle.node.on("toggle", this.onToggleMenu, this);
		this.menuPageContent.node.on("page-closed", this.uncheckLast, this);
	}

	override onEnable(): void {
		globalEvents.on(GlobalEvent.ChangeMenu, this.check, this);
		globalEvents.on(GlobalEvent.ShowPageView, this.showPageView, this);
		globalEvents.on(GlobalEvent.ClosePageView, this.closePageView, this);
		globalEvents.on(GlobalEvent.CloseAllView, this.uncheckLast, this);
		upToDate(this, this.checkLocks);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	/** Opens the page of a toggle, unless it is open. */
	showPageView(index: number, data?: unknown): void {
		const toggle = this.menuToggles[index];
		if (!toggle || (toggle === this.lastToggle && toggle.isChecked)) return;
		toggle.isChecked = true;
		this.onToggleMenu(toggle, data);
	}

	/** Closes the page of a toggle, if it is open. */
	closePageView(index: number): void {
		const toggle = this.menuToggles[index];
		if (!toggle?.isChecked) return;
		toggle.isChecked = false;
		this.onToggleMenu(toggle);
	}

	check(pageId: MenuPageId, data?: unknown): void {
		const toggle = this.findToggle(pageId);
		if (!toggle) return;
		toggle.isChecked = true;
		this.onToggleMenu(toggle, data);
	}

	checkLock(system: UNLOCKSYS_ID): void {
		const toggle = this.findToggle(pages.get(system) ?? MenuPageId.Hero);
		if (toggle) UnlockCtrl.Instance.refreshUnlockState(UnlockCtrl.Instance.isUnlock(system), toggle, system);
	}

	private checkLocks(): void {
		for (const system of pages.keys()) this.checkLock(system);
	}

	/** Runs at every tap on a toggle, and whenever code has switched one. */
	private onToggleMenu(toggle: Toggle, data?: unknown): void {
		if (!toggle.isChecked) this.closePage(toggle);
		else this.openPage(toggle, data);
	}

	private openPage(toggle: Toggle, data: unknown): void {
		if (this.lastToggle) this.offerAd(this.lastToggle);
		this.lastToggle = toggle;
		void this.menuPageContent.show(pageOf(toggle), data).then((isOpen) => {
			if (!isOpen) this.uncheckLast();
		});
	}

	private closePage(toggle: Toggle): void {
		this.offerAd(toggle);
		this.lastToggle = null;
		this.menuPageContent.hide();
	}

	/** The page has gone by itself. */
	private uncheckLast(): void {
		if (this.lastToggle) this.lastToggle.isChecked = false;
	}

	private offerAd(left: Toggle): void {
		const { name } = left.node;
		if (name !== BATTLE_TOGGLE) MgrAds.Instance.showInterstitial(InsertAdType.UICloseAd, places[name]!);
	}

	private findToggle(pageId: MenuPageId): Toggle | undefined {
		return this.menuToggles.find((toggle) => toggle.getComponent(MenuItem)?.pageId === pageId);
	}
}

function pageOf(toggle: Toggle): PrefabEntry {
	return toggle.getComponent(MenuItem)!.getPageView();
}
