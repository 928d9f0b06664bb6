import type { PictureFile } from "./source";

/** Something loaded from a bundle or an address. Whoever keeps it counts a reference; at zero it may be freed. */
export class Asset {
	name = "";
	path = "";
	/** @internal Lets go of what holds it; set by its loader. */
	_onFree: (() => void) | null = null;
	/** @internal Somebody loaded it for itself, not only as a part of another asset. */
	_isWanted = false;

	private _refCount = 0;
	private _isValid = true;
	protected parts: readonly Asset[] = [];
	/** How many assets this one is a part of. They keep it, apart from the references that the game counts. */
	private wholes = 0;

	get refCount(): number {
		return this._refCount;
	}

	/** False once it was freed. */
	get isValid(): boolean {
		return this._isValid;
	}

	addRef(): this {
		this._refCount++;
		return this;
	}

	/** Gives a reference back, and frees the asset with the last one unless told otherwise. */
	decRef(freeAtZero = true): this {
		if (this._refCount > 0) this._refCount--;
		if (freeAtZero && this._refCount === 0) this.free();
		return this;
	}

	/** Ends it. As a part of other assets it lasts until the last of them is freed, unless it must go with its bundle. */
	free(isBundleGone = false): void {
		this._isWanted = false;
		if (!this._isValid || (this.wholes > 0 && !isBundleGone)) return;
		this._isValid = false;
		this._onFree?.();
		for (const part of this.parts) part.leaveWhole();
	}

	/** Keeps the assets that this one is made of for as long as it lives. */
	holdParts(parts: readonly Asset[]): void {
		for (const part of parts) part.wholes++;
		this.parts = parts;
	}

	private leaveWhole(): void {
		this.wholes--;
		if (this.wholes === 0 && this._refCount === 0 && !this._isWanted) this.free();
	}
}

/** The class of an asset says of which kind it is. */
export type AssetKind<T extends Asset = Asset> = new (...args: any[]) => T;

/** Pixels that somebody keeps for a texture, on the graphics card for one. */
export interface HeldPixels {
	/** Gives them up; more than once does no harm. */
	destroy(): void;
	/** Learns which texture shows them. */
	heldBy?(texture: Texture): void;
}

/** A whole picture file. */
export class Texture extends Asset {
	/** Gets the pixels when somebody needs them. */
	private read: (() => Promise<PictureFile>) | null = null;
	private reading: Promise<void> | null = null;
	private isRead = true;

	constructor(
		readonly url = "",
		public width = 0,
		public height = 0,
		/** What the renderer draws from; nothing in Node. */
		public image: unknown = null,
	) {
		super();
	}

	/** A texture whose file is read when somebody wants to see it. */
	static onDemand(url: string, read: () => Promise<PictureFile>): Texture {
		const texture = new Texture(url);
		texture.read = read;
		texture.isRead = false;
		return texture;
	}

	/** Whether its pixels are there. */
	get isReady(): boolean {
		return this.isRead;
	}

	/** Settles when its pixels are there. A failure is forgotten by the next try. */
	async fetchPixels(): Promise<void> {
		if (this.isRead || !this.read) return;
		this.reading ??= this.takePixels(this.read);
		await this.reading;
	}

	/** Gives the pixels back until somebody wants to see them again. */
	rest(): void {
		if (!this.read || !this.isRead) return;
		this.isRead = false;
		this.giveUpPixels();
		this.image = null;
	}

	override free(isBundleGone = false): void {
		super.free(isBundleGone);
		if (!this.isValid) this.giveUpPixels();
	}

	private async takePixels(read: () => Promise<PictureFile>): Promise<void> {
		try {
			Object.assign(this, await read());
			this.isRead = true;
			(this.image as Partial<HeldPixels> | null)?.heldBy?.(this);
			if (!this.isValid) this.giveUpPixels();
		} finally {
			this.reading = null;
		}
	}

	private giveUpPixels(): void {
		(this.image as Partial<HeldPixels> | null)?.destroy?.();
	}
}

export interface FrameShape {
	/** The part of the texture, in its pixels, y down. */
	x: number;
	y: number;
	w: number;
	h: number;
	/** Size before transparent edges were cut off, and how much was cut at the upper left corner, in pixels. */
	rawW: number;
	rawH: number;
	offX: number;
	offY: number;
	/** Borders that don't stretch: top, right, bottom, left, in design pixels. */
	slice?: [number, number, number, number];
	/** Pixels per design pixel, where they are not the bundle's. */
	resolution?: number;
}

/** One picture: a part of a texture. Sizes are design pixels. */
export class SpriteFrame extends Asset {
	readonly width: number;
	readonly height: number;
	readonly rawWidth: number;
	readonly rawHeight: number;
	/** From the middle of the untrimmed picture to the middle of what is left of it, y up. */
	readonly offsetX: number;
	readonly offsetY: number;
	readonly slice?: [top: number, right: number, bottom: number, left: number];

	constructor(
		readonly texture: Texture | null,
		/** Where it lies on the texture. */
		readonly shape: FrameShape,
		/** Texture pixels per design pixel. */
		readonly resolution = 1,
	) {
		super();
		if (texture) this.holdParts([texture]);
		const { w, h, rawW, rawH, offX, offY, slice } = shape;
		this.width = w / resolution;
		this.height = h / resolution;
		this.rawWidth = rawW / resolution;
		this.rawHeight = rawH / resolution;
		this.offsetX = (offX + w / 2 - rawW / 2) / resolution;
		this.offsetY = (rawH / 2 - offY - h / 2) / resolution;
		this.slice = slice;
	}

	/** The frame that shows a whole texture. */
	static ofTexture(texture: Texture, resolution = 1): SpriteFrame {
		const { width, height } = texture;
		const shape = { x: 0, y: 0, w: width, h: height, rawW: width, rawH: height, offX: 0, offY: 0 };
		return new SpriteFrame(texture, shape, resolution);
	}
}

export class TextAsset extends Asset {
	constructor(readonly text = "") {
		super();
	}
}

export class JsonAsset extends Asset {
	constructor(readonly json: unknown = null) {
		super();
	}
}

/** Whether a sound is repeated as music, or heard many times a minute. */
export type SoundRole = "music" | "common";

export class AudioClip extends Asset {
	constructor(
		readonly url = "",
		/** In seconds. */
		readonly duration = 0,
		readonly role: SoundRole | null = null,
		/** Seconds of the file, or of each part, before the clip begins. */
		readonly lead = 0,
		/** Where each part of a long tune begins in the file, in bytes. All last equally long, and can be decoded by themselves. */
		readonly cuts: readonly number[] = [],
	) {
		super();
	}
}
