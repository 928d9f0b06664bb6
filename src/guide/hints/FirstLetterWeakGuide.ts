import { form, Kept, Language, Stage } from "../../core";
import { component, Label } from "../../engine";
import { BattleNormal } from "../../modes";
import { WeakGuide, WeakGuideType } from "./WeakGuide";

const isExplained = new Kept("firstLetterWeakGuide", form.number());
const READ = 6;

/** Explains the letter behind a figure when the first one shows: Wick counts thousands with them. */
@component("FirstLetterWeakGuide")
export class FirstLetterWeakGuide extends WeakGuide {
	override readonly weakGuideType = WeakGuideType.Letter;

	override onEnable(): void {
		if (!isExplained.value) this.schedule(this.look, 1);
	}

	override onDisable(): void {
		this.unschedule(this.look);
		this.hide();
	}

	private readonly look = (): void => {
		const [letter] = this.getComponent(Label)!.string.match(/[A-Z]+/) ?? [];
		// Whoever is past the first letter has understood.
		const isLate = letter !== undefined && letter !== "A";
		if (!letter || !(isLate || this.hasRoom)) return;
		this.unschedule(this.look);
		isExplained.value = 1;
		if (!isLate) void this.explain();
	};

	private get hasRoom(): boolean {
		return Stage.Instance.hasRoomForRemarks && this.isWelcome;
	}

	/** The words would cover a boss's health. */
	protected override get isWelcome(): boolean {
		return super.isWelcome && !BattleNormal.Instance?.bossWave;
	}

	private async explain(): Promise<void> {
		await this.show();
		this.showTxt3(Language.Instance.getLangByID("guide_letter"), { x: 98, y: -100 });
		this.hideFinger();
		Stage.Instance.say(READ);
		this.scheduleOnce(this.hide, READ);
	}
}
