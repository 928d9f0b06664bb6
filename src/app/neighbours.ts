import { neighbours as battleNeighbours } from "../battle";
import { MgrGear, MgrPartner, MgrSkill } from "../cards";
import { MgrHero } from "../heroes";
import { MgrLevel, neighbours as modeNeighbours } from "../modes";
import { AnalyticsManager, MgrAds, neighbours as platformNeighbours, SdkBridge } from "../platform";
import { introduce, neighbours } from "../player";
import { MgrRob } from "../plunder";
import { QuestChain } from "../quests";
import { MgrRelic, MgrRing, MgrTeasure, neighbours as relicNeighbours } from "../relics";
import { MgrSummon } from "../store";
import { Toast, UIAssetFlyView, UIAssetReceiveView } from "../ui";

/*
 * Rooms further up hold what they need of rooms further down as small interfaces, which are filled here. Whoever builds a
 * manager that one of them asks for adds it.
 */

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
	get summon() {
		return MgrSummon.Instance;
	},
	chainQuests: QuestChain.Instance,
	get plunder() {
		return MgrRob.Instance;
	},
	device: { getIsIos: () => SdkBridge.getIsIos(), checkIsLowPhone: () => false },
});

introduce(battleNeighbours, {
	get relics() {
		return MgrRelic.Instance;
	},
	get treasures() {
		return MgrTeasure.Instance;
	},
});

introduce(relicNeighbours, { rewards: UIAssetReceiveView });

// Several rooms ask for these.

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
introduce(platformNeighbours, levels);

const ads = {
	get ads() {
		return MgrAds.Instance;
	},
};
introduce(battleNeighbours, ads);
introduce(modeNeighbours, {
	get banners() {
		return MgrAds.Instance;
	},
});

const rings = {
	get rings() {
		return MgrRing.Instance;
	},
};
introduce(battleNeighbours, rings);
introduce(modeNeighbours, rings);
