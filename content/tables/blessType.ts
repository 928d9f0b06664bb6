/*
 * Gives each of the three blessings its texts and the icon of a world attribute, found by key.
 */
import type { Tables } from "../../src/tables";
import { attributes, nameId } from "../world";

function row(type: number, key: string) {
	// An unknown key throws while the table loads.
	const icon = nameId("prop", attributes.find((attribute) => attribute.key === key)!);
	return { type, icon, name: `bless_${type}`, desc: `bless_${type}_desc` };
}

export default {
	1: row(1, "blesscoins"),
	2: row(2, "blessattack"),
	3: row(3, "blessskill"),
} satisfies Tables["blessType"];
