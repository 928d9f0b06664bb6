/*
 * Checks the cipher on two levels: the raw rounds on 32-bit words against known vectors, and whole
 * texts through UTF-8, padding, a length word and base64. `sealed` builds texts that `encipher`
 * would refuse to make, so that `decipher` meets broken bytes under a sound cipher.
 */
import { describe, expect, it } from "vitest";
import { decipher, decipherWords, encipher, encipherWords } from "./cipher";

/**
 * Copies the bytes first: a small `Buffer` may be a view into a larger shared pool, and its
 * `.buffer` would be that whole pool.
 */
const words = (hex: string) => new Int32Array(Uint8Array.from(Buffer.from(hex, "hex")).buffer);
const hex = (data: Int32Array) => Buffer.from(data.buffer).toString("hex");

/** Builds the text that holds exactly these plain bytes, well-formed or not. */
function sealed(bytes: number[], claimedLength = bytes.length): string {
	// Whole words for the bytes, filled up with zeros, and one more for the length: 3 bytes take 2
	// words.
	const data = new Int32Array(Math.ceil(bytes.length / 4) + 1);
	new Uint8Array(data.buffer).set(bytes);
	data[data.length - 1] = claimedLength;
	encipherWords(data, words(Buffer.from("0123456789abcdef").toString("hex")));
	return Buffer.from(data.buffer).toString("base64");
}

describe("the cipher", () => {
	it.each([
		["00000000000000000000000000000000", "0000000000000000", "ab043705808c5d57"],
		["0102040810204080fffefcf8f0e0c080", "0000000000000000", "d1e78be2c746728a"],
		["9e3779b99b9773e9b979379e6b695156", "ffffffffffffffff", "67ed0ea8e8973fc5"],
	])("agrees with the published vectors: key %s, plain %s", (key, plain, expected) => {
		const data = words(plain);
		encipherWords(data, words(key));
		expect(hex(data)).toBe(expected);
		decipherWords(data, words(key));
		expect(hex(data)).toBe(plain);
	});

	it("writes a text as it always did, so that old saves stay readable", () => {
		const text = '{"gold":"1.5A","名":"鸡"}';
		// The text has 27 bytes in UTF-8, so 7 words and the length make 32 bytes, or 44
		// characters.
		expect(encipher(text, "0123456789abcdef")).toBe("btwduvQr2dl+vQpoTFWYUPxvk3PlZ0Vwe+NJs2a55f0=");
	});

	it("gives back every text, whatever its length and script", () => {
		// The final NUL must not be taken for padding.
		const sample = 'a{"金币":"1.5A"} é 🐣 \u{10FFFF}\uFEFF\0';
		for (const text of ["", "x", "{}", sample, sample.repeat(5000)]) {
			const hidden = encipher(text);
			expect(hidden).toMatch(/^(?:[A-Za-z0-9+/]{4})*(?:[A-Za-z0-9+/]{2}==|[A-Za-z0-9+/]{3}=)?$/);
			expect(decipher(hidden)).toBe(text);
		}
		expect(encipher("x")).toHaveLength(12);
	});

	it("refuses what it cannot read", () => {
		const good = encipher("some progress");
		expect(() => encipher("\uD83D")).toThrow("Malformed string");
		for (const bad of [good.slice(4), good.slice(0, -1), `*${good.slice(1)}`, "AAAA", "not a save", `é${good}`]) {
			expect(() => decipher(bad), bad).toThrow("Damaged text");
		}
		expect(() => decipher(good, "another key")).toThrow("Damaged text");
	});

	// The last case encodes 0x110000, one past the highest code point.
	it.each([
		[[0x61, 0xe4, 0xb8], "Unfinished UTF-8 octet sequence"],
		[[0xff, 0x61], "Bad UTF-8 encoding 0xff"],
		[[0xc3, 0x28], "Bad UTF-8 encoding 0x28"],
		[[0xed, 0xa0, 0x80], "Bad UTF-8 encoding 0xed"],
		[[0xf4, 0x90, 0x80, 0x80], "Character outside valid Unicode range: 0x110000"],
	])("names the fault in bytes %j", (bytes, message) => {
		expect(() => decipher(sealed(bytes), "0123456789abcdef")).toThrow(message);
	});
});
