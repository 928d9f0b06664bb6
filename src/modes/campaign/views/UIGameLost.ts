import { GlobalEvent, Language, MenuToggleType, MgrUi, textOf, UIPrefabs, UNLOCKSYS_ID } from "../../../core";
import {
	type Button,
	Component,
	component,
	globalEvents,
	type Label,
	type Sprite,
	type SpriteFrame,
} from "../../../engine";
import { InsertAdType, MgrAds, OpenUIType } from "../../../platform";
import { UnlockCtrl } from "../../../player";
import { Toast, VIEW_ANIM_EVENT } from "../../../ui";
import { bestAdvice } from "../bestAdvice";

/** After a defeat: where the player can grow stronger. */
@component("UIGameLost")
export class UIGameLost extends Component {
	/** To the stats on the main screen. */
	btnGo!: Button;
	btnGo1!: Button;
	btnGo2!: Button;
	btnGo3!: Button;
	btnClose!: Button;
	/** Says what helps most now, and why. */
	message!: Label;
	/** In the order of the buttons; the best one has the second face. */
	rows: Sprite[] = [];
	faces: SpriteFrame[] = [];

	override onLoad(): void {
		const onPress = (button: Button, act: () => void) => button.node.on("click", () => this.leaveFor(act), this);
		onPress(this.btnGo, () => {});
		onPress(this.btnGo1, () => showPage(UNLOCKSYS_ID.Shop, MenuToggleType.Shop));
		onPress(this.btnGo2, () => {
			if (mayUse(UNLOCKSYS_ID.Bless)) void MgrUi.Instance.openViewAsync(UIPrefabs.BlessPropView);
		});
		onPress(this.btnGo3, () => showPage(UNLOCKSYS_ID.BossRush, MenuToggleType.Battle));
		this.btnClose.node.on("click", this.close, this);
	}

	override onEnable(): void {
		MgrAds.Instance.showBanner(OpenUIType.LevelFailed);
		const advice = bestAdvice();
		for (const [index, row] of this.rows.entries()) row.spriteFrame = this.faces[index === advice?.row ? 1 : 0] ?? null;
		this.message.string = textOf(advice?.text ?? "lost_message", { count: advice?.count ?? "" });
	}

	override onDisable(): void {
		MgrAds.Instance.hideBanner();
	}

	private close(): void {
		MgrAds.Instance.showInterstitial(InsertAdType.LevelAd, OpenUIType.LevelFailed);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}

	/** Closes this view, then all others, and goes where the player wants to. */
	private leaveFor(act: () => void): void {
		this.node.once("removed", () => {
			MgrUi.Instance.closeAll();
			act();
		});
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

function showPage(system: UNLOCKSYS_ID, page: MenuToggleType): void {
	if (mayUse(system)) globalEvents.emit(GlobalEvent.ShowPageView, page);
}

/** Whether a system is open; says so when it isn't. */
function mayUse(system: UNLOCKSYS_ID): boolean {
	const isOpen = UnlockCtrl.Instance.isUnlock(system);
	if (!isOpen) Toast.tip(Language.Instance.getLangByID("Jump_Unlock_System"));
	return isOpen;
}
