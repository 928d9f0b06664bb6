import { type Amount, fixed, isAtLeast, product, quotient, sum } from "./decimal";

const LETTERS = Array.from("ABCDEFGHIJKLMNOPQRSTUVWXYZ");
/** "" and "A" to "Z", "AA" to "AZ", "BA" to "BZ": each unit is a thousand times the one before it. */
const UNITS = ["", ...LETTERS, ...LETTERS.map((letter) => `A${letter}`), ...LETTERS.map((letter) => `B${letter}`)];

/**
 * Arithmetic on amounts that outgrow a number: decimal texts of any length go in, plain decimal texts come out.
 * An input that is no number throws.
 */
export class NumberPlus {
	static add(a: Amount, b: Amount): string {
		return sum(a, b);
	}

	static sub(a: Amount, b: Amount): string {
		return sum(a, b, -1);
	}

	static mul(a: Amount, b: Amount): string {
		return product(a, b);
	}

	/** a ÷ b to 2 decimals, half away from zero. */
	static div(a: Amount, b: Amount): string {
		return quotient(a, b, 2);
	}

	/** How much of b is reached: 1 from a = b on, else a ÷ b to 2 decimals. */
	static percent(a: Amount, b: Amount): number {
		return isAtLeast(a, b) ? 1 : Number(quotient(a, b, 2));
	}

	static lerp(a: Amount, b: Amount, t: number): string {
		return sum(a, product(sum(b, a, -1), t));
	}

	/** Whether a ≥ b. */
	static compare(a: Amount, b: Amount): boolean {
		return isAtLeast(a, b);
	}

	static toFixed(value: Amount, decimals = 2): string {
		return fixed(value, decimals);
	}

	/** The short form for labels: 1234 shows as "1.24A". What is left after the decimals is rounded up. */
	static format(value: Amount, decimals = 2): string {
		const digits = fixed(value, 0);
		if (digits.startsWith("-")) return `-${NumberPlus.format(digits.slice(1), decimals)}`;
		if (digits.length <= 3) return digits;
		// Beyond the last unit the figure before it grows instead.
		const unit = Math.min(Math.ceil(digits.length / 3) - 1, UNITS.length - 1);
		const thousandths = digits.slice(0, digits.length - 3 * (unit - 1));
		const mantissa = `${thousandths.slice(0, -3)}.${thousandths.slice(-3)}`;
		return (decimals === 0 ? fixed(mantissa, 0) : roundedUp(mantissa, decimals)) + UNITS[unit];
	}

	/** A plain number for a label; anything but digits around it is dropped. */
	static number_format(value: Amount, decimals: number): string {
		const read = Number(String(value).replace(/[^+-Ee]/g, ""));
		const number = Number.isFinite(read) ? read : 0;
		const places = Number.isFinite(Number(decimals)) ? Math.abs(Number(decimals)) : 0;
		return places > 0 ? roundedUp(number, places) : String(Math.round(number) + 0);
	}

	/** Plain digits of a short form as the design tables hold it: "1.5A" is "1500". Other values come back unchanged. */
	static decode<T>(value: T): T | string {
		if (typeof value !== "string" || value.length < 2) return value;
		const unitAt = value.search(/[a-z]/i);
		if (unitAt < 1) return value;
		const unit = UNITS.indexOf(value.slice(unitAt));
		// No unit: an exponent, as in "1e+21", or a slip of the pen, which must not pass as a number.
		if (unit < 0) return sum(value, 0);
		const [whole, fraction = ""] = value.slice(0, unitAt).split(".");
		const thousandths = whole + fraction.padEnd(3, "0").slice(0, 3);
		return sum(thousandths + "000".repeat(unit - 1), 0);
	}
}

/** Rounded towards plus infinity, in the shortest text. */
function roundedUp(value: Amount, decimals: number): string {
	const nearest = fixed(value, decimals);
	return isAtLeast(nearest, value) ? sum(nearest, 0) : sum(nearest, `1e-${decimals}`);
}
