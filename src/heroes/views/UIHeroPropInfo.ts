/*
 * Lists the player's attributes with their values and leaves out those that are zero. Each refresh
 * goes through ATTRIBUTES in order, gets the value from attributeOf and lets showValue add, update
 * or put back the row. The map propItems holds just the rows on show, and a new row's place is
 * counted from it.
 */
import { type Amount, Language, NumberPlus, PROP_TYPE, upToDate } from "../../core";
import { Component, component, type Label, type Layout } from "../../engine";
import { attributeText, BASE_STATS, MgrUser } from "../../player";
import { PropCfg } from "../../tables";
import { UIPool } from "../../ui";

const { CoinAdd, BlessCoins, SkillCd } = PROP_TYPE;

/** In the order of the list. */
const ATTRIBUTES: readonly PROP_TYPE[] = [
	...BASE_STATS,
	PROP_TYPE.MoveSpeed,
	CoinAdd,
	PROP_TYPE.SkillHurtAdd,
	PROP_TYPE.PartnerAspd,
	PROP_TYPE.BossDamageAmount,
	SkillCd,
	PROP_TYPE.HeroExpAdd,
	PROP_TYPE.NormalAtk,
	PROP_TYPE.PickaxSpeed,
	PROP_TYPE.PickaxMax,
	PROP_TYPE.CubeAdd,
	PROP_TYPE.ResearchSpeedAdd,
];

/** An attribute and its value. */
@component("UIHeroPropListItem")
export class UIHeroPropListItem extends Component {
	propNameLabel!: Label;
	propValue!: Label;

	setName(id: string): void {
		this.propNameLabel.string = Language.Instance.getLangByID(id);
	}

	setValue(type: PROP_TYPE, value: Amount): void {
		this.propValue.string = attributeText(type, value);
	}
}

/** All attributes that the player has anything of. */
@component("UIHeroPropInfo")
export class UIHeroPropInfo extends UIPool {
	content!: Layout;

	private readonly propItems = new Map<PROP_TYPE, UIHeroPropListItem>();

	override onEnable(): void {
		upToDate(this, this.refresh);
	}

	private refresh(): void {
		for (const type of ATTRIBUTES) this.showValue(type, attributeOf(type));
	}

	private showValue(type: PROP_TYPE, value: Amount): void {
		let item = this.propItems.get(type);
		if (Number(value) === 0) {
			this.propItems.delete(type);
			if (item) this.put(item);
			return;
		}
		if (!item) {
			// Counts the rows on show that belong before this one: if the first, second and fourth
			// attributes are there, the fifth gets index 3.
			const before = ATTRIBUTES.slice(0, ATTRIBUTES.indexOf(type)).filter((other) => this.propItems.has(other));
			const node = this.get();
			this.content.node.addChild(node);
			node.siblingIndex = before.length;
			item = node.getComponent(UIHeroPropListItem)!;
			this.propItems.set(type, item);
		}
		// The name is set as well, since a row from the pool may have shown another attribute
		// before.
		item.setName(PropCfg.Instance.get(type)!.name);
		item.setValue(type, value);
	}
}

function attributeOf(type: PROP_TYPE): Amount {
	const user = MgrUser.Instance;
	if (BASE_STATS.includes(type)) return user.calcProp(type);
	// The one value that is scaled: 0.2 becomes 20.
	if (type === SkillCd) return NumberPlus.mul(user.calcSkillCd(), 100);
	// The bonus of BlessCoins has no row in the list above but counts into this one: 5 and 3 give
	// 8.
	if (type === CoinAdd) return NumberPlus.add(user.calcPropAddation(CoinAdd), user.calcPropAddation(BlessCoins));
	return user.calcPropAddation(type);
}
