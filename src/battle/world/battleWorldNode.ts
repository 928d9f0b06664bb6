import { Camera, Graphics, Widget } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { HpMgr } from "../fighters";
import { SkillCtrl, SkillFire } from "../skills";
import { BattleWorld } from "./BattleWorld";
import { CameraCtrl } from "./CameraCtrl";
import { SCREEN_FOOT, VIEW_WIDTH } from "./measures";
import { CameraHeight } from "./ViewFit";

/** What lies over the field while it is filled anew. */
const NIGHT = "#1B1145";

type Place = readonly [x: number, y: number];

/** Where the hero is born. The camera begins at 0, so he stands near the middle, with room for a boss at his right. */
const BIRTH: Place = [-22, -40];
/** Where enemies appear: the middle and the height of the band. */
const BAND = { y: -30, height: 160 };

/**
 * As seen from the hero. Those behind stand in the gaps of those in front, and further left a little lower: all look to the
 * right, so nobody hides a face. The hero reels back when he is struck; then, too, his mouth is clear of the longest ears.
 */
const PARTNERS: readonly Place[] = [
	[-146, 94],
	[-126, -66],
	[-240, 86],
	[-216, -66],
	[-300, 24],
];
/** The parade's squad, in three rows. */
const MEMBERS: readonly Place[] = [
	[-112, 78],
	[-100, -62],
	[-200, 78],
	[-192, -62],
	[-242, 8],
	[-156, 8],
	[-286, 78],
	[-284, -62],
];

function slots(name: string, places: readonly Place[]): NodeSource[] {
	return places.map(([x, y], slot) => node(`${name}${slot}`, { x: BIRTH[0] + x, y: BIRTH[1] + y }));
}

/**
 * The battlefield with its camera, as the game scene takes it in, as large as the screen. Fighters, bars and the backdrop all
 * share one space: design pixels, y up, x 0 where the camera begins.
 */
export function battleWorldNode(): NodeSource {
	const asLargeAsTheScreen = use(Widget, { top: 0, bottom: 0, left: 0, right: 0 });
	return node(
		"battle",
		{},
		[asLargeAsTheScreen],
		[
			node("field", {}, [], [world(), node("bars", {}, [use(HpMgr, { content: at("./") })]), camera()]),
			node("skills", {}, [use(SkillFire), use(SkillCtrl, { fire: at("./", SkillFire) })]),
			node("cover", { color: NIGHT, opacity: 0 }, [asLargeAsTheScreen, use(Graphics)]),
		],
	);
}

/** Its children are the layers of the battle: backdrop, fighters, effects. */
function world(): NodeSource {
	const ground = "./ground";
	return node(
		"world",
		{},
		[
			use(BattleWorld, {
				worldCamera: at("../camera", CameraCtrl),
				blackNode: at("../../cover"),
				skillCtrl: at("../../skills", SkillCtrl),
				ground: at(ground),
				spawnNode: at(`${ground}/band`),
				heroBornPace: at(`${ground}/birth`),
				partnerSlots: PARTNERS.map((_, slot) => at(`${ground}/partner${slot}`)),
				memberSlots: MEMBERS.map((_, slot) => at(`${ground}/member${slot}`)),
			}),
		],
		[
			node("backdrop"),
			node(
				"ground",
				{},
				[],
				[
					node("birth", { x: BIRTH[0], y: BIRTH[1] }),
					node("band", BAND),
					...slots("partner", PARTNERS),
					...slots("member", MEMBERS),
				],
			),
			node("effects"),
		],
	);
}

/** Its width is what counts as on screen, the same on every device. */
function camera(): NodeSource {
	return node("camera", { width: VIEW_WIDTH }, [
		use(Camera, { showsWorld: true }),
		use(CameraCtrl, { camera: at("./", Camera) }),
		use(CameraHeight, { footY: SCREEN_FOOT }),
	]);
}
