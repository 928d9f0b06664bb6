/*
 * Builds an ordered table of offers, in which the order decides what is taken first. The habit in
 * `films.ts` walks it: it checks `opens`, calls `find`, awaits the function it gets back, and
 * stops there until its next turn. A falsy answer from `find` means nothing is on offer now. Some
 * offers show the film through `watch` and pay when it succeeds; others leave the asking to a
 * manager's own method. The offers hold no state themselves: `find` reads the managers anew, and
 * they are reached only inside functions because the table is built when the module loads.
 */
import { MgrBless } from "../../../src/battle";
import { ASSET_TYPE, GameConst, QUEST_STATUS, SHOP_TYPE, SUMMON_TYPE, UNLOCKSYS_ID } from "../../../src/core";
import { MailMgr, MgrRoulette } from "../../../src/events";
import { MailState } from "../../../src/events/mail/MailMgr";
import { MgrHero, MgrTrait } from "../../../src/heroes";
import { MgrBattleChest } from "../../../src/home";
import { COINS } from "../../../src/home/chest/MgrBattleChest";
import { MgrMine, MgrMineResearch, MINE_TOOL_TYPE } from "../../../src/mine";
import { mineTools } from "../../../src/mine/MgrMineTools";
import { entrances, MgrLevel } from "../../../src/modes";
import { AD_TYPE, AdsManager, MgrAds, VideoType } from "../../../src/platform";
import { BattleChestData, BlessData, MgrObtain } from "../../../src/player";
import { QuestDaily } from "../../../src/quests";
import { MgrPass, MgrShop, MgrSummon } from "../../../src/store";
import { SHOP_STATUS } from "../../../src/store/shop/record";
import { BlessTypeCfg, ShopCfg } from "../../../src/tables";
import { isFreeToGo, keysOf } from "./dungeons";
import { amountOf, NOWHERE, TAP, VISIT } from "./habit";

/** Something that the game gives for a film. */
interface FilmOffer {
	/**
	 * The system that must be unlocked before `find` is called; an offer without it is tried at
	 * any time.
	 */
	readonly opens?: UNLOCKSYS_ID;
	/** How to ask for the next one, if there is one now. */
	find(): (() => unknown) | undefined | false;
	/** What the way there takes. */
	readonly seconds?: number;
}

/** For what a view pays by itself. */
const watch = (ad: string, pay: () => void) => () =>
	AdsManager.getInstance().showRewardedVideo({ AdsType: ad, OpenUi: ad, onSucceed: pay });

/**
 * The limit itself is excluded: with a limit of 3, counts 0 to 2 pass and 3 doesn't.
 */
const isLeftToday = (counter: AD_TYPE, limit: number) => MgrAds.Instance.getAdTimes(counter) < limit;

function chest(): FilmOffer {
	const find = () => {
		const chests = MgrBattleChest.Instance;
		// Looking already acts here: `sendOut` and `next` run before the film is asked for, so
		// call `find` only when its answer will be used at once.
		if (!chests.sendOut()) return undefined;
		// Read before `next()` and kept, so that the film and the claim are for the same type.
		const { type } = BattleChestData.Instance.getData();
		chests.next();
		return watch(type === COINS ? VideoType.AdGold : VideoType.AdDiamand, () => chests.claim(type, NOWHERE));
	};
	return { opens: UNLOCKSYS_ID.FlyChest, find, seconds: 2 * TAP };
}

function idleBonus(): FilmOffer {
	const take = watch(VideoType.AdObtain, () => MgrObtain.Instance.receiveBouns());
	return { opens: UNLOCKSYS_ID.Hangup, find: () => MgrObtain.Instance.getBonusEnable() && take };
}

/** The first time of each costs nothing, and is another habit's. */
function blessing(): FilmOffer {
	const isOver = (type: number) => {
		const { exp, level, remainTime } = BlessData.Instance.getData(type);
		// Experience or a level above 1 shows that it has been used before. At level 1 with no
		// experience it is passed over, even with no time remaining; at level 2 with 0 left it
		// counts.
		return (exp > 0 || level > 1) && remainTime <= 0;
	};
	const find = () => {
		const over = Object.values(BlessTypeCfg.Instance.cfg).find(({ type }) => isOver(type));
		return over && watch(`AdBless${over.type}`, () => MgrBless.Instance.switchOn(over.type));
	};
	return { opens: UNLOCKSYS_ID.Bless, find };
}

function cards(type: Parameters<MgrSummon["adSummon"]>[0], opens: UNLOCKSYS_ID): FilmOffer {
	const find = () => {
		const summon = MgrSummon.Instance;
		// Both must hold: a view is left, and the wait since the last one has run out.
		return summon.getAdCount(type) > 0 && summon.getAdCd(type) <= 0 && (() => summon.adSummon(type));
	};
	return { opens, find, seconds: 2 * VISIT };
}

function goods(): FilmOffer {
	const find = () => {
		const shop = MgrShop.Instance;
		const next = Object.values(ShopCfg.Instance.cfg).find(({ id, type, currency }) => {
			const isForFilms = currency === ASSET_TYPE.Ad && type !== SHOP_TYPE.Pass;
			// Goods without a record have no status and are passed over.
			return isForFilms && shop.getData(id)?.status === SHOP_STATUS.Open && shop.checkLimitEnable(id);
		});
		return next && (() => shop.requestBuy(next.id));
	};
	return { opens: UNLOCKSYS_ID.Shop, find };
}

/** The premium side, and what lies there. */
function pass(): FilmOffer {
	const find = () => {
		const book = MgrPass.Instance;
		// Until the premium side is active, activating it is the whole offer; afterwards one
		// waiting premium reward is fetched per call.
		if (!book.premiumActive) return () => book.requestActivePremium();
		const next = book.waiting().find(({ side }) => side === "premium");
		return next && (() => book.receivePremiumReward(next.level, NOWHERE));
	};
	return { opens: UNLOCKSYS_ID.Pass, find };
}

function wheel(): FilmOffer {
	const turn = () => {
		MgrRoulette.Instance.spin();
		MgrRoulette.Instance.settle();
	};
	// A free spin holds this offer back, so no film is spent while one is there.
	const isReady = () => !MgrRoulette.Instance.freeSpinEnable() && MgrRoulette.Instance.spinEnable();
	return { opens: UNLOCKSYS_ID.Wheel, find: () => isReady() && watch(VideoType.AdSpin, turn) };
}

function letter(): FilmOffer {
	const find = () => {
		const post = MailMgr.Instance;
		const next = post.getMailByState(MailState.Show).find(({ id }) => post.getMailCfg(id).ad);
		return next && watch(VideoType.Mail, () => post.open(next.id));
	};
	return { find };
}

function dailyQuest(): FilmOffer {
	const find = () => {
		const waiting = [...QuestDaily.Instance.questDatas.values()].find(({ status }) => status === QUEST_STATUS.InAD);
		return waiting && (() => QuestDaily.Instance.requestAd(waiting.id));
	};
	return { opens: UNLOCKSYS_ID.Task, find };
}

function shards(): FilmOffer {
	const take = watch(VideoType.AdHeroExp, () => MgrHero.Instance.payForVideo());
	return { opens: UNLOCKSYS_ID.Hero, find: () => isLeftToday(AD_TYPE.Exp, GameConst.HERO_EXP_AD_NUMBER) && take };
}

function quirks(): FilmOffer {
	const take = watch(VideoType.AdTrait, () => MgrTrait.Instance.payForVideo());
	// Having exactly the minimum still counts as short.
	const isShort = () => amountOf(ASSET_TYPE.Tailt) <= GameConst.TRAIT_MIN_NUMBER_AD;
	const find = () => isShort() && isLeftToday(AD_TYPE.Tailt, GameConst.TRAIT_AD_NUMBER) && take;
	return { opens: UNLOCKSYS_ID.Trait, find };
}

function tool(type: MINE_TOOL_TYPE): FilmOffer {
	const take = watch(mineTools[type].video, () => MgrMine.Instance.payVideo(type));
	// A single tool in stock is enough to hold the offer back.
	const isMissing = () => MgrMine.Instance.countOf(type) === 0 && MgrMine.Instance.videosLeft(type) > 0;
	return { opens: UNLOCKSYS_ID.Mine, find: () => isMissing() && take };
}

function study(): FilmOffer {
	const find = () => {
		const studies = MgrMineResearch.Instance;
		const { currUpgradingId } = studies;
		// An id of 0 means that no study runs, and a completed one has nothing left to skip.
		const isRunning = currUpgradingId > 0 && !studies.isCompleteCur();
		return isRunning && studies.getAdCd() <= 0 && (() => studies.adSkip(currUpgradingId));
	};
	return { opens: UNLOCKSYS_ID.Mine, find };
}

/** One more entry, at the difficulty of the last one. */
function entry({ mode, opens }: (typeof entrances)[number]): FilmOffer {
	const find = () => {
		// Comes into play only when the keys are used up. Unlike the dungeon habit, this covers
		// the parade as well, since `entrances` is taken unfiltered.
		const isOffered = keysOf(mode) === 0 && MgrLevel.Instance.getAdCount(mode) < GameConst.BOSS_AD_REPLENISHED_COUNT;
		return isFreeToGo() && isOffered && (() => MgrLevel.Instance.enterBossLevel(mode));
	};
	return { opens, find };
}

/** What films pay for in the first days, the quickest first. */
export const filmOffers: readonly FilmOffer[] = [
	chest(),
	idleBonus(),
	blessing(),
	cards(SUMMON_TYPE.Gear, UNLOCKSYS_ID.Equip),
	cards(SUMMON_TYPE.Skill, UNLOCKSYS_ID.Skill),
	cards(SUMMON_TYPE.Partner, UNLOCKSYS_ID.Partner),
	cards(SUMMON_TYPE.Toy, UNLOCKSYS_ID.Toy),
	goods(),
	pass(),
	wheel(),
	letter(),
	dailyQuest(),
	shards(),
	quirks(),
	tool(MINE_TOOL_TYPE.Pickax),
	tool(MINE_TOOL_TYPE.Drill),
	tool(MINE_TOOL_TYPE.Bomb),
	study(),
	...entrances.map(entry),
];
