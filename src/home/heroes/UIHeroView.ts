import { GlobalEvent, MenuToggleType, SpecialGuideEnum, UNLOCKSYS_ID, upToDate } from "../../core";
import { type Button, Component, component, globalEvents } from "../../engine";
import { pointAt } from "../../guide";
import { UnlockCtrl } from "../../player";
import type { ToggleToPage } from "../../ui";

const Guide = SpecialGuideEnum;

/** The systems that open the tabs behind the first one. */
const systems = new Map<number, UNLOCKSYS_ID>([
	[1, UNLOCKSYS_ID.Skill],
	[2, UNLOCKSYS_ID.Relices],
	[3, UNLOCKSYS_ID.Mastery],
	[4, UNLOCKSYS_ID.Trait],
]);

/** The tab that each lesson leads to. */
const lessonTabs: readonly (readonly [step: SpecialGuideEnum, tab: number])[] = [
	[Guide.TouchUpgradeGearButton, 0],
	[Guide.TouchHeroToggle, 0],
	[Guide.TouchHeroInfoButton, 0],
	[Guide.TouchUpgradeSkillButton, 1],
	[Guide.TouchRelicToggle, 2],
	[Guide.TouchMasteryButton, 3],
	[Guide.TouchBreakMasteryButon, 3],
	[Guide.TouchTraitToggle, 4],
];

/** The heroes' page of the menu: equipment, skills, relics, masteries and traits, each on a tab of its own. */
@component("UIHeroView")
export class UIHeroView extends Component {
	toggleToPage!: ToggleToPage;
	btnClose!: Button;

	defaultToggleId = 0;

	/** The tab to show first; without one, the first that a badge calls to. */
	override reuse(index?: number): void {
		this.defaultToggleId = index ?? this.toggleToPage.calledIdx;
	}

	override onLoad(): void {
		this.btnClose.node.on("click", () => globalEvents.emit(GlobalEvent.ClosePageView, MenuToggleType.Hero), this);
		const { toggles } = this.toggleToPage.getToggleContainer();
		for (const [step, tab] of lessonTabs) pointAt(step, toggles[tab].node);
		pointAt(Guide.TouchCloseSkillView, this.btnClose.node);
	}

	override onEnable(): void {
		this.toggleToPage.setDefaultCheckedIdx(this.defaultToggleId);
		upToDate(this, this.showLocks);
	}

	private showLocks(): void {
		const { toggles } = this.toggleToPage.getToggleContainer();
		for (const [index, system] of systems) {
			UnlockCtrl.Instance.refreshUnlockState(UnlockCtrl.Instance.isUnlock(system), toggles[index], system);
		}
	}
}
