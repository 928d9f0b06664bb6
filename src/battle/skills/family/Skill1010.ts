/*
 * Drops a number of pieces, spaced out by spread, at random places between the hero and the
 * furthest enemy. Each strikes where it lands and reports its end after its burst, and relics may
 * add more of them.
 */
import { Utils } from "../../../core";
import { component, type Prefab, Skeleton, tween } from "../../../engine";
import { playLoop, playOnce } from "../clips";
import { ISkill } from "../ISkill";
import { enemySpan, worldPlaceOf } from "../placement";
import { extraStrikes } from "../release/boosts";

const FALL = 0.5;
const SLANT = { x: 150, y: 500 };
/** Without enemies they fall so close before the hero. */
const USUAL_WIDTH = 300;

/** Stars fall on a slant and burst. */
@component("Skill1010")
export class Skill1010 extends ISkill {
	star!: Prefab;

	protected readonly clips = { fall: "star_tw", burst: "stardaji" };

	/**
	 * Stars are children of this node, so at the origin their positions are those of the field.
	 */
	protected override onInit(): void {
		this.node.setPosition(0, 0);
	}

	protected override onPlay(next: () => void): void {
		const { id, tiggerCnt } = this.skillCfg;
		this.spread(tiggerCnt + extraStrikes(id), (ended) => this.fire(ended), next);
	}

	private fire(ended: () => void): void {
		const { x: heroX, y: ground } = this.getOwner().node;
		const { maxX } = enemySpan();
		// With the hero at 100 and the furthest enemy at 80, the range becomes 100 to 400.
		const x = Utils.randomRange(heroX, maxX > heroX ? maxX : heroX + USUAL_WIDTH);
		const star = this.pieces.make(this.star, this.node);
		const figure = star.getComponentInChildren(Skeleton)!;
		star.setPosition(x, ground + SLANT.y);
		playLoop(figure, this.clips.fall);
		void tween(star)
			.to(FALL, { x: x + SLANT.x, y: ground })
			.call(() => {
				// The burst and the strike start together; the star goes back only when the clip
				// is over.
				playOnce(figure, this.clips.burst, () => {
					this.pieces.putBack(star);
					ended();
				});
				this.playExplode(worldPlaceOf(star));
				this.hurt(star);
				this.playSound(this.skillCfg.bombSound);
			})
			.start();
	}
}
