import type { Amount, ViewLayer } from "../core";
import type { Node, Vec2 } from "../engine";

type Properties = Readonly<Record<string, unknown>>;

/** What a flight of icons is told about a grant. */
export interface FlightOptions {
	/** Where it starts, in world space. */
	sourcePos?: Vec2;
	/** The layer of the icons. */
	priority?: ViewLayer;
	/** How many icons fly. */
	flyCnt?: number;
	/** Whether the wallet has it by now: then the counter catches up with it, and counts nothing twice. */
	isHeld?(): boolean;
}

/** What the player's data needs of managers that are built on top of it. */
export interface Neighbours {
	reports: {
		setUserProperty(properties: Properties): void;
		reportGoldGet(params: Properties): void;
		reportGoldUse(params: Properties): void;
		reportGemGet(params: Properties): void;
		reportGemUse(params: Properties): void;
		reportProp(params: Properties): void;
		reportHeroGet(params: Properties): void;
	};
	/** Icons that fly to a counter. Only a show: what they stand for is credited without them. */
	flights: {
		addAsset(id: number, amount: Amount, options: FlightOptions): void;
		addOtherAsset(id: number, amount: Amount, options: FlightOptions): void;
	};
	/** Tells the player something in passing. */
	toast: { tip(text: string): void };
	device: { getIsIos(): boolean; checkIsLowPhone(): boolean };
	gear: { addGear(id: number, count: number): void; isUnLockQuality(id: number): boolean };
	skills: {
		/** The battle hero's own skill, −1 for none. */
		heroSkillId: number;
		addSkill(id: number, count: number): void;
		isUnLockQuality(id: number): boolean;
	};
	partners: {
		addPartner(id: number, count: number): void;
		isUnLockQuality(id: number): boolean;
		/** Attack and attack speed at the partner's level. */
		getProp(id: number): { readonly atk: Amount; readonly aspd: Amount };
	};
	/** Whether the pages of skills and partners are there to open a newly reached slot themselves. */
	slotPages: { openSlots: boolean };
	heroes: { unlock(id: number): boolean; reportHeroBreak(id: number, level: number): void };
	breakMastery: { checkGuide(): void };
	levels: { readonly currNormalLevel: number; readonly unlockLevel: number };
	dungeons: { readonly dungeonKeys: readonly number[] };
	mine: { readonly digDeep: number };
	chainQuests: { readonly chainQuestId: number };
	summon: { randomSummon(draws: number): unknown };
	/** What the plunder buildings make in so many hours, by currency. */
	plunder: { getAllBuildReward(hours: number): Readonly<Record<string, Amount>> };
	ranking: { firstOpenAddRankActTickets(): void; getLastRewardTime(id: number): number };
	guide: {
		/** Looks whether the main line can go on. */
		check(): void;
		isInGuide(): boolean;
		/** The guide that waits for this condition, 0 for none. */
		getSpecialGuideEnum(condition: number, value: number): number;
		/** Lets a lesson begin when there is a moment for it. From then on it finds its way by the places that it knows. */
		checkSpecial(id: number): void;
		/** Whether a step is done; all are while there is no guide. */
		isCompleteSpecialGuide(id: number): boolean;
		/** Tells what the step of this id points at, and what it waits for. */
		pointAt(id: number, node: Node, rules?: { isReady?(): boolean }): void;
	};
	/** Switches of the debug panel. */
	debug: { readonly isNoCd: boolean };
}

const nothing = (): void => {};

/** A player with no cards, at the first level, whom nobody watches. */
export const neutralNeighbours = (): Neighbours => ({
	reports: {
		setUserProperty: nothing,
		reportGoldGet: nothing,
		reportGoldUse: nothing,
		reportGemGet: nothing,
		reportGemUse: nothing,
		reportProp: nothing,
		reportHeroGet: nothing,
	},
	flights: { addAsset: nothing, addOtherAsset: nothing },
	toast: { tip: nothing },
	device: { getIsIos: () => false, checkIsLowPhone: () => false },
	gear: { addGear: nothing, isUnLockQuality: () => true },
	skills: { heroSkillId: -1, addSkill: nothing, isUnLockQuality: () => true },
	partners: { addPartner: nothing, isUnLockQuality: () => true, getProp: () => ({ atk: "0", aspd: "1" }) },
	slotPages: { openSlots: false },
	heroes: { unlock: () => false, reportHeroBreak: nothing },
	breakMastery: { checkGuide: nothing },
	levels: { currNormalLevel: 1, unlockLevel: 1 },
	dungeons: { dungeonKeys: [] },
	mine: { digDeep: 0 },
	chainQuests: { chainQuestId: 0 },
	summon: { randomSummon: () => null },
	plunder: { getAllBuildReward: () => ({}) },
	ranking: { firstOpenAddRankActTickets: nothing, getLastRewardTime: () => 0 },
	guide: {
		check: nothing,
		isInGuide: () => false,
		getSpecialGuideEnum: () => 0,
		checkSpecial: nothing,
		isCompleteSpecialGuide: () => true,
		pointAt: nothing,
	},
	debug: { isNoCd: false },
});

/** Neutral until `src/app` introduces the real ones. */
export const neighbours = neutralNeighbours();

/**
 * Puts real ones in the places of neutral ones. Managers are made anew when the game restarts, so hand them in as getters:
 *
 *     introduce(neighbours, { get gear() { return MgrGear.Instance; } });
 */
export function introduce<T extends object>(places: T, real: Partial<T>): void {
	Object.defineProperties(places, Object.getOwnPropertyDescriptors(real));
}
