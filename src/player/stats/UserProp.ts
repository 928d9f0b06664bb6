import {
	ASSET_TYPE,
	assetItemChange,
	fact,
	form,
	GlobalEvent,
	Kept,
	NumberPlus,
	type PROP_TYPE,
	type QUEST_ACTIVE_ID,
	Singleton,
} from "../../core";
import { globalEvents, services } from "../../engine";
import { PropCfg } from "../../tables";
import { modifiers } from "../attributes/modifiers";
import { UserData } from "../wallet/UserData";
import { BASE_STATS, levelsFor, statCost, statValue } from "./statCurves";
import { COMMON_STATS, growthOf } from "./statGrowth";

export interface StatRecord {
	readonly level: number;
	/** The stat's own value, before any bonus. */
	readonly value: string;
	/** Coins to the next level. */
	readonly needCoins: string;
	/** Coins spent on it so far. */
	readonly totalCost: string;
}

type StoredStat = Pick<StatRecord, "level" | "totalCost">;

const storedStat = (type: PROP_TYPE) =>
	form.fields<StoredStat>({
		level: form.level(() => PropCfg.Instance.get(type)?.levelMax ?? 0),
		totalCost: form.amount(),
	});

/** The eight stats that the player buys with coins. */
@Singleton
export class UserProp {
	private readonly stats = new Map<PROP_TYPE, StatRecord>();
	private readonly kept = new Map(BASE_STATS.map((type) => [type, new Kept(`user_prop_${type}`, storedStat(type))]));

	static get Instance(): UserProp {
		return Singleton.get(UserProp);
	}

	load(): void {
		for (const type of BASE_STATS) {
			const { level, totalCost } = this.loadUserPorpLevel(type);
			this.setLevel(type, level, totalCost);
		}
	}

	/** Tells the quests how far each stat is. */
	init(): void {
		for (const [type, { level }] of this.stats) {
			globalEvents.emit(GlobalEvent.QuestCommit, this.getQuestActiveId(type), level);
		}
	}

	getData(type: PROP_TYPE): StatRecord | undefined {
		return fact(`stat ${type}`, () => this.stats.get(type));
	}

	lvupCoins(type: PROP_TYPE): string {
		return this.getData(type)?.needCoins ?? "0";
	}

	/** Whether the coins are there for the next level. */
	levelUpEnable(type: PROP_TYPE): boolean {
		const stat = this.getData(type);
		if (!stat) {
			services.log.error(`升级失败：未找到升级属性[${type}]的运行数据`);
			return false;
		}
		return NumberPlus.compare(UserData.Instance.coins, stat.needCoins);
	}

	/** The stat for which the player's coins would do most, if they are enough for any. */
	findBest(): PROP_TYPE | undefined {
		const open = COMMON_STATS.filter((stat) => this.levelUpEnable(stat) && !this.isMaxLevel(stat, this.levelOf(stat)));
		return open.toSorted((a, b) => this.growthFor(b) - this.growthFor(a))[0];
	}

	/** By what share the player would be stronger if he spent his coins on a stat. */
	growthFor(stat: PROP_TYPE): number {
		return growthOf((one) => this.levelOf(one), stat, this.countAffordable(stat));
	}

	/** How many levels of a stat the player's coins buy. */
	countAffordable(stat: PROP_TYPE): number {
		const level = this.levelOf(stat);
		const last = PropCfg.Instance.get(stat)?.levelMax || Number.POSITIVE_INFINITY;
		return Math.min(last - level, levelsFor(stat, level, UserData.Instance.coins));
	}

	/** Whether a level is the stat's last; some have none. */
	isMaxLevel(type: PROP_TYPE, level = 0): boolean {
		const { levelMax = 0 } = PropCfg.Instance.get(type) ?? {};
		return levelMax > 0 && level >= levelMax;
	}

	/** Buys up to so many levels, as far as the coins go. Answers what each of them cost. */
	levelUp(type: PROP_TYPE, levels = 1): string[] {
		const costs: string[] = [];
		while (costs.length < levels) {
			const { level, needCoins, totalCost } = this.stats.get(type)!;
			if (this.isMaxLevel(type, level) || !this.levelUpEnable(type)) break;
			const wallet = UserData.Instance;
			wallet.setItem(ASSET_TYPE.Coin, NumberPlus.sub(wallet.coins, needCoins));
			this.setLevel(type, level + 1, NumberPlus.add(totalCost, needCoins));
			costs.push(needCoins);
		}
		if (costs.length > 0) {
			const { level, totalCost } = this.stats.get(type)!;
			this.saveUserPropLevel(type, level, totalCost);
			globalEvents.emit(assetItemChange(ASSET_TYPE.Coin));
		}
		return costs;
	}

	saveUserPropLevel(type: PROP_TYPE, level: number, totalCost: string): void {
		this.kept.get(type)!.value = { level, totalCost };
	}

	loadUserPorpLevel(type: PROP_TYPE): StoredStat {
		return this.kept.get(type)!.value;
	}

	/** The quest that counts the levels of a stat. */
	getQuestActiveId(type: PROP_TYPE): QUEST_ACTIVE_ID {
		return type + 10;
	}

	/** "12|8|1|…" */
	getCurEquipString(): string {
		return [...this.stats.values()].map(({ level }) => level).join("|");
	}

	private levelOf(stat: PROP_TYPE): number {
		return this.stats.get(stat)?.level ?? 1;
	}

	private setLevel(type: PROP_TYPE, level: number, totalCost: string): void {
		const value = statValue(type, level);
		this.stats.set(type, { level, value, needCoins: statCost(type, level), totalCost });
		modifiers.touch(type);
	}
}
