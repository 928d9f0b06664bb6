import { basename } from "node:path";
import { encipher } from "../../src/core/save/cipher";
import { BundleWriter } from "./bundles";
import type { ArtSources } from "./jobs/readArt";
import type { DataSources } from "./jobs/readData";
import { addPictures } from "./pictures";
import type { Sources } from "./readings";
import { addSkeletons } from "./skeletons";
import { type Fault, messageOf } from "./sources";
import { addTrees } from "./trees";
import type { Workshop } from "./workshop";

const BUNDLES = ["internal", "resources", "main", "Game"] as const;
export interface Content {
	/** Each bundle's version. */
	versions: Record<string, string>;
	bundles: BundleWriter["report"][];
	faults: Fault[];
	/** Tables that the game reads and nobody has written yet: they are empty. */
	unwritten: string[];
	/** What the tables name and nobody has made yet, as "kind path". */
	pending?: string[];
	/** How many pieces were made anew. */
	made: number;
}

/** Makes the bundles of what the sources say. */
export async function assemble(workshop: Workshop, { art, data, trees }: Sources, output: string): Promise<Content> {
	const before = workshop.made;
	const faults = [...art.faults, ...data.faults, ...trees.faults];
	const bundles = new Map(BUNDLES.map((name) => [name, new BundleWriter(name, output)]));

	await Promise.all([
		...[...bundles.values()].map((bundle) =>
			addPictures(
				bundle,
				art.pictures.filter((picture) => picture.bundle === bundle.name),
				workshop,
				faults,
			),
		),
		addSkeletons(bundles.get("Game")!, art, workshop, faults),
		addSounds(bundles.get("Game")!, art.sounds, workshop, faults),
	]);
	addTexts(bundles.get("resources")!, data);
	addTables(bundles.get("Game")!, data);
	addTrees(bundles, trees.trees, faults);

	const versions = Object.fromEntries([...bundles].map(([name, bundle]) => [name, bundle.finish()]));
	const reports = [...bundles.values()].map(({ report }) => report);
	return { versions, faults, bundles: reports, unwritten: data.unwritten, made: workshop.made - before };
}

async function addSounds(
	bundle: BundleWriter,
	sounds: ArtSources["sounds"],
	workshop: Workshop,
	faults: Fault[],
): Promise<void> {
	const played = sounds.map(async ({ path, sound, file }) => {
		try {
			return { path, ...(await workshop.make("sound", sound)) };
		} catch (error) {
			faults.push({ at: file, what: messageOf(error) });
			return null;
		}
	});
	for (const sound of await Promise.all(played)) {
		if (sound)
			bundle.add(sound.path, "audio", {
				file: bundle.storeFile(basename(sound.path), sound.file),
				duration: sound.duration,
			});
	}
}

function addTexts(bundle: BundleWriter, { texts }: DataSources): void {
	for (const [language, content] of Object.entries(texts)) {
		const file = bundle.store(language, encipher(JSON.stringify(content)), ".cer");
		bundle.add(`language/json/${language}`, "text", file);
	}
}

function addTables(bundle: BundleWriter, { tables, plain, unwritten }: DataSources): void {
	const empty = Object.fromEntries(unwritten.map((name) => [name, {}]));
	for (const [name, table] of Object.entries({ ...empty, ...tables })) {
		bundle.pack("tables", name, encipher(JSON.stringify(table)), (ref) => bundle.add(`Cfgs/${name}`, "text", ref));
	}
	for (const [name, table] of Object.entries(plain)) {
		bundle.pack("plain", name, table, (ref) => bundle.add(`Cfgs/${name}`, "json", ref));
	}
}
