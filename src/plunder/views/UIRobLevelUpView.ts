import { AudioPlayer, assetItemChange, textOf } from "../../core";
import {
	type Button,
	component,
	globalEvents,
	instantiate,
	type Label,
	type Node,
	type Prefab,
	type RichText,
	tween,
} from "../../engine";
import { AssetGetType, UserData } from "../../player";
import { PlunderLevel } from "../../tables";
import { ISummonResultView, type SummonResult, turnForever, UIAssetFlyView, VIEW_ANIM_EVENT } from "../../ui";
import { furtherRowsHeight } from "../../ui/kit";
import { MgrRob } from "../MgrRob";
import { UIRobLevelUpRewardItem } from "./UIRobLevelUpRewardItem";

const NEXT_CARD = 0.015;
const PLAIN_DELAY = 0.1;
/** The panel with one row of presents, and with as many as are seen at once. */
const LOW = 620;
const HIGH = 1020;

interface Data {
	/** All levels that were reached, the lowest first. */
	readonly upLevels: readonly number[];
	/** Which of them this popup shows. */
	readonly curIndex: number;
}

/** A plunder level that was reached: what it adds and what it brings. The next level follows at its closing. */
@component("UIRobLevelUpView")
export class UIRobLevelUpView extends ISummonResultView {
	panel!: Node;
	closeBtn!: Button;
	/** Shows a reward that is no card. */
	normalRewardItemPrafab!: Prefab;
	lvLabel!: Label;
	lvAddLabel!: RichText;
	/** Turns behind the level. */
	skinNode!: Node;

	upLevels: readonly number[] = [-1];
	curIndex = -1;
	/** The cards of a box. */
	isSummonBoxType = false;

	override reuse({ upLevels, curIndex }: Data): void {
		this.upLevels = upLevels;
		this.curIndex = curIndex;
		const cards = MgrRob.Instance.payLevelReward(this.level) as SummonResult[] | null;
		this.isSummonBoxType = !!cards;
		this.results = cards ?? [];
		this.panel.height = Math.min(HIGH, LOW + furtherRowsHeight(this.results.length));
	}

	override onLoad(): void {
		super.onLoad();
		this.closeBtn.node.on("click", this.onClose, this);
		turnForever(this.skinNode);
	}

	override onDisable(): void {
		super.onDisable();
		this.layout.node.removeAllChildren();
	}

	onClose(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
		const next = this.curIndex + 1;
		if (next < this.upLevels.length) {
			MgrRob.Instance.popLevelUpView(this.upLevels, next);
			return;
		}
		this.sendRewards();
	}

	/** Sends what all levels brought to its counters; what has none is told of at once. */
	private sendRewards(): void {
		const sourcePos = this.node.convertToWorldSpaceAR();
		const { ids, nums } = PlunderLevel.Instance.getLevelsReward(this.upLevels);
		for (const [index, id] of ids.entries()) {
			if (UIAssetFlyView.Instance?.receiveNodes.has(id))
				UserData.Instance.flyAddItem(id, nums[index], { sourcePos, type: AssetGetType.PlunderLevel });
			else globalEvents.emit(assetItemChange(id));
		}
	}

	protected override playResults(): void {
		const percent = `<color=#FFF900>${PlunderLevel.Instance.get(this.level)!.plunderAdd}%</color>`;
		const bonus = textOf("RobLvAdd", { value: `</color>${percent}<color=#FFFFFF>` });
		this.lvAddLabel.string = `<color=#FFFFFF>${bonus}</color>`;
		this.lvLabel.string = String(this.level);
		void AudioPlayer.Instance.playEffect("Audios/new_level");
		if (this.isSummonBoxType) this.showResult();
		else this.showNormalResult();
	}

	private get level(): number {
		return this.upLevels[this.curIndex];
	}

	private showResult(): void {
		this.revealAll((item) => {
			item.node.scale = 1.2;
			void tween(item.node).to(0.1, { scale: 1 }).start();
			item.playGlow(item.quality);
			return NEXT_CARD;
		});
	}

	private showNormalResult(): void {
		this.revealAll(() => 0);
		const { ids, nums } = PlunderLevel.Instance.get(this.level)!;
		this.scheduleOnce(() => {
			for (const [index, id] of ids.entries()) {
				const cell = instantiate(this.normalRewardItemPrafab);
				this.layout.node.addChild(cell);
				cell.getComponent(UIRobLevelUpRewardItem)!.setItemInfo(id, nums[index]);
			}
			this.layout.updateLayout();
		}, PLAIN_DELAY);
	}
}
