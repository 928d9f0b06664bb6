/*
 * Builds the skeleton of one cast member and writes each of its pictures to a numbered file, so
 * that the result carries file names in place of pixels.
 */
import type { CastMember } from "../../../content/rigs/cast";
import type { WriteFile } from "../pieces";
import { rigOf } from "../rigs/skeleton";
import type { PagePicture } from "./pages";

export interface SkeletonParts {
	/** DragonBones 5.5. */
	json: object;
	pictures: SkeletonPicture[];
}

export interface SkeletonPicture extends PagePicture {
	/** Where it is painted, if not with the rest of its skeleton. */
	page?: string;
}

export default async function drawFigure(member: CastMember, write: WriteFile): Promise<SkeletonParts> {
	const { path, figure, clips, shown } = member;
	// The skeleton is named after the last step of the path; a path without a slash is taken
	// whole, as -1 + 1 is 0.
	const { json, pictures } = await rigOf(figure, { name: path.slice(path.lastIndexOf("/") + 1), clips, shown });
	return {
		json,
		pictures: pictures.map(({ name, png, width, height }, index) => {
			return { name, file: write(`-${index}.png`, png), width, height };
		}),
	};
}
