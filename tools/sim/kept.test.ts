import { readFileSync } from "node:fs";
import { beforeAll, expect, it, vi } from "vitest";
import { MgrAlchemy } from "../../src/alchemy";
import { MgrGear, MgrPartner, MgrSkill } from "../../src/cards";
import {
	ASSET_TYPE,
	GameConst,
	GlobalEvent,
	Kept,
	LocalStorage,
	MgrBase,
	MgrRed,
	PROP_TYPE,
	RED_DOT,
	RedDotCfg,
	redDotCounts,
} from "../../src/core";
import { director, globalEvents, loop } from "../../src/engine";
import { MgrToy } from "../../src/heroes";
import { MgrMineResearch } from "../../src/mine";
import { MgrLevel } from "../../src/modes";
import { AdsManager } from "../../src/platform";
import { type AdVideoOption, VideoStatus } from "../../src/platform/SdkWrapper";
import * as player from "../../src/player";
import { enrichSamplePlayer } from "../../src/player/samplePlayer";
import { MgrRob } from "../../src/plunder";
import { MgrRing, MgrTeasure } from "../../src/relics";
import { MgrPass } from "../../src/store";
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

const { HeroData, UserData } = player;
const { RobCoin1, RobCoin2, RobCoin3, RingChip, Diamond } = ASSET_TYPE;

beforeAll(async () => {
	await startHeadless(1);
	watchValues();
	enrichSamplePlayer();
	fillPurse();
	const watch = async ({ onSucceed }: AdVideoOption) => {
		onSucceed?.();
		return VideoStatus.Success;
	};
	vi.spyOn(AdsManager.getInstance(), "showRewardedVideo").mockImplementation(watch);
	await loop.run(1);
}, 60_000);

function fillPurse(): void {
	for (const coin of [RobCoin1, RobCoin2, RobCoin3, RingChip, Diamond]) UserData.Instance.addItem(coin, 1_000_000);
}

const values = new Set<Kept<unknown>>();
/** Notes every value of the save that somebody looks at, and saves it as it is then. */
function watchValues(): void {
	const { get } = Object.getOwnPropertyDescriptor(Kept.prototype, "current")!;
	Object.defineProperty(Kept.prototype, "current", {
		get() {
			if (!values.has(this)) {
				values.add(this);
				this.save();
			}
			return get!.call(this);
		},
	});
}

function saveAll(): void {
	for (const value of values) value.save();
}

/** What would be written differently if everything were saved now: somebody has changed it in place, and told nobody. */
function unsaved(): string[] {
	const changed: string[] = [];
	const { setItem } = LocalStorage;
	LocalStorage.setItem = (key, value) => {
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
		const own = Object.entries(manager).filter(([name, value]) => !name.startsWith("_") && isPlain(value));
		return own.map(([name, value]) => [`${manager.constructor.name}.${name}`, structuredClone(value)] as const);
	});
	return Object.fromEntries(fields.filter(([name]) => !PASSING.test(name)));
}

function isPlain(value: unknown): boolean {
	if (value instanceof Map || value instanceof Set) return [...value].every(isPlain);
	if (Object(value) !== value) return true;
	return [Object, Array].some((kind) => value!.constructor === kind) && Object.values(value!).every(isPlain);
}

/** Badges that count by themselves; the others belong to a row of a list, which they ask for. */
const badges = () =>
	[...MgrRed.Instance.nodes.values()].filter(({ redId }) => {
		const { method } = RedDotCfg[redId as keyof typeof RedDotCfg];
		return !method || redDotCounts[method]?.length === 0; // one that counts nothing yet has a test of its own
	});

/** Badges that are lit for nothing, or dark though something waits. */
function wrongBadges(): string[] {
	const shown = badges().map((badge) => ({ badge, isLit: badge.getResult() > 0 }));
	return shown.flatMap(({ badge, isLit }) => {
		const isDue = badge.calculate() > 0;
		return isLit === isDue ? [] : `${RED_DOT[badge.redId]} is ${isLit ? "lit for nothing" : "dark"}`;
	});
}

const rings = () => MgrRing.Instance;
const lastRing = () => rings().getLastRingData()!.id;
const toys = () => MgrToy.Instance;
const lastToy = () => toys().getAllToyData().at(-1)!.toyId;
const heroes = () => HeroData.Instance;
const strangers = () => Object.values(HeroCfg.Instance.getAll()).flatMap(({ id }) => (heroes().getData(id) ? [] : id));
const kitchen = () => MgrAlchemy.Instance;
const studies = () => MgrMineResearch.Instance;
const treasures = () => MgrTeasure.Instance;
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
		rings().createRing({ quality: 2, ringLevel: 1 });
		return rings().breakDownRing(lastRing());
	},

	"merge a toy": () => toys().mergeToy(lastToy()),
	"use up a toy": () => toys().removeToyData(lastToy()),

	"win a hero": () => heroes().unlock(strangers()[0]!),
	"break a hero's cap": () => heroes().break(heroes().battleId),
	"choose a squad": () => {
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
		fillPurse();
		return treasures().buyTreasure(treasure((id) => treasures().buyEnable(id)));
	},
	"wear a treasure": () => treasure((id) => treasures().equip(id)) !== undefined,

	"gain points for the pass": () => pass().addExp(GameConst.PASS_MAX_EXP),
	"claim a level of the pass": () => pass().receiveNormallReward(1, here),
	"open the pass's other side": async () => {
		for (let video = 0; video < pass().getTotalCount(); video++) await pass().requestActivePremium();
	},
	"claim a level of the other side": () => pass().receivePremiumReward(1, here),
	"claim what lies beyond the last level": () => {
		pass().addExp(GameConst.PASS_MAX_EXP * (GameConst.PASS_MAX_LEVEL + 1));
		return pass().receiveExtralRewsrd();
	},
	"begin another season": () => {
		pass().resetPassTime = 0;
		pass().checkPassReset();
	},
};

it.each(Object.entries(deeds))("%s: what is done is kept, and no badge is wrong about it", async (_name, deed) => {
	saveAll();
	for (const badge of badges()) badge.getResult();
	expect([0, false]).not.toContain(await deed());
	await loop.run(0.1);
	expect([unsaved(), wrongBadges()]).toEqual([[], []]);
});

it("nothing is written all the time", async () => {
	const write = vi.spyOn(LocalStorage, "setItem");
	await loop.run(1);
	const keys = write.mock.calls.map(([key]) => key);
	write.mockRestore();
	expect([...new Set(keys)].filter((key) => keys.filter((other) => other === key).length > 20)).toEqual([]);
});

it("who starts the game again finds everything as it was", async () => {
	const before = memory();
	await startHeadless(1, LocalStorage.snapshot());
	expect(memory()).toEqual(before);
}, 60_000);

/** What somebody had after a month with an earlier version, a key a line; some long records are cut. */
function earlierSave(): Record<string, unknown> {
	const lines = readFileSync(new URL("earlierSave.txt", import.meta.url), "utf8")
		.trimEnd()
		.split("\n");
	return Object.fromEntries(
		lines.map((line) => {
			const gap = line.indexOf(" ");
			return [line.slice(0, gap), JSON.parse(line.slice(gap))];
		}),
	);
}

it("players of an earlier version find everything as it was", async () => {
	vi.stubEnv("TZ", "UTC");
	const before = earlierSave();
	await startHeadless(1, before, Date.UTC(2026, 2, 31, 20, 50, 36));
	saveAll();
	expect(LocalStorage.snapshot()).toMatchObject(before);
	const cards = [MgrGear, MgrSkill, MgrPartner].map((kind) => kind.Instance.getOwnedCount());
	const things = [heroes().getAllDatas().size, toys().getAllToyData().length, rings().getAllRingData().length];
	expect([MgrLevel.Instance.unlockLevel, ...cards, ...things]).toEqual([321, 30, 13, 16, 10, 6, 1]);
}, 60_000);
