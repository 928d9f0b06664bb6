/*
 * Shows the name and the description of one dungeon. The mode comes in through reuse and is read
 * in onEnable, so it has to be set before the component is enabled.
 */
import { type GAME_LEVEL_TYPE, Language } from "../../../core";
import { Component, component, type Label } from "../../../engine";
import { DUNGEONS } from "../../levels/dungeons";

/** Explains a mode. */
@component("UIBossLevelHelper")
export class UIBossLevelHelper extends Component {
	titleLabel!: Label;
	descLabel!: Label;

	private mode!: GAME_LEVEL_TYPE;

	override reuse(mode: GAME_LEVEL_TYPE): void {
		this.mode = mode;
	}

	override onEnable(): void {
		// The mode must be registered in DUNGEONS.
		const { title, text } = DUNGEONS.get(this.mode)!.texts;
		this.titleLabel.string = Language.Instance.getLangByID(title);
		this.descLabel.string = Language.Instance.getLangByID(text);
	}
}
