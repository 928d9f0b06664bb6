import { GlobalEvent, Language, LocalStorage, MgrUi, Utils } from "../../core";
import { component, director, globalEvents, moveKeepingPlace, type Node } from "../../engine";
import { WeakGuide, WeakGuideType } from "./WeakGuide";

const KEY = "bossWeakGuide";
const PLACE = { x: 0, y: -50 };
const PLACE_LATER = { x: 0, y: -60 };

/** Tells who has lost how to call the boss again: with some light the first time, in a bubble ever after. */
@component("BossWeakGuide")
export class BossWeakGuide extends WeakGuide {
	override readonly weakGuideType = WeakGuideType.Boss;

	override onLoad(): void {
		globalEvents.on(GlobalEvent.RestartLevel, this.onRestart, this);
		globalEvents.on(GlobalEvent.BossTip, this.comeBack, this);
		this.node.on("click", this.hide, this);
		void this.showHint();
	}

	override onDestroy(): void {
		super.onDestroy();
		globalEvents.targetOff(this);
	}

	protected override doAction(): void {
		this.setFinger({ x: 0, y: 0 }, 0);
		this.pulse();
	}

	private onRestart(): void {
		if (LocalStorage.getItem(KEY)) void this.showHint();
		else void this.emphasise();
	}

	private async showHint(): Promise<void> {
		await this.show();
		this.guideNode?.setPosition(PLACE.x, PLACE.y);
		this.showTxt(Language.Instance.getLangByID("Boss_Guide_Tip"));
		this.hideFinger();
	}

	/** The campaign's title leaves light on its button only; the hint lies above the darkness meanwhile. */
	private async emphasise(): Promise<void> {
		LocalStorage.setItem(KEY, 1);
		MgrUi.Instance?.closeAll();
		globalEvents.emit(GlobalEvent.BossGuide);
		await Utils.wait(0.5);
		await this.showHint();
		const app = director.find("App");
		if (this.guideNode && app) moveKeepingPlace(this.guideNode, app);
	}

	private comeBack(): void {
		const hint: Node | null = this.guideNode;
		if (!hint) return;
		hint.parent = this.node;
		hint.setPosition(PLACE_LATER.x, PLACE_LATER.y);
	}
}
