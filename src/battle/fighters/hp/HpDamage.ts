import { type Amount, NumberPlus } from "../../../core";
import { Component, component, type Label, type Node, services, stopTweens, tween, type Vec2 } from "../../../engine";

const INK = "#3B1F4A";
const CRITICAL = { color: "#FF4A3C", outline: "#FFF3D6", size: 36, scale: 1.1, height: 60 };
const ORDINARY = { color: "#FFFFFF", outline: INK, size: 28, scale: 1, height: 50 };
const START_SCALE = 1.4;

/** Seconds from the first sight of a number to its end. */
const LIFE = 0.72;

/** Numbers of one stream stand in nine places in turn, so that each can be read; a number on its own stands in the first. */
const COLUMNS = [0, 90, -70]; // to the left stand those who strike
const ROW = 30;
let turn = 0;
let lastShown = 0;

/** Those that are to be seen now. */
const shown = new Set<HpDamage>();
/** So many have room; of more, the ordinary ones are smaller, down to a size that can still be read. */
const FEW = 9;
const MANY = 22;
const SMALLEST = 0.75;

function roomForEach(): number {
	const share = Math.min(1, Math.max(0, (shown.size - FEW) / (MANY - FEW)));
	return 1 - share * (1 - SMALLEST);
}

function nextPlace(): Vec2 {
	const now = services.now();
	turn = now - lastShown > LIFE * 1000 ? 0 : turn + 1;
	lastShown = now;
	// Two that follow one another share neither column nor row.
	return { x: COLUMNS[turn % 3]!, y: ((turn + Math.floor(turn / 3)) % 3) * ROW };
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

	override onDisable(): void {
		shown.delete(this);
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
		shown.add(this);
		const { x, y } = nextPlace();
		const size = critical ? 1 : roomForEach();
		rising.scale = START_SCALE * size;
		rising.opacity = 0;
		rising.setPosition(x, y);
		void tween(rising)
			.parallel(tween(rising).to(0.05, { opacity: 255 }), tween(rising).to(0.12, { scale: look.scale * size }))
			.to(0.4, { y: y + look.height })
			.wait(0.2)
			.call(() => this.delegate?.playComplete(this))
			.start();
	}
}
