import { MgrUi, upToDate } from "../../core";
import { type Button, globalEvents, type Node } from "../../engine";
import { neighbours } from "../../player";
import {
	type CardLook,
	type ListItemDelegate,
	type ListView,
	ListViewAdapter,
	type SlotsDelegate,
	type UICandidateItem,
	type UISlots,
} from "../../ui";
import type { CatalogueEntry } from "../card";
import { showProgress, UICardListItem } from "./cardItems";
import { type CardFamily, toggleCard } from "./families";
import { growAllCards, offerGrowth } from "./growing";

enum UIMode {
	Normall = 1,
	/** The player chooses the slot for a card. */
	SelectSolt = 2,
}

/** With them the list fills all cards on low phones, too, and the guide finds whichever it points at. */
const SPARE_LINES = 4;

type Entry = CatalogueEntry<CardLook & { readonly id: number }>;

/** A page with every card of a kind, and the slots for those that fight. */
export abstract class UICardsPage extends ListViewAdapter<Entry> implements ListItemDelegate, SlotsDelegate {
	slots!: UISlots;
	listView!: ListView;
	btnEnhanceAll!: Button;
	/** The card that waits for a slot; its parent covers the rest of the page meanwhile. */
	candidateItem!: UICandidateItem;
	/** None on a tab, whose page has it. */
	btnClose: Button | null = null;

	uiMode = UIMode.Normall;
	candidateId = -1;

	protected abstract readonly family: CardFamily;
	protected abstract get catalogue(): readonly Entry[];

	override onLoad(): void {
		this.slots.delegate = this;
		this.listView.spawnCount = SPARE_LINES;
		this.listView.setAdapter(this);
		this.btnEnhanceAll.node.on("click", this.onClickEnhanceAll, this);
		neighbours.guide.pointAt(this.family.guide.improve, this.btnEnhanceAll.node);
		this.btnClose?.node.on("click", this.onClickClose, this);
		this.candidatePanel.on("click", this.leaveSelection, this);
	}

	abstract onClickClose(): void;

	// What the page shows

	protected open(): void {
		this.refreshList();
		this.showWantedCard();
		this.leaveSelection();
		upToDate(this, this.refresh);
		globalEvents.on(this.family.selectSlot, this.askForSlot, this);
	}

	protected close(): void {
		globalEvents.targetOff(this);
	}

	/** Shows how far the cards have come, and where they stand. */
	protected refresh(): void {
		for (const widget of this.listView.getItems().values()) this.refreshItem(widget.getComponent(UICardListItem)!);
		this.refreshSlots();
		this.refreshBtnStatus();
	}

	refreshList(): void {
		this.setDataSet(this.catalogue);
		this.listView.notifyUpdate();
	}

	refreshSlots(): void {
		this.slots.refreshEquips(this.family.manager.equippedIds);
	}

	refreshBtnStatus(): void {
		offerGrowth(this.btnEnhanceAll, this.family.manager);
	}

	override updateView(widget: Node, _index: number, { cfg }: Entry): void {
		const item = widget.getComponent(UICardListItem)!;
		item.delegate = this;
		item.itemId = cfg.id;
		item.setIcon(cfg.icon);
		item.setQuality(cfg.quality);
		item.setName(cfg.name);
		this.refreshItem(item);
		if (cfg.id === this.family.manager.getMaxOwnId()) this.explain(widget);
	}

	/** The hand is about to point at the best card, or at one for which there is a slot, and can do so only where that is in sight. */
	private showWantedCard(): void {
		const { guide, manager } = this.family;
		const isTaught = neighbours.guide.isCompleteSpecialGuide(guide.card);
		if (isTaught && manager.freePlaces === 0) return;
		const wanted = isTaught ? manager.getBestIdleId() : manager.getMaxOwnId();
		const place = this.catalogue.findIndex(({ cfg }) => cfg.id === wanted);
		if (place >= 0) this.listView.scrollToPage(Math.floor(place / this.listView.column), 1);
	}

	/** Lets the guide point at the best card. */
	protected explain(widget: Node): void {
		neighbours.guide.pointAt(this.family.guide.card, widget);
	}

	private refreshItem(item: UICardListItem): void {
		const { manager, guide } = this.family;
		const isEquipped = manager.getEquipedIdx(item.itemId) >= 0;
		showProgress(item, manager.getProgress(item.itemId));
		if (!manager.getData(item.itemId)) item.showLocked();
		else if (isEquipped) item.showEquiped();
		else item.showNormal();
		item.setEquiped(isEquipped);
		if (item.itemId !== manager.getBestIdleId()) return;
		const isReady = () => item.itemId === manager.getBestIdleId(); // rows take turns
		neighbours.guide.pointAt(guide.join, item.btnEquip!.node, { isReady });
	}

	// Taps

	onListItemClick({ itemId }: UICardListItem): void {
		this.openDetail(itemId);
	}

	/** Puts a card into a slot, or takes it out. Who has never seen that is shown the card first, with the button for it. */
	onListItemEquip({ itemId }: UICardListItem): void {
		const { manager, guide } = this.family;
		const knowsSlots = neighbours.guide.isCompleteSpecialGuide(guide.equip);
		if (knowsSlots && manager.getData(itemId)) toggleCard(this.family, itemId);
		else this.openDetail(itemId);
	}

	onClickEnhanceAll(): void {
		growAllCards(this.family.manager, this.family.enhanceType);
	}

	openDetail(id: number): void {
		void MgrUi.Instance.openViewAsync(this.family.detail, { data: { id, showBtn: true } });
	}

	// Slots

	isLocked(slot: number): boolean {
		return this.family.manager.isLocked(slot);
	}

	isWaitUnLock(slot: number): boolean {
		return this.family.manager.isWaitUnLock(slot);
	}

	getItemInfo(id: number): CardLook {
		return this.family.rows.get(id)!;
	}

	onSelectSlot(slot: number): void {
		const { manager } = this.family;
		const id = manager.getEquipedId(slot);
		if (this.uiMode === UIMode.Normall) {
			if (id >= 0) this.openDetail(id);
		} else if (!this.isLocked(slot)) {
			manager.equip(slot, this.candidateId);
			this.leaveSelection();
		}
	}

	private askForSlot(id: number): void {
		this.candidateId = id;
		this.uiMode = UIMode.SelectSolt;
		this.changeUIMode();
	}

	private leaveSelection(): void {
		this.uiMode = UIMode.Normall;
		this.changeUIMode();
	}

	changeUIMode(): void {
		const isSelecting = this.uiMode === UIMode.SelectSolt;
		this.candidatePanel.active = isSelecting;
		if (isSelecting) {
			this.slots.showCandidates();
			this.refreshCandidateInfo();
		} else this.slots.hideCandidates();
	}

	refreshCandidateInfo(): void {
		const { icon, quality } = this.getItemInfo(this.candidateId);
		const { level, count, needed, isMax } = this.family.manager.getProgress(this.candidateId);
		this.candidateItem.setIcon(icon);
		this.candidateItem.setQuality(quality);
		this.candidateItem.setLevel(level);
		this.candidateItem.setProgress(count, needed, isMax);
	}

	private get candidatePanel(): Node {
		return this.candidateItem.node.parent!;
	}
}
