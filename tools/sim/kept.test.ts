/*
 * Plays one rich player through a long row of deeds and checks after each that its changes have
 * reached the storage and that the badges agree with a fresh count. The deeds share one running
 * game, so each finds what the earlier ones left, and their order matters. The tests after them
 * build on the same state: they compare the storage with a snapshot from the beginning, watch for
 * constant writing, and start the game again over its own save. The last test starts it over an
 * older save instead.
 */
import { readFileSync } from "node:fs";
import { beforeAll, expect, it, vi } from "vitest";
import { MgrAlchemy, MgrAlchemyShop } from "../../src/alchemy";
import { MgrGear, MgrPartner, MgrSkill } from "../../src/cards";
import {
	ASSET_TYPE,
	AudioPlayer,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	LocalStorage,
	MgrBase,
	MgrRed,
	PROP_TYPE,
	RED_DOT,
	RedDotCfg,
	redDotCounts,
	SUMMON_TYPE,
} from "../../src/core";
import { director, globalEvents, loop } from "../../src/engine";
import { MgrRankShop } from "../../src/events";
import { MgrToy } from "../../src/heroes";
import { MgrBattleChest } from "../../src/home/chest/MgrBattleChest";
import { MgrMineResearch } from "../../src/mine";
import { BattleNormal, MgrLevel, MgrRankAct } from "../../src/modes";
import { AdsManager } from "../../src/platform";
import { type AdVideoOption, VideoStatus } from "../../src/platform/SdkWrapper";
import * as player from "../../src/player";
import { enrichSamplePlayer } from "../../src/player/samplePlayer";
import { MgrRob } from "../../src/plunder";
import { MgrRing, MgrTeasure } from "../../src/relics";
import { MgrPass, MgrSummon } from "../../src/store";
import { HeroCfg, TeasureCfg } from "../../src/tables";
import { equipBest, raiseCards, raiseCollections } from "./habits/cards";
import { raiseHeroes } from "./habits/heroes";
import { visitIsland } from "./habits/island";
import { makeHeroes } from "./habits/kitchen";
import { learnMasteries } from "./habits/masteries";
import { diggingWithTools } from "./habits/mine";
import { signIn, spinWheel, takeFirstBlessings, takeMorningGift } from "./habits/presents";
import { claimDailies, readChallenge, readPass } from "./habits/quests";
import { wakeRelics } from "./habits/relics";
import { research } from "./habits/research";
import { summoning } from "./habits/summons";
import { drawToys, playWithToys } from "./habits/toys";
import { rollTraits } from "./habits/traits";
import { collectTreasures } from "./habits/treasures";
import { startHeadless } from "./headless";

/** Every value that the game keeps, also one that nobody has looked at. */
const values = vi.hoisted(() => new Set<KeptValue>());
interface KeptValue {
	readonly key: string;
	save(): void;
}
// Vitest moves this call above the imports, so the game's modules already get the watching class
// when they load. The set has to come from vi.hoisted for the same reason: an ordinary constant
// would not exist yet.
vi.mock(import("../../src/core/save/Kept"), async (original) => {
	const module = await original();
	class WatchedKept<T> extends module.Kept<T> {
		constructor(...words: ConstructorParameters<typeof module.Kept<T>>) {
			super(...words);
			values.add(this as unknown as KeptValue);
		}
	}
	return { ...module, Kept: WatchedKept as typeof module.Kept };
});

const { HeroData, UserData } = player;
const { RobCoin1, RobCoin2, RobCoin3, RingChip, Diamond, AlchemyCoin, RankCoin } = ASSET_TYPE;
const { BossRush } = GAME_LEVEL_TYPE;
const FAIR = 1;
let atFirst: Readonly<Record<string, unknown>>;

beforeAll(async () => {
	await startHeadless(1);
	MgrAlchemyShop.Instance.init();
	// Writes even the values that still have their defaults, so that the snapshot has something to
	// compare for them.
	saveAll();
	atFirst = LocalStorage.snapshot();
	// Stands after the snapshot, so whatever the sample player changes counts as changed when the
	// storage is compared with atFirst.
	enrichSamplePlayer();
	fillPurse();
	// A video succeeds at once, with the callback run before the status is returned, so deeds that
	// need one work without a host.
	const watch = async ({ onSucceed }: AdVideoOption) => {
		onSucceed?.();
		return VideoStatus.Success;
	};
	vi.spyOn(AdsManager.getInstance(), "showRewardedVideo").mockImplementation(watch);
	await loop.run(1);
}, 60_000);

/**
 * Adds to what is there, so it can be called again before a deed that costs something, whatever
 * the earlier deeds have spent.
 */
function fillPurse(): void {
	for (const coin of [RobCoin1, RobCoin2, RobCoin3, RingChip, Diamond, AlchemyCoin, RankCoin])
		UserData.Instance.addItem(coin, 1_000_000);
	UserData.Instance.addCoin("1000000000000");
}

function saveAll(): void {
	for (const value of values) value.save();
}

/** What would be written differently if everything were saved now: somebody has changed it in place, and told nobody. */
function unsaved(): string[] {
	const changed: string[] = [];
	const { setItem } = LocalStorage;
	// While everything is saved, the setter only compares, so the storage stays as the game left
	// it and a forgotten change is reported, not repaired. This relies on save writing within the
	// call, because the real setter is back right afterwards.
	LocalStorage.setItem = (key, value) => {
		// Compared as text, so an equal copy of a list is no change, but a record with its keys in
		// another order is one.
		if (JSON.stringify(value) !== JSON.stringify(LocalStorage.getItem(key))) changed.push(key);
	};
	saveAll();
	LocalStorage.setItem = setItem;
	return changed;
}

/** What pages show just now, and whether somebody has come by yet: nobody misses it in another run of the game. */
const PASSING = /\.(select|isOpen|choose|areToysAwaited|propAddtion)/;

/** All numbers, texts, lists and records that managers hold beside what is kept. */
function memory(): Record<string, unknown> {
	const managers = director.find("App")!.components.filter((part) => part instanceof MgrBase);
	const fields = managers.flatMap((manager) => {
		// Leaves out names with a leading underscore and fields that hold nodes, functions or
		// instances of classes, which could not be compared between two runs.
		const own = Object.entries(manager).filter(([name, value]) => !name.startsWith("_") && isPlain(value));
		// A deep copy, so that later changes in place cannot alter a picture taken earlier.
		return own.map(([name, value]) => [`${manager.constructor.name}.${name}`, structuredClone(value)] as const);
	});
	// The pattern is tested on the class and field name together and has no end mark, so a field
	// called selectId would be dropped as well as select.
	return Object.fromEntries(fields.filter(([name]) => !PASSING.test(name)));
}

function isPlain(value: unknown): boolean {
	// A map spreads into pairs of key and value, so both are checked.
	if (value instanceof Map || value instanceof Set) return [...value].every(isPlain);
	// Wrapping gives a new object only for primitives, null and undefined, so these pass here,
	// while objects and functions go on to the next line.
	if (Object(value) !== value) return true;
	// One instance of a class deep inside is enough to rule out the whole field.
	return [Object, Array].some((kind) => value!.constructor === kind) && Object.values(value!).every(isPlain);
}

/** Badges that count by themselves; the others belong to a row of a list, which they ask for. */
const badges = () =>
	[...MgrRed.Instance.nodes.values()].filter(({ redId }) => {
		// The length of a function is the number of parameters it declares, so a counter that asks
		// for a row is left out, and so is a badge whose method has no counter.
		const { method } = RedDotCfg[redId as keyof typeof RedDotCfg];
		return !method || redDotCounts[method]?.length === 0; // one that counts nothing yet has a test of its own
	});

/** Badges that are lit for nothing, or dark though something waits. */
function wrongBadges(): string[] {
	// All shown results are read before the first fresh count, so that counting one badge cannot
	// change what another is taken to show.
	const shown = badges().map((badge) => ({ badge, isLit: badge.getResult() > 0 }));
	return shown.flatMap(({ badge, isLit }) => {
		const isDue = badge.calculate() > 0;
		// Only above zero or not matters: a shown 2 against a fresh 1 agrees, while a shown 2
		// against 0 is lit for nothing.
		return isLit === isDue ? [] : `${RED_DOT[badge.redId]} is ${isLit ? "lit for nothing" : "dark"}`;
	});
}

/**
 * These are functions because the managers must not be asked for before beforeAll has started the
 * game, and because the last ring or toy changes from deed to deed.
 */
const rings = () => MgrRing.Instance;
const lastRing = () => rings().getLastRingData()!.id;
const toys = () => MgrToy.Instance;
const lastToy = () => toys().getAllToyData().at(-1)!.toyId;
const heroes = () => HeroData.Instance;
/**
 * An empty list vanishes in flatMap and a bare id stays, which leaves the heroes that are not
 * owned yet.
 */
const strangers = () => Object.values(HeroCfg.Instance.getAll()).flatMap(({ id }) => (heroes().getData(id) ? [] : id));
const kitchen = () => MgrAlchemy.Instance;
const studies = () => MgrMineResearch.Instance;
const treasures = () => MgrTeasure.Instance;
/**
 * The condition may also act: the deed that wears a treasure passes equip itself, and the search
 * ends at the first piece that accepts. If none does, the result is undefined despite the type.
 */
const treasure = (isMeant: (id: number) => boolean) => Object.keys(TeasureCfg.Instance.cfg).map(Number).find(isMeant)!;
const pass = () => MgrPass.Instance;
const here = { x: 0, y: 0 };

/** For a player who has everything open, each after those before it. */
const deeds: Readonly<Record<string, () => unknown>> = {
	"take today's drops": () => {
		kitchen().getDayFreeCoin();
		globalEvents.emit(GlobalEvent.AchemyRefreshRedDot); // as the button does
	},
	// what each of them finds to do
	summon: summoning(),
	drawToys,
	playWithToys,
	spinWheel,
	research,
	wakeRelics,
	raiseHeroes,
	visitIsland,
	makeHeroes,
	learnMasteries,
	rollTraits,
	raiseCards,
	raiseCollections,
	equipBest,
	dig: diggingWithTools(),
	signIn,
	takeMorningGift,
	takeFirstBlessings,
	claimDailies,
	readPass,
	readChallenge,
	collectTreasures,

	"finish a study for diamonds": () => {
		fillPurse();
		studies().fastSkip(studies().currUpgradingId);
	},
	"shorten a study by a video": () => studies().adSkip(studies().currUpgradingId),
	"end a study": () => studies().complete(),

	"bring a ring home": () => rings().createRing({ quality: 2, ringLevel: 1 }),
	"win an attribute for a ring": () => rings().addRingProp(lastRing(), { propId: PROP_TYPE.ATK, value: 5 }),
	"better a ring": () => rings().lvUpRingQuality(lastRing()),
	"strengthen a ring": () => rings().strengthenRing(lastRing()),
	"wear a ring": () => rings().equipRing(lastRing()),
	"salvage another ring": () => {
		// Made only to be broken down, so that the ring put on in the deed before is not the one
		// lost.
		rings().createRing({ quality: 2, ringLevel: 1 });
		return rings().breakDownRing(lastRing());
	},

	"merge a toy": () => toys().mergeToy(lastToy()),
	"use up a toy": () => toys().removeToyData(lastToy()),

	"win a hero": () => heroes().unlock(strangers()[0]!),
	"break a hero's cap": () => heroes().break(heroes().battleId),
	"choose a squad": () => {
		// Everybody but the first: heroes 1, 2 and 3 give a squad of 2 and 3. The next deed sends
		// the first of them to fight, so the list must not be empty.
		heroes().battleMembers = [...heroes().getAllDatas().keys()].slice(1);
	},
	"let another hero fight": () => {
		heroes().battleId = heroes().battleMembers[0]!;
	},
	"send somebody of the squad home": () => {
		heroes().battleMembers = heroes().battleMembers.slice(1);
	},

	"call all heroes home from the isle": () => {
		for (const { id, heroId } of MgrRob.Instance.getRobDataInfo().buildInfo) {
			MgrRob.Instance.unEquipHero(heroId);
			globalEvents.emit(GlobalEvent.RemoveRobHero, heroId, id); // as the buttons do
		}
	},
	"put them to work": () => {
		// A copy that can be used up: each hero gets one building at most, the last hero first,
		// and the deed ends early if there are more buildings than heroes.
		const workers = [...heroes().getAllDatas().keys()];
		for (const { id } of MgrRob.Instance.getRobDataInfo().buildInfo) {
			const heroId = workers.pop();
			if (heroId === undefined) return;
			MgrRob.Instance.changeBuildHero(id, heroId);
			globalEvents.emit(GlobalEvent.AddRobHero, heroId, id);
		}
	},

	"speed up a brew": () => kitchen().speedUp(kitchen().getCurHeroId()),
	"end a brew": () => kitchen().finishMakeHero(kitchen().getCurHeroId()),
	"take what was brewed": () => kitchen().confirmMakeHero(kitchen().getHeroListData()[0]!.id),

	"buy a treasure": () => {
		// Filled before the search, so that the price does not keep buyEnable from finding a
		// piece.
		fillPurse();
		return treasures().buyTreasure(treasure((id) => treasures().buyEnable(id)));
	},
	"wear a treasure": () => treasure((id) => treasures().equip(id)) !== undefined,

	"train every stat": () => {
		for (const stat of player.BASE_STATS) player.UserProp.Instance.levelUp(stat);
	},
	"put toys in another order": () => toys().setToyOrderIndex(2),
	"summon skills": () => MgrSummon.Instance.DiamondSummon(SUMMON_TYPE.Skill, GameConst.SUMMON_PRICE_FULL),
	"summon partners": () => MgrSummon.Instance.DiamondSummon(SUMMON_TYPE.Partner, GameConst.SUMMON_PRICE_FULL),
	"summon for a video": () => MgrSummon.Instance.adSummon(SUMMON_TYPE.Gear),
	"wear what was drawn": equipBest,
	"be quiet": () => AudioPlayer.Instance.setMusicSwitch(false),
	"find another bonus for the night": () => player.MgrObtain.Instance.genBonusReward(),
	"catch a flying chest": () => MgrBattleChest.Instance.next(),
	"win a level of the road": () => {
		// With unlockLevel at 10 this completes level 11; the current level is then moved on in a
		// step of its own.
		MgrLevel.Instance.completeNormall(MgrLevel.Instance.unlockLevel + 1);
		MgrLevel.Instance.currNormalLevel++;
	},
	"lose to a boss": () => {
		BattleNormal.Instance.loop = true;
	},
	"hit the king": () => UserData.Instance.saveDwarvenKingDamageRecord("1234"),
	"win a dungeon": () => {
		// Set first, because completeBossLevel is told only which dungeon it is, not how hard it
		// was.
		MgrLevel.Instance.setCurDifficulty(BossRush, 1);
		MgrLevel.Instance.completeBossLevel(BossRush);
	},
	"win at the fair": () => MgrRankAct.Instance.endRankBattle(FAIR, true),
	"buy at the fair": () => {
		fillPurse();
		// The shop is set up for this fair before its items are read. The purchase names an item
		// by its pos, not by its place in the list.
		MgrRankShop.Instance.Init(FAIR);
		MgrRankShop.Instance.buyItem(FAIR, MgrRankShop.Instance.getItemsByRankId(FAIR)[0]!.pos);
	},
	"buy in the kitchen": () => {
		fillPurse();
		// This shop was set up in beforeAll, so its items are there already.
		MgrAlchemyShop.Instance.buyItem(MgrAlchemyShop.Instance.getItemsData()[0]!.pos);
	},

	"gain points for the pass": () => pass().addExp(GameConst.PASS_MAX_EXP),
	"claim a level of the pass": () => pass().receiveNormallReward(1, here),
	"open the pass's other side": async () => {
		// One request after another, each awaited, as many as getTotalCount asks for.
		for (let video = 0; video < pass().getTotalCount(); video++) await pass().requestActivePremium();
	},
	"claim a level of the other side": () => pass().receivePremiumReward(1, here),
	"claim what lies beyond the last level": () => {
		// One portion more than there are levels: with 100 points and 30 levels it would add 3100,
		// so something is left over wherever the pass stood before.
		pass().addExp(GameConst.PASS_MAX_EXP * (GameConst.PASS_MAX_LEVEL + 1));
		return pass().receiveExtralRewsrd();
	},
	"begin another season": () => {
		// A reset time of 0 lies far in the past, so the check finds the season over. This comes
		// last among the deeds of the pass, which need the running season.
		pass().resetPassTime = 0;
		pass().checkPassReset();
	},
};

// The entries keep the order in which they are written, and the deeds depend on it.
it.each(Object.entries(deeds))("%s: what is done is kept, and no badge is wrong about it", async (_name, deed) => {
	// Begins with everything written, so what unsaved finds later comes from this deed or from the
	// moment after it.
	saveAll();
	// Makes each badge settle on a result before the deed; one that the deed fails to refresh then
	// still shows the old state and is caught.
	for (const badge of badges()) badge.getResult();
	// A habit gives 0 when it found nothing to do, and an action gives false when it was refused;
	// either would leave nothing to check. A deed that returns nothing passes.
	expect([0, false]).not.toContain(await deed());
	// Gives saves and badges that wait for the next frames the time to happen.
	await loop.run(0.1);
	// Both lists are compared at once, so one failure shows the forgotten keys together with the
	// wrong badges.
	expect([unsaved(), wrongBadges()]).toEqual([[], []]);
});

/** What no deed above changes. */
const UNTOUCHED = [
	// lessons: their own test ends the game behind each step
	"bossWeakGuide",
	"firstLetterWeakGuide",
	"give-free-toy-chip",
	"give-free-toy-coin",
	"guideData",
	"lastGuideId",
	"specialGuideData",
	"wantedGuides",
	// settings, and what views note themselves
	"game-double-speed",
	"isShowRobRewardKey",
	"language",
	"pop_game_lost_time",
	"robOwedLevelsKey",
	"subscribeData",
	"user-share-data",
	"user-unlock-GM",
	"vqreturnreward",
	// ads and payments, which need a host
	"BannerTimes",
	"InterstitialTimes",
	"ad_daily_times_key",
	"passAdTimes",
	"user-dungeon-ad-replenished",
	"user-shop-total-pay",
	// what takes days: the simulated players' lives go through it
	"mailData",
	"user-break-mastery-datas",
	"user-chain-quest-keys",
	"user-extral-reward-data",
	"user-next-unlock-data",
	// what the calendar writes
	"USER-LAST-LOGIN",
	"ad_daily_date_key",
	"createTime",
	"firstBegin",
	"loginDay",
	"openNum",
	"playDays",
	"quest-daily-reset-time-key",
	"user-daily-open-moment",
	"user-dungeon-auto-replenished",
	"user-pass-weekquest-reset-time",
	"user-week-open-moment",
];

it("each value is changed by something that one can do", () => {
	// Needs all deeds to have run before; alone, this test would find many more values untouched.
	const now = LocalStorage.snapshot();
	const isAsBefore = ({ key }: KeptValue) => JSON.stringify(now[key]) === JSON.stringify(atFirst[key]);
	const untouched = new Set([...values].filter(isAsBefore).map(({ key }) => key));
	// Strict both ways: a new value that no deed changes fails here, and so does a listed key that
	// some deed has begun to change.
	expect([...untouched].toSorted()).toEqual(UNTOUCHED.toSorted());
});

it("nothing is written all the time", async () => {
	// The spy still passes each call on, so the game goes on saving.
	const write = vi.spyOn(LocalStorage, "setItem");
	await loop.run(1);
	// Read before the spy is restored, which also clears its calls.
	const keys = write.mock.calls.map(([key]) => key);
	write.mockRestore();
	// Twenty writes of one key pass and 21 fail, which allows for a save now and then but not for
	// one in nearly every frame.
	expect([...new Set(keys)].filter((key) => keys.filter((other) => other === key).length > 20)).toEqual([]);
});

it("who starts the game again finds everything as it was", async () => {
	const before = memory();
	// Uses the same seed and the same starting time as the first start, so the calendar gives no
	// reason for a difference.
	await startHeadless(1, LocalStorage.snapshot());
	expect(memory()).toEqual(before);
}, 60_000);

/** What somebody had after a month with an earlier version, a key a line; some long records are cut. */
function earlierSave(): Record<string, unknown> {
	// Found beside this module, whatever the working directory is. The final line break is cut off
	// because an empty line would not parse as JSON.
	const lines = readFileSync(new URL("earlierSave.txt", import.meta.url), "utf8")
		.trimEnd()
		.split("\n");
	return Object.fromEntries(
		lines.map((line) => {
			// Only the first space divides, as the record may contain more. The line "loginDay 12"
			// gives the key loginDay and the number 12; the space left in front does not trouble
			// the parser.
			const gap = line.indexOf(" ");
			return [line.slice(0, gap), JSON.parse(line.slice(gap))];
		}),
	);
}

/** Lists of numbers had holes, which count as 0 and are written so. */
function withoutHoles(save: Record<string, unknown>): Record<string, unknown> {
	// The replacer gets the places of a list as keys, so [5, null, 7] becomes [5, 0, 7]. Records
	// with numbers for keys are treated the same way, while a null under a named key stays.
	return JSON.parse(JSON.stringify(save, (key, value) => (/^\d+$/.test(key) ? (value ?? 0) : value)));
}

it("players of an earlier version find everything as it was", async () => {
	// Keeps the calendar independent of the machine: at this hour it is already the next day four
	// hours further east, and the game might then write other values.
	vi.stubEnv("TZ", "UTC");
	const before = earlierSave();
	await startHeadless(1, before, Date.UTC(2026, 2, 31, 20, 50, 36));
	// Writes out what the game made of the old save, so the comparison is not merely of the text
	// that was put in.
	saveAll();
	// Keys that the save did not have are allowed, but those it had must come out the same.
	expect(LocalStorage.snapshot()).toMatchObject(withoutHoles(before));
	const cards = [MgrGear, MgrSkill, MgrPartner].map((kind) => kind.Instance.getOwnedCount());
	const things = [heroes().getAllDatas().size, toys().getAllToyData().length, rings().getAllRingData().length];
	// In order: the unlocked level, gear, skills, partners, heroes, toys and rings. This catches
	// records that are stored faithfully but no longer understood by those who read them.
	expect([MgrLevel.Instance.unlockLevel, ...cards, ...things]).toEqual([321, 30, 13, 16, 10, 6, 1]);
}, 60_000);
