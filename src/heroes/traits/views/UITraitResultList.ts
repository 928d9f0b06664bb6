/*
 * Shows the trait slots and lets a tap lock or unlock one. The items are made once and afterwards
 * only refilled from `TraitData`; a tap changes nothing here itself but asks `MgrTrait`, which
 * keeps the rule that empty slots can't be locked. After a roll, `reveal` brings in the slots that
 * weren't locked.
 */
import { Language, type PROP_TYPE, upToDate } from "../../../core";
import { Component, component, type Label, type Layout, type Sprite, type SpriteFrame } from "../../../engine";
import { TRAIT_SLOT_COUNT, TraitData } from "../../../player";
import { PropCfg, TraitCfg } from "../../../tables";
import { revealOneByOne, type UIGradeLabel, UIPool } from "../../../ui";
import { MgrTrait } from "../MgrTrait";
import type { UITraitKindIcon } from "./UITraitKindIcon";

/** The edge of a slot. */
const KEPT = "#CE7724";
const LOOSE = "#714441";

/** A slot with its trait. A tap keeps the trait, or lets it go. */
@component("UITraitResultListItem")
export class UITraitResultListItem extends Component {
	comboIcon!: UITraitKindIcon;
	gradeLabel!: UIGradeLabel;
	descLabel!: Label;
	lockSprite!: Sprite;
	lockedSpriteFrame!: SpriteFrame;
	unlockSpriteFrame!: SpriteFrame;
	/** The paper within the slot's edge. */
	face!: Sprite;
	/** Of a slot that the next roll changes, and of one that is kept. */
	faces!: readonly SpriteFrame[];

	/**
	 * Index of the slot in `TraitData`, set by the list when it creates the item.
	 */
	slot = 0;

	setComboKind(kind: number): void {
		this.comboIcon.setKind(kind);
	}

	setGrade(grade: number): void {
		this.gradeLabel.setGrade(grade);
	}

	setProp(type: PROP_TYPE, value: number): void {
		this.descLabel.string = PropCfg.Instance.getDesc(type, value);
	}

	/**
	 * Lock sign, paper and edge change together; `faces` holds the loose paper at 0 and the kept
	 * one at 1.
	 */
	setStatus(isLocked: boolean): void {
		this.lockSprite.spriteFrame = isLocked ? this.lockedSpriteFrame : this.unlockSpriteFrame;
		this.face.spriteFrame = this.faces[isLocked ? 1 : 0]!;
		this.node.color = isLocked ? KEPT : LOOSE;
	}

	/**
	 * Resets the lock's look as well, since the item may have shown a kept trait before.
	 */
	showEmpty(): void {
		this.setStatus(false);
		this.descLabel.string = Language.Instance.getLangByID("Empty");
		this.gradeLabel.setEmpty();
		this.comboIcon.setEmpty();
	}
}

/** The five slots. */
@component("UITraitResultList")
export class UITraitResultList extends UIPool {
	content!: Layout;

	private items: UITraitResultListItem[] = [];

	/**
	 * The items have to exist before the first `refresh`, which fills them but creates none.
	 */
	override onLoad(): void {
		this.create();
	}

	override onEnable(): void {
		upToDate(this, this.refresh);
	}

	refresh(): void {
		for (const item of this.items) {
			const { id, kind, lock } = TraitData.Instance.getSlotData(item.slot);
			const trait = TraitCfg.Instance.get(id);
			// An empty slot has an id below 0, for which the table has no trait.
			if (!trait) {
				item.showEmpty();
				continue;
			}
			item.setProp(trait.propType, trait.propAdd);
			item.setGrade(trait.quality);
			item.setStatus(lock);
			item.setComboKind(kind);
		}
	}

	/** After a roll, what is new comes in turn. */
	reveal(): void {
		// A roll spares locked slots and leaves the locks as they are, so the slots unlocked now
		// are the ones that were rolled.
		const isNew = ({ slot }: UITraitResultListItem) => !TraitData.Instance.getSlotData(slot).lock;
		revealOneByOne(this.items.filter(isNew).map(({ node }) => node));
	}

	getItem(slot: number): UITraitResultListItem | undefined {
		return this.items[slot];
	}

	private create(): void {
		// Items are created in slot order, so a slot's number is also its position in `items`, as
		// `getItem` expects.
		this.items = Array.from({ length: TRAIT_SLOT_COUNT }, (_, slot) => {
			const item = this.get().getComponent(UITraitResultListItem)!;
			item.slot = slot;
			this.content.node.addChild(item.node);
			item.node.on("click", () => MgrTrait.Instance.changeLockStatus(slot), this);
			return item;
		});
	}
}
