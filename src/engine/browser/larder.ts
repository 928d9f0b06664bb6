import { request } from "../assets/request";
import { wait } from "../services";
import { fileFor } from "./drawing/page-size";

/**
 * So many side by side keep the line busy while a small phone's processor is, which asks for the next one late; what is
 * needed first still comes first.
 */
const SIDE_BY_SIDE = 4;
/** Seconds after which the game is taken to have all that it has asked for. */
const REST = 0.4;

/**
 * Fetches files before the game asks for them. Those of the start come in the order in which it will need them; all others
 * come one by one, and only while the game itself waits for nothing.
 */
class Larder {
	private readonly files = new Map<string, Promise<Blob>>();
	private starters: string[] = [];
	private others: string[] = [];
	private fetching = 0;
	/** How many files the game waits for. */
	private asked = 0;

	stock(urls: readonly string[], isForStart = false): void {
		const missing = urls.filter((url) => !this.isKnown(url));
		if (isForStart) this.starters.push(...missing);
		else this.others.push(...missing);
		this.goOn();
	}

	/** Hands out a file, which is not kept. */
	async take(url: string): Promise<Blob> {
		const stocked = this.files.get(url);
		this.files.delete(url);
		this.starters = this.starters.filter((other) => other !== url);
		this.others = this.others.filter((other) => other !== url);
		this.asked++;
		try {
			return await (stocked ?? fetchFile(url));
		} finally {
			this.asked--;
			this.goOn();
		}
	}

	/** Settles when the game has what it needs: large files that can wait come then. */
	async rest(): Promise<void> {
		do await wait(REST);
		while (this.asked > 0 || this.starters.length > 0);
	}

	private isKnown(url: string): boolean {
		return this.files.has(url) || this.starters.includes(url) || this.others.includes(url);
	}

	private goOn(): void {
		while (this.starters.length > 0 && this.fetching < SIDE_BY_SIDE) this.fetch(this.starters.shift()!);
		if (this.others.length > 0 && this.fetching === 0 && this.asked === 0) this.fetch(this.others.shift()!);
	}

	private fetch(url: string): void {
		this.fetching++;
		const file = fetchFile(url);
		this.files.set(url, file);
		file
			.catch(() => this.files.delete(url)) // it may be there when the game asks for it
			.finally(() => {
				this.fetching--;
				this.goOn();
			});
	}
}

async function fetchFile(url: string): Promise<Blob> {
	return (await request(fileFor(url))).blob();
}

export const larder = new Larder();
