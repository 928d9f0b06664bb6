import type { ArtSources } from "./jobs/readArt";
import type { DataSources } from "./jobs/readData";
import type { TreeSources } from "./jobs/readTrees";
import type { Workshop } from "./workshop";

export interface Sources {
	art: ArtSources;
	data: DataSources;
	trees: TreeSources;
}

export interface Folders {
	/** Pictures, figures, sounds, texts and tables. */
	content: string;
	/** Prefabs and scenes, beside their views. */
	trees: string;
}

/** What each reading may depend on. */
const CONCERNS: Record<keyof Sources, RegExp> = {
	art: /^content\/(?!tables|texts)/,
	data: /^(content\/(?!art|drawing|sounds)|src\/(core|engine|tables)\/)/,
	trees: /^src\//,
};

/** The sources as they were last read: after a change, only what it may concern is read again. */
export class Readings {
	private readonly last = new Map<keyof Sources, Promise<unknown>>();

	constructor(
		private readonly workshop: Workshop,
		private readonly folders: Folders,
	) {}

	async read(): Promise<Sources> {
		const { content, trees } = this.folders;
		const reading = [
			this.keep("art", () => this.workshop.read("readArt", content)),
			this.keep("data", () => this.workshop.read("readData", content)),
			this.keep("trees", () => this.workshop.read("readTrees", trees)),
		] as const;
		const [art, data, tree] = await Promise.all(reading);
		return { art, data, trees: tree };
	}

	/** A file has changed, by its path in the project. */
	forget(file: string): void {
		for (const [name, pattern] of Object.entries(CONCERNS)) {
			if (pattern.test(file)) this.last.delete(name as keyof Sources);
		}
	}

	private keep<T>(name: keyof Sources, read: () => Promise<T>): Promise<T> {
		const reading = (this.last.get(name) as Promise<T>) ?? read();
		this.last.set(name, reading);
		reading.catch(() => this.last.delete(name));
		return reading;
	}
}
