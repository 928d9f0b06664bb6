/*
 * Builds the prefabs of all fighters from the content tables when the module loads: heroes, the
 * shared legion member, partners, summoned helpers and enemies. The small node functions pick the
 * figure, the first clip and the component classes, and fighterNode puts them together in one
 * common shape. Houses are the exception and lay out their own nodes. The exported list joins them
 * all, each under a path made from its id or key, so these must stay unique within their table.
 */
import { type EnemyEntry, enemies } from "../../../content/world/enemies";
import { heroes } from "../../../content/world/heroes";
import { partners } from "../../../content/world/partners";
import { skillCards } from "../../../content/world/skills";
import { MEMBER_PREFAB_URL } from "../../core";
import { Sprite } from "../../engine";
import { at, frame, type NodeSource, node, prefab, type TreeSource, use } from "../../engine/prefab";
import { EnemyAI } from "./ai/EnemyAI";
import { EnemyAIRunAway } from "./ai/EnemyAIRunAway";
import { EnemyDwarvenKingAI } from "./ai/EnemyDwarvenKingAI";
import { HeroMemberAi, PartnerAi } from "./ai/FollowerAi";
import { helper23103Ai } from "./ai/HelperAi";
import { HeroAi } from "./ai/HeroAi";
import { HouseAI } from "./ai/HouseAI";
import { Fire } from "./attack/Fire";
import { EnemyEntity, EnemyInvincibleEntity } from "./entities/EnemyEntity";
import { EntityBody } from "./entities/EntityBody";
import { HeroMember, Partner } from "./entities/followers";
import { helper23103 } from "./entities/Helper";
import { Hero } from "./entities/Hero";
import { HeroHPRecovery } from "./entities/HeroHPRecovery";
import { type FighterParts, fighterNode } from "./fighterNode";
import { HeroMove, MoveLine } from "./move/MoveLine";
import { EnemyDwarvenkingView, EnemyRankActivityView, EnemyView, EnemyViewAnim } from "./views/EnemyView";
import { HeroMemberView, HeroView } from "./views/HeroView";
import { HouseView } from "./views/HouseView";
import { helper23103View, PartnerView } from "./views/PartnerView";

function heroNode(id: number): NodeSource {
	// IEntity collects HeroHPRecovery among its running components and updates it only in the Run
	// state, so a fallen hero doesn't heal. HeroMove takes the place of the default MoveLine.
	return fighterNode(String(id), `Spines/plimber/${id}`, "standby", {
		entity: Hero,
		ai: HeroAi,
		move: HeroMove,
		view: HeroView,
		more: [use(HeroHPRecovery)],
	});
}

/** Who leads the first fight stands in for every hero of the legion until it is dressed. */
function memberNode(): NodeSource {
	// The figure is read from the first table entry at load time, so the table of heroes must not
	// be empty.
	return fighterNode("member", `Spines/plimber/${heroes[0].id}`, "standby", {
		entity: HeroMember,
		ai: HeroMemberAi,
		view: HeroMemberView,
	});
}

function partnerNode(key: string): NodeSource {
	return fighterNode(key, `Spines/partner/${key}`, "standby", { entity: Partner, ai: PartnerAi, view: PartnerView });
}

/**
 * Every summoning skill gets the same three classes; only the name and the figure follow the id.
 */
function helperNode(id: number): NodeSource {
	return fighterNode(String(id), `Spines/helper/${id}`, "run", {
		entity: helper23103,
		ai: helper23103Ai,
		view: helper23103View,
	});
}

/** What sets some enemies apart from the crowd. */
const enemyParts: Readonly<Record<EnemyEntry["role"], Partial<FighterParts>>> = {
	common: {},
	cave: {},
	henchman: { view: EnemyViewAnim },
	boss: { view: EnemyViewAnim },
	gold: { view: EnemyViewAnim },
	king: { entity: EnemyInvincibleEntity, ai: EnemyDwarvenKingAI, view: EnemyDwarvenkingView },
	ranking: { view: EnemyRankActivityView },
	runaway: { ai: EnemyAIRunAway },
};

/**
 * The parts of the role are spread last and so win over the common ones. A king replaces entity,
 * AI and view, a runaway only its AI, and a common enemy keeps all three.
 */
function enemyNode({ key, role }: EnemyEntry): NodeSource {
	return fighterNode(key, `Spines/monster/${key}`, "run", {
		entity: EnemyEntity,
		ai: EnemyAI,
		view: EnemyView,
		...enemyParts[role],
	});
}

/** A house is one picture, or several that fall apart together. */
function houseNode({ key }: EnemyEntry): NodeSource {
	const rocks = use(Sprite, { sizeMode: "raw", spriteFrame: frame("UI/Images/house/shi1-0") });
	// Without a Skeleton, takeMeasure finds no box and leaves the sizes and places given here as
	// they are, so the hit box stays 200 by 210 and shots start at y = 80. MoveLine is needed
	// although a house stands still: pause, clear and the fall all call the move engine.
	return node(
		key,
		{ width: 300, height: 270 },
		[use(EnemyEntity), use(HouseAI), use(MoveLine)],
		[
			node(
				"view",
				{},
				[use(HouseView, { houseSprites: [at("./rocks", Sprite)] })],
				[node("rocks", { y: 127 }, [rocks])],
			),
			node("body", { y: 105, width: 200, height: 210 }, [use(EntityBody)]),
			node("fire", { y: 80 }, [use(Fire)]),
		],
	);
}

const inGame = (path: string, root: NodeSource): TreeSource => prefab("Game", path, root);
/**
 * Only cards that summon need a helper prefab; the others would ask for figures under
 * Spines/helper.
 */
const summoned = skillCards.filter(({ acts }) => acts === "summon");

export default [
	...heroes.map(({ id }) => inGame(`Hero/Prefabs/${id}`, heroNode(id))),
	inGame(MEMBER_PREFAB_URL, memberNode()),
	...partners.map(({ key }) => inGame(`Partner/Prefabs/${key}`, partnerNode(key))),
	...summoned.map(({ id }) => inGame(`Helper/Prefabs/${id}`, helperNode(id))),
	...enemies.map((enemy) =>
		inGame(`Enemy/Prefabs/${enemy.key}`, enemy.role === "cave" ? houseNode(enemy) : enemyNode(enemy)),
	),
];
