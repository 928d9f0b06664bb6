import { form } from "../../core";
import { PassCfg } from "../../tables";

/** What was taken of a level that the player has reached. */
export interface PassLevel {
	readonly level: number;
	premiumReceived: boolean;
	normalReceived: boolean;
	/** Its hero was there already, and diamonds came in his place. */
	heroWasOwned: boolean;
}

/** How far the player is in the season of now. */
export interface Season {
	passId: number;
	/** Rises beyond the last level with every extra reward that is taken. */
	level: number;
	/** Experience that is no level yet. */
	exp: number;
	premium: boolean;
	/** False only until the very first start is through. */
	active: boolean;
	/** When it ends. */
	resetTime: number | null;
	data: Record<string, PassLevel>;
	/** When it was to end before a clock that was far back, or had been ahead, made it end earlier. */
	laterEnd: number | null;
}

const isSeason = (id: number) => PassCfg.Instance.get(id) !== undefined;

export const seasonForm = form.fields<Season>({
	passId: form.known(form.number(), isSeason, () => PassCfg.Instance.getFirstId()),
	level: form.level(form.noTop, 0),
	exp: form.number(),
	premium: form.flag(),
	active: form.flag(),
	resetTime: form.deadline(),
	data: form.byName(
		form.fields<PassLevel>({
			level: form.level(form.noTop, 0),
			premiumReceived: form.flag(),
			normalReceived: form.flag(),
			heroWasOwned: form.flag(),
		}),
	),
	laterEnd: form.deadline(),
});

export function newLevel(level: number): PassLevel {
	return { level, premiumReceived: false, normalReceived: false, heroWasOwned: false };
}
