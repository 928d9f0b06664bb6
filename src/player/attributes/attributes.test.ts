/*
 * Checks how bonuses change the hero's attributes, damage, payouts and partners, with numbers
 * small enough to work out by hand. A test game is started before each test, then bonuses are
 * switched on in the shared registry that the formulas read, and the results are compared. Further
 * tests cover the change events, what listeners read meanwhile, and that sums are kept between
 * changes.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { type Amount, GlobalEvent, LocalStorage, PROP_TYPE } from "../../core";
import { globalEvents } from "../../engine";
import { startTestPlayer, type TestPlayerOptions } from "../testing";
import { MgrUser } from "./MgrUser";
import { PropAddation } from "./PropAddation";

const { ATK, HP, HPRecovery, ASPD, CriticalHitChance, CriticalHitDamage, DoubleShot, TripleShot } = PROP_TYPE;
const { BaseAtk, AddAtk, BlessAtk, BaseHP, BuffAspd, NormalAtk, SkillHurtAdd, BossDamageAmount } = PROP_TYPE;
const { SkillCd, BlessSkill, CoinAdd, BlessCoins, HeroExpAdd, EnemyDamagePercent, PartnerAspd, PartnerAtk } = PROP_TYPE;
const { PartnerAspdRelic2, PartnerAspdRelic12, PartnerAtkRelic3 } = PROP_TYPE;

/**
 * One attribute and then its values. Several values stand for separate bonuses, which matters
 * where they compound instead of adding up.
 */
type Bonuses = readonly (readonly [PROP_TYPE, ...Amount[]])[];

let user: MgrUser;

/** A hero with 100 attack and 1000 health, and a partner of every tag. */
async function start(options: TestPlayerOptions = {}) {
	const base = { [ATK]: 100, [HP]: 1000, [HPRecovery]: 10, [ASPD]: 2, [CriticalHitChance]: 10 };
	const more = { [CriticalHitDamage]: 150, [DoubleShot]: 5, [TripleShot]: 3 };
	const game = await startTestPlayer({
		tables: {
			prop: Object.fromEntries(Object.entries({ ...base, ...more }).map(([type, value]) => [type, { base: value }])),
			partner: { 1: { flg: [2, 3, 12] }, 2: { flg: [] } },
			hero: { 41101: { atk: 20, atkUP: 2, aspd: 1 } },
			...options.tables,
		},
		neighbours: {
			partners: {
				addPartner: () => {},
				isUnLockQuality: () => false,
				// Every partner has the same attack and speed, so differences between partners 1
				// and 2 come from their tags alone.
				getProp: () => ({ atk: "200", aspd: "1" }),
			},
			...options.neighbours,
		},
		save: options.save,
	});
	user = MgrUser.Instance;
	return game;
}

function give(bonuses: Bonuses): PropAddation[] {
	return bonuses.flatMap(([prop, ...values]) =>
		values.map((value) => {
			const bonus = new PropAddation().setProp(prop);
			// Set while still off, so that each bonus tells of one change, on being switched on,
			// and not of two.
			bonus.value = value;
			return bonus.active();
		}),
	);
}

beforeEach(() => start());

describe("a bonus", () => {
	const heard: unknown[] = [];
	beforeEach(() => {
		heard.length = 0;
		globalEvents.on(GlobalEvent.PropChange, (prop) => heard.push(prop));
	});

	it("counts while it is on, and tells of every change then", () => {
		const bonus = new PropAddation().setProp(CoinAdd);
		bonus.value = 5;
		expect([user.calcPropAddation(CoinAdd), heard]).toEqual(["0", []]);
		bonus.active().active();
		expect(user.calcPropAddation(CoinAdd)).toBe("5");
		// Same text as the 5 before, so nothing is told. The three events come from the first
		// active(), 7.5 and disable().
		bonus.value = "5";
		bonus.value = "7.5";
		expect(user.calcPropAddation(CoinAdd)).toBe("7.5");
		bonus.disable();
		bonus.value = 9;
		expect([user.calcPropAddation(CoinAdd), heard]).toEqual(["0", [CoinAdd, CoinAdd, CoinAdd]]);
	});

	it("needs an attribute", () => {
		const log = vi.spyOn(console, "error").mockImplementation(() => {});
		expect(new PropAddation().active().isActive).toBe(false);
		expect(log).toHaveBeenCalledWith("未设置属性");
		log.mockRestore();
		// Switching off tells of a change even if the bonus was never on; the refused one above
		// told of none.
		new PropAddation().setProp(HP).disable();
		expect(heard).toEqual([HP]);
	});
});

describe("attributes", () => {
	// Attack of 297 is (100 + 50) × 1.5 × 1.2 + 27. Two bonuses of 10 % to attack compound to 121,
	// while two of 50 % to recovery add up: 10 × 2, then × 1.2 for health, is 24. For cool-downs
	// 0.9 × 0.5 is 0.45, as a share of 100 % is left out. A blessing counts only between 100 and
	// 200, so 150 halves and 100 + 100 does nothing.
	it.each<[string, Amount, Bonuses]>([
		["calcAtk", "100", []],
		["calcAtk", "121", [[ATK, 10, "10"]]],
		["calcAtk", "110", [[BaseAtk, 10]]],
		[
			"calcAtk",
			"297",
			[
				[ATK, 50],
				[BlessAtk, 20],
				[BaseAtk, "50"],
				[AddAtk, 27],
			],
		],
		["calcAtk", "100", [[BlessAtk, -10]]],
		[
			"calcHp",
			"1210",
			[
				[BaseHP, 100],
				[HP, 10],
			],
		],
		[
			"calcHpRecovery",
			"24",
			[
				[HPRecovery, 50, 50],
				[HP, 20],
			],
		],
		["calcCriticalChance", "25.5", [[CriticalHitChance, 15.5]]],
		["calcCriticalDamage", "200", [[CriticalHitDamage, 50]]],
		[
			"calcTotalAspd",
			"2.7",
			[
				[ASPD, 10],
				[BuffAspd, 0.5],
			],
		],
		["calcSkillCd", 0.45, [[SkillCd, 10, 50, 100]]],
		["calcSkillCd", 1, [[BlessSkill, 100]]],
		["calcSkillCd", 0.5, [[BlessSkill, 150]]],
		["calcSkillCd", 1, [[BlessSkill, 100, 100]]],
		// 1000 + 100 × 2 × (1 + 10 % × 50 %) × 108 %
		["calcTotalAtk", "1226.8", []],
		// 1000 + 100 × 2 × 1.05 × (1.08 × 1.5 + 0.2) × 1.1
		[
			"calcTotalAtk",
			"1420.42",
			[
				[NormalAtk, 50],
				[SkillHurtAdd, 20],
				[BossDamageAmount, 10],
			],
		],
	])("%s gives %s", (formula, expected, bonuses) => {
		give(bonuses);
		expect((user as any)[formula]()).toBe(expected);
	});

	it("are up to date in every listener of a change", () => {
		const values: unknown[] = [];
		// Has the total computed and kept before the change, so that a listener told too early
		// would read the old 1226.8.
		user.getHeroTotalAtk();
		globalEvents.on(GlobalEvent.PropChange, () => values.push([user.getHeroAtk(), user.getHeroTotalAtk()]));
		const [bonus] = give([[ATK, 100]]);
		bonus.disable();
		expect(values).toEqual([
			["200", "1453.6"],
			["100", "1226.8"],
		]);
	});

	it("have a value each", () => {
		give([
			[ATK, 10],
			[DoubleShot, 100],
			[PROP_TYPE.MoveSpeed, 5, 6],
		]);
		const types = [ATK, HP, DoubleShot, SkillCd, PROP_TYPE.MoveSpeed, PROP_TYPE.PickaxMax];
		// calcProp is handed over without its object, so it has to work detached from the
		// instance. Double shot is 5 raised by 100 %, move speed the plain sum of 5 and 6.
		expect(types.map(user.calcProp)).toEqual(["110", "1000", "10", "1", "11", "0"]);
	});

	it("start anew with the game", async () => {
		give([[ATK, 50]]);
		await start();
		expect(user.calcAtk()).toBe("100");
	});
});

describe("bonuses to an amount", () => {
	// Sums below 0 are ignored for coins, experience and boss damage, but −25 % lowers normal
	// damage from 200 to 150. Experience is cut to a whole number: 57.95 gives 57. A relic's
	// percentage joins the general one before multiplying, 200 × 1.6 = 320, and only for partners
	// with its tag.
	it.each<[string, Amount, Amount, Bonuses]>([
		["calcAddationCoins", 100, 100, []],
		[
			"calcAddationCoins",
			100,
			"165",
			[
				[CoinAdd, 10],
				[BlessCoins, 50],
			],
		],
		[
			"calcAddationCoins",
			100,
			"150",
			[
				[CoinAdd, -10],
				[BlessCoins, 50],
			],
		],
		["calcHeroExp", 50, 57, [[HeroExpAdd, 15.9]]],
		["calcHeroExp", 50, 50, [[HeroExpAdd, -15]]],
		["calcNormalDamage", 200, "150", [[NormalAtk, -25]]],
		["calcSkillDamage", "200", "201", [[SkillHurtAdd, "0.5"]]],
		["calcBossDamage", 200, 200, [[BossDamageAmount, -25]]],
		["calcEnemyDamage", 200, 200, [[EnemyDamagePercent, 50, 50]]],
		["calcEnemyDamage", 200, "100", [[EnemyDamagePercent, 50]]],
		[
			"calcPartnerAtk",
			2,
			"220",
			[
				[PartnerAtk, 10],
				[PartnerAtkRelic3, 50],
			],
		],
		[
			"calcPartnerAtk",
			1,
			"320",
			[
				[PartnerAtk, 10],
				[PartnerAtkRelic3, 50],
			],
		],
		[
			"calcPartnerAspd",
			2,
			"1.1",
			[
				[PartnerAspd, 10],
				[PartnerAspdRelic2, 1],
			],
		],
		[
			"calcPartnerAspd",
			1,
			"2.3",
			[
				[PartnerAspd, 10],
				[PartnerAspdRelic2, 1],
				[PartnerAspdRelic12, "0.2"],
			],
		],
		["calcMemberAtk", 41101, "40", [[ATK, 100]]],
		["calcMemberAspd", 41101, "1.5", [[PartnerAspd, 50]]],
	])("%s makes %s %s", (formula, amount, expected, bonuses) => {
		give(bonuses);
		expect((user as any)[formula](amount)).toBe(expected);
	});

	it("are summed up only after a change, not for every hit", () => {
		const [bonus] = give([
			[ATK, 1, 2, 3],
			[NormalAtk, 4, 5, 6],
		]);
		// Watches the first attack bonus: the first hit reads it once, and the other 99 use the
		// kept attack.
		const readings = vi.spyOn(bonus, "value", "get");
		for (let hit = 0; hit < 100; hit++) user.calcNormalDamage(user.getHeroAtk());
		expect(readings).toHaveBeenCalledOnce();
	});
});

it("notes the first login of each game day", async () => {
	const { run } = await start({ save: { "USER-LAST-LOGIN": "2023-12-31T12:00:00+00:00" } });
	await run(2);
	expect(Date.parse(LocalStorage.getItem("USER-LAST-LOGIN")!)).toBeGreaterThanOrEqual(Date.UTC(2024, 0, 1, 12));
});
