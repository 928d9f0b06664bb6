/*
 * Works out a relic's figures from its table row and level, on top of the ownership, wearing and
 * summing that RelicsData supplies. Finds and raises go through the base class first and are then
 * reported as quest progress. Neither refreshes the summed bonuses, so calcAllProps has to follow
 * before they count.
 */
import {
	type Amount,
	GameConst,
	GlobalEvent,
	NumberPlus,
	type PROP_TYPE,
	QUEST_ACTIVE_ID,
	Singleton,
} from "../../core";
import { globalEvents } from "../../engine";
import { RelicCfg, type RelicRow } from "../../tables";
import { grown, type OwnedRelic, RelicsData } from "./RelicsData";

export const RELIC_TOTAL_COUNT = 28;
export const RELIC_TYPE_COUNT = 7;

export interface RelicRecord extends OwnedRelic {
	/** Percent that owning it adds to its attributes. */
	readonly propValue: string;
}

/** The relics that the player has found. */
@Singleton
export class RelicData extends RelicsData<RelicRecord> {
	static get Instance(): RelicData {
		return Singleton.get(RelicData);
	}

	constructor() {
		super({ key: "user-relic-data", levels: "relicDatas", equipped: "epuipedRelics" }, RELIC_TYPE_COUNT);
	}

	override createData(id: number, level = 1): RelicRecord {
		const { type, owned, ownedUP, maxLevel, effectValue, effectUp } = RelicCfg.Instance.get(id)!;
		// With owned 10, ownedUP 2 and level 3 this gives 10 + 2 * 2 = 14. Only at maxLevel is
		// RELIC_TIMES multiplied in, and effectValue never gets it.
		const propValue = grown(owned, ownedUP, level);
		return {
			id,
			level,
			type,
			propValue: level === maxLevel ? NumberPlus.mul(propValue, GameConst.RELIC_TIMES) : propValue,
			effectValue: grown(effectValue, effectUp, level),
		};
	}

	getRelicCount(): number {
		return this.owned.size;
	}

	/** Adds a find. */
	activeRelic(id: number): void {
		// Must come before the event, so that the reported count includes this find.
		this.own(id);
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.GetRelic, this.getRelicCount());
	}

	override lvup(id: number): void {
		super.lvup(id);
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.EnhanceRelic);
	}

	getAllEquipRelics(): number[] {
		return this.allWorn;
	}

	protected override rowOf(id: number): RelicRow | undefined {
		return RelicCfg.Instance.get(id);
	}

	protected override bonusesOf({ id, propValue }: RelicRecord): (readonly [PROP_TYPE, Amount])[] {
		return RelicCfg.Instance.get(id)!.props.map((prop) => [prop, propValue]);
	}
}
