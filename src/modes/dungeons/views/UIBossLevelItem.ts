import {
	type Amount,
	AssetMgr,
	BUNDLE_NAMES,
	GAME_LEVEL_TYPE,
	IMAGE_ICON_PATH,
	type LanguageLabel,
	MgrUi,
	NumberPlus,
	UIBossLevelItemHelperPrefab,
	upToDate,
} from "../../../core";
import { type Button, Component, component, type Label, type Node, Sprite } from "../../../engine";
import { UserData } from "../../../player";
import { AssetCfg } from "../../../tables";
import { DUNGEONS } from "../../levels/dungeons";
import { MgrLevel } from "../../levels/MgrLevel";

/** An entrance on the page of dungeons: the difficulty, what a win pays, and the keys that are left today. */
@component("UIBossLevelItem")
export class UIBossLevelItem extends Component {
	levelType = GAME_LEVEL_TYPE.BossRush;
	rewardLabel!: Label;
	/** Its text has a place for the "difficulty". */
	difficultyLabel!: LanguageLabel;
	keyCount!: Label;
	keyIcon!: Sprite;
	btnAdd!: Button;
	btnSub!: Button;
	btnEnter!: Button;
	btnHelper!: Button;
	/** Shows while there is a key … */
	keyInfo!: Node;
	/** … and this while a video must stand in for one. */
	adInfo!: Node;
	adCount!: Label;

	override onLoad(): void {
		this.btnAdd.node.on("click", this.onClicKAdd, this);
		this.btnSub.node.on("click", this.onClicKSub, this);
		this.btnEnter.node.on("click", this.onClicKEnter, this);
		this.btnHelper.node.on("click", this.onClickHelper, this);
	}

	override onEnable(): void {
		for (const show of [this.refreshReward, this.refresh, this.refreshKeyCount]) upToDate(this, show);
		this.refreshKeyIcon();
	}

	/** What a win pays at the current difficulty. */
	calcRewardCount(): Amount {
		return MgrLevel.Instance.getReward(this.levelType)?.count ?? 0;
	}

	setReward(amount: Amount): void {
		this.rewardLabel.string = NumberPlus.format(amount);
	}

	refreshReward(): void {
		this.setReward(this.calcRewardCount());
	}

	refresh(): void {
		const levels = MgrLevel.Instance;
		const difficulty = levels.getCurDifficulty(this.levelType);
		this.btnAdd.node.active = difficulty < levels.getMaxDifficulty(this.levelType);
		this.btnSub.node.active = difficulty > 1;
		this.difficultyLabel.setVars("difficulty", difficulty);
	}

	refreshKeyCount(): void {
		const levels = MgrLevel.Instance;
		const keys = Math.floor(Number(UserData.Instance.getItem(levels.getBossLevelKey(this.levelType))));
		const videos = DUNGEONS.get(this.levelType)!.dailyVideos();
		this.keyInfo.active = keys > 0;
		this.adInfo.active = keys <= 0;
		this.keyCount.string = String(keys);
		const videosLeft = videos - levels.getAdCount(this.levelType);
		this.adCount.string = `(${videosLeft}/${videos})`;
		// A tap on it says why.
		this.btnEnter.getComponent(Sprite)!.setState(keys > 0 || videosLeft > 0 ? "normal" : "gray");
	}

	refreshKeyIcon(): void {
		showKeyIcon(this.keyIcon, MgrLevel.Instance.getBossLevelKey(this.levelType), 30);
	}

	onClicKAdd(): void {
		this.changeDifficulty(1);
	}

	onClicKSub(): void {
		this.changeDifficulty(-1);
	}

	onClicKEnter(): void {
		void MgrLevel.Instance.enterBossLevel(this.levelType);
	}

	onClickHelper(): void {
		void MgrUi.Instance.openViewAsync(UIBossLevelItemHelperPrefab, {
			data: this.levelType,
		});
	}

	private changeDifficulty(step: number): void {
		const levels = MgrLevel.Instance;
		const difficulty = levels.getCurDifficulty(this.levelType) + step;
		if (difficulty < 1 || difficulty > levels.getMaxDifficulty(this.levelType)) return;
		levels.setCurDifficulty(this.levelType, difficulty);
	}
}

/** Shows the icon of a key, as wide as it is told. */
export function showKeyIcon(sprite: Sprite, key: number, width: number): void {
	const icon = AssetCfg.Instance.get(key)?.icon;
	sprite.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${icon}`);
	if (sprite.spriteFrame) sprite.node.scale = width / sprite.spriteFrame.rawWidth;
}
