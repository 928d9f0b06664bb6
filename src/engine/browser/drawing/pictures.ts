import { ImageSource, Texture } from "pixi.js";
import type { HeldPixels, Texture as ShownTexture } from "../../assets/asset";
import type { AssetSource, PictureFile } from "../../assets/source";
import { larder } from "../larder";
import { shareOf } from "./page-size";
import type { Stage } from "./stage";
import type { DrawnPage } from "./textures";

/** Stands in for pixels that only the graphics card still has. */
const nothing = document.createElement("canvas");

/** A picture file on the graphics card. Its pixels are kept nowhere else: a fight's pages would fill a small phone. */
export class PicturePage implements DrawnPage, HeldPixels {
	readonly texture: Texture<ImageSource>;
	/** Without its smaller copies. */
	readonly bytes: number;
	/** When something last showed it, in milliseconds. */
	lastShown = performance.now();
	/** The same for the world under the camera. */
	lastInWorld = Number.NEGATIVE_INFINITY;
	private holder: ShownTexture | null = null;

	constructor(
		private readonly file: Blob,
		bitmap: ImageBitmap,
		private readonly store: PictureStore,
	) {
		this.bytes = bitmap.width * bitmap.height * 4;
		this.texture = new Texture({
			source: new ImageSource({
				resource: bitmap,
				autoGenerateMipmaps: true,
				mipmapFilter: "nearest",
				// Nine-slice pictures are often squeezed in one direction; their lines would fade there.
				maxAnisotropy: 8,
			}),
		});
		this.handOver(bitmap);
	}

	destroy(): void {
		this.store.forget(this);
	}

	heldBy(texture: ShownTexture): void {
		this.holder = texture;
	}

	/** Gives its pixels back until they are to be seen again. */
	rest(): void {
		this.holder?.rest();
	}

	async reload(): Promise<void> {
		const bitmap = await decode(this.file);
		if (this.texture.destroyed) return;
		this.texture.source.resource = bitmap;
		this.texture.source.update();
		this.handOver(bitmap);
	}

	private handOver(bitmap: ImageBitmap): void {
		this.store.stage.upload(this.texture);
		this.texture.source.resource = nothing;
		bitmap.close();
	}
}

/** Reads files over the network, decodes pictures off the main thread and hands them to the graphics card. */
export class PictureStore implements AssetSource {
	readonly pages = new Set<PicturePage>();
	/** All pictures that were shown, as small as they came: to be seen again at once, on the worst line. */
	private readonly files = new Map<string, Blob>();

	constructor(readonly stage: Stage) {}

	async readText(url: string): Promise<string> {
		return (await larder.take(url)).text();
	}

	async readPicture(url: string): Promise<PictureFile> {
		const file = this.files.get(url) ?? (await larder.take(url));
		this.files.set(url, file);
		const bitmap = await decode(file);
		const share = shareOf(url);
		const [width, height] = [bitmap.width / share, bitmap.height / share];
		const page = new PicturePage(file, bitmap, this);
		this.pages.add(page);
		return { width, height, image: page };
	}

	/** Reads all pictures again, for a graphics card that lost them, as it may after a long rest in the background. */
	async restore(): Promise<void> {
		await Promise.allSettled([...this.pages].map((page) => page.reload()));
	}

	forget(page: PicturePage): void {
		if (this.pages.delete(page)) this.stage.release(page.texture);
	}
}

function decode(file: Blob): Promise<ImageBitmap> {
	return createImageBitmap(file, { premultiplyAlpha: "premultiply" });
}
