/*
 * Lets the player take one gift before a wave of the parade. `reuse` stores the wave and the
 * squad's size, `onEnable` draws the ring and the gifts from them, and `choose` hands the taken
 * offer to MgrLegionRush. From there a ring's gift leads straight into battle, while other gifts
 * open the detail view first. The same detail view serves as a preview of the ring.
 */
import {
	AssetMgr,
	BUNDLE_NAMES,
	GAME_LEVEL_TYPE,
	GameConst,
	IMAGE_ICON_PATH,
	Language,
	LegionUpType,
	MgrUi,
	UIPrefabs,
	Utils,
} from "../../../core";
import { type Button, component, instantiate, type Node, type Prefab, type Sprite } from "../../../engine";
import { MgrAds, VideoType } from "../../../platform";
import { type LegionOffer, LegionRandCfg, RingCfg } from "../../../tables";
import { RewardedButton, ringColor, Toast, UIBase, type UIGradeLabel } from "../../../ui";
import { MgrLevel } from "../../levels/MgrLevel";
import { BattleLegionRush } from "../BattleLegionRush";
import { firstRingQuality, MgrLegionRush } from "../MgrLegionRush";
import { breathe } from "./breathe";
import { fitLines } from "./fitLines";
import type { LogionSelectWeakGuide } from "./LogionSelectWeakGuide";
import type { UILegionProgressView } from "./UILegionProgressView";
import { UILegionPropItem } from "./UILegionPropItem";

export interface LegionChoiceData {
	/** From 1. */
	readonly wave: number;
	/** Captain and members; only the first choice of a parade knows it. */
	readonly heroNum?: number;
}

/** Between two gifts. */
export const GIFT_GAP = 32;

/** Looks at what the ring is like without choosing anything. */
const PREVIEW: LegionOffer = {
	id: 0,
	propId: -1,
	upType: LegionUpType.Ring,
	upNumValue: 0,
	enemy: [],
	isPowerEnemy: false,
};

/** Before each wave of a parade: the gifts of the crowd, one of which may be taken. */
@component("UILegionSelectPropView")
export class UILegionSelectPropView extends UIBase {
	qualityLabel!: UIGradeLabel;
	ringIcon!: Sprite;
	ringBg!: Sprite;
	propListItem!: Prefab;
	content!: Node;
	tipBtn!: Button;
	tipBtnBg!: Button;
	enterBtn!: Button;
	exitBtn!: Button;
	/** Other gifts for a video, once a wave. */
	refreshBtn!: Button;
	progressItem!: UILegionProgressView;
	legionRewardGuide!: LogionSelectWeakGuide;

	wave = 1;
	heroNum: number | undefined;
	/** What was shown last, in this parade or another. */
	private randData: LegionOffer[] = [];

	/**
	 * Has to run before `onEnable`, which reads both values. A later choice without `heroNum` also
	 * clears the old one.
	 */
	override reuse({ wave, heroNum }: LegionChoiceData): void {
		this.wave = wave;
		this.heroNum = heroNum;
	}

	override onLoad(): void {
		for (const tip of [this.tipBtn, this.tipBtnBg]) tip.node.on("click", this.preview, this);
		this.enterBtn.node.on("click", this.choose, this);
		this.exitBtn.node.on("click", this.leave, this);
		this.refreshBtn.getComponent(RewardedButton)!.offer = {
			ad: VideoType.AdLegionReFresh,
			// The count goes up first, because `showRefresh` compares it with the limit to decide
			// whether the button stays.
			pay: () => {
				MgrLegionRush.Instance.addAdsCount(1);
				this.showRefresh();
				this.refreshList();
			},
		};
	}

	override onEnable(): void {
		this.setRing();
		this.refreshList();
		this.showRefresh();
		// Asks the battle's own count, which is 0 before the first wave, and not `wave`, which
		// starts at 1.
		if (BattleLegionRush.Instance.currWave === 0) this.legionRewardGuide.show();
		else this.legionRewardGuide.hide();
		MgrAds.Instance.hideBanner();
	}

	/** Draws new gifts, without one of those that were shown last. */
	refreshList(): void {
		// One of the last offers, picked at random, is barred from the new draw; -1 bars none when
		// nothing was shown yet. The other old gifts may come again.
		const excluded = this.randData.length > 0 ? this.randData[Utils.randomInt(this.randData.length)]!.id : -1;
		// The old cards must be gone before `fitGifts` and `choose` look for cards among the
		// children.
		this.content.removeAllChildren();
		const { ids, waveType } = MgrLegionRush.Instance.getRandomProps(this.wave, excluded);
		const difficulty = MgrLevel.Instance.getCurDifficulty(GAME_LEVEL_TYPE.LegionRush);
		this.randData = ids.map((id) => LegionRandCfg.Instance.randData(difficulty, id, waveType === 2));
		for (const offer of this.randData) {
			const card = instantiate(this.propListItem);
			this.content.addChild(card);
			// Any toggled card puts the finger away; the third argument keeps `this` on the guide.
			card.on("toggle", this.legionRewardGuide.hide, this.legionRewardGuide);
			card.getComponent(UILegionPropItem)!.init(offer);
		}
		this.progressItem.init(this.wave);
		// Comes last, when all cards are in place and can be measured.
		this.fitGifts();
	}

	/** Every fifth wave has one gift more. */
	private fitGifts(): void {
		const cards = this.content.getComponentsInChildren(UILegionPropItem);
		// Starting at minus one gap takes back the gap counted after the last card. Three cards of
		// 200 make -32 + 3 * 232 = 664, which is 600 and two gaps.
		const height = cards.reduce((sum, { node }) => sum + node.height + GIFT_GAP, -GIFT_GAP);
		// Works from the present height of `content`, so repeated draws add up no error: a list of
		// the same height changes nothing.
		fitLines([this.content], height, [this.enterBtn.node, this.exitBtn.node, this.refreshBtn.node]);
	}

	private setRing(): void {
		const ring = MgrLegionRush.Instance.getRing();
		// Before there is a ring, the squad's size foretells the quality of the first one.
		const quality = ring?.quality ?? firstRingQuality(this.heroNum ?? 0);
		const { icon } = RingCfg.Instance.get(ring?.originId ?? RingCfg.Instance.getOriginRingId())!;
		this.ringIcon.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${icon}`);
		this.ringBg.node.color = ringColor(quality);
		this.qualityLabel.setGrade(quality);
		breathe(this.ringBg.node);
	}

	private showRefresh(): void {
		this.refreshBtn.node.active = MgrLegionRush.Instance.getAdsCount() < GameConst.LEGION_AD_REFRESH_NUM;
	}

	private choose(): void {
		const cards = this.content.getComponentsInChildren(UILegionPropItem);
		const waveData = cards.find((card) => card.isChosen)?.offer;
		// Without a chosen card the view stays open and nothing is stored.
		if (!waveData) {
			Toast.tip(Language.Instance.getLangByID("select_join_tip"));
			return;
		}
		const { heroNum } = this;
		// Stored before either way on, as `enterBattle` is given no offer.
		MgrLegionRush.Instance.setCurWaveData({ waveData, heroNum });
		if (waveData.upType === LegionUpType.Ring) void BattleLegionRush.Instance.enterBattle();
		else this.showDetail(waveData, LegionUpType.Plimber);
		MgrLegionRush.Instance.reportRushChoseProp();
	}

	private preview(): void {
		// A copy, so that setting a field of the offer elsewhere cannot alter the shared constant.
		this.showDetail({ ...PREVIEW }, LegionUpType.Ring);
	}

	private showDetail(waveData: LegionOffer, upType: LegionUpType): void {
		const data = { waveData, heroNum: this.heroNum, upType };
		void MgrUi.Instance.openViewAsync(UIPrefabs.LegionPropDetailView, { data });
	}

	private leave(): void {
		// The views close before the mode is left, so that this does not also close the end view
		// which appears on leaving.
		MgrUi.Instance.closeAll();
		void BattleLegionRush.Instance.delegate.exitBossLevel();
	}
}
