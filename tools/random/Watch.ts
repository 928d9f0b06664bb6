import { BATTLE_STATUS, BattleWorld } from "../../src/battle";
import { LocalStorage } from "../../src/core";
import { director, services } from "../../src/engine";

/** Seconds in which somebody must be hurt, fall or come. */
const LONGEST_LULL = 120;
const NO_AMOUNT = /^(NaN|-?Infinity|undefined|null|-\d.*)$/;

/** Notes whatever must never happen. */
export class Watch {
	readonly faults: string[] = [];
	private lull = 0;
	private field = "";
	private readonly known: RegExp;

	/** Faults that match `known` are passed over. */
	constructor(known = "^$") {
		this.known = new RegExp(known);
	}

	note(fault: string): void {
		if (!this.known.test(fault)) this.faults.push(fault);
	}

	/** Hears all complaints of a game that has just begun. */
	listen(): void {
		const error = (...values: unknown[]) => this.note(values.map(tell).join(" "));
		services.log = { debug() {}, log() {}, warn() {}, error };
		globalThis.showStartFailure = (reason) => this.note(`The start failed: ${reason}`);
		process.on("unhandledRejection", error);
		this.readSaves();
	}

	/** Looks at the fight after some seconds of play. */
	watchFight(seconds: number): void {
		const world = director.sceneName === "Game" ? BattleWorld.Instance : null;
		if (!world) return;
		const fighters = [world.hero, ...world.enemys].map((fighter) => `${fighter?.uid}: ${fighter?.hp}`);
		const field = `${BATTLE_STATUS[world.battleStatus]}, mode ${world.currGameModeType}, ${fighters.join(", ")}`;
		this.lull = field === this.field ? this.lull + seconds : 0;
		this.field = field;
		if (this.lull < LONGEST_LULL) return;
		this.note(`The fight stands still, ${world.PauseStatus ? "paused" : "though it runs"}: ${field}`);
		this.lull = 0;
	}

	/** Looks at each value on its way into the save. */
	private readSaves(): void {
		const { setItem } = LocalStorage;
		LocalStorage.setItem = (key, value) => {
			this.inspect(key, value);
			setItem.call(LocalStorage, key, value);
		};
	}

	/** A number of -1 stands for none. */
	private inspect(path: string, value: unknown): void {
		if (typeof value === "object" && value !== null) {
			for (const [key, member] of Object.entries(value)) this.inspect(`${path}.${key}`, member);
		} else if (value !== -1 && value !== null && NO_AMOUNT.test(String(value))) {
			this.note(`The save gets ${path} = ${JSON.stringify(String(value))}`);
		}
	}
}

function tell(value: unknown): string {
	return value instanceof Error ? (value.stack ?? value.message) : String(value);
}
