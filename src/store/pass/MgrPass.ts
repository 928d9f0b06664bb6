import { ASSET_TYPE, form, GameConst, GlobalEvent, gameDayIn, ITEM_TYPE, Kept, MgrBase, Tools } from "../../core";
import { component, globalEvents, services, type Vec2 } from "../../engine";
import { AdsManager, VideoType } from "../../platform";
import { AssetGetType, HeroData } from "../../player";
import { AssetCfg, PassCfg, PassRewardsCfg, ShopCfg } from "../../tables";
import { giveReward, UIRewardPop } from "../../ui";
import { neighbours } from "../neighbours";
import { newLevel, type PassLevel, type Season, seasonForm } from "./season";

const SEASON_DAYS = 30;

/** Diamonds in place of a hero whom the player has: what heroes are hired for. */
const FOR_OWNED_HERO = 2000;

/** The two sides of the pass: everybody's, and the one that videos open. */
const sides = {
	premium: { flag: "premiumReceived", item: "itemId1", count: "count1", event: GlobalEvent.PassReceivedPremium },
	normal: { flag: "normalReceived", item: "itemId2", count: "count2", event: GlobalEvent.PassReceivedNormal },
} as const;

/**
 * The battle pass. A season lasts a month; quests bring experience, every level has a reward on each side, and after the
 * last level more experience opens one box after another.
 */
@component("MgrPass")
export class MgrPass extends MgrBase {
	declare static Instance: MgrPass;

	private readonly season = new Kept("user-pass-datas", seasonForm);
	/** Videos watched for the premium side in this season. */
	private readonly adCount = new Kept("passAdTimes", form.number());

	get passId(): number {
		return this.season.value.passId;
	}

	set passId(passId: number) {
		this.change({ passId });
	}

	/** When the season ends. */
	get resetPassTime(): number {
		return this.season.value.resetTime ?? 0;
	}

	set resetPassTime(resetTime: number) {
		this.change({ resetTime, laterEnd: null });
	}

	get passActive(): boolean {
		return this.season.value.active;
	}

	set passActive(active: boolean) {
		this.change({ active });
	}

	get level(): number {
		return this.season.value.level;
	}

	set level(level: number) {
		this.change({ level });
	}

	get exp(): number {
		return this.season.value.exp;
	}

	set exp(exp: number) {
		this.change({ exp });
	}

	get premiumActive(): boolean {
		return this.season.value.premium;
	}

	set premiumActive(premium: boolean) {
		this.change({ premium });
	}

	override load(): void {
		this.season.load();
		this.adCount.load();
		if (!this.resetPassTime) this.resetPassTime = gameDayIn(SEASON_DAYS);
		this.shortenSeason();
	}

	override initLoadData(): void {
		if (this.passActive) {
			for (let level = 1; level <= Math.min(this.level, GameConst.PASS_MAX_LEVEL); level++) {
				if (!this.getLevelData(level)) this.createLevelData(level);
			}
			this.checkPassReset();
		} else {
			this.activePass();
		}
		this.startTimer(() => this.checkPassReset());
	}

	/** Begins the player's first season. */
	activePass(): void {
		this.resetPass();
		this.passActive = true;
	}

	/** Begins the next season when this one is over. */
	checkPassReset(): void {
		this.restoreEnd();
		if (Tools.GetNowTime() <= this.resetPassTime) return;
		this.resetPass();
		this.passId = PassCfg.Instance.getNext(this.passId);
		neighbours.passQuests.genAll();
		for (const event of [GlobalEvent.PassLevelChange, GlobalEvent.PassActivePremium]) globalEvents.emit(event);
	}

	/** Clears all progress, for a season that begins today. */
	resetPass(): void {
		this.change({ level: 0, exp: 0, premium: false, data: {} });
		this.resetPassTime = gameDayIn(SEASON_DAYS);
		this.adCount.value = 0;
	}

	save(): void {
		this.season.save();
	}

	// Levels

	getLevelData(level: number): Readonly<PassLevel> | undefined {
		return this.season.value.data[level];
	}

	getAllLevelData(): Readonly<Record<number, Readonly<PassLevel>>> {
		return this.season.value.data;
	}

	createLevelData(level: number): Readonly<PassLevel> {
		return this.season.change(({ data }) => (data[level] = newLevel(level)));
	}

	addExp(amount: number): void {
		const { PASS_MAX_LEVEL, PASS_MAX_EXP } = GameConst;
		const previous = this.level;
		this.exp += amount;
		while (this.level < PASS_MAX_LEVEL && this.exp >= PASS_MAX_EXP) {
			this.exp -= PASS_MAX_EXP;
			this.level++;
			this.createLevelData(this.level);
		}
		if (this.level >= PASS_MAX_LEVEL) globalEvents.emit(GlobalEvent.PassExtralExpChange);
		if (this.level > previous) globalEvents.emit(GlobalEvent.PassLevelChange);
		else if (this.level < PASS_MAX_LEVEL) globalEvents.emit(GlobalEvent.PassExpChange);
	}

	// The premium side

	getAdCount(): number {
		return this.adCount.value;
	}

	/** How many videos open the premium side. */
	getTotalCount(): number {
		return ShopCfg.Instance.get(GameConst.PASS_SHOPID)!.price;
	}

	/** Shows a video towards the premium side; settles when it has ended. */
	async requestActivePremium(): Promise<void> {
		await AdsManager.getInstance().showRewardedVideo({
			AdsType: VideoType.AdPass,
			OpenUi: VideoType.AdPass,
			onSucceed: () => this.countAd(),
		});
	}

	// Rewards

	/** Takes a level's premium reward, which flies from this place. False when there is none to take. */
	receivePremiumReward(level: number, worldPosition: Vec2): boolean {
		return this.receive("premium", level, worldPosition);
	}

	/** What a level gives on one of its sides. Seasons come round again, but a hero joins only once. */
	rewardOf(side: keyof typeof sides, level: number): { readonly id: number; readonly count: number } {
		const { flag, item, count } = sides[side];
		const row = PassRewardsCfg.Instance.getLevel(this.passId, level)!;
		const isHero = AssetCfg.Instance.get(row[item])?.type === ITEM_TYPE.Hero;
		const reached = this.getLevelData(level);
		const isOwned = isHero && (reached?.[flag] ? reached.heroWasOwned : HeroData.Instance.getData(row[item]));
		return isOwned ? { id: ASSET_TYPE.Diamond, count: FOR_OWNED_HERO } : { id: row[item], count: row[count] };
	}

	receiveNormallReward(level: number, worldPosition: Vec2): boolean {
		return this.receive("normal", level, worldPosition);
	}

	/** Extra rewards that wait. */
	getExtralReceiveCount(): number {
		const isBeyond = this.passActive && this.level >= GameConst.PASS_MAX_LEVEL;
		return isBeyond ? Math.floor(this.exp / GameConst.PASS_MAX_EXP) : 0;
	}

	/** Takes one extra reward. */
	receiveExtralRewsrd(): boolean {
		if (this.getExtralReceiveCount() === 0) return false;
		this.exp -= GameConst.PASS_MAX_EXP;
		this.level++;
		give(PassCfg.Instance.get(this.passId)!.extraRewardId, 1);
		globalEvents.emit(GlobalEvent.PassReceivedExtral);
		return true;
	}

	/** The rewards that can be taken now. */
	waiting(): { readonly side: keyof typeof sides; readonly level: number }[] {
		if (!this.passActive) return [];
		const open = (["normal", "premium"] as const).filter((side) => side === "normal" || this.premiumActive);
		const levels = Object.values(this.getAllLevelData());
		return levels.flatMap((reached) => {
			return open.filter((side) => !reached[sides[side].flag]).map((side) => ({ side, level: reached.level }));
		});
	}

	private receive(side: keyof typeof sides, level: number, worldPosition: Vec2): boolean {
		const { flag, event } = sides[side];
		const reached = this.getLevelData(level);
		if (!this.passActive) {
			services.log.warn("通信证未开通 level", level);
			return false;
		}
		if (side === "premium" && !this.premiumActive) {
			services.log.warn("高级通行证未开通 level", level);
			return false;
		}
		if (!reached || reached[flag]) {
			services.log.warn("没有找到对应的等级领取数据 或已领取 level", level, reached);
			return false;
		}
		const { id, count } = this.take(side, level);
		give(id, count, worldPosition);
		globalEvents.emit(event);
		return true;
	}

	/** Notes a reward as taken and answers what it was. */
	private take(side: keyof typeof sides, level: number): { readonly id: number; readonly count: number } {
		const { flag, item } = sides[side];
		const reward = this.rewardOf(side, level);
		const isReplaced = reward.id !== PassRewardsCfg.Instance.getLevel(this.passId, level)![item];
		this.season.change(({ data }) => {
			data[level]![flag] = true;
			if (isReplaced) data[level]!.heroWasOwned = true;
		});
		return reward;
	}

	private countAd(): void {
		this.adCount.value++;
		if (this.premiumActive || this.getAdCount() < this.getTotalCount()) return;
		this.premiumActive = true;
		globalEvents.emit(GlobalEvent.PassActivePremium);
	}

	/** A season that would last too long, because the clock was changed, ends as early as the player's level suggests. */
	private shortenSeason(): void {
		if (this.resetPassTime <= gameDayIn(SEASON_DAYS)) return;
		const laterEnd = this.season.value.laterEnd ?? this.resetPassTime;
		this.change({ resetTime: gameDayIn(SEASON_DAYS - Math.ceil(this.level / 1.5)), laterEnd });
	}

	/** Goes back to the end that the season had before, once that isn't too far away any more: the clock is right again. */
	private restoreEnd(): void {
		const { laterEnd } = this.season.value;
		if (laterEnd !== null && laterEnd <= gameDayIn(SEASON_DAYS)) this.resetPassTime = laterEnd;
	}

	private change(changes: Partial<Season>): void {
		this.season.change((season) => Object.assign(season, changes));
	}
}

function give(id: number, count: number, sourcePos?: Vec2): void {
	const isBox = giveReward({ id, count }, "PassRewardView", { sourcePos, type: AssetGetType.Pass });
	if (!isBox && sourcePos) void UIRewardPop.addPop(AssetCfg.Instance.get(id)!.icon, count, 0, sourcePos);
}
