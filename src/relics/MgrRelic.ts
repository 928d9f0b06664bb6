/*
 * Spends Forks on finding relics and raising their levels, and keeps track of which are worn. Both
 * purchases run in the same order: work out the price, pay, change RelicData, recalculate the
 * properties, then report. The number of relics found so far picks the cost row, which sets the
 * price of the next find and the relics meant for it. Wearing and the effects in battle rest on
 * MgrCollectibles.
 */
import { ASSET_TYPE, GlobalEvent, Language, MgrRed, NumberPlus, RED_DOT, Utils } from "../core";
import { component, globalEvents, services } from "../engine";
import { AnalyticsManager } from "../platform";
import { RELIC_TOTAL_COUNT, RelicData, UserData } from "../player";
import { RelicCfg, RelicCostCfg, RelicLevelCfg, type RelicRow } from "../tables";
import { Toast } from "../ui";
import { MgrCollectibles } from "./MgrCollectibles";

const { Fork } = ASSET_TYPE;
const NOTHING = -1;

/** Old things with a will of their own. Forks find them one at a time, and wake them up level by level. */
@component("MgrRelic")
export class MgrRelic extends MgrCollectibles {
	/**
	 * Only narrows the type: `declare` creates no field here that could hide an inherited one.
	 */
	declare static Instance: MgrRelic;

	/** The factor of every enemy's pace. */
	enemySpeedAddation = 1;

	protected override readonly items = RelicData.Instance;
	protected override readonly rows = RelicCfg.Instance;
	protected override readonly idField = "relicId";

	override initLoadData(): void {
		// Has to come first, since the report reads which relics are worn.
		super.initLoadData();
		this.reportWorn();
	}

	isUnlockAll(type: number): boolean {
		// A type without any relics counts as complete, because `every` is true for an empty list.
		return this.rows.getTypeIds(type).every((id) => this.items.getData(id));
	}

	// Finding

	/** Whether there is anything left to find, and Forks for it. */
	findEnable(): boolean {
		const found = this.items.getRelicCount();
		// The count is checked first, so no price is looked up once everything is found.
		return found < RELIC_TOTAL_COUNT && NumberPlus.compare(UserData.Instance.getItem(Fork), priceOfFind(found));
	}

	/** Pays for a find and answers the relic, −1 for none. */
	findRelic(): number {
		const found = this.items.getRelicCount();
		if (found >= RELIC_TOTAL_COUNT) return NOTHING;
		// Chosen before paying, so that a find without candidates costs nothing.
		const candidates = this.candidates(found);
		if (candidates.length === 0) {
			services.log.error(`No relic can be found after ${found} others`);
			return NOTHING;
		}
		// Taken before the relic is added, which raises the count: after three finds the price is
		// that of row 3, not 4.
		const cost = priceOfFind(found);
		// Payment decides here by itself, so this may be called without asking `findEnable`.
		if (!UserData.Instance.subItem(Fork, cost)) {
			Toast.tip(Language.Instance.getLangByID("Not enough Fork"));
			return NOTHING;
		}
		const relic = Utils.getElementByWeight(candidates, ({ rate }) => rate)!;
		this.items.activeRelic(relic.id);
		this.items.calcAllProps();
		AnalyticsManager.getInstance().reportTreasureFind({
			...reportOf(relic, cost),
			Treasure_FInd_Num: this.items.getRelicCount(),
		});
		MgrRed.Instance?.reCalculate(RED_DOT.RelicToggle);
		return relic.id;
	}

	// Raising

	lvupEnable(id: number): boolean {
		const relic = this.items.getData(id);
		// Answers before any price is looked up for a relic that is missing or fully raised.
		if (!relic || relic.level >= this.rows.get(id)!.maxLevel) return false;
		const cost = RelicLevelCfg.Instance.getCost(relic.type, relic.level);
		return NumberPlus.compare(UserData.Instance.getItem(Fork), cost);
	}

	/** Callers ask `lvupEnable` first. */
	lvup(id: number): boolean {
		// Read before the level rises: a relic at level 4 pays the price listed for 4 and is
		// reported as 5.
		const { type, level } = this.items.getData(id)!;
		const cost = RelicLevelCfg.Instance.getCost(type, level);
		if (!UserData.Instance.subItem(Fork, cost)) return false;
		this.items.lvup(id);
		this.items.calcAllProps();
		// Comes after the raise, so that the effect takes its figures from the new level.
		this.recalcEffect(id);
		AnalyticsManager.getInstance().reportTreasureLevelUp({
			...reportOf(this.rows.get(id)!, cost),
			Treasure_Level: level + 1,
		});
		globalEvents.emit(GlobalEvent.RelicLvup, id);
		return true;
	}

	// Wearing

	override equip(id: number): boolean {
		// False for a relic that isn't owned or is worn already; then nothing is reported and no
		// event goes out.
		if (!super.equip(id)) return false;
		this.reportWorn();
		globalEvents.emit(GlobalEvent.RelicEquipedChange, id);
		return true;
	}

	/** A fight begins. */
	activeRelics(): void {
		this.activate(this.items.getAllEquipRelics());
	}

	applyEnemySpeed(speed: number): number {
		return speed * this.enemySpeedAddation;
	}

	/** What the next find may bring: the relics that are meant for it, or all whose time has come. */
	private candidates(found: number): RelicRow[] {
		const costs = RelicCostCfg.Instance;
		const missing = Object.values(this.rows.cfg).filter(({ id }) => !this.items.getData(id));
		// Relics named in the cost row of this find go before all others, whatever their `pre` or
		// type.
		const meant = missing.filter(({ id }) => costs.get(found)!.relicId.includes(id));
		if (meant.length > 0) return meant;
		// The rows from this find to the last one: with 5 found of 8 these are rows 5, 6 and 7.
		// What they name is kept for its own turn.
		const later = Array.from({ length: RELIC_TOTAL_COUNT - found }, (_, index) => costs.get(found + index)!.relicId);
		const reserved = new Set(later.flat());
		// A relic comes up once all of the type in `pre` are owned, with 0 for no such demand, and
		// at least one of the type before its own: type 3 needs any of type 2.
		return missing.filter(
			({ id, type, pre }) =>
				!reserved.has(id) && (pre === 0 || this.isUnlockAll(pre)) && (type === 1 || this.isUnlockType(type - 1)),
		);
	}

	private reportWorn(): void {
		AnalyticsManager.getInstance().setUserProperty({ WearTreasure: this.items.getCurEquipString() });
	}
}

/**
 * Needs a cost row for this count, so callers first make sure that `found` is below the total.
 */
function priceOfFind(found: number): string {
	return String(RelicCostCfg.Instance.get(found)!.cost);
}

function reportOf({ id, type }: RelicRow, cost: string | number) {
	// Called after paying, so the Forks reported are those that remain.
	return {
		Treasure_ID: id,
		Treasure_Type: `relic_type_${type}`,
		TreasureCoin_Cost: cost,
		TreasureCoin_Num: UserData.Instance.getItem(Fork),
	};
}
