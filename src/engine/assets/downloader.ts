import { type AssetSource, networkSource, type PictureFile } from "./source";

type FileHandler = (url: string) => Promise<unknown>;

/** How long a frame's worth of requests has to wait for the next, in milliseconds. */
const frameTime = 16;
const limitedConcurrency = 2;

/** Fetches files, a limited number at once where they have to come from afar. */
export class Downloader {
	source: AssetSource = networkSource;
	maxConcurrency = 20;
	maxRequestsPerFrame = 20;
	/** Two at once, whatever else is allowed: for browsers that stall under more. */
	limited = false;

	private readonly handlers = new Map<string, FileHandler>();
	private readonly queue: (() => void)[] = [];
	private active = 0;
	private startedInFrame = 0;

	constructor() {
		const text: FileHandler = (url) => this.source.readText(url);
		const picture: FileHandler = (url) => this.source.readPicture(url);
		for (const extension of [".txt", ".cer", ".json", ".atlas"]) this.register(extension, text);
		for (const extension of [".png", ".jpg", ".jpeg", ".webp"]) this.register(extension, picture);
	}

	/** Says how files with an extension such as ".cer" are read. */
	register(extension: string, handler: FileHandler): void {
		this.handlers.set(extension, handler);
	}

	async readText(url: string): Promise<string> {
		return (await this.read(url, ".txt")) as string;
	}

	async readPicture(url: string): Promise<PictureFile> {
		return (await this.read(url, ".png")) as PictureFile;
	}

	private async read(url: string, fallback: string): Promise<unknown> {
		const extension = /\.\w+(?=$|[?#])/.exec(url)?.[0].toLowerCase() ?? "";
		const handler = this.handlers.get(extension) ?? this.handlers.get(fallback)!;
		if (this.source.isAtHand) return handler(url);
		await this.takeTurn();
		try {
			return await handler(url);
		} finally {
			this.active--;
			this.startWaiting();
		}
	}

	private takeTurn(): Promise<void> {
		return new Promise((start) => {
			this.queue.push(start);
			this.startWaiting();
		});
	}

	private startWaiting(): void {
		const most = this.limited ? Math.min(limitedConcurrency, this.maxConcurrency) : this.maxConcurrency;
		while (this.queue.length > 0 && this.active < most && this.startedInFrame < this.maxRequestsPerFrame) {
			this.active++;
			if (this.startedInFrame++ === 0) setTimeout(() => this.beginFrame(), frameTime);
			this.queue.shift()!();
		}
	}

	private beginFrame(): void {
		this.startedInFrame = 0;
		this.startWaiting();
	}
}
