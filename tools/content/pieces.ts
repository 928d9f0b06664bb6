import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";

const A_WEEK = 7 * 24 * 3600 * 1000;

/** Writes a file of the piece that is being made, named after the piece with this ending, and answers its path. */
export type WriteFile = (ending: string, content: Uint8Array) => string;

/** What is kept of a piece beside its files. */
interface PieceRecord<T> {
	readonly result: T;
	/** The bytes of each file. */
	readonly files: Readonly<Record<string, number>>;
}

/**
 * Pieces of work that stay on the disk, by the key of what they were made from. Any number of processes may make, find and
 * sweep the same ones at once: nobody sees half a file, and what has suffered since is made anew.
 */
export class Pieces {
	constructor(private readonly folder: string) {}

	/** What came out when the piece was made; null when nobody has made it yet, or it isn't whole any more. */
	find<T>(key: string): T | null {
		const record = this.read<T>(key);
		if (!record?.files) return null;
		const isWhole = Object.entries(record.files).every(([name, bytes]) => sizeOf(join(this.folder, name)) === bytes);
		return isWhole ? record.result : null;
	}

	private read<T>(key: string): PieceRecord<T> | null {
		const file = this.recordOf(key);
		try {
			const record = JSON.parse(readFileSync(file, "utf8"));
			utimesSync(file, new Date(), new Date());
			return record;
		} catch {
			return null;
		}
	}

	private recordOf(key: string): string {
		return join(this.folder, `${key}.json`);
	}

	async make<T>(key: string, work: (write: WriteFile) => Promise<T>): Promise<T> {
		const files: Record<string, number> = {};
		const result = await work((ending, content) => {
			const file = join(this.folder, key + ending);
			writeWhole(file, content);
			files[key + ending] = content.length;
			return file;
		});
		writeWhole(this.recordOf(key), JSON.stringify({ result, files } satisfies PieceRecord<T>));
		return result;
	}

	/** Throws away what nobody has asked for lately. */
	sweep(): void {
		mkdirSync(this.folder, { recursive: true });
		const files = readdirSync(this.folder);
		for (const file of files.filter((name) => name.endsWith(".json"))) {
			const { mtimeMs = Date.now() } = statSync(join(this.folder, file), { throwIfNoEntry: false }) ?? {};
			if (Date.now() - mtimeMs < A_WEEK) continue;
			const key = file.slice(0, -".json".length);
			for (const part of files) if (part.startsWith(key)) rmSync(join(this.folder, part), { force: true });
		}
	}
}

export function sizeOf(file: string): number | undefined {
	return statSync(file, { throwIfNoEntry: false })?.size;
}

/** Writes a file so that nobody ever sees half of it. */
export function writeWhole(file: string, content: string | Uint8Array): void {
	const draft = `${file}.${process.pid}.part`;
	mkdirSync(dirname(file), { recursive: true });
	writeFileSync(draft, content);
	renameSync(draft, file);
}
