import { cipherKey } from "../../../settings.json";
import { fromBase64, toBase64 } from "../util/base64";

/*
 * The one text form of everything the game keeps out of plain sight: saves, design tables, language packs.
 * It hides data from a casual look and protects nothing: whoever has the game has the key.
 *
 * Saves are written in the middle of a frame, so all work is done on typed arrays. Their words are little-endian,
 * as on every machine that runs a browser.
 */

const DELTA = 0x9e3779b9;
const WORD = 4;
const KEY_WORDS = 4;

const utf8 = new TextEncoder();
const utf8Reader = new TextDecoder("utf-8", { fatal: true, ignoreBOM: true });

/** Enciphers a text into one line of base64. */
export function encipher(text: string, key: string = cipherKey): string {
	if (text === "") return "";
	if (/[\uD800-\uDFFF]/u.test(text)) throw new Error("Malformed string");
	const plain = utf8.encode(text);
	const words = new Int32Array(Math.ceil(plain.length / WORD) + 1);
	new Uint8Array(words.buffer).set(plain);
	words[words.length - 1] = plain.length;
	encipherWords(words, keyWords(key));
	return toBase64(new Uint8Array(words.buffer));
}

/** The text behind `encipher`; throws when the input is damaged or was made with another key. */
export function decipher(text: string, key: string = cipherKey): string {
	if (text === "") return "";
	const bytes = fromBase64(text);
	if (bytes.length % WORD !== 0 || bytes.length < 2 * WORD) throw new Error("Damaged text: its length does not fit");
	const words = new Int32Array(bytes.buffer);
	decipherWords(words, keyWords(key));
	const length = words[words.length - 1];
	const room = bytes.length - WORD;
	if (length < room - (WORD - 1) || length > room) throw new Error("Damaged text, or another key");
	const plain = bytes.subarray(0, length);
	try {
		return utf8Reader.decode(plain);
	} catch {
		throw new Error(utf8Fault(plain));
	}
}

/** XXTEA over two or more words, in place. */
export function encipherWords(words: Int32Array, key: Int32Array): void {
	const last = words.length - 1;
	let rounds = Math.floor(6 + 52 / words.length);
	let sum = 0;
	let z = words[last];
	while (rounds-- > 0) {
		sum = (sum + DELTA) | 0;
		const e = (sum >>> 2) & 3;
		for (let p = 0; p < last; p++) {
			const y = words[p + 1];
			z = words[p] = (words[p] + mix(y, z, sum, key[(p & 3) ^ e])) | 0;
		}
		z = words[last] = (words[last] + mix(words[0], z, sum, key[(last & 3) ^ e])) | 0;
	}
}

/** Undoes `encipherWords`. */
export function decipherWords(words: Int32Array, key: Int32Array): void {
	const last = words.length - 1;
	let rounds = Math.floor(6 + 52 / words.length);
	let sum = Math.imul(rounds, DELTA);
	let y = words[0];
	while (rounds-- > 0) {
		const e = (sum >>> 2) & 3;
		for (let p = last; p > 0; p--) {
			const z = words[p - 1];
			y = words[p] = (words[p] - mix(y, z, sum, key[(p & 3) ^ e])) | 0;
		}
		y = words[0] = (words[0] - mix(y, words[last], sum, key[e])) | 0;
		sum = (sum - DELTA) | 0;
	}
}

function mix(y: number, z: number, sum: number, key: number): number {
	return (((z >>> 5) ^ (y << 2)) + ((y >>> 3) ^ (z << 4))) ^ ((sum ^ y) + (key ^ z));
}

function keyWords(key: string): Int32Array {
	const bytes = new Uint8Array(KEY_WORDS * WORD);
	bytes.set(utf8.encode(key).subarray(0, bytes.length));
	return new Int32Array(bytes.buffer);
}

/** Says what is wrong with bytes that are no UTF-8. */
function utf8Fault(bytes: Uint8Array): string {
	for (let i = 0; i < bytes.length; ) {
		const lead = bytes[i];
		const length =
			lead < 0x80 ? 1 : lead >= 0xc2 && lead < 0xe0 ? 2 : lead >> 4 === 0xe ? 3 : lead >> 3 === 0x1e ? 4 : 0;
		if (length === 0) return `Bad UTF-8 encoding 0x${lead.toString(16)}`;
		if (i + length > bytes.length) return "Unfinished UTF-8 octet sequence";
		let code = length === 1 ? lead : lead & (0x7f >> length);
		for (let k = 1; k < length; k++) {
			const next = bytes[i + k];
			if (next >> 6 !== 2) return `Bad UTF-8 encoding 0x${next.toString(16)}`;
			code = (code << 6) | (next & 0x3f);
		}
		if (code > 0x10ffff) return `Character outside valid Unicode range: 0x${code.toString(16)}`;
		const overlong = (length === 3 && code < 0x800) || (length === 4 && code < 0x10000);
		if (overlong || code >> 11 === 0x1b) return `Bad UTF-8 encoding 0x${lead.toString(16)}`;
		i += length;
	}
	return "Bad UTF-8 encoding";
}
