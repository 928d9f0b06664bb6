import { neighbours as battle } from "../../src/battle/neighbours";
import { battleModes } from "../../src/battle/world/battleModes";
import { GameConst, LanguageData, redDotCounts, Singleton } from "../../src/core";
import { assets, componentClasses, services } from "../../src/engine";
import { neighbours as heroes } from "../../src/heroes/neighbours";
import { neighbours as mine } from "../../src/mine/neighbours";
import { neighbours as modes } from "../../src/modes/neighbours";
import { ChannelManager } from "../../src/platform/ChannelManager";
import { neighbours as platform } from "../../src/platform/neighbours";
import { ReporterBridge } from "../../src/platform/reports/ReporterBridge";
import { helps } from "../../src/player/helps/helps";
import { neighbours as player } from "../../src/player/neighbours";
import { neighbours as store } from "../../src/store/neighbours";
import { ICfgParse } from "../../src/tables/ICfgParse";

// Imported file by file: a small test shouldn't wait for rooms that it doesn't use.
const rooms = [battle, heroes, mine, modes, platform, player, store];
/** What tests put others in the place of. */
const places = [services, assets, assets.downloader, GameConst, LanguageData, ChannelManager, ReporterBridge, ...rooms];
const first = places.map((place) => Object.getOwnPropertyDescriptors(place));

/** Puts everything back that lasts from one file of tests to the next. */
export function beginAfresh(): void {
	for (const [index, place] of places.entries()) Object.defineProperties(place, first[index]!);
	for (const kind of componentClasses()) {
		if (Object.getOwnPropertyDescriptor(kind, "Instance")?.writable) Reflect.deleteProperty(kind, "Instance");
	}
	// The game's code keeps the readers of tables; what they read, each test says anew.
	Singleton.forgetAll((instance) => instance instanceof ICfgParse);
}

/** Remembers what the features have entered in common lists, and answers what puts that back. */
export function rememberLists(): () => void {
	const [counts, help, modes] = [{ ...redDotCounts }, { ...helps }, [...battleModes]];
	return () => {
		Object.assign(redDotCounts, counts);
		Object.assign(helps, help);
		for (const [mode, fight] of modes) battleModes.set(mode, fight);
	};
}
