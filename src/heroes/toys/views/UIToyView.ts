import {
	ASSET_TYPE,
	GlobalEvent,
	MenuPageId,
	MgrUi,
	NumberPlus,
	SpecialGuideEnum,
	ToggleShopType,
	UIPrefabs,
	upToDate,
} from "../../../core";
import { type Button, component, globalEvents, type Label, type Node, type Widget } from "../../../engine";
import { NONE, neighbours } from "../../../player";
import {
	growPanel,
	type ListView,
	ListViewAdapter,
	paintPrice,
	shortOf,
	showFreeCells,
	shutButton,
	UIAssetInfo,
	VIEW_ANIM_EVENT,
} from "../../../ui";
import { MgrToy } from "../MgrToy";
import type { ToyInfoData } from "../toy";
import type { UIToyDetailView } from "./UIToyDetailView";
import { UIToyListItem } from "./UIToyListItem";

const { TouchCombineButton, TouchEquipToyButton, TouchFirstToy } = SpecialGuideEnum;

/** Of the whole window, and of what lies above and below the toys. */
export const TOY_BOX_HEIGHT = 1154;
export const AROUND_TOYS = { top: 525, bottom: 117 };
/** How far the way to new toys stands from the middle, while there is another button. */
export const SUMMON_ASIDE = 164;
/** The same while there is no toy to tell of. */
const EMPTY_HEIGHT = 520;
const AROUND_NO_TOYS = { top: 130, bottom: 124 };

/** The bag of toys, and everything that can be done with the chosen one. */
@component("UIToyView")
export class UIToyView extends ListViewAdapter<ToyInfoData> {
	panel!: Node;
	/** Holds the toys. */
	box!: Widget;
	/** What makes no sense without any toy. */
	aboutToys: Node[] = [];
	toyInfo!: UIToyDetailView;
	listView!: ListView;
	lvUpButton!: Button;
	lvUpLabel!: Label;
	lvUpMaxButton!: Button;
	lvUpMaxLabel!: Label;
	equipButton!: Button;
	unEquipButton!: Button;
	toyCountLabel!: Label;
	/** Its parent explains the chips. */
	toyChipLabel!: Label;
	summonButton!: Button;
	mergeButton!: Button;
	/** One for each order of the bag; the one that holds is shown. */
	orderBtns: Button[] = [];
	/** Shown while the bag is empty. */
	emptyNode!: Node;
	/** Shows where more toys would lie, as long as the list needn't scroll. */
	freeCells!: Node;

	override onLoad(): void {
		const toys = MgrToy.Instance;
		const acts = (button: Button, act: (toyId: number) => void) =>
			button.node.on("click", () => act(toys.getSelectId()), this);
		acts(this.lvUpButton, (toyId) => toys.strengthenToy(toyId));
		acts(this.lvUpMaxButton, (toyId) => toys.maxStrengthenToy(toyId));
		acts(this.unEquipButton, () => toys.unEquipToy());
		acts(this.equipButton, (toyId) => toys.equipToy(toyId));
		this.summonButton.node.on("click", this.goToSummon, this);
		this.mergeButton.node.on("click", () => void MgrUi.Instance.openViewAsync(UIPrefabs.UIToyMergeView), this);
		for (const [index, button] of this.orderBtns.entries()) {
			button.node.on("click", () => toys.setToyOrderIndex((index + 1) % this.orderBtns.length), this);
		}
		const chips = this.toyChipLabel.node.parent!;
		chips.on("touch-end", () => void UIAssetInfo.addPop(ASSET_TYPE.ToyChip, chips), this);
		neighbours.guide.pointAt(TouchEquipToyButton, this.equipButton.node);
		neighbours.guide.pointAt(TouchCombineButton, this.mergeButton.node);
		this.listView.setAdapter(this);
	}

	override onEnable(): void {
		const toys = MgrToy.Instance;
		const first = toys.getOrderToyData()[0]?.toyId ?? NONE;
		toys.setSelectId(toys.getEquipToyId() === NONE ? first : toys.getEquipToyId());
		for (const show of [this.refreshChoice, this.refreshList, this.refreshCounts]) upToDate(this, show);
	}

	override updateView(widget: Node, index: number, { toyId }: ToyInfoData): void {
		if (index === 0) neighbours.guide.pointAt(TouchFirstToy, widget);
		widget.getComponent(UIToyListItem)!.init(toyId);
	}

	private refreshChoice(): void {
		this.toyInfo.init(MgrToy.Instance.getSelectId());
		for (const widget of this.listView.getItems().values()) {
			const item = widget?.getComponent(UIToyListItem);
			item?.freshView(item.getToyId());
		}
	}

	private refreshList(): void {
		const toys = MgrToy.Instance;
		this.setDataSet([...toys.getOrderToyData()]); // the merge sorts the bag in its own way
		this.listView.notifyUpdate();
		const isEmpty = toys.getToyCount() === 0;
		this.emptyNode.active = isEmpty;
		showFreeCells(this.freeCells, toys.getToyCount());
		for (const [index, button] of this.orderBtns.entries())
			button.node.active = !isEmpty && index === toys.getToyOrderIndex();
		this.arrange(isEmpty);
	}

	private arrange(isEmpty: boolean): void {
		for (const node of this.aboutToys) node.active = !isEmpty;
		this.summonButton.node.x = isEmpty ? 0 : -SUMMON_ASIDE;
		Object.assign(this.box, isEmpty ? AROUND_NO_TOYS : AROUND_TOYS);
		growPanel(this.panel, isEmpty ? EMPTY_HEIGHT : TOY_BOX_HEIGHT);
	}

	private refreshCounts(): void {
		const toys = MgrToy.Instance;
		this.toyCountLabel.string = `${toys.getToyCount()}/${toys.getMaxToyCount()}`;
		this.toyChipLabel.string = NumberPlus.format(toys.getToyChipCount());
		this.refreshButtons();
	}

	private refreshButtons(): void {
		const toys = MgrToy.Instance;
		const toyId = toys.getSelectId();
		const isChosen = toys.getToyData(toyId) !== null;
		const canRise = isChosen && toys.canStrengthen(toyId);
		const cost = isChosen ? toys.getCostCount(toyId) : 0;
		const canPay = cost <= Math.trunc(Number(toys.getToyChipCount()));
		for (const button of [this.lvUpButton, this.lvUpMaxButton]) {
			button.node.active = canRise;
			shutButton(button, "dear", !canPay, shortOf(ASSET_TYPE.ToyChip));
		}
		for (const price of [this.lvUpLabel, this.lvUpMaxLabel]) paintPrice(price, canPay);
		this.lvUpLabel.string = isChosen ? NumberPlus.format(cost) : "";
		this.lvUpMaxLabel.string = isChosen ? NumberPlus.format(toys.getMaxLvCostCount(toyId).count) : "";
		const isEquipped = isChosen && toyId === toys.getEquipToyId();
		this.equipButton.node.active = isChosen && !isEquipped;
		this.unEquipButton.node.active = isEquipped;
	}

	private goToSummon(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
		globalEvents.emit(GlobalEvent.ChangeMenu, MenuPageId.Shop, ToggleShopType.Summon);
		globalEvents.emit(GlobalEvent.GuideScrollToSummonLast);
	}
}
