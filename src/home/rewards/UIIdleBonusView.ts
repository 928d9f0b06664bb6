import { GlobalEvent, upToDate } from "../../core";
import { component, globalEvents } from "../../engine";
import { VideoType } from "../../platform";
import { type IdleStore, MgrObtain } from "../../player";
import { RewardedButton } from "../../ui";
import { IdleStoreView } from "./IdleStoreView";

/** Six hours of idle income at once, for a video. */
@component("UIIdleBonusView")
export class UIIdleBonusView extends IdleStoreView {
	protected get store(): Readonly<IdleStore> {
		return MgrObtain.Instance.getBunusInfo();
	}

	override onLoad(): void {
		super.onLoad();
		this.btnReceive.getComponent(RewardedButton)!.offer = {
			ad: VideoType.AdObtain,
			pay: () => this.take((sourcePos) => MgrObtain.Instance.receiveBouns(sourcePos)),
		};
	}

	override onEnable(): void {
		this.present(0.1);
		upToDate(this, this.refreshStore);
		globalEvents.on(GlobalEvent.ObtainBonusReceived, this.close, this);
	}

	override onDisable(): void {
		super.onDisable();
		globalEvents.targetOff(this);
	}

	/** There is one bonus, even if two fingers have opened two windows. */
	private close(): void {
		this.node.emit("remove", this);
	}
}
