import type { IBattleCtrl } from "../../battle";
import { type Amount, type ASSET_TYPE, GAME_LEVEL_TYPE, GameConst, type UNLOCKSYS_ID } from "../../core";
import type { ComponentClass } from "../../engine";
import type { UIBossLevelItem } from "../dungeons/views/UIBossLevelItem";
import type { DungeonTitle } from "../titles/DungeonTitle";
import type { IBossLevelTitle } from "../titles/IBossLevelTitle";

/** What a win pays. */
export interface RushReward {
	readonly asset: ASSET_TYPE;
	readonly count: Amount;
}

/** How a dungeon presents itself. */
export interface DungeonTexts {
	/** Language ids: its name, and what it is about. */
	readonly title: string;
	readonly text: string;
	/** What becomes of those who run away, where it isn't the usual. */
	readonly leaving?: string;
}

/** A dungeon's place on the page of dungeons. */
export interface Entrance {
	/** The system that opens it. */
	readonly opens: UNLOCKSYS_ID;
	/** The step of the guide that points at it, if there is a lesson. */
	readonly lesson?: number;
	/** The picture of what a win brings, where that isn't an item of the wallet. */
	readonly picture?: string;
	/** What the entrance does, where that is more than usual. */
	readonly item?: ComponentClass<UIBossLevelItem>;
}

/**
 * All there is to say about a fight that costs a key. Locks, keys, entrances and titles follow from it. A table may change
 * the numbers, so they are read at each use.
 */
export interface Dungeon {
	/** Says who fights, and what comes of it. */
	readonly fight: ComponentClass<IBattleCtrl>;
	/** The picture of its place is "gate-" and this, its entrance is the node of this name. */
	readonly place: string;
	readonly texts: DungeonTexts;
	/** What stands over the fight. */
	readonly title?: ComponentClass<IBossLevelTitle>;
	/** Missing where one enters from elsewhere. */
	readonly entrance?: Entrance;
	/** The item that opens it. */
	readonly key: ASSET_TYPE;
	/** Keys that each day brings. */
	dailyKeys(): number;
	/** Entries that each day allows for a video. */
	dailyVideos(): number;
	/** What those videos are reported as, if not as "Ad" and the mode's name. */
	readonly video?: string;
	/** The player has got an entry for a video, or doesn't want one. */
	onVideo?(): void;
	onVideoDeclined?(): void;
	/** 0 for a dungeon without difficulties. */
	highestDifficulty(): number;
	/** What a win pays; missing where that is not one item. */
	readonly reward?: { readonly asset: ASSET_TYPE; count(difficulty: number): Amount };
	/** What reports say instead of the reward. */
	describeReward?(): string;
}

/** What most dungeons have in common. */
export const usual = {
	dailyKeys: () => GameConst.BOSS_AUTO_REPLENISHED_COUNT,
	dailyVideos: () => GameConst.BOSS_AD_REPLENISHED_COUNT,
	highestDifficulty: () => 0,
};

/** By mode, in the order of their numbers. Fights stand on top of this, so `src/modes/dungeons/list.ts` puts them in. */
export const DUNGEONS = new Map<GAME_LEVEL_TYPE, Dungeon>();

/** What one sees of the place. */
export const gatePicture = ({ place }: Dungeon): string => `UI/Images/BossLevel/gate-${place}`;

export const videoOf = (mode: GAME_LEVEL_TYPE): string => DUNGEONS.get(mode)!.video ?? `Ad${GAME_LEVEL_TYPE[mode]}`;

type Told<Title> = Title extends DungeonTitle<infer Mode> ? Mode : unknown;

/** A dungeon whose fight has all that its title tells. */
export function dungeon<Title extends IBossLevelTitle>(
	entry: Dungeon & { fight: ComponentClass<IBattleCtrl & Told<Title>>; title?: ComponentClass<Title> },
): Dungeon {
	return entry;
}
