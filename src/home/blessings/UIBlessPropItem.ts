/*
 * Shows one blessing record and lets the player switch it on, free at first and for a video later.
 * init() sets the texts and the video's offer once, refreshItem() redraws level and exp, and a
 * timer redraws the time left and the buttons each second. Both buttons end in bless(), which has
 * MgrBless switch the blessing on and then draws the same record again. The timer reads itemData,
 * so init() must follow before its first tick.
 */
import { MgrBless } from "../../battle";
import { AssetMgr, BUNDLE_NAMES, GuidePlace, IMAGE_ICON_PATH, Language, TimeUtil } from "../../core";
import { type Button, Component, component, type Label, type ProgressBar, type Sprite } from "../../engine";
import { pointAt } from "../../guide";
import { VideoType } from "../../platform";
import { BlessData, type BlessRecord } from "../../player";
import { BlessLevelCfg, BlessTypeCfg } from "../../tables";
import { RewardedButton } from "../../ui";

/**
 * Looked up by a blessing's type, and types count from 1: the first entry just shifts the others,
 * so that type 1 finds AdBless1.
 */
const videos = ["", VideoType.AdBless1, VideoType.AdBless2, VideoType.AdBless3];

/** One kind of blessing: how strong it is, and the button that switches it on for twenty minutes. */
@component("UIBlessPropItem")
export class UIBlessPropItem extends Component {
	nameLable!: Label;
	descLabel!: Label;
	timeDescLabel!: Label;
	addtionLabel!: Label;
	effectTimeLabel!: Label;
	startLv!: Label;
	progressLabel!: Label;
	iconSprite!: Sprite;
	expProgress!: ProgressBar;
	/** Asks for a video. */
	obtainBtn!: Button;
	/** The first time is free. */
	freeBtn!: Button;

	itemData!: BlessRecord;

	override onLoad(): void {
		this.freeBtn.node.on("click", this.bless, this);
		this.schedule(this.timeUpdate, 1);
	}

	init(record: BlessRecord): void {
		this.itemData = record;
		const { name, desc, icon } = BlessTypeCfg.Instance.get(record.type)!;
		const language = Language.Instance;
		this.nameLable.string = language.getLangByID(name);
		this.descLabel.string = language.getLangByID(desc);
		// The 20 is written here and not read from a table, so it must be kept in step with how
		// long a blessing really lasts.
		this.timeDescLabel.string = `20${language.getLangByID("minutes")}`;
		this.iconSprite.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${icon}`);
		this.obtainBtn.getComponent(RewardedButton)!.offer = { ad: videos[record.type]!, pay: () => this.bless() };
		this.refreshItem(record);
	}

	refreshItem({ type, level, exp }: BlessRecord): void {
		const levels = BlessLevelCfg.Instance;
		const { addition, exp: needed } = levels.get(type, level)!;
		// The last level has nothing to fill: its bar is full and the text says so. Below it, 3
		// exp of 5 needed would give a bar of 0.6 and the text 3/5.
		const isLast = level === levels.maxLevel(type);
		this.addtionLabel.string = `${addition}%`;
		this.startLv.string = String(level);
		this.expProgress.progress = isLast ? 1 : exp / needed;
		this.progressLabel.string = isLast ? Language.Instance.getLangByID("MaxLevel") : `${exp}/${needed}`;
		this.timeUpdate();
	}

	refreshBtn(): void {
		const { type } = this.itemData;
		const isFresh = BlessData.Instance.isFresh(type);
		// A fresh blessing offers the free button, a used one the video, and a running one its
		// time instead of the video. Hiding the label's parent takes the clock beside it along.
		const isRunning = this.remainTime > 0;
		this.freeBtn.node.active = isFresh;
		this.obtainBtn.node.active = !isFresh && !isRunning;
		this.effectTimeLabel.node.parent!.active = isRunning;
		// The place depends on the type, so the guide can tell the blessings apart. It is set
		// again with each refresh, because the button to point at changes after the first use.
		pointAt(GuidePlace.Bless + type, (isFresh ? this.freeBtn : this.obtainBtn).node);
	}

	timeUpdate(): void {
		this.effectTimeLabel.string = TimeUtil.msToHMS(this.remainTime, ":", false);
		this.refreshBtn();
	}

	private get remainTime(): number {
		return BlessData.Instance.getRemainTime(this.itemData.type);
	}

	private bless(): void {
		MgrBless.Instance.switchOn(this.itemData.type);
		this.refreshItem(this.itemData);
	}
}
