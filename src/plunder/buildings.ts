import type { Amount } from "../core";

export const NOBODY = -1;
/** No time: no cycle runs, no speed-up lasts. */
export const NEVER = -1;

/** A building as the player has it. Stocks are whole amounts. */
export interface Building {
	readonly id: number;
	/** 0 until it is built. */
	level: number;
	/** Who works there, −1 for nobody. */
	heroId: number;
	/** When the running cycle began, on the half second. */
	startTime: number;
	stockCoin: string;
	stockExp: string;
	/** What it holds at most; a full building keeps its old limit. */
	maxStock: string;
}

export interface Plunder {
	buildInfo: Building[];
	/** The speed-up that lasts: its end and its beginning. */
	speedUpEndTime: number;
	lastSpeedUpTime: number;
	robLevel: number;
	/** Towards the next plunder level. */
	robExp: Amount;
}

/** What the player takes out of one building. */
export interface Takings {
	readonly coin: string;
	readonly exp: string;
	readonly coinType: number;
	/** The plunder levels that the experience has brought. */
	readonly levelUpList: readonly number[];
}

type StoredBuilding = readonly [
	level: number,
	heroId: number,
	startTime: number,
	stockCoin: string,
	stockExp: string,
	maxStock: string,
];
export type StoredPlunder = readonly [
	buildings: Readonly<Record<string, StoredBuilding>>,
	speedUpEndTime: number,
	lastSpeedUpTime: number,
	robLevel: number,
	robExp: Amount,
];

/** Older saves hold the record itself. */
export function readPlunder(stored: StoredPlunder | Partial<Plunder> | null): Plunder {
	const plunder: Partial<Plunder> = Array.isArray(stored)
		? readParts(stored as StoredPlunder)
		: ((stored ?? {}) as Partial<Plunder>);
	const { buildInfo = [], speedUpEndTime = NEVER, lastSpeedUpTime = NEVER, robLevel = 1, robExp = 0 } = plunder;
	return { buildInfo, speedUpEndTime, lastSpeedUpTime, robLevel, robExp: Number(robExp) < 0 ? 0 : robExp };
}

function readParts([buildings, speedUpEndTime, lastSpeedUpTime, robLevel, robExp]: StoredPlunder): Plunder {
	const buildInfo = Object.entries(buildings).map(([id, stored]): Building => {
		const [level, heroId, startTime, stockCoin, stockExp, maxStock] = stored;
		return { id: Number(id), level, heroId, startTime, stockCoin, stockExp, maxStock };
	});
	return { buildInfo, speedUpEndTime, lastSpeedUpTime, robLevel, robExp };
}

export function storedPlunder({ buildInfo, ...plunder }: Plunder): StoredPlunder {
	const buildings = buildInfo.map(({ id, level, heroId, startTime, stockCoin, stockExp, maxStock }) => [
		id,
		[level, heroId, startTime, stockCoin, stockExp, maxStock],
	]);
	const { speedUpEndTime, lastSpeedUpTime, robLevel, robExp } = plunder;
	return [Object.fromEntries(buildings), speedUpEndTime, lastSpeedUpTime, robLevel, robExp];
}
