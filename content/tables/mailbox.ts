import { ASSET_TYPE } from "../../src/core";
import type { MailRow, Tables } from "../../src/tables";
import { byId } from "./curves/curve";
import { questId } from "./quests/place";

const {
	Diamond,
	SlimeExp: shard,
	BossRushKey: gatekey,
	DwarvenKing: forgekey,
	Tailt: quirk,
	Fork: fork,
	ToyCoin: token,
	AlchemyCoin: tincture,
	RingChip: shavings,
	ToyChip: cogs,
	SlimeBreakExp: spore,
	MinePickax: pickaxe,
} = ASSET_TYPE;
/** Hours of coins. */
const purse = 5001;
const sack = 5002;
const barrow = 5003;

type When = Pick<MailRow, "receiveType" | "receive" | "timeType" | "time">;

const always = { timeType: 0, time: "" } as const;
const atLevel = (receive: number): When => ({ receiveType: 1, receive, ...always });
/** Once this quest is done. */
const afterQuest = (name: string): When => ({ receiveType: 2, receive: questId(name), ...always });
const onSaturdays: When = { ...atLevel(10), timeType: 1, time: "6" };
/** Months count from 0, as calendars in code do. */
const on = (date: string): When => ({ ...atLevel(5), timeType: 2, time: date });

/**
 * Who writes, when, and what is in the envelope. Somebody writes from every land on the road, so that the post tells the
 * story on; the festivals want a new date every year.
 */
const letters: readonly (readonly [from: string, when: When, gifts: Readonly<Record<number, number>>, ad?: true])[] = [
	["town", atLevel(3), { [Diamond]: 100, [purse]: 1 }],
	["snuffer", atLevel(20), { [gatekey]: 1 }],
	["nettle", atLevel(42), { [shard]: 10, [pickaxe]: 20 }],
	["grumble", afterQuest("grumble 1"), { [forgekey]: 1, [quirk]: 20 }],
	["clerk", afterQuest("level 83"), { [Diamond]: 500, [sack]: 1 }],
	["pestle", atLevel(88), { [tincture]: 30 }],
	["hoot", atLevel(143), { [fork]: 100 }],
	["gran", atLevel(213), { [shard]: 30, [barrow]: 1 }],
	["tinker", atLevel(313), { [token]: 50, [cogs]: 150 }],
	["abbess", atLevel(433), { [Diamond]: 1000, [shavings]: 300 }],
	["umbra", atLevel(583), { [Diamond]: 3000, [spore]: 30 }],
	["saturday", onSaturdays, { [Diamond]: 100, [sack]: 1 }],
	["lanterns", on("2027-1-20"), { [Diamond]: 888, [token]: 20 }],
	["longestnight", on("2027-11-21"), { [Diamond]: 1000, [barrow]: 1 }],
	["pictures", atLevel(30), { [Diamond]: 200, [sack]: 1 }, true],
];

export default byId(
	letters.map(
		([from, when, gifts, ad], index): MailRow => ({
			id: index + 1,
			title: `mail_${from}`,
			desc: `mail_${from}_desc`,
			asset: Object.keys(gifts).map(Number),
			count: Object.values(gifts),
			...(ad && { ad }),
			times: -1,
			...when,
		}),
	),
) satisfies Tables["mailbox"];
