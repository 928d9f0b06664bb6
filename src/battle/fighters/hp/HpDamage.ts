import { type Amount, NumberPlus } from "../../../core";
import { Component, component, type Label, type Node, stopTweens, tween, type Vec2 } from "../../../engine";
import { INK } from "../../../ui/kit/colors";

const CRITICAL = { color: "#FF4A3C", outline: "#FFF3D6", size: 36, scale: 1.1, height: 60 };
const ORDINARY = { color: "#FFFFFF", outline: INK, size: 28, scale: 1, height: 50 };
const START_SCALE = 1.4;

/** Nine places around the head, the best first; two that follow one another share neither column nor row. */
const COLUMNS = [0, 96, -76]; // to the left stand those who strike
const ROW = 36;
const PLACES: readonly Vec2[] = Array.from({ length: 9 }, (_, turn) => ({
	x: COLUMNS[turn % 3]!,
	y: ((turn + Math.floor(turn / 3)) % 3) * ROW,
}));
/** Numbers so many font sizes above each other can both be read. */
const APART = 0.96;

/** Seconds for which a number jumps out, rises and rests. */
const JUMP = 0.12;
const RISE = 0.4;
const REST = 0.2;

/** So many have room; of more, each is smaller, down to a size that can still be read. */
const FEW = 9;
const MANY = 22;
const SMALLEST = 0.75;

/** Those that are to be seen now. */
const shown = new Set<HpDamage>();

function roomForEach(): number {
	const share = Math.min(1, Math.max(0, (shown.size - FEW) / (MANY - FEW)));
	return 1 - share * (1 - SMALLEST);
}

/** One number that jumps out of a fighter, rises and is gone. */
@component("HpDamage")
export class HpDamage extends Component {
	hp: Label | null = null;
	/** Carries the number and its burst. */
	rising: Node | null = null;
	/** Beside the number of a critical hit. */
	burst: Node | null = null;
	/** Told when the number has done its part. */
	delegate: { playComplete(number: HpDamage): void } | null = null;

	private width = 0;
	private size = 0;
	/** Where it begins to rise, how far it does, and for how long it has been there. */
	private foot = 0;
	private height = 0;
	private age = 0;

	override onDisable(): void {
		shown.delete(this);
	}

	override update(dt: number): void {
		this.age += dt;
	}

	setDamage(amount: Amount, critical: boolean): void {
		const { hp, rising, burst } = this;
		if (!hp || !rising) return;
		const look = critical ? CRITICAL : ORDINARY;
		hp.fontSize = look.size;
		hp.string = NumberPlus.format(amount);
		hp.outline = look.outline;
		hp.node.color = look.color;
		if (burst) {
			burst.active = critical;
			burst.x = -hp.node.width / 2 - 8;
		}
		stopTweens(rising);
		const room = roomForEach();
		const scale = look.scale * room;
		Object.assign(this, { width: hp.node.width * scale, size: look.size * scale, height: look.height, age: 0 });
		const { x, y } = this.findPlace();
		this.foot = y;
		shown.add(this);
		rising.scale = START_SCALE * room;
		rising.opacity = 0;
		rising.setPosition(x, y);
		void tween(rising)
			.parallel(tween(rising).to(0.05, { opacity: 255 }), tween(rising).to(JUMP, { scale }))
			.to(RISE, { y: y + look.height })
			.wait(REST)
			.call(() => this.delegate?.playComplete(this))
			.start();
	}

	/** Where it covers the others least. */
	private findPlace(): Vec2 {
		const covered = PLACES.map((place) => [...shown].reduce((sum, other) => sum + this.covers(other, place), 0));
		return PLACES[covered.indexOf(Math.min(...covered))]!;
	}

	/** From 0 to 1: how close it comes to another one before that is gone, which rises ahead of it and rests first. */
	private covers(other: HpDamage, { x, y }: Vec2): number {
		const dx = this.node.x + x - other.node.x - other.rising!.x;
		if (Math.abs(dx) >= (this.width + other.width) / 2) return 0;
		this.foot = y;
		const gaps = [0, JUMP, JUMP + RISE + REST - other.age].map((later) => other.heightIn(later) - this.heightIn(later));
		const nearest = Math.max(0, Math.min(...gaps), -Math.max(...gaps));
		return Math.max(0, 1 - nearest / (((this.size + other.size) / 2) * APART));
	}

	private heightIn(seconds: number): number {
		const share = (this.age + seconds - JUMP) / RISE;
		return this.node.y + this.foot + this.height * Math.min(1, Math.max(0, share));
	}
}
