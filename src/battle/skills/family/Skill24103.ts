import { component, type Prefab, Skeleton, tween, view } from "../../../engine";
import { battleSpeed } from "../../speed";
import { playLoop, playOnce } from "../clips";
import { ISkill } from "../ISkill";
import { BEHIND_ALL } from "../placement";

/** How far behind the hero the flight begins. */
const START = 300;
/** How far ahead of the flyer a bomb lands, and how long it falls. */
const THROW = 100;
const FALL = 0.3;

/** A flyer crosses the screen and drops bombs. */
@component("Skill24103")
export class Skill24103 extends ISkill {
	posHeight = 500;
	spZarn!: Skeleton;
	bomb!: Prefab;

	protected override onInit(): void {
		this.node.setPosition(0, 0);
		// His first bombs fall among the hero's own party.
		this.node.zIndex = BEHIND_ALL;
		this.rsetPos();
	}

	protected override onPlay(next: () => void): void {
		this.rsetPos();
		playLoop(this.spZarn, "zarn_fly", 1);
		const { duration, tiggerCnt } = this.skillCfg;
		const pause = duration / 2 / tiggerCnt;
		this.schedule(this.playFire, pause, tiggerCnt, 2 * pause);
		void tween(this.spZarn.node)
			.to((2 * duration) / battleSpeed.factor, { x: this.getOwner().node.x + 2 * view.visibleSize.width })
			.call(next)
			.start();
	}

	private rsetPos(): void {
		const { x, y } = this.getOwner().node;
		this.spZarn.node.setPosition(x - START, y + this.posHeight);
	}

	private playFire(): void {
		const { x, y } = this.spZarn.node;
		const target = { x: x + THROW, y: this.getOwner().node.y };
		const bomb = this.pieces.make(this.bomb, this.node);
		const figure = bomb.getComponentInChildren(Skeleton)!;
		bomb.siblingIndex = 0;
		bomb.setPosition(x, y);
		bomb.angle = (Math.atan2(target.y - y, target.x - x) * 180) / Math.PI;
		playLoop(figure, "zarn_flyzidan");
		void tween(bomb)
			.to(FALL / battleSpeed.factor, { position: target }, { easing: "sineOut" })
			.call(() => {
				this.hurt(bomb);
				this.playSound(this.skillCfg.bombSound);
				bomb.angle = 0;
				playOnce(figure, "explosion3", () => this.pieces.putBack(bomb));
			})
			.start();
	}
}
