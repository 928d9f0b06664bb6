const CONSTANTS = primes(64).map((prime) => fractionOf(prime ** (1 / 3)));
const START = primes(8).map((prime) => fractionOf(prime ** (1 / 2)));

/**
 * The digest of a text in hexadecimal, as the game's server makes it: line ends count as single ones, and the halves of a
 * rare character are encoded one by one. Browsers digest only on secure pages, and mini-games not at all.
 */
export function SHA256(text: string): string {
	const words = padded(bytesOf(text.replaceAll("\r\n", "\n")));
	const state = [...START];
	for (let block = 0; block < words.length; block += 16) digest(state, words.slice(block, block + 16));
	return state.map((word) => (word >>> 0).toString(16).padStart(8, "0")).join("");
}

function digest(state: number[], schedule: number[]): void {
	for (let i = 16; i < 64; i++) {
		const [early, late] = [schedule[i - 15], schedule[i - 2]];
		const a = turn(early, 7) ^ turn(early, 18) ^ (early >>> 3);
		const b = turn(late, 17) ^ turn(late, 19) ^ (late >>> 10);
		schedule[i] = (schedule[i - 16] + a + schedule[i - 7] + b) | 0;
	}
	let [a, b, c, d, e, f, g, h] = state;
	for (let i = 0; i < 64; i++) {
		const choice = (e & f) ^ (~e & g);
		const majority = (a & b) ^ (a & c) ^ (b & c);
		const first = (h + (turn(e, 6) ^ turn(e, 11) ^ turn(e, 25)) + choice + CONSTANTS[i] + schedule[i]) | 0;
		const second = ((turn(a, 2) ^ turn(a, 13) ^ turn(a, 22)) + majority) | 0;
		[a, b, c, d, e, f, g, h] = [(first + second) | 0, a, b, c, (d + first) | 0, e, f, g];
	}
	for (const [i, word] of [a, b, c, d, e, f, g, h].entries()) state[i] = (state[i] + word) | 0;
}

function bytesOf(text: string): number[] {
	return Array.from({ length: text.length }, (_, i) => text.charCodeAt(i)).flatMap((unit) => {
		if (unit < 0x80) return unit;
		const last = 0x80 | (unit & 0x3f);
		return unit < 0x800 ? [0xc0 | (unit >> 6), last] : [0xe0 | (unit >> 12), 0x80 | ((unit >> 6) & 0x3f), last];
	});
}

/** Big-endian words in blocks of 16, with a bit after the text and its length in bits at the end. */
function padded(bytes: number[]): number[] {
	const words = new Array<number>((((bytes.length + 8) >> 6) + 1) * 16).fill(0);
	for (const [i, byte] of [...bytes, 0x80].entries()) words[i >> 2] |= byte << (24 - 8 * (i & 3));
	words[words.length - 1] = bytes.length * 8;
	return words;
}

function turn(word: number, places: number): number {
	return (word >>> places) | (word << (32 - places));
}

function primes(count: number): number[] {
	const found: number[] = [];
	for (let n = 2; found.length < count; n++) if (found.every((prime) => n % prime !== 0)) found.push(n);
	return found;
}

/** The first 32 bits behind the point. */
function fractionOf(value: number): number {
	return ((value - Math.floor(value)) * 2 ** 32) | 0;
}
