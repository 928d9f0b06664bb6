/*
 * Shows the gifts of a parade for squad and ring, and has a new squad gift confirmed before the
 * battle. The offer comes in through reuse, while the earlier gifts and the ring are read from
 * MgrLegionRush at each showing. The kind of offer decides which button shows and how the new gift
 * is set apart from the old ones. Confirming writes the ring and the wave data back to
 * MgrLegionRush and then starts the battle; closing changes nothing there.
 */
import {
	AssetMgr,
	BUNDLE_NAMES,
	IMAGE_ICON_PATH,
	LegionHeroRingAddType,
	LegionUpType,
	QUALITY_NAME,
} from "../../../core";
import { type Button, component, instantiate, type Node, type Prefab, type Sprite } from "../../../engine";
import { MgrAds } from "../../../platform";
import { HeroData } from "../../../player";
import { HeroCfg, LegionHeroCfg, type LegionOffer } from "../../../tables";
import { UIBase, type UIGradeLabel, VIEW_ANIM_EVENT } from "../../../ui";
import { BattleLegionRush } from "../BattleLegionRush";
import { firstRingQuality, MgrLegionRush } from "../MgrLegionRush";
import { addHint } from "./addHint";
import { breathe } from "./breathe";
import { describeBonus } from "./describeBonus";
import { fitLines, LINE } from "./fitLines";
import { UILegionPropDescItem } from "./UILegionPropDescItem";
import type { UILegionRing } from "./UILegionRing";

export interface LegionDetailData {
	/** The gift that is taken, or was just earned; one with the id 0 when the player only looks. */
	readonly waveData: LegionOffer;
	/**
	 * Counts as 0 for the ring when it isn't given.
	 */
	readonly heroNum?: number;
	/** `Plimber` asks to confirm a gift for the squad, `Ring` only shows. */
	readonly upType: LegionUpType;
}

/** All gifts of a parade so far, and the ring. */
@component("UILegionPropDetailView")
export class UILegionPropDetailView extends UIBase {
	itemPrefab!: Prefab;
	heroIcon!: Sprite;
	heroBg!: Sprite;
	heroPropContent!: Node;
	ringPropContent!: Node;
	ringCmp!: UILegionRing;
	/** The ring's quality; or, with the arrow between them, the former and the new one. */
	qualityLabel1!: UIGradeLabel;
	jiantouNode!: Node;
	qualityLabel2!: UIGradeLabel;
	enterBattleBtn!: Button;
	closeBtn!: Button;

	/**
	 * Set by reuse, which must come before onEnable and confirm.
	 */
	private data!: LegionDetailData;

	override reuse(data: LegionDetailData): void {
		this.data = data;
	}

	override onLoad(): void {
		this.enterBattleBtn.node.on("click", this.confirm, this);
		this.closeBtn.node.on("click", this.close, this);
		addHint(this.ringCmp.node, "LogionRewardWeakGuide");
	}

	override onEnable(): void {
		this.refresh();
		MgrAds.Instance.hideBanner();
	}

	private refresh(): void {
		const { waveData, heroNum = 0, upType } = this.data;
		// A squad gift must be confirmed, so it gets the battle button and no way to close; a ring
		// gift gets the close button alone.
		this.enterBattleBtn.node.active = upType === LegionUpType.Plimber;
		this.closeBtn.node.active = upType === LegionUpType.Ring;
		const { icon } = HeroCfg.Instance.get(HeroData.Instance.battleId)!;
		this.heroIcon.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${IMAGE_ICON_PATH}/${icon}`);
		breathe(this.heroBg.node);
		this.ringCmp.init(
			MgrLegionRush.Instance.getCurRingId(),
			LegionHeroCfg.Instance.getTotalAddValue(heroNum, LegionHeroRingAddType.AddQuality),
		);
		// Before there is a ring, the quality that a squad of this size would start with is shown.
		// An offer whose propId is 0 raises the quality instead of a bonus.
		this.showQuality(MgrLegionRush.Instance.getRing()?.quality ?? firstRingQuality(heroNum), waveData.propId === 0);
		this.showGifts(waveData);
	}

	private showQuality(quality: number, isRaised: boolean): void {
		// A raised quality of 3 shows 2, the arrow and 3, given that more than 3 names exist. Once
		// the quality reaches the number of names, it stands alone without an arrow.
		const hasRisen = isRaised && quality < QUALITY_NAME.length;
		for (const node of [this.jiantouNode, this.qualityLabel2.node]) node.active = hasRisen;
		this.qualityLabel1.setGrade(hasRisen ? quality - 1 : quality);
		this.qualityLabel2.setGrade(quality);
	}

	/** The new gift first, then what was there before. */
	private showGifts({ propId, upType, upNumValue }: LegionOffer): void {
		// Both columns go through the same steps; the type ties each list to its gifts.
		const lists = [
			{ content: this.heroPropContent, type: LegionUpType.Plimber },
			{ content: this.ringPropContent, type: LegionUpType.Ring },
		];
		// Fills a column and returns its number of lines, from which the common height follows
		// below.
		const counts = lists.map(({ content, type }) => {
			content.removeAllChildren();
			const gifts = MgrLegionRush.Instance.giftsFor(type);
			if (type === upType) {
				// A ring gift of 10 with a sum of 25 shows as a new line of 10 and an old one of
				// 15. If the sum was 10 as well, 0 is left and the old line falls away.
				this.addLine(content, propId, upNumValue, true);
				// set in the ring already, while one for the squad still has to be confirmed
				if (type === LegionUpType.Ring) gifts.set(propId, (gifts.get(propId) ?? 0) - upNumValue);
			}
			for (const [prop, sum] of gifts) if (sum > 0) this.addLine(content, prop, sum);
			const { length } = content.children.filter(({ isValid }) => isValid);
			// Counted from the nodes and not from the gifts, as addLine may leave one out.
			content.parent!.getChildByName("none")!.active = length === 0;
			return length;
		});
		const boxes = lists.map(({ content }) => content.parent!);
		// The longer list sets the height of both columns, and an empty one still has room for the
		// "none" text.
		const lines = Math.max(1, ...counts);
		const foot = [this.enterBattleBtn.node, this.closeBtn.node];
		// The content's y is negative, so subtracting it adds the head: with y at -292, the box
		// gets 292 + 16 beyond its lines.
		fitLines(boxes, lines * LINE + 16 - this.heroPropContent.y, foot);
		for (const { parent, y } of [this.heroPropContent, this.ringPropContent]) {
			const height = lines * LINE + 8;
			// The ground is centred on the lines and 8 higher than they are, 4 above and 4 below.
			Object.assign(parent!.getChildByName("ground")!, { height, y: y - (lines * LINE) / 2 });
		}
	}

	private addLine(content: Node, propId: number, value: number, isNew = false): void {
		// No line for propId 0: a rise in quality shows in the grades, and an empty offer has
		// nothing to tell.
		if (propId <= 0) return;
		const line = instantiate(this.itemPrefab);
		content.addChild(line);
		line.getComponent(UILegionPropDescItem)!.init(isNew, describeBonus(propId, value));
	}

	/** Takes the gift. */
	private confirm(): void {
		const { waveData, heroNum } = this.data;
		// Ring and wave data must be set before the battle is entered. A missing heroNum becomes 0
		// for the ring but is passed on as it is with the wave data.
		MgrLegionRush.Instance.makeRing(waveData, heroNum ?? 0);
		MgrLegionRush.Instance.setCurWaveData({ waveData, heroNum });
		void BattleLegionRush.Instance.enterBattle();
	}

	private close(): void {
		this.node.emit(VIEW_ANIM_EVENT.Close);
	}
}
