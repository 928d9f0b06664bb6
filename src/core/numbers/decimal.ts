/*
 * Exact arithmetic on decimal numbers written as text.
 *
 * Battle code computes thousands of these a second, and most of them have at most 15 significant digits. Such a value
 * fits a double as a whole number of units of 10^-scale, and never touches a BigInt. `readSmall` answers NaN for every
 * other text, which fails the range tests below, so that the long way takes it.
 */

/** A decimal number as text ("12.5", "-3", "1e+21"), or a plain number taken at its shortest text. */
export type Amount = string | number;

interface Decimal {
	readonly units: bigint;
	readonly scale: number;
}

/** Up to here a double and its decimal text say the same, wherever the point stands. */
const SMALL = 1e15;
const ZERO = "0".charCodeAt(0);
const POINT = ".".charCodeAt(0);
const MINUS = "-".charCodeAt(0);
const powers = Array.from({ length: 23 }, (_, exponent) => Number(`1e${exponent}`));

/** The scale of the value that `readSmall` read last; a second result without an object for it. */
let smallScale = 0;

/** a + sign × b */
export function sum(a: Amount, b: Amount, sign: 1 | -1 = 1): string {
	const aUnits = readSmall(a);
	const aScale = smallScale;
	const bUnits = readSmall(b);
	const scale = Math.max(aScale, smallScale);
	const x = aUnits * powers[scale - aScale];
	const y = bUnits * powers[scale - smallScale] * sign;
	if (isSmall(x) && isSmall(y) && isSmall(x + y)) return String((x + y) / powers[scale]);
	const [p, q] = aligned(a, b);
	return write(p.units + q.units * BigInt(sign), p.scale);
}

export function product(a: Amount, b: Amount): string {
	const aUnits = readSmall(a);
	const aScale = smallScale;
	const units = aUnits * readSmall(b);
	const scale = aScale + smallScale;
	if (isSmall(units) && scale < powers.length) return String(units / powers[scale]);
	const p = read(a);
	const q = read(b);
	return write(p.units * q.units, p.scale + q.scale);
}

/** a ÷ b rounded to so many places, half away from zero. */
export function quotient(a: Amount, b: Amount, places: number): string {
	const aUnits = readSmall(a);
	const aScale = smallScale;
	const bUnits = readSmall(b);
	const scale = Math.max(aScale, smallScale);
	const x = aUnits * powers[scale - aScale + places];
	const y = bUnits * powers[scale - smallScale];
	if (isSmall(x) && isSmall(y) && y !== 0) {
		const rest = x % y;
		const whole = (x - rest) / y;
		const away = Math.abs(rest) * 2 >= Math.abs(y) ? Math.sign(x) * Math.sign(y) : 0;
		return String((whole + away) / powers[places]);
	}
	const [p, q] = aligned(a, b);
	if (q.units === 0n) throw new Error("[NumberPlus] Division by zero");
	return write(divideRounded(p.units * bigPower(places), q.units), places);
}

export function isAtLeast(a: Amount, b: Amount): boolean {
	const aUnits = readSmall(a);
	const aScale = smallScale;
	const bUnits = readSmall(b);
	const scale = Math.max(aScale, smallScale);
	const x = aUnits * powers[scale - aScale];
	const y = bUnits * powers[scale - smallScale];
	if (isSmall(x) && isSmall(y)) return x >= y;
	const [p, q] = aligned(a, b);
	return p.units >= q.units;
}

/** Exactly so many places, rounded half away from zero. */
export function fixed(value: Amount, places: number): string {
	const { units, scale } = read(value);
	const rounded = scale > places ? divideRounded(units, bigPower(scale - places)) : units * bigPower(places - scale);
	return plainText(rounded, places);
}

function isSmall(units: number): boolean {
	return units < SMALL && units > -SMALL;
}

/** The units of a number of at most 15 digits, with its scale in `smallScale`; NaN for everything else. */
function readSmall(value: Amount): number {
	smallScale = 0;
	if (typeof value !== "string") {
		if (Number.isInteger(value)) return value;
		value = String(value);
	}
	const length = value.length;
	const negative = value.charCodeAt(0) === MINUS;
	let at = negative ? 1 : 0;
	const places = length - at;
	let pointAt = -1;
	let units = 0;
	if (places === 0 || length > 16) return Number.NaN;
	for (; at < length; at++) {
		const code = value.charCodeAt(at);
		const digit = code - ZERO;
		if (digit >= 0 && digit <= 9) units = units * 10 + digit;
		else if (code === POINT && pointAt < 0 && places > 1) pointAt = at;
		else return Number.NaN;
	}
	if (pointAt >= 0) smallScale = length - pointAt - 1;
	return negative ? -units : units;
}

const FORM = /^(-?)(\d*)\.?(\d*)(?:e([+-]?\d+))?$/i;

function read(value: Amount): Decimal {
	const [, sign, whole, fraction, exponent] = FORM.exec(String(value)) ?? [];
	if (!whole && !fraction) throw new Error(`[NumberPlus] Invalid number: ${JSON.stringify(value)}`);
	const units = BigInt(sign + whole + fraction);
	const scale = fraction.length - Number(exponent ?? 0);
	return scale < 0 ? { units: units * bigPower(-scale), scale: 0 } : { units, scale };
}

/** Both values in the finer of their two scales. */
function aligned(a: Amount, b: Amount): [Decimal, Decimal] {
	const p = read(a);
	const q = read(b);
	if (p.scale === q.scale) return [p, q];
	if (p.scale < q.scale) return [{ units: p.units * bigPower(q.scale - p.scale), scale: q.scale }, q];
	return [p, { units: q.units * bigPower(p.scale - q.scale), scale: p.scale }];
}

/** Plain notation without needless zeros; magnitudes below 0.000001 take an exponent, as numbers themselves do. */
function write(units: bigint, scale: number): string {
	const text = plainText(units, scale);
	if (scale === 0) return text;
	let end = text.length;
	while (text.charCodeAt(end - 1) === ZERO) end--;
	if (text.charCodeAt(end - 1) === POINT) return text.slice(0, end - 1);
	const short = text.slice(0, end);
	return short.startsWith("0.000000") || short.startsWith("-0.000000") ? withExponent(short) : short;
}

function withExponent(text: string): string {
	const [, sign, zeros, first, rest] = /^(-?)0\.(0*)(.)(.*)$/.exec(text)!;
	return `${sign}${first}${rest && `.${rest}`}e-${zeros.length + 1}`;
}

function plainText(units: bigint, scale: number): string {
	if (scale === 0) return units.toString();
	const sign = units < 0n ? "-" : "";
	const digits = (units < 0n ? -units : units).toString().padStart(scale + 1, "0");
	return `${sign}${digits.slice(0, -scale)}.${digits.slice(-scale)}`;
}

/** The whole quotient, rounded half away from zero. */
function divideRounded(units: bigint, divisor: bigint): bigint {
	const whole = units / divisor;
	const twice = (units % divisor) * 2n;
	const reaches = (twice < 0n ? -twice : twice) >= (divisor < 0n ? -divisor : divisor);
	if (!reaches) return whole;
	return units < 0n === divisor < 0n ? whole + 1n : whole - 1n;
}

const bigPowers: bigint[] = [];

function bigPower(exponent: number): bigint {
	return (bigPowers[exponent] ??= 10n ** BigInt(exponent));
}
