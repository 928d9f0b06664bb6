import { join, relative, sep } from "node:path";
import { type Fault, filesIn, readSources, withoutEnding } from "../sources";

export const LANGUAGES = ["en", "zh"] as const;
export type Language = (typeof LANGUAGES)[number];
type Texts = Record<string, Record<Language, string>>;

export interface DataSources {
	/** All texts of a language by id. */
	texts: Record<Language, Record<string, string>>;
	/** Design tables by asset name. */
	tables: Record<string, unknown>;
	/** Tables that the game reads as they are, by path below "Cfgs". */
	plain: Record<string, unknown>;
	/** Tables that the game reads and nobody has written yet. */
	unwritten: string[];
	faults: Fault[];
}

/** Reads texts and design tables. */
export default async function readData(content: string): Promise<DataSources> {
	const faults: Fault[] = [];
	const texts = joinTexts(await readSources(filesIn(join(content, "texts"), ".ts", ".json"), faults), faults);
	const folder = join(content, "tables");
	// What lies deeper helps to make tables; only the mine has some of its own there.
	const files = filesIn(folder, ".ts", ".json").map((file) => ({ file, name: nameIn(folder, file) }));
	const read = async (wanted: (name: string) => boolean) => {
		const sources = await readSources(
			files.filter(({ name }) => wanted(name)).map(({ file }) => file),
			faults,
		);
		return Object.fromEntries(sources.map(({ file, content }) => [nameIn(folder, file), content]));
	};
	const tables = await read((name) => !name.includes("/"));
	const plain = await read((name) => name.startsWith("Mine/"));
	const unwritten = (await tablesInUse()).filter((name) => !Object.hasOwn(tables, name));
	return { texts, tables, plain, unwritten, faults };
}

/** The names under which the game asks for its tables. */
async function tablesInUse(): Promise<string[]> {
	const readers = Object.values(await import("../../../src/tables")) as { Instance?: { jsonFileName?: string } }[];
	return readers.flatMap((reader) => reader?.Instance?.jsonFileName ?? []);
}

function nameIn(folder: string, file: string): string {
	return relative(folder, withoutEnding(file)).split(sep).join("/");
}

/** Joins the topics; every text must be there once, and in every language. */
export function joinTexts(
	topics: readonly { file: string; content: unknown }[],
	faults: Fault[],
): DataSources["texts"] {
	const texts: DataSources["texts"] = { en: {}, zh: {} };
	const homes = new Map<string, string>();
	for (const { file, content } of topics) {
		for (const [id, versions] of Object.entries(content as Texts)) {
			const fault = (what: string) => faults.push({ at: file, what: `text "${id}" ${what}` });
			if (homes.has(id)) fault(`is in ${homes.get(id)} too`);
			homes.set(id, file);
			for (const language of LANGUAGES) {
				if (!versions[language]) fault(`is missing in "${language}"`);
				texts[language][id] = versions[language] ?? "";
			}
			const [first, ...others] = LANGUAGES.map((language) => gapsIn(versions[language] ?? ""));
			if (others.some((gaps) => gaps !== first)) fault("has other gaps to fill in one language than in the other");
		}
	}
	return texts;
}

/** The names in `%{…}`, which the game replaces by values. */
function gapsIn(text: string): string {
	return [...new Set(text.match(/%\{\w+\}/g))].sort().join();
}
