import {
	Component,
	component,
	globalEvents,
	type Label,
	loop,
	type Node,
	type Sprite,
	stopTweens,
	tween,
} from "../../engine";
import { GlobalEvent } from "../const";
import { MgrRed } from "./MgrRed";
import { RED_DOT } from "./RED_DOT";
import { RedDotParam } from "./RedDotParam";

/** The small pulsing dot that says: something waits here. */
@component("RedDotComponent")
export class RedDotComponent extends Component {
	redId = RED_DOT.QUEST_PASS;
	/** Shows the count, if there is one. */
	countLabel: Label | null = null;
	/** The dot: either this sprite's node or all of `redNodes`. */
	redSprite: Sprite | null = null;
	redNodes: Node[] = [];
	/** Seconds between looks without a cause, for what ends by itself; 0 for none. */
	refreshInterval = 0;

	private paramComp: RedDotParam | null = null;
	private cancelFirstRefresh = () => {};

	override onEnable(): void {
		this.paramComp = this.getComponent(RedDotParam);
		for (const dot of this.dots) this.playRedDot(dot);
		// Opening a view is work enough for one frame.
		this.cancelFirstRefresh = loop.afterDraw(() => this.refreshDot(), this);
		globalEvents.on(GlobalEvent.RedDotRefresh, this.refreshDot, this);
		if (this.refreshInterval > 0) this.schedule(this.fixedUpdate, this.refreshInterval);
	}

	override onDisable(): void {
		this.cancelFirstRefresh();
		this.unscheduleAll();
		globalEvents.targetOff(this);
	}

	readonly fixedUpdate = (): void => this.refreshDot();

	getRedDotParam(): unknown {
		return this.paramComp?.getRedDotParam();
	}

	/** What there is to call for now. */
	get count(): number {
		const red = MgrRed.Instance?.getNode(this.redId);
		const parameter = this.getRedDotParam();
		return (parameter ? red?.calculate(parameter) : red?.getResult()) ?? 0;
	}

	/** Asks for the count and shows it. */
	refreshDot(): void {
		if (!MgrRed.Instance?.getNode(this.redId)) return;
		const { count } = this;
		for (const dot of this.dots) dot.active = count > 0;
		if (this.countLabel) this.countLabel.string = String(count);
	}

	playRedDot(dot: Node): void {
		playRedDot(dot);
	}

	private get dots(): Node[] {
		return this.redSprite ? [...this.redNodes, this.redSprite.node] : this.redNodes;
	}
}

/** Lets a dot pulse for ever. */
export function playRedDot(dot: Node): void {
	stopTweens(dot);
	dot.scale = 1;
	void tween(dot).to(0.2, { scale: 1.2 }).to(0.2, { scale: 1 }).forever().start();
}
