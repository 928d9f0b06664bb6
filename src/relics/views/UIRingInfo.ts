/*
 * Shows the selected ring and offers to salvage, strengthen, wear or take it off. The selection
 * belongs to MgrRing and is read anew each time, so this panel keeps no copy that could go stale.
 * On enabling, two drawing methods are handed to upToDate: freshView() for what the ring is and
 * adds, and showButtons() for what can be done and what it costs. Both must cope with no ring
 * being selected. The buttons call MgrRing, salvage by way of a confirmation.
 */
import {
	ASSET_TYPE,
	COLOR_GREEN,
	COLOR_WHITE,
	Language,
	NumberPlus,
	PROP_TYPE,
	SpecialGuideEnum,
	textOf,
	upToDate,
} from "../../core";
import { type Button, Component, component, instantiate, Label, type Node } from "../../engine";
import { neighbours } from "../../player";
import { PropCfg, SkillCfg } from "../../tables";
import { paintPrice, ringColor, shortOf, shutButton, UIAssetInfo, type UIGradeLabel } from "../../ui";
import { MgrRing } from "../MgrRing";
import { confirmSalvage } from "./confirmSalvage";
import type { UIRingEquipInfo } from "./UIRingEquipInfo";

/** The selected ring: what it adds, and what can be done with it. */
@component("UIRingInfo")
export class UIRingInfo extends Component {
	uiEquipInfo!: UIRingEquipInfo;
	nameLabel!: Label;
	qualityLabel!: UIGradeLabel;
	atkUpLabel!: Label;
	hpUpLabel!: Label;
	/** Holds the lines of what it adds besides, made after the template. */
	propParent!: Node;
	propItem!: Node;
	breakButton!: Button;
	lvUpButton!: Button;
	equipButton!: Button;
	unEquipButton!: Button;
	ringCountLabel!: Label;
	ringChipLabel!: Label;
	breakLabel!: Label;
	lvUpLabel!: Label;
	/** In the colour of the quality. */
	ringIconNode!: Node;
	/** What every ring adds; and what asks for a choice as long as there is none. */
	factsNode!: Node;
	hintNode!: Node;

	override onLoad(): void {
		// The template stays among the children but is never seen; only its copies are.
		this.propItem.active = false;
		const onPress = (button: Button, act: () => void) => button.node.on("click", act, this);
		onPress(this.breakButton, () => this.salvage());
		// The ring is looked up at the moment of the tap, so these handlers follow the selection
		// without being attached again.
		onPress(this.lvUpButton, () => MgrRing.Instance.strengthenRing(this.ringId));
		onPress(this.equipButton, () => MgrRing.Instance.equipRing(this.ringId));
		onPress(this.unEquipButton, () => MgrRing.Instance.unEquipRing());
		const chips = this.ringChipLabel.node.parent!;
		chips.on("touch-end", () => void UIAssetInfo.addPop(ASSET_TYPE.RingChip, chips), this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchRingEquipButton, this.equipButton.node);
	}

	override onEnable(): void {
		// Each is passed as a bare method, so upToDate has to be given this view as well.
		for (const show of [this.freshView, this.showButtons]) upToDate(this, show);
	}

	freshSelect(): void {
		this.freshView();
	}

	freshView(): void {
		const { ringId } = this;
		const rings = MgrRing.Instance;
		const ring = rings.getRingData(ringId);
		this.uiEquipInfo.freshView(ringId);
		this.factsNode.active = ring !== null;
		// Asks for a choice only when there is something to choose. With no rings at all, both the
		// facts and the hint are hidden.
		this.hintNode.active = ring === null && rings.getRingCount() > 0;
		this.nameLabel.string = Language.Instance.getLangByID(rings.getRingCfg(ringId)?.name ?? "");
		// Without a ring, name and icon take the colour of quality 2.
		for (const node of [this.nameLabel.node, this.ringIconNode]) node.color = ringColor(ring?.quality ?? 2);
		if (ring) this.qualityLabel.setGrade(ring.quality);
		else this.qualityLabel.setEmpty();
		this.atkUpLabel.string = ring ? `${NumberPlus.format(rings.getAtkUp(ringId))}%` : "";
		this.hpUpLabel.string = ring ? `${NumberPlus.format(rings.getHpUp(ringId))}%` : "";
		this.showProps();
	}

	private get ringId(): number {
		return MgrRing.Instance.getSelectId();
	}

	private showProps(): void {
		// Goes through a copy of the list, since destroying lines may change the children during
		// the loop. The template must survive, or addLine() would have nothing to copy.
		for (const line of [...this.propParent.children]) if (line !== this.propItem) line.destroy();
		const ring = MgrRing.Instance.getRingData(this.ringId);
		if (!ring) return;
		const { skillID, skillUP, skillUPLevel } = MgrRing.Instance.getRingCfg(ring.id)!;
		// The base plus a share for each level: with a skillUP of 10, a skillUPLevel of 2 and a
		// ring at level 5, it is 10 + 5 × 2 = 20.
		const strength = NumberPlus.add(skillUP, NumberPlus.mul(ring.ringLevel, skillUPLevel));
		this.addLine(SkillCfg.Instance.getStrengthName(skillID), strength, COLOR_GREEN);
		for (const { propId, value } of ring.propData) {
			const row = PropCfg.Instance.get(propId);
			// This attribute is shown with a minus although its value is stored without one; the
			// others get no sign.
			const sign = propId === PROP_TYPE.SkillCd ? "-" : "";
			if (row) this.addLine(textOf(row.name), value, COLOR_WHITE, sign); // an update may have taken it away
		}
	}

	private addLine(text: string, value: string | number, color: string, sign = ""): void {
		const line = instantiate(this.propItem);
		const fill = (name: string, content: string) => {
			const label = line.getChildByName(name)!;
			label.getComponent(Label)!.string = content;
			label.color = color;
		};
		fill("desc", text);
		fill("add", `${sign}${NumberPlus.format(value)}%`);
		// The copy is as inactive as its template, so it has to be switched on; by now its texts
		// are filled in.
		line.active = true;
		this.propParent.addChild(line);
	}

	private showButtons(): void {
		const { ringId } = this;
		const rings = MgrRing.Instance;
		const isChosen = rings.getRingData(ringId) !== null;
		// Needs a real ring first, so that an empty selection never counts as the worn one.
		const isWorn = isChosen && ringId === rings.getEquipRingId();
		// With no ring there is no cost to ask for, and zero is shown on a button that is hidden
		// anyway.
		const cost = isChosen ? rings.getCostCount(ringId) : 0;
		this.breakButton.node.active = isChosen;
		this.lvUpButton.node.active = isChosen && rings.canStrengthen(ringId);
		// At most one of the two shows: wearing for a ring that isn't worn, taking off for the one
		// that is.
		this.equipButton.node.active = isChosen && !isWorn;
		this.unEquipButton.node.active = isWorn;
		// A worn ring keeps its salvage button, but shut and with the reason given.
		shutButton(this.breakButton, "over", isWorn, Language.Instance.getLangByID("ring_worn"));
		// True when the chips cover the cost; it decides both the button and the colour of the
		// price.
		const canPay = NumberPlus.compare(rings.getRingChipCount(), cost);
		shutButton(this.lvUpButton, "dear", !canPay, shortOf(ASSET_TYPE.RingChip));
		this.breakLabel.string = `+${isChosen ? NumberPlus.format(rings.getBreakCount(ringId)) : 0}`;
		this.lvUpLabel.string = NumberPlus.format(cost);
		paintPrice(this.lvUpLabel, canPay);
		this.ringCountLabel.string = `${rings.getRingCount()}/${rings.getMaxRingCount()}`;
		this.ringChipLabel.string = NumberPlus.format(rings.getRingChipCount());
	}

	private salvage(): void {
		// Holds on to the id before asking, so that the ring salvaged is the one whose chips were
		// shown, even if the selection changes before the answer.
		const { ringId } = this;
		confirmSalvage(MgrRing.Instance.getBreakCount(ringId), () => MgrRing.Instance.breakDownRing(ringId));
	}
}
