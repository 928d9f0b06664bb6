import { MgrSkill } from "../../cards";
import { form, Kept, PROP_TYPE, textOf } from "../../core";
import { BattleNormal, MgrLevel } from "../../modes";
import { currentHelps, helpText, UserProp } from "../../player";

/** Once for each time. */
const told = new Kept("told-tips", form.list(form.text()));
/** How often somebody hears the same. */
const OFTEN = 2;
/** Who has trained so far knows how to hold a button. */
const TRAINED = 30;

/** By their ending, the level of the campaign from which each is news: something new for months. */
const LEVELS: Readonly<Record<string, number>> = {
	"02": 1,
	"03": 2,
	"04": 3,
	"05": 4,
	"06": 6,
	"07": 8,
	"08": 10,
	"09": 12,
	"10": 16,
	"11": 20,
	"12": 22,
	"13": 24,
	"14": 26,
	"15": 29,
	"16": 30,
	"17": 33,
	"18": 40,
	"19": 46,
	"20": 52,
	"21": 58,
	"22": 66,
	"23": 75,
	"24": 90,
	"25": 101,
	"26": 110,
	"27": 125,
	"28": 138,
	"29": 155,
	"30": 175,
	"31": 201,
	"32": 230,
	"33": 260,
	"34": 300,
	"35": 340,
	"36": 380,
	"37": 420,
	"38": 460,
	"39": 520,
	"40": 600,
};

/** Those that aren't news yet, or not any more. */
const isIdle: Readonly<Partial<Record<string, () => boolean>>> = {
	"02": () => UserProp.Instance.getData(PROP_TYPE.ATK)!.level > TRAINED,
	"03": () => !BattleNormal.Instance?.loop,
	"07": () => MgrSkill.Instance.auto,
};

/**
 * What to tell above the fight now: what would help the player most, or else something that he has just come far enough
 * for. Nothing when he has heard it all.
 */
export function nextTip(): string | undefined {
	const timesTold = (id: string) => told.value.filter((one) => one === id).length;
	const helpful = currentHelps().map((name) => ({ id: `help_${name}`, text: () => helpText(name) }));
	const news = Object.entries(LEVELS)
		.filter(([tip, level]) => level <= MgrLevel.Instance.currNormalLevel && !isIdle[tip]?.())
		.map(([tip]) => ({ id: `Game_Tips_${tip}`, text: () => textOf(`Game_Tips_${tip}`) }))
		.toSorted((a, b) => b.id.localeCompare(a.id));
	const [next] = [...helpful, ...news].toSorted((a, b) => timesTold(a.id) - timesTold(b.id));
	if (!next || timesTold(next.id) >= OFTEN) return undefined;
	told.change((ids) => ids.push(next.id));
	return next.text();
}
