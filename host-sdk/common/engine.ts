/*
 * What the host SDK uses of the game's engine. The engine is loaded after the SDK and publishes itself as `VxEngine`.
 */

export interface EngineGlobal {
	/** Where the engine and the game keep their items; a storage of the host may take its place. */
	localStorage: EngineStorage;
	loop: { pause(): void; resume(): void };
	/** Missing until the engine can be heard. */
	audioEngine: { setMusicVolume(volume: number): void; setEffectsVolume(volume: number): void } | null;
	director: {
		readonly scene: EngineNode | null;
		/** Calls `fn` whenever a scene has begun to run. */
		onSceneLaunched(fn: () => void): unknown;
		onceSceneLaunched(fn: () => void): void;
	};
	view: {
		/** In the page's own pixels. */
		readonly frameSize: Size;
		/** In the pixels that the screens are drawn in. */
		readonly visibleSize: Size;
	};
	loadRemoteTexture(url: string, options: { ext: string }, done: TextureCallback): void;
	frameFromTexture(texture: any): object;
	logError(message: unknown): void;
	classes: {
		Sprite: ComponentKind<PictureComponent>;
		Label: ComponentKind<TextComponent>;
		RichText: ComponentKind<TextComponent>;
		Canvas: ComponentKind<CanvasComponent>;
		/** Only engines that play sounds on nodes have it. */
		AudioSource?: ComponentKind<AudioComponent>;
	};
}

export interface Size {
	readonly width: number;
	readonly height: number;
}

export type EngineStorage = Pick<Storage, "getItem" | "setItem" | "removeItem">;

type TextureCallback = (error: Error | null, texture: object | null) => void;

export type ComponentKind<T extends EngineComponent> = new () => T;

export interface EngineComponent {
	node: EngineNode;
}

export interface PictureComponent extends EngineComponent {
	spriteFrame: any;
}

export interface TextComponent extends EngineComponent {
	string: string;
}

export interface CanvasComponent extends EngineComponent {
	/** The size that the screens are drawn for. */
	designResolution: Size;
}

export interface AudioComponent extends EngineComponent {
	volume: number;
}

export interface EngineNode {
	name: string;
	readonly parent: EngineNode | null;
	readonly children: readonly EngineNode[];
	active: boolean;
	x: number;
	y: number;
	width: number;
	height: number;
	scale: number;
	getComponent(kind: ComponentKind<any>): any;
	addComponent(kind: ComponentKind<any>): any;
}

/** Loads a picture from an address and shows it on a sprite of the running game. */
export function showRemotePicture(engine: EngineGlobal, sprite: PictureComponent, address: string, ext: string): void {
	engine.loadRemoteTexture(address, { ext }, (error, texture) => {
		if (error) engine.logError(error.message || error);
		else sprite.spriteFrame = engine.frameFromTexture(texture);
	});
}
