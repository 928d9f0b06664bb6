import { NumberPlus } from "../../core";
import type { Button, Layout, Node } from "../../engine";
import type { IdleStore } from "../../player";
import { type AddCoinLabel, revealOneByOne, UIPool } from "../../ui";
import { UIIdleRewardItem } from "./UIIdleRewardItem";

const COUNT_SECONDS = 0.7;

/** A window that shows coins and gear waiting to be taken. At its opening the coins count up and the gear pops out. */
export abstract class IdleStoreView extends UIPool {
	coinsLabel!: AddCoinLabel;
	/** Holds a cell for each kind of gear. */
	contentLayout!: Layout;
	btnReceive!: Button;

	/** What the cells show now. */
	private shownItems = "";
	/** The coins are still hidden or counting up. */
	private isPresenting = false;

	protected abstract readonly store: Readonly<IdleStore>;

	override onLoad(): void {
		this.coinsLabel.setFormatFunc((coins) => NumberPlus.format(coins));
	}

	override onDisable(): void {
		this.unscheduleAll();
		this.clear();
		this.shownItems = "";
	}

	/** Shows what is there at the opening, after a moment of suspense. */
	protected present(suspense: number): void {
		this.isPresenting = true;
		this.coinsLabel.setValue(0);
		const finish = () => {
			this.isPresenting = false;
		};
		this.scheduleOnce(() => this.coinsLabel.playTo(this.store.coins, COUNT_SECONDS, finish), suspense);
		revealOneByOne(this.placeGear(), suspense);
	}

	/** Follows what has changed since. */
	protected refreshStore(): void {
		if (!this.isPresenting) this.coinsLabel.setValue(this.store.coins);
		this.placeGear();
	}

	/** Gives the new cells, none when nothing has changed. */
	private placeGear(): Node[] {
		const { items } = this.store;
		const wanted = JSON.stringify(items);
		if (wanted === this.shownItems) return [];
		this.shownItems = wanted;
		this.clear();
		return Object.entries(items).map(([gear, count]) => {
			const cell = this.get();
			cell.scale = 1;
			this.contentLayout.node.addChild(cell);
			cell.getComponent(UIIdleRewardItem)!.setItemInfo(Number(gear), count);
			return cell;
		});
	}
}
