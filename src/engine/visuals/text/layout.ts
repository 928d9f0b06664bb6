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

/** Signs after which a reader pauses. */
const pauses = new Set("，。！？；,.!?;");
/** Words that belong to the one before them. */
const particles = new Set("的了着过吗呢吧啦");

// Shares of the width that lines may have:
/** A last line shorter than this looks lost. */
const SHORT_LINE = 1 / 3;
/** Of lines that end where the sentence pauses, none is shorter than this share of the longest. */
const EVEN = 0.45;
/** The same for two lines, rather than to break elsewhere. */
const EVEN_OF_TWO = 0.3;
/** By how much lines become narrower, step by step, for the sake of the last. */
const STEP = 0.05;
/** A line has to be this long before it ends for the sake of a word. */
const LONG_LINE = 0.6;

/** Roman numerals, which the faces lack. */
const ROMAN = /[Ⅰ-Ⅻ]/g;
/** Their letters stand a thin gap off the word before them, or "II" would end it. */
const spellOut = (numeral: string) => `\u2009${numeral.normalize("NFKC")}`;

let segmenter: Intl.Segmenter | undefined;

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
		for (const character of text.replace(ROMAN, spellOut)) {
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
	const starts = wrapWidth > 0 ? lineStarts(letters, wrapWidth) : [0];
	return starts.map((from, i) => line(letters, from, starts[i + 1] ?? letters.length));
}

/**
 * The indices of the lines' first letters. Of all ways with the fewest lines it prefers the one that pauses where the sentence
 * does, and then one that leaves no single word on the last line.
 */
function lineStarts(letters: Letter[], wrapWidth: number): number[] {
	if (widthOf(letters) <= wrapWidth) return [0];
	const fewest = startsWithin(letters, new Set(letters.keys()), wrapWidth);
	const words = wordStarts(letters);
	for (const even of fewest.length === 2 ? [EVEN, EVEN_OF_TWO, null] : [EVEN, null]) {
		for (let width = wrapWidth; width > wrapWidth / 2; width -= STEP * wrapWidth) {
			const starts = startsWithin(letters, words, width, even ? SHORT_LINE : 1);
			if (starts.length > fewest.length) break;
			const widths = starts.map((from, i) => widthOf(letters.slice(from, starts[i + 1])));
			const isGood = even
				? starts.some((from) => from > 0 && isPause(letters, from)) && Math.min(...widths) >= even * Math.max(...widths)
				: widths.at(-1)! >= SHORT_LINE * wrapWidth;
			if (isGood) return starts;
		}
	}
	return fewest;
}

function widthOf(letters: Letter[]): number {
	return letters.reduce((width, { advance }) => width + advance, 0);
}

/** With `pause`, a line ends at a comma or full stop that comes after this share of its width. */
function startsWithin(letters: Letter[], words: ReadonlySet<number>, width: number, pause = 1): number[] {
	const starts = [0];
	for (;;) {
		let next = lineEnd(letters, words, starts.at(-1)!, width, pause);
		if (next >= letters.length) return starts;
		while (letters[next]?.character === " ") next++;
		starts.push(next);
	}
}

/** The index of the letter before which a line ends. Chinese words stay whole where the line has another place to break. */
function lineEnd(
	letters: Letter[],
	words: ReadonlySet<number>,
	from: number,
	wrapWidth: number,
	pause: number,
): number {
	let width = 0;
	let lastPause = from;
	let lastBreak = from;
	let lastWord = from;
	for (let i = from; i < letters.length; i++) {
		const { character, advance } = letters[i]!;
		if (i > from && mayBreakBefore(letters, i)) {
			lastBreak = i;
			if (words.has(i) && width > LONG_LINE * wrapWidth) lastWord = i;
			if (width > pause * wrapWidth && isPause(letters, i)) lastPause = i;
		}
		width += advance;
		if (width > wrapWidth && character !== " " && i > from) {
			if (lastPause > from) return lastPause;
			if (lastWord > from) return lastWord;
			return lastBreak > from ? lastBreak : i;
		}
	}
	return letters.length;
}

/** Where words begin, as far as the device knows the language: Chinese has no spaces between them. */
function wordStarts(letters: Letter[]): ReadonlySet<number> {
	if (typeof Intl.Segmenter !== "function" || !letters.some(({ character }) => isWide(character)))
		return new Set(letters.keys());
	segmenter ??= new Intl.Segmenter("zh", { granularity: "word" });
	const starts = new Set<number>();
	let index = 0;
	for (const { segment } of segmenter.segment(letters.map(({ character }) => character).join(""))) {
		if (!particles.has(segment) && !isLastBeforePause(letters, index)) starts.add(index);
		index += [...segment].length;
	}
	return starts;
}

/** A single letter that ends a sentence looks lost at the start of a line. */
function isLastBeforePause(letters: Letter[], i: number): boolean {
	return pauses.has(letters[i + 1]?.character ?? "");
}

function isPause(letters: Letter[], i: number): boolean {
	const before = letters[i - 1]!.character;
	return pauses.has(before === " " ? (letters[i - 2]?.character ?? "") : before);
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
