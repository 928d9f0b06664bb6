import { dirname } from "node:path";
import type { BundleWriter } from "./bundles";
import type { PageMember } from "./jobs/pages";
import type { Picture } from "./jobs/picture";
import type { ArtSources } from "./jobs/readArt";
import { paintPages } from "./pages";
import { type Fault, messageOf } from "./sources";
import type { Workshop } from "./workshop";

interface DrawnPicture extends PageMember {
	picture: Picture;
}

/** Pictures with more pixels than this have a page of their own. */
const LARGE = 1000 * 1000;

/** Renders a bundle's drawings and puts those of one folder on pages together. */
export async function addPictures(
	bundle: BundleWriter,
	sources: ArtSources["pictures"],
	workshop: Workshop,
	faults: Fault[],
): Promise<void> {
	const drawn: DrawnPicture[] = [];
	const draw = async ({ path, svg, file }: ArtSources["pictures"][number]) => {
		try {
			const picture = await workshop.make("picture", svg);
			const { width, height } = picture;
			drawn.push({ id: path, picture, pictures: [{ name: path, file: picture.file, width, height }] });
		} catch (error) {
			faults.push({ at: file, what: `${path}: ${messageOf(error)}` });
		}
	};
	await Promise.all(sources.map(draw));
	drawn.sort((a, b) => (a.id < b.id ? -1 : 1));
	const groupOf = ({ id, picture }: DrawnPicture) => {
		if (picture.width * picture.height > LARGE) return id;
		return picture.page ? `${dirname(id)}/${picture.page}` : dirname(id);
	};
	for (const { member, page, layout } of await paintPages(bundle, drawn, groupOf, workshop)) {
		const { width: w, height: h, rawWidth: rawW, rawHeight: rawH, left: offX, top: offY, slice } = member.picture;
		const [x, y] = layout.places[member.id];
		bundle.add(member.id, "frame", { page, x, y, w, h, rawW, rawH, offX, offY, ...(slice && { slice }) });
	}
}
