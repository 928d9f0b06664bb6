import { expect, test } from "vitest";
import type { FontSource } from "./fonts";
import { layoutText } from "./layout";
import { parseMarkup } from "./markup";

test.each([
	["plain", [["plain", null]]],
	[
		"a <color=#FF0000>b</color> c",
		[
			["a ", null],
			["b", "#FF0000"],
			[" c", null],
		],
	],
	[
		"<color= DED235 >7/</c>9",
		[
			["7/", "#DED235"],
			["9", null],
		],
	],
	[
		": </color><color=#DED235>3/</color>7",
		[
			[": ", null],
			["3/", "#DED235"],
			["7", null],
		],
	],
	[
		"<color=#00FF00>a<color=#0000FF>b</color>c",
		[
			["a", "#00FF00"],
			["b", "#0000FF"],
			["c", "#00FF00"],
		],
	],
	[
		"1 < 2 <b> <color=red>x</color>",
		[
			["1 < 2 <b> ", null],
			["x", null],
		],
	],
	["", []],
])("reads the colours of %j", (source, expected) => {
	expect(parseMarkup(source).map(({ text, color }) => [text, color])).toEqual(expected);
});

/** Every character is 10 wide. */
const monospace: FontSource = { advance: () => 10, capHeight: () => 7, glyph: () => null };

test.each([
	{ text: "one two three", wrapWidth: 0, lines: ["one two three"] },
	{ text: "one two three", wrapWidth: 75, lines: ["one two", "three"] },
	{ text: "one  two", wrapWidth: 40, lines: ["one", "two"] },
	{ text: "a\nb\n", wrapWidth: 100, lines: ["a", "b", ""] },
	{ text: "abcdefgh", wrapWidth: 30, lines: ["abc", "def", "gh"] },
	{ text: "一二三四，五", wrapWidth: 40, lines: ["一二三", "四，五"] },
	{ text: "x", wrapWidth: 5, lines: ["x"] },
])("breaks $text at $wrapWidth", ({ text, wrapWidth, lines }) => {
	const options = { font: { face: "text" as const, size: 10, bold: false }, lineHeight: 12, wrapWidth };
	const layout = layoutText([{ text, color: null }], options, monospace);
	expect(layout.lines.map((line) => line.characters.map(({ character }) => character).join(""))).toEqual(lines);
	expect(layout.width).toBe(Math.max(...lines.map((line) => line.length * 10)));
	expect(layout.height).toBe(lines.length * 12);
});
