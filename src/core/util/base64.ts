/*
 * Base64 on typed arrays: a save is written in the middle of a frame, and texts built character by character cost
 * several times as much.
 */

const writer = new TextEncoder();
const reader = new TextDecoder("latin1");

const ALPHABET = writer.encode("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/");
const FILLER = "=".charCodeAt(0);
const NO_DIGIT = 64;
const digitOf = new Uint8Array(256).fill(NO_DIGIT);
for (let digit = 0; digit < ALPHABET.length; digit++) digitOf[ALPHABET[digit]] = digit;

/** Two base64 digits for each value of 12 bits, so that three bytes take two look-ups. */
const digitPairs = new Uint16Array(4096);
for (let value = 0; value < digitPairs.length; value++) {
	digitPairs[value] = ALPHABET[value >>> 6] | (ALPHABET[value & 63] << 8);
}

export function toBase64(bytes: Uint8Array): string {
	const pairs = new Uint16Array(Math.ceil(bytes.length / 3) * 2);
	let at = 0;
	for (let i = 0; i < bytes.length; i += 3) {
		// Reading past the end gives undefined, which the shifts take as 0.
		const group = (bytes[i] << 16) | (bytes[i + 1] << 8) | bytes[i + 2];
		pairs[at++] = digitPairs[group >>> 12];
		pairs[at++] = digitPairs[group & 4095];
	}
	const digits = new Uint8Array(pairs.buffer);
	digits.fill(FILLER, digits.length - ((3 - (bytes.length % 3)) % 3));
	return reader.decode(digits);
}

/** The bytes behind a base64 text; throws for any other text. */
export function fromBase64(text: string): Uint8Array<ArrayBuffer> {
	const digits = writer.encode(text);
	const missing = text.endsWith("==") ? 2 : text.endsWith("=") ? 1 : 0;
	if (digits.length % 4 !== 0) throw new Error("Damaged text: not base64");
	const out = new Uint8Array((digits.length / 4) * 3 - missing);
	digits.fill(ALPHABET[0], digits.length - missing);
	let seen = 0;
	let at = 0;
	for (let i = 0; i < digits.length; i += 4) {
		const a = digitOf[digits[i]];
		const b = digitOf[digits[i + 1]];
		const c = digitOf[digits[i + 2]];
		const d = digitOf[digits[i + 3]];
		seen |= a | b | c | d;
		// Writes past the end of a typed array are ignored, which drops the filling of the last group.
		out[at++] = (a << 2) | (b >>> 4);
		out[at++] = (b << 4) | (c >>> 2);
		out[at++] = (c << 6) | d;
	}
	if (seen & NO_DIGIT) throw new Error("Damaged text: not base64");
	return out;
}
