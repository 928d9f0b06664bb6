/*
 * Shows a finished settlement and pays out nothing itself. reuse stores the settlement, and
 * onEnable then paints place and leagues and lays out one cell for each present. Leaving closes
 * the ranking's window as well.
 */
import { Language, MgrUi, type RANK_TYPE, RANK_TYPE_COLOR, RANK_TYPE_NAME, UIPrefabs } from "../../../core";
import { type Button, component, type Label, type Node, type Sprite } from "../../../engine";
import { turnForever, UIPool, UIRewardItem, VIEW_ANIM_EVENT } from "../../../ui";
import type { Settlement } from "../MgrRankAct";
import { leagueIcon } from "./leagueIcon";
import { STEPS } from "./UIRankActItem";

/** How a period ended: the place, the presents that the player has got, and the league in which the next one begins. */
@component("UIRankEndView")
export class UIRankEndView extends UIPool {
	/** The presents. */
	content!: Node;
	/** Shows for the first places only. */
	rewardNode!: Node;
	btnClose!: Button;
	rankLabel!: Label;
	rankLevelIcon!: Sprite;
	rankLabelBg!: Sprite;
	curLeagueName!: Label;
	nextLeagueName!: Label;
	curLeagueIcon!: Sprite;
	nextLeagueIcon!: Sprite;
	/** Turns behind it all. */
	skinNode!: Node;

	/**
	 * Must be set by reuse before onEnable, which reads it at once.
	 */
	private settlement!: Settlement;

	override reuse(settlement: Settlement): void {
		this.settlement = settlement;
	}

	override onLoad(): void {
		this.btnClose.node.on("click", this.onClose, this);
	}

	override onEnable(): void {
		this.refreshUi();
		this.refreshList();
	}

	override onDisable(): void {
		this.clear();
	}

	private refreshUi(): void {
		const { place, league, nextLeague } = this.settlement;
		// Places count from 0: place 0 shows as "1", and the gift appears for places below STEPS.
		this.rewardNode.active = place < STEPS;
		this.rankLabel.string = String(place + 1);
		// trim drops any blanks around the colour's text before it reaches the node.
		this.rankLabelBg.node.color = RANK_TYPE_COLOR[league]!.trim();
		this.rankLevelIcon.spriteFrame = leagueIcon(league);
		this.curLeagueIcon.spriteFrame = leagueIcon(league);
		this.nextLeagueIcon.spriteFrame = leagueIcon(nextLeague);
		this.curLeagueName.string = leagueName(league);
		this.nextLeagueName.string = leagueName(nextLeague);
		turnForever(this.skinNode);
	}

	/**
	 * ids and nums run side by side, so the amount of a present stands at the same index as its
	 * id. Clearing first keeps presents from an earlier showing out of the row.
	 */
	private refreshList(): void {
		this.clear();
		for (const [index, id] of this.settlement.ids.entries()) {
			const cell = this.get();
			this.content.addChild(cell);
			cell.getComponent(UIRewardItem)!.setItemInfo(id, this.settlement.nums[index]!);
		}
	}

	private onClose(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
		// The ranking's window goes too, so the player does not come back to it from here.
		MgrUi.Instance.closeView(UIPrefabs.UIRankActView.url);
	}
}

function leagueName(league: RANK_TYPE): string {
	return Language.Instance.getLangByID(RANK_TYPE_NAME[league]!);
}
