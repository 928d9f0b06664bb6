import { type Amount, form } from "../core";
import { BuildingCfg, BuildingLevelCfg, HeroCfg, PlunderLevel } from "../tables";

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

const placeForm = (id: number): form.Form<Building> =>
	form.enriched(
		form.packed({
			level: form.level(() => BuildingLevelCfg.Instance.getBuildMaxLevel(id), 0),
			heroId: form.idOf((heroId) => HeroCfg.Instance.get(heroId) !== undefined, NOBODY),
			startTime: form.number(NEVER),
			stockCoin: form.amount(),
			stockExp: form.amount(),
			maxStock: form.amount(),
		}),
		(building) => ({ ...building, id }),
	);
const placesForm = form.byId(placeForm, (id) => BuildingCfg.Instance.get(id) !== undefined);

/** Saves hold the buildings by their ids; older ones list them. */
const buildingsForm: form.Form<Building[]> = {
	first: () => [],
	read: (stored) => {
		const byId = Array.isArray(stored) ? Object.fromEntries(stored.map((building) => [building.id, building])) : stored;
		return [...placesForm.read(byId).values()];
	},
	write: (buildings, before) => placesForm.write(new Map(buildings.map((building) => [building.id, building])), before),
};

/** Never less than none. */
const experienceForm: form.Form<Amount> = {
	first: () => 0,
	read: (stored) => (Number(form.amount().read(stored)) > 0 ? (stored as Amount) : 0),
	write: (exp) => exp,
};

export const plunderForm = form.packed<Plunder>({
	buildInfo: buildingsForm,
	speedUpEndTime: form.number(NEVER),
	lastSpeedUpTime: form.number(NEVER),
	robLevel: form.level(() => PlunderLevel.Instance.getMaxLevel()),
	robExp: experienceForm,
});
