import { component } from "../../engine";
import { UIRewardItem } from "../../ui";

/** A kind of gear that was found while nobody looked, and how many of it. */
@component("UIIdleRewardItem")
export class UIIdleRewardItem extends UIRewardItem {}
