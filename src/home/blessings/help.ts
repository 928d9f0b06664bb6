import { MgrBless } from "../../battle";
import { GuidePlace, Language, PROP_TYPE } from "../../core";
import { BlessData, helps } from "../../player";
import { BlessLevelCfg, BlessTypeCfg } from "../../tables";

/** Those that would help in a fight, and don't burn. More coins beat nobody. */
function missing() {
	return Object.values(BlessTypeCfg.Instance.cfg).filter(({ type }) => {
		const isForFights = MgrBless.Instance.getBlessProp(type) !== PROP_TYPE.BlessCoins;
		return isForFights && BlessData.Instance.getRemainTime(type) <= 0;
	});
}

/** The share that one adds to a fight. The pace of skills counts from 100 on. */
function bonusOf(type: number): number {
	const { addition } = BlessLevelCfg.Instance.get(type, BlessData.Instance.getData(type).level)!;
	return (addition % 100) / 100;
}

helps.blessings = {
	count: () => missing().length,
	what: () => Language.Instance.getLangByID(missing()[0]!.name),
	costsFilm: () => !missing().every(({ type }) => BlessData.Instance.isFresh(type)),
	worth: () => missing().reduce((sum, { type }) => sum + bonusOf(type), 0),
	way: () => [GuidePlace.Blessings, GuidePlace.Bless + (missing()[0]?.type ?? 0)],
};
