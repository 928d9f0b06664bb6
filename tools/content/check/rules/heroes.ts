/*
 * Checks heroes and what makes them stronger: mastery trees, traits and toys. Many rules follow a
 * reference from one table into another, so that a hero's skill, season or toys can be relied on
 * to exist. The two mastery trees share rules made in a loop, with the table's name in front to
 * keep the rule names apart. Several rules depend on rows being listed by rising id, which
 * JavaScript does for integer keys wherever the rows are written.
 */
import { ASSET_TYPE, GameConst, HeroSource, PROP_TYPE } from "../../../../src/core";
import { count, every, isExactly, isRising, keysOf, type Rules, repeated, rowsOf, span, split, sum } from "./rule";

/**
 * The default hero must have the lowest id, since the first key is the smallest. The rule after it
 * works both ways: the default hero must be there from the start, and no other hero may be.
 */
export const heroRules: Rules = {
	"the first hero is 41101": ({ hero }) => keysOf(hero)[0] === GameConst.DEFAULT_HERO_ID,
	"nobody else is there from the start": ({ hero }) =>
		every(hero, ({ unlockType }, id) => (unlockType === HeroSource.Start) === (id === GameConst.DEFAULT_HERO_ID)),
	"there are heroes for the challenge, for diamonds and for the pass, and several for alchemy": ({ hero }) => {
		const ways = rowsOf(hero).map(({ unlockType }) => unlockType);
		const { SevenDays, Diamonds, Pass, Alchemy } = HeroSource;
		// Returns the ways that have too few heroes, not hero ids. Alchemy needs two, the others
		// one each.
		return [SevenDays, Diamonds, Pass, Alchemy].filter(
			(way) => count(ways, (other) => other === way) < (way === Alchemy ? 2 : 1),
		);
	},
	"heroes of the pass are rewards of their season": ({ hero, passRewards }) =>
		every(hero, ({ unlockType, unlockCost }, id) => {
			// For heroes of the pass, unlockCost is the key of the season and not a price. A
			// season without rewards becomes an empty table, so the rule reports the hero instead
			// of throwing.
			const rewards = rowsOf(passRewards[unlockCost] ?? {});
			return unlockType !== HeroSource.Pass || rewards.some(({ itemId1, itemId2 }) => itemId1 === id || itemId2 === id);
		}),
	"heroes of the challenge are in its boxes": ({ hero, extraReward }) => {
		const boxed = rowsOf(extraReward).flatMap(({ reward }) => reward.map((pair) => split(pair)[0]));
		return every(hero, ({ unlockType }, id) => unlockType !== HeroSource.SevenDays || boxed.includes(id));
	},
	"heroes that are sold have a price": ({ hero }) =>
		every(hero, ({ unlockType, unlockCost }) => unlockType !== HeroSource.Diamonds || unlockCost > 0),
	"all four kinds of heroes are there": ({ hero }) =>
		span(1, 4).filter((kind) => !rowsOf(hero).some(({ heroType }) => heroType === kind)),
	"the lists of a hero's gifts are of one length": ({ hero }) =>
		every(
			hero,
			(row) => new Set([row.props, row.unlockPropLvs, row.propValues].map(({ length }) => length)).size === 1,
		),
	"a hero gets one gift at a level": ({ hero }) => every(hero, ({ unlockPropLvs }) => !repeated(unlockPropLvs).length),
	"heroes reach level 100 before their first break": ({ hero }) => every(hero, ({ maxLevel }) => maxLevel === 100),
	"a hero's skill is a hero's skill": ({ hero, skill }) => every(hero, ({ skillId }) => skill[skillId]?.type === 1),
	"hero levels end at 200, so that nobody is offered a sixth break": ({ heroLevelExp }) =>
		isExactly(heroLevelExp, span(1, 200)),
};

/**
 * A node that names an unknown parent fails the layer rule, because undefined < layer is false.
 * The root has no parents and passes it.
 */
export const masteryRules: Rules = Object.fromEntries(
	(["Mastery", "breakMastery"] as const).flatMap((name) => [
		[
			`${name}: node 1 is the only root`,
			({ [name]: tree }) => every(tree, ({ pre }, id) => (pre.length === 0) === (id === 1)),
		],
		[
			`${name}: nodes grow from layers above them`,
			({ [name]: tree }) => every(tree, ({ pre, layer }) => pre.every((id) => tree[id]?.layer < layer)),
		],
		[
			`${name}: each node has its values`,
			({ [name]: tree }) => every(tree, (row) => row.propType.length === row.propAdd.length),
		],
		[
			`${name}: a point that resets go back to stands alone, and all of the next layer grow from it`,
			({ [name]: tree }) =>
				every(tree, ({ resetLv, layer }, id) => {
					const nextLayer = rowsOf(tree).filter((node) => node.layer === layer + 1);
					const isAlone = count(rowsOf(tree), (node) => node.layer === layer) === 1;
					// If node 9 in layer 5 has a resetLv, no other node may be in layer 5 and each
					// node of layer 6 must have exactly [9] as its parents. In the last layer the
					// second part holds by itself.
					return !resetLv || (isAlone && nextLayer.every(({ pre }) => pre.length === 1 && pre[0] === id));
				}),
		],
	]) satisfies [string, Rules[string]][],
);

/**
 * With a propFirst of 20, a propAdd of [20, 20] passes and [20, 30] fails. These rules are merged
 * with those of the loop into one object, so their names must differ.
 */
export const breakMasteryRules: Rules = {
	"the first level adds as much as the others": ({ breakMastery }) =>
		every(breakMastery, ({ propFirst, propAdd }) => propAdd.every((value) => value === propFirst)),
};

/**
 * Rates are parts of a million: 250000 is 25 %. The sum is compared exactly, so a change to one
 * grade's rate has to be balanced in another.
 */
export const traitRules: Rules = {
	"every grade that can be drawn has traits": ({ trait, traitLevel }) =>
		every(traitLevel, ({ quality, rate }) => rate === 0 || rowsOf(trait).some((row) => row.quality === quality)),
	"the chances of the grades make up 100 %": ({ traitLevel }) =>
		sum(rowsOf(traitLevel).map(({ rate }) => rate)) === 1e6,
	"there are five kinds": ({ traitKind }) => isExactly(traitKind, span(1, 5)),
	"each step of a kind takes more slots than the one before": ({ traitKind, traitComb }) =>
		every(traitKind, (_row, kind) => {
			const steps = rowsOf(traitComb).filter((step) => step.kind === kind);
			// An empty list counts as rising, so a kind without steps needs the check of the
			// length. The steps are compared in the order of their ids, and equal counts fail.
			return steps.length > 0 && isRising(steps.map((step) => step.count));
		}),
	"there is a price for 0 to 4 locked slots": ({ traitCost }) => isExactly(traitCost, span(0, 4)),
	"the first points of a player pay for a re-roll": ({ traitCost }) => traitCost[0].cost <= GameConst.TRAIT_INITIAL,
};

/**
 * In the merge rule both comparisons are made before the ===, so a toy has a qualityUp exactly
 * when it is below quality 7. Summon levels number one more than the upgrade counts: one count
 * means levels 1 and 2. The first weight belongs to quality 2, as toys have no quality 1.
 */
export const toyRules: Rules = {
	"every hero has a toy in the qualities 2 to 7, with ids in a row": ({ hero, toy }) =>
		every(hero, (_row, heroId) => {
			const own = keysOf(toy).filter((id) => toy[id].heroId === heroId);
			// If a hero's first toy is 501, then 501 to 506 must have the qualities 2 to 7.
			// Checking the length first also makes a hero without toys fail.
			return own.length === 6 && own.every((id, index) => id === own[0] + index && toy[id].quality === index + 2);
		}),
	"toys merge up to quality 7": ({ toy }) => every(toy, ({ quality, qualityUp }) => qualityUp > 0 === quality < 7),
	"the highest level of every toy has a row": ({ toy, toyStrengLevel }) =>
		every(toy, ({ maxStrengLevel }) => maxStrengLevel in toyStrengLevel),
	"there are at least three attributes for toys": ({ toyProp }) => keysOf(toyProp).length >= 3,
	"attributes of toys exist": ({ toyProp }) => every(toyProp, (_row, type) => type in PROP_TYPE),
	"every summon level has weights, and no more": ({ toySummon, const: { SUMMON_LVUP_COUNTS = [] } }) =>
		isExactly(toySummon, span(1, SUMMON_LVUP_COUNTS.length + 1)),
	"every weight draws a toy": ({ toySummon, toy }) =>
		every(toySummon, (weights) =>
			weights.every((weight, index) => weight === 0 || rowsOf(toy).some(({ quality }) => quality === index + 2)),
		),
	"the toy of the summon can be paid": ({ assets }) => ASSET_TYPE.ToyCoin in assets && ASSET_TYPE.ToyChip in assets,
};
