const NUMERALS = "零一二三四五六七八九";
const TENS = ["", "十", "百", "千"];
const LONGEST = 10;

/** The whole part of a number in Chinese numerals; "" for what is no number or has more than ten digits. */
export function chineseNumber(text: string): string {
	const [, digits] = /^(\d+)(?:\.\d*)?$/.exec(text.replace(/[,\s]/g, "")) ?? [];
	if (!digits || digits.length > LONGEST) return "";
	const spoken = Array.from(
		digits,
		(digit, index) => NUMERALS[Number(digit)] + unitAt(digits.length - 1 - index, digit),
	);
	let result = spoken.join("");
	for (let before = ""; before !== result; ) {
		before = result;
		result = result.replace("零亿", "亿").replace("亿万", "亿").replace("零万", "万").replace("零零", "零");
	}
	return result.replace(/^一十/, "十").replace(/零$/, "");
}

function unitAt(position: number, digit: string): string {
	if (position === 4) return "万";
	if (position === 8) return "亿";
	if (position === 9) return "十";
	return digit === "0" ? "" : TENS[position % 4];
}
