import { type ComponentClass, Skeleton } from "../../engine";
import { type ComponentSource, type NodeSource, node, skeleton, use } from "../../engine/prefab";
import type { IAi } from "./ai/IAi";
import { Fire } from "./attack/Fire";
import { EntityBody } from "./entities/EntityBody";
import type { IEntity } from "./entities/IEntity";
import type { IMove } from "./move/IMove";
import { MoveLine } from "./move/MoveLine";
import type { IEntityView } from "./views/IEntityView";

export interface FighterParts {
	entity: ComponentClass<IEntity>;
	ai: ComponentClass<IAi>;
	view: ComponentClass<IEntityView>;
	/** How it walks; straight on by default. */
	move?: ComponentClass<IMove>;
	/** More components of the fighter itself. */
	more?: readonly ComponentSource[];
}

/** A fighter drawn as a skeleton, the clip of which plays from the start. Hit box and muzzle find their places when it loads. */
export function fighterNode(name: string, figure: string, clip: string, parts: FighterParts): NodeSource {
	const { entity, ai, view, move = MoveLine, more = [] } = parts;
	return node(
		name,
		{},
		[use(entity), use(ai), use(move), ...more],
		[
			node(
				"view",
				{},
				[use(view), use(Skeleton, { skeletonData: skeleton(figure), clip })],
				[node("fire", {}, [use(Fire)])],
			),
			node("body", {}, [use(EntityBody)]),
		],
	);
}
