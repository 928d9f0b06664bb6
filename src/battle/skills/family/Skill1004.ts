import { component, type Node, type Prefab, type Skeleton, tween, view } from "../../../engine";
import { field } from "../../fighters";
import { battleSpeed } from "../../speed";
import { playLoop, playOnce } from "../clips";
import { ISkill } from "../ISkill";
import { worldPlaceOf } from "../placement";

const SEED_PAUSE = 0.4;
const SEED_SPEED = 1000;
/** Seconds for one turn of a seed. */
const SPIN = 0.05;
/** Where the mouth is, as seen from the root. */
const MOUTH = { x: 100, y: 70 };

/** A man-eating plant grows ahead of the hero and spits seeds at the first enemy. */
@component("Skill1004")
export class Skill1004 extends ISkill {
	sp!: Skeleton;
	seed!: Prefab;

	protected override onInit(): void {
		const { x, y } = this.getOwner().node;
		this.node.setPosition(x + 150, y + 50);
		this.node.zIndex = -this.node.y;
	}

	protected override onPlay(next: () => void): void {
		playOnce(this.sp, "man-eater_open", () => this.playAttack(), 1);
		this.scheduleOnce(() => this.playClose(next), this.skillCfg.duration);
	}

	private playAttack(): void {
		playLoop(this.sp, "man-eater_attack", 1);
		this.schedule(this.playFire, SEED_PAUSE);
	}

	private playClose(next: () => void): void {
		this.unscheduleAll();
		playOnce(this.sp, "man-eater_close", next, 1);
	}

	private playFire(): void {
		const start = { x: this.node.x + MOUTH.x, y: this.node.y + MOUTH.y };
		const target = field().getNearEnemys(this.getOwner().node);
		const endX = target?.node.x ?? this.node.x + view.visibleSize.width / 2;
		const speed = battleSpeed.factor;
		const way = (endX - start.x) / (SEED_SPEED * speed);
		// Who stands behind the mouth is hit by a short throw over the shoulder.
		const [seconds, turns] = way < 0 ? [0.1, 1] : [way, Math.floor(way / SPIN)];

		const seed = this.pieces.make(this.seed, field().ground);
		seed.setPosition(start.x, start.y);
		seed.angle = 0;
		void tween(seed)
			.parallel(tween(seed).by((turns * SPIN) / speed, { angle: 360 * turns }), tween(seed).to(seconds, { x: endX }))
			.call(() => this.land(seed))
			.start();
	}

	private land(seed: Node): void {
		this.playExplode(worldPlaceOf(seed));
		this.hurt(seed);
		this.playSound(this.skillCfg.bombSound);
		this.pieces.putBack(seed);
	}
}
