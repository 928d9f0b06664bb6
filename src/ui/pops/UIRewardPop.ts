/*
 * Shows a gain that floats up from a point in the world and then removes itself. `addPop` opens
 * the view and hands everything to `rise`, which fills the labels, moves the node to the point and
 * starts two tweens side by side.
 */
import { type Amount, MgrUi, NumberPlus, UIPrefabs } from "../../core";
import { Component, component, type Label, tween, type Vec2 } from "../../engine";
import type { UIIcon } from "../items";

const RISE = 60;
const RISE_SECONDS = 0.8;
const STAY_SECONDS = 0.2;

/** "+50" with an icon, which rises from where something was taken. */
@component("UIRewardPop")
export class UIRewardPop extends Component {
	icon!: UIIcon;
	countLabel!: Label;
	/** What a bonus has added. */
	extraLabel!: Label;

	static async addPop(icon: string, count: Amount, extra: Amount, worldPosition: Vec2): Promise<void> {
		// Without a view the gain is simply not shown.
		const pop = (await MgrUi.Instance.openViewAsync(UIPrefabs.RewardPop))?.getComponent(UIRewardPop);
		pop?.rise(icon, count, extra, worldPosition);
	}

	private rise(icon: string, count: Amount, extra: Amount, worldPosition: Vec2): void {
		const { node } = this;
		this.icon.icon = icon;
		this.countLabel.string = `+${NumberPlus.format(count)}`;
		// An amount may be text, so it is made a number before the comparison; 0 hides the bonus.
		this.extraLabel.node.active = Number(extra) > 0;
		this.extraLabel.string = `+${NumberPlus.format(extra)}`;
		// The point is in world coordinates, but the node's position counts within its parent, so
		// the view must be on the screen already.
		const { x, y } = node.parent!.convertToNodeSpaceAR(worldPosition);
		node.setPosition(x, y);
		node.opacity = 0;
		void tween(node).to(0.1, { opacity: 255 }).start();
		// Runs beside the fade: 0.8 seconds of rising and 0.2 of standing still, so the popup asks
		// to be removed after one second.
		void tween(node)
			.by(RISE_SECONDS, { y: RISE }, { easing: "sineOut" })
			.wait(STAY_SECONDS)
			.call(() => node.emit("remove", this))
			.start();
	}
}
