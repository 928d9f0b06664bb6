/*
 * Simulates a player over 400 days, turns the resulting moments into one SVG and one PNG per entry
 * of `charts`, and prints a table that sets the promised level of each planned day beside the one
 * reached. The pictures and the table draw on the same simulated run. With `--suggest` it prints
 * proposed boss curves instead.
 */
import { mkdir, writeFile } from "node:fs/promises";
import { join } from "node:path";
import { Resvg } from "@resvg/resvg-js";
import { amount } from "../content/tables/curves/curve";
import { charts } from "./economy/charts";
import { promisedPace } from "./economy/plan";
import { at, play } from "./economy/player";
import { suggest } from "./economy/suggest";

const FOLDER = ".cache/economy";
const DAYS = 400;

function points(curve: Readonly<Record<number, number>>): string {
	// Small values stay as they are and larger ones lose the plus of their exponent: 250 stays
	// "250", 1500 becomes "1.5e3".
	return Object.entries(curve)
		.map(([level, value]) => `${level}: ${value < 1e3 ? value : value.toExponential().replace("+", "")}`)
		.join(", ");
}

if (process.argv.includes("--suggest")) {
	console.log("Working out the campaign's curves; this takes a minute or two …");
	const { bossHealth, bossAttack } = suggest();
	console.log(`bossHealth: { ${points(bossHealth)} }\nbossAttack: { ${points(bossAttack)} }`);
} else {
	const moments = play(DAYS);
	await mkdir(FOLDER, { recursive: true });
	for (const [name, draw] of Object.entries(charts)) {
		const svg = draw(moments);
		await writeFile(join(FOLDER, `${name}.svg`), svg);
		await writeFile(join(FOLDER, `${name}.png`), new Resvg(svg).render().asPng());
	}
	console.table(
		promisedPace.map(([day, level]) => {
			const moment = at(moments, day);
			return {
				day: Number(day.toFixed(3)),
				plan: level,
				level: moment.level,
				coins: amount(moment.earned),
				damage: amount(moment.fighter.damage),
				health: amount(moment.fighter.health),
			};
		}),
	);
	console.log(`Pictures of the curves: ${FOLDER}/`);
}
