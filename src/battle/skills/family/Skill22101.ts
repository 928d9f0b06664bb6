import { component, type Skeleton } from "../../../engine";
import { BuffEffect } from "../buffs/BuffEffect";
import { playLoop, playOnce } from "../clips";
import { HeroLead } from "../HeroLead";

/** While the hero rages, a figure rages above his head and a frame glows around him. */
@component("Skill22101")
export class Skill22101 extends BuffEffect {
	sp!: Skeleton;
	spKuang!: Skeleton;
	/** Between the hero's head and the figure. */
	displayHeight = 50;

	private readonly lead = new HeroLead(this, () => this.onOwnerPosChange());

	protected override onInit(): void {
		const { x, y, height, anchorY } = this.getOwner().node;
		this.node.setPosition(x, y + height / 2 - height * anchorY);
		this.sp.node.y = height / 2 + this.displayHeight;
		this.lead.tie();
	}

	protected override onPlay(): void {
		playOnce(this.sp, "kuangbao_open", () => playLoop(this.sp, "kuangbao"));
		playOnce(this.spKuang, "kuang_open", () => playLoop(this.spKuang, "kuang"));
	}

	protected override onClose(end: () => void): void {
		this.lead.untie();
		playOnce(this.sp, "kuangbao_close", end);
		playOnce(this.spKuang, "kuang_close");
	}

	protected override onClear(): void {
		this.lead.untie();
	}

	private onOwnerPosChange(): void {
		this.node.x = this.getOwner().node.x;
	}
}
