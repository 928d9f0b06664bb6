import { GuidePlace, PROP_TYPE } from "../../core";
import { UserProp } from "../stats/UserProp";
import { type Help, helps } from "./helps";

const training = (find: () => PROP_TYPE | undefined): Help => ({
	count() {
		const stat = find();
		return Number(stat !== undefined && UserProp.Instance.levelUpEnable(stat));
	},
	worth: () => UserProp.Instance.growthFor(find()!),
	way: () => [GuidePlace.Stat + find()!],
});

helps.forgottenStat = training(() => UserProp.Instance.findForgotten());
helps.attack = training(() => PROP_TYPE.ATK);
