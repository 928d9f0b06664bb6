import { page } from "../../engine";
import { Tools } from "./Tools";
import { HOUR, MINUTE, SECOND } from "./units";

/** Calendar tests and duration texts over the game clock. */
export class TimeUtil {
	static getTimestamp(): number {
		return Tools.GetNowTime();
	}

	static getDateNow(): Date {
		return Tools.GetNowDate();
	}

	/** Today as the player's region writes it. */
	static getDate(): string {
		return page.localeDate(Tools.GetNowTime());
	}

	/** "5/1/2023/9/30/5": the date, hours, minutes and seconds. */
	static getNowTime(withDate = true): string {
		const now = Tools.GetNowDate();
		const time = `${now.getHours()}/${now.getMinutes()}/${now.getSeconds()}`;
		return withDate ? `${TimeUtil.getDate()}/${time}` : time;
	}

	/** Whether a moment falls on today's local date, whatever the name says. */
	static isSameUtcDate(time: number): boolean {
		return Tools.isSameDay(time, Tools.GetNowTime());
	}

	/** Whether a text "year-month-day" names today. Its months count from 0. */
	static isSameDay(text: string): boolean {
		const [year, month, day] = text.split("-").map(Number);
		const now = Tools.GetNowDate();
		return year === now.getFullYear() && month === now.getMonth() && day === now.getDate();
	}

	/** The moment so many hours, minutes and seconds after today's local midnight. */
	static getTargetTimestamp(hours = 0, minutes = 0, seconds = 0): number {
		return Tools.GetNowDate().setHours(0, 0, 0, 0) + hours * HOUR + minutes * MINUTE + seconds * SECOND;
	}

	/** "2024-01-31T08:00:00+01:00", the form in which saves hold a moment; `Date.parse` reads it. */
	static toIso(time: number): string {
		const date = new Date(time);
		const offset = -date.getTimezoneOffset();
		const inTwo = (value: number) => String(Math.floor(value)).padStart(2, "0");
		const zone = `${inTwo(Math.abs(offset) / 60)}:${inTwo(Math.abs(offset) % 60)}`;
		return Tools.dateFormat("YYYY-mm-ddTHH:MM:SS", date) + (offset < 0 ? "-" : "+") + zone;
	}

	/** "01:02:03"; `showHours` false leaves out hours that are 0. */
	static msToHMS(duration: number, separator = ":", showHours = true): string {
		const time = Math.max(0, duration);
		const inTwo = (value: number) => String(Math.floor(value)).padStart(2, "0");
		const hours = showHours || time >= HOUR ? `${inTwo(time / HOUR)}:` : "";
		return hours + inTwo((time % HOUR) / MINUTE) + separator + inTwo((time % MINUTE) / SECOND);
	}
}
