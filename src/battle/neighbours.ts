import type { Amount } from "../core";

/** What a relic or a treasure makes of a skill: extra strikes or strength as a number, or what differs from the usual. */
export type SkillBoost =
	| number
	| Amount
	| {
			/** The damage in percent, changed. */
			readonly calcHurt?: (percent: Amount) => Amount;
			readonly cd?: number;
			readonly duration?: number;
			readonly repeatCount?: number;
	  };

/** What the battle needs of managers and views that are built on top of it. */
export interface BattleNeighbours {
	partners: {
		/** The partner that stands in a slot, −1 for none. */
		getEquipedId(slot: number): number;
		/** How many of those who stand in a slot carry the tag. */
		getEquipTagCnt(tag: number): number;
		/** The factor of a partner's size: 1 or more. */
		getPartnerViewScale(id: number): number;
		/** Works out every partner's attack anew from the hero's. */
		calcAllProp(): void;
	};
	skills: {
		/** By slot, −1 for none. */
		readonly equippedIds: readonly number[];
		/** The battle hero's own skill, −1 for none. */
		readonly heroSkillId: number;
		/** Equipped skills release by themselves. */
		readonly auto: boolean;
		getEquipedId(slot: number): number;
		/** The first slot that holds the skill, −1 for none. */
		getEquipedIdx(skillId: number): number;
		/** The skill's strength at its level. */
		getBattleValue(skillId: number): Amount;
	};
	relics: {
		applyEnemySpeed(speed: number): number;
		/** Switches the effects of all equipped relics on. */
		activeRelics(): void;
		applySkill(skillId: number, ...details: unknown[]): SkillBoost | null | undefined;
		/** What the relic that is linked to a skill does while a blessing of that skill lasts. */
		getSkillEffect(skillId: number): { use?(...details: unknown[]): unknown; stop?(): void } | null;
	};
	treasures: {
		activeTreasures(): void;
		applySkill(skillId: number, ...details: unknown[]): SkillBoost | null | undefined;
	};
	rings: { getSkillAddtion(skillId: number): Amount };
	guide: { isInGuide(): boolean };
	/** Asks to load a new build of the game, if files are missing because of one; false if not. */
	site: { rescue(): Promise<boolean> };
	/** Switches of the debug panel. */
	debug: {
		/** Nobody takes damage. */
		readonly isWudi: boolean;
		/** Whoever is born falls at the first hit. */
		readonly isMiao: boolean;
	};
}

const nothing = (): void => {};

/** Until the real ones are introduced: a hero who fights alone, with no cards, no ads and no guide. */
export const neighbours: BattleNeighbours = {
	partners: {
		getEquipedId: () => -1,
		getEquipTagCnt: () => 0,
		getPartnerViewScale: () => 1,
		calcAllProp: nothing,
	},
	skills: {
		equippedIds: [-1, -1, -1, -1, -1, -1],
		heroSkillId: -1,
		auto: false,
		getEquipedId: () => -1,
		getEquipedIdx: () => -1,
		getBattleValue: () => "0",
	},
	relics: {
		applyEnemySpeed: (speed) => speed,
		activeRelics: nothing,
		applySkill: () => null,
		getSkillEffect: () => null,
	},
	treasures: { activeTreasures: nothing, applySkill: () => null },
	rings: { getSkillAddtion: () => "0" },
	guide: { isInGuide: () => false },
	site: { rescue: () => Promise.resolve(false) },
	debug: { isWudi: false, isMiao: false },
};
