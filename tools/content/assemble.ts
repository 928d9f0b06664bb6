/*
 * Turns the sources that were read into bundles on the disk and a summary of them. Skeletons,
 * sounds and pictures are made side by side; texts, tables and trees follow, the trees because
 * they need the clips that the skeletons yield. Faults are gathered in one shared list that goes
 * back with the result. The bundles are finished last, since that writes their packs and tables of
 * contents.
 */
import { basename } from "node:path";
import { encipher } from "../../src/core/save/cipher";
import { shortened } from "../../src/tables/shortRows";
import { BundleWriter } from "./bundles";
import type { ArtSources } from "./jobs/readArt";
import type { DataSources } from "./jobs/readData";
import { addPictures } from "./pictures";
import type { Sources } from "./readings";
import { addSkeletons } from "./skeletons";
import { type Fault, orFault } from "./sources";
import { addTrees } from "./trees";
import type { Work, Workshop } from "./workshop";

const BUNDLES = ["internal", "resources", "main", "Game"] as const;
export interface Content {
	/** Each bundle's version. */
	versions: Record<string, string>;
	bundles: BundleWriter["report"][];
	faults: Fault[];
	/** So many of them, the first, are of sources that can't be read as they are. */
	unread: number;
	/** Tables that the game reads and nobody has written yet: they are empty. */
	unwritten: string[];
	/** What the tables name and nobody has made yet, as "kind path". */
	pending?: string[];
	/** How many pieces were made anew. */
	made: number;
}

/** Makes the bundles of what the sources say. */
export async function assemble(workshop: Workshop, { art, data, trees }: Sources, output: string): Promise<Content> {
	// The workshop may have made pieces before this call, so only the difference is reported.
	const before = workshop.made;
	const faults = [...art.faults, ...data.faults, ...trees.faults];
	// Must be taken before the steps below put their own faults into the same array: the count
	// marks where those of the reading end.
	const unread = faults.length;
	const work = { workshop, faults };
	const bundles: ReadonlyMap<string, BundleWriter> = new Map(
		BUNDLES.map((name) => [name, new BundleWriter(name, output)]),
	);

	for (const { bundle, file } of art.pictures) {
		if (!bundles.has(bundle)) faults.push({ at: file, what: `there is no bundle "${bundle}"` });
	}
	const game = bundles.get("Game")!;
	const [clips] = await Promise.all([
		addSkeletons(game, art, work),
		addSounds(game, art.sounds, work),
		...[...bundles.values()].map((bundle) => addPictures(bundle, art.pictures, work)),
	]);
	addTexts(bundles.get("resources")!, data);
	addTables(game, data);
	addTrees(bundles, trees.trees, { clips, faults });

	// Finishing gives packed pieces the name of their file and writes the table of contents, so
	// whatever is added later would be missing there. The reports come after it, so that they list
	// these last files, too.
	const versions = Object.fromEntries([...bundles].map(([name, bundle]) => [name, bundle.finish()]));
	const reports = [...bundles.values()].map(({ report }) => report);
	return { versions, faults, unread, bundles: reports, unwritten: data.unwritten, made: workshop.made - before };
}

async function addSounds(
	bundle: BundleWriter,
	sounds: ArtSources["sounds"],
	{ workshop, faults }: Work,
): Promise<void> {
	const played = sounds.map(({ sound, file }) => orFault(file, faults, () => workshop.make("sound", sound)));
	// Waiting for all keeps each result at the index of its sound, and adds them in the order of
	// the sources, whichever is done first.
	(await Promise.all(played)).forEach((made, index) => {
		if (!made) return;
		const { path, sound } = sounds[index];
		const { file, ...measures } = made;
		bundle.add(path, "audio", { file: bundle.storeFile(basename(path), file), ...measures, role: sound.role });
	});
}

function addTexts(bundle: BundleWriter, { texts }: DataSources): void {
	for (const [language, content] of Object.entries(texts)) {
		const file = bundle.store(language, encipher(JSON.stringify(content)), ".cer");
		bundle.add(`language/json/${language}`, "text", file);
	}
}

function addTables(bundle: BundleWriter, { tables, plain, unwritten }: DataSources): void {
	const empty = Object.fromEntries(unwritten.map((name) => [name, {}]));
	// Written tables are spread last, so one with the same name replaces the empty one.
	for (const [name, table] of Object.entries({ ...empty, ...tables })) {
		bundle.add(
			`Cfgs/${name}`,
			"text",
			bundle.pack("tables", name, encipher(JSON.stringify(shortened(table as object)))),
		);
	}
	// These go in as they are, neither shortened nor enciphered. They share a pack with the tables
	// above, keyed by name, so a name must not be in both: the later piece would replace the
	// earlier.
	for (const [name, table] of Object.entries(plain)) {
		bundle.add(`Cfgs/${name}`, "json", bundle.pack("tables", name, table));
	}
}
