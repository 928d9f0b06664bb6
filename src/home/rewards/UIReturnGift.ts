import { form, Kept, TimeUtil, Tools } from "../../core";
import { type Button, Component, component } from "../../engine";
import { AssetGetType, UserData } from "../../player";
import { VIEW_ANIM_EVENT } from "../../ui";

export const DIAMONDS = 2000;
/** When the last gift was taken. */
const lastGift = new Kept("vqreturnreward", form.number(1));

/** There is one a day. */
export function isGiftTaken(): boolean {
	return TimeUtil.isSameUtcDate(lastGift.value);
}

/** Diamonds for a player who has come back by one of the host's messages. */
@component("UIReturnGift")
export class UIReturnGift extends Component {
	reciveBtn!: Button;

	override onLoad(): void {
		this.reciveBtn.node.on("click", this.onReciveClick, this);
	}

	onReciveClick(): void {
		const sourcePos = this.reciveBtn.node.convertToWorldSpaceAR();
		UserData.Instance.addDiams(DIAMONDS, { sourcePos, type: AssetGetType.ReturnGift });
		lastGift.value = Tools.GetNowTime();
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}
