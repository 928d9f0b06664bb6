import { redDotCounts } from "../../core";
import { BlessData } from "../../player";
import { BlessTypeCfg } from "../../tables";

/** The first time is free, so each blessing that was never switched on waits for the player. */
redDotCounts.calceBlessCount = () =>
	Object.values(BlessTypeCfg.Instance.cfg).filter(({ type }) => BlessData.Instance.isFresh(type)).length;
