import { GlobalEvent, MINUTE, TimeUtil, textOf } from "../../core";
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
import { growPanel, RewardedButton } from "../../ui";
import { MgrRob } from "../MgrRob";

/** Of the window while time runs, and of its bar with what lies around that. */
export const SPEED_UP_HEIGHT = 590;
const BAR_HEIGHT = 58;

/** Sells hours in which all buildings work twice as fast, for a video each. */
@component("UIRobSpeedUpView")
export class UIRobSpeedUpView extends Component {
	panel!: Node;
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
		this.refresh();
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
		this.letftTimeLabel.string = minutes > 0 ? TimeUtil.msToHMS(minutes * MINUTE) : textOf("rob_speed_offer");
		this.timeProgress.node.active = minutes > 0;
		this.timeProgress.progress = Math.max(0, rob.getSpeedUpProgress());
		growPanel(this.panel, SPEED_UP_HEIGHT - (minutes > 0 ? 0 : BAR_HEIGHT));
		this.bg.spriteFrame = this.bgFrames[minutes > 0 ? 1 : 0];
	}

	private onSpeedUp(): void {
		MgrRob.Instance.addSpeedUp();
		globalEvents.emit(GlobalEvent.RobSpeedUp);
		this.refresh();
	}

	private tick(): void {
		this.refresh();
	}
}
