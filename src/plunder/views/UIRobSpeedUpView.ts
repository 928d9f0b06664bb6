import { GlobalEvent, MINUTE, TimeUtil, upToDate } from "../../core";
import {
	type Button,
	Component,
	component,
	globalEvents,
	type Label,
	type Node,
	type ProgressBar,
	type Sprite,
	type SpriteFrame,
} from "../../engine";
import { VideoType } from "../../platform";
import { RewardedButton } from "../../ui";
import { MgrRob } from "../MgrRob";

/** Sells hours in which all buildings work twice as fast, for a video each. */
@component("UIRobSpeedUpView")
export class UIRobSpeedUpView extends Component {
	letftTimeLabel!: Label;
	timeProgress!: ProgressBar;
	speedUpBtn!: Button;
	/** Stands in its place when no more time fits in. */
	fullNode!: Node;
	bg!: Sprite;
	/** At rest, and while a speed-up runs. */
	bgFrames: SpriteFrame[] = [];

	override onLoad(): void {
		this.speedUpBtn.getComponent(RewardedButton)!.offer = {
			ad: VideoType.AdPlunderSpeedUp,
			place: VideoType.Rob,
			pay: () => this.onSpeedUp(),
		};
	}

	override onEnable(): void {
		upToDate(this, this.refresh);
		this.schedule(this.tick, 1);
	}

	override onDisable(): void {
		this.unschedule(this.tick);
	}

	refresh(): void {
		const rob = MgrRob.Instance;
		const minutes = Math.max(0, rob.getSpeedUpRemainTime());
		this.speedUpBtn.node.active = rob.canSpeedUp();
		this.fullNode.active = !rob.canSpeedUp();
		this.letftTimeLabel.string = TimeUtil.msToHMS(minutes * MINUTE);
		this.timeProgress.progress = Math.max(0, rob.getSpeedUpProgress());
		this.bg.spriteFrame = this.bgFrames[minutes > 0 ? 1 : 0];
	}

	private onSpeedUp(): void {
		MgrRob.Instance.addSpeedUp();
		globalEvents.emit(GlobalEvent.RobSpeedUp);
	}

	private tick(): void {
		if (MgrRob.Instance.getSpeedUpRemainTime() > 0) this.refresh();
	}
}
