import { entryOf, type Frozen, form, Kept, RANK_TYPE, Singleton, Tools, Utils } from "../../core";
import { RankAiNameCfg, RankBossCfg, RankCfg, RankLeagueCfg, type RankPlayer } from "../../tables";
import { neighbours } from "../neighbours";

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

const playerForm = form.enriched(
	form.packed({
		id: form.number(),
		enName: form.text(),
		cnName: form.text(),
		point: form.number(),
		refreshTimes: form.number(),
		lastRefreshStamp: form.number(),
	}),
	(player): RankPlayer => ({ ...player, engName: player.enName }),
);

/** The player is always among them. */
const playersForm = form.enriched(form.list(playerForm), (players) =>
	players.some(({ id }) => id === 0) ? players : [...players, RankAiNameCfg.Instance.createMyData()],
);

const slotForm = form.packed<RankSlot>({
	rank: form.number(),
	refreshTimes: form.number(),
	refreshTimeStamp: form.number(),
});

const recordForm = (id: number) =>
	form.packed<RankActRecord>({
		id: form.always(id),
		rankType: form.level(() => RANK_TYPE.ZunaShi),
		bossLevel: form.level(() => RankBossCfg.Instance.getMaxLevel(), 0),
		playersData: playersForm,
		buyTicketNum: form.number(),
		adsNum: form.number(),
		getRewardTimeStamp: form.number(),
		lastDayResetTimeStamp: form.number(),
		joinRankTimeStamp: form.number(),
		rankIndexData: form.byName(slotForm),
	});

/** The player's leagues: one record for each ranking. */
@Singleton
export class RankActData {
	private readonly records = new Kept(
		"user-rankact-data",
		form.byId(recordForm, (id) => RankCfg.Instance.get(id) !== undefined),
	);

	static get Instance(): RankActData {
		return Singleton.get(RankActData);
	}

	load(): void {
		this.records.load();
		if (!this.records.isStored) neighbours.ranking.firstOpenAddRankActTickets();
	}

	save(): void {
		this.records.save();
	}

	get(): ReadonlyMap<number, Frozen<RankActRecord>> {
		return this.records.value;
	}

	/** Makes sure that every ranking has its record. */
	createRanksData(): void {
		for (const id of Object.keys(RankCfg.Instance.getAll())) this.getData(Number(id));
	}

	getData(id: number): Frozen<RankActRecord> {
		return entryOf(this.records, Number(id), () => this.createData(Number(id)));
	}

	/** Answers what `edit` answers. */
	change<Result>(id: number, edit: (record: RankActRecord) => Result): Result {
		this.getData(id);
		return this.records.change((records) => edit(records.get(Number(id))!));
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
	createRankIndexDatas(id: number): Readonly<Record<number, RankSlot>> {
		return this.change(id, (record) => (record.rankIndexData = createSlots(id)));
	}

	getRankIndexData(id: number, place: number): Readonly<RankSlot> {
		const { rankIndexData } = this.getData(id);
		return rankIndexData[place] ?? this.change(id, (record) => (record.rankIndexData[place] = createSlot(place)));
	}

	/** Lets the rivals of all places score anew today. */
	reesetRankIndexDataTimes(id: number): void {
		this.change(id, ({ rankIndexData }) => {
			for (const slot of Object.values(rankIndexData)) slot.refreshTimes = 0;
		});
	}

	/** Begins a new period: other rivals, and the player without points. */
	resetData(id: number): void {
		const playersData = this.createRankAiPlayersData(rivalCount(id));
		const getRewardTimeStamp = neighbours.ranking.getLastRewardTime(id);
		this.change(id, (record) =>
			Object.assign(record, { playersData, getRewardTimeStamp, rankIndexData: createSlots(id) }),
		);
	}

	/** The ranking itself, from the first place down. */
	getRankPlayersData(id: number): readonly Readonly<RankPlayer>[] {
		return this.getData(id).playersData;
	}

	addBossLevel(id: number): void {
		this.change(id, (record) => {
			if (record.bossLevel < RankBossCfg.Instance.getMaxLevel()) record.bossLevel++;
		});
	}

	resetBossLevel(id: number): void {
		this.change(id, (record) => {
			record.bossLevel = firstBossLevel(record.rankType);
		});
	}

	addBuyTicketNum(id: number): void {
		this.change(id, (record) => record.buyTicketNum++);
	}

	addAdsNum(id: number): void {
		this.change(id, (record) => record.adsNum++);
	}

	/** Older saves don't know it. */
	getLastDayResetTimeStamp(id: number): number {
		const { lastDayResetTimeStamp, getRewardTimeStamp } = this.getData(id);
		return lastDayResetTimeStamp || getRewardTimeStamp;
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
