/*
 * Loads enemies, skills, numbers and bars through the factory and reads the pool sizes to see how
 * many nodes were made ahead. A game is started and the tables are loaded before each test, since
 * the factory looks its rows up there.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { AssetPool, GamePrefabs, SKILL_FIRE_TYPE } from "../../core";
import { useBuiltContent } from "../../core/builtContent";
import { captureLog, startTestGame } from "../../core/testing";
import { EnemyCfg, HelperCfg, MgrCfg, SkillCfg } from "../../tables";
import { Factory } from "./Factory";

const factory = Factory.Instance;
const waiting = (path: string) => AssetPool.Instance.getPool(path).size;

beforeEach(async () => {
	const { app } = await startTestGame({ toleratesErrors: true });
	await useBuiltContent();
	await app.addComponent(MgrCfg).load();
});

describe("the factory makes in advance", () => {
	it("two of each enemy, however often it is listed", async () => {
		const [id, row] = Object.entries(EnemyCfg.Instance.cfg)[0]!;
		// Five equal ids collapse to one. The first load leaves 1 + 1 nodes, and the second finds
		// the prefab known and adds none.
		await factory.loadEnemys(Array(5).fill(Number(id)));
		await factory.loadEnemys([Number(id)]);
		expect(waiting(row.viewUrl)).toBe(2);
	});

	it("as many helpers as a skill calls, and one more", async () => {
		const skill = Object.values(SkillCfg.Instance.cfg).find(({ bulletType }) => bulletType === SKILL_FIRE_TYPE.Summon)!;
		// The repeated id counts once, while 0 and -1 are dropped before any lookup.
		await factory.loadSkills([skill.id, skill.id, 0, -1]);
		expect(waiting(HelperCfg.Instance.get(skill.id)!.viewUrl)).toBe(skill.tiggerCnt + 1);
	});

	it("six more numbers each time, and bars once", async () => {
		for (const load of [factory.loadHpDamage, factory.loadHpBar]) {
			await load.call(factory);
			await load.call(factory);
		}
		// Numbers: 1 + 6 + 6 = 13. Bars: 1 + 6 = 7, as their extra nodes come only with the first
		// load.
		expect([waiting(GamePrefabs.HpDamage.url), waiting(GamePrefabs.HpBar.url)]).toEqual([13, 7]);
	});
});

it("skips bullets that no table knows, and fails for what can't be loaded", async () => {
	const log = captureLog();
	// The 0 is filtered out silently, so just the unknown id is logged.
	await factory.loadBullet([987654, 0]);
	expect(log).toEqual(["没有对应的子弹配置:987654"]);
	await expect(factory.loadScene("nowhere")).rejects.toThrow("加载prefab : Layers/prefabs/nowhere 失败");
	await expect(factory.loadHero(1)).rejects.toThrow();
	expect(factory.createEntity("Enemy/Prefabs/nobody")).toBeNull();
});
