import { type Font, type FontSource, isWide } from "./fonts";
import type { TextSpan } from "./markup";

export interface TextLayoutOptions {
	font: Font;
	/** From one base line to the next. */
	lineHeight: number;
	/** Lines break before they get longer than this; 0: only where the text does. */
	wrapWidth: number;
}

export interface PlacedCharacter {
	character: string;
	color: string | null;
	/** From the start of its line. */
	x: number;
}

export interface TextLine {
	characters: PlacedCharacter[];
	width: number;
}

export interface TextLayout {
	lines: TextLine[];
	width: number;
	height: number;
}

interface Letter extends PlacedCharacter {
	advance: number;
}

/** Signs that never begin a line. */
const closers = new Set("，。！？、；：）》」』】”’…,.!?;:)%");

/** Breaks a text into lines and places its characters on them. */
export function layoutText(spans: readonly TextSpan[], options: TextLayoutOptions, fonts: FontSource): TextLayout {
	const lines = paragraphs(spans).flatMap((letters) => {
		measure(letters, options.font, fonts);
		return breakLines(letters, options.wrapWidth);
	});
	return {
		lines,
		width: lines.reduce((widest, line) => Math.max(widest, line.width), 0),
		height: lines.length * options.lineHeight,
	};
}

function paragraphs(spans: readonly TextSpan[]): Letter[][] {
	const result: Letter[][] = [[]];
	for (const { text, color } of spans) {
		for (const character of text) {
			if (character === "\n") result.push([]);
			else if (character !== "\r") result.at(-1)!.push({ character, color, x: 0, advance: 0 });
		}
	}
	return result;
}

function measure(letters: Letter[], font: Font, fonts: FontSource): void {
	for (let i = 0; i < letters.length; i++) {
		letters[i]!.advance = fonts.advance(letters[i]!.character, letters[i + 1]?.character ?? "", font);
	}
}

function breakLines(letters: Letter[], wrapWidth: number): TextLine[] {
	const lines: TextLine[] = [];
	let from = 0;
	while (wrapWidth > 0) {
		const next = lineEnd(letters, from, wrapWidth);
		if (next >= letters.length) break;
		lines.push(line(letters, from, next));
		from = next;
		while (letters[from]?.character === " ") from++;
	}
	lines.push(line(letters, from, letters.length));
	return lines;
}

/** The index of the first letter of the next line. */
function lineEnd(letters: Letter[], from: number, wrapWidth: number): number {
	let width = 0;
	let lastBreak = from;
	for (let i = from; i < letters.length; i++) {
		const { character, advance } = letters[i]!;
		if (i > from && mayBreakBefore(letters, i)) lastBreak = i;
		width += advance;
		if (width > wrapWidth && character !== " " && i > from) return lastBreak > from ? lastBreak : i;
	}
	return letters.length;
}

function mayBreakBefore(letters: Letter[], i: number): boolean {
	const character = letters[i]!.character;
	const before = letters[i - 1]!.character;
	if (character === " " || closers.has(character)) return false;
	return before === " " || isWide(character) || isWide(before);
}

function line(letters: Letter[], from: number, to: number): TextLine {
	const characters = letters.slice(from, to);
	while (characters.length > 0 && characters.at(-1)!.character === " " && to < letters.length) characters.pop();
	let x = 0;
	for (const letter of characters) {
		letter.x = x;
		x += letter.advance;
	}
	return { characters, width: x };
}
