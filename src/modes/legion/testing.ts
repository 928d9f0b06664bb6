import { HeroData, introduce } from "../../player";
import { neighbours, type ParadeRing } from "../neighbours";
import { startTestCampaign, type TestCampaign } from "../testing";
import { MgrLegionRush } from "./MgrLegionRush";

/** Heroes whom the player has besides the first one. */
export const SQUAD = [41102, 42101];

/** The rings that parades have made. */
export const bag: ParadeRing[] = [];

/** The campaign at level 3 with a few heroes, and a bag in which a ring gets its next id with each quality. */
export async function startLegion(): Promise<TestCampaign> {
	const game = await startTestCampaign({ save: { "user-normal-curr-level": 3 } });
	bag.length = 0;
	const find = (ringId: number) => bag.find(({ id }) => id === ringId) ?? null;
	introduce(neighbours, {
		rings: {
			isRingFull: () => bag.length >= 3,
			getRingData: find,
			getLastRingData: () => bag.at(-1) ?? null,
			createRing(ring) {
				const made = { id: 100 * (bag.length + 1), originId: 2201, propData: [], ...ring };
				bag.push(made);
				return made;
			},
			addRingProp: (ringId, prop) => void (find(ringId)!.propData as unknown[]).push(prop),
			lvUpRingQuality(ringId) {
				const ring = find(ringId)!;
				Object.assign(ring, { id: ringId + 1, quality: ring.quality + 1 });
				return ring.id;
			},
			getPropListString: () => "",
		},
	});
	game.app.addComponent(MgrLegionRush);
	for (const id of SQUAD) HeroData.Instance.unlock(id);
	return game;
}
