import type { BundleWriter } from "./bundles";
import type { PageLayout, PageMember } from "./jobs/pages";
import type { Workshop } from "./workshop";

export interface PagedMember<T> {
	readonly member: T;
	/** The page's number in its bundle. */
	readonly page: number;
	readonly layout: PageLayout;
}

/** Groups of pictures that are used together, each painted on as few pages of the bundle as hold it. */
export async function paintPages<T extends PageMember>(
	bundle: BundleWriter,
	members: readonly T[],
	{ groupOf, workshop }: { groupOf: (member: T) => string; workshop: Workshop },
): Promise<PagedMember<T>[]> {
	const names = [...new Set(members.map(groupOf))].sort();
	const painted = await Promise.all(
		names.map(async (name) => {
			const group = members.filter((member) => groupOf(member) === name);
			const input = group.map(({ id, pictures }) => ({ id, pictures }));
			return { name, group, pages: await workshop.make("pages", input) };
		}),
	);
	// The bundle's pages keep their order, however long each took.
	return painted.flatMap(({ name, group, pages }) =>
		pages.flatMap(({ full, small, ...layout }) => {
			const page = bundle.addPage(name.split("/").at(-1)!, { full, small });
			return layout.members.map((id) => ({ member: group.find((member) => member.id === id)!, page, layout }));
		}),
	);
}
