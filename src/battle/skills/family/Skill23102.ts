import { component, type Node, type Prefab, type Skeleton, tween, view } from "../../../engine";
import { field } from "../../fighters";
import { playLoop, playOnce } from "../clips";
import { ISkill } from "../ISkill";

const RUN_IN = 0.5;
const BURST_PAUSE = 0.5;
/** From the start of the movement to the shot. */
const AIM = 0.2;
const SHRINK = 0.2;
/** Time for the last bullets to arrive. */
const GRACE = 2;
const SHOTS = [-1, 0, 1];
const REACH = { x: 800, y: 50 };
const CHECK_PAUSE = 0.1;

/** A gunner runs in beside the hero, fires fans of three and shrinks away. He keeps his own time at any speed. */
@component("Skill23102")
export class Skill23102 extends ISkill {
	sp!: Skeleton;
	bulletPrefeb!: Prefab;

	private spOriginScale = 1;
	/** Bullets that have hit nobody yet. */
	private readonly bullets = new Set<Node>();

	override onLoad(): void {
		this.spOriginScale = this.sp.node.scale;
	}

	protected override onPlay(next: () => void): void {
		const { tiggerCnt } = this.skillCfg;
		const { x, y } = this.getOwner().node;
		const { node, sp } = this;
		this.bullets.clear();
		node.setPosition(x - view.visibleSize.width / 2, y + 20);
		sp.node.scale = this.spOriginScale;
		sp.node.opacity = 255;
		playLoop(sp, "run");
		this.schedule(this.fixedUpdate, CHECK_PAUSE);
		const bursts = Array.from({ length: tiggerCnt }, (_, burst) =>
			tween(node)
				.wait(BURST_PAUSE * burst)
				.call(() => playOnce(sp, "play", () => playLoop(sp, "run")))
				.wait(AIM)
				.call(() => this.shoot()),
		);
		void tween(node)
			.to(RUN_IN, { x: x + 80 })
			.wait(0.5)
			.parallel(...bursts, tween(node).wait(BURST_PAUSE * tiggerCnt))
			.call(() => {
				sp.setCompleteListener(null);
				void tween(sp.node).to(SHRINK, { scale: 0, opacity: 0 }).start();
			})
			.wait(GRACE)
			.call(next)
			.start();
	}

	private shoot(): void {
		for (const lane of SHOTS) this.playFire(lane);
	}

	private playFire(lane: number): void {
		const bullet = this.pieces.make(this.bulletPrefeb, field().ground);
		bullet.setPosition(this.node.x + 50, this.node.y + 30 * (lane + 1));
		bullet.angle = (Math.atan2(REACH.y * lane, REACH.x) * 180) / Math.PI;
		this.bullets.add(bullet);
		void tween(bullet)
			.by(1, { position: { x: REACH.x, y: REACH.y * lane } })
			.call(() => this.land(bullet))
			.start();
	}

	private fixedUpdate(): void {
		this.node.zIndex = -this.node.y;
		for (const bullet of this.bullets) {
			if (this.calcHurtTragets(bullet, this.range + bullet.width / 2).length) this.land(bullet);
		}
	}

	/** It has hit somebody, or nobody on its whole way. */
	private land(bullet: Node): void {
		this.bullets.delete(bullet);
		this.hurt(bullet);
		this.pieces.putBack(bullet);
	}
}
