import type { Node } from "../../node";
import { PictureComponent } from "../../visuals/picture-component";
import type { NodeView } from "./node-view";
import { isAbsent } from "./textures";

/** Longer than this, in milliseconds, nobody waits for a picture: the rest of the view is shown without it. */
const PATIENCE = 500;

interface Wait {
	readonly since: number;
	readonly end: Promise<void>;
	done(): void;
}

/** Holds views back for the few frames in which their pictures are read, so that none is seen half empty. */
export class WholeViews {
	private readonly waiting = new Map<NodeView, Wait>();

	/** Settles when the view shows, or is gone. */
	add(view: NodeView): Promise<void> {
		const known = this.waiting.get(view);
		if (known) return known.end;
		let done = () => {};
		const end = new Promise<void>((resolve) => {
			done = resolve;
		});
		this.waiting.set(view, { since: performance.now(), end, done });
		this.holdBack(view, true);
		return end;
	}

	/** Whether a view is held back that may be painted in parts, and will be whole before the patience ends. */
	mayWait(): boolean {
		if (this.waiting.size === 0) return false;
		const latest = performance.now() - PATIENCE / 2;
		return [...this.waiting.values()].every(({ since }) => since > latest);
	}

	/** To be called when what has changed is painted, as far as it is seen. */
	release(): void {
		for (const [view, { since, done }] of this.waiting) {
			if (!view.isDisposed && performance.now() - since < PATIENCE && isIncomplete(view.node)) continue;
			this.waiting.delete(view);
			if (!view.isDisposed) this.holdBack(view, false);
			done();
		}
	}

	private holdBack(view: NodeView, isHeldBack: boolean): void {
		view.isHeldBack = isHeldBack;
		view.show();
	}
}

/** Visits all of it, so that whatever is missing is fetched side by side. */
function isIncomplete(node: Node): boolean {
	if (!node.active) return false;
	const view = node.mirror as NodeView | null;
	let isWaiting =
		view?.isStale || node.components.some((part) => part instanceof PictureComponent && part.isIncomplete);
	for (let i = 0; i < (view?.view.picture.listCount ?? 0); i++) {
		if (!isAbsent(view!.view.picture.lists[i]!.page)) continue;
		view!.paint(); // asks for the pixels
		isWaiting = true;
	}
	for (const child of node.children) isWaiting = isIncomplete(child) || isWaiting;
	return isWaiting;
}
