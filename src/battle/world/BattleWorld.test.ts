import { expect, it } from "vitest";
import { startTestBattle } from "../testing";

it("fights", async () => {
	const battle = await startTestBattle();
	for (let i = 0; i < 20; i++) {
		await battle.run(1);
		const { world, mode } = battle;
		console.log(
			i,
			world.hero.node.x,
			world.hero.hp,
			world.enemys.map((e) => `${e.cfgId}:${e.node.x | 0}:${e.hp}`),
			mode.wave,
			mode.fallen,
			world.bullets.length,
		);
	}
	expect(battle.missing()).toEqual([]);
});
