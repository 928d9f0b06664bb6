/*
 * Checks text from its markup to the drawn boxes: how colours are read, where lines break, and how
 * labels size, shrink, align and border their characters. Made-up font sources with simple
 * measures take the place of real ones, so that the expected numbers can be worked out by hand.
 * The font source is shared by the whole module, so it is put back after each test.
 */
import { afterEach, expect, test } from "vitest";
import { Node } from "../../node";
import { Picture, packColor, WHITE } from "../picture";
import { type FontSource, setFontSource } from "./fonts";
import { Label } from "./label";
import { layoutText } from "./layout";
import { parseMarkup } from "./markup";
import { RichText } from "./rich-text";

// A colour that can't be read, like "red", takes the one around it, but its tags still vanish;
// "<b>" is no tag here and stays as text.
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

// The Chinese cases need `Intl.Segmenter`; without it a line may begin at any letter that allows a
// break. In "拿走挖遗物用的叉子" a last line "叉子" would be 20 wide, less than a third of 80, and "的" may
// not begin a line, so the break moves back to "用". "你有一把更好的武器，快换上！" gives lines of 100 and 40:
// too uneven for the share of 0.45, but enough for the 0.3 that two lines may have.
test.each([
	{ text: "one two three", wrapWidth: 0, lines: ["one two three"] },
	{ text: "one two three", wrapWidth: 75, lines: ["one two", "three"] },
	{ text: "one  two", wrapWidth: 40, lines: ["one", "two"] },
	{ text: "a\nb\n", wrapWidth: 100, lines: ["a", "b", ""] },
	{ text: "abcdefgh", wrapWidth: 30, lines: ["abc", "def", "gh"] },
	{ text: "一二三四，五", wrapWidth: 40, lines: ["一二三", "四，五"] },
	{ text: "x", wrapWidth: 5, lines: ["x"] },
	{ text: "one two three four six", wrapWidth: 190, lines: ["one two three", "four six"] },
	{ text: "One two three. Four five six", wrapWidth: 200, lines: ["One two three.", "Four five six"] },
	{ text: "清空五个洞窟，拿走遗物用的叉子。", wrapWidth: 150, lines: ["清空五个洞窟，", "拿走遗物用的叉子。"] },
	{ text: "有伙伴可以强化了，不花钱！", wrapWidth: 120, lines: ["有伙伴可以强化了，", "不花钱！"] },
	{ text: "你有一把更好的武器，快换上！", wrapWidth: 120, lines: ["你有一把更好的武器，", "快换上！"] },
	{
		text: "你不在的时候，小烛也在打。总得有人干活。",
		wrapWidth: 110,
		lines: ["你不在的时候，小烛", "也在打。总得有人干活。"],
	},
	{ text: "拿走挖遗物用的叉子", wrapWidth: 80, lines: ["拿走挖遗物", "用的叉子"] },
	{ text: "HellⅣ 2", wrapWidth: 0, lines: ["Hell\u2009IV 2"] },
])("breaks $text at $wrapWidth", ({ text, wrapWidth, lines }) => {
	const options = { font: { face: "text" as const, size: 10, bold: false }, lineHeight: 12, wrapWidth };
	const layout = layoutText([{ text, color: null }], options, monospace);
	expect(layout.lines.map((line) => line.characters.map(({ character }) => character).join(""))).toEqual(lines);
	// Holds only because spaces at a break are dropped before the line is measured.
	expect(layout.width).toBe(Math.max(...lines.map((line) => line.length * 10)));
	expect(layout.height).toBe(lines.length * 12);
});

/** Every character is a square of the font's size that stands on the base line. */
const squares: FontSource = {
	advance: (_character, _next, font) => font.size,
	capHeight: (font) => font.size,
	// A new page for every glyph, so that each character lands in a list of its own; the test of
	// borders counts on that.
	glyph: (_character, font) => ({
		page: {},
		pixels: { u0: 0, v0: 0, u1: 1, v1: 1 },
		left: 0,
		bottom: 0,
		right: font.size,
		top: font.size,
	}),
};

afterEach(() => setFontSource(null));

/**
 * The font source and the node's own size come first, because adding the component and setting its
 * fields may already measure the text and resize the node.
 */
function label(fields: Partial<Label>): Label {
	setFontSource(squares);
	const node = new Node();
	node.setContentSize(100, 50);
	return Object.assign(node.addComponent(Label), fields);
}

/** The box around everything that is drawn, and the size of the first character. */
function drawn(label: Label) {
	const picture = new Picture();
	label.draw(picture);
	// Each corner takes four numbers, x and y first; only the used part of the buffer is read.
	const corners = picture.lists.flatMap((list) => [...list.corners.subarray(0, list.cornerCount * 4)]);
	const xs = corners.filter((_, i) => i % 4 === 0);
	const ys = corners.filter((_, i) => i % 4 === 1);
	const size = xs[1]! - xs[0]!;
	return { left: Math.min(...xs), right: Math.max(...xs), bottom: Math.min(...ys), top: Math.max(...ys), size };
}

test("a node takes its label's size, and gets its own back when the text has to fit it", () => {
	const text = label({ string: "abc", fontSize: 20 });
	expect([text.node.width, text.node.height]).toEqual([60, 25]);
	text.overflow = "shrink";
	expect([text.node.width, text.node.height]).toEqual([100, 50]);
});

// The broken text needs 4 lines of 25 at size 20, twice the height of 50. It tries 20 / √2 ≈ 14.1,
// then 13.6 and 13.1, where 3 lines are about 49 high.
test.each([
	{ name: "one line", fields: { string: "abcdefghij" }, size: 10 },
	{ name: "a text that fits", fields: { string: "ab" }, size: 20 },
	{ name: "broken lines", fields: { string: "abcdefghijklmnopqrst", wrapWidth: 100 }, size: 13 },
])("shrinks $name into its node", ({ fields, size }) => {
	const picture = drawn(label({ fontSize: 20, overflow: "shrink", ...fields }));
	expect(Math.abs(picture.size - size)).toBeLessThan(1);
	expect(picture.left).toBeGreaterThanOrEqual(-50.01);
	expect(picture.right).toBeLessThanOrEqual(50.01);
	expect(picture.bottom).toBeGreaterThanOrEqual(-25.01);
	expect(picture.top).toBeLessThanOrEqual(25.01);
});

// "shrink" keeps the node at 100 by 50, which leaves room around the 40 by 25 text. At the top the
// base line is at 25 - (25 + 20) / 2 = 2.5, and the letter reaches 20 above it, to 22.5.
test.each([
	{ align: "left" as const, verticalAlign: "top" as const, left: -50, top: 22.5 },
	{ align: "right" as const, verticalAlign: "bottom" as const, left: 10, top: -2.5 },
	{ align: "center" as const, verticalAlign: "center" as const, left: -20, top: 10 },
])("aligns to the $align and $verticalAlign", ({ left, top, ...fields }) => {
	expect(drawn(label({ string: "ab", fontSize: 20, overflow: "shrink", ...fields }))).toMatchObject({ left, top });
});

test("letters that can't be read within the usual border have another", () => {
	setFontSource(squares);
	const text = new Node().addComponent(RichText);
	text.string = "a<color=#D41010>b</color>";
	Object.assign(text, { outline: "#3B1F4A", outlines: { "#D41010": "#FFF3D6" } });
	const picture = new Picture();
	text.draw(picture);
	const colors = picture.lists.map((list) => (list.hasColors ? list.colors![0] : WHITE));
	// Both borders come before both letters, so that no border covers a neighbour. "a" has no
	// colour of its own and falls back to `outline`.
	expect(colors).toEqual([packColor("#3B1F4A"), packColor("#FFF3D6"), WHITE, packColor("#D41010")]);
});
