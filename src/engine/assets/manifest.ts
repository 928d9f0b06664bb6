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
	audio?: { file: string; duration: number; lead?: number; role?: SoundRole };
}

/** The table of contents of a bundle. File names are relative to the bundle's folder. */
export interface BundleManifest {
	name: string;
	pages: string[];
	/** Pixels per design pixel on the pages. */
	resolution: number;
	assets: Record<string, AssetRecord>;
	scenes: Record<string, FileRef>;
}
