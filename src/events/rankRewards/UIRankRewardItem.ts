import { component } from "../../engine";
import { UIRewardItem } from "../../ui";

/** A present of the fair. */
@component("UIRankRewardItem")
export class UIRankRewardItem extends UIRewardItem {}
