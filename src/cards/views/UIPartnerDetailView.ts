/*
 * Shows one partner's attack, attack speed, owned bonus and tags on top of what the shared card
 * detail offers. The numbers are written in refreshDetail, whereas the tags are built in onEnable,
 * as they depend on the partner's table entry and not on its level. Each tag is a pooled widget
 * carrying a UIPartnerTag.
 */
import { Language, NumberPlus } from "../../core";
import { Component, component, type Label, type Layout } from "../../engine";
import { PartnerCfg, PartnerTagCfg } from "../../tables";
import type { UIPool } from "../../ui";
import { MgrPartner } from "../MgrPartner";
import { partnerFamily } from "./families";
import { UISlotCardDetail } from "./UISlotCardDetail";

/** What a partner is: a flyer, a healer. */
@component("UIPartnerTag")
export class UIPartnerTag extends Component {
	nameLabel!: Label;

	setName(name: string): void {
		this.nameLabel.string = name;
	}
}

/** Everything about one partner. */
@component("UIPartnerDetailView")
export class UIPartnerDetailView extends UISlotCardDetail {
	atkValue!: Label;
	aspdValue!: Label;
	tagLayout!: Layout;
	tagPool!: UIPool;

	protected override readonly family = partnerFamily;

	override onEnable(): void {
		super.onEnable();
		this.showTags();
	}

	protected override refreshDetail(): void {
		super.refreshDetail();
		const { atk, aspd, owned } = MgrPartner.Instance.getProp(this.itemId);
		this.atkValue.string = NumberPlus.format(atk);
		// Shown as it is, without the shortened notation that NumberPlus gives the attack.
		this.aspdValue.string = String(aspd);
		this.setOwnedValue(owned);
	}

	private showTags(): void {
		// Without this, the tags of the partner shown before would stay beside the new ones.
		this.tagPool.clear();
		for (const tag of PartnerCfg.Instance.get(this.itemId)!.flg) {
			const widget = this.tagPool.get();
			this.tagLayout.node.addChild(widget);
			// The table holds a language key here, which is translated on the next line.
			const name = PartnerTagCfg.Instance.get(tag)!.name;
			widget.getComponent(UIPartnerTag)!.setName(Language.Instance.getLangByID(name));
		}
	}
}
