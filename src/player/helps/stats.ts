import { GuidePlace, PROP_TYPE, textOf } from "../../core";
import { PropCfg } from "../../tables";
import { UserProp } from "../stats/UserProp";
import { type Help, helps, isHelpful } from "./helps";

const { ATK } = PROP_TYPE;

/** What coins are best spent on. A forgotten stat brings no less for them than the attack. */
const training = (find: () => PROP_TYPE | undefined): Help => ({
	count() {
		const stat = find();
		return Number(stat !== undefined && UserProp.Instance.levelUpEnable(stat));
	},
	what: () => textOf(PropCfg.Instance.get(find()!)!.name),
	worth: () => Math.max(UserProp.Instance.growthFor(find()!), UserProp.Instance.growthFor(ATK)),
	way: () => [GuidePlace.Stat + find()!],
});

helps.forgottenStat = training(() => UserProp.Instance.findForgotten());
helps.attack = training(() => (isHelpful("forgottenStat") ? undefined : ATK));
