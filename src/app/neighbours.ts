/*
 * Gives the lower rooms access to managers from rooms built on top of them, without those rooms
 * importing them. One object, `everybody`, answers to all the names, and at load time its
 * properties are copied by name onto the `neighbours` object of each room. Importing this module
 * is what does the wiring, so a room's neighbours may be used only after it has run. At the end it
 * also sets what MgrUi does about missing views and long waits.
 */
import { BattleWorld, neighbours as battleNeighbours } from "../battle";
import { MgrGear, MgrPartner, MgrSkill } from "../cards";
import { Language, MgrUi } from "../core";
import { MgrRankShop } from "../events";
import { GuideMgr, pointAt } from "../guide";
import { neighbours as heroNeighbours, MgrBreakMastery, MgrHero } from "../heroes";
import { MgrMine, neighbours as mineNeighbours } from "../mine";
import { MgrLevel, MgrRankAct, neighbours as modeNeighbours } from "../modes";
import { AnalyticsManager, neighbours as platformNeighbours, SdkBridge } from "../platform";
import { neighbours } from "../player";
import { MgrRob } from "../plunder";
import { MgrQuest, QuestChain, QuestPass } from "../quests";
import { MgrRelic, MgrRing, MgrTeasure } from "../relics";
import { MgrPass, MgrShop, MgrSummon, neighbours as storeNeighbours } from "../store";
import { Toast, UIAssetFlyView } from "../ui";
import { switches } from "./debug/switches";
import { describeGame } from "./describeGame";
import { NativeBridge } from "./NativeBridge";
import { SiteUpdate } from "./update/SiteUpdate";

/** The rooms that need something of those built on top of them. What that is stands in their `neighbours.ts`. */
const rooms = [
	neighbours,
	platformNeighbours,
	battleNeighbours,
	modeNeighbours,
	heroNeighbours,
	storeNeighbours,
	mineNeighbours,
] as const;

/**
 * Turns the union of the rooms' types into their intersection: each room becomes the parameter of
 * a function, and inferring one parameter for all these functions intersects them. A name wanted
 * by two rooms must therefore suit both, and a name left out of `everybody` is a type error.
 */
type Everybody = (typeof rooms)[number] extends infer Room
	? (Room extends unknown ? (room: Room) => void : never) extends (everybody: infer All) => void
		? All
		: never
	: never;

/** Who stands behind the names that the rooms use. Managers are made anew when the game restarts, hence the getters. */
const everybody: Everybody = {
	toast: Toast,
	reports: AnalyticsManager.getInstance(),
	flights: {
		// Without a fly view the flight is simply dropped.
		addAsset: (...flight) => UIAssetFlyView.Instance?.addAsset(...flight),
		addOtherAsset: (...flight) => UIAssetFlyView.Instance?.addOtherAsset(...flight),
	},
	device: { getIsIos: () => SdkBridge.getIsIos(), checkIsLowPhone: () => NativeBridge.Instance.checkIsLowPhone() },
	payment: NativeBridge.Instance,
	game: { describe: describeGame },
	battle: {
		// Does nothing while there is no battle world.
		pause: () => BattleWorld.Instance?.pause(),
		resume: () => BattleWorld.Instance?.resume(),
	},
	debug: switches,
	site: SiteUpdate.Instance,
	chainQuests: QuestChain.Instance,
	passQuests: QuestPass.Instance,
	slotPages: { openSlots: true },
	guide: {
		// These look up the instance at each call, which serves the same purpose as the getters
		// below.
		check: () => GuideMgr.instance.check(),
		isInGuide: () => GuideMgr.instance.isInGuide(),
		getSpecialGuideEnum: (condition, value) => GuideMgr.instance.getSpecialGuideEnum(condition, value),
		checkSpecial: (id) => GuideMgr.instance.checkSpecial(id),
		isCompleteSpecialGuide: (id) => GuideMgr.instance.isCompleteSpecialGuide(id),
		pointAt,
	},
	get gear() {
		return MgrGear.Instance;
	},
	get skills() {
		return MgrSkill.Instance;
	},
	get partners() {
		return MgrPartner.Instance;
	},
	get heroes() {
		return MgrHero.Instance;
	},
	get breakMastery() {
		return MgrBreakMastery.Instance;
	},
	get levels() {
		return MgrLevel.Instance;
	},
	// The same manager as `levels`, under the name that other callers use.
	get dungeons() {
		return MgrLevel.Instance;
	},
	get ranking() {
		return MgrRankAct.Instance;
	},
	get rankShop() {
		return MgrRankShop.Instance;
	},
	get mine() {
		return MgrMine.Instance;
	},
	get plunder() {
		return MgrRob.Instance;
	},
	get relics() {
		return MgrRelic.Instance;
	},
	get treasures() {
		return MgrTeasure.Instance;
	},
	get rings() {
		return MgrRing.Instance;
	},
	get summon() {
		return MgrSummon.Instance;
	},
	get shop() {
		return MgrShop.Instance;
	},
	get quests() {
		return MgrQuest.Instance;
	},
	get pass() {
		return MgrPass.Instance;
	},
};

/**
 * Descriptors rather than values: reading the values here would call each getter once and tie the
 * rooms to the first managers for good.
 */
const members = Object.getOwnPropertyDescriptors(everybody);
for (const room of rooms) {
	// Only names that the room's object already has as keys are replaced, so a new neighbour needs
	// an entry there as well as in `everybody`.
	for (const name of Object.keys(room)) Object.defineProperty(room, name, members[name as keyof Everybody]);
}

// The toast comes only when rescue answers with something falsy.
MgrUi.onMissing = async () => {
	if (!(await SiteUpdate.Instance.rescue())) Toast.warn(Language.Instance.getLangByID("View_missing"));
};
MgrUi.onLongWait = () => Toast.tip(Language.Instance.getLangByID("Still_loading"));
