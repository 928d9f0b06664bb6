/*
 * Holds the rules for items, attributes and their prices, the opening of systems, constants and
 * blessings. Each rule has its demand as its key, worded so that it can be printed when it is
 * broken, and gives a truth value or the list of offenders. The rules take their tables from the
 * argument, since that is how `keepRules` notices that a table isn't ready. Helpers shared by
 * several rules get the tables handed on for the same reason.
 */
import { ASSET_TYPE, ITEM_TYPE, NumberPlus, PROP_TYPE, UNLOCKSYS_ID, UnlockSysType } from "../../../../src/core";
import { statCost } from "../../../../src/player/stats/statCurves";
import { PROP_LEVEL_COLUMNS, type Tables } from "../../../../src/tables";
import { every, isExactly, keysOf, missing, type Rules, repeated, rowsOf, span, valuesOf } from "./rule";

/**
 * Depends on the order of the enum: whatever has a number below `Equip` counts as a wallet item
 * and needs a row.
 */
const WALLET = valuesOf(ASSET_TYPE).filter((id) => id < ASSET_TYPE.Equip);
/**
 * The rule on drawing reads this list in both directions: a box that isn't drawn from breaks it,
 * and so does any other item that is.
 */
const BOXES = [ASSET_TYPE.SummonBox, ASSET_TYPE.SummonBoxBig, ASSET_TYPE.SummonBoxSuper];
/**
 * NONE is a placeholder, so no row is demanded for it; the same goes for None among the systems
 * below.
 */
const ATTRIBUTES = valuesOf(PROP_TYPE).filter((type) => type !== PROP_TYPE.NONE);
const SYSTEMS = valuesOf(UNLOCKSYS_ID).filter((id) => id !== UNLOCKSYS_ID.None);

/** The kinds of cards with their tables. */
function cardsOf({ gear, skill, partner, hero }: Tables): [ITEM_TYPE, number[]][] {
	// Skills count as cards only with type 2; the other rows of that table need no item.
	return [
		[ITEM_TYPE.Gear, keysOf(gear)],
		[ITEM_TYPE.Skill, keysOf(skill).filter((id) => skill[id].type === 2)],
		[ITEM_TYPE.Hero, keysOf(hero)],
		[ITEM_TYPE.Partner, keysOf(partner)],
	];
}

/** Whether one system opens before another; only thresholds of one kind can tell. */
function opensBefore({ levelUnlock }: Tables, first: UNLOCKSYS_ID, second: UNLOCKSYS_ID, isSameFine = true): boolean {
	// Gives [a, b] in the order asked for; either is undefined when no row opens that system.
	const [a, b] = [first, second].map((system) => rowsOf(levelUnlock).find(({ type }) => type === system));
	// Without both rows, or with thresholds of different kinds, the order can't be shown, and the
	// answer is no. The rules below then list the system as an offender.
	if (!a || !b || a.unlockType !== b.unlockType) return false;
	// With thresholds 5 and 5 the answer depends on `isSameFine`; with 4 and 5 it is yes in either
	// case.
	return isSameFine ? a.unlockValue <= b.unlockValue : a.unlockValue < b.unlockValue;
}

/**
 * Cards and items are compared from both sides: each card needs an item of its type, and each item
 * of such a type needs a card. Either half alone would let leftovers of a deleted card, or a card
 * without an item, go by.
 */
export const assetRules: Rules = {
	"every wallet item has a row": ({ assets }) => missing(WALLET, keysOf(assets)),
	"every card has a row of its kind": (tables) =>
		cardsOf(tables).flatMap(([type, ids]) => ids.filter((id) => tables.assets[id]?.type !== type)),
	"every row of a kind of cards is a card": (tables) =>
		cardsOf(tables).flatMap(([kind, ids]) => every(tables.assets, ({ type }, id) => type !== kind || ids.includes(id))),
	"cards have ids above 10007": (tables) => cardsOf(tables).flatMap(([, ids]) => ids.filter((id) => id <= 10007)),
	"no two cards share an id": (tables) => repeated(cardsOf(tables).flatMap(([, ids]) => ids)),
	"boxes, and nothing else, are opened by drawing": ({ assets }) =>
		every(assets, ({ useMethod }, id) => (useMethod === "summon") === BOXES.includes(id)),
	"the ring of all keys, and nothing else, fills up the keys": ({ assets }) =>
		every(assets, ({ useMethod }, id) => (useMethod === "addAllTicket") === (id === ASSET_TYPE.AllKey)),
	"boxes say how much they draw, vouchers how many hours they are worth": ({ assets }) =>
		every(assets, ({ useMethod, type, param }) => {
			// Only these items need a `param`; any other may go without. A `param` of 0 counts as
			// given, since the test is for `undefined`.
			const isMeasured = useMethod === "summon" || type === ITEM_TYPE.ObtainCoin || type === ITEM_TYPE.RobCoin;
			return !isMeasured || param !== undefined;
		}),
};

/**
 * `base` and `levelMax` are optional for the form check, so that the demand for them in certain
 * rows has to be made here.
 */
export const propRules: Rules = {
	"every attribute has a row": ({ prop }) => isExactly(prop, ATTRIBUTES),
	"the stats that coins raise have a first value and a highest level": ({ prop }) =>
		span(1, 8).filter((type) => prop[type].base === undefined || prop[type].levelMax === undefined),
};

export const propLevelRules: Rules = {
	"there are prices for levels 1 to 100": ({ propLevel }) => isExactly(propLevel, span(1, 100)),
	"prices go on past level 100 without a leap": ({ propLevel }) =>
		Object.entries(PROP_LEVEL_COLUMNS).flatMap(([column, type]) => {
			// The table ends at level 100 and `statCost` takes over from there, so the last price
			// of the table is held against the first of the formula. Both become plain numbers for
			// that, as the table may hold amounts with a unit.
			const last = Number(NumberPlus.decode(propLevel[100][column as keyof typeof PROP_LEVEL_COLUMNS]));
			const next = Number(statCost(type, 101));
			// The price must still rise, but the last one has to reach 85% of the next. If level
			// 101 costs 1000, then 850 to just under 1000 passes for level 100; 800 would be a
			// leap and 1000 a standstill.
			return last < next && last >= 0.85 * next ? [] : [column];
		}),
};

/**
 * What a row's `unlockValue` means depends on its `unlockType`: the id of a quest or the number of
 * a level. The rules on order allow a tie between pages, but a place for partners or skills has to
 * open strictly after its page.
 */
export const levelUnlockRules: Rules = {
	"every system has one row": ({ levelUnlock }) => {
		const systems = rowsOf(levelUnlock).map(({ type }) => type as number);
		// Systems without a row and systems with more than one end up in the same list of
		// offenders.
		return [...missing(SYSTEMS, systems), ...repeated(systems)];
	},
	"quests that open a system are in the chain": ({ levelUnlock, quest }) =>
		every(levelUnlock, (row) => row.unlockType !== UnlockSysType.Task || quest[row.unlockValue]?.type === 2),
	"levels that open a system exist": ({ levelUnlock, level }) =>
		every(levelUnlock, (row) => row.unlockType !== UnlockSysType.Level || row.unlockValue in level),
	"the shop opens no later than what it sells": (tables) =>
		[UNLOCKSYS_ID.Equip, UNLOCKSYS_ID.Partner, UNLOCKSYS_ID.Skill, UNLOCKSYS_ID.Toy].filter(
			(system) => !opensBefore(tables, UNLOCKSYS_ID.Shop, system),
		),
	"heroes and mastery open no later than the mine, where hero experience lies": (tables) =>
		[UNLOCKSYS_ID.Hero, UNLOCKSYS_ID.Mastery].filter((system) => !opensBefore(tables, system, UNLOCKSYS_ID.Mine)),
	"places for partners open after their page": (tables) =>
		span(UNLOCKSYS_ID.PartnerCol2, UNLOCKSYS_ID.PartnerCol5).filter(
			(place) => !opensBefore(tables, UNLOCKSYS_ID.Partner, place, false),
		),
	"places for skills open after their page": (tables) =>
		span(UNLOCKSYS_ID.SkillCol2, UNLOCKSYS_ID.SkillCol6).filter(
			(place) => !opensBefore(tables, UNLOCKSYS_ID.Skill, place, false),
		),
};

/**
 * A missing list of counts and an empty one both give false, which is reported as the demand
 * without offenders.
 */
export const constRules: Rules = {
	"the summon has levels": ({ const: constants }) => Boolean(constants.SUMMON_LVUP_COUNTS?.length),
	"the quest chain starts with 20001": ({ const: constants }) => constants.CHAIN_QUEST_DEFAULT_ID === 20001,
};

/**
 * Both ends are excluded for the skill blessing: an addition of exactly 100 or 200 is an offence.
 */
export const blessRules: Rules = {
	"there are blessings for coins, attack and skills": ({ blessType }) => isExactly(blessType, [1, 2, 3]),
	"every blessing has levels": ({ blessLevel }) => isExactly(blessLevel, [1, 2, 3]),
	"the skill blessing lies between 100 and 200": ({ blessLevel }) =>
		every(blessLevel[3], ({ addition }) => addition > 100 && addition < 200),
};
