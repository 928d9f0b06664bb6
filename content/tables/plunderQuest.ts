import { ASSET_TYPE } from "../../src/core";
import type { PlunderQuestRow, Tables } from "../../src/tables";
import { buildings } from "../world";
import { firstTreasure } from "./treasureCost";

const { RobCoin1: penny, RobCoin2: shilling, RobCoin3: crown, Diamond: diamond, Fork: fork } = ASSET_TYPE;

const raiseBuilding = 1;
const raisePlunder = 2;

/** A building's level, or the plunder level where no building is named; then the reward. */
type Quest = readonly [building: string, level: number, item: ASSET_TYPE, amount: number];

/**
 * Leads from the first grove to the bathhouse of the dragon. What a quest pays is what comes next: the first treasure,
 * pennies before something is to be built, a first taste of the next coin before the place that makes it.
 */
const quests: readonly Quest[] = [
	["grove", 1, penny, firstTreasure],
	["grove", 3, penny, 600],
	["", 2, penny, 800],
	["pond", 1, diamond, 100],
	["grove", 6, penny, 1500],
	["", 4, penny, 2000],
	["quarry", 1, diamond, 150],
	["pond", 6, penny, 5000],
	["", 6, penny, 6000],
	["kitepost", 1, shilling, 500],
	["grove", 10, fork, 100],
	["kitepost", 5, shilling, 2500],
	["", 9, diamond, 250],
	["inn", 1, shilling, 4000],
	["quarry", 8, penny, 50000],
	["inn", 6, shilling, 10000],
	["", 13, diamond, 300],
	["mill", 1, shilling, 15000],
	["kitepost", 10, fork, 250],
	["", 17, crown, 1000],
	["loft", 1, crown, 3000],
	["mill", 8, shilling, 60000],
	["loft", 6, crown, 10000],
	["", 22, diamond, 500],
	["bathhouse", 1, crown, 20000],
	["grove", 20, penny, 1000000],
	["bathhouse", 10, crown, 100000],
	["", 30, diamond, 3000],
];

function row(index: number): PlunderQuestRow {
	const [key, needLevel, rewardId, coinNum] = quests[index];
	return {
		id: index + 1,
		questType: key ? raiseBuilding : raisePlunder,
		buildingId: buildings.find((building) => building.key === key)?.id ?? 0,
		needLevel,
		rewardId,
		coinNum,
	};
}

export default Object.fromEntries(
	quests.map((_quest, index) => [index + 1, row(index)]),
) satisfies Tables["plunderQuest"];
