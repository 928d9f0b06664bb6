import { GlobalEvent, MgrUi, SpecialGuideEnum, textOf, UIPrefabs } from "../../../core";
import { type Button, component, globalEvents, type Node, services } from "../../../engine";
import { NONE, neighbours } from "../../../player";
import { type ListView, ListViewAdapter, showFreeCells, shutButton } from "../../../ui";
import { MgrToy } from "../MgrToy";
import type { ToyInfoData } from "../toy";
import type { ToyItem } from "./ToyItem";
import { UIToyMergeListItem } from "./UIToyMergeListItem";
import type { UIToyMergePreview } from "./UIToyMergePreview";

/** Several toys of a quality become one of the next. The first one chosen is the one that rises. */
@component("UIToyMergeView")
export class UIToyMergeView extends ListViewAdapter<ToyInfoData> {
	listView!: ListView;
	/** Shows where more toys would lie, as long as the list needn't scroll. */
	freeCells!: Node;
	preview!: UIToyMergePreview;
	sourceToyItem!: ToyItem;
	materialToyItem1!: ToyItem;
	materialToyItem2!: ToyItem;
	/** The place of the second material, which not every merge takes. */
	materialToyItem2ParentNode!: Node;
	mergeBtn!: Button;
	btnClose!: Button;

	/** In the order of the choice. */
	chooseToyIds: number[] = [];
	/** That of the first one, −1 for none. */
	curQuality = NONE;

	override onLoad(): void {
		this.sourceToyItem.node.on("click", this.reset, this);
		for (const item of this.materials) item.node.on("click", () => this.letGo(item.getToyId()), this);
		this.mergeBtn.node.on("click", this.merge, this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchCloseToyView, this.btnClose.node);
		this.listView.setAdapter(this);
	}

	override onEnable(): void {
		this.reset();
		globalEvents.on(GlobalEvent.SelectMergeToy, this.askFor, this);
		globalEvents.on(GlobalEvent.UnSelectMergeToy, this.letGo, this);
		globalEvents.on(GlobalEvent.SelectToySure, this.choose, this);
		globalEvents.on(GlobalEvent.SelectToyCancell, this.refreshList, this);
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	override updateView(widget: Node, _index: number, toy: ToyInfoData): void {
		const item = widget.getComponent(UIToyMergeListItem)!;
		const isChosen = this.chooseToyIds.includes(toy.toyId);
		item.init(toy.toyId);
		item.showChoice(isChosen, !isChosen && !this.fits(toy));
	}

	/** Whether a toy could join those that are chosen. */
	private fits({ id, quality }: ToyInfoData): boolean {
		if (this.chooseToyIds.length >= MgrToy.Instance.getToyCfg(id)!.qualityUp) return false;
		return this.curQuality === NONE || quality === this.curQuality;
	}

	private get materials(): ToyItem[] {
		return [this.materialToyItem1, this.materialToyItem2];
	}

	private reset(): void {
		this.chooseToyIds = [];
		this.curQuality = NONE;
		for (const { node } of [this.sourceToyItem, ...this.materials]) node.active = false;
		this.preview.show(NONE);
		this.refreshList();
	}

	private refreshList(): void {
		this.setDataSet([...MgrToy.Instance.getMergeOrderToyData()]); // the page behind sorts the bag anew
		this.listView.notifyUpdate();
		showFreeCells(this.freeCells, MgrToy.Instance.getToyCount());
		this.refreshButton();
	}

	/** It is open when all that the merge takes has been chosen, and says until then what that is. */
	private refreshButton(): void {
		const source = MgrToy.Instance.getToyData(this.chooseToyIds[0] ?? NONE);
		const count = source ? MgrToy.Instance.getToyCfg(source.id)!.qualityUp : Number.POSITIVE_INFINITY;
		const why = source ? textOf("toy_merge_needs", { count }) : textOf("toy_merge_hint");
		shutButton(this.mergeBtn, "locked", this.chooseToyIds.length < count, why);
	}

	/** Shows what the player is about to give away. */
	private askFor(toyId: number): void {
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIToySelectedView, { data: { toyId } });
	}

	private choose(toyId: number): void {
		if (this.chooseToyIds.includes(toyId)) {
			services.log.log("不能重复添加同一个");
			return;
		}
		if (!this.fits(MgrToy.Instance.getToyData(toyId)!)) return; // quick taps open several windows that ask
		this.chooseToyIds.push(toyId);
		if (this.curQuality === NONE) this.chooseSource(toyId);
		else
			showIn(
				this.materials.find(({ node }) => !node.active),
				toyId,
			);
		this.refreshList();
	}

	private chooseSource(toyId: number): void {
		const { id, quality } = MgrToy.Instance.getToyData(toyId)!;
		this.curQuality = quality;
		showIn(this.sourceToyItem, toyId);
		this.preview.show(toyId);
		this.materialToyItem2ParentNode.active = MgrToy.Instance.getToyCfg(id)!.qualityUp > 2;
	}

	/** Without its first toy there is no merge. */
	private letGo(toyId: number): void {
		if (toyId === this.chooseToyIds[0]) {
			this.reset();
			return;
		}
		for (const { node } of this.materials.filter((item) => item.getToyId() === toyId)) node.active = false;
		this.chooseToyIds = this.chooseToyIds.filter((other) => other !== toyId);
		this.refreshList();
	}

	private merge(): void {
		const [source, ...materials] = this.chooseToyIds;
		if (source === undefined || !MgrToy.Instance.merge(source, materials)) return;
		this.reset();
		globalEvents.emit(GlobalEvent.MergeSuccess);
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIToyReceiveView, { data: { toyId: source } });
	}
}

function showIn(item: ToyItem | undefined, toyId: number): void {
	if (!item) return;
	item.node.active = true;
	item.init(toyId);
}
