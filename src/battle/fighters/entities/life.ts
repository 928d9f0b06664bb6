/** The states of a fighter's life. */
export enum EntityState {
	None = 0,
	/** Alive. */
	Run = 1,
	/** Falling. */
	Dead = 2,
	/** Blinking out. */
	Disapear = 3,
	/** Gone; the world may take it away. */
	Remove = 4,
}

/** What happens to a fighter, told on its node. Listeners get the fighter first. */
export const EntityEvent = {
	Dead: "Dead",
	Remove: "Remove",
	Appear: "Appear",
	Disapear: "Disapear",
	/** (entity, HP after the hit, damage) */
	Hurt: "Hurt",
	/** (entity, new HP, old HP) */
	HpChanged: "HpChanged",
	Reborn: "reborn",
} as const;
