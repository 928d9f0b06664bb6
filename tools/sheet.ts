import { photographCast } from "./gallery/cast";
import { photographEffects } from "./gallery/effects";
import { photographIcons } from "./gallery/icons";
import { photographPlaces } from "./gallery/places";

const SHEETS: Record<string, (names: string[]) => Promise<void>> = {
	cast: photographCast,
	effects: photographEffects,
	icons: photographIcons,
	places: photographPlaces,
};

const [name, ...names] = process.argv.slice(2);
const sheet = SHEETS[name];
if (!sheet) {
	console.error(`There are sheets of: ${Object.keys(SHEETS).join(", ")}`);
	process.exit(1);
}
await sheet(names);
