import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join, resolve } from "node:path";
import { pathToFileURL } from "node:url";

/** Something in a source that must be mended before the game can be built. */
export interface Fault {
	/** The file, or what it makes. */
	at: string;
	what: string;
}

/** All files below a folder whose names end so, in a fixed order. */
export function filesIn(folder: string, ...endings: string[]): string[] {
	if (!existsSync(folder)) return [];
	const files = readdirSync(folder, { recursive: true, encoding: "utf8" }).map((file) => join(folder, file));
	return files.filter((file) => endings.some((ending) => file.endsWith(ending)) && !file.endsWith(".test.ts")).sort();
}

export function withoutEnding(file: string): string {
	return file.replace(/\.\w+$/, "");
}

/** What a source says: the default export of a module, the text of a picture, the content of a JSON file. */
async function readSource(file: string): Promise<unknown> {
	if (file.endsWith(".json")) return JSON.parse(readFileSync(file, "utf8"));
	if (!file.endsWith(".ts")) return readFileSync(file, "utf8");
	const { default: content } = await import(pathToFileURL(resolve(file)).href);
	if (content === undefined) throw new Error("it has no default export");
	return content;
}

/** Reads all of them; one that fails becomes a fault, and the others count. */
export async function readSources(
	files: readonly string[],
	faults: Fault[],
): Promise<{ file: string; content: unknown }[]> {
	const sources: { file: string; content: unknown }[] = [];
	for (const file of files) {
		try {
			sources.push({ file, content: await readSource(file) });
		} catch (error) {
			const { at = file, line } = causeOf(error, files) ?? {};
			const message = error instanceof Error ? error.message : String(error);
			// an accident, such as a member that isn't there, doesn't name what it is about
			const what = error instanceof TypeError && line ? `${message}, in line ${line}` : message;
			if (!faults.some((fault) => fault.at === at && fault.what === what)) faults.push({ at, what });
		}
	}
	return sources;
}

/** The source that threw it: those that import it fail with it, and need no change. */
function causeOf(error: unknown, files: readonly string[]): { at: string; line: string } | undefined {
	for (const step of error instanceof Error ? (error.stack ?? "").split("\n") : []) {
		const at = files.find((file) => step.includes(`/${file}`));
		if (at) return { at, line: /:(\d+):\d+\)?$/.exec(step)?.[1] ?? "" };
	}
	return undefined;
}

/** Does something for a source; when that fails, the reason is noted and the answer is null. */
export async function orFault<T>(at: string, faults: Fault[], make: () => Promise<T>): Promise<T | null> {
	try {
		return await make();
	} catch (error) {
		faults.push({ at, what: error instanceof Error ? error.message : String(error) });
		return null;
	}
}
