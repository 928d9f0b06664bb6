import {
	AudioPlayer,
	form,
	GameConst,
	type GEAR_TYPE,
	GlobalEvent,
	Kept,
	type LevelChange,
	type Merge,
	MgrBase,
	NumberPlus,
	type QUEST_ACTIVE_ID,
} from "../core";
import { type EventName, globalEvents, services } from "../engine";
import type { CardLevelRow } from "../tables";
import type { Card, CardProgress, CatalogueEntry, Grant } from "./card";

/** What every card table says of a card. */
interface CardRow {
	readonly quality: number;
	readonly type?: number;
	/** The card that merging yields; none below 1. */
	readonly next?: number;
}

/** What a change of many cards leads to. Each kind has an order of its own, which its listeners see. */
type Step = "bonuses" | "level-ups" | "owned" | "save";

/** What tells one kind of cards from the others. */
export interface CardKind {
	readonly saveKey: string;
	readonly rows: { get(id: number): CardRow | undefined };
	readonly levels: {
		get(quality: number, level: number): CardLevelRow | undefined;
		getMaxLevel(quality: number): number;
	};
	/** The constant that says how many copies merge into one. */
	readonly mergeCount: "GEARMAXLEVEL_NUM" | "PARTNERMAXLEVEL_NUM" | "SKILLMAXLEVEL_NUM";
	/** What raising one does for quests. */
	readonly activity: QUEST_ACTIVE_ID;
	readonly events: {
		readonly levelUp: EventName<[change: LevelChange]>;
		readonly merge: EventName<[merge: Merge]>;
		readonly owned: EventName<[]>;
		/** Several at once; gear says its type first. */
		readonly levelUpAll: EventName;
		readonly mergeAll: EventName;
	};
	readonly afterGrants: readonly Step[];
	/** Only when merges have brought new cards; the save follows in any case. */
	readonly afterMerges: readonly Step[];
}

/** Cards that come in copies. Copies raise their card level by level; at the last level they merge into the next card. */
export abstract class MgrCards extends MgrBase {
	protected abstract readonly kind: CardKind;
	private kept!: Kept<Map<number, Card>>;

	override load(): void {
		this.kept = new Kept(
			this.kind.saveKey,
			form.byId(
				(id) => this.formOf(id),
				(id) => this.rowOf(id) !== undefined,
			),
		);
		this.kept.load();
	}

	/** Nothing for a card that isn't owned. */
	getData(id: number): Readonly<Card> | undefined {
		return this.owned.get(id);
	}

	getAllData(): Readonly<Record<number, Readonly<Card>>> {
		return Object.fromEntries(this.owned);
	}

	/** How many different cards the player has. */
	getOwnedCount(): number {
		return this.owned.size;
	}

	/** Whether the player has any card of the same quality, and of the same type where there are types. */
	isUnLockQuality(id: number): boolean {
		const row = this.rowOf(id);
		return this.cards().some((card) => {
			const { quality, type } = this.rowOf(card.id)!;
			return quality === row?.quality && type === row.type;
		});
	}

	/** What this kind of cards tells the game. */
	get events(): CardKind["events"] {
		return this.kind.events;
	}

	// Raising

	/** How far a card has come. One that isn't owned stands at the first level. */
	getProgress(id: number): CardProgress {
		const { level = 1, count = 0 } = this.owned.get(id) ?? {};
		const isMax = level >= this.kind.levels.getMaxLevel(this.rowOf(id)!.quality);
		return {
			level,
			count,
			isMax,
			needed: isMax ? GameConst[this.kind.mergeCount] : this.getLvupMaxCnt(id, level),
			canGrow: this.lvupEnable(id) || this.transNextEnable(id),
		};
	}

	/** Copies that a card takes from this level to the next: 0 at the last, −1 for a level that doesn't exist. */
	getLvupMaxCnt(id: number, level: number): number {
		return this.levelOf(id, level)?.cost ?? -1;
	}

	lvupEnable(id: number): boolean {
		const card = this.owned.get(id);
		return card !== undefined && this.canRise(card);
	}

	/** Of gear, for the cards of one type. */
	lvupAllEnable(type?: GEAR_TYPE): boolean {
		return this.cards(type).some((card) => this.canRise(card));
	}

	/** Raises a card as far as its copies go. False if it isn't owned; callers ask `lvupEnable` first. */
	lvup(id: number): LevelChange | false {
		const card = this.owned.get(id);
		if (!card) return false;
		const change = this.raise(card);
		this.refreshBonuses([card]);
		this.save();
		playLevelUp();
		globalEvents.emit(GlobalEvent.QuestCommit, this.kind.activity);
		globalEvents.emit(this.kind.events.levelUp, change);
		return change;
	}

	/** Raises every card as far as its copies go, and answers those that rose. */
	lvupAll(type?: GEAR_TYPE): LevelChange[] {
		const risen = this.cards(type).filter((card) => this.canRise(card));
		if (risen.length === 0) return [];
		const changes = risen.map((card) => this.raise(card));
		this.refreshBonuses(risen);
		this.save();
		playLevelUp();
		globalEvents.emit(GlobalEvent.QuestBatchCommit, this.kind.activity, changes.length);
		this.tellOfAll(this.kind.events.levelUpAll, changes, type);
		return changes;
	}

	// Merging

	transNextEnable(id: number): boolean {
		const card = this.owned.get(id);
		return card !== undefined && this.canMerge(card);
	}

	/** Whether copies take a card no further. */
	isFinished(id: number): boolean {
		const { next = -1 } = this.rowOf(id)!;
		return next <= 0 && this.getProgress(id).isMax;
	}

	/** Of gear, for the cards of one type. */
	transNextAllEnable(type?: GEAR_TYPE): boolean {
		return this.cards(type).some((card) => this.canMerge(card));
	}

	/** Merges the spare copies of a card. False if it isn't owned; callers ask `transNextEnable` first. */
	transNext(id: number): Merge | false {
		const card = this.owned.get(id);
		if (!card) return false;
		const merge = this.merge(card);
		if (merge.count > 0) this.grant(merge.id, merge.count);
		globalEvents.emit(this.kind.events.merge, merge);
		return merge;
	}

	/** Merges all that can merge. What it yields merges on if its turn is still to come. */
	transNextAll(type?: GEAR_TYPE): Merge[] {
		const merges: Merge[] = [];
		const newcomers: Card[] = [];
		for (const card of this.cards(type)) {
			if (!this.canMerge(card)) continue;
			const merge = this.merge(card);
			merges.push(merge);
			newcomers.push(...this.take(merge.id, merge.count));
		}
		if (merges.length === 0) return merges;
		if (newcomers.length > 0) this.follow(this.kind.afterMerges, newcomers);
		this.save();
		this.tellOfAll(this.kind.events.mergeAll, merges, type);
		return merges;
	}

	// Bonuses

	/** Percent that owning a card at this level gives. */
	calcOwnedProp(id: number, level: number): string {
		return String(this.levelOf(id, level)?.owned ?? 0);
	}

	/** Works out the bonuses anew that these cards have a part in. */
	protected abstract refreshBonuses(cards: readonly Card[]): void;

	/** What owning these cards gives. */
	protected sumOwned(cards: readonly Card[]): string {
		return cards.reduce((sum, { id, level }) => NumberPlus.add(sum, this.calcOwnedProp(id, level)), "0");
	}

	/** The cards as they would be if all rose as far as their copies go. */
	protected grownCards(type?: GEAR_TYPE): Card[] {
		return this.cards(type).map((card) => {
			const grown = { ...card };
			this.raise(grown);
			return grown;
		});
	}

	/** The id of the card with the highest value; of equal ones the last, of none null. */
	protected strongest(cards: readonly Card[], worthOf: (id: number, level: number) => string): number | null {
		let best: { id: number; value: string } | null = null;
		for (const { id, level } of cards) {
			const value = worthOf(id, level);
			if (!best || NumberPlus.compare(value, best.value)) best = { id, value };
		}
		return best?.id ?? null;
	}

	// Owning

	/** The owned cards by rising ids, of gear those of one type. */
	protected cards(_type?: GEAR_TYPE): Card[] {
		return [...this.owned.values()].sort((a, b) => a.id - b.id);
	}

	protected catalogue<Row extends { readonly id: number }>(rows: readonly Row[]): CatalogueEntry<Row>[] {
		return rows.map((cfg) => ({ cfg, data: this.owned.get(cfg.id) }));
	}

	protected grant(id: number, count: number): void {
		const newcomers = this.take(id, count);
		if (newcomers.length > 0) {
			this.refreshBonuses(newcomers);
			globalEvents.emit(this.kind.events.levelUp, arrivalOf(id));
		}
		this.save();
		globalEvents.emit(this.kind.events.owned);
	}

	protected grantAll(grants: readonly Grant[]): void {
		const newcomers = grants.flatMap((grant) =>
			typeof grant === "number" ? this.take(grant, 1) : this.take(grant.id, grant.count || 1),
		);
		this.follow(this.kind.afterGrants, newcomers);
	}

	protected createCard(id: number, level: number, count: number, total: number): Card {
		return { id, level, count, total };
	}

	protected storedForm({ level, count, total }: Card): number[] {
		return [level, count, total];
	}

	protected tellOfAll(event: EventName, changes: readonly unknown[], _type?: GEAR_TYPE): void {
		globalEvents.emit(event, changes);
	}

	/** Gear has its type before the rest. */
	private formOf(id: number): form.Form<Card> {
		const highest = () => this.kind.levels.getMaxLevel(this.rowOf(id)!.quality);
		const copies = form.packed({ level: form.level(highest), count: form.number(), total: form.number() });
		return {
			first: () => this.createCard(id, 1, 0, 0),
			read: (stored) => {
				const { level, count, total } = copies.read(Array.isArray(stored) ? stored.slice(-3) : stored);
				return this.createCard(id, level, count, total);
			},
			write: (card) => this.storedForm(card),
		};
	}

	private get owned(): ReadonlyMap<number, Card> {
		return this.kept.current;
	}

	private save(): void {
		this.kept.save();
	}

	private rowOf(id: number): CardRow | undefined {
		return this.kind.rows.get(id);
	}

	private levelOf(id: number, level: number): CardLevelRow | undefined {
		return this.kind.levels.get(this.rowOf(id)?.quality ?? 0, level);
	}

	private isAtLastLevel({ id, level }: Card): boolean {
		return level >= this.kind.levels.getMaxLevel(this.rowOf(id)!.quality);
	}

	private canRise(card: Card): boolean {
		const cost = this.getLvupMaxCnt(card.id, card.level);
		return !this.isAtLastLevel(card) && cost > 0 && card.count >= cost;
	}

	private raise(card: Card): LevelChange {
		const prev = card.level;
		while (this.canRise(card)) {
			card.count -= this.getLvupMaxCnt(card.id, card.level);
			card.level++;
		}
		return { id: card.id, prev, curr: card.level };
	}

	private canMerge(card: Card): boolean {
		const { next = -1 } = this.rowOf(card.id)!;
		return this.isAtLastLevel(card) && next > 0 && card.count >= GameConst[this.kind.mergeCount];
	}

	/** Takes the copies out of a card that has a next one. */
	private merge(card: Card): Merge {
		const { next = -1 } = this.rowOf(card.id)!;
		const price = GameConst[this.kind.mergeCount];
		const count = next > 0 ? Math.floor(card.count / price) : 0;
		card.count -= count * price;
		return { id: next, prev: card.id, count };
	}

	/** Adds copies, and answers the card if it is new. */
	private take(id: number, count: number): Card[] {
		const card = this.owned.get(id);
		if (card) {
			card.count += count;
			card.total += count;
			return [];
		}
		if (!this.rowOf(id)) {
			services.log.error(`There is no card ${id}`);
			return [];
		}
		const newcomer = this.createCard(id, 1, count, count);
		this.kept.change((cards) => cards.set(id, newcomer));
		return [newcomer];
	}

	private follow(steps: readonly Step[], newcomers: readonly Card[]): void {
		for (const step of steps) {
			if (step === "save") this.save();
			else if (step === "owned") globalEvents.emit(this.kind.events.owned);
			else if (newcomers.length === 0) continue;
			else if (step === "bonuses") this.refreshBonuses(newcomers);
			else
				this.tellOfAll(
					this.kind.events.levelUpAll,
					newcomers.map(({ id }) => arrivalOf(id)),
				);
		}
	}
}

function arrivalOf(id: number): LevelChange {
	return { id, prev: 0, curr: 1 };
}

function playLevelUp(): void {
	void AudioPlayer.Instance.playEffect("Audios/levelup_gear");
}
