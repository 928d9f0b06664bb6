import { parseArgs } from "node:util";
import { sessions } from "./economy/plan";
import { Playthrough } from "./sim/Playthrough";
import { rhythms } from "./sim/players";
import { type Defeat, fightAgain, watchDefeats } from "./sim/rematch";
import { soundContent } from "./site/soundContent";

const { values } = parseArgs({
	options: {
		seed: { type: "string", default: "1" },
		lives: { type: "string", default: "4" },
		days: { type: "string", default: "0,2" },
		player: { type: "string", default: "inattentive" },
	},
});
const { player } = values;
const days = values.days.split(",").map(Number);
/** Defeats that are looked at from each of those days on. */
const EACH = 3;
/** Who hasn't lost so often by so many days later wins anyway. */
const LONGEST = 3;

/** Lets somebody play until bosses have beaten him often enough. */
async function lose(seed: number): Promise<readonly Defeat[]> {
	const life = await Playthrough.begin(seed, player);
	const defeats: Defeat[] = [];
	watchDefeats((defeat) => {
		if (defeats.length < EACH * days.filter((day) => day <= life.day).length) defeats.push(defeat);
	});
	for (const { from, minutes } of sessions(Math.max(...days) + LONGEST, rhythms[player])) {
		if (from > 0) life.returnAt(from);
		await life.play(minutes);
		if (defeats.length === EACH * days.length) break;
	}
	return defeats;
}

/** How often something was there, and who won: with it, without it, and when the advice named it. */
const tallies: Record<
	string,
	{ there: number; won: number; "won without": number; named: number; "won then": number }
> = {};

function count(help: string, isWon: boolean, isWonWithout: boolean, isNamed: boolean): void {
	tallies[help] ??= { there: 0, won: 0, "won without": 0, named: 0, "won then": 0 };
	const tally = tallies[help];
	tally.there++;
	tally.won += Number(isWon);
	tally["won without"] += Number(isWonWithout);
	tally.named += Number(isNamed);
	tally["won then"] += Number(isNamed && isWon);
}

await soundContent();
const first = Number(values.seed);
for (let seed = first; seed < first + Number(values.lives); seed++) {
	for (const defeat of await lose(seed)) {
		const { helps, isWon: isWonWithout } = await fightAgain(defeat);
		for (const help of helps) {
			const { isWon } = await fightAgain(defeat, help);
			count(help, isWon, isWonWithout, help === helps[0]);
			if (help === helps[0]) count("whatever is named", isWon, isWonWithout, true);
		}
	}
}
console.table(tallies);
process.exit(0);
