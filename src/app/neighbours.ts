import { BattleWorld, neighbours as battleNeighbours } from "../battle";
import { MgrGear, MgrPartner, MgrSkill } from "../cards";
import { Language, MgrUi } from "../core";
import { MgrRankShop } from "../events";
import { GuideMgr, pointAt } from "../guide";
import { neighbours as heroNeighbours, MgrBreakMastery, MgrHero } from "../heroes";
import { MgrMine, neighbours as mineNeighbours } from "../mine";
import { MgrLevel, MgrRankAct, neighbours as modeNeighbours } from "../modes";
import { AnalyticsManager, neighbours as platformNeighbours, SdkBridge } from "../platform";
import { introduce, neighbours } from "../player";
import { MgrRob } from "../plunder";
import { MgrQuest, QuestChain, QuestPass } from "../quests";
import { MgrRelic, MgrRing, MgrTeasure } from "../relics";
import { MgrPass, MgrShop, MgrSummon, neighbours as storeNeighbours } from "../store";
import { Toast, UIAssetFlyView } from "../ui";
import { switches } from "./debug/switches";
import { describeGame } from "./describeGame";
import { NativeBridge } from "./NativeBridge";

/*
 * Rooms further up hold what they need of rooms further down as small interfaces, which are filled here. Whoever builds a
 * manager that one of them asks for adds it.
 */

MgrUi.onMissing = () => Toast.warn(Language.Instance.getLangByID("View_missing"));

introduce(neighbours, {
	toast: Toast,
	reports: AnalyticsManager.getInstance(),
	flights: {
		addAsset: (...flight) => UIAssetFlyView.Instance?.addAsset(...flight),
		addOtherAsset: (...flight) => UIAssetFlyView.Instance?.addOtherAsset(...flight),
	},
	get gear() {
		return MgrGear.Instance;
	},
	get heroes() {
		return MgrHero.Instance;
	},
	get ranking() {
		return MgrRankAct.Instance;
	},
	get mine() {
		return MgrMine.Instance;
	},
	chainQuests: QuestChain.Instance,
	slotPages: { openSlots: true },
	get plunder() {
		return MgrRob.Instance;
	},
	get breakMastery() {
		return MgrBreakMastery.Instance;
	},
	device: { getIsIos: () => SdkBridge.getIsIos(), checkIsLowPhone: () => NativeBridge.Instance.checkIsLowPhone() },
});

introduce(battleNeighbours, {
	get relics() {
		return MgrRelic.Instance;
	},
	get treasures() {
		return MgrTeasure.Instance;
	},
});

introduce(heroNeighbours, {
	get pass() {
		return MgrPass.Instance;
	},
});
introduce(storeNeighbours, {
	payment: NativeBridge.Instance,
	passQuests: QuestPass.Instance,
	get quests() {
		return MgrQuest.Instance;
	},
});

introduce(mineNeighbours, {
	get plunder() {
		return MgrRob.Instance;
	},
});

// Several rooms ask for these.

for (const room of [neighbours, platformNeighbours, battleNeighbours, modeNeighbours]) {
	introduce(room, { debug: switches });
}

const cards = {
	get partners() {
		return MgrPartner.Instance;
	},
	get skills() {
		return MgrSkill.Instance;
	},
};
introduce(neighbours, cards);
introduce(battleNeighbours, cards);

const levels = {
	get levels() {
		return MgrLevel.Instance;
	},
};
introduce(neighbours, levels);
introduce(neighbours, {
	get dungeons() {
		return MgrLevel.Instance;
	},
});
introduce(platformNeighbours, levels);
introduce(platformNeighbours, {
	toast: Toast,
	game: { describe: describeGame },
	battle: {
		pause: () => BattleWorld.Instance?.pause(),
		resume: () => BattleWorld.Instance?.resume(),
	},
	get shop() {
		return MgrShop.Instance;
	},
});

const guide = {
	check: () => GuideMgr.instance.check(),
	isInGuide: () => GuideMgr.instance.isInGuide(),
	getSpecialGuideEnum: (condition: number, value: number) => GuideMgr.instance.getSpecialGuideEnum(condition, value),
	checkSpecial: (id: number) => GuideMgr.instance.checkSpecial(id),
	isCompleteSpecialGuide: (id: number) => GuideMgr.instance.isCompleteSpecialGuide(id),
	completeSpecialGuide: (id: number) => GuideMgr.instance.completeSpecialGuide(id),
	completePreSpecialGuide: (id: number) => GuideMgr.instance.completePreSpecialGuide(id),
	pointAt,
};
introduce(neighbours, { guide });
introduce(battleNeighbours, { guide });
introduce(platformNeighbours, { guide });

introduce(modeNeighbours, {
	get rankShop() {
		return MgrRankShop.Instance;
	},
});

const summon = {
	get summon() {
		return MgrSummon.Instance;
	},
};
introduce(neighbours, summon);
introduce(heroNeighbours, summon);

const rings = {
	get rings() {
		return MgrRing.Instance;
	},
};
introduce(battleNeighbours, rings);
introduce(modeNeighbours, rings);
