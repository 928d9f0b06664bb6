import { GuidePlace, textOf } from "../../core";
import { PropCfg } from "../../tables";
import { UserProp } from "../stats/UserProp";
import { helps } from "./helps";

const best = () => UserProp.Instance.findBest()!;

/** What coins are best spent on. */
helps.training = {
	count: () => Number(UserProp.Instance.findBest() !== undefined),
	what: () => textOf(PropCfg.Instance.get(best())!.name),
	worth: () => UserProp.Instance.growthFor(best()),
	way: () => [GuidePlace.Stat + best()],
};
