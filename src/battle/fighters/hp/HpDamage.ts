import { type Amount, COLOR_RED, NumberPlus } from "../../../core";
import { Component, component, type Label, type Node, stopTweens, tween } from "../../../engine";
import { INK, PALE_LINE } from "../../../ui/kit/colors";
import { battleSpeed } from "../../speed";
import { type Box, findRoom } from "./room";

const RED = { color: COLOR_RED, outline: PALE_LINE, hasBurst: false };
const ORDINARY = { color: "#FFFFFF", outline: INK, hasBurst: false, size: 20, rest: 0.16 };
const CRITICAL = { ...RED, size: 22, rest: 0.24 };
/** The hero's own critical hits, which count most. */
const HEROS = { ...RED, hasBurst: true, size: 32, rest: 0.34 };

const START_SCALE = 1.4;
/** Seconds for which a number jumps out, and fades. */
const JUMP = 0.12;
const FADE = 0.14;
const RISE = 12;
/** Where there is no room left, numbers rather lie on others, which are soon gone, than on anything else. */
const WEIGHT = 0.25;
/** Room for the burst beside a number. */
const BURST = 30;

/** One number that jumps out of a fighter, rests where it hides nothing, and is gone. */
@component("HpDamage")
export class HpDamage extends Component {
	hp: Label | null = null;
	/** Carries the number and its burst. */
	rising: Node | null = null;
	/** Beside the largest numbers. */
	burst: Node | null = null;
	/** Told when the number has done its part. */
	delegate: { playComplete(number: HpDamage): void } | null = null;
	isLarge = false;
	/** What it covers. */
	box: Box = { x: 0, y: 0, width: 0, height: 0 };

	/** Shows a hit beside all that is taken, for a share of the usual time. */
	setDamage(amount: Amount, critical: boolean, isLarge = false, taken: readonly Box[] = [], patience = 1): void {
		const { hp, rising, burst, node } = this;
		if (!hp || !rising) return;
		const { size, color, outline, rest, hasBurst } = critical ? (isLarge ? HEROS : CRITICAL) : ORDINARY;
		this.isLarge = hasBurst;
		hp.fontSize = size;
		hp.string = NumberPlus.format(amount);
		hp.outline = outline;
		hp.node.color = color;
		if (burst) {
			burst.active = hasBurst;
			burst.x = -hp.node.width / 2 - 8;
		}
		const room = { width: hp.node.width + (hasBurst ? BURST : 0), height: size };
		const place = findRoom({ x: node.x, y: node.y + size / 2 }, room, taken);
		this.box = { ...place, ...room, weight: WEIGHT };
		const [x, y] = [place.x - node.x, place.y - node.y];

		stopTweens(rising);
		rising.scale = START_SCALE;
		rising.opacity = 0;
		rising.setPosition(x, y - RISE);
		void tween(rising)
			.parallel(tween(rising).to(0.05, { opacity: 255 }), tween(rising).to(JUMP, { scale: 1, y }))
			.wait((patience * rest) / battleSpeed.factor)
			.to(FADE, { opacity: 0 })
			.call(() => this.delegate?.playComplete(this))
			.start();
	}
}
