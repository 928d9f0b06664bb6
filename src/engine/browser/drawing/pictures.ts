import { ImageSource, Texture } from "pixi.js";
import type { HeldPixels } from "../../assets/asset";
import type { AssetSource, PictureFile } from "../../assets/source";
import { larder } from "../larder";
import type { Stage } from "./stage";
import type { DrawnPage } from "./textures";

/** Stands in for pixels that only the graphics card still has. */
const nothing = document.createElement("canvas");

/** A picture file on the graphics card. Its pixels are kept nowhere else: a fight's pages would fill a small phone. */
class PicturePage implements DrawnPage, HeldPixels {
	readonly texture: Texture<ImageSource>;

	constructor(
		private readonly url: string,
		bitmap: ImageBitmap,
		private readonly store: PictureStore,
	) {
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

	async reload(): Promise<void> {
		const bitmap = await decode(this.url);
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
	private readonly pages = new Set<PicturePage>();

	constructor(readonly stage: Stage) {}

	async readText(url: string): Promise<string> {
		return (await larder.take(url)).text();
	}

	async readPicture(url: string): Promise<PictureFile> {
		const bitmap = await decode(url);
		const { width, height } = bitmap;
		const page = new PicturePage(url, bitmap, this);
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

async function decode(url: string): Promise<ImageBitmap> {
	return createImageBitmap(await larder.take(url), { premultiplyAlpha: "premultiply" });
}
