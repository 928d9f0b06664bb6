import { TOY_IMAGE_URL } from "../../../core";
import { component, type Label, type Node, type Sprite } from "../../../engine";
import { NONE } from "../../../player";
import { ToyCfg } from "../../../tables";
import { IUIItem, UIIcon } from "../../../ui";
import { MgrToy } from "../MgrToy";

/** What a toy's icon is for; only the prefabs tell them apart. */
export enum ToyItemViewType {
	Icon = 0,
	ToyListItem = 1,
	MergeListItem = 2,
}

/** The icon of a toy, with its level and the badge of its hero. */
@component("ToyItem")
export class ToyItem extends IUIItem {
	toyItemViewType = ToyItemViewType.Icon;
	/** Covers a toy that can't be chosen. */
	maskNode: Node | null = null;
	lvLabel!: Label;
	/** Its parent is the badge. */
	heroIcon!: Sprite;
	/** Says what belongs here, while there is nothing. */
	emptyNode: Node | null = null;
	/** "In the hero's hand". */
	equipNode: Node | null = null;

	/** −1 for an empty place. */
	protected toyId = NONE;
	/** The row of a toy that is only a promise. */
	private previewId = NONE;

	/** Shows a toy of the bag, nothing (−1), or the toy that a row of the table describes. */
	init(toyId: number, id = NONE): void {
		this.toyId = toyId;
		this.previewId = id;
		this.freshView(toyId);
	}

	getToyId(): number {
		return this.toyId;
	}

	freshView(toyId: number): void {
		const toy = toyId === NONE ? null : MgrToy.Instance.getToyData(toyId);
		const row = toyId === NONE ? undefined : ToyCfg.Instance.get(toy?.id ?? this.previewId);
		this.heroIcon.node.parent!.active = row !== undefined;
		if (this.emptyNode) this.emptyNode.active = !row;
		if (!row) {
			this.setQuality(1);
			this.setEmpty();
			this.lvLabel.string = "";
			return;
		}
		const { icon, heroId, quality } = row;
		this.setQuality((toy?.quality ?? quality) - 1);
		this.lvLabel.string = `LV${toy?.toyLevel ?? 1}`;
		this.setIconUrl(`${TOY_IMAGE_URL}/${icon}`);
		this.setHeroIcon(`${TOY_IMAGE_URL}/icon_h${heroId}`);
	}

	setHeroIcon(path: string): void {
		const { node } = this.heroIcon;
		node.active = path !== "";
		(node.getComponent(UIIcon) ?? node.addComponent(UIIcon)).setIconUrl(path);
	}

	setEquip(isEquipped: boolean): void {
		if (this.equipNode) this.equipNode.active = isEquipped;
	}
}
