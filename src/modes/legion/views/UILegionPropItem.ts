/*
 * Fills a gift card from an offer and tells whether the player has picked it. The offer stays on
 * the card, so that whoever reads isChosen can take the gift from the same place.
 */
import { AssetMgr, BUNDLE_NAMES, Language, LEGION_IMAGE_URL, LegionUpType, textOf } from "../../../core";
import { Component, component, type Label, type Node, type Sprite, type SpriteFrame, Toggle } from "../../../engine";
import { type LegionOffer, LegionRandCfg } from "../../../tables";
import { describeBonus } from "./describeBonus";
import { SIDE_COLORS } from "./sides";

/** A gift that the crowd offers, to be chosen. Its node is a toggle. */
@component("UILegionPropItem")
export class UILegionPropItem extends Component {
	ringName!: Label;
	desc!: Label;
	/** Whom it is for, in his colour. */
	typeLabel!: Label;
	icon!: Sprite;
	bg!: Sprite;
	/** Ordinary, and with strong enemies. */
	bgFrames: SpriteFrame[] = [];

	/** Says that strong enemies come with it. */
	warning!: Node;

	/**
	 * Unset until init has run with a valid id.
	 */
	offer!: LegionOffer;

	get isChosen(): boolean {
		return this.getComponent(Toggle)!.isChecked;
	}

	init(offer: LegionOffer): void {
		// An offer without a valid id leaves the card as it was, the former offer included.
		if (offer.id <= 0) return;
		this.offer = offer;
		const { name, icon } = LegionRandCfg.Instance.get(offer.id)!;
		const language = Language.Instance;
		const isForSquad = offer.upType === LegionUpType.Plimber;
		this.ringName.string = language.getLangByID(name);
		this.icon.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${LEGION_IMAGE_URL}/${icon}`);
		this.desc.string = describe(offer);
		this.typeLabel.string = language.getLangByID(isForSquad ? "LegionRush_Tips_2" : "LegionRush_Tips_3");
		this.typeLabel.node.color = isForSquad ? SIDE_COLORS.squad : SIDE_COLORS.ring;
		this.bg.spriteFrame = this.bgFrames[offer.isPowerEnemy ? 1 : 0];
		this.warning.active = offer.isPowerEnemy;
	}
}

/**
 * A propId of 0 has no bonus to describe and returns first, with the text for a better ring.
 * Otherwise a ring gift gets a closing phrase that a squad gift does without.
 */
function describe({ propId, upNumValue, upType }: LegionOffer): string {
	if (propId === 0) return textOf("AddRingQuality");
	return describeBonus(propId, upNumValue) + (upType === LegionUpType.Ring ? textOf("LegionRush_Tips_4") : "");
}
