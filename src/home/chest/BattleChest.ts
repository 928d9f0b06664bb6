import { GlobalEvent, MgrUi, UIPrefabs, UNLOCKSYS_ID } from "../../core";
import {
	type Button,
	Component,
	component,
	globalEvents,
	type Node,
	services,
	stopTweens,
	tween,
	view,
} from "../../engine";
import { BattleChestData, type BattleChest as ChestRecord, UnlockData } from "../../player";
import { COINS, DIAMONDS, MgrBattleChest, READY } from "./MgrBattleChest";

/** How far it stays away from the sides of the screen. */
const MARGIN = 170;
/** Heights between which it rises and sinks, each turn at another one. */
const CEILING = [-100, 0] as const;
const FLOOR = [-240, -140] as const;
const CROSSINGS = 2;
const EXIT = 550;

/** A chest that floats to and fro over the battle. Who doesn't catch it in time sees it leave. */
@component("BattleChest")
export class BattleChest extends Component {
	/** Its two looks. */
	goldChestBtn!: Node;
	diamondChest!: Node;
	/** What a tap has to hit. */
	qipao!: Button;
	/** All that can be seen. */
	parent!: Node;

	private isFlying = false;
	private isRight = false;
	private isUp = false;
	private roundTimes = 0;

	private get edge(): number {
		return view.visibleSize.width / 2 - MARGIN;
	}

	override onLoad(): void {
		this.qipao.node.on("click", this.open, this);
	}

	override onEnable(): void {
		globalEvents.on(GlobalEvent.ShowBattleChest, this.show, this);
		globalEvents.on(GlobalEvent.UnlockFlyChest, this.onUnlocked, this);
		this.schedule(this.lookForChest, 1);
		this.show(BattleChestData.Instance.getData());
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
		this.unschedule(this.lookForChest);
	}

	override update(): void {
		if (this.isFlying) this.fly();
	}

	private show({ type, state }: Pick<ChestRecord, "type" | "state">): void {
		const isOut = !this.isLocked() && state === READY;
		this.parent.active = isOut;
		this.goldChestBtn.active = type === COINS;
		this.diamondChest.active = type === DIAMONDS;
		if (!isOut || this.isFlying) return;
		this.node.setPosition(between(-this.edge, 0), between(FLOOR[0], CEILING[1]));
		stopTweens(this.node);
		Object.assign(this, { isFlying: true, isRight: true, isUp: true, roundTimes: 0 });
	}

	/** A step a frame on each axis. */
	private fly(): void {
		const { node, edge } = this;
		if (this.isRight) {
			if (node.x < edge) node.x++;
			else this.isRight = false;
		} else node.x--;
		if (this.isUp) {
			if (node.y < between(...CEILING)) node.y++;
			else this.isUp = false;
		} else if (node.y > between(...FLOOR)) node.y--;
		else this.isUp = true;
		if (node.x >= -edge) return;
		this.isRight = true;
		this.roundTimes++;
		if (this.roundTimes >= CROSSINGS) this.leave();
	}

	private leave(): void {
		this.isFlying = false;
		MgrBattleChest.Instance.next();
		void tween(this.node)
			.by(1, { x: -EXIT })
			.call(() => {
				this.parent.active = false;
			})
			.start();
	}

	/** Caught: the chest is used up, whatever the player makes of it. */
	private open(): void {
		const { type, state, timePoint } = BattleChestData.Instance.getData();
		if (state !== READY) return;
		const data = BattleChestData.Instance.createData(type, state, timePoint);
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIBattleChest, { data });
		MgrBattleChest.Instance.next();
		this.parent.active = false;
		this.isFlying = false;
	}

	private readonly lookForChest = (): void => {
		if (!this.isLocked() && MgrBattleChest.Instance.sendOut()) this.show(BattleChestData.Instance.getData());
	};

	private onUnlocked(): void {
		MgrBattleChest.Instance.restart();
		this.show(BattleChestData.Instance.getData());
	}

	private isLocked(): boolean {
		return UnlockData.Instance.getLockedState(UNLOCKSYS_ID.FlyChest);
	}
}

/** A whole number from the first on, below the second. */
function between(from: number, to: number): number {
	return from + Math.floor((to - from) * services.random());
}
