import type { BrowserContext, Frame } from "playwright-core";
import { pageScript } from "../site/pageScripts";

/** Notes on every page of the phone what its textures take. To be called before a page opens. */
export async function watchGraphicsMemory(phone: BrowserContext): Promise<void> {
	await phone.addInitScript(await pageScript("tools/browser/countTextures.ts"));
}

/** In MB (of 1,000,000 bytes), as the graphics card counts them. */
export async function graphicsMemory(game: Frame): Promise<number> {
	return (await game.evaluate(() => textureBytes?.() ?? 0)) / 1e6;
}
