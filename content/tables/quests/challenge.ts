import { ASSET_TYPE } from "../../../src/core";
import type { Task } from "./task";

/** What, how much, and the diamonds for it: the page shows a diamond beside every quest. */
type Challenge = readonly [deed: string, target: number, diamonds: number];

/**
 * Seven days, each about something that has just opened. There are four weeks to finish them, and the last box takes all
 * but two, so nobody has to do what needs a video.
 */
const days: readonly (readonly Challenge[])[] = [
	// training
	[
		["pop", 300, 100],
		["attack", 100, 100],
		["gear", 22, 100],
		["idle", 2, 100],
		["level", 30, 150],
	],
	// cards
	[
		["skills", 33, 100],
		["partners", 33, 100],
		["gearup", 5, 100],
		["skillup", 5, 100],
		["daily", 6, 150],
	],
	// the mine
	[
		["dig", 400, 100],
		["research", 3, 100],
		["pickaxes", 80, 100],
		["heroes", 40, 100],
		["level", 80, 150],
	],
	// everybody at home?
	[
		["gate", 3, 100],
		["piggy", 3, 100],
		["grumbles", 3, 100],
		["hollow", 2, 100],
		["speed", 100, 100],
	],
	// old things
	[
		["relics", 3, 100],
		["relicup", 8, 100],
		["double", 30, 100],
		["bless", 1, 50],
		["level", 120, 200],
	],
	// far afield
	[
		["paradefar", 2, 150],
		["gatefar", 8, 150],
		["pop", 2500, 100],
		["chest", 1, 50],
		["draw", 100, 200],
	],
	// the big day
	[
		["heroes", 80, 200],
		["dig", 1500, 150],
		["piggyfar", 10, 200],
		["daily", 12, 150],
		["level", 160, 300],
	],
];

export const firstChallenge = 40001;

export const challenges = days.flat().map(([deed, target, diamonds]): Task => {
	return [deed, target, ASSET_TYPE.Diamond, diamonds];
});

/** The day of each quest, from 1. */
export const challengeDays = days.flatMap((quests, index) => quests.map(() => index + 1));
