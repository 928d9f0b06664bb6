import { basename } from "node:path";
import type { BundleWriter } from "./bundles";
import type { SkeletonParts } from "./jobs/figure";
import type { PageLayout, PageMember } from "./jobs/pages";
import type { ArtSources } from "./jobs/readArt";
import { paintPages } from "./pages";
import { RESOLUTION } from "./resolution";
import { type Fault, messageOf } from "./sources";
import type { Workshop } from "./workshop";

interface DrawnSkeleton extends PageMember {
	page: string;
	skeleton: SkeletonParts;
}

/** Draws figures and effects and stores their skeletons; those of one page are fetched and drawn together. */
export async function addSkeletons(
	bundle: BundleWriter,
	{ figures, effects }: ArtSources,
	workshop: Workshop,
	faults: Fault[],
): Promise<void> {
	const drawing = async (id: string, page: string, make: () => Promise<SkeletonParts>): Promise<DrawnSkeleton[]> => {
		try {
			const skeleton = await make();
			return [{ id, page, pictures: skeleton.pictures, skeleton }];
		} catch (error) {
			faults.push({ at: id, what: messageOf(error) });
			return [];
		}
	};
	const drawn = await Promise.all([
		...figures.map((figure) => drawing(figure.path, figure.page, () => workshop.make("figure", figure))),
		...effects.map(({ path, effect }) =>
			drawing(path, "effects", () => workshop.make("effect", { name: basename(path), effect })),
		),
	]);
	for (const { member, page, layout } of await paintPages(bundle, drawn.flat(), ({ page }) => page, workshop)) {
		const content = JSON.stringify({ skeleton: member.skeleton.json, atlas: atlasOf(member, layout) });
		const file = bundle.store(basename(member.id), content, ".json");
		bundle.add(member.id, "skeleton", { file: [file, "skeleton"], atlas: [file, "atlas"], page });
	}
}

/** Says where a skeleton's pictures lie on the page. */
export function atlasOf({ pictures }: PageMember, { width, height, places }: PageLayout): object {
	const parts = new Map(pictures.map((picture) => [picture.name, picture]));
	const SubTexture = [...parts.values()].map(({ name, width, height }) => {
		const [x, y] = places[name];
		return { name, x, y, width, height };
	});
	return { name: "rig", scale: RESOLUTION, width, height, SubTexture };
}
