import { Language, RANK_UP_TYPE } from "../../../core";
import { type Button, Component, component, type Label, type Sprite, type SpriteFrame } from "../../../engine";
import { RankActData } from "../../../player";
import { RankCfg, RankLeagueCfg, type RankPlayer } from "../../../tables";
import { UIAssetListInfo } from "../../../ui";
import { MgrRankAct } from "../MgrRankAct";
import { MYSELF } from "../rivals";
import { leagueIcon } from "./leagueIcon";

/** Places with a rosette, a ground and a present of their own. */
export const STEPS = 3;
/** Paints the plain rosette of everybody else. */
const MINE = "#CDF056";
const THEIRS = "#FFD6B1";

/** A place in the ranking. */
@component("UIRankActItem")
export class UIRankActItem extends Component {
	rankIndexLabel!: Label;
	rankNameLabel!: Label;
	rankPointLabel!: Label;
	/** Up, on, or down: where this place leads. */
	upRankSprite!: Sprite;
	rankTypeSprite!: Sprite;
	rankBgSprite!: Sprite;
	rankRewardSprite!: Sprite;
	rankIndexSprite!: Sprite;
	rankRewardBtn!: Button;
	/** The first three places, then everybody. */
	rankIndexFrames: SpriteFrame[] = [];
	/** The first three places, everybody, the player. */
	rankBgFrames: SpriteFrame[] = [];
	rankBoxFrames: SpriteFrame[] = [];
	/** By `RANK_UP_TYPE`, from `Up`. */
	upRankFrames: SpriteFrame[] = [];

	private rankId = 0;
	private playerId = 0;

	override onLoad(): void {
		this.rankRewardBtn.node.on("click", this.rewardBtnClick, this);
	}

	init(rankId: number, playerId: number): void {
		this.rankId = rankId;
		this.playerId = playerId;
		this.refresh();
	}

	private get place(): number {
		return MgrRankAct.Instance.getPlayerRank(this.rankId, this.playerId);
	}

	private refresh(): void {
		const { rankId, place } = this;
		const player = MgrRankAct.Instance.getPlayerByRank(rankId, place)!;
		const isMe = this.playerId === MYSELF;
		const isOnStep = place < STEPS;
		this.rankIndexLabel.string = String(place + 1);
		this.rankPointLabel.string = String(player.point);
		this.rankNameLabel.string = nameOf(player);
		this.rankRewardSprite.node.active = isOnStep;
		if (isOnStep) this.rankRewardSprite.spriteFrame = this.rankBoxFrames[place]!;
		this.rankIndexSprite.spriteFrame = this.rankIndexFrames[Math.min(place, STEPS)]!;
		this.rankIndexSprite.node.color = isOnStep ? "#FFFFFF" : isMe ? MINE : THEIRS;
		this.rankBgSprite.spriteFrame = this.rankBgFrames[isMe ? STEPS + 1 : Math.min(place, STEPS)]!;
		const move = RankLeagueCfg.Instance.getUpRankTag(RankActData.Instance.getData(rankId).rankType, place);
		this.upRankSprite.spriteFrame = this.upRankFrames[move - RANK_UP_TYPE.Up]!;
		this.rankTypeSprite.spriteFrame = leagueIcon(MgrRankAct.Instance.getNextLeague(rankId, place));
	}

	private rewardBtnClick(): void {
		const { place } = this;
		if (place >= STEPS) return;
		const { ids, nums } = RankCfg.Instance.getRankReward(this.rankId, place);
		void UIAssetListInfo.showPops(ids.map(Number), nums, this.rankRewardBtn.node);
	}
}

/** The player's own name is a text of the game. */
function nameOf({ id, cnName, engName, enName }: RankPlayer): string {
	const { Instance: language } = Language;
	if (id === MYSELF) return language.getLangByID(enName);
	return language.current === "zh" ? cnName : engName || enName;
}
