/*
 * Makes the sheet that the first argument names and hands it the remaining arguments.
 */
import { photographCast } from "./gallery/cast";
import { photographEffects } from "./gallery/effects";
import { photographIcons } from "./gallery/icons";
import { photographPlaces } from "./gallery/places";
import { listenToSounds } from "./sounds/sheet";

/**
 * Only fights is imported on demand, and it ignores the names.
 */
const SHEETS: Record<string, (names: string[]) => Promise<void>> = {
	cast: photographCast,
	effects: photographEffects,
	icons: photographIcons,
	places: photographPlaces,
	sounds: listenToSounds,
	// needs the whole game
	fights: async () => (await import("./sounds/fights")).listenToFights(),
};

const [name, ...names] = process.argv.slice(2);
/**
 * Without an argument the name is undefined and finds no sheet, so the choices are listed.
 */
const sheet = SHEETS[name];
if (!sheet) {
	console.error(`There are sheets of: ${Object.keys(SHEETS).join(", ")}`);
	process.exit(1);
}
await sheet(names);
