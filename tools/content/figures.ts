/*
 * Draws figures, has their pictures laid out on shared pages, and stores for each figure one file
 * with its skeleton and its atlas. A figure that fails becomes a fault, and the others go on.
 */
import { basename } from "node:path";
import type { CastMember } from "../../content/rigs/cast";
import type { BundleWriter } from "./bundles";
import type { SkeletonParts } from "./jobs/figure";
import type { PageLayout, PageMember } from "./jobs/pages";
import { paintPages } from "./pages";
import { RESOLUTION } from "./resolution";
import { type Fault, messageOf } from "./sources";
import type { Workshop } from "./workshop";

/**
 * Carries the skeleton through the layout, which needs the id and the pictures, to the storing.
 */
interface DrawnFigure extends PageMember {
	page: string;
	skeleton: SkeletonParts;
}

/** Draws the figures and stores their skeletons; those of one page are fetched and drawn together. */
export async function addFigures(
	bundle: BundleWriter,
	figures: readonly CastMember[],
	workshop: Workshop,
	faults: Fault[],
): Promise<void> {
	const drawn = await Promise.all(
		figures.map(async (figure): Promise<DrawnFigure[]> => {
			try {
				const skeleton = await workshop.make("figure", figure);
				return [{ id: figure.path, page: figure.page, pictures: skeleton.pictures, skeleton }];
			} catch (error) {
				faults.push({ at: figure.path, what: messageOf(error) });
				// An empty list vanishes in flat(), so the failed figure takes no place on a page.
				return [];
			}
		}),
	);
	for (const { member, page, layout } of await paintPages(bundle, drawn.flat(), (figure) => figure.page, workshop)) {
		const content = JSON.stringify({ skeleton: member.skeleton.json, atlas: atlasOf(member, layout) });
		const file = bundle.store(basename(member.id), content, ".json");
		// Both entries name the same file and differ in the key to read.
		bundle.add(member.id, "skeleton", { file: [file, "skeleton"], atlas: [file, "atlas"], page });
	}
}

/** Says where a figure's pictures lie on the page. */
export function atlasOf({ pictures }: PageMember, { width, height, places }: PageLayout): object {
	// By name, because a picture that is listed twice has one place.
	const parts = new Map(pictures.map((picture) => [picture.name, picture]));
	// Width and height here are the part's and hide the page's, which the last line returns.
	const SubTexture = [...parts.values()].map(({ name, width, height }) => {
		const [x, y] = places[name];
		return { name, x, y, width, height };
	});
	return { name: "rig", scale: RESOLUTION, width, height, SubTexture };
}
