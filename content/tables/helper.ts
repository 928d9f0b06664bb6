import type { Tables } from "../../src/tables";
import { skillCards } from "../world";

const chargingStub = skillCards.find(({ key }) => key === "piggyback")!.id;

export default {
	/** Storms in from behind the hero, strikes once, half a second after he arrived, and is gone. */
	[chargingStub]: {
		viewUrl: `Helper/Prefabs/${chargingStub}`,
		bulletId: 0,
		speed: 700,
		fireCount: 5,
		duration: 1,
		range: 30,
	},
} satisfies Tables["helper"];
