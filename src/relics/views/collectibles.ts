import { RedDotParam } from "../../core";
import { component, type Found, type Node, Toggle } from "../../engine";
import { IUIItem } from "../../ui";

const MISSING = 130;

/** Names the relics or treasures that the badge of a place counts. */
@component("CollectiblesBadge")
export class CollectiblesBadge extends RedDotParam {
	ids: readonly number[] = [];

	override getRedDotParam(): readonly number[] {
		return this.ids;
	}
}

/** One of the four of a kind, to be looked at in a popup. */
abstract class DetailToggle extends IUIItem {
	/** Says that it can be had or raised. */
	badge!: CollectiblesBadge;
	/** Says that it is worn. */
	equipedFlg!: Node;
	/** A padlock on what is still to be found. */
	missingMark!: Node;

	get toggle(): Found<Toggle> {
		return this.getComponent(Toggle)!;
	}

	setEquipStatus(isEquiped: boolean): void {
		this.equipedFlg.active = isEquiped;
	}

	/** What isn't owned is there like a ghost. */
	setOwned(isOwned: boolean): void {
		this.iconSprite!.setState(isOwned ? "normal" : "gray");
		this.missingMark.active = !isOwned;
		this.iconSprite!.node.opacity = isOwned ? 255 : MISSING;
	}
}

@component("UIRelicDetailToggle")
export class UIRelicDetailToggle extends DetailToggle {
	relicId = 0;
}

@component("UITeasureDetailToggle")
export class UITeasureDetailToggle extends DetailToggle {
	treasureId = 0;

	setEquipState(isEquiped: boolean): void {
		this.setEquipStatus(isEquiped);
	}
}
