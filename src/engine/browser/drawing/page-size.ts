import { PAGE_SIZES } from "../../assets/manifest";

/** Screens with fewer pixels than this across show no more in a full page than in a small one. */
const LARGE_SCREEN = 800;

let decided: boolean | undefined;

/** Decided once: the window may come to another screen, but files that were fetched before stay as they are. */
const isSmall = () => (decided ??= Math.min(screen.width, screen.height) * devicePixelRatio < LARGE_SCREEN);

/** Where the file lies that this screen needs. */
export function fileFor(url: string): string {
	return url.endsWith(PAGE_SIZES.full) && isSmall() ? url.slice(0, -PAGE_SIZES.full.length) + PAGE_SIZES.small : url;
}

/** How many pixels its picture has for each of the full one, in each direction. */
export function shareOf(url: string): number {
	return fileFor(url) === url ? 1 : PAGE_SIZES.share;
}
