/** A stretch of text in one colour; null: the colour of its node. */
export interface TextSpan {
	text: string;
	color: string | null;
}

const TAG = /<color=([^<>]*)>|<\/c(?:olor)?>/g;

/** Reads `<color=#RRGGBB>…</color>`. Closers that close nothing are left out; everything else is text. */
export function parseMarkup(source: string): TextSpan[] {
	const spans: TextSpan[] = [];
	const colors: (string | null)[] = [];
	let from = 0;
	const add = (text: string) => {
		if (text) spans.push({ text, color: colors.at(-1) ?? null });
	};
	for (const tag of source.matchAll(TAG)) {
		add(source.slice(from, tag.index));
		from = tag.index + tag[0].length;
		if (tag[1] === undefined) colors.pop();
		else colors.push(readColor(tag[1]) ?? colors.at(-1) ?? null);
	}
	add(source.slice(from));
	return spans;
}

function readColor(text: string): string | null {
	const digits = /^#?([0-9a-f]{6})$/i.exec(text.trim());
	return digits ? `#${digits[1]}` : null;
}
