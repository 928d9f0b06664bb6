import { type Node, services, type Vec2 } from "../engine";

/** The first step's place is shown by several lists in turn. */
const SHARED_PLACE = 1;

/** What steps point at, by the numbers that the features give. */
class GuidePlaces {
	private readonly nodes = new Map<number, Node>();

	/** For places with a number of their own, which no other one should have. */
	add(id: number, node: Node): void {
		const other = this.find(id);
		// Rows of one list may take turns.
		const isElsewhere = other?.activeInHierarchy && other.parent !== node.parent;
		if (isElsewhere && id !== SHARED_PLACE) {
			services.log.error(`新手引导有重复id->${id} ${node.name}`);
		}
		this.move(id, node);
	}

	/** A feature says where its place is now: the best card, say, is in another row. */
	move(id: number, node: Node): void {
		this.nodes.set(id, node);
	}

	/** The node that was last given for a number, if it still exists. */
	find(id: number): Node | null {
		const node = this.nodes.get(id);
		return node?.isValid ? node : null;
	}

	clear(): void {
		this.nodes.clear();
	}
}

export const guidePlaces = new GuidePlaces();

/** The middle of what a node covers, on the screen. */
export function middleOf(node: Node): Vec2 {
	const { x, y, width, height } = node.getBoundingBoxToWorld();
	return { x: x + width / 2, y: y + height / 2 };
}
