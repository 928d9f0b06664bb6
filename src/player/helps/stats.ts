import { GuidePlace, PROP_TYPE, textOf } from "../../core";
import { PropCfg } from "../../tables";
import { UserProp } from "../stats/UserProp";
import { type Help, helps } from "./helps";

const training = (find: () => PROP_TYPE | undefined): Help => ({
	count() {
		const stat = find();
		return Number(stat !== undefined && UserProp.Instance.levelUpEnable(stat));
	},
	what: () => textOf(PropCfg.Instance.get(find()!)!.name),
	worth: () => UserProp.Instance.growthFor(find()!),
	way: () => [GuidePlace.Stat + find()!],
});

helps.forgottenStat = training(() => UserProp.Instance.findForgotten());
helps.attack = training(() => PROP_TYPE.ATK);
