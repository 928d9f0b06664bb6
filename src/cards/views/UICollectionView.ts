import { COLLECTION_TYPE, GlobalEvent, GuidePlace } from "../../core";
import {
	type Button,
	Component,
	component,
	globalEvents,
	type Layout,
	type ScrollView,
	Toggle,
	type ToggleGroup,
} from "../../engine";
import { InsertAdType, MgrAds, OpenUIType } from "../../platform";
import { CollectionData, neighbours } from "../../player";
import { CollectionCfg } from "../../tables";
import { calledTab, UIPool, VIEW_ANIM_EVENT } from "../../ui";
import { UICollectionListItem } from "./UICollectionListItem";

const SCROLL_SECONDS = 0.2;

/** The tab of one kind of collections. Besides taps, it reports each time it is shown while it is on. */
@component("UICollectionToggle")
export class UICollectionToggle extends Component {
	type = COLLECTION_TYPE.Gear;
	delegate: { onToggle(type: COLLECTION_TYPE): void } | null = null;

	override onLoad(): void {
		this.node.on("toggle", this.report, this);
	}

	override onEnable(): void {
		this.report();
	}

	private report(): void {
		if (this.getComponent(Toggle)!.isChecked) this.delegate?.onToggle(this.type);
	}
}

/** The album: sets of cards that make the hero stronger together. */
@component("UICollectionView")
export class UICollectionView extends UIPool {
	toggleContainer!: ToggleGroup;
	layout!: Layout;
	scrollView!: ScrollView;
	btnClose!: Button;

	/** The kind that is shown, none while it is closed. */
	type: COLLECTION_TYPE | null = null;
	/** By collection id. */
	readonly items = new Map<number, UICollectionListItem>();

	override onLoad(): void {
		for (const toggle of this.toggleContainer.toggles) toggle.getComponent(UICollectionToggle)!.delegate = this;
		this.btnClose.node.on("click", this.onClickClose, this);
	}

	/** It opens where a badge calls, or where it was left. */
	override onEnable(): void {
		calledTab(this.toggleContainer.toggles)?.check();
		globalEvents.on(GlobalEvent.CollectionLvup, this.turnToRaisable, this);
		MgrAds.Instance.showBanner(OpenUIType.Collection);
	}

	override onDisable(): void {
		this.type = null;
		globalEvents.targetOff(this);
		MgrAds.Instance.hideBanner();
	}

	onToggle(type: COLLECTION_TYPE): void {
		this.setType(type);
	}

	setType(type: COLLECTION_TYPE): void {
		if (type === this.type) return;
		this.type = type;
		this.refreshList(type);
	}

	private refreshList(type: COLLECTION_TYPE): void {
		this.clear();
		this.items.clear();
		for (const { id } of CollectionCfg.Instance.getTypeCollections(type)) {
			const node = this.get();
			this.layout.node.addChild(node);
			const item = node.getComponent(UICollectionListItem)!;
			item.setCollectionId(id);
			this.items.set(id, item);
		}
		this.layout.updateLayout();
		if (!this.turnToRaisable()) this.scrollView.scrollToTop();
	}

	/** Scrolls to the first collection that can be raised. Answers whether there is one. */
	private turnToRaisable(): boolean {
		const [first] = CollectionData.Instance.getLvupEnableItems(this.type!);
		if (!first) return false;
		neighbours.guide.pointAt(GuidePlace.RaiseCollection, this.items.get(first.id)!.btnEnhance.node);
		const share = [...this.items.keys()].indexOf(first.id) / Math.max(1, this.items.size - 1);
		this.scrollView.scrollToPercentVertical(1 - share, SCROLL_SECONDS);
		return true;
	}

	private onClickClose(): void {
		MgrAds.Instance.showInterstitial(InsertAdType.UICloseAd, OpenUIType.Collection);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}
