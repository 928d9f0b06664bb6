import { Language } from "../../core";
import { component, type Label, type Sprite, type SpriteFrame } from "../../engine";
import { UIListViewItem } from "../../ui";
import type { CardProgress } from "../card";

/** A card of a page, with a button that puts it into a slot or takes it out. */
export abstract class UICardListItem extends UIListViewItem {
	nameLabel!: Label;
	equipSprite!: Sprite;
	/** The faces of that button. */
	putInSf!: SpriteFrame;
	takeOutSf!: SpriteFrame;

	setName(languageId: string): void {
		this.nameLabel.string = Language.Instance.getLangByID(languageId);
	}

	/** The level has a ground of its own. */
	protected override showState(state: { isOwned: boolean; isEquipped: boolean }): void {
		super.showState(state);
		this.levelLabel.node.parent!.active = state.isOwned;
	}

	setEquiped(isEquipped: boolean): void {
		this.equipSprite.spriteFrame = isEquipped ? this.takeOutSf : this.putInSf;
	}
}

@component("UIPartnerListItem")
export class UIPartnerListItem extends UICardListItem {}

@component("UISkillListItem")
export class UISkillListItem extends UICardListItem {}

/** Shows how far a card has come, and whether it can go further. */
export function showProgress(item: UIListViewItem, { level, count, needed, isMax, canGrow }: CardProgress): void {
	item.setLevel(level);
	item.setProgress(count, needed, isMax);
	item.setRedPoint(canGrow);
}
