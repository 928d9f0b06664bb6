import { Texture } from "../../assets/asset";
import { director } from "../../director";
import type { Node } from "../../node";
import type { NodeView } from "./node-view";
import { PicturePage, type PictureStore } from "./pictures";

/** How often pages are looked after, in milliseconds. */
const ROUND = 5000;
/** A page that nothing shows stays this long: until then a view opens again without a moment's delay. */
const REST = 3 * 60 * 1000;
/** Beyond so many bytes, pages go much sooner; but what has just left may come right back. */
const BUDGET = 140e6;
const SHORT_REST = 10 * 1000;

/** Gives back what pages of pictures take on the graphics card, once nothing has shown them for a while. */
export function giveBackSparePages(store: PictureStore): void {
	setInterval(() => {
		const now = performance.now();
		for (const page of shownPages(director.scene)) page.lastShown = now;
		// Sparks and arrows come and go in the world under the camera, and nobody can wait for them.
		for (const page of shownPages(director.worldCamera?.parent)) page.lastInWorld = now;
		const pages = [...store.pages].sort((a, b) => a.lastShown - b.lastShown);
		let bytes = pages.reduce((sum, page) => sum + page.bytes, 0);
		for (const page of pages) {
			if (now - page.lastShown < (bytes > BUDGET ? SHORT_REST : REST)) break;
			if (now - page.lastInWorld < REST) continue;
			page.rest();
			bytes -= page.bytes;
		}
	}, ROUND);
}

/** What a tree shows, and what it hides: that may appear at any moment. */
function shownPages(root: Node | null | undefined): Set<PicturePage> {
	const pages = new Set<PicturePage>();
	const visit = (node: Node) => {
		const picture = (node.mirror as NodeView | null)?.view.picture;
		for (let i = 0; i < (picture?.listCount ?? 0); i++) {
			const { page } = picture!.lists[i]!;
			if (page instanceof Texture && page.image instanceof PicturePage) pages.add(page.image);
		}
		for (const child of node.children) visit(child);
	};
	if (root) visit(root);
	return pages;
}
