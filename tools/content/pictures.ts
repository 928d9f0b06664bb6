/*
 * Takes the drawings of one bundle from their sources to "frame" assets. The workshop renders each
 * one, and what came out is sorted, grouped and handed to paintPages, which answers on which page
 * each picture landed. The last loop joins that place with the measures of the rendered picture
 * and adds it to the bundle under the drawing's path.
 */
import { dirname } from "node:path";
import type { BundleWriter } from "./bundles";
import type { PageMember } from "./jobs/pages";
import type { Picture } from "./jobs/picture";
import type { ArtSources } from "./jobs/readArt";
import { paintPages } from "./pages";
import { RESOLUTION } from "./resolution";
import { orFault } from "./sources";
import type { Work } from "./workshop";

interface DrawnPicture extends PageMember {
	picture: Picture;
}

/** Pictures with more pixels than this have a page of their own. */
const LARGE = 1500 * 1000;

/** Renders a bundle's drawings and puts those of one folder on pages together. */
export async function addPictures(
	bundle: BundleWriter,
	sources: ArtSources["pictures"],
	{ workshop, faults }: Work,
): Promise<void> {
	const own = sources.filter((source) => source.bundle === bundle.name);
	const drawn = await Promise.all(
		own.map(async ({ path, svg, file }): Promise<DrawnPicture[]> => {
			const picture = await orFault(`${file}, ${path}`, faults, () => workshop.make("picture", svg));
			// A drawing without a picture adds nothing to the list, so the rest of the bundle goes
			// on.
			if (!picture) return [];
			const { width, height } = picture;
			return [{ id: path, picture, pictures: [{ name: path, file: picture.file, width, height }] }];
		}),
	);
	// Plain comparison of paths: the order depends neither on the sources' order nor on a locale.
	const inOrder = drawn.flat().sort((a, b) => (a.id < b.id ? -1 : 1));
	const groupOf = ({ id, picture }: DrawnPicture) => {
		// Its own path makes a group of one: 1600 × 1000 pixels stand alone, exactly 1500 × 1000
		// still share.
		if (picture.width * picture.height > LARGE) return id;
		return picture.page ? `${dirname(id)}/${picture.page}` : dirname(id);
	};
	for (const { member, page, layout } of await paintPages(bundle, inOrder, { groupOf, workshop })) {
		const {
			width: w,
			height: h,
			rawWidth: rawW,
			rawHeight: rawH,
			left: offX,
			top: offY,
			slice,
			density,
		} = member.picture;
		const [x, y] = layout.places[member.id];
		bundle.add(member.id, "frame", {
			page,
			x,
			y,
			w,
			h,
			rawW,
			rawH,
			offX,
			offY,
			...(slice && { slice }),
			...(density !== RESOLUTION && { resolution: density }),
		});
	}
}
