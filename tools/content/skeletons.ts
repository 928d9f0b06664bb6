import { basename } from "node:path";
import { SkeletonData } from "../../src/engine/assets/skeleton-data";
import type { BundleWriter } from "./bundles";
import type { SkeletonParts } from "./jobs/figure";
import type { PageLayout, PageMember } from "./jobs/pages";
import type { ArtSources } from "./jobs/readArt";
import { paintPages } from "./pages";
import { RESOLUTION } from "./resolution";
import { orFault } from "./sources";
import type { Work } from "./workshop";

interface DrawnSkeleton extends PageMember {
	page: string;
	skeleton: SkeletonParts;
}

/** The clips of each skeleton by its path. */
export type Clips = ReadonlyMap<string, readonly string[]>;

/** Draws figures and effects and stores their skeletons; those of one page are fetched and drawn together. */
export async function addSkeletons(
	bundle: BundleWriter,
	{ figures, effects }: ArtSources,
	{ workshop, faults }: Work,
): Promise<Clips> {
	const drawing = async (id: string, page: string, make: () => Promise<SkeletonParts>): Promise<DrawnSkeleton[]> => {
		const skeleton = await orFault(id, faults, make);
		return skeleton ? [{ id, page, pictures: skeleton.pictures, skeleton }] : [];
	};
	const drawn = await Promise.all([
		...figures.map((figure) => drawing(figure.path, figure.page, () => workshop.make("figure", figure))),
		...effects.map(({ path, effect }) =>
			drawing(path, "effects", () => workshop.make("effect", { name: basename(path), effect })),
		),
	]);
	const groupOf = ({ page }: DrawnSkeleton) => page;
	for (const { member, page, layout } of await paintPages(bundle, drawn.flat(), { groupOf, workshop })) {
		const content = JSON.stringify({ skeleton: member.skeleton.json, atlas: atlasOf(member, layout) });
		const file = bundle.store(basename(member.id), content, ".json");
		bundle.add(member.id, "skeleton", { file: [file, "skeleton"], atlas: [file, "atlas"], page });
	}
	return new Map(drawn.flat().map(({ id, skeleton }) => [id, new SkeletonData(skeleton.json).clipNames]));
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
