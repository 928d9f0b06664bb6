import { ASSET_TYPE, ITEM_TYPE } from "../../src/core";
import type { AssetRow, Tables } from "../../src/tables";
import { buildings, type Entry, gear, heroes, nameId, partners, skillCards, walletItems } from "../world";

/** Items that do something else than fill the wallet. */
const uses: Readonly<Record<number, Partial<AssetRow>>> = {
	// One of each key; shops sell it singly, so that what they show is what they give.
	[ASSET_TYPE.AllKey]: { useMethod: "addAllTicket", param: 1 },
	// Cards.
	[ASSET_TYPE.SummonBox]: { useMethod: "summon", param: 11 },
	[ASSET_TYPE.SummonBoxBig]: { useMethod: "summon", param: 35 },
	[ASSET_TYPE.SummonBoxSuper]: { useMethod: "summon", param: 80 },
	// Hours of coins, and of takings from the buildings. Only shops and mails open them.
	5001: { type: ITEM_TYPE.ObtainCoin, param: 2 },
	5002: { type: ITEM_TYPE.ObtainCoin, param: 6 },
	5003: { type: ITEM_TYPE.ObtainCoin, param: 12 },
	5011: { type: ITEM_TYPE.RobCoin, param: 2 },
	5012: { type: ITEM_TYPE.RobCoin, param: 6 },
	5013: { type: ITEM_TYPE.RobCoin, param: 12 },
};

function rows(type: ITEM_TYPE, kind: string, entries: readonly Entry[]): [number, AssetRow][] {
	return entries.map((entry) => {
		const name = nameId(kind, entry);
		return [entry.id, { type, icon: name, name, desc: `${name}_desc`, useMethod: "", ...uses[entry.id] }];
	});
}

/** A card's text tells numbers that an item hasn't got, so items of cards have a line of their own. */
const skillItems = rows(ITEM_TYPE.Skill, "skill", skillCards).map(([id, row]): [number, AssetRow] => [
	id,
	{ ...row, desc: `${row.name}_card` },
]);

export default Object.fromEntries([
	...rows(ITEM_TYPE.Asset, "item", walletItems),
	...rows(ITEM_TYPE.Asset, "building", buildings).map(([id, row]) => [id, { ...row, icon: "item_deed" }] as const),
	...rows(ITEM_TYPE.Gear, "gear", gear),
	...skillItems,
	...rows(ITEM_TYPE.Partner, "partner", partners),
	...rows(ITEM_TYPE.Hero, "hero", heroes),
]) satisfies Tables["assets"];
