import { component } from "../../registry";
import { parseMarkup, type TextSpan } from "./markup";
import { TextComponent } from "./text-component";

/** Text with stretches in other colours: `<color=#RRGGBB>…</color>`. */
@component("RichText")
export class RichText extends TextComponent {
	/** The borders of stretches that can't be read within `outline`, by their colour. */
	outlines: Readonly<Record<string, string>> = {};

	protected override spans(): readonly TextSpan[] {
		return parseMarkup(this.string);
	}

	protected override outlineOf(color: string | null): string | undefined {
		return this.outlines[color ?? ""];
	}
}
