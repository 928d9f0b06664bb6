/*
 * Collects drawings, figures, effects and sounds from the content folder, together with the faults
 * met on the way. Drawings are named by where they lie below their bundle, effects and sounds by
 * their file name under a fixed home. One list of faults is handed to each reader in turn and
 * returned with the rest, so it is complete only once all of them are done.
 */
import { dirname, join, relative, sep } from "node:path";
import type { Effect } from "../../../content/effects/kit/effect";
import type { CastMember } from "../../../content/rigs/cast";
import type { Sound } from "../../../content/sounds/kit/sound";
import { type Fault, filesIn, orFault, readSources, withoutEnding } from "../sources";

export interface ArtSources {
	/** Drawings by bundle and path. */
	pictures: { bundle: string; path: string; svg: string; file: string }[];
	figures: CastMember[];
	effects: { path: string; effect: Effect; file: string }[];
	sounds: { path: string; sound: Sound; file: string }[];
	faults: Fault[];
}

/** Reads all that is drawn and played. */
export default async function readArt(folder: string): Promise<ArtSources> {
	const faults: Fault[] = [];
	return {
		pictures: await readPictures(join(folder, "art"), faults),
		figures: await readCast(faults),
		effects: (await readFlat(join(folder, "effects"), "Spines/Effects", faults)).map(({ path, file, content }) => ({
			path,
			file,
			effect: content as Effect,
		})),
		sounds: (await readFlat(join(folder, "sounds"), "Audios", faults)).map(({ path, file, content }) => ({
			path,
			file,
			sound: content as Sound,
		})),
		faults,
	};
}

/** `art/Game/UI/Images/coin.svg` is that picture; a module may hold one picture, or several of its folder by name. */
async function readPictures(folder: string, faults: Fault[]): Promise<ArtSources["pictures"]> {
	// The key includes the bundle, so two bundles may each have a picture of the same path.
	const found = new Map<string, ArtSources["pictures"][number]>();
	for (const { file, content } of await readSources(filesIn(folder, ".svg", ".ts"), faults)) {
		const [bundle, ...steps] = relative(folder, withoutEnding(file)).split(sep);
		const path = steps.join("/");
		// A module names its pictures relative to its own folder: "coin" in
		// Game/UI/Images/icons.ts becomes "UI/Images/coin", and the name of the module itself
		// drops out.
		const drawings =
			typeof content === "string" ? { [path]: content } : inFolder(dirname(path), content as Record<string, string>);
		for (const [name, svg] of Object.entries(drawings)) {
			const key = `${bundle}/${name}`;
			const twin = found.get(key);
			if (twin) faults.push({ at: file, what: `"${name}" is drawn in ${twin.file} too` });
			// Of two drawings with one name the later replaces the earlier, so the result holds
			// each name once even when there is a fault.
			found.set(key, { bundle, path: name, svg, file });
		}
	}
	return [...found.values()];
}

function inFolder(folder: string, drawings: Record<string, string>): Record<string, string> {
	// dirname gives "." for a module directly in the folder of its bundle; its pictures get no
	// prefix.
	const prefix = folder === "." ? "" : `${folder}/`;
	return Object.fromEntries(Object.entries(drawings).map(([name, svg]) => [prefix + name, svg]));
}

async function readCast(faults: Fault[]): Promise<CastMember[]> {
	const members = await orFault("content/rigs/cast.ts", faults, () => import("../../../content/rigs/cast"));
	// Without a cast to read, the list is empty and the other sources are still returned.
	return [...(members?.cast ?? [])];
}

/** One asset for each module: `sounds/button.ts` is "Audios/button". What lies deeper helps to make them. */
async function readFlat(folder: string, home: string, faults: Fault[]) {
	const files = filesIn(folder, ".ts").filter((file) => dirname(file) === folder);
	const sources = await readSources(files, faults);
	return sources.map((source) => ({ ...source, path: `${home}/${relative(folder, withoutEnding(source.file))}` }));
}
