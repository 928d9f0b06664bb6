/*
 * Plays one seeded life minute by minute until a first defeat is recorded, then fights on from
 * that saved moment twice: unaided, and with the first help that the unaided run reported.
 */
import { expect, it } from "vitest";
import { Playthrough } from "./Playthrough";
import { type Defeat, fightAgain, watchDefeats } from "./rematch";

it("who loses his first boss beats it when he does what the advice says, and not without", async () => {
	const life = await Playthrough.begin(2, "inattentive");
	const defeats: Defeat[] = [];
	watchDefeats((defeat) => defeats.push(defeat));
	while (defeats.length === 0) await life.play(1);
	const alone = await fightAgain(defeats[0]);
	const advised = await fightAgain(defeats[0], alone.helps[0]);
	expect([alone.isWon, advised.isWon]).toEqual([false, true]);
}, 120_000);
