import {
	ASSET_TYPE,
	form,
	GameConst,
	GlobalEvent,
	Kept,
	MgrBase,
	PROP_TYPE,
	QUEST_ACTIVE_ID,
	SECOND,
	Tools,
} from "../core";
import { globalEvents } from "../engine";
import { AD_TYPE, MgrAds, VideoType } from "../platform";
import { AssetGetType, UserData } from "../player";
import { wholeBonus } from "./amounts";
import { MINE_TOOL_TYPE } from "./tiles";

/** The item behind each tool, and what a video gives of it. */
export const mineTools = {
	[MINE_TOOL_TYPE.Pickax]: {
		item: ASSET_TYPE.MinePickax,
		video: VideoType.AdMine,
		counter: AD_TYPE.Pickax,
		gift: () => GameConst.PICKAX_AD_NUMBER,
	},
	[MINE_TOOL_TYPE.Drill]: {
		item: ASSET_TYPE.MineDrill,
		video: VideoType.AdDrill,
		counter: AD_TYPE.Drill,
		gift: () => GameConst.DRILL_AD_GET_NUMBER,
	},
	[MINE_TOOL_TYPE.Bomb]: {
		item: ASSET_TYPE.MineBomb,
		video: VideoType.AdBomb,
		counter: AD_TYPE.Bomb,
		gift: () => GameConst.BOMB_AD_GET_NUMBER,
	},
} as const;

/** The tools in the player's bag. Pickaxes come back by themselves up to a limit, also while the game is closed. */
export abstract class MgrMineTools extends MgrBase {
	/** After the device's clock was set back it lies ahead; `catchUp` finds the beginning of the running period all the same. */
	private readonly startMoment = new Kept("start-pickax-add-moment", form.deadline());

	get pickaxCount(): number {
		return this.countOf(MINE_TOOL_TYPE.Pickax);
	}

	/** Where new ones stop coming. Finds and presents lead beyond it. */
	get pickaxMaxCount(): number {
		return GameConst.PICKAX_DEFAULT_MAX_CNT + wholeBonus(PROP_TYPE.PickaxMax);
	}

	/** Seconds from one pickaxe to the next, with fractions. */
	get pickaxCd(): number {
		return (100 * GameConst.PICKAX_DEFAULT_CD) / (100 + wholeBonus(PROP_TYPE.PickaxSpeed));
	}

	/** The moment from which the next pickaxe is counted. */
	get pickaxAddStartMoment(): number | null {
		return this.startMoment.value;
	}

	set pickaxAddStartMoment(moment: number | null) {
		this.startMoment.value = moment;
	}

	/** Credits the pickaxes that have come while the game was closed. */
	override initLoadData(): void {
		const start = this.pickaxAddStartMoment;
		const now = wholeSeconds(Tools.GetNowTime()) * SECOND;
		if (start === null) this.pickaxAddStartMoment = now;
		else this.catchUp(start, now);
		if (this.pickaxCount < 0) UserData.Instance.setItem(ASSET_TYPE.MinePickax, 0);
		this.startTimer(() => this.upatePickaxCd(), 0.1);
	}

	/** Credits a pickaxe that is due. After a while in the background the others follow one by one. */
	upatePickaxCd(): void {
		const { pickaxAddStartMoment: startMoment, pickaxCd } = this;
		if (startMoment === null || this.pickaxCount >= this.pickaxMaxCount) return;
		if (wholeSeconds(Tools.GetNowTime() - startMoment) < pickaxCd) return;
		UserData.Instance.addItem(ASSET_TYPE.MinePickax, 1);
		this.pickaxAddStartMoment = startMoment + pickaxCd * SECOND;
	}

	/** Wears out a pickaxe. */
	userPickax(): void {
		if (this.pickaxCount === this.pickaxMaxCount) this.pickaxAddStartMoment = Tools.GetNowTime();
		UserData.Instance.subItem(ASSET_TYPE.MinePickax, 1);
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.MineUsePickax);
	}

	countOf(tool: MINE_TOOL_TYPE): number {
		return Number(UserData.Instance.getItem(mineTools[tool].item));
	}

	/** How often a video gives some of this tool today. */
	videosLeft(tool: MINE_TOOL_TYPE): number {
		return GameConst.PICKAX_AD_DAILY_COUNT - MgrAds.Instance.getAdTimes(mineTools[tool].counter);
	}

	/** Grants what a video gives. */
	payVideo(tool: MINE_TOOL_TYPE): void {
		const { item, counter, gift } = mineTools[tool];
		MgrAds.Instance.addTodayTimes(counter);
		UserData.Instance.addItem(item, gift(), { type: AssetGetType.Mine });
	}

	private catchUp(start: number, now: number): void {
		const { pickaxCount, pickaxMaxCount, pickaxCd } = this;
		const elapsed = (now - start) / SECOND;
		const due = Math.floor(elapsed / pickaxCd);
		if (pickaxCount + due < pickaxMaxCount) {
			UserData.Instance.addItem(ASSET_TYPE.MinePickax, due);
			this.pickaxAddStartMoment = now - (elapsed - due * pickaxCd) * SECOND;
		} else {
			if (pickaxCount < pickaxMaxCount) UserData.Instance.setItem(ASSET_TYPE.MinePickax, pickaxMaxCount);
			this.pickaxAddStartMoment = now;
		}
	}
}

function wholeSeconds(time: number): number {
	return Math.trunc(time / SECOND);
}
