import { type Amount, NumberPlus } from "../../../core";
import { Component, component, type Label, type Node, stopTweens, tween, type Vec2 } from "../../../engine";

const INK = "#3B1F4A";
const CRITICAL = { color: "#FF4A3C", outline: "#FFF3D6", size: 36, scale: 1.1, height: 60 };
const ORDINARY = { color: "#FFFFFF", outline: INK, size: 28, scale: 1, height: 50 };
const START_SCALE = 1.4;

/** Nine places around the head, the best first; two that follow one another share neither column nor row. */
const COLUMNS = [0, 96, -76]; // to the left stand those who strike
const ROW = 30;
const PLACES: readonly Vec2[] = Array.from({ length: 9 }, (_, turn) => ({
	x: COLUMNS[turn % 3]!,
	y: ((turn + Math.floor(turn / 3)) % 3) * ROW,
}));
/** Numbers this far above each other can both be read. */
const APART = 27;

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
		const size = roomForEach();
		this.width = hp.node.width * look.scale * size;
		const { x, y } = this.findPlace();
		shown.add(this);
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

	/** Where it covers the fewest others. */
	private findPlace(): Vec2 {
		const covered = PLACES.map((place) => [...shown].filter((other) => this.covers(other, place)).length);
		return PLACES[covered.indexOf(Math.min(...covered))]!;
	}

	private covers({ node, rising, width }: HpDamage, { x, y }: Vec2): boolean {
		const dx = this.node.x + x - node.x - rising!.x;
		const dy = this.node.y + y - node.y - rising!.y;
		return Math.abs(dx) < (this.width + width) / 2 && Math.abs(dy) < APART;
	}
}
