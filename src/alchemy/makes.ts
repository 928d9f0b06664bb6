import { form } from "../core";
import { HeroCfg } from "../tables";

export const NOBODY = -1;
/** No make runs. */
export const NEVER = -1;

export enum MAKE_STATUS {
	/** Never made. */
	None = 0,
	Making = 1,
	/** The time is up; the player hasn't looked yet. */
	Done = 2,
	/** The last make was looked at. */
	Confirm = 3,
}

/** How far the making of a hero has come. */
export interface AlchemyHero {
	readonly heroId: number;
	/** When the running make began, −1 for none. */
	makeStamp: number;
	/** Confirmed makes: each is a step towards the whole hero. */
	makeNums: number;
	/** Videos that have shortened the running make. */
	speedUpNums: number;
	status: MAKE_STATUS;
}

export interface AlchemyRecord {
	/** The hero who is being made, −1 for nobody. */
	curMakeHeroId: number;
	heroDatas: Map<number, AlchemyHero>;
	/** 1 once today's free coins are taken. */
	freeRewardNums: number;
	/** Not in use; saves have always held it. */
	shopRefreshNums: number;
	/** When the alchemy day began. */
	lastDayResetTimeStamp: number;
}

export function newHero(heroId: number): AlchemyHero {
	return { heroId, makeStamp: NEVER, makeNums: 0, speedUpNums: 0, status: MAKE_STATUS.None };
}

const isInGame = (heroId: number) => HeroCfg.Instance.get(heroId) !== undefined;

const heroForm = (heroId: number) =>
	form.fields<AlchemyHero>({
		heroId: form.always(heroId),
		makeStamp: form.number(NEVER),
		makeNums: form.number(),
		speedUpNums: form.number(),
		status: form.number(),
	});

export const recordForm = form.fields<AlchemyRecord>({
	curMakeHeroId: form.idOf(isInGame, NOBODY),
	heroDatas: form.byId(heroForm, isInGame),
	freeRewardNums: form.number(),
	shopRefreshNums: form.number(),
	lastDayResetTimeStamp: form.number(NEVER),
});
