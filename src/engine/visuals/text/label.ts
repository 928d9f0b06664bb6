import { component } from "../../registry";
import type { TextSpan } from "./markup";
import { TextComponent } from "./text-component";

/** Plain text in one colour. */
@component("Label")
export class Label extends TextComponent {
	protected override spans(): readonly TextSpan[] {
		return [{ text: this.string, color: null }];
	}

	/** A broken text keeps the room it was given, so that its lines stay where they are aligned. */
	protected override boxWidth(textWidth: number): number {
		return this.wrapWidth || textWidth;
	}
}
