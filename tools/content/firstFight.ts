import { statSync } from "node:fs";
import { join } from "node:path";
import { CONTENT_FOLDER, STORE } from ".";
import { Workshop } from "./workshop";

/** The files of the bundles that a new player's game reads until it fights, in their order. */
export async function filesOfFirstFight(versions: Record<string, string>): Promise<string[]> {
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

/** Weighs the pictures among them. */
export function weighPictures(files: readonly string[]): Weight {
	const pictures = files.filter((file) => file.endsWith(".webp"));
	const bytes = pictures.reduce((sum, file) => sum + statSync(join(CONTENT_FOLDER, file)).size, 0);
	return { pictures: pictures.length, bytes };
}
