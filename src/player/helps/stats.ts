/*
 * Enters stat training among the helps, as a side effect of being imported.
 */
import { GuidePlace, textOf } from "../../core";
import { PropCfg } from "../../tables";
import { UserProp } from "../stats/UserProp";
import { helps } from "./helps";

/**
 * Holds only once count() has answered above 0; isHelpful and currentHelps ask in that order.
 */
const best = () => UserProp.Instance.findBest()!;
const isAffordable = () => UserProp.Instance.findBest() !== undefined;

/** What coins are best spent on. */
helps.training = {
	count: () => (isAffordable() ? UserProp.Instance.countAffordable(best()) : 0),
	what: () => textOf(PropCfg.Instance.get(best())!.name),
	worth: () => UserProp.Instance.growthFor(best()),
	way: () => [GuidePlace.Stat + best()],
};
