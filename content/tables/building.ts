import { ASSET_TYPE } from "../../src/core";
import type { BuildingRow, Tables } from "../../src/tables";
import { type BuildingEntry, buildings, nameId } from "../world";

const { RobCoin1: penny, RobCoin2: shilling, RobCoin3: crown } = ASSET_TYPE;

type Plan = Pick<BuildingRow, "time" | "outId" | "outExpNum" | "levelUpId" | "unlockLevel" | "goodLevel">;

/**
 * Each place has a temper: the early ones pay in small change every minute, the late ones in crowns, slowly, and only for
 * heroes who have seen something of the world. Pennies build what makes shillings, shillings what makes crowns, so no
 * place is ever done with.
 */
const plans: Readonly<Record<string, Plan>> = {
	grove: { time: 60, outId: penny, outExpNum: 1, levelUpId: penny, unlockLevel: 1, goodLevel: 1 },
	pond: { time: 90, outId: penny, outExpNum: 2, levelUpId: penny, unlockLevel: 2, goodLevel: 8 },
	quarry: { time: 120, outId: penny, outExpNum: 3, levelUpId: penny, unlockLevel: 4, goodLevel: 15 },
	kitepost: { time: 150, outId: shilling, outExpNum: 4, levelUpId: penny, unlockLevel: 6, goodLevel: 20 },
	inn: { time: 200, outId: shilling, outExpNum: 6, levelUpId: shilling, unlockLevel: 9, goodLevel: 30 },
	mill: { time: 240, outId: shilling, outExpNum: 8, levelUpId: shilling, unlockLevel: 13, goodLevel: 45 },
	loft: { time: 400, outId: crown, outExpNum: 15, levelUpId: shilling, unlockLevel: 17, goodLevel: 60 },
	bathhouse: { time: 600, outId: crown, outExpNum: 25, levelUpId: crown, unlockLevel: 22, goodLevel: 80 },
};

function row(building: BuildingEntry): BuildingRow {
	const name = nameId("building", building);
	return {
		id: building.id,
		name,
		desc: `${name}_desc`,
		icon: name,
		buildingType: building.home,
		...plans[building.key],
	};
}

export default Object.fromEntries(
	buildings.map((building) => [building.id, row(building)]),
) satisfies Tables["building"];
