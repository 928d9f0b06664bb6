/*
 * Adds up the takings of one or more buildings and shows a line per kind of coin and the whole
 * experience. `reuse` has to bring the takings before `onEnable` draws them; the levels found
 * while drawing wait in `levelUpList` until the player closes the view.
 */
import { AudioPlayer, GlobalEvent, NumberPlus, SpecialGuideEnum } from "../../core";
import {
	type Button,
	Component,
	component,
	globalEvents,
	instantiate,
	type Label,
	type Node,
	type Prefab,
} from "../../engine";
import { neighbours } from "../../player";
import { revealOneByOne, VIEW_ANIM_EVENT } from "../../ui";
import type { Takings } from "../buildings";
import { UIRobLevelUpRewardItem } from "./UIRobLevelUpRewardItem";

/** What was taken out of the buildings. */
@component("UIRobObtainCionView")
export class UIRobObtainCionView extends Component {
	btnClose!: Button;
	expLabel!: Label;
	/** Holds a line for each kind of coin. */
	content!: Node;
	itemPrefab!: Prefab;

	receiveInfos: readonly Takings[] = [];
	levelUpList: readonly number[] = [];

	override reuse({ receiveInfos }: { readonly receiveInfos: readonly Takings[] }): void {
		this.receiveInfos = receiveInfos;
	}

	override onLoad(): void {
		this.btnClose.node.on("click", this.onClose, this);
		neighbours.guide.pointAt(SpecialGuideEnum.TouchGetRobReward, this.btnClose.node);
	}

	override onEnable(): void {
		this.refresh();
		void AudioPlayer.Instance.playEffect("Audios/coins");
	}

	refresh(): void {
		const coins: Record<number, string> = {};
		let exp = "0";
		for (const info of this.receiveInfos) {
			// Amounts are strings, so `NumberPlus` adds them: 40 and 5 of one coin make a single
			// line with 45.
			coins[info.coinType] = NumberPlus.add(coins[info.coinType] ?? 0, info.coin);
			exp = NumberPlus.add(exp, info.exp);
		}
		// Lines of an earlier showing would otherwise stay above the new ones.
		this.content.removeAllChildren();
		for (const [coin, amount] of Object.entries(coins)) {
			const line = instantiate(this.itemPrefab);
			this.content.addChild(line);
			line.getComponent(UIRobLevelUpRewardItem)!.setItemInfo(Number(coin), amount);
		}
		revealOneByOne(this.content.children, 0.1);
		// Two buildings may report the same level, which the set keeps once; the numeric sort puts
		// 2 before 10.
		const levels = new Set(this.receiveInfos.flatMap(({ levelUpList }) => levelUpList));
		this.levelUpList = [...levels].sort((a, b) => a - b);
		this.expLabel.string = exp;
	}

	/** Goes on to the levels that were reached. */
	onClose(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
		if (this.levelUpList.length > 0) globalEvents.emit(GlobalEvent.RobLevelUp, this.levelUpList);
	}
}
