import { LegionUpType, MgrUi, UIPrefabs } from "../../core";
import type { Node } from "../../engine";
import { HeroData, introduce } from "../../player";
import type { LegionOffer } from "../../tables";
import { neighbours, type ParadeRing } from "../neighbours";
import { startTestCampaign, type TestCampaign } from "../testing";
import { MgrLegionRush } from "./MgrLegionRush";
import type { UILegionPropItem } from "./views/UILegionPropItem";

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

type Entry = { readonly url: string };

export const view = ({ url }: Entry): Node | null => MgrUi.Instance.getView(url);

/** Taps once too often, as quick fingers do. */
export async function tapTwice({ doubleTap, run }: TestCampaign, entry: Entry, path: string): Promise<void> {
	await doubleTap(view(entry)!.getChildByPath(path)!);
	await run(0.5);
}

/** Takes the first gift of the crowd, which becomes one of this kind, and sets off with it. */
export async function takeGift(game: TestCampaign, offer: Partial<LegionOffer>): Promise<void> {
	const { LegionSelectPropView, LegionPropDetailView } = UIPrefabs;
	const gift = view(LegionSelectPropView)!.getChildByPath("panel/gifts")!.children[0]!;
	Object.assign(gift.getComponent<UILegionPropItem>("UILegionPropItem")!.offer, offer);
	await tapTwice(game, LegionSelectPropView, `panel/gifts/${gift.name}`);
	await tapTwice(game, LegionSelectPropView, "panel/enter");
	if (offer.upType === LegionUpType.Plimber) await tapTwice(game, LegionPropDetailView, "panel/enter");
}
