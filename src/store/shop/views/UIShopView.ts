import { GlobalEvent, MenuToggleType, SpecialGuideEnum, ToggleShopType, UNLOCKSYS_ID } from "../../../core";
import { type Button, Component, component, globalEvents } from "../../../engine";
import { MgrUser, neighbours } from "../../../player";
import type { ToggleToPage } from "../../../ui";
import { checkGuides } from "../../views/checkGuides";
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
		for (const toggle of toggles) toggle.node.on("toggle", onTurned, this);
		for (const step of summonSteps) neighbours.guide.pointAt(step, toggles[ToggleShopType.Summon].node);
	}

	override onEnable(): void {
		this.toggleToPage.setDefaultCheckedIdx(this.defaultToggleId);
		this.scheduleOnce(this.guide, 0.2);
	}

	override onDisable(): void {
		this.unschedule(this.guide);
	}

	private readonly guide = (): void => {
		checkGuides(TouchShopSummonSkill, TouchShopSummonGear, TouchShopSummonPartner);
		if (
			MgrUser.Instance.isUnlock(UNLOCKSYS_ID.Toy) &&
			!neighbours.guide.isCompleteSpecialGuide(SpecialGuideEnum.UnlockToy)
		) {
			neighbours.guide.completeSpecialGuide(SpecialGuideEnum.UnlockToy);
		}
		checkGuides(TouchShopSummonButton);
	};
}

function onTurned(): void {
	const { TouchSkillButton, TouchGearButton, TouchPartnerButton, TouchShopSummonToy } = SpecialGuideEnum;
	checkGuides(TouchSkillButton, TouchGearButton, TouchPartnerButton, TouchShopSummonToy);
}
