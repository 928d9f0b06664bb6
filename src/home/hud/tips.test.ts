import { expect, it } from "vitest";
import { MgrSkill } from "../../cards";
import { BattleNormal, MgrLevel } from "../../modes";
import { type Help, helps } from "../../player";
import { startTestPlayer } from "../../player/testing";
import { nextTip } from "./tips";

it("tells what helps and what is news, twice at most, and nothing that is done", async () => {
	await startTestPlayer();
	const reach = (level: number) => {
		MgrLevel.Instance = { currNormalLevel: level } as MgrLevel;
	};
	MgrSkill.Instance = { auto: true } as MgrSkill;
	BattleNormal.Instance = { loop: false } as BattleNormal;
	// The registry is shared, so other helps would mix into the expected order.
	for (const name of Object.keys(helps)) delete helps[name];
	let swords = 1;
	helps.sword = { count: () => swords, worth: () => 1, way: () => [] } satisfies Help;
	const tell = (times: number) => Array.from({ length: times }, nextTip);
	reach(2);
	expect(tell(5)).toEqual(["help_sword", "Game_Tips_02", "help_sword", "Game_Tips_02", undefined]);
	BattleNormal.Instance = { loop: true } as BattleNormal;
	expect(tell(3)).toEqual(["Game_Tips_03", "Game_Tips_03", undefined]);
	// The copy still reads `swords`, so setting that to 0 silences both helps.
	helps.shield = { ...helps.sword };
	expect(nextTip()).toBe("help_shield");
	swords = 0;
	expect(nextTip()).toBe(undefined);
	// Level 8 also reaches tip 07, but `auto` rules it out.
	reach(8);
	expect(tell(3)).toEqual(["Game_Tips_06", "Game_Tips_05", "Game_Tips_04"]);
});
