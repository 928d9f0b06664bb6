import { component, globalEvents, loop } from "../../engine";
import { GlobalEvent } from "../const";
import { MgrBase } from "../managers/MgrBase";
import { RED_DOT } from "./RED_DOT";
import { RedDotCfg, type RedDotEntry } from "./RedDotCfg";
import { type RedDotCount, RedDotNode } from "./RedDotNode";

/** Seconds for which a count may hold though it is over. */
const LOOK_AGAIN = 10;

/** How badges count, by the names in `RedDotCfg`. Each feature adds its own; until then its badges count 0. */
export const redDotCounts: Record<string, RedDotCount | undefined> = {};

/** What a badge counts, by the name of its count. */
export function badgeCount(name: string, parameter?: unknown): number {
	return Number(redDotCounts[name]?.(parameter) ?? 0);
}

/** Knows the count of every badge, and tells the badges when to look again. */
@component("MgrRed")
export class MgrRed extends MgrBase {
	declare static Instance: MgrRed;

	nodeRoot = new RedDotNode(RED_DOT.RedRoot);
	nodes = new Map<RED_DOT, RedDotNode>();
	/** Badges whose events came in this frame. */
	private readonly unsettled = new Set<RED_DOT>();

	override load(): void {
		this.nodes = this.createNodes(RedDotCfg);
	}

	override initLoadData(): void {
		this.registerEvents();
		this.startTimer(() => this.lookAgain(), LOOK_AGAIN);
	}

	override onDestroy(): void {
		super.onDestroy();
		this.removeEvents();
		this.nodes.clear();
	}

	createNodes(cfg: Readonly<Record<number, RedDotEntry>>): Map<RED_DOT, RedDotNode> {
		const entries = entriesOf(cfg);
		const nodes = new Map(entries.map(([id]) => [id, new RedDotNode(id)]));
		for (const [id, { method, parent }] of entries) {
			const node = nodes.get(id)!;
			if (method) node.setCalcFunc((parameter) => badgeCount(method, parameter));
			if (parent !== undefined) nodes.get(parent)?.addChild(node);
		}
		return nodes;
	}

	getNode(id: RED_DOT): RedDotNode | null {
		return this.nodes.get(id) ?? null;
	}

	/** Forgets the counts that rest on this badge's, and has every badge ask again. */
	reCalculate(id: RED_DOT): void {
		const node = this.getNode(id);
		if (!node) return;
		forget(node);
		globalEvents.emit(GlobalEvent.RedDotRefresh, id);
	}

	/** Days end and offers run out without an event; what has waited behind a padlock calls as soon as that is gone. */
	private lookAgain(): void {
		for (const node of this.nodes.values()) node.clearResult();
		globalEvents.emit(GlobalEvent.RedDotRefresh);
	}

	/** Who buys something has paid before he owns it: so what was counted during an event counts for this frame only. */
	onEvent(id: RED_DOT): void {
		this.reCalculate(id);
		if (this.unsettled.size === 0) loop.afterDraw(() => this.settle(), this);
		this.unsettled.add(id);
	}

	private settle(): void {
		for (const id of this.unsettled) forget(this.nodes.get(id)!);
		this.unsettled.clear();
		globalEvents.emit(GlobalEvent.RedDotRefresh);
	}

	registerEvents(): void {
		for (const [id, { event = [] }] of entriesOf(RedDotCfg)) {
			for (const name of typeof event === "string" ? [event] : event) {
				globalEvents.on(name, () => this.onEvent(id), this);
			}
		}
		globalEvents.on(GlobalEvent.SystemOpened, this.lookAgain, this);
	}

	removeEvents(): void {
		globalEvents.targetOff(this);
	}
}

/** Forgets the count of a badge, and those that rest on it or that it rests on. */
function forget(node: RedDotNode): void {
	node.clearResult();
	node.clearParent();
	node.clearChildren();
}

/** In ascending order of ids, as objects keep whole numbers. */
function entriesOf(cfg: Readonly<Record<number, RedDotEntry>>): [RED_DOT, RedDotEntry][] {
	return Object.entries(cfg).map(([id, entry]) => [Number(id), entry]);
}
