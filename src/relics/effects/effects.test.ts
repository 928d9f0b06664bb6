/*
 * Runs relics and treasures on a test range and checks what they do to attributes, cards, enemies
 * and the hero. Each test gets a new range with managers for partners, relics and treasures; wear,
 * hang and takeAlong change what is along, and the outcome is read from MgrUser, the managers or
 * the world. Expected figures are mostly worked out from effectValue and effectParams of the rows,
 * so they follow the tables when these are retuned. The bare import of the index loads the effect
 * modules, whose decorators make the components known by name.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { lineUp, type Range, startTestRange } from "../../battle/skills/testing";
import { MgrPartner } from "../../cards";
import { ENEMY_TYPE, GlobalEvent, PROP_TYPE, QUEST_ACTIVE_ID, SKILL_STATE } from "../../core";
import { componentClass, globalEvents, services } from "../../engine";
import { MgrUser, RelicData, TreasureData } from "../../player";
import { PartnerCfg, RelicCfg, SkillCfg, TeasureCfg } from "../../tables";
import { MgrRelic } from "../MgrRelic";
import { MgrTeasure } from "../MgrTeasure";
import "./index";

let range: Range;
let partners: MgrPartner;
let relics: MgrRelic;
let treasures: MgrTeasure;

beforeEach(async () => {
	range = await startTestRange();
	partners = range.app.addComponent(MgrPartner);
	relics = range.app.addComponent(MgrRelic);
	treasures = range.app.addComponent(MgrTeasure);
	// One manager has loaded and been initialised before the next begins, so the order of this
	// list is the order of start-up.
	for (const manager of [partners, relics, treasures]) {
		await manager.loadData();
		manager.initLoadData();
	}
});

/**
 * Matches the end of the name after an underscore. An unknown key gets past the type check as
 * undefined and fails only where wear or hang reads the id.
 */
const named = <T extends { name: string }>(rows: Readonly<Record<string, T>>, key: string) =>
	Object.values(rows).find(({ name }) => name.endsWith(`_${key}`))!;

/** Puts a relic on and answers its row. */
function wear(key: string) {
	const relic = named(RelicCfg.Instance.cfg, key);
	// Owning comes before wearing, because equip refuses a relic that the player does not have.
	RelicData.Instance.activeRelic(relic.id);
	relics.equip(relic.id);
	return relic;
}

function hang(key: string) {
	const treasure = named(TeasureCfg.Instance.cfg, key);
	TreasureData.Instance.activeTreasure(treasure.id);
	treasures.equip(treasure.id);
	return treasure;
}

/** Takes along so many partners of a kind, and nobody else. */
function takeAlong(tag: number, count: number): void {
	const ids = Object.values(PartnerCfg.Instance.cfg).filter(({ flg }) => flg.includes(tag));
	// All five slots are written, so partners from an earlier call cannot linger: a count of 2
	// fills slots 0 and 1 and puts -1 in 2, 3 and 4. The tables must hold at least that many
	// partners of the kind.
	for (let slot = 0; slot < 5; slot++) partners.equip(slot, slot < count ? ids[slot]!.id : -1);
}

const bonus = (prop: PROP_TYPE) => Number(MgrUser.Instance.calcPropAddation(prop));
/**
 * Skills that relics bring sit from slot 7 on. A slot that was used and given up shows as null,
 * one never used is missing from the list.
 */
const ready = () => range.world.skillCtrl.skillStatus.slice(7).map((entry) => entry?.id ?? null);

it("every effect that the tables name exists", () => {
	const effects = [...Object.values(RelicCfg.Instance.cfg), ...Object.values(TeasureCfg.Instance.cfg)];
	// Comparing the names that are left over, not a count, makes a failure tell which component is
	// lacking.
	expect(effects.map(({ effect }) => effect).filter((name) => !componentClass(name))).toEqual([]);
});

it("nothing that relics lend for a moment changes the battle value, which tells each of its changes", () => {
	const lent = Object.values(RelicCfg.Instance.cfg).filter(({ id, skillId }) => {
		RelicData.Instance.activeRelic(id);
		relics.equip(id);
		// Measured after equipping, so that what the relic gives for being owned or worn is not
		// taken for something lent.
		const before = MgrUser.Instance.calcTotalAtk();
		globalEvents.emit(GlobalEvent.ReleaseSkill, skillId, 6);
		// Both ways of lending are tried: the event for those who listen to releases, and use for
		// those linked to a skill. Relics without either just pass.
		relics.getSkillEffect(skillId)?.use?.();
		return MgrUser.Instance.calcTotalAtk() !== before;
	});
	expect(lent.map(({ name }) => name)).toEqual([]);
});

describe("company", () => {
	it.each([
		["gnome", PROP_TYPE.CoinAdd],
		["orrery", PROP_TYPE.SkillHurtAdd],
	])("each friend of the %s adds its part", (key, prop) => {
		const relic = wear(key);
		const [tag] = relic.effectParams;
		// Going up, down to nothing and up again shows that the bonus is replaced each time. If it
		// were added up, the last step would read three parts, not one.
		for (const count of [2, 0, 1]) {
			takeAlong(tag!, count);
			expect(bonus(prop)).toBeCloseTo(count * relic.effectValue);
		}
	});

	it("brings a skill of its own, ready whenever there is enough of it", async () => {
		const { skillId, effectParams, effectValue } = wear("starchart");
		expect(ready()).toEqual([]);
		takeAlong(effectParams[0]!, effectParams[1]!);
		expect(ready()).toEqual([skillId]);
		const entry = range.world.skillCtrl.getSkillData(7)!;
		expect([entry.cdTime, entry.status]).toEqual([effectValue, SKILL_STATE.Idle]);
		// A mark on the entry: a second cast for the same skill would show by a new object or by
		// Idle.
		entry.status = SKILL_STATE.Cd;
		takeAlong(effectParams[0]!, effectParams[1]! + 1);
		expect(range.world.skillCtrl.getSkillData(7)).toBe(entry);
		takeAlong(effectParams[0]!, 0);
		expect(ready()).toEqual([null]);
		takeAlong(effectParams[0]!, effectParams[1]!);
		// The wait is not remembered over a time without company, so the skill comes back Idle
		// although it was left in Cd.
		expect(range.world.skillCtrl.getSkillData(7)!.status).toBe(SKILL_STATE.Idle);
	});

	it("slows enemies down, those on the field and those to come", () => {
		const { effectParams, effectValue } = wear("sunflower");
		const [enemy] = range.world.enemys;
		const speed = enemy!.moveEngine.speed;
		takeAlong(effectParams[0]!, 1);
		expect(enemy!.moveEngine.speed).toBeCloseTo(speed * (1 - effectValue / 100));
		// The same factor for an enemy yet to come: with a value of 20, a speed of 100 becomes 80.
		expect(relics.applyEnemySpeed(100)).toBeCloseTo(100 - effectValue);
		wear("gnome");
		// Taking the sunflower's place makes it rest, which sets the factor to 1 and works out
		// each speed from the enemy's row again.
		expect(enemy!.moveEngine.speed).toBeCloseTo(speed);
	});

	it("makes a treasure's bonus and its skill's strength", () => {
		const { effectParams, effectValue } = hang("knightstatue");
		// One partner short of the number needed, so the difference measured below is what the
		// complete company brings.
		takeAlong(effectParams[0]!, effectParams[1]! - 1);
		const before = bonus(PROP_TYPE.ATK);
		takeAlong(effectParams[0]!, effectParams[1]!);
		expect(bonus(PROP_TYPE.ATK) - before).toBeCloseTo(effectValue);

		const horn = hang("horn");
		const strengthened = () => Number((treasures.applySkill(horn.skillId) as any).calcHurt("1000"));
		// The statue's company is still along here and does nothing for the horn, which counts its
		// own kind.
		expect(strengthened()).toBe(1000);
		takeAlong(horn.effectParams[0]!, 1);
		expect(strengthened()).toBeCloseTo(1000 * (1 + horn.effectValue / 100));
	});
});

describe("cards", () => {
	it("are hurried, prolonged, doubled and repeated, and unchanged when the relic is taken off", () => {
		// A roll this high misses the cheese's chance, and the 0 set further down hits it.
		services.random = () => 0.999;
		const magnet = wear("magnet");
		const { cd } = SkillCfg.Instance.get(magnet.skillId)!;
		// The answer holds just the figure that changes: a wait of 10 with a value of 20 would
		// come back as 8.
		expect(relics.applySkill(magnet.skillId)).toEqual({ cd: expect.closeTo(cd * (1 - magnet.effectValue / 100)) });
		const weathercock = wear("weathercock");
		const { duration } = SkillCfg.Instance.get(weathercock.skillId)!;
		const longer = { duration: expect.closeTo(duration * (1 + weathercock.effectValue / 100)) };
		expect(relics.applySkill(weathercock.skillId)).toEqual(longer);
		const cheese = wear("cheese");
		expect(relics.applySkill(cheese.skillId)).toBe(0);
		services.random = () => 0;
		expect(relics.applySkill(cheese.skillId)).toBe(1);
		const spider = wear("spider"); // in the cheese's place
		expect(relics.applySkill(spider.skillId)).toEqual({ repeatCount: 2 });
		// The roll is still 0, which was a hit a moment ago, so this 0 comes from the cheese no
		// longer being worn.
		expect(relics.applySkill(cheese.skillId)).toBe(0);
	});

	it("surprise with every fourth strike", () => {
		const { skillId, effectParams, effectValue } = wear("skeletonkey");
		// Each applySkill is one strike, and the effect keeps count between them. With a hurt of
		// 100, percent and points are the same number.
		const strikes = Array.from({ length: 8 }, () => Number((relics.applySkill(skillId) as any).calcHurt("100")));
		const strong = 100 + effectValue;
		// The list below is written out for a rhythm of four, so the figure in the table is pinned
		// first.
		expect(effectParams).toEqual([4]);
		expect(strikes).toEqual([100, 100, 100, strong, 100, 100, 100, strong]);
	});

	it("sweeten their blessing until the last of them has ended", () => {
		const { skillId, effectValue } = wear("jampot");
		const before = bonus(PROP_TYPE.PartnerAspd);
		const effect = relics.getSkillEffect(skillId)!;
		// Two blessings overlap: the second use adds nothing, the first stop takes nothing away,
		// and the bonus goes with the second stop.
		const steps = [() => effect.use!(), () => effect.use!(), () => effect.stop!(), () => effect.stop!()].map((step) => {
			step();
			return bonus(PROP_TYPE.PartnerAspd) - before;
		});
		expect(steps).toEqual([effectValue, effectValue, effectValue, 0]);
	});
});

describe("the hero", () => {
	it("attacks faster for a while after each skill", async () => {
		const { effectValue, effectParams } = wear("bellows");
		const before = bonus(PROP_TYPE.BuffAspd);
		const release = () => globalEvents.emit(GlobalEvent.ReleaseSkill, 1001, 6);
		release();
		// The second release comes one second before the first would run out. For a span of 5 it
		// falls at 4, the bonus is read at 8.9 and gone by 9.1.
		await range.run(effectParams[1]! - 1);
		release();
		await range.run(effectParams[1]! - 0.1);
		// Once the value and not twice, since a release renews the time and does not pile up.
		expect(bonus(PROP_TYPE.BuffAspd) - before).toBe(effectValue);
		await range.run(0.2);
		expect(bonus(PROP_TYPE.BuffAspd)).toBe(before);
	});

	it("draws attack from his health and skill damage from his luck, as these change", () => {
		const { effectValue } = wear("goblet");
		// A function, because health changes during the test and the share has to be taken from
		// what it is at that moment.
		const share = () => (Number(MgrUser.Instance.calcHp()) * effectValue) / 100;
		expect(bonus(PROP_TYPE.AddAtk)).toBeCloseTo(share(), 1);
		const goggles = wear("goggles");
		const luck = () => (Number(MgrUser.Instance.calcCriticalChance()) * goggles.effectValue) / 100;
		hang("foxmask");
		takeAlong(1, 3);
		// Keeps the next line from passing with nothing on both sides.
		expect(luck()).toBeGreaterThan(1);
		expect(bonus(PROP_TYPE.SkillHurtAdd)).toBeCloseTo(luck(), 1);
		hang("stilllife");
		takeAlong(3, 2);
		expect(bonus(PROP_TYPE.AddAtk)).toBeCloseTo(share(), 1);
	});

	it("is comforted by each fall, and every twelfth shakes all others", () => {
		const { hero } = range.world;
		const { effectValue } = wear("kettle");
		const meteorite = wear("meteorite");
		// Far below full health, so there is room for the whole healing.
		hero.hp = "1";
		const fall = () => globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.DefeatEnemy);
		fall();
		expect(Number(hero.hp)).toBeCloseTo(1 + (Number(hero.maxHp) * effectValue) / 100, 1);
		const before = range.targets.map(({ hp }) => Number(hp));
		// With the fall above these make eleven, and the meteorite's count has not come round to 0
		// yet.
		for (let i = 0; i < 10; i++) fall();
		expect(range.targets.map(({ hp }) => Number(hp))).toEqual(before);
		// The twelfth: 11 + 1 leaves 0 when divided by 12, and the hit goes out.
		fall();
		const damage = (Number(hero.damage) * meteorite.effectValue) / 100;
		for (const [i, { hp }] of range.targets.entries()) expect(before[i]! - Number(hp)).toBeCloseTo(damage, 1);
	});

	it("meets bosses who have lost heart, and finds his cards ready", async () => {
		services.random = () => 0;
		const { effectValue } = wear("gargoyle");
		wear("handbell");
		const reset = vi.spyOn(range.world.skillCtrl, "resetSkillCd");
		await range.run(0.2);
		wear("gargoyle");
		const [boss, common] = lineUp(range);
		// Must be set before time runs on. An enemy is looked at once, and its kind at that moment
		// decides.
		boss!.enemyType = ENEMY_TYPE.Boss;
		await range.run(0.5);
		// Half a second holds several looks at a pause of 0.1, yet the health is taken once.
		expect(Number(boss!.hp) / Number(boss!.maxHp)).toBeCloseTo(1 - effectValue / 100);
		expect(common!.hp).toBe(common!.maxHp);
		wear("handbell");
		await range.run(0.2);
		expect(reset).toHaveBeenCalledTimes(1);
		await range.run(0.5);
		// The boss's uid is no longer above lastSeen, so further looks leave the cards alone.
		expect(reset).toHaveBeenCalledTimes(1);
	});

	it("wears the paper crown for every relic in the house", () => {
		const { effectValue } = wear("crown");
		// Takes off the attack that owned relics give by themselves, which leaves the crown's
		// part.
		const ofCrown = () => bonus(PROP_TYPE.ATK) - Number(RelicData.Instance.getPropObj(PROP_TYPE.ATK).value);
		expect(ofCrown()).toBeCloseTo(effectValue);
		RelicData.Instance.activeRelic(1);
		// Owning the second relic is enough, it is not worn. The crown counts itself, hence 1 and
		// then 2.
		expect(ofCrown()).toBeCloseTo(2 * effectValue);
	});
});
