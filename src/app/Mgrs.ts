import { MgrBase } from "../core";
import { Component, type ComponentClass, component, componentClasses, componentName } from "../engine";

/**
 * Every manager of the game in the order in which they register, load and start. The tables come in right after the
 * views, so every later manager may read any of them while it loads.
 */
export const MANAGERS = [
	"MgrUi",
	"MgrCfg",
	"MgrGuide",
	"MgrUser",
	"MgrQuest",
	"UnlockCtrl",
	"MgrGear",
	"MgrShop",
	"MgrLevel",
	"MgrMineResearch",
	"MgrMine",
	"MgrMastery",
	"MgrBreakMastery",
	"MgrSkill",
	"MgrSummon",
	"MgrRoulette",
	"MgrPass",
	"MgrCollection",
	"MgrObtain",
	"MgrRed",
	"MgrBless",
	"MgrTrait",
	"MgrBattleChest",
	"MgrSevenChallenge",
	"MgrExtralData",
	"MgrRelic",
	"MgrTeasure",
	"MgrRing",
	"MgrLegionRush",
	"MgrHero",
	"MgrPartner",
	"MgrRob",
	"MgrRankAct",
	"MgrToy",
	"MgrAlchemy",
	"MgrAlchemyShop",
	"MgrAds",
	"MgrRankShop",
	"MgrShare",
] as const;

/** Adds the managers to the persistent root node and takes them through their two start-up steps. */
@component("Mgrs")
export class Mgrs extends Component {
	private static _instance: Mgrs | null = null;

	/** Whether every manager has its saved state. */
	isLoaded = false;
	private readonly _mgrs = new Map<string, MgrBase>();

	static get Instance(): Mgrs | null {
		return Mgrs._instance;
	}

	override onLoad(): void {
		Mgrs._instance = this;
	}

	/** Adds every manager. Each answers through its `Instance` from here on, before any of them has loaded. */
	loadMgrs(): void {
		const known: readonly string[] = MANAGERS;
		for (const kind of componentClasses()) {
			const isForgotten = kind.prototype instanceof MgrBase && !known.includes(componentName(kind));
			if (isForgotten) throw new Error(`${componentName(kind)} never starts: enter it in MANAGERS (src/app/Mgrs.ts)`);
		}
		for (const name of MANAGERS) {
			const manager = this.node.addComponent(name) as MgrBase | null;
			if (!manager) throw new Error(`The manager ${name} is missing`);
			this._mgrs.set(name, manager);
		}
	}

	/** Loads the saved state of one manager after another. None is skipped: it could save defaults over real progress. */
	async load(): Promise<true> {
		for (const [name, manager] of this._mgrs) {
			await manager.loadData().catch((cause) => {
				throw new Error(`${name} could not load: ${cause}`, { cause });
			});
		}
		this.isLoaded = true;
		return true;
	}

	/** Lets the managers finish their set-up, now that all have loaded. */
	initialize(): void {
		for (const [name, manager] of this._mgrs) {
			try {
				manager.initData();
			} catch (cause) {
				throw new Error(`${name} could not start: ${cause}`, { cause });
			}
		}
	}

	/** The registered manager of a class, or of its name. */
	mgr<T extends MgrBase>(kind: ComponentClass<T> | string): T | null {
		const name = typeof kind === "string" ? kind : componentName(kind);
		return (this._mgrs.get(name) as T | undefined) ?? null;
	}

	override onDestroy(): void {
		for (const manager of this._mgrs.values()) manager.destroy();
		this._mgrs.clear();
		if (Mgrs._instance === this) Mgrs._instance = null;
	}
}
