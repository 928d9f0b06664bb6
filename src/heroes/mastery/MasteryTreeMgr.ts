import { type ASSET_TYPE, form, GameConst, GlobalEvent, Kept, Language, MgrBase } from "../../core";
import { type EventName, globalEvents } from "../../engine";
import { AssetUseType, BonusSums, UserData } from "../../player";
import type { MasteryRow, MasteryTree } from "../../tables";
import { Toast } from "../../ui";

const { Mastery } = AssetUseType;
const ROOT = 1;

export enum MASTERY_STATUS {
	/** Nodes below it are not complete yet. */
	Close = 0,
	Open = 1,
	/** Complete: it has opened what builds on it. */
	Max = 2,
}

/** A node that was opened at some time. */
export interface MasteryNode {
	readonly id: number;
	level: number;
	status: MASTERY_STATUS;
}

/** Also levels that an update has taken away stay: they have cost points, which a reset gives back. */
const nodeForm = (id: number) =>
	form.enriched(
		form.fields({ level: form.level(form.noTop, 0), status: form.number() }),
		(node): MasteryNode => ({ ...node, id }),
	);

/** What tells one tree from the other. */
export interface MasteryKind<Row extends MasteryRow> {
	readonly rows: MasteryTree<Row>;
	readonly saveKey: string;
	/** The points that it costs. */
	readonly currency: ASSET_TYPE;
	readonly levelChanged: EventName<[masteryId: number]>;
	/** What a node adds to the k-th of its attributes at a level above 0. */
	bonusOf(row: Row, k: number, level: number): string;
	tellShort(): void;
}

/**
 * A tree of nodes that the player buys level by level. Complete nodes open those above them, every level strengthens the
 * player. For a few diamonds all points above the last knot come back.
 */
export abstract class MasteryTreeMgr<Row extends MasteryRow> extends MgrBase {
	protected abstract readonly kind: MasteryKind<Row>;
	private kept!: Kept<Map<number, MasteryNode>>;
	/** The highest knot that was opened: resets leave it, and all that is not above it, alone. */
	protected minResetLayerId = ROOT;
	private readonly bonuses = new BonusSums();

	override load(): void {
		const treeForm = form.byId(nodeForm, (id) => this.rowOf(id) !== undefined);
		this.kept = new Kept(this.kind.saveKey, { ...treeForm, first: () => new Map([[ROOT, opened(ROOT)]]) });
		this.kept.load();
		if (this.datas.size === 0) this.open(ROOT); // the game has other nodes by now
		this.followTable();
		this.minResetLayerId = ROOT;
		for (const { id } of this.known) if (this.isKnotFrom(id, this.floorLayer)) this.minResetLayerId = id;
	}

	override initLoadData(): void {
		this.reCalcProp();
	}

	/** Nothing for a node that was never open. */
	getData(id: number): Readonly<MasteryNode> | undefined {
		return this.datas.get(id);
	}

	getAllDatas(): ReadonlyMap<number, Readonly<MasteryNode>> {
		return this.datas;
	}

	/** The nodes that the player could raise with the points at hand. */
	getAffordable(): number[] {
		const points = this.points;
		const open = [...this.datas.values()].filter(({ status }) => status === MASTERY_STATUS.Open);
		return open.map(({ id }) => id).filter((id) => this.rowOf(id)!.costSp <= points);
	}

	/** Buys a level of an open node. Answers whether it did. */
	lvup(id: number): boolean {
		const node = this.datas.get(id);
		if (node?.status !== MASTERY_STATUS.Open) return false;
		if (!UserData.Instance.subItem(this.kind.currency, this.rowOf(id)!.costSp, { type: Mastery })) {
			this.kind.tellShort();
			return false;
		}
		this.doUp(node);
		globalEvents.emit(this.kind.levelChanged, id);
		return true;
	}

	/** Whether there is anything above the last knot to take back. */
	getResetEnable(): boolean {
		if (this.datas.get(this.minResetLayerId)?.status !== MASTERY_STATUS.Max) return false;
		return this.aboveFloor().some(({ level }) => level > 0);
	}

	/** Gives the points above the last knot back, for diamonds. */
	reset(): void {
		if (!this.getResetEnable()) return;
		if (!UserData.Instance.decDiams(GameConst.MASTERY_RESET_PRICE, { type: Mastery })) {
			Toast.tip(Language.Instance.getLangByID("Not enough Gem!"));
			return;
		}
		const { Open, Close } = MASTERY_STATUS;
		const nodes = this.aboveFloor();
		const points = nodes.reduce((sum, { id, level }) => sum + level * this.rowOf(id)!.costSp, 0);
		const next = this.kind.rows.getUnlockIds(this.minResetLayerId) ?? [];
		for (const node of nodes) Object.assign(node, { level: 0, status: next.includes(node.id) ? Open : Close });
		this.reCalcProp();
		this.saveData();
		UserData.Instance.addItem(this.kind.currency, points);
		for (const { id } of nodes) globalEvents.emit(this.kind.levelChanged, id);
	}

	protected rowOf(id: number): Row | undefined {
		return this.kind.rows.get(id);
	}

	private get known(): MasteryNode[] {
		return [...this.datas.values()].filter(({ id }) => this.rowOf(id));
	}

	/** An update may have given nodes more levels, or fewer, and have put others behind them. */
	private followTable(): void {
		const { Open, Max } = MASTERY_STATUS;
		for (const node of this.known) {
			if (this.isComplete(node)) node.status = Max;
			else if (node.status === Max) node.status = Open;
		}
		for (const { id, status } of this.known) if (status === Max) this.unlock(id);
	}

	private isComplete({ id, level }: MasteryNode): boolean {
		const { maxLevel } = this.rowOf(id)!;
		return maxLevel > 0 && level >= maxLevel;
	}

	private get points(): number {
		return Math.trunc(Number(UserData.Instance.getItem(this.kind.currency)));
	}

	private get floorLayer(): number {
		return this.rowOf(this.minResetLayerId)?.layer ?? 1;
	}

	private doUp(node: MasteryNode): void {
		node.level++;
		this.reCalcProp();
		if (this.isComplete(node)) {
			node.status = MASTERY_STATUS.Max;
			this.unlock(node.id);
		}
		this.saveData();
	}

	/** Opens what has waited for this node alone. */
	private unlock(id: number): void {
		const { floorLayer } = this;
		for (const next of this.kind.rows.getUnlockIds(id) ?? []) {
			const { pre } = this.rowOf(next)!;
			const isOpen = (this.datas.get(next)?.status ?? MASTERY_STATUS.Close) !== MASTERY_STATUS.Close;
			if (isOpen || pre.some((before) => this.datas.get(before)?.status !== MASTERY_STATUS.Max)) continue;
			this.open(next);
			if (this.isKnotFrom(next, floorLayer + 1)) this.minResetLayerId = next;
			globalEvents.emit(GlobalEvent.MasteryUnlock, next);
		}
	}

	private isKnotFrom(id: number, layer: number): boolean {
		const row = this.rowOf(id)!;
		return !!row.resetLv && row.layer >= layer;
	}

	private aboveFloor(): MasteryNode[] {
		const { floorLayer } = this;
		return [...this.datas.values()].filter(({ id }) => this.rowOf(id)!.layer > floorLayer);
	}

	private reCalcProp(): void {
		const bought = [...this.datas.values()].filter(({ level }) => level > 0);
		this.bonuses.set(
			bought.flatMap(({ id, level }) => {
				const row = this.rowOf(id)!;
				return row.propType.map((prop, k) => [prop, this.kind.bonusOf(row, k, level)] as const);
			}),
		);
		this.bonuses.active();
	}

	/** Whoever changes a node saves. */
	private get datas(): ReadonlyMap<number, MasteryNode> {
		return this.kept.current;
	}

	private open(id: number): void {
		this.kept.change((nodes) => nodes.set(id, opened(id)));
	}

	private saveData(): void {
		this.kept.save();
	}
}

function opened(id: number): MasteryNode {
	return { id, level: 0, status: MASTERY_STATUS.Open };
}
