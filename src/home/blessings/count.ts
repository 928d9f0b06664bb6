import { redDotCounts } from "../../core";
import { BlessData } from "../../player";
import { BlessTypeCfg } from "../../tables";

/** The first time is free, so each blessing that was never switched on waits for the player. */
redDotCounts.calceBlessCount = () => {
	const records = Object.values(BlessTypeCfg.Instance.cfg).map(({ type }) => BlessData.Instance.getData(type));
	return records.filter(({ exp, level }) => exp === 0 && level <= 1).length;
};
