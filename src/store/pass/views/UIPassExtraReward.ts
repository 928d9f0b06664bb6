/*
 * Shows the experience gathered beyond the last level as a bar, and gives the extra reward on a
 * tap. Pass events redraw everything while the component is enabled. A successful claim also
 * replays the bar from zero and lights the button again at its end if another reward waits.
 */
import { GameConst, GlobalEvent } from "../../../core";
import { type Button, Component, component, globalEvents, Sprite } from "../../../engine";
import { AssetCfg, PassCfg } from "../../../tables";
import { UIAssetInfo, type UIIcon } from "../../../ui";
import type { CountingBar } from "../../views/CountingBar";
import { MgrPass } from "../MgrPass";

const POINT_SECONDS = 0.04;

/** What experience beyond the last level brings, again and again. */
@component("UIPassExtraReward")
export class UIPassExtraReward extends Component {
	icon!: UIIcon;
	progressBar!: CountingBar;
	btnReceive!: Button;

	override onLoad(): void {
		this.btnReceive.node.on("click", this.receive, this);
	}

	override onEnable(): void {
		this.refresh();
		globalEvents.on(GlobalEvent.PassExtralExpChange, this.refresh, this);
		globalEvents.on(GlobalEvent.PassLevelChange, this.refresh, this); // a new season begins with it
	}

	override onDisable(): void {
		globalEvents.targetOff(this);
	}

	private get rewardId(): number {
		return PassCfg.Instance.get(MgrPass.Instance.passId)!.extraRewardId;
	}

	/** Towards the next one. */
	private get exp(): number {
		const { level, exp } = MgrPass.Instance;
		// Below the last level, experience still belongs to a level and shows as 0. Above it the
		// bar is capped: with a maximum of 20, 45 points show 20.
		return level >= GameConst.PASS_MAX_LEVEL ? Math.min(exp, GameConst.PASS_MAX_EXP) : 0;
	}

	private refresh(): void {
		this.icon.icon = AssetCfg.Instance.get(this.rewardId)!.icon;
		this.progressBar.show(this.exp, GameConst.PASS_MAX_EXP);
		this.showButton();
	}

	private readonly showButton = (): void => {
		this.lightButton(MgrPass.Instance.getExtralReceiveCount() > 0);
	};

	private lightButton(isLit: boolean): void {
		this.btnReceive.getComponent(Sprite)!.setState(isLit ? "normal" : "gray");
	}

	private receive(): void {
		// With nothing to take, the tap tells what the reward is.
		if (!MgrPass.Instance.receiveExtralRewsrd()) {
			void UIAssetInfo.addPop(this.rewardId, this.btnReceive.node);
			return;
		}
		// Read after the claim: 45 points less 20 leave 25, capped to 20, so the bar fills in 0.04
		// × 20 = 0.8 seconds.
		const { exp: to } = this;
		const max = GameConst.PASS_MAX_EXP;
		const reached = this.showButton;
		this.progressBar.follow([{ from: 0, to, max, seconds: POINT_SECONDS * to, easing: "sineIn", reached }]);
		this.lightButton(false); // until the bar is full again
	}
}
