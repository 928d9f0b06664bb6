import type { FrameShape, SoundRole } from "./asset";

/** A file of its own, or one member of a JSON pack (many small ones in one request). */
export type FileRef = string | [pack: string, key: string];

/** What is stored under one path; one path may hold several kinds. */
export interface AssetRecord {
	prefab?: FileRef;
	text?: FileRef;
	json?: FileRef;
	frame?: FrameShape & { page: number };
	/** `atlases` holds a list: one for each of the pages. */
	skeleton?: { file: FileRef; atlases: FileRef; pages: number[] };
	audio?: { file: string; duration: number; lead?: number; cuts?: readonly number[]; role?: SoundRole };
}

/**
 * Each page of pictures lies there twice. Small screens show all that there is to see in pages with five eighths of the
 * pixels in each direction, which come and are drawn in half the time.
 */
export const PAGE_SIZES = { full: ".full.webp", small: ".small.webp", share: 5 / 8 };

/** The table of contents of a bundle. File names are relative to the bundle's folder. */
export interface BundleManifest {
	name: string;
	/** The full ones. */
	pages: string[];
	/** Pixels per design pixel on the pages. */
	resolution: number;
	assets: Record<string, AssetRecord>;
	scenes: Record<string, FileRef>;
}
