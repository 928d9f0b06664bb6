import { statSync } from "node:fs";
import { join } from "node:path";
import { CONTENT_FOLDER, STORE } from ".";
import type { StartFiles } from "./jobs/firstFight";
import { Workshop } from "./workshop";

/** The files of the bundles that a new player's game reads first, in their order. */
export async function startFiles(versions: Record<string, string>): Promise<StartFiles> {
	const workshop = new Workshop(STORE);
	try {
		return await workshop.make("firstFight", versions);
	} finally {
		workshop.close();
	}
}

export interface Weight {
	pictures: number;
	bytes: number;
}

/** Weighs the pictures among some files. */
export function weighPictures(files: readonly string[]): Weight {
	const pictures = files.filter((file) => file.endsWith(".webp"));
	const bytes = pictures.reduce((sum, file) => sum + statSync(join(CONTENT_FOLDER, file)).size, 0);
	return { pictures: pictures.length, bytes };
}
