import { AssetMgr, BUNDLE_NAMES, NumberPlus } from "../../../core";
import { component, type Sprite } from "../../../engine";
import { IEntityView } from "./IEntityView";
import { showFall } from "./showFall";

const STATES = 5;

/** A house that falls apart in five steps. */
@component("HouseView")
export class HouseView extends IEntityView {
	/** Its parts, each with a picture for every state. */
	houseSprites: Sprite[] = [];

	/** How much of it stands: 5 when whole. */
	private state = 0;

	updateHp(hp: string, maxHp: string): void {
		const state = Math.ceil((100 * NumberPlus.percent(hp, maxHp)) / (100 / STATES));
		if (state === 0 || state === this.state) return;
		this.state = state;
		void this.redraw(state);
	}

	playIdle(): void {}
	playMove(): void {}
	playAttack(): void {}
	playHit(): void {}
	pause(): void {}
	resume(): void {}

	playDead(): number {
		showFall(this);
		return 0;
	}

	override playDisapear(): number {
		return 0;
	}

	private async redraw(state: number): Promise<void> {
		for (const [index, sprite] of this.houseSprites.entries()) {
			const path = `UI/Images/house/shi${index + 1}-${STATES - state}`;
			const picture = await AssetMgr.Instance.loadSpriteFrame(BUNDLE_NAMES.Game, path);
			if (state !== this.state) return;
			sprite.spriteFrame = picture;
		}
	}
}
