import { Component, component, type Rect, view } from "../../engine";
import type { GuideCommand } from "../actions/commands";
import { GuideOut } from "../focus/GuideOut";

/** How much of its surroundings a place shows with it. */
const MARGIN = 8;
const EDGE = { round: 20, feather: 4 };
/** How fast the light closes in on the place: the share of the way in a second, if it never slowed down. */
const SPEED = 14;

/** Darkens the screen around the place of a strict step. */
@component("GuideMask")
export class GuideMask extends Component {
	private command: GuideCommand | null = null;

	/** The light begins with the whole screen. */
	init(command: GuideCommand): void {
		this.command = command;
		this.getComponent(GuideOut)!.rect({ ...EDGE, ...view.visibleSize, center: { x: 0, y: 0 } });
	}

	override lateUpdate(dt: number): void {
		const light = this.getComponent(GuideOut)!;
		const { x, y, width, height } = this.findPlace();
		const share = 1 - Math.exp(-SPEED * dt);
		const towards = (from: number, to: number) => from + (to - from) * share;
		light.rect({
			center: { x: towards(light.center.x, x), y: towards(light.center.y, y) },
			width: towards(light.width, width),
			height: towards(light.height, height),
		});
	}

	/** The middle and size of all that the step points at; nothing while that isn't there. */
	private findPlace(): Rect {
		const boxes = (this.command?.targets ?? []).flatMap((target) => {
			return target?.activeInHierarchy ? [target.getBoundingBoxToWorld()] : [];
		});
		if (boxes.length === 0) return { x: 0, y: 0, width: 0, height: 0 };
		const left = Math.min(...boxes.map(({ x }) => x));
		const bottom = Math.min(...boxes.map(({ y }) => y));
		const right = Math.max(...boxes.map(({ x, width }) => x + width));
		const top = Math.max(...boxes.map(({ y, height }) => y + height));
		const middle = this.node.convertToNodeSpaceAR({ x: (left + right) / 2, y: (bottom + top) / 2 });
		return { ...middle, width: right - left + 2 * MARGIN, height: top - bottom + 2 * MARGIN };
	}
}
