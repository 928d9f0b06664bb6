import { type Component, type Node, services, sleep } from "../../engine";
import { AppConst } from "../const";
import { NumberPlus } from "../numbers/NumberPlus";
import { fromBase64, toBase64 } from "../util/base64";
import { chineseNumber } from "./chineseNumber";
import { DAY } from "./units";

const UUID_ALPHABET = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz";
const UUID_FORM = "xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx";
const THOUSANDS = ["", "k", "m", "g", "t", "p", "e", "b"];
const NICKNAME_ROOM = 16;

/** The game clock, and helpers for texts, numbers and lists. */
export class Tools {
	/**
	 * Game time is the device's clock when it was last asked, plus the frames since then: a changed clock moves nothing while
	 * the game runs. Both parts are milliseconds.
	 */
	static serverTime = services.now();
	static runningTime = 0;

	/** Game time in milliseconds since 1970, with fractions. Every rule of the game reads this clock. */
	static GetNowTime(): number {
		return AppConst.CHECK_NETWORK_TIME ? Tools.serverTime + Tools.runningTime : services.now();
	}

	/** Counts the time for which no frames ran. A device's clock that is behind moves nothing: game time never goes back. */
	static catchUp(): void {
		Tools.serverTime = Math.max(Tools.GetNowTime(), services.now());
		Tools.runningTime = 0;
	}

	static GetNowDate(): Date {
		return new Date(Tools.GetNowTime());
	}

	/** Whether two moments fall on the same local calendar day. */
	static isSameDay(a: number, b: number): boolean {
		return new Date(a).setHours(0, 0, 0, 0) === new Date(b).setHours(0, 0, 0, 0);
	}

	/** The same for weeks from Sunday on, in UTC. */
	static isSameWeek(a: number, b: number): boolean {
		const weekOf = (time: number) => Math.floor((Math.floor(time / DAY) + 4) / 7);
		return weekOf(a) === weekOf(b);
	}

	/** Settles after so many seconds in which the component was enabled. */
	static sleep(component: Component, seconds: number): Promise<void> {
		return sleep(component, seconds);
	}

	/** "1,234,567" or, with decimals, "1,234.57". */
	static formatNumberToInt(value: number | string, decimals = 0): string {
		const number = Number(value);
		const [whole, fraction] = NumberPlus.toFixed(Number.isFinite(number) ? Math.abs(number) : 0, decimals).split(".");
		const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ",");
		return (number < 0 ? "-" : "") + grouped + (fraction ? `.${fraction}` : "");
	}

	/** Rounded to 2 decimals. */
	static formatNumberToFloatStr(value: number): number {
		return Math.floor(100 * value + 0.5) / 100;
	}

	/** The width of a text, in which wide characters count twice. */
	static getChLength(text: string): number {
		return text.length + (text.match(/[\u0391-\uFFE5]/g)?.length ?? 0);
	}

	/** Above 0 when version a is newer than b, looking at as many parts as a has. */
	static versionCompare(a: string, b: string, count?: number): number {
		const parts = a.split(".");
		const others = b.split(".");
		for (let i = 0; i < (count ?? parts.length); i++) {
			const difference = Number.parseInt(parts[i], 10) - Number.parseInt(others[i] ?? "0", 10);
			if (difference !== 0) return difference;
		}
		return 0;
	}

	/** So many random characters; without a length a UUID of version 4. */
	static GenerateUUID(length?: number, radix = UUID_ALPHABET.length): string {
		const draw = (count: number) => Math.floor(count * services.random());
		if (length) return Array.from({ length }, () => UUID_ALPHABET[draw(radix)]).join("");
		return UUID_FORM.replace(/[xy]/g, (place) => UUID_ALPHABET[place === "x" ? draw(16) : (draw(16) & 3) | 8]);
	}

	static encodeBase64(text: string): string {
		return toBase64(new TextEncoder().encode(text));
	}

	static decodeBase64(base64: string): string {
		return Tools.DecodeBase64ByL(base64, NICKNAME_ROOM);
	}

	static DecodeBase64ByL(base64: string, room: number): string {
		return Tools.CusSubString(new TextDecoder().decode(fromBase64(base64)), room);
	}

	static decodeNickName(base64: string, length = 6): string {
		const name = Tools.decodeBase64(base64);
		return name.length > length ? `${name.slice(0, length)}...` : name;
	}

	/** The beginning of a text that fills `room` places; characters above U+00FF take two. */
	static CusSubString(text: string, room: number): string {
		const widthOf = (part: string) => part.length + (part.match(/[^\0-\xFF]/g)?.length ?? 0);
		if (widthOf(text) <= room) return text;
		let length = Math.floor(room / 2);
		while (widthOf(text.slice(0, length)) < room) length++;
		return text.slice(0, length);
	}

	/** "2k" for 1500; `unit` is the one that the value comes in. */
	static formatNumberToThousand(value: number, unit = ""): string {
		if (value < 1000) return String(value);
		let step = THOUSANDS.indexOf(unit);
		do {
			value /= 1000;
			step++;
		} while (value > 1000 && step < THOUSANDS.length - 1);
		return Math.floor(value + 0.5) + (THOUSANDS[step] ?? unit);
	}

	/** The first of each; 1 and "1" count as one. */
	static arrayUnique<T>(list: readonly T[]): T[] {
		const seen = new Set<string>();
		return list.filter((element) => !seen.has(String(element)) && seen.add(String(element)));
	}

	/** So many elements, none twice. */
	static getRandomArrayElements<T>(list: readonly T[], count: number): T[] {
		return Tools.shuffle([...list]).slice(0, count);
	}

	/** Shuffles a list in place. */
	static shuffle<T>(list: T[]): T[] {
		for (let rest = list.length; rest > 0; rest--) {
			const drawn = Math.floor(services.random() * rest);
			[list[rest - 1], list[drawn]] = [list[drawn], list[rest - 1]];
		}
		return list;
	}

	/** An event that bubbles up from a node or from a component's node. */
	static dispatchEvent(source: Node | Component, name: string, detail?: unknown): void {
		const node = "node" in source ? source.node : source;
		node.dispatchEvent(name, detail);
	}

	/** "1.5万", "2亿"; smaller values in full. */
	static switchScoreStr(value: number | string, isGrouped = false): string {
		if (typeof value === "string") return value;
		const size = Math.abs(value);
		if (size < 1e5) return isGrouped ? Tools.formatNumberToInt(value) : String(Math.floor(value));
		const [unit, name] = size < 1e8 ? [1e4, "万"] : [1e8, "亿"];
		const figure = value / unit;
		return (isGrouped ? Tools.formatNumberToInt(figure, 2) : Tools.formatNumberToFloatStr(figure)) + name;
	}

	static switchToSimplifiedChinese(text: string | number): string {
		return chineseNumber(String(text));
	}

	static checkPhoneNum(text: string): boolean {
		return /^1\d{10}$/.test(text);
	}

	static checkPassWord(text: string): boolean {
		return text.length >= 6 && text.length <= 16;
	}

	static checkAccount(text: string): boolean {
		return /^[A-Za-z0-9]{6,12}$/.test(text);
	}

	static checkCode(text: string): boolean {
		return /^\d{4}$/.test(text);
	}

	/** Fills the first run of each of Y, m, d, H, M and S; longer runs are padded with zeros. */
	static dateFormat(pattern: string, date: Date): string {
		const parts: [RegExp, number][] = [
			[/Y+/, date.getFullYear()],
			[/m+/, date.getMonth() + 1],
			[/d+/, date.getDate()],
			[/H+/, date.getHours()],
			[/M+/, date.getMinutes()],
			[/S+/, date.getSeconds()],
		];
		return parts.reduce(
			(text, [run, value]) => text.replace(run, (at) => String(value).padStart(at.length, "0")),
			pattern,
		);
	}

	/** Runs steps one after another; each calls its continuation. */
	static sequence(steps: readonly ((next: () => void) => void)[]): void {
		if (!Array.isArray(steps) || steps.length === 0) return;
		const [first, ...rest] = steps;
		first(() => Tools.sequence(rest));
	}
}
