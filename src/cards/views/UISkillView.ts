import { GlobalEvent, MenuPageId, MenuToggleType, ToggleShopType } from "../../core";
import { type Button, component, globalEvents, type Node } from "../../engine";
import { PAGE_EVENTS } from "../../ui";
import { MgrSkill } from "../MgrSkill";
import { skillFamily } from "./families";
import { UICardsPage } from "./UICardsPage";

/** The guide waits until a card has found its place. */
const GUIDE_DELAY = 0.1;

/** The skills, on one of the tabs of the heroes' page, which says when they are seen. */
@component("UISkillView")
export class UISkillView extends UICardsPage {
	btnSummon!: Button;

	protected override readonly family = skillFamily;

	protected override get catalogue() {
		return MgrSkill.Instance.getAllSkills();
	}

	override onLoad(): void {
		super.onLoad();
		this.btnSummon.node.on("click", this.onClickSummon, this);
		this.node.on(PAGE_EVENTS.PageEnter, this.open, this);
		this.node.on(PAGE_EVENTS.PageExit, this.close, this);
	}

	override onClickClose(): void {
		globalEvents.emit(GlobalEvent.ClosePageView, MenuToggleType.Hero);
	}

	onClickSummon(): void {
		globalEvents.emit(GlobalEvent.ChangeMenu, MenuPageId.Shop, ToggleShopType.Summon);
	}

	removeEquipSlot(slot: number): void {
		MgrSkill.Instance.unequip(slot);
	}

	protected override explain(widget: Node): void {
		this.scheduleOnce(() => super.explain(widget), GUIDE_DELAY);
	}
}
