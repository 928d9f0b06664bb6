/*
 * What the SDK uses of the page around it. Each of these globals may be missing: the engine is loaded after the SDK,
 * the others only exist where the hosting environment brings them.
 */

/** The part of the running engine that the SDK reaches. */
export interface EngineGlobal {
	localStorage: Pick<Storage, "getItem" | "setItem">;
	loadRemoteTexture(url: string, options: { ext: string }, done: (error: Error | null, texture: object) => void): void;
	frameFromTexture(texture: object): object;
	logError(message: unknown): void;
	classes: { Sprite: new () => PictureComponent };
}

export interface PictureComponent {
	spriteFrame: object | null;
}

export interface EngineNode {
	getComponent(kind: new () => PictureComponent): PictureComponent | null;
	addComponent(kind: new () => PictureComponent): PictureComponent;
}

/** Shows full-screen ads. A show answers its outcome twice: to the callback and as its awaited result. */
export interface AdsService {
	showRewarded(placement: string, done: (outcome: string) => void): Promise<string> | string;
	showInterstitial(placement: string, done: (outcome: string) => void): Promise<string> | string;
	setLogEnabled?(value: boolean): void;
}

/** A store of the host page, relayed to whoever asks the player part for it. */
export interface HostStore {
	getRelayAsync(value: unknown): unknown;
	setRelayAsync(value: unknown): unknown;
}

interface PageGlobals {
	VxEngine?: EngineGlobal;
	VxAdsService?: AdsService | null;
	VxHostStore?: HostStore;
	VxToast?(text: string): void;
}

export const page = globalThis as PageGlobals;

/** The address of the folder that holds the page, ending with its slash. */
export function pageFolder(): string {
	const address = location.href.split(/[?#]/, 1)[0];
	return address.replace(/index\.html$/, "").replace(/game\.html$/, "");
}
