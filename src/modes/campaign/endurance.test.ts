/*
 * Plays random deeds at awkward moments and checks after each short story that the campaign still
 * fights. Every seed draws three deeds with pauses between them from its own dice, then the game
 * gets time to settle and expectFight demands three waves that come and count. All stories run in
 * one game, so whatever an earlier one left behind is carried into the next.
 */
import { afterEach, expect, it } from "vitest";
import { BATTLE_STATUS, neighbours } from "../../battle";
import { GAME_LEVEL_TYPE, GlobalEvent } from "../../core";
import { globalEvents } from "../../engine";
import { HeroData } from "../../player";
import { PartnerCfg } from "../../tables";
import { startTestCampaign, type TestCampaign } from "../testing";

const HEROES = [41101, 41102, 42101];
const DUNGEONS = [
	GAME_LEVEL_TYPE.BossRush,
	GAME_LEVEL_TYPE.GoldRush,
	GAME_LEVEL_TYPE.DwarvenKing,
	GAME_LEVEL_TYPE.CaveRush,
];

const { partners } = neighbours;
// The partner deed replaces this shared entry, so it is put back for whatever runs later.
afterEach(() => {
	neighbours.partners = partners;
});

/** Numbers below `limit`, the same for each seed, whatever the game itself draws. */
function dice(seed: number): (limit: number) => number {
	let state = seed;
	return (limit) => {
		// Seed 7919 gives 7919 × 48271 = 382258049, and modulo 9 deeds that is 5, "leave". The
		// products stay far below 2^53 and so are exact. A state of 0 would stay 0, so a seed must
		// not be 0.
		state = (state * 48271) % 2147483647;
		return state % limit;
	};
}

type Deed = (game: TestCampaign, roll: (limit: number) => number) => void;

/** What a player does, and what happens to him. */
const deeds: Readonly<Record<string, Deed>> = {
	hero(_, roll) {
		HeroData.Instance.battleId = HEROES[roll(HEROES.length)]!;
		globalEvents.emit(GlobalEvent.ChangeBattleHero);
	},
	partner(_, roll) {
		const ids = [-1, ...Object.keys(PartnerCfg.Instance.cfg).map(Number)];
		// One of four: no partner, or one of the first three in the table.
		const id = ids[roll(4)]!;
		neighbours.partners = { ...partners, getEquipedId: (slot) => (slot === 0 ? id : -1) };
		globalEvents.emit(GlobalEvent.PartnerEquipedChange, 0, -1);
	},
	fall: ({ world }) => world.hero.kill(),
	win({ world }) {
		// Goes through a copy, so that the loop doesn't depend on what a death does to the list.
		for (const enemy of [...world.enemys]) enemy.kill();
	},
	enter: ({ world }, roll) => world.switchGameMode(DUNGEONS[roll(DUNGEONS.length)]!),
	leave: ({ world }) => void world.exitBossLevel(),
	boss: ({ mode }) => mode.challengeBoss(),
	pause: ({ world }) => world.pause(),
	resume: ({ world }) => world.resume(),
};

/** Enemies come, and their fall counts. */
async function expectFight({ world, mode, run }: TestCampaign, story: string): Promise<void> {
	const standing = () => world.enemys.filter((enemy) => enemy.isAlive());
	const isOn = () => world.battleStatus === BATTLE_STATUS.Battle && standing().length > 0;
	for (let wave = 0; wave < 3; wave++) {
		// Waits at most 20 × 0.5 = 10 seconds for a wave, and ends early once enemies stand in a
		// running battle.
		for (let half = 0; half < 20 && !isOn(); half++) await run(0.5);
		const before = mode.killCount;
		const enemies = standing();
		expect(enemies.length, `enemies after ${story}`).toBeGreaterThan(0);
		for (const enemy of enemies) enemy.kill();
		// Read without any game time in between: each kill has to count at once, and exactly once.
		expect(mode.killCount - before, `kills after ${story}`).toBe(enemies.length);
		await run(0.2);
	}
}

it("never stops, whatever is changed, lost, entered or paused in which moment", async () => {
	const game = await startTestCampaign({ save: { "user-normal-curr-level": 30, "user-normal-unlock-level": 30 } });
	for (const id of HEROES) HeroData.Instance.unlock(id);
	const names = Object.keys(deeds);
	for (let seed = 1; seed <= 30; seed++) {
		const roll = dice(seed * 7919);
		const story = [];
		for (let step = 0; step < 3; step++) {
			const name = names[roll(names.length)]!;
			const pause = [0, 0.05, 0.3, 0.7, 1.5][roll(5)]!;
			story.push(`${name} ${pause}`);
			deeds[name]!(game, roll);
			// A pause of 0 lets the next deed follow with no time for the game to react.
			if (pause) await game.run(pause);
		}
		// The story may have ended paused or in a dungeon. Both are undone first, with time to
		// settle, because expectFight looks at the campaign's own waves.
		game.world.resume();
		await game.run(3);
		void game.world.exitBossLevel();
		await game.run(3);
		await expectFight(game, `${seed}: ${story.join(", ")}`);
	}
});
