import { badgeCount, GameConst, GuidePlace, NumberPlus, SpecialGuideEnum, SUMMON_TYPE, WAYS } from "../core";
import { helps, isWayOpen, PRESENT, UserData } from "../player";
import { MgrSummon } from "./summon/MgrSummon";

const { Gear, Skill, Partner } = SUMMON_TYPE;
/** Cards of a small summon. */
const CARDS = 11;
/** What diamonds summon, and the way there. */
const kinds = [
	{ type: Gear, way: WAYS.summonGear },
	{ type: Skill, way: WAYS.summonSkills },
	{ type: Partner, way: WAYS.summonPartners },
] as const;

const drawn = (type: SUMMON_TYPE) => MgrSummon.Instance.getLvData(type).total;
const openKinds = () => kinds.filter(({ way }) => isWayOpen(way));

/** The shop opens where it lies. */
helps.gift = {
	count: () => badgeCount("calceShopCount"),
	worth: () => PRESENT,
	way: () => [SpecialGuideEnum.TouchGearShopMenu, GuidePlace.MorningGift],
};
helps.diamonds = {
	count() {
		const { diams } = UserData.Instance;
		const canPay = NumberPlus.compare(diams, GameConst.SUMMON_PRICE_NORMAL);
		return canPay && openKinds().length > 0 ? diams : 0;
	},
	/** New cards bring about a fifth as much as those that he has drawn: many are copies, and others have to be worn first. */
	worth() {
		const cards = (Number(UserData.Instance.diams) / GameConst.SUMMON_PRICE_NORMAL) * CARDS;
		return cards / 5 / (cards + openKinds().reduce((sum, { type }) => sum + drawn(type), 0));
	},
	/** To the kind of which he has fewest. */
	way: () => openKinds().toSorted((a, b) => drawn(a.type) - drawn(b.type))[0]!.way,
};
