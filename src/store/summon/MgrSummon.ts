import {
	ASSET_TYPE,
	form,
	GameConst,
	GlobalEvent,
	gameDayStart,
	Kept,
	Language,
	MgrBase,
	MgrUi,
	QUALITY_NAME,
	QUEST_ACTIVE_ID,
	SUMMON_TYPE,
	TimeUtil,
	Tools,
	UIPrefabs,
	Utils,
} from "../../core";
import { component, globalEvents, services } from "../../engine";
import { AdsManager } from "../../platform";
import { type AssetUseType, UserData } from "../../player";
import { SummonExtraCfg } from "../../tables";
import { draw, POOL_TYPES, type PoolType, poolOf, pools } from "./pools";

const { Skill, Partner, Weapon, Armor, Toy } = SUMMON_TYPE;

export interface SummonLevel {
	level: number;
	/** Draws on the way to the next level. */
	count: number;
	/** All draws ever. */
	total: number;
}

interface AdSummons {
	/** The time of the last one. */
	last: number | null;
	/** How many there were on the day of the last one, by the text of its start. */
	dayCnts: Readonly<Record<string, number>>;
	/** All of them ever. */
	total: number;
}

const levelForm = form.fields<SummonLevel>({
	level: form.level(form.noTop),
	count: form.number(),
	total: form.number(),
});
const adsForm = form.fields<AdSummons>({
	last: form.moment(),
	dayCnts: form.byName(form.number()),
	total: form.number(),
});

export interface SummonResult {
	readonly id: number;
	/** Whether it is the first of its kind. */
	readonly isNew: boolean;
}

/** A card out of a box. */
export interface BoxCard {
	readonly type: SUMMON_TYPE;
	readonly id: number;
}

/** What boxes hold, in equal parts. */
const BOX_TYPES = [Weapon, Armor, Partner, Skill];

/**
 * Draws cards and toys, for diamonds, tokens or videos, and out of boxes. Every draw counts towards the next summon level of
 * its pool, and higher levels draw better ones.
 */
@component("MgrSummon")
export class MgrSummon extends MgrBase {
	declare static Instance: MgrSummon;

	private readonly levels = new Kept("summon-levels", form.fields(forEachPool(() => levelForm)));
	private readonly ads = new Kept("summon-ad-datas", form.fields(forEachPool(() => adsForm)));
	/** The cards that were drawn last are on their way to the screen. */
	isShowing = false;
	/** Whether the summon's page has yet to bring its last pool into view. */
	areToysAwaited = false;

	/** How many draws each price buys. */
	get diamondSummonCount(): Readonly<Record<number, number>> {
		return { [GameConst.SUMMON_PRICE_NORMAL]: 11, [GameConst.SUMMON_PRICE_FULL]: 35 };
	}

	get toySummonCount(): Readonly<Record<number, number>> {
		return { [GameConst.SUMMON_TOY_PRICE_NORMAL]: 1, [GameConst.SUMMON_TOY_PRICE_FULL]: 10 };
	}

	get summonLvs(): Readonly<Record<PoolType, Readonly<SummonLevel>>> {
		return this.levels.value;
	}

	get summonAdDate(): Readonly<Record<PoolType, Readonly<AdSummons>>> {
		return this.ads.value;
	}

	override load(): void {
		this.levels.load();
		this.ads.load();
	}

	/** Who sends players to the toys may be ahead of the page that shows them. */
	override initLoadData(): void {
		const note = () => {
			this.areToysAwaited = true;
		};
		globalEvents.on(GlobalEvent.GuideScrollToSummonLast, note, this);
	}

	// Levels

	getLvData(type: SUMMON_TYPE): Readonly<SummonLevel> {
		return this.summonLvs[poolOf(type)];
	}

	/** The odds of each quality at the level of now. */
	getWight(type: SUMMON_TYPE): readonly number[] {
		return this.getSummonLevel(type, Math.min(this.getLvData(type).level, this.maxLevel(type)))!;
	}

	getSummonLevel(type: SUMMON_TYPE, level: number): readonly number[] | undefined {
		return pools[poolOf(type)].odds.get(level);
	}

	maxLevel(type: SUMMON_TYPE): number {
		return pools[poolOf(type)].odds.maxLevel();
	}

	/** The name of the quality at this place of the odds. */
	getQualityName(index: number): string {
		return Language.Instance.getLangByID(QUALITY_NAME[index + 1]);
	}

	/** Counts draws, and answers how many levels they raise: one at most, what is left over counts towards the next. */
	addExp(type: SUMMON_TYPE, draws: number): number {
		const steps = GameConst.SUMMON_LVUP_COUNTS;
		return this.levels.change((levels) => {
			const pool = levels[poolOf(type)];
			const step = steps[pool.level - 1];
			pool.total += draws;
			if (step !== undefined) pool.count += draws;
			const isRisen = step !== undefined && pool.count >= step;
			if (isRisen) {
				pool.level++;
				pool.count = pool.level <= steps.length ? pool.count - step : step; // the last level stays full
			}
			return Number(isRisen);
		});
	}

	// Summons

	/** What the smaller and the larger summon cost. */
	getPrices(type: SUMMON_TYPE): number[] {
		return Object.keys(type === Toy ? this.toySummonCount : this.diamondSummonCount).map(Number);
	}

	/** Undefined for a price that doesn't exist. */
	getSummonCount(type: SUMMON_TYPE, price: number): number | undefined {
		return (type === Toy ? this.toySummonCount : this.diamondSummonCount)[price];
	}

	/** Draws cards for diamonds. Null when the player can't pay. */
	DiamondSummon(type: SUMMON_TYPE, price: number): SummonResult[] | null {
		return this.paidSummon(type, price, ASSET_TYPE.Diamond);
	}

	/** Draws toys for tokens. Callers see to it that the bag has room. */
	ToyCoinSummon(type: SUMMON_TYPE, price: number): SummonResult[] | null {
		return this.paidSummon(type, price, ASSET_TYPE.ToyCoin);
	}

	/** Draws, grants and shows. Whether the level has risen is told when the player has seen what came. */
	summon(type: SUMMON_TYPE, draws: number): SummonResult[] {
		const results = this.doSummon(type, this.getWight(type), draws);
		const isRisen = this.addExp(type, draws) > 0;
		this.commitQuest(poolOf(type), draws);
		globalEvents.emit(GlobalEvent.QuestBatchCommit, QUEST_ACTIVE_ID.Summon, draws);
		globalEvents.emit(GlobalEvent.SummonSuccess, type);
		void this.show(type, results, () => tellExp(type, isRisen));
		return results;
	}

	/** Draws by these odds and grants, no more. */
	doSummon(type: SUMMON_TYPE, odds: readonly number[], draws: number): SummonResult[] {
		const { isOwned, grant } = pools[poolOf(type)];
		const ids = drawMany(draws, () => draw(type, odds));
		const results = ids.map((id) => ({ id, isNew: !isOwned(id) }));
		grant(ids);
		return results;
	}

	/** One draw with a promise, such as "at least Epic". */
	summonExtra(type: SUMMON_TYPE, extraId: number): number | undefined {
		return this.doSummon(type, SummonExtraCfg.Instance.get(extraId)!, 1)[0]?.id;
	}

	/** Opens a box: grants cards of any kind, and answers them for the caller to show. Everybody else hears in the next frame. */
	randomSummon(draws: number): BoxCard[] {
		const risen = new Set<SUMMON_TYPE>();
		const cards = drawMany(draws, () => {
			const type = BOX_TYPES[Utils.randomRange(0, BOX_TYPES.length)];
			const id = draw(type, this.getWight(type));
			if (this.addExp(type, 1) > 0) risen.add(type);
			return id === undefined ? undefined : { type, id };
		});
		for (const [id, copies] of copiesOf(cards)) UserData.Instance.addMemItem(id, copies);
		this.scheduleOnce(() => this.tellOfBox(cards, risen));
		return cards;
	}

	// Videos

	getAdData(type: SUMMON_TYPE): Readonly<AdSummons> {
		return this.summonAdDate[poolOf(type)];
	}

	/** How many draws the next video pays for: one more with each that was watched. */
	calcAdSummonCnt(type: SUMMON_TYPE): number {
		if (type === Toy) return 1;
		return Math.min(GameConst.SUMMON_AD_LIMIT, GameConst.SUMMON_AD_INITIAL + this.getAdData(type).total);
	}

	/** How many summons for videos are left today. */
	getAdCount(type: SUMMON_TYPE): number {
		return GameConst.SUMMON_AD_DAILY_COUNT - (this.getAdData(type).dayCnts[today()] ?? 0);
	}

	/** Seconds until the next one; 0 or less when the wait is over. */
	getAdCd(type: SUMMON_TYPE): number {
		const { last } = this.getAdData(type);
		if (last === null || last < gameDayStart()) return 0;
		return 60 * GameConst.SUMMON_AD_INTERVAL - Math.floor((Tools.GetNowTime() - last) / 1000);
	}

	/** Draws for a video. False when it is too early for one, or when it wasn't seen to its end. */
	async adSummon(type: PoolType): Promise<SummonResult[] | false> {
		if (this.getAdCount(type) <= 0 || this.getAdCd(type) > 0) return false;
		const { video } = pools[type];
		let results: SummonResult[] | false = false;
		await AdsManager.getInstance().showRewardedVideo({
			AdsType: video,
			OpenUi: video,
			onSucceed: () => {
				const draws = this.calcAdSummonCnt(type);
				this.countAd(type);
				results = this.summon(type, draws);
			},
		});
		return results;
	}

	private countAd(type: PoolType): void {
		const { total, dayCnts } = this.getAdData(type);
		const next = { last: Tools.GetNowTime(), dayCnts: { [today()]: (dayCnts[today()] ?? 0) + 1 }, total: total + 1 };
		this.ads.change((ads) => Object.assign(ads[type], next));
	}

	private paidSummon(type: SUMMON_TYPE, price: number, currency: ASSET_TYPE): SummonResult[] | null {
		const draws = this.getSummonCount(type, price);
		if (!draws) {
			services.log.error("summon price error:", price);
			return null;
		}
		const isPaid = UserData.Instance.subItem(currency, price, { type: SUMMON_TYPE[type] as AssetUseType });
		return isPaid ? this.summon(type, draws) : null;
	}

	/** Calls back when the player has closed the view. */
	private async show(type: SUMMON_TYPE, results: readonly SummonResult[], done: () => void): Promise<void> {
		this.isShowing = true;
		const view = await MgrUi.Instance.openViewAsync(UIPrefabs.SummonResult, { data: { type, results } });
		this.isShowing = false;
		if (view) view.once("removed", done, this);
		else done();
	}

	private commitQuest(pool: PoolType, draws: number): void {
		const { activity } = pools[pool];
		if (activity && draws > 0) {
			globalEvents.emit(GlobalEvent.QuestBatchCommit, activity, draws, this.getLvData(pool).total);
		}
	}

	private tellOfBox(cards: readonly BoxCard[], risen: ReadonlySet<SUMMON_TYPE>): void {
		for (const type of [Skill, Partner, Weapon, Armor, Toy]) tellExp(type, risen.has(type));
		for (const pool of [SUMMON_TYPE.Gear, Skill, Partner] as const) {
			this.commitQuest(pool, cards.filter(({ type }) => poolOf(type) === pool).length);
		}
		for (const { type } of cards) globalEvents.emit(GlobalEvent.SummonSuccess, type);
		globalEvents.emit(GlobalEvent.QuestBatchCommit, QUEST_ACTIVE_ID.Summon, cards.length);
	}
}

function tellExp(type: SUMMON_TYPE, isRisen: boolean): void {
	globalEvents.emit(isRisen ? GlobalEvent.SummonLevelChange : GlobalEvent.SummonExpChange, type);
}

/** The day that limits count by, as saves hold it. */
function today(): string {
	return TimeUtil.toIso(gameDayStart());
}

function forEachPool<T>(make: (pool: PoolType) => T): Record<PoolType, T> {
	return Object.fromEntries(POOL_TYPES.map((pool) => [pool, make(pool)])) as Record<PoolType, T>;
}

/** What can't be drawn is left out. */
function drawMany<T>(draws: number, drawOne: () => T | undefined): NonNullable<T>[] {
	return Array.from({ length: draws }, drawOne).filter((drawn) => drawn != null);
}

/** How often each card came, by rising ids. */
function copiesOf(cards: readonly BoxCard[]): [id: number, copies: number][] {
	const copies: Record<number, number> = {};
	for (const { id } of cards) copies[id] = (copies[id] ?? 0) + 1;
	return Object.entries(copies).map(([id, count]) => [Number(id), count]);
}
