/*
 * Runs the settings window. Handlers are attached once on load, while every enabling copies the
 * present state into the switches and language marks, so changes made elsewhere show up on the
 * next opening. A tap on a switch reads the current value, stores the opposite and then redraws
 * the switch. Choosing another language restarts the game instead of redrawing the window.
 */
import { AppConst, AudioPlayer, GlobalEvent, Language } from "../../core";
import { type Button, Component, component, globalEvents, type Label, loop, type Node, page } from "../../engine";
import { ChannelManager, InsertAdType, MgrAds, OpenUIType } from "../../platform";
import { UserData } from "../../player";
import { VIEW_ANIM_EVENT } from "../../ui";
import type { UISetSwitch } from "./UISetSwitch";

/** Sound, battery, language, and what the game is made of. */
@component("UISetView")
export class UISetView extends Component {
	version!: Label;
	btnClose!: Button;
	musicSwitch!: UISetSwitch;
	soundSwitch!: UISetSwitch;
	lowBattery!: UISetSwitch;
	/** A remark for mini-game channels. */
	tips!: Node;
	/** One for each language, named by its code. */
	languages: Button[] = [];
	btnLicences!: Button;

	override onLoad(): void {
		this.btnClose.node.on("click", this.close, this);
		this.musicSwitch.node.on("click", this.switchMusic, this);
		this.soundSwitch.node.on("click", this.switchSound, this);
		this.lowBattery.node.on("click", this.switchBattery, this);
		// The node's name is the language code, so the name given in the prefab decides what is
		// stored.
		for (const { node } of this.languages) node.on("click", () => chooseLanguage(node.name), this);
		this.btnLicences.node.on("click", () => page.showPage("licences.txt"), this);
		this.tips.active = ChannelManager.isMiniGame();
	}

	override onEnable(): void {
		this.version.string = `v:${AppConst.VERSION}`;
		this.musicSwitch.setSwitch(AudioPlayer.Instance.musicSwitch);
		this.soundSwitch.setSwitch(AudioPlayer.Instance.soundSwitch);
		this.lowBattery.setSwitch(UserData.Instance.modeLow);
		for (const { node } of this.languages) {
			// Exactly the button whose name equals the current language is lit; the others are
			// switched off explicitly, as the marks may be left from before.
			node.getChildByName("on")!.active = node.name === Language.Instance.current;
		}
		MgrAds.Instance.showBanner(OpenUIType.Setting);
	}

	override onDisable(): void {
		MgrAds.Instance.hideBanner();
	}

	private switchMusic(): void {
		// The new value is worked out once and given to both player and switch, so they cannot
		// disagree.
		const isOn = !AudioPlayer.Instance.musicSwitch;
		AudioPlayer.Instance.setMusicSwitch(isOn);
		this.musicSwitch.setSwitch(isOn);
	}

	private switchSound(): void {
		const isOn = !AudioPlayer.Instance.soundSwitch;
		AudioPlayer.Instance.setSoundSwitch(isOn);
		this.soundSwitch.setSwitch(isOn);
	}

	/** Half as many frames spare the battery. */
	private switchBattery(): void {
		const isLow = !UserData.Instance.modeLow;
		UserData.Instance.modeLow = isLow;
		this.lowBattery.setSwitch(isLow);
		// Must come before the next line, which takes the loop's rate from AppConst: 30 in low
		// mode, 60 otherwise.
		AppConst.setFrameRate(isLow ? 30 : 60);
		loop.frameRate = AppConst.FRAME_RATE;
	}

	private close(): void {
		MgrAds.Instance.showInterstitial(InsertAdType.UICloseAd, OpenUIType.Setting);
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}

/** Many texts are written once, when their view is made: the game starts anew in the other language. */
function chooseLanguage(code: string): void {
	// Tapping the language already in use must not restart the game.
	if (code === Language.Instance.current) return;
	// Stored before the restart, so that the new start finds the choice.
	Language.Instance.chosen = code;
	globalEvents.emit(GlobalEvent.Restart);
}
