import { NumberPlus, textOf } from "../../core";
import type { Button, Label, Layout, Node, Vec2 } from "../../engine";
import { type IdleStore, MgrUser } from "../../player";
import { type AddCoinLabel, growPanel, revealOneByOne, UIAssetFlyView, UIPool } from "../../ui";
import { COLUMNS, GEAR_FRAME, ROW_HEIGHT } from "./idleStore";
import { UIIdleRewardItem } from "./UIIdleRewardItem";

const COUNT_SECONDS = 0.7;

/** A window that shows coins and gear waiting to be taken. At its opening the coins count up and the gear pops out. */
export abstract class IdleStoreView extends UIPool {
	coinsLabel!: AddCoinLabel;
	/** What bonuses add to the coins when they are taken. */
	bonusLabel!: Label;
	/** Holds a cell for each kind of gear. */
	contentLayout!: Layout;
	btnReceive!: Button;
	/** As high as the rows of gear in it, and so is the hollow that holds them. */
	panel!: Node;
	gear!: Node;
	/** Empty cells behind those of the gear. */
	freeCells!: Node;

	private rows = 2;
	private cells: Node[] = [];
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
		this.cells = [];
		this.shownItems = "";
	}

	/** Takes what is there and closes. Coins fly from the button, gear from its cells; a closed window only takes. */
	protected take(receive: (sourcePos: Vec2) => boolean): void {
		if (this.enabledInHierarchy) this.placeGear();
		const gear = Object.entries(this.store.items);
		const places = this.cells.map((cell) => cell.convertToWorldSpaceAR());
		if (!receive(this.btnReceive.node.convertToWorldSpaceAR())) return;
		for (const [index, sourcePos] of places.entries()) {
			const [id, count] = gear[index];
			UIAssetFlyView.Instance?.addOtherAsset(Number(id), count, { sourcePos });
		}
		this.node.emit("remove", this);
	}

	/** Shows what is there at the opening, after a moment of suspense. */
	protected present(suspense: number): void {
		this.showBonuses();
		this.isPresenting = true;
		this.coinsLabel.setValue(0);
		const finish = () => {
			this.isPresenting = false;
		};
		this.scheduleOnce(() => this.coinsLabel.playTo(this.store.coins, COUNT_SECONDS, finish), suspense);
		this.placeGear();
		revealOneByOne(this.cells, suspense);
	}

	/** Follows what has changed since. */
	protected refreshStore(): void {
		this.showBonuses();
		if (!this.isPresenting) this.coinsLabel.setValue(this.store.coins);
		this.placeGear();
	}

	private showBonuses(): void {
		const percent = Math.round(Number(MgrUser.Instance.calcAddationCoins(100)) - 100);
		this.bonusLabel.node.active = percent > 0;
		this.bonusLabel.string = textOf("idle_bonuses", { percent });
	}

	private placeGear(): void {
		const { items } = this.store;
		const wanted = JSON.stringify(items);
		if (wanted === this.shownItems) return;
		this.shownItems = wanted;
		this.clear();
		this.cells = Object.entries(items).map(([gear, count]) => {
			const cell = this.get();
			cell.scale = 1;
			this.contentLayout.node.addChild(cell);
			cell.getComponent(UIIdleRewardItem)!.setItemInfo(Number(gear), count);
			return cell;
		});
		this.showRows(Math.min(2, Math.ceil(this.cells.length / COLUMNS)));
	}

	private showRows(rows: number): void {
		const growth = (rows - this.rows) * ROW_HEIGHT;
		const isEmpty = rows === 0;
		const frame = isEmpty === !this.gear.active ? 0 : GEAR_FRAME * (isEmpty ? -1 : 1);
		this.rows = rows;
		this.gear.active = !isEmpty;
		for (const cell of this.freeCells.children.slice(COLUMNS)) cell.active = rows > 1;
		growPanel(this.gear, this.gear.height + growth);
		this.gear.y -= growth / 2;
		growPanel(this.panel, this.panel.height + growth + frame);
	}
}
