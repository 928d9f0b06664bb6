import { GlobalEvent, MenuToggleType, SpecialGuideEnum, ToggleShopType } from "../../../core";
import { type Button, Component, component, globalEvents } from "../../../engine";
import { neighbours } from "../../../player";
import type { ToggleToPage } from "../../../ui";
import { MgrShop } from "../MgrShop";

const { TouchShopSummonSkill, TouchShopSummonGear, TouchShopSummonPartner, TouchShopSummonButton } = SpecialGuideEnum;
/** Lessons lead over the summons' tab to what they are about. */
const summonSteps = [TouchShopSummonSkill, TouchShopSummonGear, TouchShopSummonPartner, TouchShopSummonButton];

/** The shop: summons, packages, offers that change, and supplies. */
@component("UIShopView")
export class UIShopView extends Component {
	toggleToPage!: ToggleToPage;
	btnClose!: Button;
	defaultToggleId = ToggleShopType.Summon;

	/** Opens at a page; without one, where today's present lies, as long as it does. */
	override reuse(page?: ToggleShopType): void {
		const { LimitedShop, Summon } = ToggleShopType;
		this.defaultToggleId = page ?? (MgrShop.Instance.getFreeEnable() ? LimitedShop : Summon);
	}

	override onLoad(): void {
		this.btnClose.node.on("click", () => globalEvents.emit(GlobalEvent.ClosePageView, MenuToggleType.Shop), this);
		const { toggles } = this.toggleToPage.getToggleContainer();
		for (const step of summonSteps) neighbours.guide.pointAt(step, toggles[ToggleShopType.Summon].node);
	}

	override onEnable(): void {
		this.toggleToPage.setDefaultCheckedIdx(this.defaultToggleId);
	}
}
