import { Language } from "../../core";
import { GlobalEvent } from "../../core/const";
import { type Button, Component, component, globalEvents, type Label, type Layout, loop } from "../../engine";
import { VIEW_ANIM_EVENT } from "../anim";

type Callback = () => void;
type Choice = "ok" | "ad" | "cancel" | "close" | "none";

/** The buttons that the opener asked for, with what they say and do. */
type Choices = Partial<Record<Choice, { label?: string; callback?: Callback }>>;

/** The game's question: a title, a message and up to four buttons. A button's callback runs after the dialog has closed. */
@component("AlertView")
export class AlertView extends Component {
	title: Label | null = null;
	message: Label | null = null;
	btnOk: Button | null = null;
	btnAd: Button | null = null;
	btnCancel: Button | null = null;
	btnClose: Button | null = null;
	btnOkStr: Label | null = null;
	btnAdStr: Label | null = null;
	btnCancelStr: Label | null = null;
	/** Puts the shown buttons side by side. */
	buttonRow: Layout | null = null;

	private choices: Choices = {};
	private answered = false;
	private forgetButtons: () => void = () => {};

	/** Shows the OK button; its label is "OK" in the player's language unless given. */
	confirm(callback?: Callback, label = Language.Instance.getLangByID("common_prompt_ok")): void {
		this.choices.ok = { callback, label };
	}

	/** Shows the button that offers a video. */
	confirmAd(callback?: Callback, label = Language.Instance.getLangByID("common_prompt_ok")): void {
		this.choices.ad = { callback, label };
	}

	cancel(callback?: Callback, label = Language.Instance.getLangByID("common_prompt_cancal")): void {
		this.choices.cancel = { callback, label };
	}

	/** Shows the cross; without any other button it is there anyway. */
	close(callback?: Callback): void {
		this.choices.close = { callback };
	}

	/** Called when a change of scene takes the question away before it is answered. */
	unanswered(callback: Callback): void {
		this.choices.none = { callback };
	}

	reset(): void {
		this.choices = {};
		this.answered = false;
	}

	/** Offers the buttons that were asked of another view, which stood in while this one was loading. */
	takeOver(standIn: AlertView): void {
		this.choices = standIn.choices;
	}

	override onLoad(): void {
		this.btnOk?.node.on("click", () => this.answer("ok"), this);
		this.btnAd?.node.on("click", () => this.answer("ad"), this);
		this.btnCancel?.node.on("click", () => this.answer("cancel"), this);
		this.btnClose?.node.on("click", () => this.answer("close"), this);
	}

	override onEnable(): void {
		// the opener declares the buttons right after opening, before anything is drawn
		this.forgetButtons = loop.beforeDraw(() => this.showButtons(), this);
		globalEvents.once(GlobalEvent.LaunchSceneBefore, this.dismiss, this);
		globalEvents.once(GlobalEvent.Restart, this.dismiss, this);
	}

	override onDisable(): void {
		this.forgetButtons();
		globalEvents.targetOff(this);
	}

	private showButtons(): void {
		const { ok, ad, cancel, close } = this.choices;
		showButton(this.btnOk, this.btnOkStr, ok);
		showButton(this.btnAd, this.btnAdStr, ad);
		showButton(this.btnCancel, this.btnCancelStr, cancel);
		if (this.btnClose) this.btnClose.node.active = !!close || !(ok || ad || cancel);
		this.buttonRow?.updateLayout();
	}

	private dismiss(): void {
		if (!this.answered) this.choices.none?.callback?.();
		this.node.emit("remove", this);
	}

	/** Closes with the player's choice. The first press counts, whatever is pressed while the dialog closes. */
	private answer(choice: Choice): void {
		if (this.answered) return;
		this.answered = true;
		const callback = this.choices[choice]?.callback;
		if (callback) this.node.once("removed", () => callback(), this);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

function showButton(button: Button | null, text: Label | null, choice: Choices[Choice]): void {
	if (button) button.node.active = !!choice;
	if (text && choice) text.string = choice.label ?? "";
}
