import { AsyncQueue, SUMMON_TYPE, TOY_IMAGE_URL } from "../../core";
import { type Layout, type ScrollView, stopTweens, tween } from "../../engine";
import { GearCfg, PartnerCfg, SkillCfg, ToyCfg } from "../../tables";
import { UIPool } from "../UIPool";
import { RevealGrid } from "./RevealGrid";
import { UISummonResultItem } from "./UISummonResultItem";

/** A card that was drawn. */
export interface SummonResult {
	readonly id: number;
	/** Of which kind the card is, unless the view shows only one. */
	readonly type?: SUMMON_TYPE;
	/** The player didn't have it before. */
	readonly isNew?: boolean;
}

/** What the tables say of a card that can be drawn. */
export interface ResultLook {
	readonly quality: number;
	readonly icon: string;
	readonly name: string;
	readonly gearType?: number;
}

/** New cards of this quality and above get an entrance of their own, for which the next one waits. */
export const GRAND = 4;
export const GRAND_PAUSE = 0.6;
export const NEXT_CELL = 0.018;

/** The base of views that reveal cards one by one in a grid. Each says in `reuse` what its `results` are. */
export abstract class ISummonResultView extends UIPool {
	/** Holds the cells. */
	layout!: Layout;
	scrollView!: ScrollView;

	results: SummonResult[] = [];
	/** The kind of the results that name none. */
	type: SUMMON_TYPE | undefined;
	/** The cells that have come, in their order. */
	items: UISummonResultItem[] = [];
	resultAsync = new AsyncQueue();

	private grid!: RevealGrid;

	override onLoad(): void {
		this.grid = new RevealGrid(this.layout, this.scrollView);
	}

	override onEnable(): void {
		this.playResults();
	}

	override onDisable(): void {
		this.unscheduleAll();
		this.clear();
	}

	/** Forgets the results, too. */
	override clear(): void {
		super.clear();
		this.results = [];
		this.items = [];
		this.resultAsync.clear();
	}

	getCfg(type: SUMMON_TYPE, id: number): ResultLook | undefined {
		switch (type) {
			case SUMMON_TYPE.Gear:
			case SUMMON_TYPE.Weapon:
			case SUMMON_TYPE.Armor: {
				const gear = GearCfg.Instance.get(id);
				return gear && { quality: gear.quality, icon: gear.icon, name: gear.name, gearType: gear.type };
			}
			case SUMMON_TYPE.Partner:
				return PartnerCfg.Instance.get(id);
			case SUMMON_TYPE.Skill:
				return SkillCfg.Instance.get(id);
			case SUMMON_TYPE.Toy:
				return ToyCfg.Instance.get(id);
		}
	}

	/** Makes a cell for a card. */
	addItem({ quality, icon }: ResultLook, id: number, type: SUMMON_TYPE): UISummonResultItem {
		const node = this.get();
		this.layout.node.addChild(node);
		stopTweens(node);
		const item = node.getComponent(UISummonResultItem)!;
		if (type === SUMMON_TYPE.Toy) {
			item.setIconUrl(`${TOY_IMAGE_URL}/${icon}`);
			item.setQuality(quality - 1); // toys begin one quality higher
		} else {
			item.setIcon(icon);
			item.setQuality(quality);
		}
		item.setType(id, type);
		return item;
	}

	/** The cell of a result; none for what no table knows. */
	protected createItem(result: SummonResult): UISummonResultItem | null {
		const { id, type = this.type } = result;
		const look = type && this.getCfg(type, id);
		if (!look) return null;
		const item = this.addItem(look, id, type);
		item.introduce(result, look.name, this.results.length === 1);
		return item;
	}

	/** Reveals all results. Views with an entrance of their own hand it to `revealAll`. */
	protected playResults(): void {
		this.revealAll(({ node }) => {
			node.scale = 1.2;
			void tween(node).to(0.1, { scale: 1 }).start();
			return NEXT_CELL;
		});
	}

	/** Lets one cell after another come in. `enter` starts a cell's entrance and answers the seconds until the next one. */
	protected revealAll(enter: (item: UISummonResultItem, result: SummonResult) => number, done?: () => void): void {
		this.grid.begin();
		const queue = new AsyncQueue();
		this.resultAsync = queue;
		for (const result of this.results) {
			queue.push((next) => {
				const item = this.createItem(result);
				if (!item) return next();
				this.grid.place(item.node, this.items.length);
				this.items.push(item);
				this.scheduleOnce(() => next(), enter(item, result));
			});
		}
		queue.complete = () => done?.();
		queue.play();
	}
}
