import { component } from "../../registry";
import { parseMarkup, type TextSpan } from "./markup";
import { TextComponent } from "./text-component";

/** Text with stretches in other colours: `<color=#RRGGBB>…</color>`. */
@component("RichText")
export class RichText extends TextComponent {
	protected override spans(): readonly TextSpan[] {
		return parseMarkup(this.string);
	}
}
