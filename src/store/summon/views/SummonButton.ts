import { ASSET_TYPE, NumberPlus, SUMMON_TYPE, textOf, upToDate } from "../../../core";
import { Button, Component, component, type Label, type Node, Sprite } from "../../../engine";
import { MgrToy } from "../../../heroes";
import { UserData } from "../../../player";
import { paintPrice, shortOf, shutButton } from "../../../ui";
import { isCalledFor } from "../../counts";
import type { PriceTag } from "../../views/PriceTag";
import { MgrSummon } from "../MgrSummon";

/** Buys one of a pool's two summons: says how many draws it is and what they cost, and is shut while the player can't pay. */
@component("SummonButton")
export class SummonButton extends Component {
	/** The dearer of the two. */
	isLarge = false;
	countLabel!: Label;
	priceTag!: PriceTag;
	/** Shows where the shop's badge leads to. */
	dot: Node | null = null;

	price = 0;
	private type = SUMMON_TYPE.Gear;
	private currency = ASSET_TYPE.Diamond;

	offer(type: SUMMON_TYPE): void {
		this.type = type;
		this.currency = type === SUMMON_TYPE.Toy ? ASSET_TYPE.ToyCoin : ASSET_TYPE.Diamond;
		this.price = MgrSummon.Instance.getPrices(type)[Number(this.isLarge)];
		this.countLabel.string = drawsText(MgrSummon.Instance.getSummonCount(type, this.price)!);
		this.priceTag.show(String(this.price), this.currency);
		upToDate(this, this.refresh);
	}

	private get hasRoom(): boolean {
		const draws = MgrSummon.Instance.getSummonCount(this.type, this.price)!;
		return this.type !== SUMMON_TYPE.Toy || MgrToy.Instance.isCanSummonNewToys(draws);
	}

	private refresh(): void {
		const isAffordable = NumberPlus.compare(UserData.Instance.getItem(this.currency), this.price);
		// A bag without room has its own answer, whatever the player can pay.
		shutButton(this.getComponent(Button)!, "dear", !isAffordable && this.hasRoom, shortOf(this.currency));
		this.getComponent(Sprite)!.setState(isAffordable ? "normal" : "gray");
		paintPrice(this.priceTag.amount, isAffordable);
		if (this.dot) this.dot.active = isCalledFor(this.type, this.price);
	}
}

/** "Draw 11". */
export function drawsText(count: number): string {
	return textOf("btn_Summon_count", { count });
}
