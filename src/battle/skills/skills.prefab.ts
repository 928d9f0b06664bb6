/*
 * Builds the prefab sources of the scripted skills and of the pieces they throw, and exports them
 * as one list. `skill` makes a root node with the script on it, `plain` shortens that for a script
 * with a single effect, and `piece` makes a thrown effect without a skill script. Scripts get
 * their references by child name through `at` or by url through `prefabRef`, so names and urls
 * must agree on both sides.
 */
import { GAME_SKILL_PATH, GamePrefabs } from "../../core";
import { type ComponentClass, Skeleton } from "../../engine";
import {
	at,
	type ComponentSource,
	type NodeProperties,
	type NodeSource,
	node,
	prefab,
	prefabRef,
	skeleton,
	type TreeSource,
	use,
} from "../../engine/prefab";
import { Fire } from "../fighters";
import * as family from "./family";
import type { ISkill } from "./ISkill";

const SHARED = "effects";
/** In front of all fighters, and behind what is thrown. */
const IN_FRONT = 900;
/** The gunner's corks are nobody else's. */
const CORK = "Bullets/Prefabs/bullet23102";

const effect = (name = SHARED) => skeleton(`Spines/Effects/${name}`);

/** A child that shows an effect. */
function figure(name: string, props: NodeProperties = {}, clip?: string): NodeSource {
	// `clip` is left out altogether when none is given, so that `Skeleton` isn't handed an
	// undefined one.
	return node(name, props, [use(Skeleton, { skeletonData: effect(), ...(clip && { clip }) })]);
}

interface SkillNode {
	readonly props?: NodeProperties;
	readonly children?: readonly NodeSource[];
}

/** The prefab of one member of the family, by the name of its class. */
function skill(component: ComponentSource, { props = {}, children = [] }: SkillNode = {}): TreeSource {
	// `Skill1006` becomes `skill1006`. The release looks a prefab up in the same folder by its
	// row's `skilPrefab`, so the two names have to match.
	const name = component[0].replace("Skill", "skill");
	// `props` is spread last and may replace `IN_FRONT`. A script can still change the order when
	// it starts, as `Skill25101` does in `onInit`.
	return prefab(
		"Game",
		`${GAME_SKILL_PATH}/${name}`,
		node(name, { zIndex: IN_FRONT, ...props }, [component], children),
	);
}

/** One that is a single effect. */
function plain(kind: ComponentClass<ISkill & { sp: Skeleton }>, props: NodeProperties = {}): TreeSource {
	// The name `effect` ties the child to the script's `sp`; change both or neither. `props` go to
	// the child, so the offset and scale of `Skill24102` leave its root alone.
	return skill(use(kind, { sp: at("effect", Skeleton) }), { children: [figure("effect", props)] });
}

/** What a skill throws about: an effect that moves by itself. */
function piece({ url }: { readonly url: string }, data: string, clip?: string, props: NodeProperties = {}): TreeSource {
	// The node is named after the last part of the url: `Bullets/Prefabs/bullet23102` gives
	// `bullet23102`.
	const name = url.slice(url.lastIndexOf("/") + 1);
	const show = use(Skeleton, { skeletonData: effect(data), ...(clip && { clip }) });
	return prefab("Game", url, node(name, { zIndex: IN_FRONT, ...props }, [show]));
}

/**
 * Values given to `use` are meant for the script's own fields: -46 is the `posHeight` that
 * `Skill25101` places itself by. A skill that throws something needs a `piece` at the very url it
 * refers to.
 */
export default [
	plain(family.Skill1006),
	plain(family.Skill1007),
	plain(family.Skill1008),
	plain(family.Skill1009),
	plain(family.Skill22103),
	plain(family.Skill23101),
	plain(family.Skill24102, { y: 42, scale: 1.5 }),
	plain(family.Skill25103),
	plain(family.Skill26102),

	skill(use(family.Skill1004, { sp: at("effect", Skeleton), seed: prefabRef(GamePrefabs.SkillBullet1004.url) }), {
		children: [figure("effect")],
	}),
	piece(GamePrefabs.SkillBullet1004, SHARED, "seed"),

	skill(
		use(family.Skill1005, {
			leader: prefabRef(GamePrefabs.SkillBullet1005_1.url),
			follower: prefabRef(GamePrefabs.SkillBullet1005.url),
		}),
	),
	piece(GamePrefabs.SkillBullet1005_1, "stampede"),
	piece(GamePrefabs.SkillBullet1005, "stampede"),

	skill(use(family.Skill1010, { star: prefabRef(GamePrefabs.SkillBullet1010.url) })),
	piece(GamePrefabs.SkillBullet1010, "starfall"),
	skill(use(family.Skill24101, { star: prefabRef(GamePrefabs.SkillBullet24101.url) })),
	piece(GamePrefabs.SkillBullet24101, "rocks"),

	skill(use(family.Skill1013, { sp: at("effect", Skeleton), bottle: prefabRef(GamePrefabs.SkillBullet1013.url) }), {
		children: [figure("effect")],
	}),
	piece(GamePrefabs.SkillBullet1013, SHARED, "bottle"),

	skill(use(family.Skill21103, { fellow: prefabRef(GamePrefabs.SkillBulletEmpty.url) })),
	piece(GamePrefabs.SkillBulletEmpty, SHARED),

	skill(use(family.Skill22101, { sp: at("figure", Skeleton), spKuang: at("frame", Skeleton) }), {
		children: [figure("frame"), figure("figure")],
	}),

	skill(use(family.Skill23102, { sp: at("gunner", Skeleton), bulletPrefeb: prefabRef(CORK) }), {
		// a little behind the hero, so that he is seen beside him
		children: [node("gunner", { x: 40, y: 34, scale: 1.2 }, [use(Skeleton, { skeletonData: effect("gunner") })])],
	}),
	piece({ url: CORK }, SHARED, "cork", { width: 40, height: 24 }),

	skill(
		use(family.Skill24103, {
			posHeight: 330,
			spZarn: at("flyer", Skeleton),
			bomb: prefabRef(GamePrefabs.SkillBullet24103.url),
		}),
		{
			children: [figure("flyer")],
		},
	),
	piece(GamePrefabs.SkillBullet24103, "bombs"),

	skill(use(family.Skill25101, { posHeight: -46, field: prefabRef(GamePrefabs.SkillBullet25101.url) })),
	piece(GamePrefabs.SkillBullet25101, "firefield"),

	skill(use(family.Skill25102, { spEye: at("eye", Skeleton), spRay: at("ray", Skeleton) }), {
		children: [figure("ray"), figure("eye")],
	}),

	skill(use(family.Skill26101)),

	skill(use(family.Skill26103, { sp: at("sprite", Skeleton), fireProxy: at("muzzle", Fire) }), {
		props: { width: 80, height: 120 },
		children: [figure("sprite"), node("muzzle", { x: 40, y: -4 }, [use(Fire)])],
	}),
];
