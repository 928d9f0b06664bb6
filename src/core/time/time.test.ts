/*
 * Checks the game clock, the game day and week, the reading of saved moments, and the text and
 * number helpers of `Tools`. Each test starts from a new game at a fixed local time, so expected
 * moments can be written out with `new Date`. The tests on changing clocks need a local time zone
 * that follows the United States calendar. The table of texts is worked out while the tests are
 * being collected, before any game has started.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { services } from "../../engine";
import { startTestGame, type TestGame } from "../testing";
import { endOfDay, endOfWeek, gameDayStart, gameWeekStart } from "./gameDay";
import { storedMoment } from "./storedMoment";
import { TimeUtil } from "./TimeUtil";
import { Tools } from "./Tools";

let game: TestGame;

beforeEach(async () => {
	// Months count from 0, so this is Monday, 1 May 2023, 09:30:05 local time, an hour and a half
	// into the game day. Some tests change `services.now` or `Tools.serverTime`, and later ones
	// count on the clock standing here again.
	game = await startTestGame({ now: new Date(2023, 4, 1, 9, 30, 5).getTime() });
});

const HOUR = 3600000;

describe("the game clock", () => {
	it("counts frames, not the device's time", async () => {
		const start = Tools.GetNowTime();
		await game.run(0.1, 0.05);
		expect(Tools.GetNowTime() - start).toBeCloseTo(100);
		// Setting the device back to 1970 must not move the game's time, since no frame has run in
		// between.
		services.now = () => 0;
		expect(Tools.GetNowTime() - start).toBeCloseTo(100);
	});

	it("lets a moment that was noted ahead of time grow old from one start to the next", async () => {
		const now = Tools.GetNowTime();
		const ahead = TimeUtil.toIso(now + 365 * 24 * HOUR);
		// Compared with the parsed text and not with `now - HOUR`, so that the check doesn't
		// depend on how finely `toIso` writes a moment.
		expect(storedMoment(TimeUtil.toIso(now - HOUR))).toBe(Date.parse(TimeUtil.toIso(now - HOUR)));
		expect([storedMoment(""), storedMoment(null), storedMoment("rubbish")]).toEqual([null, null, null]);
		// This first reading notes `now` as what the moment a year ahead counts as; the checks
		// after the jump in time read that note.
		expect(storedMoment(ahead)).toBe(now);
		expect(storedMoment(now + 9 * HOUR, now + HOUR)).toBe(now + HOUR);

		// The moment still lies far beyond the latest allowed one, but its note is found and gives
		// the old `now`, by this time a day ago. Without the note it would count as the present at
		// each start and never age.
		Tools.serverTime += 24 * HOUR; // the same save, a day later
		expect(storedMoment(ahead)).toBe(now);
		// The same moment in milliseconds finds the note made for the text. A `latest` earlier
		// than the note wins, as the smaller of the two is returned.
		expect(storedMoment(Date.parse(ahead), now - HOUR)).toBe(now - HOUR);
	});

	it("knows its day", () => {
		// The month in this text counts from 0 as well: "2023-4-1" is 1 May and "2023-5-1" is 1
		// June.
		expect(TimeUtil.isSameDay("2023-4-1")).toBe(true);
		expect(TimeUtil.isSameDay("2023-5-1")).toBe(false);
		// Both arguments are built from local time: one minute after the midnight that begins 1
		// May, and one minute before it.
		expect(TimeUtil.isSameUtcDate(new Date(2023, 4, 1, 0, 1).getTime())).toBe(true);
		expect(TimeUtil.isSameUtcDate(new Date(2023, 3, 30, 23, 59).getTime())).toBe(false);
		expect(TimeUtil.getTargetTimestamp(9, 30, 5)).toBe(Tools.GetNowTime());
		expect(TimeUtil.getNowTime(false)).toBe("9/30/5");
	});

	it("begins the game day at eight", () => {
		const at = (day: number, hour: number, minute = 0) => new Date(2023, 4, day, hour, minute).getTime();
		expect(gameDayStart()).toBe(at(1, 8));
		// Hour 7 is below `DAWN`, so the date goes back by one; 08:00 sharp already belongs to the
		// new day.
		expect(gameDayStart(at(2, 7, 59))).toBe(at(1, 8));
		expect(gameDayStart(at(2, 8))).toBe(at(2, 8));
	});

	it.each([
		["spring", 2, 10],
		["autumn", 10, 3],
	])("begins each day at eight on the wall also when clocks change in %s", (_, month, sunday) => {
		const at = (day: number, hour: number, minute = 0) => new Date(2024, month, day, hour, minute).getTime();
		// From Saturday to Monday it is 47 hours in spring and 49 in autumn. Where the time zone
		// has no change on that Sunday this fails, so the checks below can't pass without having
		// met one.
		expect(at(sunday + 1, 8) - at(sunday - 1, 8)).not.toBe(48 * HOUR);
		for (const day of [sunday - 1, sunday, sunday + 1]) {
			expect([gameDayStart(at(day, 8)), gameDayStart(at(day + 1, 7, 59))]).toEqual([at(day, 8), at(day, 8)]);
			expect(endOfDay(at(day, 8))).toBe(at(day + 1, 8));
		}
		// Saturday, 9 March 2024 gives Monday the 4th, and seven days on is the 11th. Sunday the
		// 10th already counts to the next week, whose Monday is that same 11th, still a day ahead.
		expect(endOfWeek(gameWeekStart(at(sunday - 1, 12)))).toBe(gameWeekStart(at(sunday, 12)));
	});

	it("counts weeks from Sunday", () => {
		// 6 May 2023 is a Saturday: the first pair is one day apart but in two weeks, the second
		// six days apart within one.
		const [saturday, sunday, nextSaturday] = [6, 7, 13].map((day) => Date.UTC(2023, 4, day, 23, 59));
		expect(Tools.isSameWeek(saturday, sunday)).toBe(false);
		expect(Tools.isSameWeek(sunday, nextSaturday)).toBe(true);
	});

	it.each<[string, number, string?, boolean?]>([
		["01:02:03", HOUR + 123000],
		["02:03", 123000, ":", false],
		["00:02'03", 123000, "'"],
		["100:00:00", 100 * HOUR],
		["00:00:00", 0],
		["00:00:00", -5],
	])("writes %s for %s ms", (expected, time, separator, showHours) => {
		// Fields that a row leaves out arrive as undefined, so the defaults of `msToHMS` apply.
		expect(TimeUtil.msToHMS(time, separator, showHours)).toBe(expected);
	});
});

describe("texts and numbers", () => {
	// The numerals agree with `chineseNumber`: "10,005.5" loses its comma and fraction, becomes
	// 一万零零零五 and shrinks to 一万零五, while eleven digits are one too many and give "".
	it.each<[string, unknown, unknown]>([
		["versionCompare", Tools.versionCompare("1.0.10", "1.0.9"), 1],
		["versionCompare", Tools.versionCompare("1.2", "1.2.5"), 0],
		["versionCompare", Tools.versionCompare("1.2.5", "1.2"), 5],
		["formatNumberToInt", Tools.formatNumberToInt(1234567), "1,234,567"],
		["formatNumberToInt", Tools.formatNumberToInt(123456), "123,456"],
		["formatNumberToInt", Tools.formatNumberToInt(1000), "1,000"],
		["formatNumberToInt", Tools.formatNumberToInt(-1234.4), "-1,234"],
		["formatNumberToInt", Tools.formatNumberToInt(-1234.567, 2), "-1,234.57"],
		["formatNumberToInt", Tools.formatNumberToInt("none"), "0"],
		["formatNumberToThousand", Tools.formatNumberToThousand(999), "999"],
		["formatNumberToThousand", Tools.formatNumberToThousand(1000), "1k"],
		["formatNumberToThousand", Tools.formatNumberToThousand(1500), "2k"],
		["formatNumberToThousand", Tools.formatNumberToThousand(1e6), "1000k"],
		["formatNumberToThousand", Tools.formatNumberToThousand(2e6), "2m"],
		["formatNumberToThousand", Tools.formatNumberToThousand(5e27), "5000000b"],
		["getChLength", Tools.getChLength("ab灯"), 4],
		["CusSubString", Tools.CusSubString("灯灯灯abc", 6), "灯灯灯"],
		["decodeNickName", Tools.decodeNickName(Tools.encodeBase64("Candlewick")), "Candle..."],
		["arrayUnique", Tools.arrayUnique([1, "1", 2, 1]), [1, 2]],
		["switchScoreStr", Tools.switchScoreStr(99999.5), "99999"],
		["switchScoreStr", Tools.switchScoreStr(123456, true), "12.35万"],
		["switchScoreStr", Tools.switchScoreStr(250000000), "2.5亿"],
		["switchToSimplifiedChinese", Tools.switchToSimplifiedChinese("12"), "十二"],
		["switchToSimplifiedChinese", Tools.switchToSimplifiedChinese("10,005.5"), "一万零五"],
		["switchToSimplifiedChinese", Tools.switchToSimplifiedChinese("300000000"), "三亿"],
		["switchToSimplifiedChinese", Tools.switchToSimplifiedChinese("12345678901"), ""],
		["dateFormat", Tools.dateFormat("YYYY-mm-dd H:MM", new Date(2023, 0, 5, 7, 9)), "2023-01-05 7:09"],
	])("%s #%#", (_name, result, expected) => {
		expect(result).toEqual(expected);
	});

	it("draws names and samples", () => {
		expect(Tools.GenerateUUID()).toMatch(/^[0-9A-F]{8}-[0-9A-F]{4}-4[0-9A-F]{3}-[89AB][0-9A-F]{3}-[0-9A-F]{12}$/);
		expect(Tools.GenerateUUID(20, 2)).toMatch(/^[01]{20}$/);
		const list = [1, 2, 3, 4, 5];
		expect(new Set(Tools.getRandomArrayElements(list, 3)).size).toBe(3);
		// A copy is shuffled so that `list` keeps its order for the comparison. Sorting without a
		// comparer goes by text, which is right for single digits.
		expect(Tools.shuffle([...list]).sort()).toEqual(list);
	});
});
