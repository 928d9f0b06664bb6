import { ASSET_TYPE } from "../../src/core";
import type { Tables } from "../../src/tables";

/** Three seasons of a month each; after the third the first comes again. Whoever fills the book early gets boxes until the end. */
export default {
	1: { extraRewardId: ASSET_TYPE.SummonBox },
	2: { extraRewardId: ASSET_TYPE.SummonBox },
	3: { extraRewardId: ASSET_TYPE.SummonBox },
} satisfies Tables["pass"];
