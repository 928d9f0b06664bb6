/** Steps of the guide that begin in the mine. */
export enum MineGuide {
	TouchMine = 202,
	TouchMineItem = 203,
	/** Leads from the first cubes to research. */
	TouchSearchButton = 901,
	TouchUpgradeMineButton = 902,
	/** Leads from the first shards to the heroes. */
	TouchHeroButton3 = 1001,
	TouchMineRobButton = 1502,
	TouchTreasureButton = 1515,
	UnlockAlchemy = 1702,
}
