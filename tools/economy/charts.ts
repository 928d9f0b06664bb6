/*
 * Turns the moments of a simulated player into the pictures of the economy, each function taking
 * the whole run and returning a finished SVG. Most of them pick values out of the moments, often
 * next to curves from the game's tables, and leave scaling and clipping to `drawChart`. The
 * unlocks are laid out here by hand, since their picture grows with the number of rows. Time is
 * counted in days throughout, so 1/1440 is a minute. The record at the end ties each function to
 * the name its file gets.
 */
import { bossAttack, bossHealth, levelCount } from "../../content/tables/curves/campaign";
import { amount } from "../../content/tables/curves/curve";
import { ASSET_TYPE, PROP_TYPE } from "../../src/core";
import { chainClaims } from "./chain";
import { type Axis, colors, drawChart, type Line, picture, text } from "./chart";
import { price } from "./hero";
import { promisedPace } from "./plan";
import type { Moment } from "./player";
import { presents, priceOfCards } from "./presents";
import { goldRushDays, type RushDay } from "./rush";
import { strengthAt } from "./strength";
import { type Opening, openings } from "./unlocks";

/**
 * The last tick has no label and is there to stretch the axis to day 400. As the scale is
 * logarithmic, a moment at day 0 has no place on it and is left out by `drawChart`.
 */
const sinceStart: Axis = {
	title: "since the first start",
	isLogarithmic: true,
	ticks: [
		[1 / 1440, "1 min"],
		[10 / 1440, "10 min"],
		[1 / 24, "1 hour"],
		[1, "1 day"],
		[7, "1 week"],
		[30, "1 month"],
		[180, "6 months"],
		[400, ""],
	],
};
const overLevels: Axis = {
	title: "campaign level",
	ticks: [1, 100, 200, 300, 400, 500, 600, 700, 800].map((level) => [level, String(level)]),
};

/** Ticks for amounts, a thousand or a million times apart. */
function amounts(title: string, from: number, to: number, step = 1e3): Axis {
	const ticks: [number, string][] = [];
	// The bound is one step past `to`, so the last tick reaches or passes it: from 1 to 5000 in
	// steps of a thousand gives 1, 1e3 and 1e6.
	for (let value = from; value < to * step; value *= step) ticks.push([value, amount(value)]);
	return { title, ticks, isLogarithmic: true };
}

/** The moment at which each level was reached. */
function arrivals(moments: readonly Moment[]): readonly Moment[] {
	// Moments in which the player waits at a level are skipped, so the hero is shown as strong as
	// he was on getting there, not after growing on the spot.
	return moments.filter(({ level }, index) => index === 0 || level > moments[index - 1].level);
}

/**
 * Pairs for a line over time, with the day as x.
 */
const overTime = (moments: readonly Moment[], value: (moment: Moment) => number) =>
	moments.map((moment) => [moment.day, value(moment)] as const);

function pace(moments: readonly Moment[]): string {
	// The dots are the same promised pace that the printed table lists, so the two can be read
	// side by side.
	return drawChart({
		title: "How far a player comes",
		subtitle: "The line is what the tables give without videos, the dots are what the game is made for.",
		x: sinceStart,
		y: {
			title: "campaign level",
			isLogarithmic: true,
			ticks: [1, 2, 5, 10, 20, 40, 80, 200, 400, 800].map((level) => [level, String(level)]),
		},
		lines: [
			{ name: "plan", color: colors.gold, points: promisedPace, isDotted: true },
			{ name: "player", color: colors.red, points: overTime(moments, ({ level }) => level) },
		],
	});
}

function strength(moments: readonly Moment[]): string {
	const reached = arrivals(moments);
	const overLevel = (value: (moment: Moment) => number) =>
		reached.map((moment) => [moment.level, value(moment)] as const);
	// Every fifth level, 1, 6, 11 and so on: the boss curves depend on the level alone and need no
	// moments.
	const levels = Array.from({ length: levelCount / 5 }, (_, index) => 1 + index * 5);
	return drawChart({
		title: "Hero and boss",
		subtitle:
			"Where the red line dips under the blue one, the boss outlives his half minute and the player has to grow first.",
		x: overLevels,
		y: amounts("damage and health", 1, 1e24, 1e3),
		lines: [
			{ name: "hero, in 30 s", color: colors.red, points: overLevel(({ fighter }) => 30 * fighter.bossDamage) },
			{ name: "boss's health", color: colors.blue, points: levels.map((level) => [level, bossHealth(level)]) },
			{
				name: "hero's health, in 30 s",
				color: colors.green,
				points: overLevel(({ fighter }) => fighter.health + 30 * fighter.recovery),
			},
			{
				name: "boss, in 30 s",
				color: colors.purple,
				points: levels.map((level) => [level, 30 * bossAttack(level)]),
				isDashed: true,
			},
		],
	});
}

function coins(moments: readonly Moment[]): string {
	// The index picks the same stat in `price` and in `stats`, and the numbers below follow the
	// order of that array: 0 is attack, 3 attack speed, 6 double shot and 7 triple shot. A changed
	// order would put wrong names on the lines.
	const nextPrice = (stat: number) => overTime(moments, ({ stats }) => price(stat, stats[stat]));
	// `idleCoins` is an amount per minute, hence the factor 1440 for a day.
	const lines: Line[] = [
		{ name: "a day's coins", color: colors.gold, points: overTime(moments, ({ idleCoins }) => idleCoins * 1440) },
		{ name: "triple shot", color: colors.purple, points: nextPrice(7) },
		{ name: "double shot", color: colors.blue, points: nextPrice(6) },
		{ name: "attack speed", color: colors.green, points: nextPrice(3) },
		{ name: "attack", color: colors.red, points: nextPrice(0) },
	];
	return drawChart({
		title: "Income and prices",
		subtitle:
			"What the next level of a stat costs the player who buys what is worth most. A flat line has reached its top.",
		x: sinceStart,
		y: amounts("coins", 1, 1e24, 1e3),
		lines,
	});
}

function sources(moments: readonly Moment[]): string {
	// Every fifth moment will do for a smooth line, and `strengthAt` runs three times for each
	// moment kept.
	const days = moments.filter((_, index) => index % 5 === 0);
	const times = (moment: Moment) => strengthAt(moment.day, moment.level);
	// With `stats[0]` at 0 this gives 0.01, which lies below the axis's first tick, so the line
	// starts only once some attack has been bought.
	const bought = (moment: Moment) => moment.stats[0] + 0.01;
	return drawChart({
		title: "What the attack is made of",
		subtitle: "Coins lead through the first day; from then on it is the collections that multiply.",
		x: sinceStart,
		y: amounts("times the first blow", 1, 1e15, 1e3),
		lines: [
			{
				name: "collections",
				color: colors.purple,
				points: overTime(days, (moment) => times(moment).factor(PROP_TYPE.ATK)),
			},
			{ name: "bought with coins", color: colors.gold, points: overTime(days, bought) },
			{
				name: "partners and skills",
				color: colors.green,
				points: overTime(days, (moment) => 1 + times(moment).partners + times(moment).skills),
			},
		],
	});
}

function rushes(moments: readonly Moment[]): string {
	// Takes only the day and the hours of a win; the difficulty that a `RushDay` also carries is
	// used by the quest chain.
	const line = (name: string, color: string, points: readonly RushDay[]): Line => ({
		name,
		color,
		points: points.map(({ day, hours }) => [day, hours]),
	});
	return drawChart({
		title: "What the golden pig is worth",
		subtitle:
			"Coins of a win in idle hours, for a player who uses both tries of every day. Four hours: the pig keeps pace.",
		x: { title: "days since the first start", ticks: [1, 30, 60, 90, 120, 150, 180].map((day) => [day, String(day)]) },
		y: { title: "idle hours", ticks: [0, 2, 4, 6, 8].map((hours) => [hours, String(hours)]) },
		lines: [line("the pig", colors.gold, goldRushDays(moments, 180))],
	});
}

function quests(moments: readonly Moment[]): string {
	// Cutting the ticks at 30 shortens the axis itself to a month. Quests done later fall outside
	// the frame, as do those never finished in the run, whose day is infinite.
	return drawChart({
		title: "The quest chain",
		subtitle: "When each quest is done. Steep is busy, flat is waiting: half of them fill the first day.",
		x: { ...sinceStart, ticks: sinceStart.ticks.filter(([day]) => day <= 30) },
		y: { title: "quest", ticks: [0, 20, 40, 60, 80, 100].map((number) => [number, String(number)]) },
		lines: [
			{ name: "quests", color: colors.red, points: chainClaims(moments).map(({ day }, index) => [day, index + 1]) },
		],
	});
}

function gifts(moments: readonly Moment[]): string {
	// `given` is built once from the run and then asked day by day. The price of the cards gets
	// the same day's presents, so both lines rest on the same sums.
	const given = presents(moments);
	const days = Array.from({ length: 60 }, (_, index) => index + 1);
	return drawChart({
		title: "What presents pay for",
		subtitle:
			"Diamonds given for playing, and the price of the cards that the schedule counts on. The rest is for heroes.",
		x: { title: "days since the first start", ticks: [1, 10, 20, 30, 40, 50, 60].map((day) => [day, String(day)]) },
		y: { title: "diamonds", ticks: [0, 50e3, 100e3, 150e3, 200e3].map((value) => [value, amount(value)]) },
		lines: [
			{ name: "given", color: colors.purple, points: days.map((day) => [day, given(day)(ASSET_TYPE.Diamond)]) },
			{ name: "cards", color: colors.blue, points: days.map((day) => [day, priceOfCards(day, given(day))]) },
		],
	});
}

/**
 * Rounds to the unit that suits the span: 0.01 gives "14 min" and 0.5 gives "12 h". From the first
 * full day on, it names the day that is running, so 1.2 gives "day 2". Nothing reads less than a
 * minute.
 */
function whenText(day: number): string {
	if (day < 1 / 24) return `${Math.max(1, Math.round(day * 1440))} min`;
	if (day < 1) return `${Math.round(day * 24)} h`;
	return `day ${Math.ceil(day)}`;
}

/** All unlocks below one another, each at its time. */
function unlocks(moments: readonly Moment[]): string {
	const rows = openings(moments);
	const rowHeight = 26;
	const left = 330;
	const right = 1040;
	const first = Math.log(1 / 1440);
	const last = Math.log(14);
	// Logarithmic from one minute at 330 to 14 days at 1040, so day 1 lies at about 851. Anything
	// earlier than a minute counts as one, because the logarithm of 0 would be infinite.
	const x = (day: number) => left + ((Math.log(Math.max(day, 1 / 1440)) - first) / (last - first)) * (right - left);
	const top = 120;
	// Follows from the number of rows, and the height of the picture follows from it, so a new
	// unlock needs no change here.
	const bottom = top + rows.length * rowHeight;
	const ticks = sinceStart.ticks.filter(([day]) => day <= 7);
	// An unlock within the first minute would have a bar without width, so every bar is at least 3
	// wide.
	const bar = ({ name, condition, day }: Opening, index: number) => {
		const y = top + index * rowHeight;
		return [
			text(30, y + 17, name, { weight: 700 }),
			text(left - 16, y + 17, condition, { anchor: "end", color: "#7A6580", size: 13 }),
			`<rect x="${left}" y="${y + 6}" width="${Math.max(3, x(day) - left).toFixed(1)}" height="14" rx="7" fill="${colors.gold}"/>`,
			text(x(day) + 8, y + 18, whenText(day), { size: 13 }),
		].join("");
	};
	// SVG paints in the order of its elements: the grid comes first so that the bars cover it.
	return picture(
		"When things open",
		"Never two at once, and everything within the first week.",
		[
			...ticks.map(
				([day, label]) =>
					`<path d="M${x(day).toFixed(1)} ${top}V${bottom}" stroke="#E4D5C0"/>${text(x(day), top - 10, label, { anchor: "middle" })}`,
			),
			...rows.map(bar),
		],
		{ width: 1100, height: bottom + 30 },
	);
}

/** The economy's pictures by their file names. */
export const charts: Readonly<Record<string, (moments: readonly Moment[]) => string>> = {
	pace,
	strength,
	coins,
	sources,
	rushes,
	quests,
	gifts,
	unlocks,
};
