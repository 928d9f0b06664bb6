import { request } from "./request";

/** A decoded picture file. Where nothing is drawn, its size may be unknown (0) and its image missing. */
export interface PictureFile {
	width: number;
	height: number;
	image: unknown;
}

/** Where files come from: the network in the page, a disk or memory elsewhere. */
export interface AssetSource {
	/** Its files are there at once: nobody takes turns, and no clock decides when a frame of the game has them. */
	readonly isAtHand?: boolean;
	readText(url: string): Promise<string>;
	readPicture(url: string): Promise<PictureFile>;
}

/** Reads over the network, and takes pictures as read: the page replaces it with one that decodes them. */
export const networkSource: AssetSource = {
	async readText(url) {
		return (await request(url)).text();
	},
	async readPicture() {
		return { width: 0, height: 0, image: null };
	},
};
