import { LocalStorage, RANK_TYPE, Singleton, Tools, Utils } from "../../core";
import { RankAiNameCfg, RankBossCfg, RankCfg, RankLeagueCfg, type RankPlayer } from "../../tables";
import { neighbours } from "../neighbours";

const SAVE_KEY = "user-rankact-data";

/** How often the rival at a place has scored today. */
export interface RankSlot {
	readonly rank: number;
	refreshTimes: number;
	/** By the game's clock, like all times here, in milliseconds. */
	refreshTimeStamp: number;
}

export interface RankActRecord {
	readonly id: number;
	/** The league. */
	rankType: RANK_TYPE;
	bossLevel: number;
	/** From the first place down. */
	playersData: RankPlayer[];
	/** Tickets bought today; each makes the next one dearer. */
	buyTicketNum: number;
	adsNum: number;
	/** The beginning of the period whose reward was taken last. */
	getRewardTimeStamp: number;
	lastDayResetTimeStamp: number;
	joinRankTimeStamp: number;
	/** By place, from 0. */
	rankIndexData: Record<number, RankSlot>;
}

type StoredPlayer = readonly [
	id: number,
	enName: string,
	cnName: string,
	point: number,
	refreshTimes: number,
	lastRefreshStamp: number,
];
type StoredSlot = readonly [rank: number, refreshTimes: number, refreshTimeStamp: number];
type StoredRecord = readonly [
	id: number,
	rankType: RANK_TYPE,
	bossLevel: number,
	playersData: readonly StoredPlayer[],
	buyTicketNum: number,
	adsNum: number,
	getRewardTimeStamp: number,
	lastDayResetTimeStamp: number,
	joinRankTimeStamp: number,
	rankIndexData: Readonly<Record<string, StoredSlot>>,
];

/** The player's leagues: one record for each ranking. */
@Singleton
export class RankActData {
	private records = new Map<number, RankActRecord>();

	static get Instance(): RankActData {
		return Singleton.get(RankActData);
	}

	load(): void {
		// An older form held the records as they are.
		const stored = LocalStorage.getItem<Record<string, StoredRecord | RankActRecord>>(SAVE_KEY);
		if (!stored) neighbours.ranking.firstOpenAddRankActTickets();
		const records = Object.values(stored ?? {}).map((record) => ("id" in record ? record : readRecord(record)));
		const known = records.filter(({ id }) => RankCfg.Instance.get(id));
		this.records = new Map(known.map((record) => [record.id, record]));
	}

	save(): void {
		const records = [...this.records.values()].map((record) => [record.id, storedRecord(record)]);
		LocalStorage.setItem(SAVE_KEY, Object.fromEntries(records));
	}

	get(): ReadonlyMap<number, RankActRecord> {
		return this.records;
	}

	/** Makes sure that every ranking has its record. */
	createRanksData(): void {
		for (const id of Object.keys(RankCfg.Instance.getAll())) this.getData(Number(id));
	}

	getData(id: number): RankActRecord {
		let record = this.records.get(Number(id));
		if (!record) {
			record = this.createData(Number(id));
			this.records.set(record.id, record);
			this.save();
		}
		return record;
	}

	createData(id: number): RankActRecord {
		const periodStart = neighbours.ranking.getLastRewardTime(id);
		return {
			id,
			rankType: RANK_TYPE.HeiTie,
			bossLevel: firstBossLevel(RANK_TYPE.HeiTie),
			playersData: this.createRankAiPlayersData(rivalCount(id)),
			buyTicketNum: 0,
			adsNum: 0,
			getRewardTimeStamp: periodStart,
			lastDayResetTimeStamp: periodStart,
			joinRankTimeStamp: Tools.GetNowTime(),
			rankIndexData: createSlots(id),
		};
	}

	/** So many different rivals and the player, by their points. */
	createRankAiPlayersData(count: number): RankPlayer[] {
		const names = RankAiNameCfg.Instance;
		const ids = Object.keys(names.getAll()).map(Number);
		const rivals = Array.from({ length: Math.min(count, ids.length) }, () => {
			const [id] = ids.splice(Utils.randomRange(0, ids.length - 1), 1);
			return names.createAiData(id);
		});
		return [...rivals, names.createMyData()].sort((a, b) => b.point - a.point);
	}

	createRankIndexData(place: number): RankSlot {
		return createSlot(place);
	}

	/** Gives every rival's place a new day. */
	createRankIndexDatas(id: number): Record<number, RankSlot> {
		const slots = createSlots(id);
		const record = this.records.get(id);
		if (record) {
			record.rankIndexData = slots;
			this.save();
		}
		return slots;
	}

	getRankIndexData(id: number, place: number): RankSlot {
		const record = this.getData(id);
		record.rankIndexData ??= {};
		if (!record.rankIndexData[place]) {
			record.rankIndexData[place] = createSlot(place);
			this.save();
		}
		return record.rankIndexData[place];
	}

	/** Begins a new period: other rivals, and the player without points. */
	resetData(id: number): void {
		const record = this.getData(id);
		record.playersData = this.createRankAiPlayersData(rivalCount(id));
		record.getRewardTimeStamp = neighbours.ranking.getLastRewardTime(id);
		record.rankIndexData = createSlots(id);
		this.save();
	}

	/** The ranking itself: who changes a player's points in it calls `save`. */
	getRankPlayersData(id: number): RankPlayer[] {
		return this.getData(id).playersData;
	}

	addBossLevel(id: number): void {
		const record = this.getData(id);
		if (record.bossLevel < RankBossCfg.Instance.getMaxLevel()) record.bossLevel++;
		this.save();
	}

	resetBossLevel(id: number): void {
		const record = this.getData(id);
		record.bossLevel = firstBossLevel(record.rankType);
		this.save();
	}

	addBuyTicketNum(id: number): void {
		this.getData(id).buyTicketNum++;
		this.save();
	}

	addAdsNum(id: number): void {
		this.getData(id).adsNum++;
		this.save();
	}

	/** Older saves don't know it. */
	getLastDayResetTimeStamp(id: number): number {
		const record = this.getData(id);
		record.lastDayResetTimeStamp ||= record.getRewardTimeStamp;
		return record.lastDayResetTimeStamp;
	}
}

function rivalCount(id: number): number {
	return RankCfg.Instance.get(id)!.rankPlayerNum - 1;
}

function firstBossLevel(league: RANK_TYPE): number {
	return RankLeagueCfg.Instance.get(league)!.bossRealLevel;
}

function createSlot(rank: number): RankSlot {
	return { rank, refreshTimes: 0, refreshTimeStamp: Tools.GetNowTime() };
}

function createSlots(id: number): Record<number, RankSlot> {
	return { ...Array.from({ length: rivalCount(id) }, (_, place) => createSlot(place)) };
}

function storedRecord(record: RankActRecord): StoredRecord {
	const players = record.playersData.map(
		({ id, enName, cnName, point, refreshTimes, lastRefreshStamp }): StoredPlayer => [
			...([id, enName, cnName] as const),
			...([point, refreshTimes, lastRefreshStamp] as const),
		],
	);
	const slots = Object.entries(record.rankIndexData ?? {}).map(([place, slot]) => [
		place,
		[slot.rank, slot.refreshTimes, slot.refreshTimeStamp],
	]);
	return [
		record.id,
		record.rankType,
		record.bossLevel,
		players,
		record.buyTicketNum,
		record.adsNum,
		record.getRewardTimeStamp,
		record.lastDayResetTimeStamp,
		record.joinRankTimeStamp,
		Object.fromEntries(slots),
	];
}

function readRecord(stored: StoredRecord): RankActRecord {
	const [id, rankType, bossLevel, players, buyTicketNum, adsNum, getRewardTimeStamp, ...rest] = stored;
	const [lastDayResetTimeStamp, joinRankTimeStamp, slots] = rest;
	return {
		id,
		rankType,
		bossLevel,
		playersData: players.map(([playerId, enName, cnName, point, refreshTimes, lastRefreshStamp]) => ({
			...{ id: playerId, enName, cnName, engName: enName },
			...{ point, refreshTimes, lastRefreshStamp },
		})),
		buyTicketNum,
		adsNum,
		getRewardTimeStamp,
		lastDayResetTimeStamp,
		joinRankTimeStamp,
		rankIndexData: Object.fromEntries(
			Object.entries(slots).map(([place, [rank, refreshTimes, refreshTimeStamp]]) => [
				place,
				{ rank, refreshTimes, refreshTimeStamp },
			]),
		),
	};
}
