import { AutoSize } from "../auto-size";
import type { Edges, PackedColor, Picture } from "../picture";
import { packColor } from "../picture";
import { PictureComponent } from "../picture-component";
import { watchedFields } from "../watched-fields";
import { type Font, type FontFace, fonts, fontVersion } from "./fonts";
import { layoutText, type PlacedCharacter, type TextLayout } from "./layout";
import type { TextSpan } from "./markup";

export type HorizontalAlign = "left" | "center" | "right";
export type VerticalAlign = "top" | "center" | "bottom";

/** Shares of the font size. */
const LINE_HEIGHT = 1.25;
const BORDER = 0.1;

const SMALLEST_SIZE = 6;

interface FittedText {
	layout: TextLayout;
	fontSize: number;
}

/** Text in the game's fonts, coloured by its node. The node takes the text's size, unless the text shrinks to fit the node. */
export abstract class TextComponent extends PictureComponent {
	declare fontSize: number;
	/** "title": titles, buttons and numbers; "text": sentences. */
	declare face: FontFace;
	declare bold: boolean;
	/** Lines longer than this are broken; 0: none are. */
	declare wrapWidth: number;
	/** From one base line to the next; 0: as the font size asks. */
	declare lineHeight: number;
	/** "shrink": the node keeps its size, and the text is made small enough for it. */
	declare overflow: "none" | "shrink";

	/** The colour of the border and of the drop below it; null: neither. */
	declare outline: string | null;
	/** 0: a tenth of the font size. */
	declare outlineWidth: number;
	declare align: HorizontalAlign;
	declare verticalAlign: VerticalAlign;

	static {
		watchedFields(
			TextComponent.prototype,
			{ fontSize: 28, face: "title", bold: false, wrapWidth: 0, lineHeight: 0, overflow: "none" },
			(text) => text.rearrange(),
		);
		watchedFields(
			TextComponent.prototype,
			{ outline: null, outlineWidth: 0, align: "center", verticalAlign: "center" },
			(text) => text.invalidate(),
		);
	}

	private _string = "";
	private readonly autoSize = new AutoSize();
	private _layout: TextLayout | null = null;
	private _fontVersion = -1;

	get string(): string {
		return this._string;
	}

	set string(text: string) {
		// Numbers and missing texts arrive here too and must not stop a view.
		const next = String(text ?? "");
		if (next === this._string) return;
		this._string = next;
		this.rearrange();
	}

	/** Fonts may have come while it was out of sight. */
	override onEnable(): void {
		if (this._fontVersion !== fontVersion()) this.rearrange();
	}

	/** Measures the text again, because it or its fonts have changed. */
	rearrange(): void {
		this._layout = null;
		this._fontVersion = fontVersion();
		if (this.overflow === "shrink") this.autoSize.release(this.node);
		else {
			const { width, height } = this.measured;
			this.autoSize.fit(this.node, this.boxWidth(width), height);
		}
		this.invalidate();
	}

	draw(picture: Picture): void {
		const box = this.bounds;
		const text = this.overflow === "shrink" ? this.shrink(box) : { layout: this.measured, fontSize: this.fontSize };
		const own = packColor(this.node.color);
		const { outline } = this;
		if (outline) {
			const border = ((this.outlineWidth || this.fontSize * BORDER) * text.fontSize) / this.fontSize;
			this.drawCharacters(picture, text, box, border, ({ color }) => packColor(this.outlineOf(color) ?? outline));
		}
		this.drawCharacters(picture, text, box, 0, ({ color }) => (color ? packColor(color) : own));
	}

	protected abstract spans(): readonly TextSpan[];

	/** Around characters in a colour of their own, where it isn't `outline`. */
	protected outlineOf(_color: string | null): string | undefined {
		return undefined;
	}

	/** How wide the node becomes for a text of this width. */
	protected boxWidth(textWidth: number): number {
		return textWidth;
	}

	private get measured(): TextLayout {
		this._layout ??= this.measure(this.fontSize);
		return this._layout;
	}

	private measure(fontSize: number): TextLayout {
		return layoutText(
			this.spans(),
			{ font: this.font(fontSize), lineHeight: this.lineHeightAt(fontSize), wrapWidth: this.wrapWidth },
			fonts(),
		);
	}

	private shrink(box: Edges): FittedText {
		const width = box.right - box.left;
		const height = box.top - box.bottom;
		let fontSize = this.fontSize;
		let layout = this.measured;
		while ((layout.width > width || layout.height > height) && fontSize > SMALLEST_SIZE) {
			const excess = Math.max(layout.width / width, layout.height / height);
			// Broken lines gain room in both directions, so that half the way is enough for the first try.
			fontSize = Math.max(
				SMALLEST_SIZE,
				Math.min(fontSize - 0.5, fontSize / (this.wrapWidth ? Math.sqrt(excess) : excess)),
			);
			layout = this.measure(fontSize);
		}
		return { layout, fontSize };
	}

	private drawCharacters(
		picture: Picture,
		{ layout, fontSize }: FittedText,
		box: Edges,
		border: number,
		colorOf: (character: PlacedCharacter) => PackedColor,
	): void {
		const source = fonts();
		const font = this.font(fontSize);
		const lineHeight = this.lineHeightAt(fontSize);
		const room = box.top - box.bottom - layout.height;
		const top = box.top - room * { top: 0, center: 0.5, bottom: 1 }[this.verticalAlign];
		let baseLine = top - (lineHeight + source.capHeight(font)) / 2;
		for (const line of layout.lines) {
			const start = box.left + (box.right - box.left - line.width) * { left: 0, center: 0.5, right: 1 }[this.align];
			for (const character of line.characters) {
				const glyph = source.glyph(character.character, font, border);
				if (!glyph) continue;
				const x = start + character.x;
				picture.use(glyph.page, "colored");
				picture.box(
					{
						left: x + glyph.left,
						right: x + glyph.right,
						bottom: baseLine + glyph.bottom,
						top: baseLine + glyph.top,
					},
					glyph.pixels,
					colorOf(character),
				);
			}
			baseLine -= lineHeight;
		}
	}

	private font(size: number): Font {
		return { face: this.face, size, bold: this.bold };
	}

	private lineHeightAt(fontSize: number): number {
		return this.lineHeight ? (this.lineHeight * fontSize) / this.fontSize : fontSize * LINE_HEIGHT;
	}
}
