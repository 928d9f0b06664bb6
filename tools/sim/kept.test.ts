import { beforeAll, expect, it } from "vitest";
import { LocalStorage } from "../../src/core";
import { director, loop } from "../../src/engine";
import * as player from "../../src/player";
import { enrichSamplePlayer } from "../../src/player/samplePlayer";
import { equipBest, raiseCards } from "./habits/cards";
import { raiseHeroes } from "./habits/heroes";
import { visitIsland } from "./habits/island";
import { makeHeroes } from "./habits/kitchen";
import { learnMasteries } from "./habits/masteries";
import { spinWheel } from "./habits/presents";
import { wakeRelics } from "./habits/relics";
import { research } from "./habits/research";
import { summoning } from "./habits/summons";
import { drawToys, playWithToys } from "./habits/toys";
import { rollTraits } from "./habits/traits";
import { startHeadless } from "./headless";

const SAVES = /^save(Data|RobData|Members|WeekResetTime)?$/;

beforeAll(async () => {
	await startHeadless(1);
	enrichSamplePlayer();
	await loop.run(1);
}, 60_000);

/** Everybody who keeps something. */
function keepers(): object[] {
	const records = Object.values(player).flatMap((kind) =>
		"Instance" in Object(kind) ? [(kind as { Instance: object }).Instance] : [],
	);
	return [...new Set([...records, ...director.find("App")!.components])].filter(Boolean);
}

/** Everybody saves all that he keeps. */
function saveAll(): void {
	for (const keeper of keepers()) {
		for (let kind = Object.getPrototypeOf(keeper); kind; kind = Object.getPrototypeOf(kind)) {
			const names = Object.getOwnPropertyNames(kind).filter((name) => SAVES.test(name) && kind[name].length === 0);
			for (const name of names) kind[name].call(keeper);
		}
	}
}

/** What would be written differently if everybody saved now. */
function unsaved(): string[] {
	const changed: string[] = [];
	const { setItem } = LocalStorage;
	LocalStorage.setItem = (key, value) => {
		if (JSON.stringify(value) !== JSON.stringify(LocalStorage.getItem(key))) changed.push(key);
	};
	saveAll();
	LocalStorage.setItem = setItem;
	return changed;
}

/** Each finds something to do for a player who has everything open. */
const deeds = {
	...{ summon: summoning(), drawToys, playWithToys, spinWheel, research, wakeRelics, raiseHeroes, visitIsland },
	...{ makeHeroes, learnMasteries, rollTraits, raiseCards, equipBest },
};

it.each(Object.entries(deeds))("%s keeps what it has done", async (_name, deed) => {
	saveAll();
	expect(await deed()).toBeGreaterThan(0);
	await loop.run(0.1);
	expect(unsaved()).toEqual([]);
});
