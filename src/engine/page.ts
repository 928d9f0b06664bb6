import type { Size } from "./geometry";
import { services } from "./services";

/** A file type for the dialogs, such as { description: "Mine block", mime: "application/json", extension: ".json" }. */
export interface FileType {
	description: string;
	mime: string;
	extension: string;
}

export interface PickedFile {
	readonly name: string;
	readonly text: string;
}

/** What the game asks of the web page around it. */
export interface PageServices {
	readonly platform: "web" | "android" | "wechat" | "bytedance";
	readonly userAgent: string;
	/** The canvas "GameCanvas"; null where there is no page. */
	readonly canvas: HTMLCanvasElement | null;
	windowSize(): Size;
	/** The size of the document's visible part. */
	clientSize(): Size;
	/** Minutes, positive west of Greenwich. */
	timezoneOffset(): number;
	/** The date as people write it here. */
	localeDate(time: number): string;
	/** Adds a script to the page; rejects when it cannot be loaded. */
	loadScript(url: string): Promise<void>;
	/** Calls `fn` with source or message, line and error of the first script error of the page, and of no later one. */
	onFirstError(fn: (source: unknown, line: unknown, error: unknown) => void): void;
	/** Silences the console but for errors. */
	muteConsole(): void;
	/** Sends a body and answers the reply's text; rejects after 4 seconds, or when the answer is no success. */
	post(url: string, body: string, options?: PostOptions): Promise<string>;
	/** Whether the device has a network, as far as it knows. */
	isOnline(): boolean;
	/** Fetches a text. Status 0 says that the network failed; rejects when nothing has come after 4 seconds. */
	get(url: string): Promise<{ status: number; text: string }>;
	alert(text: string): void;
	/** Lets the player write one line, beginning with `text`; null when they changed their mind. */
	askText(question: string, text: string): string | null;
	/** A short notice over the page. */
	toast(text: string): void;
	/** Shows another page of the site beside the game. */
	showPage(address: string): void;
	/** Lets the player pick a file; null when none was picked. */
	openFile(type: FileType): Promise<PickedFile | null>;
	/** Lets the player save a text and answers the file's name; null when the player changed their mind. */
	saveFile(suggestedName: string, text: string, type: FileType): Promise<string | null>;
	/** Listens to an event of the window; returns what ends it. Only a listener that is not passive may suppress it. */
	listen(event: string, fn: (event: Event) => void, options?: { passive?: boolean }): () => void;
	/** Whether the page came out of the browser's cache, and the site may have gone on since. */
	isFromCache(): boolean;
	/** Names the build that the site has in place of the running one; null when there is none, or the site is out of reach. */
	newBuild(): Promise<string | null>;
	/** Loads everything again, for a new build if one is named. */
	reload(build?: string): void;
	/** Asks the browser not to delete what the game has stored when the player stays away for a while. */
	keepStorage(): void;
	/** Shows over the page how many frames run and how long they take. */
	showStatistics(isShown: boolean): void;
}

export interface PostOptions {
	headers?: Record<string, string>;
	/** Whether the other site may see its cookies. */
	withCredentials?: boolean;
}

/** Stands in where there is no page: it answers what a quiet machine without a network would. */
export const noPage: PageServices = {
	platform: "web",
	userAgent: "",
	canvas: null,
	windowSize: () => ({ width: 750, height: 1334 }),
	clientSize: () => ({ width: 750, height: 1334 }),
	timezoneOffset: () => new Date(services.now()).getTimezoneOffset(),
	localeDate: (time) => new Date(time).toLocaleDateString(),
	loadScript: (url) => Promise.reject(new Error(`There is no page to load ${url} into`)),
	onFirstError() {},
	muteConsole() {},
	post: (url) => Promise.reject(new Error(`There is no network to reach ${url}`)),
	isOnline: () => false,
	get: () => Promise.resolve({ status: 0, text: "" }),
	alert: (text) => services.log.log(text),
	askText: () => null,
	toast: (text) => services.log.log(text),
	showPage() {},
	openFile: () => Promise.resolve(null),
	saveFile: () => Promise.resolve(null),
	listen: () => () => {},
	isFromCache: () => false,
	newBuild: () => Promise.resolve(null),
	reload() {},
	keepStorage() {},
	showStatistics() {},
};

/** The page's services; filled in by the browser's part of the engine, and by tests. */
export const page: PageServices = { ...noPage };

export function setPage(services: Partial<PageServices>): void {
	Object.defineProperties(page, Object.getOwnPropertyDescriptors(services));
}
