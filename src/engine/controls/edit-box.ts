import { page } from "../page";
import { component } from "../registry";
import type { Label } from "../visuals/text/label";
import { watchedFields } from "../visuals/watched-fields";
import { Button } from "./button";

/** One line of text that a tap lets the player change; its node then emits "text-changed". Plain, for tools. */
@component("EditBox")
export class EditBox extends Button {
	declare string: string;
	/** Shown while the text is empty; also the question asked. */
	declare placeholder: string;
	declare label: Label | null;
	/** 0: any length. */
	maxLength = 0;

	static {
		watchedFields(EditBox.prototype, { string: "", placeholder: "", label: null }, (box) => box.showText());
	}

	protected override click(): void {
		const answer = page.askText(this.placeholder, this.string);
		if (answer === null) return;
		this.string = this.maxLength > 0 ? answer.slice(0, this.maxLength) : answer;
		this.node.emit("text-changed", this);
	}

	private showText(): void {
		if (this.label) this.label.string = this.string || this.placeholder;
	}
}
