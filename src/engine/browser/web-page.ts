/*
 * Answers what the game asks of its surroundings with the browser's own means. Sizes, dates and
 * the state of the connection are read anew at each call. Requests share one time limit but report
 * failure differently: `post` throws, whereas `get` turns a lost connection into a status. Files
 * go through the browser's file pickers where it has them, otherwise through an input or a
 * download link; a cancelled picker becomes null.
 */
import { isFromCache, newBuild, reload } from "../../../web/page/site";
import type { FileType, PageServices, PickedFile, PostOptions } from "../page";
import { showStatistics } from "./statistics";

/**
 * Milliseconds for the whole answer: the signal also breaks off the reading of the body.
 */
const ANSWER_TIME = 4000;

/** File dialogs that not every browser has. */
interface FileDialogs {
	showOpenFilePicker?(options: object): Promise<[{ getFile(): Promise<File> }]>;
	showSaveFilePicker?(options: object): Promise<{
		readonly name: string;
		createWritable(): Promise<{ write(text: string): Promise<void>; close(): Promise<void> }>;
	}>;
}

/** The host page's short notices; some hosts have none. */
interface HostNotices {
	VxToast?(text: string): void;
}

/** What the game asks of the page, answered by a real one. */
export function webPage(canvas: HTMLCanvasElement | null): PageServices {
	return {
		platform: "web",
		userAgent: navigator.userAgent,
		canvas,
		windowSize: () => ({ width: window.innerWidth, height: window.innerHeight }),
		clientSize: () => ({
			width: document.documentElement.clientWidth,
			height: document.documentElement.clientHeight,
		}),
		// Minutes from local time to UTC, so negative in the east: UTC+8 gives -480.
		timezoneOffset: () => new Date().getTimezoneOffset(),
		localeDate: (time) => new Date(time).toLocaleDateString(),
		loadScript,
		onFirstError,
		muteConsole,
		post,
		isOnline: () => navigator.onLine,
		get,
		alert: (text) => window.alert(text),
		askText: (question, text) => window.prompt(question, text),
		showPage: (address) => void window.open(address, "_blank", "noopener"),
		toast: (text) => ((globalThis as HostNotices).VxToast ?? console.log)(text),
		openFile,
		saveFile,
		// A passive listener cannot prevent the browser's default action; whoever needs that must
		// pass `passive: false`. Removal needs only the same event and function.
		listen(event, fn, { passive = true } = {}) {
			window.addEventListener(event, fn, { passive });
			return () => window.removeEventListener(event, fn);
		},
		isFromCache,
		newBuild,
		reload,
		// Without `navigator.storage` the whole chain ends at the first `?.`, `catch` included.
		keepStorage: () => void navigator.storage?.persist?.().catch(() => {}),
		showStatistics,
	};
}

function loadScript(url: string): Promise<void> {
	return new Promise((resolve, reject) => {
		const script = document.createElement("script");
		script.src = url;
		// Comes after the script has run, so the element can go without undoing anything.
		script.onload = () => {
			script.remove();
			resolve();
		};
		script.onerror = () => {
			script.remove();
			reject(new Error(`The script ${url} could not be loaded`));
		};
		document.body.append(script);
	});
}

function onFirstError(fn: (source: unknown, line: unknown, error: unknown) => void): void {
	// Rejected promises don't arrive here. An error without a file name passes its message as the
	// source.
	window.addEventListener("error", (event) => fn(event.filename || event.message, event.lineno, event.error), {
		once: true,
	});
}

function muteConsole(): void {
	// `console.error` keeps working.
	console.log = console.info = console.warn = console.debug = () => {};
}

async function post(url: string, body: string, { headers, withCredentials }: PostOptions = {}): Promise<string> {
	const credentials = withCredentials ? "include" : "same-origin";
	const signal = AbortSignal.timeout(ANSWER_TIME);
	const answer = await fetch(url, { method: "POST", body, headers, credentials, signal });
	if (!answer.ok) throw new Error(`${url}: ${answer.status} ${answer.statusText}`);
	return answer.text();
}

async function get(url: string): Promise<{ status: number; text: string }> {
	try {
		const answer = await fetch(url, { signal: AbortSignal.timeout(ANSWER_TIME) });
		return { status: answer.status, text: await answer.text() };
	} catch (error) {
		// Running out of time is thrown on, while other failures give status 0. An answer such as
		// 404 is no failure here and comes back with its text.
		if (error instanceof DOMException && error.name === "TimeoutError") throw error;
		return { status: 0, text: "" };
	}
}

async function openFile(type: FileType): Promise<PickedFile | null> {
	const file = await pickFile(type);
	return file && { name: file.name, text: await file.text() };
}

async function pickFile(type: FileType): Promise<File | null> {
	const { showOpenFilePicker } = window as FileDialogs;
	if (showOpenFilePicker) {
		const options = { types: [dialogType(type)], excludeAcceptAllOption: true };
		// Browsers open this dialog only shortly after a gesture of the player, so a long wait
		// before it would get it refused.
		const picked = await unlessCancelled(showOpenFilePicker(options));
		return picked ? picked[0].getFile() : null;
	}
	return new Promise((resolve) => {
		const input = document.createElement("input");
		input.type = "file";
		input.accept = type.extension;
		input.onchange = () => resolve(input.files?.[0] ?? null);
		input.oncancel = () => resolve(null);
		input.click();
	});
}

async function saveFile(suggestedName: string, text: string, type: FileType): Promise<string | null> {
	const { showSaveFilePicker } = window as FileDialogs;
	if (showSaveFilePicker) {
		const file = await unlessCancelled(showSaveFilePicker({ suggestedName, types: [dialogType(type)] }));
		if (!file) return null;
		// What is written reaches the chosen file only when the writer is closed.
		const writer = await file.createWritable();
		await writer.write(text);
		await writer.close();
		return file.name;
	}
	const link = document.createElement("a");
	link.href = URL.createObjectURL(new Blob([text]));
	link.download = suggestedName;
	link.click();
	URL.revokeObjectURL(link.href);
	// The page isn't told under which name the browser stored the download, so this is the
	// suggestion.
	return suggestedName;
}

function dialogType({ description, mime, extension }: FileType): object {
	// For example, `text/plain` is mapped to a list with `.txt`; the dialogs demand the dot.
	return { description, accept: { [mime]: [extension] } };
}

/** Null when the player closed the dialog. */
async function unlessCancelled<T>(dialog: Promise<T>): Promise<T | null> {
	try {
		// Without `await` a rejection would bypass the `catch` below and reach the caller even
		// after a mere cancel.
		return await dialog;
	} catch (error) {
		if (error instanceof DOMException && error.name === "AbortError") return null;
		throw error;
	}
}
