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

interface DrawnSkeleton {
	id: string;
	page: string;
	skeleton: SkeletonParts;
}

/** The pictures of a skeleton that lie on one page. */
interface Sheet extends PageMember {
	page: string;
	of: DrawnSkeleton;
}

/** What is painted on these shows in the first fights. */
const EARLY_PAGES = ["first", "blows"];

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
		return skeleton ? [{ id, page, skeleton }] : [];
	};
	const drawn = await Promise.all([
		...figures.map((figure) => drawing(figure.path, figure.page, () => workshop.make("figure", figure))),
		...effects.map(({ path, effect }) =>
			drawing(path, "effects", () => workshop.make("effect", { name: basename(path), effect })),
		),
	]);
	const sheets = drawn.flat().flatMap(sheetsOf);
	const painted = await paintPages(bundle, sheets, { groupOf: ({ page }: Sheet) => page, workshop });
	for (const { id, skeleton } of drawn.flat()) {
		const own = painted.filter(({ member }) => member.of.id === id);
		// What has a page of its own is seen first.
		own.sort((a, b) => Number(a.member.page === a.member.of.page) - Number(b.member.page === b.member.of.page));
		const atlases = own.map(({ member, layout }) => atlasOf(member, layout));
		// Those of the first fights are fetched together.
		const pack = own.every(({ member }) => EARLY_PAGES.includes(member.page)) ? "first" : basename(id);
		bundle.add(id, "skeleton", {
			file: bundle.pack(pack, `${id} skeleton`, skeleton.json),
			atlases: bundle.pack(pack, `${id} atlases`, atlases),
			pages: own.map(({ page }) => page),
		});
	}
	return new Map(drawn.flat().map(({ id, skeleton }) => [id, new SkeletonData(skeleton.json).clipNames]));
}

function sheetsOf(of: DrawnSkeleton): Sheet[] {
	const { id, page: usual, skeleton } = of;
	const pages = new Set(skeleton.pictures.map(({ page = usual }) => page));
	return [...pages].map((page) => {
		const pictures = skeleton.pictures.filter((picture) => (picture.page ?? usual) === page);
		return { id: page === usual ? id : `${id} ${page}`, page, of, pictures };
	});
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
