import { GlobalEvent, MenuToggleType, SpecialGuideEnum, ToggleShopType, UNLOCKSYS_ID } from "../../../core";
import { type Button, Component, component, globalEvents } from "../../../engine";
import { MgrUser, neighbours } from "../../../player";
import type { ToggleToPage } from "../../../ui";
import { checkGuides } from "../../views/checkGuides";
import { MgrShop } from "../MgrShop";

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
		for (const toggle of this.toggleToPage.getToggleContainer().toggles) toggle.node.on("toggle", onTurned, this);
	}

	override onEnable(): void {
		this.toggleToPage.setDefaultCheckedIdx(this.defaultToggleId);
		this.scheduleOnce(this.guide, 0.2);
	}

	override onDisable(): void {
		this.unschedule(this.guide);
	}

	private readonly guide = (): void => {
		const { TouchShopSummonSkill, TouchShopSummonGear, TouchShopSummonPartner } = SpecialGuideEnum;
		checkGuides(TouchShopSummonSkill, TouchShopSummonGear, TouchShopSummonPartner);
		if (
			MgrUser.Instance.isUnlock(UNLOCKSYS_ID.Toy) &&
			!neighbours.guide.isCompleteSpecialGuide(SpecialGuideEnum.UnlockToy)
		) {
			neighbours.guide.completeSpecialGuide(SpecialGuideEnum.UnlockToy);
		}
		checkGuides(SpecialGuideEnum.TouchShopSummonButton);
	};
}

function onTurned(): void {
	const { TouchSkillButton, TouchGearButton, TouchPartnerButton, TouchShopSummonToy } = SpecialGuideEnum;
	checkGuides(TouchSkillButton, TouchGearButton, TouchPartnerButton, TouchShopSummonToy);
}
