import { Language } from "../../core";
import { component, type Label, type ProgressBar } from "../../engine";
import { IUIItem } from "./IUIItem";

/** The card that waits for the player to choose a slot, with its level and how many copies the next one takes. */
@component("UICandidateItem")
export class UICandidateItem extends IUIItem {
	levelLabel!: Label;
	progressText!: Label;
	progressBar!: ProgressBar;

	setLevel(level: number): void {
		this.levelLabel.string = `LV${level}`;
	}

	setProgress(count: number, needed: number, isMax = false): void {
		this.progressText.string = isMax ? Language.Instance.getLangByID("Max") : `${count}/${needed}`;
		this.progressBar.progress = isMax ? 1 : count / needed;
	}
}
