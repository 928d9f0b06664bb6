import { QUEST_ACTIVE_ID as Quest, RED_DOT, UNLOCKSYS_ID } from "../../src/core";
import type { Rhythm } from "../economy/plan";
import { callingBoss } from "./habits/boss";
import { equipBest, equipShiniest, raiseCards, raiseCollections } from "./habits/cards";
import { visitingDungeons } from "./habits/dungeons";
import { fightAtFair, spendRibbons } from "./habits/fair";
import { speedingUp, takingFilms } from "./habits/films";
import type { Habit } from "./habits/habit";
import { breakAnybody, breakThrough, buyHero, heroSavings, raiseHeroes } from "./habits/heroes";
import { visitIsland } from "./habits/island";
import { makeHeroes } from "./habits/kitchen";
import { learnAnything, learnMasteries } from "./habits/masteries";
import { diggingWithTools } from "./habits/mine";
import { joinParade } from "./habits/parade";
import {
	emptyIdleChest,
	lightBlessings,
	readPost,
	signIn,
	spinWheel,
	takeFirstBlessings,
	takeMorningGift,
} from "./habits/presents";
import { claimChain, claimDailies, readChallenge, readPass } from "./habits/quests";
import { raiseAnyRelic, wakeRelics } from "./habits/relics";
import { research } from "./habits/research";
import { polishRings } from "./habits/rings";
import { type Sign, Signposts } from "./habits/signs";
import { summoning } from "./habits/summons";
import { drawToys, playWithToys } from "./habits/toys";
import { trainAlike, trainingAttack, trainWell } from "./habits/training";
import { matchTraits, rollTraits } from "./habits/traits";
import { collectTreasures } from "./habits/treasures";
import { LedPlayer } from "./LedPlayer";
import { type Player, SimulatedPlayer } from "./SimulatedPlayer";

/** Whatever is lit up or wears a badge, in the order in which players see it. */
const pickUps: readonly Habit[] = [
	emptyIdleChest,
	claimDailies,
	signIn,
	spinWheel,
	takeFirstBlessings,
	takeMorningGift,
	readPost,
];

/** What the systems of the first day and of the later ones ask for. */
const systems = (): readonly Habit[] => [
	raiseCards,
	raiseCollections,
	raiseHeroes,
	learnMasteries,
	diggingWithTools(),
	research,
	readChallenge,
	readPass,
	visitingDungeons(),
	fightAtFair,
	wakeRelics,
	drawToys,
	playWithToys,
	visitIsland,
	collectTreasures,
	makeHeroes,
	joinParade,
	polishRings,
	spendRibbons,
];

/**
 * Where badges and the quest bar lead, in the order of the menu and then of the buttons above it. A badge of the menu is the
 * sum of those behind it, so these are followed to the end.
 */
export function signs(): readonly Sign[] {
	const dig = diggingWithTools();
	const { ClearBoss, ClearGold, ClearDwarvenKing, ClearCaveRush, ClearLegionRush } = Quest;
	return [
		{
			badge: RED_DOT.WeaponRedCount,
			quests: [Quest.EnhanceGear],
			helps: ["weapon", "weapons"],
			habits: [equipShiniest, raiseCards],
		},
		{ badge: RED_DOT.ArmorRedCount, helps: ["armour", "armours"], habits: [equipShiniest, raiseCards] },
		{ badge: RED_DOT.SkillLvupCount, quests: [Quest.EnhanceSkill], helps: ["skills"], habits: [raiseCards] },
		{ badge: RED_DOT.PartnerLvupCount, helps: ["partners"], habits: [equipShiniest, raiseCards] },
		{ badge: RED_DOT.FreeSkillSlots, helps: ["freeSkill"], habits: [equipShiniest] },
		{ badge: RED_DOT.FreePartnerSlots, helps: ["freePartner"], habits: [equipShiniest] },
		{ badge: RED_DOT.HeroEnhance, quests: [Quest.HeroLvup], helps: ["heroes"], habits: [raiseHeroes, breakAnybody] },
		{ badge: RED_DOT.MasteryToggle, helps: ["masteries"], habits: [learnAnything] },
		{ badge: RED_DOT.RelicToggle, quests: [Quest.GetRelic], habits: [raiseAnyRelic] },
		{ badge: RED_DOT.WornToy, habits: [playWithToys] },
		{ badge: RED_DOT.WornRing, habits: [polishRings] },
		{ badge: RED_DOT.TraitToggle, habits: [rollTraits] },
		{ badge: RED_DOT.QUEST_ALL_DAILY, system: UNLOCKSYS_ID.Task, helps: ["dailyQuests"], habits: [claimDailies] },
		{ badge: RED_DOT.RouletteFree, system: UNLOCKSYS_ID.Wheel, helps: ["wheel"], habits: [spinWheel] },
		{
			badge: RED_DOT.BlessCnt,
			system: UNLOCKSYS_ID.Bless,
			helps: ["blessings"],
			habits: [takeFirstBlessings, lightBlessings],
		},
		{ badge: RED_DOT.CollectionAll, system: UNLOCKSYS_ID.Atlas, helps: ["album"], habits: [raiseCollections] },
		{
			badge: RED_DOT.DungeonKeys,
			quests: [ClearBoss, ClearGold, ClearDwarvenKing, ClearCaveRush, ClearLegionRush],
			helps: ["gate"],
			habits: [visitingDungeons(), joinParade],
			isFight: true,
		},
		{ badge: RED_DOT.MineResearchCnt, quests: [Quest.MineResearch], helps: ["research"], habits: [research] },
		{ badge: RED_DOT.FullPickaxes, quests: [Quest.MineDig, Quest.MineResearch], helps: ["pickaxes"], habits: [dig] },
		{ badge: RED_DOT.Alchemy, habits: [makeHeroes] },
		{ badge: RED_DOT.FullBuildings, habits: [visitIsland] },
		{ badge: RED_DOT.IslandWork, habits: [visitIsland] },
		{ badge: RED_DOT.Treasures, habits: [collectTreasures] },
		{
			badge: RED_DOT.ShopTab,
			quests: [Quest.SummonGear, Quest.SummonSkill, Quest.SummonPartner],
			helps: ["diamonds", "gift"],
			habits: [takeMorningGift, summoning(), drawToys],
		},
		{
			badge: RED_DOT.SevenChallenge,
			system: UNLOCKSYS_ID.SevenChallenge,
			helps: ["challenge"],
			habits: [readChallenge],
		},
		{ badge: RED_DOT.PassHallMenu, system: UNLOCKSYS_ID.Pass, habits: [readPass] },
		{ badge: RED_DOT.Rank, system: UNLOCKSYS_ID.Rank, habits: [spendRibbons, fightAtFair], isFight: true },
	];
}

/** Those who can be asked to play, by name. Only the filmgoer asks for films. */
export const players: Readonly<Record<string, () => Player>> = {
	/** Knows what everything is worth: buys what brings most, wears the best, and calls the boss when he can beat him. */
	keen: () =>
		new SimulatedPlayer(
			[claimChain, trainWell, callingBoss()],
			[
				equipBest,
				breakThrough,
				buyHero,
				summoning({ savings: heroSavings, few: 70 }),
				matchTraits,
				...pickUps,
				...systems(),
			],
		),

	/** Trains the first three stats alike, follows the quest bar, takes what blinks, and never thinks ahead. */
	naive: () =>
		new SimulatedPlayer(
			[claimChain, trainAlike, callingBoss(60, false)],
			[breakAnybody, summoning(), equipShiniest, rollTraits, ...pickUps, ...systems()],
			1.5,
		),

	/** As keen, and takes whatever the game gives for a film. */
	filmgoer: () =>
		new SimulatedPlayer(
			[claimChain, speedingUp(), trainWell, callingBoss()],
			[
				equipBest,
				breakThrough,
				buyHero,
				summoning({ savings: heroSavings, few: 70 }),
				takingFilms(),
				matchTraits,
				...pickUps,
				...systems(),
			],
		),

	/** Trains attack, calls the boss at once, and does only what the game itself points at. */
	inattentive: () => {
		const signposts = new Signposts(signs());
		const training = trainingAttack(() => signposts.isTold("training"));
		const reflexes = [claimChain, training, callingBoss(15, false)];
		return new SimulatedPlayer(reflexes, [emptyIdleChest, signIn, readPost, signposts.follow], 1.5, signposts);
	},

	/** Goes only where a hand points. */
	led: () => new LedPlayer(),
};

/** Those who play by touch, and need the whole game for it. */
export const withScreen: ReadonlySet<string> = new Set(["led"]);

/** Those who play at other times than most: an hour to get to know it, and a quarter of an hour whenever they have one. */
export const rhythms: Readonly<Partial<Record<string, Rhythm>>> = {
	inattentive: {
		firstDay: [
			[0, 60],
			[720, 15],
		],
		laterDays: [
			[0, 15],
			[360, 15],
			[720, 15],
		],
	},
};
